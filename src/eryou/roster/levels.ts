import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { wholeWithin } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import { done, type EryouActionResult, refused } from "../result";
import type { EryouData, EryouProgress } from "../save/eryou-data";
import { ownPt } from "./costs";
import { getOrCreateProgress, levelCapOfProgress } from "./progress";

export const CANDY_UNITS_PER_GOLD = 10;

/** What it costs to leave a level. */
// oxfmt-ignore
const STEP_COSTS: [belowLevel: number, candyUnits: number, pt: number][] = [
  [30,        2,  100],
  [40,        3,  150],
  [50,        5,  250],
  [60,        8,  400],
  [70,       12,  600],
  [80,       18,  900],
  [90,       26, 1400],
  [Infinity, 40, 2000],
];

export interface LevelUpCost {
  candyUnits: number;
  pt: number;
  /** Those of the wanted steps that fit under the cap. */
  actualSteps: number;
}

export function levelUp(data: EryouData, rootId: SpeciesId, steps: number): EryouActionResult {
  const progress = getOrCreateProgress(data, rootId);
  const cost = levelUpCostFor(progress, steps);
  if (cost.actualSteps === 0) {
    return refused(t("eryou/roster:level.atCap"));
  }
  if (!tryPayLevelUp(data, cost)) {
    return refused(t("eryou/roster:level.short", { candy: cost.candyUnits, pt: cost.pt }));
  }
  progress.level += cost.actualSteps;
  return done(t("eryou/roster:level.done", { level: progress.level }));
}

export function levelUpCostPreview(data: EryouData, rootId: SpeciesId, steps: number): LevelUpCost {
  return levelUpCostFor(getOrCreateProgress(data, rootId), steps);
}

export function levelUpCostFor(progress: EryouProgress, steps: number): LevelUpCost {
  const room = levelCapOfProgress(progress) - progress.level;
  const actualSteps = wholeWithin(Math.min(steps, room), 0, room);
  return { ...levelUpCost(progress.level, progress.level + actualSteps), actualSteps };
}

export function levelUpCost(from: number, to: number): { candyUnits: number; pt: number } {
  const cost = { candyUnits: 0, pt: 0 };
  for (let level = from; level < to; level++) {
    cost.candyUnits += candyUnitsPerLevel(level);
    cost.pt += ptPerLevel(level);
  }
  return cost;
}

const stepCostAt = (level: number): (typeof STEP_COSTS)[number] => STEP_COSTS.find(([below]) => level < below)!;
export const candyUnitsPerLevel = (level: number): number => stepCostAt(level)[1];
export const ptPerLevel = (level: number): number => stepCostAt(level)[2];

export function tryPayLevelUp(data: EryouData, cost: LevelUpCost): boolean {
  if (ownPt() < cost.pt || !trySpendCandyUnits(data, cost.candyUnits)) {
    return false;
  }
  globalScene.gameData.trySpendPt(cost.pt);
  return true;
}

export const candyUnitsAvailable = (data: EryouData): number => data.candy + CANDY_UNITS_PER_GOLD * data.goldCandy;

/** Plain candy goes first; a gold one is broken for the rest, and the change is plain. */
export function trySpendCandyUnits(data: EryouData, units: number): boolean {
  if (units <= 0) {
    return true;
  }
  if (candyUnitsAvailable(data) < units) {
    return false;
  }
  const gold = Math.ceil(Math.max(units - data.candy, 0) / CANDY_UNITS_PER_GOLD);
  data.goldCandy -= gold;
  data.candy += gold * CANDY_UNITS_PER_GOLD - units;
  return true;
}
