import type { SpeciesWildEvolutionDelay } from "../../core/enums/creature";
import type { EvolutionItem } from "../../core/enums/evolution-item";
import type { SpeciesId } from "../../core/enums/species-id";
import type { SpeciesEvolutionCondition } from "./conditions";

/** One evolution. Item, condition, delay and forms stand only where there is something to say. */
export type EvolutionRow = [
  source: SpeciesId,
  target: SpeciesId,
  level: number,
  item?: EvolutionItem | null,
  condition?: SpeciesEvolutionCondition | null,
  delay?: SpeciesWildEvolutionDelay | null,
  preFormKey?: string,
  evoFormKey?: string,
];
