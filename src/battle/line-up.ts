import type { BattlerIndex } from "../core/enums/battle";
import { Command } from "../core/enums/command";
import { globalScene } from "../core/global-scene";
import { t } from "../core/text/i18n";
import { countSetAsideMembers } from "../encounters/tools/set-aside-members";
import type { Critter } from "../field/critter";
import type { EnemyCritter } from "../field/enemy-critter";
import type { PlayerCritter } from "../field/player-critter";
import { ask } from "./moments";

// Who stands where, who may come in, and for which place. The first of a party hold the places on the field, past those
// whom the kind of battle keeps behind it. They hold them also while they are away: fallen, called back or not yet out.

/** It stands, has not fled, and neither a challenge nor the kind of battle keeps it off the field. */
export function canFight(critter: Critter): boolean {
  const isBarred = critter.isPlayer() && ask("isBarredFromField", { critter });
  return critter.isAllowedInBattle() && !critter.hasFled() && !isBarred;
}

export const hasPlace = (critter: Critter): boolean => critter.getFieldIndex() !== -1;

/** Nobody of the player's stands, and nobody can come. */
export const isWipedOut = (): boolean => !globalScene.getPlayerParty().some(canFight);

/** Of the enemies nobody can go on fighting. Whoever has no HP left may still have to fall, and counts until then. */
export const isEnemyPartyWipedOut = (): boolean =>
  !globalScene.getEnemyParty().some((enemy) => enemy && !enemy.isFainted(true) && !enemy.getSwitchOutStatus());

/**
 * Why the party can't lose members, be it for somebody else in their place, in words for the player: nobody who may fight
 * would be left. Whatever takes, lends, trades or fuses members asks this first.
 */
export function refuseLoss(leavers: readonly Critter[], newcomer?: Critter): string | null {
  const members = getLastingMembers();
  const stayers = members.filter((member) => !leavers.includes(member));
  const party: Critter[] = newcomer ? [...stayers, newcomer] : stayers;
  const couldFight = (critter: Critter): boolean =>
    (critter === newcomer || !critter.isFainted()) &&
    !ask("isBarredFromBattle", { critter, party }) &&
    !ask("isBarredFromField", { critter });
  return members.some(canFight) && !party.some(couldFight) ? t("partyUiHandler:lastFighter") : null;
}

/** Whether nobody can join before somebody goes. */
export const isPartyFull = (): boolean =>
  getLastingMembers().length + countSetAsideMembers() >= globalScene.getPartyMaxSize();

/** Without those who were only called in for the battle: they go by themselves. */
export const getLastingMembers = (): PlayerCritter[] =>
  globalScene.getPlayerParty().filter(({ customCritterData }) => !customCritterData.isGuest);

/** While nobody else can fight, a guest stays beyond its battle: the run would be over without it. */
export function isNeededGuest(critter: Critter): boolean {
  const able = globalScene.getPlayerParty().filter(canFight);
  return critter === able[0] && able.every(({ customCritterData }) => customCritterData.isGuest);
}

/** Those behind the field who can fight. */
export const getBench = (): PlayerCritter[] =>
  globalScene.getPlayerParty().filter((member) => canFight(member) && !hasPlace(member));

/**
 * Who of a party, or of what a trainer has in it, can come in: those behind the field. Where there are none, whoever
 * holds a place and has left the field comes back.
 */
export function pickReserves<C extends Critter>(members: C[]): C[] {
  const away = members.filter((member) => canFight(member) && !member.isOnField());
  const benched = away.filter((member) => !hasPlace(member));
  return benched.length > 0 ? benched : away;
}

/** Who can come in for a creature. */
export const getReserves = (leaver: Critter): Critter[] => pickReserves(getComrades(leaver));

/** Whether its side has more who can fight than places: only then does anybody leave the field by choice. */
export function canMakeWay(critter: Critter): boolean {
  const battle = globalScene.currentBattle!;
  const places = critter.isPlayer() ? battle.getBattlerCount() : battle.getEnemyBattlerCount();
  return getComrades(critter).filter(canFight).length > places;
}

/** Whether somebody comes in its place as soon as it falls. A squad's reserve waits until nobody stands. */
export function hasSuccessor(critter: Critter): boolean {
  return critter.isPlayer() && globalScene.gameMode.fightsInSquads
    ? getReserves(critter).length > 0 && !critter.getAllies().some((ally) => ally.isActive(true))
    : canMakeWay(critter);
}

/** In a squad whoever switches itself out comes back at once. It takes somebody behind the field, if only a supporter. */
export const reentersField = (critter: Critter): boolean =>
  critter.isPlayer() &&
  !!globalScene.gameMode.fightsInSquads &&
  globalScene.getPlayerParty().some((member) => member.isAllowedInBattle() && !hasPlace(member));

/** The party, or what the creature's own trainer has in it. */
function getComrades(critter: Critter): Critter[] {
  if (critter.isPlayer()) {
    return globalScene.getPlayerParty();
  }
  const { trainerSlot } = critter as EnemyCritter;
  return globalScene.getEnemyParty().filter((other) => other.trainerSlot === trainerSlot);
}

/** Who comes in for the holder of a place when nobody chooses: at best itself, if it has merely left. */
export function getStandIn(holder: Critter): Critter | undefined {
  const reserves = getReserves(holder);
  return reserves.includes(holder) ? holder : reserves[0];
}

/** Of its party, those who have fallen and can be revived. Whoever was caught has left the enemies for good. */
export function getFallen(critter: Critter): Critter[] {
  const party: Critter[] = critter.isPlayer() ? globalScene.getPlayerParty() : globalScene.getEnemyParty();
  return party.filter((member) => member.scene && member.isFainted());
}

/** Where somebody whom a creature has revived stands beside it: in a place it still holds, or in that of a fallen partner. */
export function findPlaceBeside(reviver: Critter, revived: Critter): number | undefined {
  const holder = hasPlace(revived) ? revived : reviver.getAllies().find((ally) => ally.isFainted());
  return holder?.getFieldIndex();
}

/** Where a creature stands in its party. */
export function getPartyIndex(critter: Critter): number {
  const party: Critter[] = critter.isPlayer() ? globalScene.getPlayerParty() : globalScene.getEnemyParty();
  return party.indexOf(critter);
}

/** The command of somebody else on its side has named this member already. In squads each is carried out at once. */
export function isPromised(member: Critter, leaver?: Critter): boolean {
  const { turnCommands } = globalScene.currentBattle!;
  const partyIndex = getPartyIndex(member);
  const isNamed = member.getAlliedField().some((other) => {
    const order = turnCommands[other.getBattlerIndex()];
    return other !== leaver && order?.command === Command.CRITTER && !order.skip && order.cursor === partyIndex;
  });
  return isNamed && !globalScene.gameMode.fightsInSquads;
}

/** Before a wave, others take the places of the fallen. Answers the places where somebody can stand. */
export function lineUp(): number[] {
  const isGone = (member: PlayerCritter): boolean => !canFight(member) && !member.isOnField();
  for (const fallen of globalScene.getPlayerField().filter(isGone)) {
    const [reserve] = getBench();
    if (reserve) {
      takePlace(reserve, fallen);
    }
  }
  const [first, second, ...others] = globalScene.getPlayerField();
  if (second && others.length === 0 && isGone(first!) && canFight(second)) {
    takePlace(second, first!);
  }
  return globalScene.getPlayerField().flatMap((member, place) => (canFight(member) ? place : []));
}

/** Whoever stands elsewhere on the field takes along what is bound to its place: the two places change their names. */
export function takePlace(successor: PlayerCritter, gone: PlayerCritter): void {
  const [former, place] = [getPartyIndex(successor), getPartyIndex(gone)];
  trade(gone, successor);
  if (!successor.isOnField()) {
    return;
  }
  const rename = (name: BattlerIndex): BattlerIndex => (name === former ? place : name === place ? former : name);
  for (const { record } of globalScene.arena.positionalTagManager.tags) {
    record.targetIndex = rename(record.targetIndex);
  }
  for (const critter of globalScene.getField(true)) {
    for (const plan of critter.getMoveQueue()) {
      plan.targets = plan.targets.map(rename);
    }
    const seed = critter.getTag("SeedTag");
    if (seed?.sourceIndex !== undefined) {
      seed.sourceIndex = rename(seed.sourceIndex);
    }
  }
}

/** Whether all who can stand on the field do. */
export function isLinedUp(): boolean {
  const field = globalScene.getPlayerField();
  return field.some((member) => member.isOnField()) && field.every((member) => member.isOnField() || !canFight(member));
}

/**
 * The party screen has no row for a member beyond the usual ones, where a guest pushes somebody. Whoever can be chosen
 * there trades places with one behind the field who can't. With `fromField`, one on it lends its row until the answer is called.
 */
export function bringWithinReach(isChoice: (member: PlayerCritter) => boolean, fromField = false): () => void {
  const party = globalScene.getPlayerParty();
  const size = globalScene.getPartyMaxSize();
  const lent: [hidden: PlayerCritter, holder: PlayerCritter][] = [];
  for (const hidden of party.slice(size).filter(isChoice)) {
    const others = party.slice(0, size).filter((member) => !isChoice(member) && !isPromised(member));
    const other = others.find((member) => !hasPlace(member));
    if (other) {
      trade(hidden, other);
    } else if (fromField && others[0]) {
      trade(hidden, others[0]);
      lent.push([hidden, others[0]]);
    }
  }
  // Once: a screen may answer again while it closes.
  return () =>
    lent
      .splice(0)
      .filter((pair) => pair.every((member) => party.includes(member)))
      .forEach((pair) => trade(...pair));
}

function trade(one: PlayerCritter, other: PlayerCritter): void {
  const party = globalScene.getPlayerParty();
  const [place, otherPlace] = [party.indexOf(one), party.indexOf(other)];
  [party[place], party[otherPlace]] = [other, one];
}
