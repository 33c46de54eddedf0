import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { iconFrameOf } from "../items/held-items";
import type { EryouData } from "../save/eryou-data";

/** The stage of a line that takes the field. */
export function selectedSpeciesOf(data: EryouData, rootId: SpeciesId): CritterSpecies {
  return getCritterSpecies(data.critter[rootId]?.selectedForm ?? rootId) ?? getCritterSpecies(rootId)!;
}

/** Its frame in the items' atlas. */
export function heldItemIcon(id: string | null | undefined): string | undefined {
  return id ? iconFrameOf(id) : undefined;
}

export const ownStones = (): number => globalScene.gameData.ptSoudacheData?.juexingStoneCount ?? 0;
