import type { Strikes } from "../../abilities/hooks";
import type { CritterType } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import type { Move } from "../../moves/move";
import { CritterHeldItemModifier, type HolderQuestion, type HolderUse } from "../held-item";
import { isOfSpecies } from "../species/holder-species";
import { modifierClasses } from "../modifier";
import type { ModifierType } from "../modifier-type";
import { getUse } from "../../moves/move-use";

interface PowerQuestion extends HolderQuestion<number> {
  moveType: CritterType;
}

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

  override answer(power: PowerQuestion): void {
    if (power.moveType === this.moveType && power.value >= 1) {
      power.value = Math.floor(power.value * (1 + this.getStackCount() * this.boostMultiplier));
    }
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

  override answer(stage: HolderQuestion<number>): void {
    stage.value += this.stageIncrement;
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

  override shouldApply(use: HolderUse): boolean {
    return super.shouldApply(use) && isOfSpecies(use.critter, this.species);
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

  override answer(accuracy: HolderQuestion<number>): void {
    accuracy.value = Math.min(accuracy.value + this.accuracyAmount * this.getStackCount(), 100);
  }

  override getMaxHeldItemCount(): number {
    return 3;
  }
}
modifierClasses.register("CritterMoveAccuracyBoosterModifier", CritterMoveAccuracyBoosterModifier);

interface StrikesQuestion extends HolderQuestion<Strikes> {
  move: Move;
}

/** Adds strikes: the first of them gives a quarter of its strength to each. */
export class CritterMultiHitModifier extends CritterHeldItemModifier {
  override answer(question: StrikesQuestion): void {
    const { critter, move, value } = question;
    if (!move.canBeMultiStrikeEnhanced(critter)) {
      return;
    }
    const stacks = this.getStackCount();
    const struck = getUse(critter)?.struck ?? 0;
    const share = struck === 0 ? 1 - 0.25 * stacks : struck === stacks + 1 ? 1 : 0.25;
    question.value = { count: value.count + stacks, factor: value.factor * share };
  }

  override getMaxHeldItemCount(): number {
    return 2;
  }
}
modifierClasses.register("CritterMultiHitModifier", CritterMultiHitModifier);

/** Any hit may startle. */
export class FlinchChanceModifier extends CritterHeldItemModifier {
  override apply({ critter }: HolderUse): boolean {
    return !!critter.battleSummonData && critter.randSeedInt(100) < this.getStackCount() * 10;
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
