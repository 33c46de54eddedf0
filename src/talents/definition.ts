import type { CritterType } from "../core/enums/creature";
import type { SpeciesId } from "../core/enums/species-id";
import {
  type TalentConditionType as Condition,
  type TalentEffectType,
  type TalentRarity,
  TalentTag,
} from "../core/enums/talent";

/** What an effect comes to. */
export type Figures = Record<string, unknown>;

/** A perk that lasts for the rest of a run. Records are shared: nobody changes one. */
export interface TalentDefinition<Id extends string = string, Own extends Figures = Figures> {
  readonly id: Id;
  readonly name: string;
  /** At most 50 characters, in every language. */
  readonly shortDescription: string;
  readonly fullDescription: string;
  readonly rarity: TalentRarity;
  /** The order matters: see `getMainTag`. */
  readonly tags: TalentTag[];
  readonly effectType: TalentEffectType;
  /** For a boost, percent a stack by stat or resource. For a mechanic, what its code works with: see `figuresOf`. */
  readonly effectValue: Own;
  /** All must hold for the talent to be offered. */
  readonly conditions: TalentCondition[];
  readonly stackable: boolean;
  readonly maxStacks: number;
  /** Among the talents of its rarity; 1 when not given. */
  readonly poolWeight?: number;
  readonly poolWeightModifiers?: TalentPoolWeightModifier[];
}

export type TalentStatKey = "hp" | "atk" | "def" | "spatk" | "spdef" | "spd";

/** Of a list, any one will do. */
export type TalentCondition =
  | { type: Condition.CRITTER_GENERATION; value: number }
  | { type: Condition.CRITTER_TYPE; value: CritterType }
  | { type: Condition.CRITTER_SPECIES; value: SpeciesId | SpeciesId[] }
  /** So many stacks of the talent's main tag, or of the one that is named: "ultimate:1". */
  | { type: Condition.TAG_COUNT; value: number | `${TalentTag}:${number}` }
  | { type: Condition.WAVE_MINIMUM; value: number }
  | { type: Condition.TALENT_ACQUIRED; value: string | string[] };

export interface TalentPoolWeightModifier {
  partySpeciesAnyOf: SpeciesId[];
  multiplier: number;
}

const GENERAL_TAGS = new Set([TalentTag.BUFF, TalentTag.MECHANIC, TalentTag.ULTIMATE]);

/** The first that says what the talent is about. */
export function getMainTag({ tags }: TalentDefinition): TalentTag | undefined {
  return tags.find((tag) => !GENERAL_TAGS.has(tag));
}

/** Both forms of a condition on tags, spelled out. */
export function readTagCount(talent: TalentDefinition, value: number | string): [TalentTag | undefined, count: number] {
  if (typeof value === "number") {
    return [getMainTag(talent), value];
  }
  const [tag, count = ""] = value.split(":");
  return [tag as TalentTag, Number.parseInt(count, 10)];
}

/** The share of its HP below which a creature meets a condition such as "hp_below_50". */
export const readHpLimit = (condition: string): number => Number(condition.replace("hp_below_", "")) / 100;
