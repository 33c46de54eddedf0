import { Stat } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import type { Critter } from "../../field/critter";
import { CritterHeldItemModifier, type HolderQuestion } from "../held-item";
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

  override answer(baseStats: HolderQuestion<number[]>): void {
    const raised = Math.floor(baseStats.value[this.stat]! * (1 + this.getStackCount() * 0.1));
    baseStats.value = baseStats.value.with(this.stat, raised);
  }

  override getScoreMultiplier(): number {
    return 1.1;
  }

  override getMaxHeldItemCount(holder: Critter): number {
    return holder.ivs[this.stat]!;
  }
}
modifierClasses.register("BaseStatModifier", BaseStatModifier);

const addToBaseStat = (baseStat: number, amount: number): number =>
  Math.min(Math.max(Math.floor(baseStat + amount), 1), 999999);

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

  override answer(baseStats: HolderQuestion<number[]>): void {
    baseStats.value = baseStats.value.map((value, stat) =>
      addToBaseStat(value, stat === Stat.HP ? this.statModifier / 2 : this.statModifier),
    );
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

  override answer(baseStats: HolderQuestion<number[]>): void {
    baseStats.value = baseStats.value.map((value, stat) =>
      this.stats.includes(stat) ? addToBaseStat(value, this.statModifier) : value,
    );
  }

  override getScoreMultiplier(): number {
    return 1.1;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("CritterBaseStatFlatModifier", CritterBaseStatFlatModifier);

interface PermanentStatQuestion extends HolderQuestion<number> {
  stat: Stat;
}

/** Raises every stat a little more with each battle won, and once more when it is full. */
export class CritterIncrementingStatModifier extends CritterHeldItemModifier {
  override isTransferable = false;

  override answer(question: PermanentStatQuestion): void {
    const isHp = question.stat === Stat.HP;
    question.value += (isHp ? 1 : 2) * this.getStackCount();
    if (this.getStackCount() === this.getMaxHeldItemCount()) {
      question.value = Math.floor(question.value * (isHp ? 1.05 : 1.1));
    }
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
  override answer(factor: HolderQuestion<number>): void {
    const step = NATURAL_HOLDERS.includes(factor.critter.species.speciesId) ? 0.2 : 0.1;
    factor.value += step * this.getStackCount() * Math.sign(factor.value - 1);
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
