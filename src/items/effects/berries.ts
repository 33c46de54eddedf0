import { tell } from "../../battle/moments";
import { BerryType } from "../../core/enums/item";
import { getBerryEffectFunc, getBerryPredicate } from "../berries";
import { CritterHeldItemModifier, type HolderUse } from "../held-item";
import { modifierClasses, PersistentModifier } from "../modifier";
import type { ModifierType } from "../modifier-type";

const STRONG_BERRIES = [BerryType.LUM, BerryType.LEPPA, BerryType.SITRUS, BerryType.ENIGMA];

/** Eaten when its holder needs it. */
export class BerryModifier extends CritterHeldItemModifier {
  override readonly isUsedUp = true;
  readonly berryType: BerryType;
  /** Eaten, but still to be taken from the holder. */
  consumed = false;

  constructor(type: ModifierType, critterId: number, berryType: BerryType, stackCount?: number) {
    super(type, critterId, stackCount);
    this.berryType = berryType;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.berryType];
  }

  override shouldApply(use: HolderUse): boolean {
    return !this.consumed && super.shouldApply(use) && getBerryPredicate(this.berryType)(use.critter);
  }

  override apply({ critter }: HolderUse): boolean {
    const isKept = !!tell("berrySpent", { critter });
    getBerryEffectFunc(this.berryType)(critter);
    this.consumed ||= !isKept;
    return true;
  }

  override getMaxHeldItemCount(): number {
    return STRONG_BERRIES.includes(this.berryType) ? 2 : 3;
  }
}
modifierClasses.register("BerryModifier", BerryModifier);

/** An eaten berry may turn out to be still there. */
export class PreserveBerryModifier extends PersistentModifier {
  override apply({ critter }: HolderUse): boolean {
    return critter.randSeedInt(10) < this.getStackCount() * 3;
  }

  override getMaxStackCount(): number {
    return 3;
  }
}
modifierClasses.register("PreserveBerryModifier", PreserveBerryModifier);

declare module "../modifier" {
  interface ModifierClasses {
    BerryModifier: typeof BerryModifier;
    PreserveBerryModifier: typeof PreserveBerryModifier;
  }
}
