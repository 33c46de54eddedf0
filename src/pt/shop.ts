/*
 * Fills the day's ability shop and sells refreshes of it. `ensurePtShopUpToDate` settles the
 * featured ability first, because the offers are graded with it. Candidates are shuffled and
 * walked once, and each passes by the chance of its tier until five are found. The daily draws are
 * seeded with date and player, so they can be repeated, while a refresh adds the clock to its
 * seed. `pityCounter` carries over from day to day.
 */
import { getBuiltAbilities } from "../abilities/ability";
import { allAbilities } from "../abilities/ability";
import type { AbilityId } from "../core/enums/ability-id";
import type { GameData } from "../save/game-data";
import {
  blankAbilities,
  getAbilityTierAndPrice,
  ptShopExcludedAbilities,
  ptShopLegendaryAbilities as LEGENDARY,
} from "./ability-tiers";
import { getBeijingBusinessDayString } from "./business-day";
import { ensureDailyQuestsUpToDate } from "./quests";

// The ability shop: five passives a day, the same on every device of an account.

/** After so many refreshes without a legendary offer the next one brings one. */
export const PITY_THRESHOLD = 39;

const OFFERS = 5;
const REFRESH_STEP = 100;
const DEAREST_REFRESH = 500;
const UP_FACTOR = 1.5;
/**
 * With 65 in the list the divisor is 65.5, as the featured one counts 1.5 times: about 0.00012 for
 * an ordinary one.
 */
const LEGENDARY_CHANCE = 0.008 / (LEGENDARY.length - 1 + UP_FACTOR);

/** That a candidate of the tier is offered; the plainer ones always are. */
const CHANCES: Record<string, number | undefined> = {
  UP传说: UP_FACTOR * LEGENDARY_CHANCE,
  传说: LEGENDARY_CHANCE,
  史诗: 0.18,
  稀有: 0.35,
};

export function ensurePtShopUpToDate(gameData: GameData, skipSave = false): void {
  ensureWeeklyUpPassiveUpToDate(gameData, skipSave);
  if (gameData.ptShop.date !== getBeijingBusinessDayString() || !gameData.ptShop.offers?.length) {
    regeneratePtShopOffers(gameData, false);
  }
  ensureDailyQuestsUpToDate(gameData);
}

/** Despite its name it changes daily. */
function ensureWeeklyUpPassiveUpToDate(gameData: GameData, skipSave: boolean): void {
  const shop = gameData.ptShop;
  const today = getBeijingBusinessDayString();
  if (shop.weekString === today && shop.weeklyUpPassive) {
    return;
  }
  // From the drawn place the search goes on to the next one that is not blank: landing on CSSL1
  // features CSSL2. It finds one as long as the last entry of the list is not blank.
  const drawn = toIndex(shopRandom(`${today}-${identityOf(gameData)}`)(), LEGENDARY.length);
  // What is never sold can't be the day's.
  shop.weeklyUpPassive = LEGENDARY.slice(drawn).find((ability) => !blankAbilities.includes(ability))!;
  shop.weekString = today;
  console.log(`今日UP特性: ${allAbilities[shop.weeklyUpPassive]?.name}`);
  if (!skipSave) {
    void gameData.saveSystem();
  }
}

export function getCurrentPtShopRefreshCost({ ptShop }: GameData): number {
  // 100 for the first of the day, 200 for the second, 500 from the fifth on.
  return Math.min(REFRESH_STEP * ((ptShop.refreshCount ?? 0) + 1), DEAREST_REFRESH);
}

/** The caller saves. */
export function tryRefreshPtShop(gameData: GameData): boolean {
  // Comes before the price is asked, because a new day sets the refresh count back to 0.
  ensurePtShopUpToDate(gameData);
  if (!gameData.trySpendPt(getCurrentPtShopRefreshCost(gameData))) {
    return false;
  }
  gameData.ptShop.refreshCount = (gameData.ptShop.refreshCount ?? 0) + 1;
  regeneratePtShopOffers(gameData, true);
  return true;
}

function regeneratePtShopOffers(gameData: GameData, isRefresh: boolean): void {
  const shop = gameData.ptShop;
  const today = getBeijingBusinessDayString();
  const identity = identityOf(gameData);
  // Without its dashes the date gives a seed other than the one that drew the featured ability,
  // though day and player are the same.
  const draw = shopRandom(
    isRefresh ? `${today}-${identity}-${Date.now()}` : `${today.replaceAll("-", "")}-${identity}`,
  );
  const tierOf = (ability: AbilityId) => getAbilityTierAndPrice(ability, ability === shop.weeklyUpPassive);

  // All steps share one stream of draws, so their order is part of the result: first the shuffle,
  // then the pity draw, then the chances of the candidates.
  const candidates = shuffleCandidates(draw);
  const pity = shop.pityCounter ?? 0;
  const offered = pity >= PITY_THRESHOLD ? [drawLegendary(draw(), shop.weeklyUpPassive)] : [];
  for (const ability of candidates) {
    if (offered.length < OFFERS && !offered.includes(ability) && !blankAbilities.includes(ability)) {
      const chance = CHANCES[tierOf(ability).tier];
      if ((chance === undefined || draw() < chance) && allAbilities[ability]) {
        offered.push(ability);
      }
    }
  }

  shop.date = today;
  shop.offers = offered.map((abilityId) => ({
    abilityId,
    price: tierOf(abilityId).price,
    rare: tierOf(abilityId).rare,
  }));
  if (isRefresh) {
    shop.pityCounter = offered.some((ability) => LEGENDARY.includes(ability)) ? 0 : pity + 1;
  } else {
    // A daily filling does not count as a refresh: 12 stays 12, and a counter at the threshold
    // goes to 0 because its legendary has just been given.
    shop.pityCounter = pity >= PITY_THRESHOLD ? 0 : pity;
    shop.refreshCount = 0;
  }
}

function shuffleCandidates(draw: () => number): AbilityId[] {
  const abilities = getBuiltAbilities().filter((ability) => !ptShopExcludedAbilities.includes(ability));
  for (let i = abilities.length - 1; i > 0; i--) {
    const j = toIndex(draw(), i + 1);
    [abilities[i], abilities[j]] = [abilities[j]!, abilities[i]!];
  }
  return abilities;
}

/** The featured one weighs double. */
function drawLegendary(drawn: number, featured?: AbilityId): AbilityId {
  const weightOf = (ability: AbilityId): number =>
    blankAbilities.includes(ability) ? 0 : ability === featured ? 2 : 1;
  // With a featured one the total is 65. A draw of 0.02 gives 1.3: the first entry takes it to
  // 0.3, the second to -0.7 and is chosen, if neither is featured. A blank weighs 0 and can't be
  // what crosses the line.
  let rest = drawn * LEGENDARY.reduce((sum, ability) => sum + weightOf(ability), 0);
  return LEGENDARY.find((ability) => (rest -= weightOf(ability)) <= 0) ?? LEGENDARY[0]!;
}

/** Draws from 0 to 1, both included, that leave the run's generator alone. */
export function shopRandom(seed: string): () => number {
  let state = 0;
  for (let i = 0; i < seed.length; i++) {
    state = (state * 31 + seed.charCodeAt(i)) >>> 0;
  }
  return () => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    return (state >>> 0) / 0xffffffff;
  };
}

/**
 * A draw of exactly 1 would give the length itself, one past the end.
 */
const toIndex = (drawn: number, length: number): number => Math.min(Math.floor(drawn * length), length - 1);

const identityOf = ({ player, trainerId }: GameData): string => `${player.name || "guest"}-${trainerId || 0}`;
