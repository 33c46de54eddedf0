import { Stat } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import type { NumberHolder } from "../../core/holders";
import { PERMANENT_STATS } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import { CritterHeldItemModifier } from "../held-item";
import { modifierClasses } from "../modifier";
import type { ModifierType } from "../modifier-type";

/** A tenth of a base stat for each; the holder's talent for the stat is the limit. */
export class BaseStatModifier extends CritterHeldItemModifier {
  override isTransferable = false;
  readonly stat: Stat;

  constructor(type: ModifierType, critterId: number, stat: Stat, stackCount?: number) {
    super(type, critterId, stackCount);
    this.stat = stat;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.stat];
  }

  override apply(_holder: Critter, baseStats: number[]): boolean {
    baseStats[this.stat] = Math.floor(baseStats[this.stat]! * (1 + this.getStackCount() * 0.1));
    return true;
  }

  override getScoreMultiplier(): number {
    return 1.1;
  }

  override getMaxHeldItemCount(holder: Critter): number {
    return holder.ivs[this.stat]!;
  }
}
modifierClasses.register("BaseStatModifier", BaseStatModifier);

function addToBaseStat(baseStats: number[], stat: Stat, amount: number): void {
  baseStats[stat] = Math.min(Math.max(Math.floor(baseStats[stat]! + amount), 1), 999999);
}

/** Changes all base stats by the same amount, HP by half of it. A second one adds nothing. */
export class CritterBaseStatTotalModifier extends CritterHeldItemModifier {
  override isTransferable = false;
  readonly statModifier: number;

  constructor(type: ModifierType, critterId: number, statModifier: number, stackCount?: number) {
    super(type, critterId, stackCount);
    this.statModifier = statModifier;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.statModifier];
  }

  override apply(_holder: Critter, baseStats: number[]): boolean {
    for (const stat of PERMANENT_STATS) {
      addToBaseStat(baseStats, stat, stat === Stat.HP ? this.statModifier / 2 : this.statModifier);
    }
    return true;
  }

  override getScoreMultiplier(): number {
    return 1.2;
  }

  override getMaxHeldItemCount(): number {
    return 2;
  }
}
modifierClasses.register("CritterBaseStatTotalModifier", CritterBaseStatTotalModifier);

/** Adds the same amount to some base stats. */
export class CritterBaseStatFlatModifier extends CritterHeldItemModifier {
  override isTransferable = false;
  readonly statModifier: number;
  readonly stats: Stat[];

  constructor(type: ModifierType, critterId: number, statModifier: number, stats: Stat[], stackCount?: number) {
    super(type, critterId, stackCount);
    this.statModifier = statModifier;
    this.stats = stats;
  }

  override matchType(other: CritterHeldItemModifier): boolean {
    return (
      other instanceof CritterBaseStatFlatModifier &&
      other.statModifier === this.statModifier &&
      this.stats.every((stat) => other.stats.includes(stat))
    );
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.statModifier, this.stats];
  }

  override apply(_holder: Critter, baseStats: number[]): boolean {
    for (const stat of this.stats) {
      addToBaseStat(baseStats, stat, this.statModifier);
    }
    return true;
  }

  override getScoreMultiplier(): number {
    return 1.1;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("CritterBaseStatFlatModifier", CritterBaseStatFlatModifier);

/** Raises every stat a little more with each battle won, and once more when it is full. */
export class CritterIncrementingStatModifier extends CritterHeldItemModifier {
  override isTransferable = false;

  override apply(_holder: Critter, stat: Stat, value: NumberHolder): boolean {
    const isFull = this.getStackCount() === this.getMaxHeldItemCount();
    value.value += (stat === Stat.HP ? 1 : 2) * this.getStackCount();
    if (isFull) {
      value.value = Math.floor(value.value * (stat === Stat.HP ? 1.05 : 1.1));
    }
    return true;
  }

  override getScoreMultiplier(): number {
    return 1.2;
  }

  override getMaxHeldItemCount(): number {
    return 50;
  }
}
modifierClasses.register("CritterIncrementingStatModifier", CritterIncrementingStatModifier);

const NATURAL_HOLDERS = [SpeciesId.AERISSE, SpeciesId.AERION];

/** Makes both sides of the holder's nature weigh more. */
export class CritterNatureWeightModifier extends CritterHeldItemModifier {
  override apply(holder: Critter, multiplier: NumberHolder): boolean {
    if (multiplier.value === 1) {
      return false;
    }
    const step = NATURAL_HOLDERS.includes(holder.species.speciesId) ? 0.2 : 0.1;
    multiplier.value += step * this.getStackCount() * Math.sign(multiplier.value - 1);
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 10;
  }
}
modifierClasses.register("CritterNatureWeightModifier", CritterNatureWeightModifier);

declare module "../modifier" {
  interface ModifierClasses {
    BaseStatModifier: typeof BaseStatModifier;
    CritterBaseStatTotalModifier: typeof CritterBaseStatTotalModifier;
    CritterBaseStatFlatModifier: typeof CritterBaseStatFlatModifier;
    CritterIncrementingStatModifier: typeof CritterIncrementingStatModifier;
    CritterNatureWeightModifier: typeof CritterNatureWeightModifier;
  }
}
