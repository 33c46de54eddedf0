import type { SnareballType, VoucherType } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { MAX_SNAREBALLS_PER_KIND } from "../../core/rules/snareballs";
import { ConsumableModifier, modifierClasses } from "../modifier";
import type { ModifierType } from "../modifier-type";

/** Balls for the player's bag. */
export class AddSnareballModifier extends ConsumableModifier {
  readonly snareballType: SnareballType;
  readonly count: number;

  constructor(type: ModifierType, snareballType: SnareballType, count: number) {
    super(type);
    this.snareballType = snareballType;
    this.count = count;
  }

  override apply(): boolean {
    const { snareballCounts } = globalScene;
    const owned = snareballCounts[this.snareballType] ?? 0;
    snareballCounts[this.snareballType] = Math.min(owned + this.count, MAX_SNAREBALLS_PER_KIND);
    return true;
  }
}
modifierClasses.register("AddSnareballModifier", AddSnareballModifier);

/** Vouchers stay with the player after the run. */
export class AddVoucherModifier extends ConsumableModifier {
  readonly voucherType: VoucherType;
  readonly count: number;

  constructor(type: ModifierType, voucherType: VoucherType, count: number) {
    super(type);
    this.voucherType = voucherType;
    this.count = count;
  }

  override apply(): boolean {
    globalScene.gameData.voucherCounts[this.voucherType] += this.count;
    return true;
  }
}
modifierClasses.register("AddVoucherModifier", AddVoucherModifier);

declare module "../modifier" {
  interface ModifierClasses {
    AddSnareballModifier: typeof AddSnareballModifier;
    AddVoucherModifier: typeof AddVoucherModifier;
  }
}
