/*
 * Lets moves set, copy, give, swap or suppress abilities. Most classes come in two halves:
 * getCondition decides beforehand whether the move can work at all, and apply then makes the
 * change without asking again. SuppressAbilitiesIfActedAttr does its asking inside apply instead,
 * and fanzhuan adds no condition of its own. The small functions between the classes hold the
 * shared checks and the shared steps of announcing and changing.
 */
import { type Ability, allAbilities } from "../../../abilities/ability";
import type { AbilityId } from "../../../core/enums/ability-id";
import { MoveEffectTrigger } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import type { MovePredicate } from "../../conditions";
import { say } from "../../effects";
import { CheckedEffectAttr, type Effect, moveAttrs } from "../../move-attr";

/**
 * Looks at the ability the critter has at this moment, so the answer can change after an earlier
 * swap or copy.
 */
function isFixed(critter: Critter): boolean {
  return critter.getAbility().hasAttr("UnsuppressableAbilityAbAttr");
}

/** Gives the user or the target one ability for its stay on the field. */
export class AbilityChangeAttr extends CheckedEffectAttr {
  readonly #ability: AbilityId;

  constructor(ability: AbilityId, selfTarget?: boolean) {
    super(selfTarget, { trigger: MoveEffectTrigger.HIT });
    this.#ability = ability;
  }

  override apply({ user, target }: Effect): void {
    const critter = this.selfTarget ? user : target;
    giveAbility(critter, allAbilities[this.#ability]);
    // Comes after the new ability is in place, so that whatever this trigger checks finds the new
    // one.
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeRevertWeatherFormTrigger");
  }

  override getCondition(): MovePredicate {
    return (user, target) => {
      const critter = this.selfTarget ? user : target;
      // An ability that is already there makes the move fail, as does one that cannot be
      // suppressed.
      return !isFixed(critter) && critter.getAbility().id !== this.#ability;
    };
  }
}

function giveAbility(critter: Critter, ability: Ability): void {
  say("moveTriggers:acquiredAbility", {
    critterName: getCritterNameWithAffix(critter),
    abilityName: ability.name,
  });
  critter.setTempAbility(ability);
}

/** Forces an ability on the user or the target, which also reshapes its stats. */
export class fanzhuan extends CheckedEffectAttr {
  readonly #ability: AbilityId;

  constructor(ability: AbilityId, selfTarget?: boolean) {
    super(selfTarget, { trigger: MoveEffectTrigger.HIT });
    this.#ability = ability;
  }

  override apply({ user, target }: Effect): void {
    const critter = this.selfTarget ? user : target;
    // Written to its own field rather than through setTempAbility, and before calculateStats, so
    // the stats are worked out with the forced ability set.
    critter.forcedAbility = this.#ability;
    critter.calculateStats();
    // The redraw is not waited for; the message and the form change go ahead meanwhile.
    void critter.updateInfo();
    say("moveTriggers:acquiredAbility", {
      critterName: getCritterNameWithAffix(critter),
      abilityName: allAbilities[this.#ability].name,
    });
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeRevertWeatherFormTrigger");
  }
}

/** Takes over the target's ability, for an ally as well when told to. */
export class AbilityCopyAttr extends CheckedEffectAttr {
  readonly #copyToPartner: boolean;

  constructor(copyToPartner = false) {
    super(false, { trigger: MoveEffectTrigger.HIT });
    this.#copyToPartner = copyToPartner;
  }

  /**
   * Allies that share in the copy: those still standing, without the target, which may itself be
   * an ally. Outside a double battle, or without the option, the list is empty and only the user
   * copies.
   */
  #getPartners(user: Critter, target: Critter): Critter[] {
    return this.#copyToPartner && globalScene.currentBattle?.double
      ? user.getAllies().filter((ally) => ally.hp > 0 && ally !== target)
      : [];
  }

  override apply({ user, target }: Effect): void {
    // Read once before the loop, so the user and its partners all receive the same ability.
    const ability = target.getAbility();
    for (const critter of [user, ...this.#getPartners(user, target)]) {
      say("moveTriggers:copiedTargetAbility", {
        critterName: getCritterNameWithAffix(critter),
        targetName: getCritterNameWithAffix(target),
        abilityName: ability.name,
      });
      critter.setTempAbility(ability);
    }
  }

  override getCondition(): MovePredicate {
    return (user, target) => {
      if (target.getAbility().hasAttr("UncopiableAbilityAbAttr") || isFixed(user)) {
        return false;
      }
      // With partners in a double battle, one partner with a fixed ability stops the whole move,
      // but a user that already has the target's ability does not, since a partner may still gain
      // from it. In all other cases the two abilities must differ.
      return this.#copyToPartner && globalScene.currentBattle?.double
        ? !this.#getPartners(user, target).some(isFixed)
        : user.getAbility().id !== target.getAbility().id;
    };
  }
}

/** Gives the target the user's ability. */
export class AbilityGiveAttr extends CheckedEffectAttr {
  constructor() {
    super(false, { trigger: MoveEffectTrigger.HIT });
  }

  override apply({ user, target }: Effect): void {
    // The reverse of copying: the user is the source here, so in the condition below the user's
    // ability must be copiable and the target's must not be fixed.
    giveAbility(target, user.getAbility());
  }

  override getCondition(): MovePredicate {
    return (user, target) =>
      !user.getAbility().hasAttr("UncopiableAbilityAbAttr") &&
      !isFixed(target) &&
      user.getAbility().id !== target.getAbility().id;
  }
}

/** Exchanges abilities with the target. */
export class SwitchAbilitiesAttr extends CheckedEffectAttr {
  override apply({ user, target }: Effect): void {
    // Kept aside because the user's ability is replaced first; reading it afterwards would hand
    // the target its own ability back.
    const ability = user.getAbility();
    say("moveTriggers:swappedAbilitiesWithTarget", { critterName: getCritterNameWithAffix(user) });
    user.setTempAbility(target.getAbility());
    target.setTempAbility(ability);
    // Called once both sides have changed, so the arena sees the finished exchange.
    globalScene.arena.triggerWeatherBasedFormChangesToNormal();
  }

  override getCondition(): MovePredicate {
    // One side that cannot be swapped is enough to make the move fail.
    return (user, target) => !isUnswappable(user) && !isUnswappable(target);
  }
}

function isUnswappable(critter: Critter): boolean {
  return critter.getAbility().hasAttr("UnswappableAbilityAbAttr");
}

/** Takes the target's ability away for its stay on the field. */
export class SuppressAbilitiesAttr extends CheckedEffectAttr {
  override apply({ target }: Effect): void {
    suppress(target);
  }

  override getCondition(): MovePredicate {
    return (_user, target) => canBeSuppressed(target);
  }
}

function suppress(target: Critter): void {
  say("moveTriggers:suppressAbilities", { critterName: getCritterNameWithAffix(target) });
  target.suppressAbility();
  globalScene.arena.triggerWeatherBasedFormChangesToNormal();
}

/**
 * A critter without summonData counts as not yet suppressed. Suppressing a second time is refused,
 * which for SuppressAbilitiesAttr means that the move fails.
 */
function canBeSuppressed(target: Critter): boolean {
  return !isFixed(target) && !target.summonData?.abilitySuppressed;
}

/** Takes the ability away from a target that has already moved. */
export class SuppressAbilitiesIfActedAttr extends CheckedEffectAttr {
  override apply({ target }: Effect): void {
    // Checked here and not in getCondition, so against a target that has yet to move only this
    // effect drops out, not the move.
    if (target.turnData.acted && canBeSuppressed(target)) {
      suppress(target);
    }
  }
}

moveAttrs.register("AbilityChangeAttr", AbilityChangeAttr);
moveAttrs.register("fanzhuan", fanzhuan);
moveAttrs.register("AbilityCopyAttr", AbilityCopyAttr);
moveAttrs.register("AbilityGiveAttr", AbilityGiveAttr);
moveAttrs.register("SwitchAbilitiesAttr", SwitchAbilitiesAttr);
moveAttrs.register("SuppressAbilitiesAttr", SuppressAbilitiesAttr);
moveAttrs.register("SuppressAbilitiesIfActedAttr", SuppressAbilitiesIfActedAttr);

/**
 * Adds the names to move-attr's interface for the type checker; each key matches a name registered
 * above.
 */
declare module "../../move-attr" {
  interface MoveAttrClasses {
    AbilityChangeAttr: typeof AbilityChangeAttr;
    fanzhuan: typeof fanzhuan;
    AbilityCopyAttr: typeof AbilityCopyAttr;
    AbilityGiveAttr: typeof AbilityGiveAttr;
    SwitchAbilitiesAttr: typeof SwitchAbilitiesAttr;
    SuppressAbilitiesAttr: typeof SuppressAbilitiesAttr;
    SuppressAbilitiesIfActedAttr: typeof SuppressAbilitiesIfActedAttr;
  }
}
