import { initCritterPrevolutions, initCritterStarters } from "../../src/data/evolutions/critter-evolutions";
import { initCritterForms } from "../../src/data/forms/critter-form-changes";
import "../../src/data/learnsets/all";
import { initSpecies } from "../../src/data/species/init-species";
import { loadTexts } from "../core/texts";

/** The species with all that belongs to them, set up in the order in which the game does it. */
export async function loadSpecies(language = "en"): Promise<void> {
  await loadTexts(language);
  initCritterPrevolutions();
  initCritterStarters();
  initCritterForms();
  initSpecies();
}

/** How often each answer comes up. */
export function countBy<T>(items: readonly T[], answer: (item: T) => string | number): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const item of items) {
    counts[answer(item)] = (counts[answer(item)] ?? 0) + 1;
  }
  return counts;
}
