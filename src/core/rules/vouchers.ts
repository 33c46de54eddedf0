/*
 * Both lookups read one table, whose `Record` type makes the compiler demand an entry for each
 * voucher type.
 */
import { VoucherType } from "../enums/item";
import { t } from "../text/i18n";

const kinds: Record<VoucherType, { name: string; icon: string }> = {
  [VoucherType.REGULAR]: { name: "eggVoucher", icon: "coupon" },
  [VoucherType.PLUS]: { name: "eggVoucherPlus", icon: "pair_of_tickets" },
  [VoucherType.PREMIUM]: { name: "eggVoucherPremium", icon: "mystic_ticket" },
  [VoucherType.GOLDEN]: { name: "eggVoucherGold", icon: "golden_mystic_ticket" },
};

export function getVoucherTypeName(type: VoucherType): string {
  // `VoucherType.PLUS` asks for `voucher:eggVoucherPlus`, translated anew at each call.
  return t(`voucher:${kinds[type].name}`);
}

/** A frame of the atlas "items". */
export function getVoucherTypeIcon(type: VoucherType): string {
  return kinds[type].icon;
}
