import type { SpeciesId } from "../../core/enums/species-id";
import { TalentConditionType, TalentEffectType, type TalentRarity, type TalentTag } from "../../core/enums/talent";
import type { TalentDefinition, TalentPoolWeightModifier, TalentStatKey } from "../definition";
import { keyOfTalentText, safeT, type TalentText } from "../texts";

type Effect = Pick<TalentDefinition, "effectType" | "effectValue">;

interface Extras extends Partial<Pick<TalentDefinition, "conditions" | "poolWeightModifiers">> {
  /** The members of a family share their sentences, and fill in their own words. */
  family?: [name: string, getWords: () => Record<string, string | number>];
}

export type TalentRow = Parameters<typeof talent>;

/** Its texts are looked up when they are read. As long as they have not been fetched, its id stands in for them. */
// oxlint-disable-next-line max-params -- a row of the catalogue
export function talent(
  id: string,
  rarity: TalentRarity,
  tags: TalentTag[],
  maxStacks: number,
  effect: Effect,
  { family, ...extras }: Extras = {},
): TalentDefinition {
  const read = (text: TalentText): string =>
    safeT(keyOfTalentText(id, text), family ? safeT(`talent:families.${family[0]}.${text}`, id, family[1]()) : id);
  return {
    id,
    get name() {
      return read("name");
    },
    get shortDescription() {
      return read("shortDescription");
    },
    get fullDescription() {
      return read("fullDescription");
    },
    rarity,
    tags,
    ...effect,
    conditions: [],
    stackable: maxStacks > 1,
    maxStacks,
    ...extras,
  };
}

/** In percent a stack. */
export const boost = (effectValue: Partial<Record<TalentStatKey, number>>): Effect => ({
  effectType: TalentEffectType.STAT_BOOST,
  effectValue,
});

export const special = (effectValue: Effect["effectValue"]): Effect => ({
  effectType: TalentEffectType.SPECIAL_MECHANIC,
  effectValue,
});

export const mechanic = (name: string, numbers?: Effect["effectValue"]): Effect =>
  special({ mechanic: name, ...numbers });

/** Offered once so many stacks of its main tag are held, or of the tag that is given. */
export const needs = (count: number, tag?: TalentTag): Extras => ({
  conditions: [{ type: TalentConditionType.TAG_COUNT, value: tag ? `${tag}:${count}` : count }],
});

/** Six times as likely while one of them is in the party. */
export function createSpeciesPartyWeightModifiers(species: SpeciesId[]): TalentPoolWeightModifier[] {
  return [{ partySpeciesAnyOf: species, multiplier: 6 }];
}
