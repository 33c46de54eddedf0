import { phases } from "../../../battle/phase";
import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import type { StatusEffect } from "../../../core/enums/creature";
import { MoveEffectTrigger, MoveFlags } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { getNonVolatileStatusEffects, getStatusEffectHealText } from "../../../core/rules/status";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { getParty } from "../../effects";
import type { Move } from "../../move";
import { moveAttrs, MoveEffectAttr } from "../../move-attr";
import { getMoveTargets } from "../../targets";

/** Clears a status condition and says so, but wakes nobody from a faint. */
function cure(critter: Critter, confusion = false): void {
  globalScene.queueMessage(getStatusEffectHealText(critter.status!.effect, getCritterNameWithAffix(critter)));
  critter.resetStatus(false, confusion);
  void critter.updateInfo();
}

/** Cures the user or the target of some status conditions. */
export class HealStatusEffectAttr extends MoveEffectAttr {
  readonly #effects: readonly StatusEffect[];

  constructor(selfTarget: boolean, effects: StatusEffect | readonly StatusEffect[]) {
    super(selfTarget, { lastHitOnly: true });
    this.#effects = [effects].flat();
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    const critter = this.selfTarget ? user : target;
    if (
      !super.apply(user, target, move, args) ||
      (!this.selfTarget && (move.hitsSubstitute(user, target) || isShieldedFromAria(user, target, move))) ||
      !critter.status ||
      !this.isOfEffect(critter.status.effect)
    ) {
      return false;
    }
    cure(critter);
    return true;
  }

  isOfEffect(effect: StatusEffect): boolean {
    return this.#effects.includes(effect);
  }

  override getUserBenefitScore(user: Critter): number {
    return user.status ? 10 : 0;
  }
}

/** A single listener that ignores side effects keeps its burn. */
function isShieldedFromAria(user: Critter, target: Critter, move: Move): boolean {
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

  override canApply(user: Critter, target: Critter | null, move: Move): boolean {
    return this.selfTarget
      ? user.hp > 0 && !user.getTag(BattlerTagType.FRENZY)
      : !target?.getTag(BattlerTagType.PROTECTED) || move.hasFlag(MoveFlags.IGNORE_PROTECT);
  }

  override apply(user: Critter, target: Critter | null, move: Move): boolean {
    if (!this.canApply(user, target, move)) {
      return false;
    }
    for (const member of getParty(user)) {
      this.cureStatus(member, user.id);
    }
    if (this.#message) {
      globalScene.queueMessage(this.#message);
    }
    return true;
  }

  cureStatus(member: Critter, userId: number): void {
    if (!member.isOnField() || member.id === userId) {
      member.resetStatus(false);
    } else if (this.#abilityCondition !== AbilityId.NONE && member.hasAbility(this.#abilityCondition)) {
      const isPassive = member.getAbility().id !== this.#abilityCondition;
      globalScene.unshiftPhase(phases.create("ShowAbilityPhase", member.id, isPassive));
      return;
    } else {
      member.resetStatus();
    }
    void member.updateInfo();
  }
}

/** Cures everybody on the user's side of the field. */
export class HealTeamStatusEffectAttr extends MoveEffectAttr {
  readonly #statusEffects: readonly StatusEffect[];

  constructor(statusEffects: readonly StatusEffect[] = getNonVolatileStatusEffects()) {
    super(true, { trigger: MoveEffectTrigger.HIT });
    this.#statusEffects = statusEffects;
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    if (!super.apply(user, target, move, args)) {
      return false;
    }
    for (const critter of user.getAlliedField()) {
      if (critter.isAllowedInBattle() && critter.status && this.#statusEffects.includes(critter.status.effect)) {
        cure(critter);
      }
    }
    return true;
  }
}

/** Cures the user and its allies, and clears their heads. */
export class HealStatusAlliesAttr extends MoveEffectAttr {
  readonly #effects: readonly StatusEffect[];

  constructor(...effects: (StatusEffect | readonly StatusEffect[])[]) {
    super(true, { trigger: MoveEffectTrigger.HIT });
    this.#effects = effects.flat();
  }

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    if (!super.apply(user, target, move, args)) {
      return false;
    }
    for (const critter of [user, ...user.getAllies()]) {
      if (critter.status && this.#effects.includes(critter.status.effect)) {
        cure(critter, true);
      }
    }
    return true;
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
