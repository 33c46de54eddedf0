import type { CritterType } from "../../core/enums/creature";
import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import type { BooleanHolder, NumberHolder } from "../../core/holders";
import type { Critter } from "../../field/critter";
import { allMoves } from "../../moves/all-moves";
import { CritterHeldItemModifier } from "../held-item";
import { isOfSpecies } from "../species/holder-species";
import { modifierClasses } from "../modifier";
import type { ModifierType } from "../modifier-type";
import { getUse } from "../../moves/move-use";

/** Strengthens the holder's moves of one type. */
export class AttackTypeBoosterModifier extends CritterHeldItemModifier {
  readonly moveType: CritterType;
  readonly boostPercent: number;

  constructor(type: ModifierType, critterId: number, moveType: CritterType, boostPercent: number, stackCount?: number) {
    super(type, critterId, stackCount);
    this.moveType = moveType;
    this.boostPercent = boostPercent;
  }

  get boostMultiplier(): number {
    return this.boostPercent * 0.01;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.moveType, this.boostPercent];
  }

  override apply(_holder: Critter, moveType: CritterType, power: NumberHolder): boolean {
    if (moveType !== this.moveType || power.value < 1) {
      return false;
    }
    power.value = Math.floor(power.value * (1 + this.getStackCount() * this.boostMultiplier));
    return true;
  }

  override getScoreMultiplier(): number {
    return 1.2;
  }

  override getMaxHeldItemCount(): number {
    return 99;
  }
}
modifierClasses.register("AttackTypeBoosterModifier", AttackTypeBoosterModifier);

/** Makes critical hits more likely. */
export class CritBoosterModifier extends CritterHeldItemModifier {
  readonly stageIncrement: number;

  constructor(type: ModifierType, critterId: number, stageIncrement: number, stackCount?: number) {
    super(type, critterId, stackCount);
    this.stageIncrement = stageIncrement;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.stageIncrement];
  }

  override apply(_holder: Critter, stage: NumberHolder): boolean {
    stage.value += this.stageIncrement;
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("CritBoosterModifier", CritBoosterModifier);

/** Only a few species know how to use it. */
export class SpeciesCritBoosterModifier extends CritBoosterModifier {
  readonly species: SpeciesId[];

  constructor(
    type: ModifierType,
    critterId: number,
    stageIncrement: number,
    species: SpeciesId[],
    stackCount?: number,
  ) {
    super(type, critterId, stageIncrement, stackCount);
    this.species = species;
  }

  override getArgs(): unknown[] {
    return [...super.getArgs(), this.species];
  }

  override shouldApply(holder: Critter): boolean {
    return super.shouldApply(holder) && isOfSpecies(holder, this.species);
  }
}
modifierClasses.register("SpeciesCritBoosterModifier", SpeciesCritBoosterModifier);

/** Points of accuracy, though never beyond certainty. */
export class CritterMoveAccuracyBoosterModifier extends CritterHeldItemModifier {
  readonly accuracyAmount: number;

  constructor(type: ModifierType, critterId: number, accuracyAmount: number, stackCount?: number) {
    super(type, critterId, stackCount);
    this.accuracyAmount = accuracyAmount;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.accuracyAmount];
  }

  override apply(_holder: Critter, accuracy: NumberHolder): boolean {
    accuracy.value = Math.min(accuracy.value + this.accuracyAmount * this.getStackCount(), 100);
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 3;
  }
}
modifierClasses.register("CritterMoveAccuracyBoosterModifier", CritterMoveAccuracyBoosterModifier);

/** Adds strikes: the first of them gives a quarter of its strength to each. */
export class CritterMultiHitModifier extends CritterHeldItemModifier {
  /** Asked for the number of strikes or for the strength of the present one. */
  override apply(
    holder: Critter,
    move: MoveId,
    hitCount: NumberHolder | null,
    damageMultiplier: NumberHolder | null = null,
  ): boolean {
    const stacks = this.getStackCount();
    if (!allMoves[move]!.canBeMultiStrikeEnhanced(holder)) {
      return false;
    }
    if (hitCount) {
      hitCount.value += stacks;
      return true;
    }
    const struck = getUse(holder)?.struck ?? 0;
    if (!damageMultiplier || struck === stacks + 1) {
      return false;
    }
    damageMultiplier.value *= struck === 0 ? 1 - 0.25 * stacks : 0.25;
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 2;
  }
}
modifierClasses.register("CritterMultiHitModifier", CritterMultiHitModifier);

/** Any hit may startle. */
export class FlinchChanceModifier extends CritterHeldItemModifier {
  override apply(holder: Critter, flinched: BooleanHolder): boolean {
    if (!holder.battleSummonData || flinched.value || holder.randSeedInt(100) >= this.getStackCount() * 10) {
      return false;
    }
    flinched.value = true;
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 3;
  }
}
modifierClasses.register("FlinchChanceModifier", FlinchChanceModifier);

declare module "../modifier" {
  interface ModifierClasses {
    AttackTypeBoosterModifier: typeof AttackTypeBoosterModifier;
    CritBoosterModifier: typeof CritBoosterModifier;
    SpeciesCritBoosterModifier: typeof SpeciesCritBoosterModifier;
    CritterMoveAccuracyBoosterModifier: typeof CritterMoveAccuracyBoosterModifier;
    CritterMultiHitModifier: typeof CritterMultiHitModifier;
    FlinchChanceModifier: typeof FlinchChanceModifier;
  }
}
