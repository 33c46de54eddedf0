import { type CritterType, Gender, Nature } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { getCritterSpeciesForm } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { StarterAttributes } from "../../save/starter-preferences";
import { getUnlockedAbilities, getUnlockedNatures } from "../../ui/species-grid/unlocks";
import { eryouDisplayFormOf } from "../items/tickets";
import { eryouFormOf } from "../roster/fielded";
import type { EryouProgress } from "../save/eryou-data";

export interface EryouFighter {
  species: CritterSpecies;
  formIndex: number;
  abilityIndex: number;
  nature: Nature;
  lucaraType: CritterType;
}

/**
 * As what a line takes the field: the stage that it is trained to, in its usual form unless an item gives it another.
 * Ability and nature are what was set, else what it had last time; what it had before it was caught doesn't count.
 */
export function eryouFighterOf(root: CritterSpecies, preferences: StarterAttributes): EryouFighter {
  const last = globalScene.gameData.getEryouData().critter[root.speciesId];
  const species = eryouFormOf(root.speciesId) ?? root;
  const formIndex = eryouDisplayFormOf(root.speciesId, species)?.formIndex ?? 0;
  const { type1, type2 } = getCritterSpeciesForm(species.speciesId, formIndex);
  const ownedOr = <T>(owned: T[], former: T | undefined, first: T): T =>
    owned.find((one) => one === former) ?? owned[0] ?? first;
  const ability = preferences.ability ?? ownedOr(getUnlockedAbilities(root), last?.abilityIndex, 0);
  const nature = preferences.nature ?? ownedOr(getUnlockedNatures(root), last?.nature, Nature.HARDY);
  return {
    species,
    formIndex,
    abilityIndex: [species.ability1, species.ability2, species.abilityHidden][ability] ? ability : 0,
    nature: nature in Nature ? nature : Nature.HARDY,
    lucaraType: type2 !== null && preferences.lucara === type2 ? type2 : type1,
  };
}

/** Answers the fighter's gender. The line remembers what it was, so that is drawn once. */
export function resolveEryouIdentity(
  progress: EryouProgress,
  { female }: StarterAttributes,
  { species, abilityIndex, nature }: EryouFighter,
): Gender {
  const gender = genderOf(species, female, progress.gender);
  Object.assign(progress, { abilityIndex, nature, gender });
  return gender;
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
