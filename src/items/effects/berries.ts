import { BerryType } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { BooleanHolder } from "../../core/holders";
import type { Critter } from "../../field/critter";
import { getBerryEffectFunc, getBerryPredicate } from "../berries";
import { CritterHeldItemModifier } from "../held-item";
import { modifierClasses, PersistentModifier } from "../modifier";
import type { ModifierType } from "../modifier-type";

const STRONG_BERRIES = [BerryType.LUM, BerryType.LEPPA, BerryType.SITRUS, BerryType.ENIGMA];

/** Eaten when its holder needs it. */
export class BerryModifier extends CritterHeldItemModifier {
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

  override shouldApply(holder: Critter): boolean {
    return !this.consumed && super.shouldApply(holder) && getBerryPredicate(this.berryType)(holder);
  }

  override apply(holder: Critter): boolean {
    const isKept = new BooleanHolder(false);
    globalScene.applyModifiers("PreserveBerryModifier", holder.isPlayer(), holder, isKept);
    getBerryEffectFunc(this.berryType)(holder);
    this.consumed ||= !isKept.value;
    return true;
  }

  override getMaxHeldItemCount(): number {
    return STRONG_BERRIES.includes(this.berryType) ? 2 : 3;
  }
}
modifierClasses.register("BerryModifier", BerryModifier);

/** An eaten berry may turn out to be still there. */
export class PreserveBerryModifier extends PersistentModifier {
  override apply(holder: Critter, isKept: BooleanHolder): boolean {
    isKept.value ||= holder.randSeedInt(10) < this.getStackCount() * 3;
    return true;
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
