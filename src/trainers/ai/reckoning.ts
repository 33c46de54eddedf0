import { ask } from "../../battle/moments";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { Stat } from "../../core/enums/creature";
import { MoveCategory } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import type { CritterMove } from "../../field/critter-move";
import type { Move } from "../../moves/move";
import { DEPEND_ON_TARGET } from "./move-lists";

// What every kind of enemy asks before it chooses a move.

/** Bosses, late trainers and keen enemies think harder. */
export function isAdvancedTrainer(): boolean {
  const battle = globalScene.currentBattle;
  return (
    !!globalScene.gameMode.hasKeenEnemies ||
    (!!battle?.trainer && (battle.trainer.config.isBoss === true || battle.waveIndex >= 198))
  );
}

export const isStatusMove = (move: Move): boolean => move.category === MoveCategory.STATUS;

export const hasStatus = (critter: Critter): boolean => !!critter.status?.effect;

/** 1 on the turn it came onto the field. */
export const turnsOnField = (critter: Critter): number => critter.battleSummonData?.turnCount ?? 1;

export const usableSlotsOf = (critter: Critter): CritterMove[] =>
  critter.getMoveset().filter((slot): slot is CritterMove => !!slot?.isUsable(critter));

export const aliveOpponentsOf = (critter: Critter): Critter[] =>
  critter.getOpponents().filter((opponent) => opponent.isActive(true));

export const OFFENSIVE_STATS = [Stat.ATK, Stat.SPATK, Stat.SPD];

export const sumOfStages = (critter: Critter, stats: Stat[]): number =>
  stats.reduce((sum, stat) => sum + critter.getStatStage(stat), 0);

/** An ability that nobody has seen yet does not enter the enemy's reckoning. */
export const isAbilityUnknown = (critter: Critter): boolean => !critter.battleData?.abilityRevealed;

export const mayWork = (user: Critter, target: Critter, move: Move): boolean =>
  DEPEND_ON_TARGET.has(move.id) || (move.applyConditions(user, target) && !ask("isCalledOff", { user, target, move }));

/** The real rules at the highest roll, as far as the attacker can know them. */
export function foreseeDamage(attacker: Critter, defender: Critter, move: Move): number {
  const isCritical = move.hasAttr("CritOnlyAttr") || !!attacker.getTag(BattlerTagType.ALWAYS_CRIT);
  const hit = defender.getAttackDamage(attacker, move, { ignoreAbility: isAbilityUnknown(defender), isCritical });
  return hit.cancelled ? 0 : Math.max(hit.damage, 0);
}

/** The first of equals wins, and nothing that is worth no more than `least`. */
export function highest<T>(
  candidates: readonly T[],
  worth: (candidate: T) => number,
  least = -Infinity,
): T | undefined {
  let best: T | undefined;
  for (const candidate of candidates) {
    const value = worth(candidate);
    if (value > least) {
      [best, least] = [candidate, value];
    }
  }
  return best;
}
