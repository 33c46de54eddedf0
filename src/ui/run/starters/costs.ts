/*
 * Works out the number on a species' grid cell together with its text and colour, in whichever
 * currency the screen counts. getCellCost picks the branch: a level from the species' progress,
 * the uses left to its line, or else the point cost made elsewhere. The cost it returns is also
 * what the grid's filter bar sorts and compares by, so it has to stay numeric even where the text
 * is a sign.
 */
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { Overrides } from "../../../core/overrides";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { levelCapOfProgress } from "../../../eryou/roster/progress";
import { UNLIMITED_USES } from "../../../pt/records";
import { type CellCost, getPointCost } from "../../species-grid/point-cost";
import { eryouProgressOf } from "./moveset";

/**
 * Stands in for "∞" as a number, so that unlimited lines sort beyond ordinary counts.
 */
const UNLIMITED_SORTS_AS = 9999;
const MANY_USES = 10;

/** What the number on a cell stands for. */
export type Currency = "points" | "uses" | "level";

export const valueOf = (species: CritterSpecies): number =>
  globalScene.gameData.getSpeciesStarterValue(species.speciesId);

/** How often its line may still begin a PT run. */
export function getRemainingUses(species: CritterSpecies): number {
  // Uses are kept under the root species, so a whole line shares one count, and a line without an
  // entry has 0.
  const uses = globalScene.gameData.initPtSoudacheData().critterInventory[species.getRootSpeciesId()] ?? 0;
  // The override replaces limited counts only, even an empty one: set to 3, it turns 0 into 3.
  return uses !== UNLIMITED_USES && Overrides.PT_MODE_CRITTER_COUNT_OVERRIDE > 0
    ? Overrides.PT_MODE_CRITTER_COUNT_OVERRIDE
    : uses;
}

export function getCellCost(species: CritterSpecies, currency: Currency): CellCost {
  const { WINDOW, SUMMARY_BLUE, SUMMARY_GOLD, SUMMARY_GRAY } = TextStyle;
  if (currency === "level") {
    const progress = eryouProgressOf(species);
    const { level } = progress;
    // Gold marks a level that has reached the cap of its own progress.
    return { cost: level, text: String(level), style: level >= levelCapOfProgress(progress) ? SUMMARY_GOLD : WINDOW };
  }
  if (currency === "uses") {
    const uses = getRemainingUses(species);
    return uses === UNLIMITED_USES
      ? { cost: UNLIMITED_SORTS_AS, text: "∞", style: SUMMARY_GOLD }
      : {
          cost: uses,
          text: `×${uses}`,
          style: uses === 0 ? SUMMARY_GRAY : uses >= MANY_USES ? SUMMARY_BLUE : WINDOW,
        };
  }
  return getPointCost(species.speciesId);
}
