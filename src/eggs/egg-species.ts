/*
 * Draws the species in an egg and tells the legendary machine's creature of the day. rollSpecies()
 * narrows the obtainable starters of the egg's tier by pity and by variant, then draws one with
 * weights by cost. The egg must already have its id, tier, source, timestamp and variant, and the
 * draws run under whatever seed the caller has set.
 */
import Phaser from "phaser";
import { VariantTier } from "../core/enums/creature";
import { EggSourceType, EggTier } from "../core/enums/egg";
import { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import { randSeedInt, randSeedShuffle } from "../core/random";
import { critterPrevolutions } from "../data/evolutions/critter-evolutions";
import { getCritterSpecies } from "../data/species/all-species";
import { eggTierCosts, speciesEggTiers } from "../data/starters/egg-tiers";
import { getStarterSpeciesIds, speciesStarterCosts } from "../data/starters/starter-costs";
import type { Egg } from "./egg";
import { EGG_SEED } from "./egg-rolls";

const DAY_MS = 86_400_000;
/** After so many owned species in a row, an egg holds a new one. */
const UNLOCK_PITY = 9;
const MOST_UNLOCK_PITY = 10;

export const isTullowKind = (species: SpeciesId | 0): boolean =>
  species === SpeciesId.TIDRIN || species === SpeciesId.TULLOW;

/** Who is in an egg. Moves the unlock pity. */
export function rollSpecies(egg: Egg): SpeciesId {
  if (egg.isTullowEgg()) {
    return randSeedInt(8) === 1 ? SpeciesId.TULLOW : SpeciesId.TIDRIN;
  }
  if (egg.tier === EggTier.LEGENDARY && egg.sourceType === EggSourceType.GACHA_LEGENDARY && randSeedInt(2) === 0) {
    return getLegendaryGachaSpeciesForTimestamp(egg.timestamp);
  }
  const { unlockPity } = globalScene.gameData;
  let pool = speciesOfTier(egg.tier).filter((species) => !(species in critterPrevolutions) && !isTullowKind(species));
  // Pity narrows before the variant does, so a new species outranks one with variants. The two
  // early returns above leave the count untouched.
  if (unlockPity[egg.tier]! >= UNLOCK_PITY) {
    pool = narrow(pool, (species) => !isOwned(species));
  }
  if (egg.variantTier !== VariantTier.STANDARD) {
    pool = narrow(pool, (species) => getCritterSpecies(species)!.hasVariants());
  }
  const species = drawByCost(pool, egg.tier);
  // A new species resets the count. Otherwise it rises to 10 at most, so the wish stays in force
  // while the tier has nothing new to offer.
  unlockPity[egg.tier] = isOwned(species) ? Math.min(unlockPity[egg.tier]! + 1, MOST_UNLOCK_PITY) : 0;
  return species;
}

export function getValidLegendaryGachaSpecies(): SpeciesId[] {
  return speciesOfTier(EggTier.LEGENDARY);
}

/** The legendary machine's creature of the day: each has its turn once before any comes again. */
export function getLegendaryGachaSpeciesForTimestamp(timestamp: number): SpeciesId {
  let order = getValidLegendaryGachaSpecies();
  // The seed offset stays the same for as many days as there are creatures, and so does the
  // shuffled order. With 30 of them, day 65 is place 5 in cycle 2.
  const day = Math.floor(timestamp / DAY_MS);
  globalScene.executeWithSeedOffset(() => (order = randSeedShuffle(order)), Math.floor(day / order.length), EGG_SEED);
  return order[day % order.length]!;
}

function speciesOfTier(tier: EggTier): SpeciesId[] {
  return getStarterSpeciesIds().filter(
    (species) =>
      speciesEggTiers[species] === tier && species !== SpeciesId.VORLAXIS && getCritterSpecies(species)!.isObtainable(),
  );
}

function isOwned(species: SpeciesId): boolean {
  const { bestiaryData, eggs } = globalScene.gameData;
  return !!bestiaryData[species]!.caughtAttr || eggs.some((egg) => egg.species === species);
}

/** A wish that nobody meets is passed over. */
function narrow(pool: SpeciesId[], isWanted: (species: SpeciesId) => boolean): SpeciesId[] {
  const wanted = pool.filter(isWanted);
  return wanted.length > 0 ? wanted : pool;
}

/** The cheap ones of a tier come more often. */
function drawByCost(pool: SpeciesId[], tier: EggTier): SpeciesId {
  const [lowest, highest] = eggTierCosts[tier];
  let total = 0;
  const totals = pool.map((species) => {
    // In a tier of 6 to 7, a cost of 6 weighs 175 and one of 7 weighs 100. The clamp is for the
    // exceptions: without it, a cost of 9 in a tier of 4 to 5 would weigh -200.
    const cost = Phaser.Math.Clamp(speciesStarterCosts[species]!, lowest, highest);
    return (total += Math.floor((((highest - cost) / (highest - lowest + 1)) * 1.5 + 1) * 100));
  });
  const drawn = randSeedInt(total);
  return pool[totals.findIndex((sum) => sum > drawn)]!;
}
