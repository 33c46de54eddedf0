import type { HolderQuestion } from "../held-item";
import { isSameClass, type ItemQuestion, modifierClasses, PersistentModifier } from "../modifier";
import type { ModifierType } from "../modifier-type";

/** Of those that the player owns once and for all, whoever wants to know looks whether it is there. */
export class KeyItemModifier extends PersistentModifier {
  override getMaxStackCount(): number {
    return 1;
  }
}

const keyItems = [
  "MapModifier",
  "MegaEvolutionAccessModifier",
  "ColossizeAccessModifier",
  "LucaralizeAccessModifier",
  "LockModifierTiersModifier",
  "BoostBugSpawnModifier",
  "IvScannerModifier",
] as const;
for (const name of keyItems) {
  modifierClasses.register(name, class extends KeyItemModifier {});
}

/** Counts when the run is over. */
export class AwakeningStoneModifier extends KeyItemModifier {
  override getMaxStackCount(): number {
    return 999;
  }
}
modifierClasses.register("AwakeningStoneModifier", AwakeningStoneModifier);

/** Whatever heals, heals more. */
export class HealingBoosterModifier extends PersistentModifier {
  readonly multiplier: number;

  constructor(type: ModifierType, multiplier: number, stackCount?: number) {
    super(type, stackCount);
    this.multiplier = multiplier;
  }

  override getArgs(): unknown[] {
    return [this.multiplier];
  }

  override answer(factor: HolderQuestion<number>): void {
    factor.value *= 1 + (this.multiplier - 1) * this.getStackCount();
  }

  override getMaxStackCount(): number {
    return 5;
  }
}
modifierClasses.register("HealingBoosterModifier", HealingBoosterModifier);

/** Hidden abilities are met more often. */
export class HiddenAbilityRateBoosterModifier extends PersistentModifier {
  override answer(odds: ItemQuestion<number>): void {
    odds.value *= 2 ** (-1 - this.getStackCount());
  }

  override getMaxStackCount(): number {
    return 4;
  }
}
modifierClasses.register("HiddenAbilityRateBoosterModifier", HiddenAbilityRateBoosterModifier);

/** Shiny creatures are met more often. */
export class ShinyRateBoosterModifier extends PersistentModifier {
  override answer(threshold: ItemQuestion<number>): void {
    threshold.value *= 2 ** (1 + this.getStackCount());
  }

  override getMaxStackCount(): number {
    return 4;
  }
}
modifierClasses.register("ShinyRateBoosterModifier", ShinyRateBoosterModifier);

/** Critical captures are more likely. */
export class CriticalCatchChanceBoosterModifier extends PersistentModifier {
  override answer(factor: ItemQuestion<number>): void {
    factor.value *= 1.5 + this.getStackCount() / 2;
  }

  override getMaxStackCount(): number {
    return 3;
  }
}
modifierClasses.register("CriticalCatchChanceBoosterModifier", CriticalCatchChanceBoosterModifier);

/** More rewards to choose from. */
export class ExtraModifierModifier extends PersistentModifier {
  override answer(optionCount: ItemQuestion<number>): void {
    optionCount.value += this.getStackCount();
  }

  override getMaxStackCount(): number {
    return 3;
  }
}
modifierClasses.register("ExtraModifierModifier", ExtraModifierModifier);

/** Makes whatever the shop sells dearer. */
export class HealShopCostModifier extends PersistentModifier {
  readonly shopMultiplier: number;

  constructor(type: ModifierType, shopMultiplier = 2.5, stackCount?: number) {
    super(type, stackCount);
    this.shopMultiplier = shopMultiplier;
  }

  override match(other: PersistentModifier): boolean {
    return isSameClass(this, other);
  }

  override getArgs(): unknown[] {
    return [this.shopMultiplier];
  }

  override answer(cost: ItemQuestion<number>): void {
    cost.value = Math.floor(cost.value * this.shopMultiplier);
  }

  override getMaxStackCount(): number {
    return 1;
  }
}
modifierClasses.register("HealShopCostModifier", HealShopCostModifier);

declare module "../modifier" {
  interface ModifierClasses extends Record<(typeof keyItems)[number], typeof KeyItemModifier> {
    AwakeningStoneModifier: typeof AwakeningStoneModifier;
    HealingBoosterModifier: typeof HealingBoosterModifier;
    HiddenAbilityRateBoosterModifier: typeof HiddenAbilityRateBoosterModifier;
    ShinyRateBoosterModifier: typeof ShinyRateBoosterModifier;
    CriticalCatchChanceBoosterModifier: typeof CriticalCatchChanceBoosterModifier;
    ExtraModifierModifier: typeof ExtraModifierModifier;
    HealShopCostModifier: typeof HealShopCostModifier;
  }
}
