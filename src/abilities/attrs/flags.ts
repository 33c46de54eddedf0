import type { CritterType, StatusEffect } from "../../core/enums/creature";
import { BATTLE_STATS, type BattleStat } from "../../core/rules/stats";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import { AbAttr, abAttrs, type AbilityUse, type Question } from "../ab-attr";
import {
  type Attack,
  type MoveQuestion,
  type StatQuestion,
  type StatusTypeQuestion,
  type TypeQuestion,
  type AttackCondition,
} from "../hooks";

/** Answers its question with yes. */
class CancellingAbAttr extends AbAttr {
  override answer(use: Question<boolean>): void {
    use.value = true;
  }
}

/** The owner's moves don't hurt itself. */
export class BlockRecoilDamageAttr extends CancellingAbAttr {
  constructor() {
    super(false);
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("blockRecoilDamage", critter, { critterName: getCritterNameWithAffix(critter) });
  }
}
abAttrs.register("BlockRecoilDamageAttr", BlockRecoilDamageAttr);

/** Nothing but attacks hurts the owner. */
export class BlockNonDirectDamageAbAttr extends CancellingAbAttr {
  constructor() {
    super(false);
  }
}
abAttrs.register("BlockNonDirectDamageAbAttr", BlockNonDirectDamageAbAttr);

/** Some status conditions don't hurt the owner. */
export class BlockStatusDamageAbAttr extends CancellingAbAttr {
  readonly #effects: StatusEffect[];

  constructor(...effects: StatusEffect[]) {
    super(false);
    this.#effects = effects;
  }

  override canApply({ critter }: AbilityUse): boolean {
    return critter.status !== null && this.#effects.includes(critter.status.effect);
  }
}
abAttrs.register("BlockStatusDamageAbAttr", BlockStatusDamageAbAttr);

/** A burn does not weaken the owner's physical moves. */
export class BypassBurnDamageReductionAbAttr extends CancellingAbAttr {
  constructor() {
    super(false);
  }
}
abAttrs.register("BypassBurnDamageReductionAbAttr", BypassBurnDamageReductionAbAttr);

/** Opponents cannot take the owner's items. */
export class BlockItemTheftAbAttr extends CancellingAbAttr {
  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("blockItemTheft", critter);
  }
}
abAttrs.register("BlockItemTheftAbAttr", BlockItemTheftAbAttr);

/** Moves that knock out in one hit fail against the owner. */
export class BlockOneHitKOAbAttr extends CancellingAbAttr {}
abAttrs.register("BlockOneHitKOAbAttr", BlockOneHitKOAbAttr);

/** Nobody on the field can blow itself up. */
export class FieldPreventExplosiveMovesAbAttr extends CancellingAbAttr {}
abAttrs.register("FieldPreventExplosiveMovesAbAttr", FieldPreventExplosiveMovesAbAttr);

/** Moves cannot force the owner out. */
export class ForceSwitchOutImmunityAbAttr extends CancellingAbAttr {}
abAttrs.register("ForceSwitchOutImmunityAbAttr", ForceSwitchOutImmunityAbAttr);

/** Opponents are too uneasy to eat their berries. */
export class PreventBerryUseAbAttr extends CancellingAbAttr {}
abAttrs.register("PreventBerryUseAbAttr", PreventBerryUseAbAttr);

/** Some of the owner's moves ignore the abilities of others. */
export class MoveAbilityBypassAbAttr extends AbAttr {
  readonly #ignores: (critter: Critter, move: Move) => boolean;

  constructor(ignores: (critter: Critter, move: Move) => boolean = () => true) {
    super(false);
    this.#ignores = ignores;
  }

  override canApply({ critter, move }: MoveQuestion<boolean>): boolean {
    return this.#ignores(critter, move);
  }

  override answer(use: Question<boolean>): void {
    use.value = true;
  }
}
abAttrs.register("MoveAbilityBypassAbAttr", MoveAbilityBypassAbAttr);

/** Some of the owner's moves hit a type that is immune to them. */
export class IgnoreTypeImmunityAbAttr extends CancellingAbAttr {
  readonly #defenderType: CritterType;
  readonly #allowedMoveTypes: CritterType[];

  constructor(defenderType: CritterType, allowedMoveTypes: CritterType[]) {
    super(false);
    this.#defenderType = defenderType;
    this.#allowedMoveTypes = allowedMoveTypes;
  }

  override canApply({ moveType, defenderType }: TypeQuestion): boolean {
    return defenderType === this.#defenderType && this.#allowedMoveTypes.includes(moveType);
  }
}
abAttrs.register("IgnoreTypeImmunityAbAttr", IgnoreTypeImmunityAbAttr);

/** The owner gives some status conditions to types that are immune to them. */
export class IgnoreTypeStatusEffectImmunityAbAttr extends CancellingAbAttr {
  readonly #effects: StatusEffect[];
  readonly #defenderTypes: CritterType[];

  constructor(effects: StatusEffect[], defenderTypes: CritterType[]) {
    super(false);
    this.#effects = effects;
    this.#defenderTypes = defenderTypes;
  }

  override canApply({ effect, defenderType }: StatusTypeQuestion): boolean {
    return this.#effects.includes(effect) && this.#defenderTypes.includes(defenderType);
  }
}
abAttrs.register("IgnoreTypeStatusEffectImmunityAbAttr", IgnoreTypeStatusEffectImmunityAbAttr);

/** Answers its question with yes, unseen. */
class FlaggingAbAttr extends CancellingAbAttr {
  constructor() {
    super(false);
  }
}

/** No hit on the owner is critical. */
export class BlockCritAbAttr extends FlaggingAbAttr {}
abAttrs.register("BlockCritAbAttr", BlockCritAbAttr);

/** The owner lands critical hits more often. */
export class BonusCritAbAttr extends FlaggingAbAttr {}
abAttrs.register("BonusCritAbAttr", BonusCritAbAttr);

/** The owner's moves get past substitutes, screens, mist and safeguards. */
export class InfiltratorAbAttr extends FlaggingAbAttr {}
abAttrs.register("InfiltratorAbAttr", InfiltratorAbAttr);

/** Some of the owner's hits are always critical. */
export class ConditionalCritAbAttr extends FlaggingAbAttr {
  readonly #condition: AttackCondition;

  constructor(condition: AttackCondition) {
    super();
    this.#condition = condition;
  }

  override canApply({ critter, target, move }: Attack<boolean>): boolean {
    return this.#condition(critter, target, move);
  }
}
abAttrs.register("ConditionalCritAbAttr", ConditionalCritAbAttr);

/** Stages that opponents have gained or lost in some stats don't count against the owner. */
export class IgnoreOpponentStatStagesAbAttr extends AbAttr {
  readonly #stats: readonly BattleStat[];

  constructor(stats: readonly BattleStat[] = BATTLE_STATS) {
    super(false);
    this.#stats = stats;
  }

  override canApply({ stat }: StatQuestion<boolean>): boolean {
    return this.#stats.includes(stat);
  }

  override answer(use: Question<boolean>): void {
    use.value = true;
  }
}
abAttrs.register("IgnoreOpponentStatStagesAbAttr", IgnoreOpponentStatStagesAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    BlockRecoilDamageAttr: typeof BlockRecoilDamageAttr;
    BlockNonDirectDamageAbAttr: typeof BlockNonDirectDamageAbAttr;
    BlockStatusDamageAbAttr: typeof BlockStatusDamageAbAttr;
    BypassBurnDamageReductionAbAttr: typeof BypassBurnDamageReductionAbAttr;
    BlockItemTheftAbAttr: typeof BlockItemTheftAbAttr;
    BlockOneHitKOAbAttr: typeof BlockOneHitKOAbAttr;
    FieldPreventExplosiveMovesAbAttr: typeof FieldPreventExplosiveMovesAbAttr;
    ForceSwitchOutImmunityAbAttr: typeof ForceSwitchOutImmunityAbAttr;
    PreventBerryUseAbAttr: typeof PreventBerryUseAbAttr;
    MoveAbilityBypassAbAttr: typeof MoveAbilityBypassAbAttr;
    IgnoreTypeImmunityAbAttr: typeof IgnoreTypeImmunityAbAttr;
    IgnoreTypeStatusEffectImmunityAbAttr: typeof IgnoreTypeStatusEffectImmunityAbAttr;
    BlockCritAbAttr: typeof BlockCritAbAttr;
    BonusCritAbAttr: typeof BonusCritAbAttr;
    InfiltratorAbAttr: typeof InfiltratorAbAttr;
    ConditionalCritAbAttr: typeof ConditionalCritAbAttr;
    IgnoreOpponentStatStagesAbAttr: typeof IgnoreOpponentStatStagesAbAttr;
  }
}
