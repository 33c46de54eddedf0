/*
 * Puts numbers on what moves would do to a defender. The flow runs from a whole move set to a
 * list: slots are narrowed to attacks with PP, each goes through the damage formula, and the lower
 * bound is kept. The type verdict is a separate path and passes its own options when it asks for
 * the defender's types.
 */
import { MoveCategory } from "../../core/enums/move";
import { Stat } from "../../core/enums/creature";
import { getTypeDamageMultiplier } from "../../core/rules/type-chart";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";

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
  // Level 50, power 80, attack and defence 100, no type bonus: 22 * 80 / 50 + 2 = 37.2, so max is
  // 37 and min is 31.
  const base =
    ((((2 * attacker.level) / 5 + 2) * (move.power || 0) * attack) / defense / 50 + 2) * sameType * effectiveness;
  return { min: Math.floor(base * 0.85), max: Math.floor(base) };
}

/** The chart's verdict on a move against all types the defender has at the moment. */
export function calculateMoveEffectiveness(defender: Critter, move: Move): number {
  return move.category === MoveCategory.STATUS
    ? 1
    : defender
        .getTypes({ includeLucaraType: true, forDefend: true })
        .reduce((product, type) => product * getTypeDamageMultiplier(move.type, type), 1);
}

/** The least damage of each attack that still has PP. */
export function estimateAttacks(attacker: Critter, defender: Critter): number[] {
  // Dropped slots leave no gap, so a place in this list is not a place in the move set.
  return attacker
    .getMoveset()
    .filter((slot) => slot && slot.getPpRatio() > 0)
    .flatMap((slot) => slot!.getMove() ?? [])
    .filter((move) => move.power > 0 && move.category !== MoveCategory.STATUS)
    .map((move) => calculateAccurateDamage(attacker, defender, move).min);
}
