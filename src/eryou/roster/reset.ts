import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { done, type EryouActionResult } from "../result";
import type { EryouData, EryouProgress } from "../save/eryou-data";
import { breakthroughCost } from "./breakthroughs";
import { refundEvolutions } from "./evolutions";
import { levelUpCost } from "./levels";
import { addMaterial } from "./materials";
import { FIRST_LEVEL, getOrCreateProgress, MAX_BREAKTHROUGHS, MAX_LEVEL } from "./progress";

export function reset(data: EryouData, rootId: SpeciesId): EryouActionResult {
  resetProgress(data, rootId, getOrCreateProgress(data, rootId));
  return done(t("eryou/roster:reset.done", { level: FIRST_LEVEL }));
}

/** Gives back all that was paid, gold candies as plain ones. Moves, the held item and its form stay. */
export function resetProgress(data: EryouData, rootId: SpeciesId, progress: EryouProgress): void {
  const { gameData } = globalScene;
  // A damaged save may hold any level, but nobody has paid for more.
  const levels = levelUpCost(FIRST_LEVEL, Math.min(progress.level, MAX_LEVEL));
  data.candy += levels.candyUnits;
  gameData.addPt(levels.pt);
  for (let index = 0; index < Math.min(progress.breakthroughs, MAX_BREAKTHROUGHS); index++) {
    const { materials, pt } = breakthroughCost(rootId, index);
    materials.forEach(({ type, rarity, count }) => addMaterial(data, type, rarity, count));
    gameData.addPt(pt);
  }
  refundEvolutions(data, rootId, progress);
  progress.level = FIRST_LEVEL;
  progress.breakthroughs = 0;
}
