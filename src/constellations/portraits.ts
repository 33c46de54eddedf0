import { SpeciesFormKey } from "../core/enums/creature";
import type { SpeciesId } from "../core/enums/species-id";
import { critterEvolutions } from "../data/evolutions/critter-evolutions";
import { getCritterSpecies } from "../data/species/all-species";

export interface ConstellationPortrait {
  speciesId: SpeciesId;
  formIndex: number;
}

export type PieceStage = "silhouette" | "grayscale" | "full";

/** The first three nodes turn the portrait's thirds grey from the left, the last three colour them. */
export function constellationPieces(level: number): PieceStage[] {
  return [0, 1, 2].map((piece) => (level > 3 + piece ? "full" : level > piece ? "grayscale" : "silhouette"));
}

const { MEGA, MEGA_X, MEGA_Y, MEGA_Z, COLOSSIZE, COLOSSIZE_SINGLE, COLOSSIZE_RAPID, AEONIZE } = SpeciesFormKey;
const BATTLE_FORMS = new Set<unknown>([
  MEGA,
  MEGA_X,
  MEGA_Y,
  MEGA_Z,
  COLOSSIZE,
  COLOSSIZE_SINGLE,
  COLOSSIZE_RAPID,
  AEONIZE,
]);

const cache = new Map<SpeciesId, ConstellationPortrait[]>();

/** The last stage of every branch of a line. */
export function getConstellationPortraits(root: SpeciesId): ConstellationPortrait[] {
  if (!cache.has(root)) {
    const ends = finalStages({ speciesId: root, formIndex: 0 }, []);
    cache.set(root, [...new Map(ends.map((end) => [`${end.speciesId} ${end.formIndex}`, end])).values()]);
  }
  return cache.get(root)!;
}

function finalStages(stage: ConstellationPortrait, path: SpeciesId[]): ConstellationPortrait[] {
  const evolutions = (critterEvolutions[stage.speciesId] ?? []).filter(
    ({ speciesId, evoFormKey }) => speciesId !== stage.speciesId && !BATTLE_FORMS.has(evoFormKey),
  );
  if (evolutions.length === 0 || path.includes(stage.speciesId)) {
    return [stage];
  }
  return evolutions.flatMap(({ speciesId, evoFormKey }) => {
    const form = evoFormKey
      ? getCritterSpecies(speciesId)!.forms.findIndex(({ formKey }) => formKey === evoFormKey)
      : 0;
    return finalStages({ speciesId, formIndex: Math.max(form, 0) }, [...path, stage.speciesId]);
  });
}
