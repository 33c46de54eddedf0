import { Gender } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import type { Variant } from "../../core/rules/variants";
import { getCritterSpecies } from "../../data/species/all-species";
import type { Critter } from "../../field/critter";

export interface SpriteKeys {
  /** Of the atlas and its animation; of an item, its frame. */
  spriteKey: string;
  /** The folder under `images/`; of a creature, the path of its atlas. */
  fileRoot: string;
}

export function getSpriteKeysFromSpecies(
  id: SpeciesId,
  female = false,
  formIndex = 0,
  shiny = false,
  variant: Variant = 0,
): SpriteKeys {
  const species = getCritterSpecies(id)!;
  return {
    spriteKey: species.getSpriteKey({ female, formIndex, shiny, variant }),
    fileRoot: species.getSpriteAtlasPath({ female, formIndex, shiny, variant }),
  };
}

export function getSpriteKeysFromCritter(critter: Critter): SpriteKeys {
  const form = critter.getSpeciesForm();
  const { formIndex, shiny, variant } = critter;
  const look = { female: critter.getGender() === Gender.FEMALE, formIndex, shiny, variant };
  return { spriteKey: form.getSpriteKey(look), fileRoot: form.getSpriteAtlasPath(look) };
}
