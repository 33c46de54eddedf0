import type { ModifierPoolType, ModifierTier } from "../../core/enums/item";
import type { Critter } from "../../field/critter";
import type { ModifierType } from "../modifier-type";

/** A fixed number, or one that depends on who would get the item. */
export type Weight = number | ((party: Critter[], rerollCount?: number) => number);

/** A kind in a pool, and how likely it is to be drawn among those of its tier. */
export class WeightedModifierType {
  readonly modifierType: ModifierType;
  readonly weight: Weight;
  /** The most that the weight can be, as far as anybody has noted it. No draw asks for it. */
  readonly maxWeight: number;

  constructor(factory: () => ModifierType, weight: Weight, maxWeight = typeof weight === "number" ? weight : 0) {
    this.modifierType = factory().withIdFromFunc(factory);
    this.weight = weight;
    this.maxWeight = maxWeight;
  }

  setTier(tier: ModifierTier): void {
    this.modifierType.setTier(tier);
  }

  getWeight(party: Critter[], rerollCount = 0): number {
    return typeof this.weight === "number" ? this.weight : this.weight(party, rerollCount);
  }
}

/** The entries of each tier from COMMON to MASTER. */
export type ModifierPool = WeightedModifierType[][];

const pools = new Map<ModifierPoolType, ModifierPool>();

/** The kinds take the tier of the list they stand in. */
export function registerPool(poolType: ModifierPoolType, pool: ModifierPool): void {
  for (const [tier, entries] of pool.entries()) {
    for (const entry of entries) {
      entry.setTier(tier);
    }
  }
  pools.set(poolType, pool);
}

export function getModifierPoolForType(poolType: ModifierPoolType): ModifierPool {
  return pools.get(poolType)!;
}
