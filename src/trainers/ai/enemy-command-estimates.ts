import { canFight, hasPlace, isPromised } from "../../battle/line-up";
import { MoveCategory } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { Stat } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { getTypeDamageMultiplier } from "../../core/rules/type-chart";
import type { Critter } from "../../field/critter";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { Move } from "../../moves/move";
import { highest, OFFENSIVE_STATS, sumOfStages } from "./reckoning";

// What enemies reckon with when they think of switching.

/** Bosses, late trainers and keen enemies think harder. */
export function isAdvancedTrainer(): boolean {
  const battle = globalScene.currentBattle;
  return (
    !!globalScene.gameMode.hasKeenEnemies ||
    (!!battle?.trainer && (battle.trainer.config.isBoss === true || battle.waveIndex >= 198))
  );
}

export interface DamageEstimate {
  min: number;
  max: number;
}

/** Plain damage: no chance, no weather, no items, no stages. */
export function calculateAccurateDamage(attacker: Critter, defender: Critter, move: Move): DamageEstimate {
  const effectiveness = defender
    .getTypes()
    .reduce((product, type) => product * getTypeDamageMultiplier(move.type, type), 1);
  if (effectiveness === 0) {
    return { min: 0, max: 0 };
  }
  const isPhysical = move.category === MoveCategory.PHYSICAL;
  const attack = attacker.getStat(isPhysical ? Stat.ATK : Stat.SPATK);
  const defense = defender.getStat(isPhysical ? Stat.DEF : Stat.SPDEF);
  const sameType = attacker.isOfType(move.type) ? 1.5 : 1;
  const base =
    ((((2 * attacker.level) / 5 + 2) * (move.power || 0) * attack) / defense / 50 + 2) * sameType * effectiveness;
  return { min: Math.floor(base * 0.85), max: Math.floor(base) };
}

/** The chart's verdict on a move against all types the defender has at the moment. */
export function calculateMoveEffectiveness(_attacker: Critter, defender: Critter, move: Move): number {
  return move.category === MoveCategory.STATUS
    ? 1
    : defender
        .getTypes({ includeLucaraType: true, forDefend: true })
        .reduce((product, type) => product * getTypeDamageMultiplier(move.type, type), 1);
}

/** The least damage of each attack that still has PP. */
export function estimateAttacks(attacker: Critter, defender: Critter): number[] {
  return attacker
    .getMoveset()
    .filter((slot) => slot && slot.getPpRatio() > 0)
    .flatMap((slot) => slot!.getMove() ?? [])
    .filter((move) => move.power > 0 && move.category !== MoveCategory.STATUS)
    .map((move) => calculateAccurateDamage(attacker, defender, move).min);
}

const PIVOT_MOVES = new Set([
  MoveId.U_TURN,
  MoveId.VOLT_SWITCH,
  MoveId.FLIP_TURN,
  MoveId.PARTING_SHOT,
  MoveId.BATON_PASS,
  MoveId.TELEPORT,
  MoveId.CHILLY_RECEPTION,
  MoveId.SHED_TAIL,
]);

/** Takes its user out of the battle. */
export function isPivotMove(move: MoveId): boolean {
  return PIVOT_MOVES.has(move);
}

/** Whom the creature's owner may send in for it by choice. */
export function getFreeReserves({ trainerSlot }: EnemyCritter): EnemyCritter[] {
  return globalScene
    .getEnemyParty()
    .filter(
      (member) => member.trainerSlot === trainerSlot && canFight(member) && !hasPlace(member) && !isPromised(member),
    );
}

/** The party index of whoever has the highest score, or -1. The first of equals wins. */
export function pickBest(members: EnemyCritter[], score: (member: EnemyCritter) => number, least = -Infinity): number {
  const best = highest(members, score, least);
  return best ? globalScene.getEnemyParty().indexOf(best) : -1;
}

export function findBestSwitchCritter(current: EnemyCritter): number {
  return pickBest(getFreeReserves(current), (member) => {
    const mean = sumOfStages(member, OFFENSIVE_STATS) / OFFENSIVE_STATS.length;
    return member.level + member.getHpRatio() * 50 + Math.max(mean, 0) * 20;
  });
}
