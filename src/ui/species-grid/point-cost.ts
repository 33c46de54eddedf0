import type { SpeciesId } from "../../core/enums/species-id";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { speciesStarterCosts } from "../../data/starters/starter-costs";

export interface CellCost {
  /** What the grid is sorted by. */
  cost: number;
  text: string;
  style: TextStyle;
}

/** A half reads ".5". */
export const formatPoints = (points: number): string => String(points).replace(/^0\./, ".");

/** Its colour tells how far candies have lowered it. */
export function getPointCost(starterId: SpeciesId): CellCost {
  const { WINDOW, SUMMARY_BLUE, SUMMARY_GOLD } = TextStyle;
  const cost = globalScene.gameData.getSpeciesStarterValue(starterId);
  const reduction = speciesStarterCosts[starterId]! - cost;
  const style = reduction === 1 || reduction === 0.5 ? SUMMARY_BLUE : reduction > 0 ? SUMMARY_GOLD : WINDOW;
  return { cost, text: formatPoints(cost), style };
}
