import { AbilityId } from "../../core/enums/ability-id";
import type { CritterType, GrowthRate } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";

// Short words for the tables.

export type Rank = "" | "sub-legendary" | "legendary" | "mythical";
export const PLAIN = "";
export const SUB = "sub-legendary";
export const LEGEND = "legendary";
export const MYTH = "mythical";

/** No second or no hidden ability. */
export const NONE = AbilityId.NONE;

/** The form may be chosen for a starter. */
export const CHOICE = "choice";
/** The form only exists in battle and is not collected. */
export const HIDDEN = "hidden";

type Stats = [hp: number, atk: number, def: number, spatk: number, spdef: number, spd: number];

/** The category stands without its last word, which is the same for all. */
export type SpeciesRow = [
  id: SpeciesId,
  rank: Rank,
  category: string,
  type1: CritterType,
  type2: CritterType | null,
  height: number,
  weight: number,
  ability1: AbilityId,
  ability2: AbilityId,
  abilityHidden: AbilityId,
  ...stats: Stats,
  catchRate: number,
  baseFriendship: number,
  baseExp: number,
  growthRate: GrowthRate,
  malePercent: number | null,
  genderDiffs?: boolean,
];

/**
 * A species' forms stand in the order of their index, its plain form first. A form that only looks different ends after
 * the flag; whatever else a form does not state is that of its species.
 */
export type FormRow = [
  species: SpeciesId,
  name: string,
  key: string,
  flag?: typeof CHOICE | typeof HIDDEN | null,
  ...data:
    | []
    | [
        type1: CritterType,
        type2: CritterType | null,
        height: number,
        weight: number,
        ability1: AbilityId,
        ability2: AbilityId,
        abilityHidden: AbilityId,
        ...stats: Stats,
        spriteKey?: string,
      ],
];
