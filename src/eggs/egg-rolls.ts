import { VariantTier } from "../core/enums/creature";
import { EggSourceType, EggTier } from "../core/enums/egg";
import { globalScene } from "../core/global-scene";
import { randInt, randomString, randSeedInt } from "../core/random";
import type { Egg } from "./egg";

/** An egg's id tells the tier it had when the id was drawn. */
export const IDS_PER_TIER = 2 ** 30;
export const EGG_SEED = String(IDS_PER_TIER);
export const RARE_EGG_MOVE = 3;

/** Of 256 draws, those below this reach the tier. */
const TIER_ODDS: [EggTier, number][] = [
  [EggTier.LEGENDARY, 1],
  [EggTier.EPIC, 8],
  [EggTier.RARE, 52],
];

/** With so many points since the last egg of the tier, a common one becomes it. */
const PITY: [EggTier, number][] = [
  [EggTier.LEGENDARY, 412],
  [EggTier.EPIC, 59],
  [EggTier.RARE, 9],
];

type Source = EggSourceType | undefined;

const luckOf = (source: Source): number => (source === EggSourceType.GACHA_LEGENDARY ? 1 : 0);

/** The seeded draws within are never the same twice, and the run's own go on as if there had been none. */
export function withFreshDraws(action: () => void): void {
  globalScene.executeWithSeedOffset(action, 0, randomString(24));
}

export function rollEggTier(source: Source): EggTier {
  const drawn = randInt(256);
  return TIER_ODDS.find(([, below]) => drawn < below + luckOf(source))?.[0] ?? EggTier.COMMON;
}

/** Counts a pull, and answers the tier that it comes to. */
export function checkForPityTierOverrides(rolled: EggTier, source: Source): EggTier {
  const { eggPity } = globalScene.gameData;
  eggPity[EggTier.RARE]++;
  eggPity[EggTier.EPIC]++;
  eggPity[EggTier.LEGENDARY] += 1 + luckOf(source);
  const owed = PITY.find(([tier, points]) => eggPity[tier]! >= points)?.[0];
  const tier = rolled === EggTier.COMMON ? (owed ?? rolled) : rolled;
  eggPity[tier] = 0;
  return tier;
}

export function rollShiny(source: Source): boolean {
  const oneIn = source === EggSourceType.SAME_SPECIES_EGG ? 12 : source === EggSourceType.GACHA_SHINY ? 64 : 128;
  return randSeedInt(oneIn) === 0;
}

export function rollVariant(isShiny: boolean): VariantTier {
  if (!isShiny) {
    return VariantTier.STANDARD;
  }
  const drawn = randSeedInt(10);
  return drawn >= 4 ? VariantTier.STANDARD : drawn >= 1 ? VariantTier.RARE : VariantTier.EPIC;
}

export function rollEggMoveIndex(egg: Egg): number {
  const isFavoured = egg.sourceType === EggSourceType.SAME_SPECIES_EGG || egg.sourceType === EggSourceType.GACHA_MOVE;
  const oneIn = (isFavoured ? 3 : 6) * (egg.isTullowEgg() ? 2 : 2 ** (EggTier.LEGENDARY - egg.tier));
  return randSeedInt(oneIn) === 0 ? RARE_EGG_MOVE : randSeedInt(RARE_EGG_MOVE);
}
