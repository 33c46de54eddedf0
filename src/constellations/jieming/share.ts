import { globalScene } from "../../core/global-scene";
import { PERMANENT_STATS } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import { getJiemingCritter } from "./supporter";

const SHARE = 0.15;

/** In squad battles the supporter lends a part of its stats to every ally on the field. */
export function refreshJiemingShare(): void {
  if (!globalScene.gameMode.isQorva) {
    return;
  }
  const bonus = buildJiemingShareBonus(getJiemingCritter());
  for (const critter of globalScene.getField(true)) {
    applyJiemingShare(critter, critter.isPlayer() ? bonus : []);
  }
}

export function buildJiemingShareBonus(supporter: Critter | undefined): number[] {
  return supporter ? PERMANENT_STATS.map((stat) => Math.floor(supporter.getStat(stat) * SHARE)) : [];
}

/** HP keep their part of the maximum, on the way up and on the way down: coming and going must not heal. */
export function applyJiemingShare(critter: Critter, bonus: number[]): void {
  const before = critter.getMaxHp();
  critter.jiemingShareBonus = [...bonus];
  critter.jiemingShareRatio = bonus.length > 0 ? SHARE : 0;
  const after = critter.getMaxHp();
  if (after === before) {
    return;
  }
  if (before > 0 && critter.hp > 0) {
    critter.hp = Math.min(Math.max(Math.round((critter.hp * after) / before), 1), after);
  }
  void critter.updateInfo();
}
