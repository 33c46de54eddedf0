import { tell } from "../../../battle/moments";
import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import { MoveCategory, MoveEffectTrigger } from "../../../core/enums/move";
import { randSeedItem } from "../../../core/random";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { say } from "../../effects";
import type { Move } from "../../move";
import { type Effect, moveAttrs, MoveEffectAttr } from "../../move-attr";

interface StatusOptions {
  turnsRemaining?: number;
  /** It takes the place of another condition. */
  overrideStatus?: boolean;
}

/** Gives a lasting status condition. */
export class StatusEffectAttr extends MoveEffectAttr {
  readonly effect: StatusEffect;
  readonly #turnsRemaining?: number;
  readonly #overrideStatus: boolean;

  constructor(
    effect: StatusEffect,
    selfTarget?: boolean,
    { turnsRemaining, overrideStatus = false }: StatusOptions = {},
  ) {
    super(selfTarget, { trigger: MoveEffectTrigger.HIT });
    this.effect = effect;
    this.#turnsRemaining = turnsRemaining;
    this.#overrideStatus = overrideStatus;
  }

  override apply(strike: Effect): void {
    this.inflict(this.effect, strike);
  }

  protected inflict(effect: StatusEffect, strike: Effect): void {
    const { use, user, target, move } = strike;
    if ((!this.selfTarget && move.hitsSubstitute(user, target)) || !this.isLucky(strike)) {
      return;
    }
    const critter = this.selfTarget ? user : target;
    if (critter.status) {
      if (!this.#overrideStatus) {
        return;
      }
      critter.resetStatus();
    }
    if (user !== target && target.isSafeguarded(user)) {
      tellOfSafeguard(target, move);
      return;
    }
    // Where nothing else happens, an ability that wards the condition off says so.
    if (move.category === MoveCategory.STATUS && !critter.canSetStatus(effect, { source: user })) {
      return;
    }
    if (critter.trySetStatus(effect, { asPhase: true, source: user, turnsRemaining: this.#turnsRemaining })) {
      tell("statusInflicted", { critter: user, use, target, effect });
    }
  }

  override getTargetBenefitScore(user: Critter, target: Critter, move: Move): number {
    const chance = this.getMoveChance({ user, target, move });
    const score = chance < 0 ? -10 : Math.floor(chance * -0.1);
    const critter = this.selfTarget ? user : target;
    return !critter.status && critter.canSetStatus(this.effect, { quiet: true, source: user }) ? score : 0;
  }
}

export function tellOfSafeguard(target: Critter, move: Move): void {
  if (move.category === MoveCategory.STATUS) {
    say("moveTriggers:safeguard", { targetName: getCritterNameWithAffix(target) });
  }
}

/** Gives one of several status conditions. */
export class MultiStatusEffectAttr extends StatusEffectAttr {
  readonly #effects: readonly StatusEffect[];

  constructor(effects: readonly StatusEffect[], selfTarget?: boolean) {
    super(effects[0], selfTarget);
    this.#effects = effects;
  }

  override apply(strike: Effect): void {
    this.inflict(randSeedItem(this.#effects), strike);
  }
}

/** Hands the user's status condition on to the target. */
export class PsychoShiftEffectAttr extends MoveEffectAttr {
  constructor() {
    super(false, { trigger: MoveEffectTrigger.HIT });
  }

  override apply({ user, target, move }: Effect): void {
    const effect = getStatusToPass(user);
    if (
      !target.status &&
      target.canSetStatus(effect, { quiet: true, source: user }) &&
      target.trySetStatus(effect, { asPhase: true, source: user }) &&
      user.status
    ) {
      user.addTag(BattlerTagType.PSYCHO_SHIFT, 0, { sourceMove: move.id, sourceId: user.id });
    }
  }

  override getTargetBenefitScore(user: Critter, target: Critter): number {
    return !target.status && target.canSetStatus(getStatusToPass(user), { quiet: true, source: user }) ? -10 : 0;
  }
}

export function getStatusToPass(user: Critter): StatusEffect {
  return user.status?.effect ?? (user.hasAbility(AbilityId.COMATOSE) ? StatusEffect.SLEEP : StatusEffect.NONE);
}

/** Gives a status condition to a target that has grown stronger this turn. */
export class StatusIfBoostedAttr extends MoveEffectAttr {
  readonly #effect: StatusEffect;

  constructor(effect: StatusEffect) {
    super(true, { trigger: MoveEffectTrigger.HIT });
    this.#effect = effect;
  }

  override apply({ user, target }: Effect): void {
    if (target.turnData.statStagesIncreased) {
      target.trySetStatus(this.#effect, { asPhase: true, source: user });
    }
  }
}

moveAttrs.register("StatusEffectAttr", StatusEffectAttr);
moveAttrs.register("MultiStatusEffectAttr", MultiStatusEffectAttr);
moveAttrs.register("PsychoShiftEffectAttr", PsychoShiftEffectAttr);
moveAttrs.register("StatusIfBoostedAttr", StatusIfBoostedAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    StatusEffectAttr: typeof StatusEffectAttr;
    MultiStatusEffectAttr: typeof MultiStatusEffectAttr;
    PsychoShiftEffectAttr: typeof PsychoShiftEffectAttr;
    StatusIfBoostedAttr: typeof StatusIfBoostedAttr;
  }
}
