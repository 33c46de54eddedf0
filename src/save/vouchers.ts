/*
 * Fills the shared `vouchers` table, which is empty until `initVouchers` has run. One achievement
 * and the boss trainers that qualify become vouchers, whose kind follows from the achievement's
 * score or the trainer's money multiplier. Name, icon and tier are worked out from that kind on
 * request.
 */
import { VoucherType } from "../core/enums/item";
import { AchvTier } from "../core/enums/save";
import { TrainerType } from "../core/enums/trainer-type";
import { getVoucherTypeIcon, getVoucherTypeName } from "../core/rules/vouchers";
import { t } from "../core/text/i18n";
import type { TrainerConfig } from "../trainers/trainer-config";
import type { Achv } from "./achv";

const TIERS: Record<VoucherType, AchvTier> = {
  [VoucherType.REGULAR]: AchvTier.COMMON,
  [VoucherType.PLUS]: AchvTier.GREAT,
  [VoucherType.PREMIUM]: AchvTier.ULTRA,
  [VoucherType.GOLDEN]: AchvTier.OUTLAW,
};

/**
 * The first row that fits is taken, so the bounds must fall: a score of 120 misses 150 and gets
 * PREMIUM at 100. The row with 0 catches the low scores.
 */
const KINDS_BY_SCORE: [leastScore: number, VoucherType][] = [
  [150, VoucherType.GOLDEN],
  [100, VoucherType.PREMIUM],
  [75, VoucherType.PLUS],
  [0, VoucherType.REGULAR],
];

/** A voucher that is earned once, by a deed. */
export class Voucher {
  constructor(
    readonly id: string,
    readonly voucherType: VoucherType,
    readonly description: string,
    readonly conditionFunc?: (args?: unknown[]) => boolean,
  ) {}

  /**
   * Without a condition the answer is true, and the vouchers made below have none.
   */
  validate(args?: unknown[]): boolean {
    return this.conditionFunc?.(args) ?? true;
  }

  getName(): string {
    return getVoucherTypeName(this.voucherType);
  }

  getIconImage(): string {
    return getVoucherTypeIcon(this.voucherType);
  }

  getTier(): AchvTier {
    return TIERS[this.voucherType];
  }
}

/** By the id of the achievement, or the name of the trainer's type, that earns it. */
export const vouchers: Record<string, Voucher> = {};

export function initVouchers(classicVictory: Achv, trainers: TrainerConfig[]): void {
  const bosses = trainers
    .filter((config) => config.isBoss && config.hasVoucher && config.getDerivedType() !== TrainerType.RIVAL)
    .toSorted((a, b) => a.trainerType - b.trainerType);
  for (const voucher of [forAchievement(classicVictory), ...bosses.map(forBoss)]) {
    // A later voucher with the same id replaces the earlier one.
    vouchers[voucher.id] = voucher;
  }
}

function forAchievement(achv: Achv): Voucher {
  const [, kind] = KINDS_BY_SCORE.find(([leastScore]) => achv.score >= leastScore)!;
  return new Voucher(achv.id, kind, achv.getDescription());
}

function forBoss({ trainerType, moneyMultiplier, name, title }: TrainerConfig): Voucher {
  // The bound itself belongs to the better kind: 9 gives PLUS, 10 gives PREMIUM.
  const kind = moneyMultiplier < 10 ? VoucherType.PLUS : VoucherType.PREMIUM;
  const description = `${t("voucher:defeatTrainer", { trainerName: name })} ${title ? ` (${title})` : ""}`;
  return new Voucher(TrainerType[trainerType], kind, description);
}
