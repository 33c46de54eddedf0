import type { SpeciesId } from "../../core/enums/species-id";
import { TalentConditionType, TalentEffectType, type TalentRarity, type TalentTag } from "../../core/enums/talent";
import type { Figures, TalentDefinition, TalentPoolWeightModifier, TalentStatKey } from "../definition";
import { keyOfTalentText, safeT, type TalentText, writeFigures } from "../texts";

type Effect<Own extends Figures> = Pick<TalentDefinition<string, Own>, "effectType" | "effectValue">;

export interface Extras extends Partial<Pick<TalentDefinition, "conditions" | "poolWeightModifiers">> {
  /** The members of a family share their sentences, and fill in their own words. */
  family?: [name: string, getWords: () => Record<string, string | number>];
}

/**
 * Its texts are looked up when they are read, and can name the effect's figures. As long as they have not been fetched, its
 * id stands in for them.
 */
// oxlint-disable-next-line max-params -- a row of the catalogue
export function talent<Id extends string, Own extends Figures>(
  id: Id,
  rarity: TalentRarity,
  tags: TalentTag[],
  maxStacks: number,
  effect: Effect<Own>,
  { family, ...extras }: Extras = {},
): TalentDefinition<Id, Own> {
  const read = (text: TalentText): string => {
    const figures = writeFigures(effect.effectValue);
    const shared = family ? safeT(`talent:families.${family[0]}.${text}`, id, { ...figures, ...family[1]() }) : id;
    return safeT(keyOfTalentText(id, text), shared, figures);
  };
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
export const boost = <Own extends Partial<Record<TalentStatKey, number>>>(effectValue: Own): Effect<Own> => ({
  effectType: TalentEffectType.STAT_BOOST,
  effectValue,
});

export const special = <Own extends Figures>(effectValue: Own): Effect<Own> => ({
  effectType: TalentEffectType.SPECIAL_MECHANIC,
  effectValue,
});

/** The name is only a note. */
export const mechanic = <Own extends Figures = Record<never, never>>(name: string, figures = {} as Own) =>
  special({ mechanic: name, ...figures });

/** Offered once so many stacks of its main tag are held, or of the tag that is given. */
export const needs = (count: number, tag?: TalentTag): Extras => ({
  conditions: [{ type: TalentConditionType.TAG_COUNT, value: tag ? `${tag}:${count}` : count }],
});

/** Six times as likely while one of them is in the party. */
export function createSpeciesPartyWeightModifiers(species: SpeciesId[]): TalentPoolWeightModifier[] {
  return [{ partySpeciesAnyOf: species, multiplier: 6 }];
}
