import { Overrides } from "../../core/overrides";
import { type Achv, type AchvName, isOfFamily } from "../../save/achv";
import { achvs } from "../../save/achvs";
import { type Voucher, vouchers } from "../../save/vouchers";
import type { BattleScene } from "../battle-scene";

export function validateAchvs(scene: BattleScene, name: AchvName, args: unknown[]): void {
  for (const achv of Object.values(achvs)) {
    if (isOfFamily(achv, name)) {
      scene.validateAchv(achv, args);
    }
  }
}

export function validateAchv(scene: BattleScene, achv: Achv, args: unknown[] | undefined): boolean {
  const { achvUnlocks } = scene.gameData;
  if ((Object.hasOwn(achvUnlocks, achv.id) && !Overrides.ACHIEVEMENTS_REUNLOCK_OVERRIDE) || !achv.validate(args)) {
    return false;
  }
  achvUnlocks[achv.id] = Date.now();
  scene.ui.achvBar.showAchv(achv);
  if (Object.hasOwn(vouchers, achv.id)) {
    scene.validateVoucher(vouchers[achv.id]);
  }
  return true;
}

export function validateVoucher(scene: BattleScene, voucher: Voucher, args: unknown[] | undefined): boolean {
  const { voucherUnlocks, voucherCounts } = scene.gameData;
  if (Object.hasOwn(voucherUnlocks, voucher.id) || !voucher.validate(args)) {
    return false;
  }
  voucherUnlocks[voucher.id] = Date.now();
  scene.ui.achvBar.showAchv(voucher);
  voucherCounts[voucher.voucherType]++;
  return true;
}
