import { randSeedInt } from "../../core/random";
import { CritterType, Gender, Nature } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
/** What may decide the form of a creature that is just being made. */
export interface FormCircumstances {
  formCount: number;
  gender?: Gender;
  nature?: Nature;
  isTrainerWave: boolean;
  isEarlyTrainerWave: boolean;
  hasMysteryEncounters: boolean;
}
type FormRule = (now: FormCircumstances) => number;

const anyForm: FormRule = ({ formCount }) => randSeedInt(formCount);
const oneOf =
  (count: number): FormRule =>
  () =>
    randSeedInt(count);
const plainWithTrainers: FormRule = ({ isTrainerWave }) => (isTrainerWave ? 0 : randSeedInt(2));
const femaleForm: FormRule = ({ gender }) => (gender === Gender.FEMALE ? 1 : 0);

const GENTLE_NATURES = new Set([
  Nature.LONELY,
  Nature.BOLD,
  Nature.RELAXED,
  Nature.TIMID,
  Nature.SERIOUS,
  Nature.MODEST,
  Nature.MILD,
  Nature.QUIET,
  Nature.BASHFUL,
  Nature.CALM,
  Nature.GENTLE,
  Nature.CAREFUL,
]);
export const formByNature: FormRule = ({ nature }) => (nature !== undefined && GENTLE_NATURES.has(nature) ? 1 : 0);

/** Species whose form is drawn, or follows from the creature; all others ask the arena. */
export const formRules: Partial<Record<SpeciesId, FormRule>> = {
  [SpeciesId.SELVANE]: anyForm,
  [SpeciesId.LISETTE]: anyForm,
  [SpeciesId.OMBRIN]: anyForm,
  [SpeciesId.SARQUESA_RUVVICK]: anyForm,
  [SpeciesId.TOVEL]: ({ isEarlyTrainerWave }) => (isEarlyTrainerWave ? 0 : randSeedInt(8)),
  [SpeciesId.EBBIN]: ({ isEarlyTrainerWave }) => (isEarlyTrainerWave ? 0 : randSeedInt(2)),
  [SpeciesId.BUBBRIN]: plainWithTrainers,
  [SpeciesId.SHURRIK]: plainWithTrainers,
  [SpeciesId.HALVORN]: plainWithTrainers,
  [SpeciesId.NOLLABY]: plainWithTrainers,
  [SpeciesId.CELLARCH]: oneOf(4),
  [SpeciesId.ATTENDLE]: femaleForm,
  [SpeciesId.COFFREY]: ({ hasMysteryEncounters, formCount }) => (hasMysteryEncounters ? 1 : randSeedInt(formCount)),
};

/** Their form follows the arena; a player's creature draws one instead. */
export const ARENA_FORM_SPECIES = new Set([
  SpeciesId.PODDLE,
  SpeciesId.CLOAKWYRM,
  SpeciesId.FLICKETT,
  SpeciesId.ROLVANE,
]);

const SPECIALTY_FORMS: Partial<Record<SpeciesId, Partial<Record<CritterType, number>>>> = {
  [SpeciesId.CLOAKWYRM]: { [CritterType.GROUND]: 1, [CritterType.STEEL]: 2, [CritterType.GRASS]: 0 },
  [SpeciesId.FLICKETT]: {
    [CritterType.FLYING]: 4,
    [CritterType.GHOST]: 0,
    [CritterType.FIRE]: 1,
    [CritterType.GRASS]: 5,
    [CritterType.WATER]: 2,
    [CritterType.ICE]: 3,
  },
  [SpeciesId.SELVANE]: {
    [CritterType.GHOST]: 3,
    [CritterType.FIRE]: 0,
    [CritterType.ELECTRIC]: 1,
    [CritterType.PSYCHIC]: 2,
  },
  [SpeciesId.SARQUESA_RUVVICK]: { [CritterType.FIRE]: 1, [CritterType.WATER]: 2 },
};

/** Trainers of one type field the form that suits it. */
export function formOfSpecialty(species: SpeciesId, specialty: CritterType | undefined): number | undefined {
  if (specialty === undefined || specialty === CritterType.UNKNOWN) {
    return undefined;
  }
  return species === SpeciesId.CHIMERIX || species === SpeciesId.VEYRITH
    ? specialty
    : SPECIALTY_FORMS[species]?.[specialty];
}
