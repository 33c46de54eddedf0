import { Stat } from "../../src/core/enums/creature";
import { MoveCategory } from "../../src/core/enums/move";
import type { Critter } from "../../src/field/critter";
import type { PlayerCritter } from "../../src/field/player-critter";
import { CritterModifierType, CritterMoveModifierType } from "../../src/items/kinds/bases";
import { EvolutionItemModifierType } from "../../src/items/kinds/forms";
import { CritterHpRestoreModifierType, CritterReviveModifierType } from "../../src/items/kinds/medicine";
import { AddSnareballModifierType, AddVoucherModifierType } from "../../src/items/kinds/run-wide";
import {
  CritterLevelIncrementModifierType,
  FuseCritterModifierType,
  RememberMoveModifierType,
  TmModifierType,
} from "../../src/items/kinds/training";
import type { ModifierType } from "../../src/items/modifier-type";
import { allMoves } from "../../src/moves/all-moves";
import type { Move } from "../../src/moves/move";
import { filterIdleGuests } from "../../src/ui/battle/party/filters";

// What the simple player thinks moves, creatures and items are worth: rules of thumb, from what the screens tell.

/** The first of those that score highest. */
export function best<T>(candidates: readonly T[], score: (candidate: T, index: number) => number): T | undefined {
  const scores = candidates.map(score);
  return candidates[scores.indexOf(Math.max(...scores))];
}

/** How much of a move's strength arrives, turn by turn. */
function getReliability(move: Move): number {
  const accuracy = move.accuracy > 0 ? move.accuracy / 100 : 1;
  const takesTwoTurns = move.isChargingMove() || move.hasAttr("RechargeAttr") || move.hasAttr("DelayedAttackAttr");
  return accuracy * (takesTwoTurns ? 0.5 : 1) * (move.hasAttr("SacrificialAttr") ? 0.1 : 1);
}

/** Against nobody in particular. A move that does no damage counts as a feeble one. */
function getMoveWorth(user: Critter, move: Move): number {
  const attack = user.getStat(move.category === MoveCategory.PHYSICAL ? Stat.ATK : Stat.SPATK);
  if (move.category === MoveCategory.STATUS) {
    return 15 * attack;
  }
  const strikes = move.hasAttr("MultiHitAttr") ? 2.5 : 1;
  const power = move.power > 0 ? move.power : 40;
  return power * strikes * attack * getReliability(move) * (user.isOfType(move.type) ? 1.5 : 1);
}

/** The place of the move that is missed least; that of the new one is behind the others. A second of a type adds little. */
export function getMoveToForget(critter: Critter, newMove: Move): number {
  const moves = [...critter.getMoveset(true).map((slot) => slot!.getMove()), newMove];
  const worths = moves.map((move) => getMoveWorth(critter, move));
  const isOutdone = (i: number): boolean =>
    moves.some((other, j) => other.type === moves[i]!.type && j !== i && worths[j]! >= worths[i]!);
  return best([...moves.keys()].toReversed(), (i) => -worths[i]! * (isOutdone(i) ? 0.4 : 1))!;
}

/** The share of what a target has left that a move is likely to take. */
export function getExpectedShare(user: Critter, move: Move, target: Critter): number {
  if (move.category === MoveCategory.STATUS) {
    return 0;
  }
  const strikes = move.hasAttr("MultiHitAttr") ? 2.5 : 1;
  return Math.min((target.getAttackDamage(user, move).damage * strikes) / target.hp, 1) * getReliability(move);
}

/** How a member would fare against those enemies: what it deals, times what it can take. */
export function getProspects(member: Critter, enemies: Critter[]): number {
  const dealt = member.getMoveset().flatMap((slot) => {
    const move = slot!.getMove();
    const worth = slot!.getPpRatio() > 0 ? getMoveWorth(member, move) : 0;
    return enemies.map((enemy) => worth * enemy.getAttackTypeEffectiveness(move.type, member));
  });
  const taken = enemies.flatMap((enemy) => enemy.getTypes().map((type) => member.getAttackTypeEffectiveness(type)));
  return (Math.max(1, ...dealt) * member.level * member.hp) / Math.max(0.5, ...taken);
}

/** Whatever state it is in. */
export const getPromise = (critter: Critter): number => critter.level * critter.getSpeciesForm(true).baseTotal;

/** What an item would be used for, and how much that is wanted: not at all at 0. */
export interface Use {
  worth: number;
  member?: PlayerCritter;
  /** The line in the member's list. */
  line?: number;
}

export function findUse(type: ModifierType, party: PlayerCritter[], balls: number): Use {
  const worth = 2 + 2 * (type.tier ?? 0);
  if (type instanceof AddSnareballModifierType) {
    return { worth: balls < 3 ? worth + 1 : 1 };
  }
  if (!(type instanceof CritterModifierType)) {
    return { worth: type instanceof AddVoucherModifierType ? 1 : worth };
  }
  const uses = party
    .filter((member) => (type.isRemedy || !filterIdleGuests(member)) && !type.selectFilter?.(member))
    .toSorted((a, b) => getPromise(b) - getPromise(a))
    .map((member) => ({ member, ...findUseFor(member, type, worth) }));
  return best(uses, (use) => use.worth) ?? { worth: 0 };
}

function findUseFor(member: PlayerCritter, type: CritterModifierType, worth: number): Use {
  if (type instanceof CritterReviveModifierType) {
    return { worth: 8 };
  }
  if (type instanceof CritterHpRestoreModifierType) {
    const restored = Math.max(type.restorePoints / member.getMaxHp(), type.restorePercent / 100);
    return { worth: 8 * Math.min(restored, 1 - member.getHpRatio()) };
  }
  if (type instanceof CritterMoveModifierType) {
    // Its own moves: those that it has borrowed are not listed.
    const slots = member.getMoveset(true);
    const slot = best(
      slots.filter((other) => !type.moveSelectFilter?.(other!)),
      (other) => -other!.getPpRatio(),
    );
    return slot ? { worth: slot.getPpRatio() < 0.2 ? 4 : 1, line: slots.indexOf(slot) } : { worth: 0 };
  }
  if (type instanceof TmModifierType) {
    // A lesson changes none of those either.
    const { length } = member.getMoveset(true);
    return { worth: length < 4 || getMoveToForget(member, allMoves[type.moveId]!) < length ? 3 : 0 };
  }
  if (type instanceof EvolutionItemModifierType || type instanceof CritterLevelIncrementModifierType) {
    return { worth: worth + 2 };
  }
  // Nobody is given up for a fusion, and what was forgotten was not missed.
  return { worth: type instanceof FuseCritterModifierType || type instanceof RememberMoveModifierType ? 0 : worth };
}
