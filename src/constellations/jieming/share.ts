import { globalScene } from "../../core/global-scene";
import { PERMANENT_STATS } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import { lendStats } from "../../field/critter/stats";
import { getJiemingCritter } from "./supporter";

const SHARE = 0.15;

/** In squad battles the supporter lends a part of its stats to every ally on the field. */
export function refreshJiemingShare(): void {
  if (!globalScene.gameMode.fightsInSquads) {
    return;
  }
  const bonus = buildJiemingShareBonus(getJiemingCritter());
  for (const critter of globalScene.getField(true)) {
    lendStats(critter, critter.isPlayer() ? bonus : []);
  }
}

export function buildJiemingShareBonus(supporter: Critter | undefined): number[] {
  return supporter ? PERMANENT_STATS.map((stat) => Math.floor(supporter.getStat(stat) * SHARE)) : [];
}
