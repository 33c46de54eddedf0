import { refuseLoss } from "../../battle/line-up";
import { type Stat, StatusEffect } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { PlayerCritter } from "../../field/player-critter";
import { makeHeldItem } from "../../items/give";
import type { CritterHeldItemModifier } from "../../items/held-item";
import type { ModifierType } from "../../items/modifier-type";

// Finding party members, and what may befall them outside a battle. Wherever they are asked for, `isAllowed` leaves out
// those whom a challenge bars, `isFainted` lets the fainted count, and `mayLeave` keeps the last who may fight.

/** The one in front. Between two battles that place may hold somebody who can't fight. */
export function getLeadingPlayerCritter(): PlayerCritter {
  return globalScene.getPlayerCritter() ?? globalScene.getCritterAllowedInBattle()[0] ?? globalScene.party[0]!;
}

interface MemberFilter {
  isAllowed?: boolean;
  isFainted?: boolean;
  mayLeave?: boolean;
}

function getMembers({ isAllowed, isFainted, mayLeave }: MemberFilter): PlayerCritter[] {
  return globalScene.party.filter(
    (member) =>
      (!isAllowed || member.isAllowedInChallenge()) &&
      (isFainted || !member.isFainted()) &&
      (!mayLeave || !refuseLoss([member])),
  );
}

/** Where nobody else is left, a fainted member, and at last one that a challenge bars. */
export function getRandomPlayerCritter(filter: MemberFilter = {}): PlayerCritter {
  const wider = [filter, { ...filter, isFainted: true }, { ...filter, isFainted: true, isAllowed: false }];
  const pool = wider.map(getMembers).find((members) => members.length > 0) ?? globalScene.party;
  return pool[randSeedInt(pool.length)]!;
}

/** Of equals, the earlier one. */
function getHighest(members: PlayerCritter[], measure: (member: PlayerCritter) => number): PlayerCritter | undefined {
  return members.toSorted((a, b) => measure(b) - measure(a))[0];
}

export function getHighestLevelPlayerCritter(filter: MemberFilter = {}): PlayerCritter | undefined {
  return getHighest(getMembers(filter), ({ level }) => level);
}

export function getHighestStatPlayerCritter(stat: Stat, filter: MemberFilter = {}): PlayerCritter | undefined {
  return getHighest(getMembers(filter), (member) => member.getStat(stat));
}

export function getHighestStatTotalPlayerCritter(filter: MemberFilter = {}): PlayerCritter | undefined {
  return getHighest(getMembers(filter), ({ stats }) => stats.reduce((sum, stat) => sum + stat, 0));
}

export function koPlayerCritter(critter: Critter): void {
  critter.hp = 0;
  critter.trySetStatus(StatusEffect.FAINT);
  void critter.updateInfo();
  globalScene.queueMessage(t("battle:fainted", { critterNameWithAffix: getCritterNameWithAffix(critter) }), {
    prompt: true,
  });
}

/** Without a word, unless it faints. */
export function applyHpChangeToCritter(critter: Critter, change: number): void {
  const hp = Math.min(Math.round(critter.hp + change), critter.getMaxHp());
  if (hp > 0) {
    critter.hp = hp;
  } else {
    koPlayerCritter(critter);
  }
}

/** Whoever can fight is left at least 1 HP. */
export function applyDamageToCritter(critter: Critter, damage: number): void {
  if (damage <= 0) {
    console.warn("Damage of 0 or less heals: applyHpChangeToCritter is meant for that.");
  }
  applyHpChangeToCritter(critter, -(critter.isAllowedInBattle() ? Math.min(damage, critter.hp - 1) : damage));
}

/** For good, through an item that it holds. */
export function modifyPlayerCritterBST(critter: PlayerCritter, change: number): void {
  const juice = makeHeldItem(critter, "MYSTERY_ENCOUNTER_FENNOCK_JUICE", [change]);
  if (juice) {
    globalScene.addModifier(juice, { instant: true });
    critter.calculateStats();
  }
}

export function hasRoomForItem(critter: PlayerCritter, type: ModifierType): boolean {
  const item = type.newModifier(critter) as CritterHeldItemModifier;
  const held = critter.getHeldItems().find((other) => other.type.id === type.id && other.matchType(item));
  return !held || held.getStackCount() < held.getMaxStackCount();
}

/** Who holds all he can of the item gets nothing, not even the usual consolation. */
export function applyModifierTypeToPlayerCritter(critter: PlayerCritter, type: ModifierType): void {
  if (hasRoomForItem(critter, type)) {
    globalScene.addModifier(type.newModifier(critter), { instant: true });
  }
}

/** Whoever comes in another's place has the passives that were paid for, unless the run has dealt it some of its own. */
export function inheritPassives(heir: Critter, previous: Critter): void {
  heir.passive = previous.passive;
  heir.customCritterData.triplePassives ??= previous.customCritterData.triplePassives;
}

/** It changes places with the first. */
export function moveToFront(member: PlayerCritter): void {
  const { party } = globalScene;
  party[party.indexOf(member)] = party[0]!;
  party[0] = member;
}
