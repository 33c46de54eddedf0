/*
 * Changes which stats an attack is reckoned with. Most classes here answer a question by
 * overwriting its value with another stat of the user or the target, whatever stood there before.
 * The empty base classes give each kind of question a common parent. The last effect works
 * differently: it moves raised stat stages from the target to the user, and so acts through
 * canApply and apply instead of an answer.
 */
import { queueStatChange } from "../../../abilities/effects";
import { Stat } from "../../../core/enums/creature";
import { BATTLE_STATS } from "../../../core/rules/stats";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { say } from "../../effects";
import { type Effect, MoveAttr, moveAttrs, type Question } from "../../move-attr";

/** Attacks with another stat. */
export class VariableAtkAttr extends MoveAttr {}

/** Turns the target's own strength against it. */
export class TargetAtkUserAtkAttr extends VariableAtkAttr {
  override answer(question: Question<number>): void {
    const { target } = question;
    // The target is passed as its own opponent, so its attack isn't measured against the user.
    question.value = target.getEffectiveStat(Stat.ATK, target);
  }
}

/** Attacks with the user's defence. */
export class DefAtkAttr extends VariableAtkAttr {
  override answer(question: Question<number>): void {
    question.value = question.user.getEffectiveStat(Stat.DEF, question.target);
  }
}

/** Attacks with the user's special defence. */
export class SpDefAtkAttr extends VariableAtkAttr {
  override answer(question: Question<number>): void {
    question.value = question.user.getEffectiveStat(Stat.SPDEF, question.target);
  }
}

/** Meets another stat of the target. */
export class VariableDefAttr extends MoveAttr {}

/** Meets the target's defence, also as a special move. */
export class DefDefAttr extends VariableDefAttr {
  override answer(question: Question<number>): void {
    // Seen from the target, the user is the opponent, hence the reversed roles compared with the
    // attack stats above.
    question.value = question.target.getEffectiveStat(Stat.DEF, question.user);
  }
}

/** Doesn't care for the target's stat changes. */
export class IgnoreOpponentStatStagesAttr extends MoveAttr {
  override answer(question: Question<boolean>): void {
    question.value = true;
  }
}

/** Touches stat stages right before the damage is worked out. */
export class StatChangeBeforeDmgCalcAttr extends MoveAttr {}

/** Steals what the target has raised, as far as the user can go. */
export class SpectralThiefAttr extends StatChangeBeforeDmgCalcAttr {
  /**
   * A target that the move has no effect on keeps its stages.
   */
  override canApply({ user, target, move }: Effect): boolean {
    return target.getMoveEffectiveness(user, move) !== 0;
  }

  override apply({ user, target }: Effect): void {
    for (const stat of BATTLE_STATS) {
      const stage = target.getStatStage(stat);
      // Lowered and unchanged stats are passed over, so the user never takes on a drop.
      if (stage > 0) {
        // A stage can't go above 6, so the user takes only what it has room for. If the target
        // stands at 3 and the user at 5, one stage is stolen and the target keeps 2. A user at -1
        // has room for 7 and takes all 3.
        const stolen = Math.min(stage, 6 - user.getStatStage(stat));
        queueStatChange(user, [stat], stolen, this.selfTarget);
        // The target's stage is set at once, while the user's gain goes through queueStatChange.
        // Only the stolen part is taken off, so what the user had no room for stays with the
        // target.
        target.setStatStage(stat, stage - stolen);
      }
    }
    void target.updateInfo();
    void user.updateInfo();
    say("moveTriggers:stealPositiveStats", {
      critterName: getCritterNameWithAffix(user),
      targetName: getCritterNameWithAffix(target),
    });
  }
}

moveAttrs.register("VariableAtkAttr", VariableAtkAttr);
moveAttrs.register("TargetAtkUserAtkAttr", TargetAtkUserAtkAttr);
moveAttrs.register("DefAtkAttr", DefAtkAttr);
moveAttrs.register("SpDefAtkAttr", SpDefAtkAttr);
moveAttrs.register("VariableDefAttr", VariableDefAttr);
moveAttrs.register("DefDefAttr", DefDefAttr);
moveAttrs.register("IgnoreOpponentStatStagesAttr", IgnoreOpponentStatStagesAttr);
moveAttrs.register("StatChangeBeforeDmgCalcAttr", StatChangeBeforeDmgCalcAttr);
moveAttrs.register("SpectralThiefAttr", SpectralThiefAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    VariableAtkAttr: typeof VariableAtkAttr;
    TargetAtkUserAtkAttr: typeof TargetAtkUserAtkAttr;
    DefAtkAttr: typeof DefAtkAttr;
    SpDefAtkAttr: typeof SpDefAtkAttr;
    VariableDefAttr: typeof VariableDefAttr;
    DefDefAttr: typeof DefDefAttr;
    IgnoreOpponentStatStagesAttr: typeof IgnoreOpponentStatStagesAttr;
    StatChangeBeforeDmgCalcAttr: typeof StatChangeBeforeDmgCalcAttr;
    SpectralThiefAttr: typeof SpectralThiefAttr;
  }
}
