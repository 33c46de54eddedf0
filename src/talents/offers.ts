import type { CritterType } from "../core/enums/creature";
import type { SpeciesId } from "../core/enums/species-id";
import { TalentConditionType, TalentRarity } from "../core/enums/talent";
import { randItem, randShuffle } from "../core/random";
import { readTagCount, type TalentCondition, type TalentDefinition } from "./definition";
import type { TalentManagerV2 } from "./manager";
import { getTalentRegistry } from "./registry";

// Offers are drawn without the run's seed: whoever loads the wave again gets another one.

/** For whom an offer is drawn. */
export interface TalentPoolContext {
  wave: number;
  partyTypes: CritterType[];
  partyGenerations: number[];
  partySpecies: SpeciesId[];
}

const RARITY_WEIGHTS: Record<TalentRarity, number> = {
  [TalentRarity.COMMON]: 60,
  [TalentRarity.RARE]: 25,
  [TalentRarity.EPIC]: 12,
  [TalentRarity.ULTIMATE]: 3,
};

/** After so many offers of nothing but common talents, the next begins with a rare one. */
const PITY_THRESHOLD = 3;
const WAVES_OF_ULTIMATES = [50, 200];
const MOST_ULTIMATES = 5;

export function generateTalentPool(
  manager: TalentManagerV2,
  context: TalentPoolContext,
  count: number,
): TalentDefinition[] {
  const eligible = getTalentRegistry()
    .getAllTalents()
    .filter((talent) => !manager.isTalentMaxed(talent.id) && manager.checkTalentConditions(talent, context));
  if (eligible.length <= count) {
    return eligible;
  }
  const isSpecial = WAVES_OF_ULTIMATES.includes(context.wave);
  const offer = isSpecial ? drawUltimates(eligible, context.wave, count) : [];
  const isPitied = !isSpecial && manager.getPityCounter() >= PITY_THRESHOLD;
  while (offer.length < count) {
    const rest = eligible.filter((talent) => !offer.includes(talent));
    offer.push(selectTalentByRarity(rest, context, isPitied && offer.length === 0 ? TalentRarity.RARE : undefined)!);
  }
  if (!isSpecial && offer.every(({ rarity }) => rarity === TalentRarity.COMMON)) {
    manager.incrementPityCounter();
  } else {
    manager.resetPityCounter();
  }
  return offer;
}

function drawUltimates(eligible: TalentDefinition[], wave: number, count: number): TalentDefinition[] {
  const ultimates = eligible.filter(({ rarity }) => rarity === TalentRarity.ULTIMATE);
  if (ultimates.length === 0) {
    console.warn(`[天赋池生成] 第${wave}波没有可用的终极天赋，后续将补其他品种！`);
  }
  return randShuffle(ultimates).slice(0, Math.min(MOST_ULTIMATES, count));
}

/** First a rarity, however many talents it has; then one of them. */
export function selectTalentByRarity(
  candidates: TalentDefinition[],
  context: TalentPoolContext,
  forcedRarity?: TalentRarity,
): TalentDefinition | undefined {
  const present = [...new Set(candidates.map(({ rarity }) => rarity))];
  const chosen =
    present.find((rarity) => rarity === forcedRarity) ?? drawByWeight(present, (rarity) => RARITY_WEIGHTS[rarity]);
  const group = candidates.filter(({ rarity }) => rarity === chosen);
  return selectTalentByPoolWeight(group, context);
}

export function selectTalentByPoolWeight(
  candidates: TalentDefinition[],
  context: TalentPoolContext,
): TalentDefinition | undefined {
  return drawByWeight(candidates, (talent) => getTalentPoolWeight(talent, context));
}

export function getTalentPoolWeight(talent: TalentDefinition, { partySpecies }: TalentPoolContext): number {
  const weight = (talent.poolWeightModifiers ?? [])
    .filter(({ partySpeciesAnyOf }) => partySpeciesAnyOf.some((species) => partySpecies.includes(species)))
    .reduce((product, { multiplier }) => product * multiplier, talent.poolWeight ?? 1);
  return Math.max(weight, 0);
}

/** Where nothing has any weight, all are alike. */
function drawByWeight<T>(candidates: T[], weigh: (candidate: T) => number): T | undefined {
  const total = candidates.reduce((sum, candidate) => sum + weigh(candidate), 0);
  if (total <= 0) {
    return randItem(candidates);
  }
  let rest = Math.random() * total;
  return candidates.find((candidate) => (rest -= weigh(candidate)) <= 0) ?? candidates.at(-1);
}

export function isMet(
  { type, value }: TalentCondition,
  talent: TalentDefinition,
  manager: TalentManagerV2,
  context: TalentPoolContext,
): boolean {
  switch (type) {
    case TalentConditionType.CRITTER_GENERATION:
      return context.partyGenerations.includes(value);
    case TalentConditionType.CRITTER_TYPE:
      return context.partyTypes.includes(value);
    case TalentConditionType.CRITTER_SPECIES:
      return [value].flat().some((species) => context.partySpecies.includes(species));
    case TalentConditionType.TAG_COUNT: {
      const [tag, count] = readTagCount(talent, value);
      if (!tag) {
        console.warn(`[TalentManagerV2] 天赋 "${talent.name}" 没有主要标签，无法检查tag_count条件`);
      }
      return !!tag && manager.getTagCount(tag) >= count;
    }
    case TalentConditionType.WAVE_MINIMUM:
      return context.wave >= value;
    case TalentConditionType.TALENT_ACQUIRED:
      return [value].flat().some((id) => manager.hasTalent(id));
    default:
      console.warn(`[TalentManagerV2] 未知的条件类型: ${type}`);
      return false;
  }
}

// What a new offer costs, in PT.

export function calculateRefreshCost(wave: number): number {
  return 100 + (Math.floor(Math.max(wave, 10) / 10) - 1) * 50;
}

/** The next one, after `count` others. */
export function calculateRefreshCostForCount(wave: number, count: number): number {
  return calculateRefreshCost(wave) * (Math.max(count, 0) + 1);
}

/** The first `count` together. */
export function calculateTotalRefreshCostSpent(wave: number, count: number): number {
  return count > 0 ? (calculateRefreshCost(wave) * count * (count + 1)) / 2 : 0;
}
