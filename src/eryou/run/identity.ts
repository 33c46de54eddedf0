import { type CritterType, Gender, Nature } from "../../core/enums/creature";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { StarterAttributes } from "../../save/starter-preferences";
import type { EryouProgress } from "../save/eryou-data";

export interface EryouIdentity {
  abilityIndex: number;
  nature: Nature;
  gender: Gender;
  lucaraType: CritterType;
}

/** What the player has set holds over what the line was last time. The line remembers it, so a gender is drawn once. */
export function resolveEryouIdentity(
  progress: EryouProgress,
  preferences: StarterAttributes,
  species: CritterSpecies,
  defaults: Pick<EryouIdentity, "abilityIndex" | "nature">,
): EryouIdentity {
  const ability = preferences.ability ?? progress.abilityIndex ?? defaults.abilityIndex;
  const nature = preferences.nature ?? progress.nature ?? defaults.nature;
  const identity = {
    abilityIndex: [species.ability1, species.ability2, species.abilityHidden][ability] ? ability : 0,
    nature: Number.isInteger(nature) && nature in Nature ? nature : Nature.HARDY,
    gender: genderOf(species, preferences.female, progress.gender),
  };
  Object.assign(progress, identity);
  const { type1, type2 } = species;
  return { ...identity, lucaraType: type2 !== null && preferences.lucara === type2 ? type2 : type1 };
}

function genderOf({ malePercent }: CritterSpecies, female: boolean | undefined, former: Gender | undefined): Gender {
  if (malePercent === null) {
    return Gender.GENDERLESS;
  }
  if (typeof female === "boolean") {
    return female ? Gender.FEMALE : Gender.MALE;
  }
  if (former === Gender.MALE || former === Gender.FEMALE) {
    return former;
  }
  return Math.random() * 100 < malePercent ? Gender.MALE : Gender.FEMALE;
}
