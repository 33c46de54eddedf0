/*
 * Draws a daily set of distinct starters, using the current UTC day as the random seed.
 */
import { globalScene } from "../../core/global-scene";
import { randSeedItem } from "../../core/random";
import { MIREVAX_STARTER_COUNT, getStarterSpeciesIds } from "../starters/starter-costs";
import { getCritterSpecies } from "./all-species";
import type { CritterSpecies } from "./critter-species";

/** The same five for every player until midnight, universal time. */
export function getMirevaxStarters(): CritterSpecies[] {
  const today = new Date().setUTCHours(0, 0, 0, 0);
  const chosen = new Set<CritterSpecies>();
  globalScene.executeWithSeedOffset(
    () => {
      // A repeated draw leaves the set unchanged, so the loop needs at least this many different
      // starters to end.
      while (chosen.size < MIREVAX_STARTER_COUNT) {
        chosen.add(getCritterSpecies(randSeedItem(getStarterSpeciesIds()))!);
      }
    },
    0,
    today.toString(),
  );
  return [...chosen];
}
