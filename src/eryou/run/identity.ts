import { type CritterType, Gender, Nature } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { StarterAttributes } from "../../save/starter-preferences";
import { getUnlockedAbilities, getUnlockedNatures } from "../../ui/species-grid/unlocks";
import type { EryouProgress } from "../save/eryou-data";

export interface EryouIdentity {
  abilityIndex: number;
  nature: Nature;
  gender: Gender;
  lucaraType: CritterType;
}

/**
 * The ability and the nature with which a line would begin a run: what was set, else what it had last time. What it had
 * before it was caught doesn't count.
 */
export function eryouTraitsOf(
  root: CritterSpecies,
  preferences: StarterAttributes,
): { ability: number; nature: Nature } {
  const last = globalScene.gameData.getEryouData().critter[root.speciesId];
  const [abilities, natures] = [getUnlockedAbilities(root), getUnlockedNatures(root)];
  const ownedOr = <T>(owned: T[], former: T | undefined, first: T): T =>
    owned.find((one) => one === former) ?? owned[0] ?? first;
  return {
    ability: preferences.ability ?? ownedOr(abilities, last?.abilityIndex, 0),
    nature: preferences.nature ?? ownedOr(natures, last?.nature, Nature.HARDY),
  };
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
