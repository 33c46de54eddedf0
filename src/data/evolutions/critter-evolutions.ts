import type { SpeciesId } from "../../core/enums/species-id";
import { speciesStarterCosts } from "../starters/starter-costs";
import { defaultStarterSpecies } from "./default-starters";
import { SpeciesFormEvolution } from "./evolution";
import type { EvolutionRow } from "./row";
import { generation1 } from "./table/generation-1";
import { generation2 } from "./table/generation-2";
import { generation3 } from "./table/generation-3";
import { generation4 } from "./table/generation-4";
import { generation5 } from "./table/generation-5";
import { generation6 } from "./table/generation-6";
import { generation7 } from "./table/generation-7";
import { generation8 } from "./table/generation-8";
import { generation9 } from "./table/generation-9";
import { relatives } from "./table/relatives";

/** What each species can become. The first record that fits is taken, and the places of those behind it count too. */
export const critterEvolutions: Partial<Record<SpeciesId, SpeciesFormEvolution[]>> = {};

const tables: EvolutionRow[][] = [
  generation1,
  generation2,
  generation3,
  generation4,
  generation5,
  generation6,
  generation7,
  generation8,
  generation9,
  relatives,
];
for (const [source, target, level, item, condition, wildDelay, preFormKey, evoFormKey] of tables.flat()) {
  const evolution = new SpeciesFormEvolution(target, level, { preFormKey, evoFormKey, item, condition, wildDelay });
  (critterEvolutions[source] ??= []).push(evolution);
}

/** What each evolved species was before. Filled at loading. */
export const critterPrevolutions: Partial<Record<SpeciesId, SpeciesId>> = {};

/** The starter of each evolved species; starters themselves are not in it. Filled at loading. */
export const critterStarters: Partial<Record<SpeciesId, SpeciesId>> = {};

const MEGA_FORMS = ["mega", "mega-x", "mega-y"];

export function initCritterPrevolutions(): void {
  for (const [source, evolutions] of Object.entries(critterEvolutions)) {
    for (const { speciesId, evoFormKey } of evolutions) {
      if (evoFormKey === null || !MEGA_FORMS.includes(evoFormKey)) {
        critterPrevolutions[speciesId] = Number(source);
      }
    }
  }
}

export function initCritterStarters(): void {
  for (const [species, prevolution] of Object.entries(critterPrevolutions)) {
    const id: SpeciesId = Number(species);
    critterStarters[id] = prevolution in speciesStarterCosts ? prevolution : critterPrevolutions[prevolution]!;
  }
}

const getTargets = (species: SpeciesId): SpeciesId[] =>
  (critterEvolutions[species] ?? []).map(({ speciesId }) => speciesId);

const defaultStarterSpeciesAndEvolutions = defaultStarterSpecies.flatMap((root) => [
  root,
  ...getTargets(root),
  ...getTargets(root).flatMap(getTargets),
]);

/** The lines that every new player owns, all stages of them. */
export function getDefaultStarterSpeciesAndEvolutions(): SpeciesId[] {
  return defaultStarterSpeciesAndEvolutions;
}
