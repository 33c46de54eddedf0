import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import type { StatusEffect } from "../../../core/enums/creature";
import { MoveCategory, MoveEffectTrigger, MoveFlags } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getNonVolatileStatusEffects, getStatusEffectHealText } from "../../../core/rules/status";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { getParty } from "../../effects";
import { type Aim, CheckedEffectAttr, type Effect, moveAttrs, MoveEffectAttr } from "../../move-attr";
import type { Move } from "../../move";
import { getMoveTargets } from "../../targets";

/** Clears a status condition and says so, but wakes nobody from a faint. */
function cure(critter: Critter, confusion = false): void {
  globalScene.queueMessage(getStatusEffectHealText(critter.status!.effect, getCritterNameWithAffix(critter)));
  critter.resetStatus({ revive: false, confusion });
  void critter.updateInfo();
}

/** Cures the user or the target of some status conditions. */
export class HealStatusEffectAttr extends CheckedEffectAttr {
  readonly #effects: readonly StatusEffect[];

  constructor(selfTarget: boolean, effects: StatusEffect | readonly StatusEffect[]) {
    super(selfTarget, { lastHitOnly: true });
    this.#effects = [effects].flat();
  }

  override canApply(effect: Effect): boolean {
    const { status } = this.selfTarget ? effect.user : effect.target;
    return (
      !!status &&
      this.isOfEffect(status.effect) &&
      super.canApply(effect) &&
      (this.selfTarget || !(effect.move.hitsSubstitute(effect.user, effect.target) || isShieldedFromAria(effect)))
    );
  }

  override apply({ user, target }: Effect): void {
    cure(this.selfTarget ? user : target);
  }

  isOfEffect(effect: StatusEffect): boolean {
    return this.#effects.includes(effect);
  }

  override getUserBenefitScore(user: Critter): number {
    return user.status ? 10 : 0;
  }

  /** An attack that cures its target by the way is worth no less. */
  override getTargetBenefitScore(_user: Critter, target: Critter, move: Move): number {
    const isHelp = !this.selfTarget && move.category === MoveCategory.STATUS;
    return isHelp && target.status && this.isOfEffect(target.status.effect) ? 10 : 0;
  }
}

/** A single listener that ignores side effects keeps its burn. */
function isShieldedFromAria({ user, target, move }: Aim): boolean {
  return (
    move.id === MoveId.SPARKLING_ARIA &&
    target.hasAbilityWithAttr("IgnoreMoveEffectsAbAttr") &&
    getMoveTargets(user, move.id).targets.length === 1
  );
}

/** Cures the user's whole party; those on the field who can't take it in are left out. */
export class PartyStatusCureAttr extends MoveEffectAttr {
  readonly #message: string | null;
  readonly #abilityCondition: AbilityId;

  constructor(message: string | null, abilityCondition: AbilityId) {
    super();
    this.#message = message;
    this.#abilityCondition = abilityCondition;
  }

  override canApply({ target, move }: Effect): boolean {
    return !target.getTag(BattlerTagType.PROTECTED) || move.hasFlag(MoveFlags.IGNORE_PROTECT);
  }

  override apply({ user }: Effect): void {
    for (const member of getParty(user)) {
      this.cureStatus(member, user.id);
    }
    if (this.#message) {
      globalScene.queueMessage(this.#message);
    }
  }

  cureStatus(member: Critter, userId: number): void {
    if (!member.isOnField() || member.id === userId) {
      member.resetStatus({ revive: false });
    } else if (this.#abilityCondition !== AbilityId.NONE && member.hasAbility(this.#abilityCondition)) {
      const isPassive = member.getAbility().id !== this.#abilityCondition;
      globalScene.unshiftPhase(
        phases.create("ShowAbilityPhase", member.getBattlerIndex(), isPassive, this.#abilityCondition),
      );
      return;
    } else {
      member.resetStatus();
    }
    void member.updateInfo();
  }
}

/** Cures everybody on the user's side of the field. */
export class HealTeamStatusEffectAttr extends CheckedEffectAttr {
  readonly #statusEffects: readonly StatusEffect[];

  constructor(statusEffects: readonly StatusEffect[] = getNonVolatileStatusEffects()) {
    super(true, { trigger: MoveEffectTrigger.HIT });
    this.#statusEffects = statusEffects;
  }

  override apply({ user }: Effect): void {
    for (const critter of user.getAlliedField()) {
      if (critter.isAllowedInBattle() && critter.status && this.#statusEffects.includes(critter.status.effect)) {
        cure(critter);
      }
    }
  }
}

/** Cures the user and its allies, and clears their heads. */
export class HealStatusAlliesAttr extends CheckedEffectAttr {
  readonly #effects: readonly StatusEffect[];

  constructor(...effects: (StatusEffect | readonly StatusEffect[])[]) {
    super(true, { trigger: MoveEffectTrigger.HIT });
    this.#effects = effects.flat();
  }

  override apply({ user }: Effect): void {
    for (const critter of [user, ...user.getAllies()]) {
      if (critter.status && this.#effects.includes(critter.status.effect)) {
        cure(critter, true);
      }
    }
  }
}

moveAttrs.register("HealStatusEffectAttr", HealStatusEffectAttr);
moveAttrs.register("PartyStatusCureAttr", PartyStatusCureAttr);
moveAttrs.register("HealTeamStatusEffectAttr", HealTeamStatusEffectAttr);
moveAttrs.register("HealStatusAlliesAttr", HealStatusAlliesAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    HealStatusEffectAttr: typeof HealStatusEffectAttr;
    PartyStatusCureAttr: typeof PartyStatusCureAttr;
    HealTeamStatusEffectAttr: typeof HealTeamStatusEffectAttr;
    HealStatusAlliesAttr: typeof HealStatusAlliesAttr;
  }
}
