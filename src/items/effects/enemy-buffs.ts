import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { StatusEffect } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { phases } from "../../core/phase";
import { getStatusEffectHealText } from "../../core/rules/status";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { isDrawnWithin } from "../chance";
import type { HolderQuestion, HolderUse } from "../held-item";
import { modifierClasses, PersistentModifier } from "../modifier";
import type { ModifierType } from "../modifier-type";

/** Helps all creatures of the enemy's side. */
export abstract class EnemyPersistentModifier extends PersistentModifier {
  override getMaxStackCount(): number {
    return 5;
  }
}
modifierClasses.register("EnemyPersistentModifier", EnemyPersistentModifier);

export abstract class EnemyDamageMultiplierModifier extends EnemyPersistentModifier {
  protected abstract readonly damageMultiplier: number;

  override answer(damage: HolderQuestion<number>): void {
    damage.value = toDamageValue(damage.value * this.damageMultiplier ** this.getStackCount());
  }
}
modifierClasses.register("EnemyDamageMultiplierModifier", EnemyDamageMultiplierModifier);

// Most of these take a percentage that counts for nothing: the strength of a buff is fixed. Saves hold one all the same.

/** Enemies hit a little harder. */
export class EnemyDamageBoosterModifier extends EnemyDamageMultiplierModifier {
  protected readonly damageMultiplier = 1.01;

  constructor(type: ModifierType, _boostPercent: number, stackCount?: number) {
    super(type, stackCount);
  }

  override getArgs(): unknown[] {
    return [1];
  }

  override getMaxStackCount(): number {
    return 9999999;
  }
}
modifierClasses.register("EnemyDamageBoosterModifier", EnemyDamageBoosterModifier);

/** Enemies are hurt a little less. */
export class EnemyDamageReducerModifier extends EnemyDamageMultiplierModifier {
  protected readonly damageMultiplier = 0.98;

  constructor(type: ModifierType, _reductionPercent: number, stackCount?: number) {
    super(type, stackCount);
  }

  override getArgs(): unknown[] {
    return [2];
  }

  override getMaxStackCount(): number {
    return (globalScene.currentBattle?.waveIndex ?? 0) < 2000 ? 99 : 99999;
  }
}
modifierClasses.register("EnemyDamageReducerModifier", EnemyDamageReducerModifier);

/** Enemies recover with every turn, though never wholly. */
export class EnemyTurnHealModifier extends EnemyPersistentModifier {
  readonly healPercent = 2;

  constructor(type: ModifierType, _healPercent: number, stackCount?: number) {
    super(type, stackCount);
  }

  override getArgs(): unknown[] {
    return [this.healPercent];
  }

  override apply({ critter }: HolderUse): boolean {
    if (critter.isFullHp()) {
      return false;
    }
    const share = Math.floor(critter.getMaxHp() / (100 / this.healPercent));
    const amount = Math.max(share * this.getStackCount(), 1);
    const message = t("modifier:enemyTurnHealApply", { critterNameWithAffix: getCritterNameWithAffix(critter) });
    globalScene.unshiftPhase(
      phases.create("CritterHealPhase", critter.getBattlerIndex(), amount, {
        message,
        showFullHpMessage: true,
        preventFullHeal: true,
      }),
    );
    return true;
  }

  override getMaxStackCount(): number {
    return 10;
  }
}
modifierClasses.register("EnemyTurnHealModifier", EnemyTurnHealModifier);

interface EnemyAttack extends HolderUse {
  target: Critter;
}

/** Attacks of enemies may bring a status. */
export class EnemyAttackStatusEffectChanceModifier extends EnemyPersistentModifier {
  readonly effect: StatusEffect;
  readonly chancePercent: number;

  constructor(type: ModifierType, effect: StatusEffect, _chancePercent: number, stackCount?: number) {
    super(type, stackCount);
    this.effect = effect;
    this.chancePercent = effect === StatusEffect.BURN || effect === StatusEffect.POISON ? 5 : 2.5;
  }

  override getArgs(): unknown[] {
    return [this.effect, this.chancePercent];
  }

  override apply({ target }: EnemyAttack): boolean {
    return (
      isDrawnWithin((this.chancePercent / 100) * this.getStackCount()) &&
      target.trySetStatus(this.effect, { asPhase: true })
    );
  }

  override getMaxStackCount(): number {
    return 10;
  }
}
modifierClasses.register("EnemyAttackStatusEffectChanceModifier", EnemyAttackStatusEffectChanceModifier);

/** Enemies may get over their status by themselves. */
export class EnemyStatusEffectHealChanceModifier extends EnemyPersistentModifier {
  readonly chancePercent = 2.5;

  constructor(type: ModifierType, _chancePercent: number, stackCount?: number) {
    super(type, stackCount);
  }

  override getArgs(): unknown[] {
    return [this.chancePercent];
  }

  override apply({ critter }: HolderUse): boolean {
    if (!critter.status || !isDrawnWithin((this.chancePercent / 100) * this.getStackCount())) {
      return false;
    }
    globalScene.queueMessage(getStatusEffectHealText(critter.status.effect, getCritterNameWithAffix(critter)));
    critter.resetStatus();
    void critter.updateInfo();
    return true;
  }

  override getMaxStackCount(): number {
    return 10;
  }
}
modifierClasses.register("EnemyStatusEffectHealChanceModifier", EnemyStatusEffectHealChanceModifier);

/** Enemies may hold out against one blow in a battle. */
export class EnemyEndureChanceModifier extends EnemyPersistentModifier {
  readonly chance = 2;

  constructor(type: ModifierType, _chance: number, stackCount = 10) {
    super(type, stackCount);
  }

  override getArgs(): unknown[] {
    return [this.chance];
  }

  override apply({ critter }: HolderUse): boolean {
    const { battleData } = critter;
    if (!battleData || battleData.endured || critter.randSeedInt(100) >= this.chance * this.getStackCount()) {
      return false;
    }
    critter.addTag(BattlerTagType.ENDURE_TOKEN, 1);
    battleData.endured = true;
    return true;
  }

  override getMaxStackCount(): number {
    return 10;
  }
}
modifierClasses.register("EnemyEndureChanceModifier", EnemyEndureChanceModifier);

/** Wild creatures may appear fused. */
export class EnemyFusionChanceModifier extends EnemyPersistentModifier {
  readonly chancePercent: number;

  constructor(type: ModifierType, chancePercent: number, stackCount?: number) {
    super(type, stackCount);
    this.chancePercent = chancePercent;
  }

  override getArgs(): unknown[] {
    return [this.chancePercent];
  }

  override apply(_use: HolderUse): boolean {
    return isDrawnWithin((this.chancePercent / 100) * this.getStackCount());
  }

  override getMaxStackCount(): number {
    return 10;
  }
}
modifierClasses.register("EnemyFusionChanceModifier", EnemyFusionChanceModifier);

declare module "../modifier" {
  interface ModifierClasses {
    EnemyPersistentModifier: typeof EnemyPersistentModifier;
    EnemyDamageMultiplierModifier: typeof EnemyDamageMultiplierModifier;
    EnemyDamageBoosterModifier: typeof EnemyDamageBoosterModifier;
    EnemyDamageReducerModifier: typeof EnemyDamageReducerModifier;
    EnemyTurnHealModifier: typeof EnemyTurnHealModifier;
    EnemyAttackStatusEffectChanceModifier: typeof EnemyAttackStatusEffectChanceModifier;
    EnemyStatusEffectHealChanceModifier: typeof EnemyStatusEffectHealChanceModifier;
    EnemyEndureChanceModifier: typeof EnemyEndureChanceModifier;
    EnemyFusionChanceModifier: typeof EnemyFusionChanceModifier;
  }
}
