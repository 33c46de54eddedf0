import type { Strikes } from "../../abilities/hooks";
import { ask, decide } from "../../battle/moments";
import { AbilityId } from "../../core/enums/ability-id";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import type { CritterType } from "../../core/enums/creature";
import { HitResult, MoveCategory } from "../../core/enums/move";
import type { SpeciesId } from "../../core/enums/species-id";
import { toDamageValue } from "../../core/numbers";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import { CritterHeldItemModifier, type HolderQuestion, type HolderUse, type MoveUsed } from "../held-item";
import { isOfSpecies } from "../species/holder-species";
import { modifierClasses } from "../modifier";
import type { ModifierType } from "../modifier-type";
import { getUse } from "../../moves/move-use";
import { sayOfItem } from "../messages";
import { ToolModifier } from "../tool";

interface PowerQuestion extends HolderQuestion<number> {
  move: Move;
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
    const { move } = power;
    if (move.type === this.moveType && power.value >= 1 && !move.hasAttr("TypelessAttr")) {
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

const MOST_REPETITIONS = 5;

/** The same move gets stronger with every turn in a row. */
export class MetronomeModifier extends ToolModifier {
  override answer(power: PowerQuestion): void {
    const { critter, move } = power;
    if (!move.hasAttr("FixedDamageAttr")) {
      power.value *= 1 + 0.2 * Math.min(critter.getMetronomeConsecutiveUseCount(move.id), MOST_REPETITIONS);
    }
  }
}
modifierClasses.register("MetronomeModifier", MetronomeModifier);

/** Strengthens its holder's attacks, and each of them that connects costs HP. */
export class LifeOrbModifier extends ToolModifier {
  override answer(power: PowerQuestion): void {
    if (!power.move.hasAttr("FixedDamageAttr")) {
      power.value *= 1.3;
    }
  }

  override apply({ critter, use: { move, hasConnected } }: MoveUsed): boolean {
    if (
      move.category === MoveCategory.STATUS ||
      move.hasAttr("FixedDamageAttr") ||
      !hasConnected ||
      critter.isFainted() ||
      !critter.isOnField() ||
      (critter.hasAbility(AbilityId.SHEER_FORCE) && move.chance >= 1) ||
      decide("blocksRecoil", { critter }) ||
      decide("blocksIndirectDamage", { critter })
    ) {
      return false;
    }
    const amount = ask("shareTaken", { critter }, toDamageValue(critter.getMaxHp() / 10));
    sayOfItem("lifeOrbApply", critter, this);
    critter.damageAndUpdate(amount, { result: HitResult.OTHER, source: critter });
    return true;
  }
}
modifierClasses.register("LifeOrbModifier", LifeOrbModifier);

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

interface HitLanded extends HolderUse {
  target: Critter;
  move: Move;
}

/** Any hit may startle. */
export class FlinchChanceModifier extends CritterHeldItemModifier {
  override apply({ critter, target, move }: HitLanded): boolean {
    if (
      move.hasAttr("FlinchAttr") ||
      target.hasAbilityWithAttr("IgnoreMoveEffectsAbAttr") ||
      move.hitsSubstitute(critter, target) ||
      !critter.battleSummonData ||
      critter.randSeedInt(100) >= this.getStackCount() * 10
    ) {
      return false;
    }
    target.addTag(BattlerTagType.FLINCHED, undefined, { sourceMove: move.id, sourceId: critter.id });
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
    MetronomeModifier: typeof MetronomeModifier;
    LifeOrbModifier: typeof LifeOrbModifier;
    CritBoosterModifier: typeof CritBoosterModifier;
    SpeciesCritBoosterModifier: typeof SpeciesCritBoosterModifier;
    CritterMoveAccuracyBoosterModifier: typeof CritterMoveAccuracyBoosterModifier;
    CritterMultiHitModifier: typeof CritterMultiHitModifier;
    FlinchChanceModifier: typeof FlinchChanceModifier;
  }
}
