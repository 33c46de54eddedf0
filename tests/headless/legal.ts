import type { BattleScene } from "../../src/battle/battle-scene";
import { PERMANENT_STATS } from "../../src/core/rules/stats";
import type { Critter } from "../../src/field/critter";

const isWithin = (value: number, least: number, most: number): boolean =>
  Number.isInteger(value) && value >= least && value <= most;

/** Between two turns everybody is in a legal state, and on the field stand those who have a place there. */
export function checkField(scene: BattleScene): void {
  const placed = new Set(scene.getField());
  for (const critter of [...scene.getPlayerParty(), ...scene.getEnemyParty()]) {
    checkLegal(critter);
    if (critter.isOnField() && !placed.has(critter)) {
      throw new Error(`${critter.name} stands on the field without a place`);
    }
    const mayHaveFled = !critter.isPlayer() && !critter.hasTrainer();
    if (placed.has(critter) && !critter.isOnField() && !critter.isFainted() && !mayHaveFled) {
      throw new Error(`${critter.name} has a place on the field and is not there`);
    }
    if (critter.isOnField() && critter.isFainted()) {
      throw new Error(`${critter.name} has no HP left and is still on the field`);
    }
  }
}

/** Fails when a creature is in a state that no rule may leave it in. */
export function checkLegal(critter: Critter): void {
  const { name, hp, summonData } = critter;
  const faults = [
    !isWithin(hp, 0, critter.getMaxHp()) && `${hp} of ${critter.getMaxHp()} HP`,
    !PERMANENT_STATS.every((stat) => critter.getStat(stat, false) >= 1) && `the stats ${critter.getStats(false)}`,
    summonData?.statStages.some((stage) => !isWithin(stage, -6, 6)) && `the stages ${summonData.statStages}`,
    critter.getMoveset().some((slot) => slot && !(slot.getMove() && slot.ppUsed >= 0)) && "a broken move",
    critter.getTypes().length === 0 && "no type",
  ].filter(Boolean);
  if (faults.length > 0) {
    throw new Error(`${name} has ${faults.join(" and ")}`);
  }
}
