import { randSeedInt } from "../../core/random";
import { CritterType, Gender, type Nature } from "../../core/enums/creature";
import { SpeciesId as S } from "../../core/enums/species-id";
import { CLOSED_NATURES } from "../evolutions/common-conditions";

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
const plainWhenEarly =
  (count: number): FormRule =>
  ({ isEarlyTrainerWave }) =>
    isEarlyTrainerWave ? 0 : randSeedInt(count);
/** Where an encounter brings the one in the chest, all others are on the road. */
const roamingBesideChests: FormRule = (now) => (now.hasMysteryEncounters ? 1 : anyForm(now));
const femaleForm: FormRule = ({ gender }) => (gender === Gender.FEMALE ? 1 : 0);
const formByNature: FormRule = ({ nature }) => (nature !== undefined && CLOSED_NATURES.includes(nature) ? 1 : 0);

// oxfmt-ignore
const RULES: [FormRule, ...S[]][] = [
  [anyForm,
    S.MITTLE, S.FURINELLE, S.CANDIFF, S.COTTONADO, S.SOCKLET, S.TWISTEL, S.BALLOODLE, S.TULIPET, S.TUTULIPPE,
    S.POUFFELLE, S.FRINGEANT, S.BOUFFANT, S.PETISSE, S.LISETTE, S.STAMPERN, S.SELVANE, S.SKIPHOUR, S.JUMPERLUMP,
    S.MARMALET, S.OMBRIN, S.SARQUESA_RUVVICK],
  [plainWithTrainers,    S.TAURSINE, S.BUBBRIN, S.SKIPPAL, S.SHURRIK, S.HALVORN, S.NOLLABY],
  [femaleForm,           S.ATTENDLE, S.ASPICELLE, S.BEEBONNE, S.MAWLEN],
  [plainWhenEarly(8),    S.TOVEL],
  [plainWhenEarly(2),    S.EBBIN],
  [oneOf(2),             S.ZEPLIT],
  [oneOf(4),             S.CELLARCH],
  [oneOf(7),             S.WHYEGG],
  [oneOf(9),             S.SWANTILLY],
  [formByNature,         S.VACANCEE],
  [roamingBesideChests,  S.COFFREY],
];

/** Species whose form is drawn, or follows from the creature; all others ask the arena. */
export const formRules: Partial<Record<S, FormRule>> = Object.fromEntries(
  RULES.flatMap(([rule, ...species]) => species.map((id) => [id, rule])),
);

/** Their form follows the arena; a player's creature draws one instead. */
export const ARENA_FORM_SPECIES = new Set([S.PODDLE, S.CLOAKWYRM, S.FLICKETT, S.ROLVANE]);

const SPECIALTY_FORMS: Partial<Record<S, Partial<Record<CritterType, number>>>> = {
  [S.CLOAKWYRM]: { [CritterType.GROUND]: 1, [CritterType.STEEL]: 2, [CritterType.GRASS]: 0 },
  [S.FLICKETT]: {
    [CritterType.FLYING]: 4,
    [CritterType.GHOST]: 0,
    [CritterType.FIRE]: 1,
    [CritterType.GRASS]: 5,
    [CritterType.WATER]: 2,
    [CritterType.ICE]: 3,
  },
  [S.SELVANE]: {
    [CritterType.GHOST]: 3,
    [CritterType.FIRE]: 0,
    [CritterType.ELECTRIC]: 1,
    [CritterType.PSYCHIC]: 2,
  },
  [S.SARQUESA_RUVVICK]: { [CritterType.FIRE]: 1, [CritterType.WATER]: 2 },
};

/** Trainers of one type field the form that suits it. */
export function formOfSpecialty(species: S, specialty: CritterType | undefined): number | undefined {
  if (specialty === undefined || specialty === CritterType.UNKNOWN) {
    return undefined;
  }
  return species === S.CHIMERIX || species === S.VEYRITH ? specialty : SPECIALTY_FORMS[species]?.[specialty];
}
