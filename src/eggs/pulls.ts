import { type EggSourceType, EggTier, type GachaType } from "../core/enums/egg";
import { VoucherType } from "../core/enums/item";
import { globalScene } from "../core/global-scene";
import { Overrides } from "../core/overrides";
import { randSeedShuffle } from "../core/random";
import { Egg, MAX_EGGS } from "./egg";
import { withFreshDraws } from "./egg-rolls";

export interface Pull {
  voucher: VoucherType;
  cost: number;
  eggs: number;
}

export const PULLS: Pull[] = [
  { voucher: VoucherType.REGULAR, cost: 1, eggs: 1 },
  { voucher: VoucherType.REGULAR, cost: 10, eggs: 10 },
  { voucher: VoucherType.PLUS, cost: 1, eggs: 5 },
  { voucher: VoucherType.PREMIUM, cost: 1, eggs: 10 },
  { voucher: VoucherType.GOLDEN, cost: 1, eggs: 25 },
];

/** By the number of eggs: one of them is at least of this tier. */
const GUARANTEES: Partial<Record<number, EggTier>> = { 10: EggTier.RARE, 25: EggTier.EPIC };

/** The key of the text that says why not, if the pull can't be made. */
export function findRefusal({ voucher, cost, eggs }: Pull): string | undefined {
  const { gameData } = globalScene;
  if (gameData.voucherCounts[voucher]! < cost && !Overrides.EGG_FREE_GACHA_PULLS_OVERRIDE) {
    return "egg:notEnoughVouchers";
  }
  if (gameData.eggs.length + eggs > MAX_EGGS && !Overrides.UNLIMITED_EGG_COUNT_OVERRIDE) {
    return "egg:tooManyEggs";
  }
  return undefined;
}

/** Pays and lays the eggs. They come back shuffled, so that the guaranteed one is not always the last. */
export function pullEggs(pull: Pull, machine: GachaType): Egg[] {
  const { voucherCounts } = globalScene.gameData;
  if (!Overrides.EGG_FREE_GACHA_PULLS_OVERRIDE) {
    voucherCounts[pull.voucher] = Math.max(0, voucherCounts[pull.voucher]! - pull.cost);
  }
  const count = Overrides.EGG_GACHA_PULL_COUNT_OVERRIDE || pull.eggs;
  const guaranteed = GUARANTEES[count];
  let eggs: Egg[] = [];
  while (eggs.length < count) {
    const isOwed = guaranteed && eggs.length === count - 1 && eggs.every(({ tier }) => tier < guaranteed);
    const sourceType = machine as number as EggSourceType;
    eggs.push(new Egg({ pulled: true, sourceType, tier: isOwed ? guaranteed : undefined }));
  }
  withFreshDraws(() => (eggs = randSeedShuffle(eggs)));
  return eggs;
}
