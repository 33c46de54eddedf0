import { queueStatChange } from "../../../abilities/effects";
import { Stat } from "../../../core/enums/creature";
import type { BooleanHolder, NumberHolder } from "../../../core/holders";
import { BATTLE_STATS } from "../../../core/rules/stats";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { say } from "../../effects";
import type { Move } from "../../move";
import { MoveAttr, moveAttrs } from "../../move-attr";

/** Attacks with another stat. */
export class VariableAtkAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, _args: any[]): boolean {
    return false;
  }
}

/** Turns the target's own strength against it. */
export class TargetAtkUserAtkAttr extends VariableAtkAttr {
  override apply(_user: Critter, target: Critter, _move: Move, [attack]: [NumberHolder]): boolean {
    attack.value = target.getEffectiveStat(Stat.ATK, target);
    return true;
  }
}

/** Attacks with the user's defence. */
export class DefAtkAttr extends VariableAtkAttr {
  override apply(user: Critter, target: Critter, _move: Move, [attack]: [NumberHolder]): boolean {
    attack.value = user.getEffectiveStat(Stat.DEF, target);
    return true;
  }
}

/** Attacks with the user's special defence. */
export class SpDefAtkAttr extends VariableAtkAttr {
  override apply(user: Critter, target: Critter, _move: Move, [attack]: [NumberHolder]): boolean {
    attack.value = user.getEffectiveStat(Stat.SPDEF, target);
    return true;
  }
}

/** Meets another stat of the target. */
export class VariableDefAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, _args: any[]): boolean {
    return false;
  }
}

/** Meets the target's defence, also as a special move. */
export class DefDefAttr extends VariableDefAttr {
  override apply(user: Critter, target: Critter, _move: Move, [defence]: [NumberHolder]): boolean {
    defence.value = target.getEffectiveStat(Stat.DEF, user);
    return true;
  }
}

/** Doesn't care for the target's stat changes. */
export class IgnoreOpponentStatStagesAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, [ignored]: [BooleanHolder]): boolean {
    ignored.value = true;
    return true;
  }
}

/** Touches stat stages right before the damage is worked out. */
export class StatChangeBeforeDmgCalcAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, _args: any[]): boolean {
    return false;
  }
}

/** Steals what the target has raised, as far as the user can go. */
export class SpectralThiefAttr extends StatChangeBeforeDmgCalcAttr {
  override apply(user: Critter, target: Critter, move: Move): boolean {
    if (target.getMoveEffectiveness(user, move) === 0) {
      return false;
    }
    for (const stat of BATTLE_STATS) {
      const stage = target.getStatStage(stat);
      if (stage > 0) {
        const stolen = Math.min(stage, 6 - user.getStatStage(stat));
        queueStatChange(user, [stat], stolen, this.selfTarget);
        target.setStatStage(stat, stage - stolen);
      }
    }
    void target.updateInfo();
    void user.updateInfo();
    say("moveTriggers:stealPositiveStats", {
      critterName: getCritterNameWithAffix(user),
      targetName: getCritterNameWithAffix(target),
    });
    return true;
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
