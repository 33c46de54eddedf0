import type { MoveId } from "../../../../core/enums/move-id";
import { SpeciesId } from "../../../../core/enums/species-id";
import { BiomeId, TimeOfDay } from "../../../../core/enums/world";
import { type SpeciesBiome, speciesBiomes } from "../../../../data/biomes/pools";
import { critterEvolutions, critterPrevolutions } from "../../../../data/evolutions/critter-evolutions";
import { critterFormChanges } from "../../../../data/forms/critter-form-changes";
import { critterFormLevelMoves, critterSpeciesLevelMoves } from "../../../../data/learnsets/level-moves";
import { speciesTmMoves } from "../../../../data/learnsets/machine-moves";
import { getCritterSpecies } from "../../../../data/species/all-species";
import type { CritterSpecies } from "../../../../data/species/critter-species";
import { allMoves } from "../../../../moves/all-moves";
import { findForm, type Subject } from "./subject";

/** Where the evolutions tab leads. */
export interface Relative {
  species: CritterSpecies;
  formIndex: number;
  label: string;
  /** How the one becomes the other. */
  description: string;
}

export function getLevelMoves({ species: { speciesId }, formIndex }: Subject): [level: number, move: MoveId][] {
  const own = formIndex > 0 ? critterFormLevelMoves[speciesId]?.[formIndex] : undefined;
  return own ?? critterSpeciesLevelMoves[speciesId] ?? [];
}

export function getTmMoves({ species, formKey }: Subject): MoveId[] {
  return (speciesTmMoves[species.speciesId] ?? [])
    .flatMap((entry) => (Array.isArray(entry) ? (entry[0] === formKey ? [entry[1]] : []) : [entry]))
    .toSorted((a, b) => (allMoves[a]!.name > allMoves[b]!.name ? 1 : -1));
}

/** Where it lives, and where else its starter does. */
export function getBiomes({ species, starterId, formIndex }: Subject): [own: SpeciesBiome[], starter: SpeciesBiome[]] {
  const homesOf = (id: SpeciesId): SpeciesBiome[] =>
    (speciesBiomes[id] ?? []).filter((entry) => (NATIVE_FORMS[id]?.(entry) ?? formIndex) === formIndex);
  const own = homesOf(species.speciesId);
  const isNews = ({ biome, tier }: SpeciesBiome): boolean =>
    biome !== BiomeId.TOWN && !own.some((entry) => entry.biome === biome && entry.tier === tier);
  return [own, homesOf(starterId).filter(isNews)];
}

/** The forms after the first live in these biomes, in their order. */
const byBiome =
  (...biomes: BiomeId[]) =>
  ({ biome }: SpeciesBiome): number =>
    biomes.indexOf(biome) + 1;

/** Which form is met in a place, for the species where that differs. */
const NATIVE_FORMS: Partial<Record<SpeciesId, (entry: SpeciesBiome) => number>> = {
  [SpeciesId.PODDLE]: byBiome(BiomeId.BEACH, BiomeId.SLUM),
  [SpeciesId.CLOAKWYRM]: byBiome(BiomeId.BEACH, BiomeId.SLUM),
  [SpeciesId.FLICKETT]: byBiome(BiomeId.VOLCANO, BiomeId.SEA, BiomeId.ICE_CAVE, BiomeId.MOUNTAIN, BiomeId.TALL_GRASS),
  [SpeciesId.ROLVANE]: ({ tod }) => [TimeOfDay.NIGHT, TimeOfDay.DUSK].indexOf(tod[0]!) + 1,
};

function toRelative(id: SpeciesId, ownKey: string | null, { formKey }: Subject, description: string): Relative {
  const species = getCritterSpecies(id)!;
  const formIndex = findForm(species, ownKey ?? formKey);
  const label = ownKey ? species.getFormNameToDisplay(formIndex, true) : species.getExpandedSpeciesName();
  return { species, formIndex, label, description };
}

export function getPrevolutions(subject: Subject): Relative[] {
  const { species, formKey } = subject;
  const id = critterPrevolutions[species.speciesId];
  if (id === undefined) {
    return [];
  }
  const { forms } = getCritterSpecies(id)!;
  const connects =
    species.forms.length === 0 || (forms.length > 0 ? forms.some((form) => form.formKey === formKey) : !formKey);
  return (critterEvolutions[id] ?? [])
    .filter(({ speciesId }) => speciesId === species.speciesId)
    .filter(({ evoFormKey }) => evoFormKey === formKey || (!evoFormKey && connects))
    .map(({ preFormKey, description }) => toRelative(id, preFormKey, subject, description));
}

export function getEvolutions(subject: Subject): Relative[] {
  const { species, formKey } = subject;
  return (critterEvolutions[species.speciesId] ?? [])
    .filter(({ preFormKey }) => species.forms.length === 0 || (preFormKey ?? formKey) === formKey)
    .map(({ speciesId, evoFormKey, description }) => toRelative(speciesId, evoFormKey, subject, description));
}

export function getBattleForms({ species, formKey }: Subject): Relative[] {
  return (critterFormChanges[species.speciesId] ?? [])
    .filter(({ preFormKey }) => preFormKey === formKey)
    .map((change) => {
      const formIndex = findForm(species, change.formKey);
      const label = species.getFormNameToDisplay(formIndex) || species.name;
      return { species, formIndex, label, description: change.description };
    });
}
