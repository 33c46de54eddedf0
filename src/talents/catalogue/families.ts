import { CritterType } from "../../core/enums/creature";
import { TalentConditionType, TalentRarity, TalentTag } from "../../core/enums/talent";
import { getTypeName } from "../../core/rules/type-chart";
import type { TalentDefinition, TalentStatKey } from "../definition";
import { safeT } from "../texts";
import { boost, type Extras, talent } from "./define";

// Talents that come by the dozen: for every type, every stat and every pair of stats.

const { COMMON, RARE, EPIC, ULTIMATE } = TalentRarity;
const { ATTACK, BUFF, DEBUFF, DEFENSE, HP } = TalentTag;

type ElementRow = [type: CritterType, pinyin: string];

export const talentElementTypes: ElementRow[] = [
  [CritterType.NORMAL, "yiban"],
  [CritterType.FIRE, "huo"],
  [CritterType.WATER, "shui"],
  [CritterType.GRASS, "cao"],
  [CritterType.ELECTRIC, "dian"],
  [CritterType.ICE, "bing"],
  [CritterType.FIGHTING, "gedou"],
  [CritterType.POISON, "du"],
  [CritterType.GROUND, "dimian"],
  [CritterType.FLYING, "feixing"],
  [CritterType.PSYCHIC, "chaoneng"],
  [CritterType.BUG, "chong"],
  [CritterType.ROCK, "yanshi"],
  [CritterType.GHOST, "youling"],
  [CritterType.DRAGON, "long"],
  [CritterType.DARK, "e"],
  [CritterType.STEEL, "gang"],
  [CritterType.FAIRY, "yaojing"],
];

export function createAttackTalent([type, pinyin]: ElementRow): TalentDefinition {
  const effect = boost({ atk: 10, spatk: 10, spd: 10 });
  return talent(`${pinyin}_gongji`, COMMON, [BUFF, ATTACK], 5, effect, ofType(type, "typeAttack"));
}

export function createDefenseTalent([type, pinyin]: ElementRow): TalentDefinition {
  const effect = boost({ hp: 10, def: 10, spdef: 10 });
  return talent(`${pinyin}_fangyu`, COMMON, [BUFF, DEFENSE], 5, effect, ofType(type, "typeDefense"));
}

const ofType = (type: CritterType, family: string): Extras => ({
  conditions: [{ type: TalentConditionType.CRITTER_TYPE, value: type }],
  family: [family, () => ({ type: getTypeName(type) })],
});

/** The two families spell some of the stats differently in their ids, and saves hold those. */
// oxfmt-ignore
const STATS: [stat: TalentStatKey, inBoost: string, inPair: string, boostTags: TalentTag[]][] = [
  ["atk",   "liliang", "wugong", [BUFF, ATTACK]],
  ["def",   "fangyu",  "wufang", [BUFF, DEFENSE]],
  ["spatk", "tegong",  "tegong", [BUFF, ATTACK]],
  ["spdef", "tefang",  "tefang", [BUFF, DEFENSE]],
  ["spd",   "sudu",    "sudu",   [BUFF]],
  ["hp",    "tili",    "tili",   [BUFF, HP]],
];

// oxfmt-ignore
const BOOST_TIERS: [rarity: TalentRarity, suffix: string, percent: number, maxStacks: number][] = [
  [COMMON,   "xunlian",  5, 5],
  [RARE,     "jinjie",  10, 5],
  [EPIC,     "dashi",   20, 1],
  [ULTIMATE, "zhizun",  30, 1],
];

// oxfmt-ignore
const PAIR_TIERS: [rarity: TalentRarity, suffix: string, percent: number, maxStacks: number][] = [
  [RARE, "",      10, 5],
  [EPIC, "_epic", 20, 1],
];

const wordFor = (stat: TalentStatKey, use: "boost" | "pair" | "given"): string =>
  safeT(`talent:stats.${stat}.${use}`, stat);

/** One stat of the whole party. */
export function createBasicStatBoostTalents(): TalentDefinition[] {
  return STATS.flatMap(([stat, pinyin, , tags]) =>
    BOOST_TIERS.map(([rarity, suffix, percent, maxStacks]) => {
      const allTags = rarity === ULTIMATE ? [...tags, TalentTag.ULTIMATE] : tags;
      return talent(`${pinyin}_${suffix}`, rarity, allTags, maxStacks, boost({ [stat]: percent }), {
        family: [`boost.${rarity}`, () => ({ stat: wordFor(stat, "boost"), percent })],
      });
    }),
  );
}

/** One stat at the price of another. */
export function createSpecializationTalents(): TalentDefinition[] {
  return STATS.flatMap(([gain, , gainPinyin]) =>
    STATS.filter(([loss]) => loss !== gain).flatMap(([loss, , lossPinyin]) =>
      PAIR_TIERS.map(([rarity, suffix, percent, maxStacks]) => {
        const effect = boost({ [gain]: percent, [loss]: -percent });
        const getWords = () => ({
          gain: wordFor(gain, "pair"),
          loss: wordFor(loss, "pair"),
          given: wordFor(loss, "given"),
          percent,
        });
        return talent(`${gainPinyin}_jian_${lossPinyin}${suffix}`, rarity, [BUFF, DEBUFF], maxStacks, effect, {
          family: [`pair.${rarity}`, getWords],
        });
      }),
    ),
  );
}
