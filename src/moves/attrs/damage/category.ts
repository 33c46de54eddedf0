/*
 * Settles whether a move counts as physical, special or status by comparing stats, sides or
 * expected damage. An answer either overwrites the question's value or leaves the category that
 * was already there. Only the last class involves chance: its settle stores a roll with the use,
 * and answer reads it back, so asking repeatedly during one use doesn't roll anew.
 */
import { Stat } from "../../../core/enums/creature";
import { MoveCategory } from "../../../core/enums/move";
import type { EffectiveStat } from "../../../core/rules/stats";
import { type Aim, type Effect, MoveAttr, moveAttrs, type Question } from "../../move-attr";
import { getSettled } from "../../move-use";

/** Decides for each use whether the move is physical, special or a status move. */
export class VariableMoveCategoryAttr extends MoveAttr {}

/** Strikes with the user's stronger side. */
export class PhotonGeyserCategoryAttr extends VariableMoveCategoryAttr {
  override answer(question: Question<MoveCategory>): void {
    const { user, target, move } = question;
    // Physical needs a real lead: at 120 against 120 the move is special.
    const isPhysical =
      user.getEffectiveStat(Stat.ATK, target, { move }) > user.getEffectiveStat(Stat.SPATK, target, { move });
    question.value = isPhysical ? MoveCategory.PHYSICAL : MoveCategory.SPECIAL;
  }
}

/** Strikes physically for a Lucara user whose attack is the stronger side. */
export class LucaraMoveCategoryAttr extends VariableMoveCategoryAttr {
  override answer(question: Question<MoveCategory>): void {
    const { user, target, move } = question;
    // Both sides' abilities are left out, so only the stats without them decide.
    const bare = (stat: EffectiveStat) =>
      user.getEffectiveStat(stat, target, { move, ignoreAbility: true, ignoreOppAbility: true });
    // On a tie, or for a user that isn't Lucaralized, the category stays as it was.
    if (user.isLucaralized && bare(Stat.ATK) > bare(Stat.SPATK)) {
      question.value = MoveCategory.PHYSICAL;
    }
  }
}

/** Does an ally no harm. */
export class StatusCategoryOnAllyAttr extends VariableMoveCategoryAttr {
  override answer(question: Question<MoveCategory>): void {
    if (question.user.getAllies().includes(question.target)) {
      question.value = MoveCategory.STATUS;
    }
  }
}

/** Strikes in the way that hurts the target more. */
export class ShellSideArmCategoryAttr extends VariableMoveCategoryAttr {
  /**
   * Rolls 0 or 1, and only on a tie; any lead decides without chance.
   */
  override settle(strike: Effect): void {
    if (this.#getPhysicalLead(strike) === 0) {
      strike.use.settled = strike.user.randSeedInt(2);
    }
  }

  override answer(question: Question<MoveCategory>): void {
    const lead = this.#getPhysicalLead(question);
    // On a tie, a roll of 0 means physical and 1 leaves the category alone. With no roll stored,
    // as when the move is only being weighed, a tie also counts as physical.
    if (lead > 0 || (lead === 0 && !getSettled(question))) {
      question.value = MoveCategory.PHYSICAL;
    }
  }

  /**
   * Works out the base damage both ways, without the abilities of either side or their allies. 48
   * physical against 40 special gives 8, a negative result favours special, and 0 is a tie.
   */
  #getPhysicalLead({ user, target, move }: Aim): number {
    const damageAs = (kind: MoveCategory) =>
      target.getBaseDamage(user, move, kind, {
        ignoreAbility: true,
        ignoreSourceAbility: true,
        ignoreSourceAllyAbility: true,
        ignoreAllyAbility: true,
      });
    return damageAs(MoveCategory.PHYSICAL) - damageAs(MoveCategory.SPECIAL);
  }
}

moveAttrs.register("VariableMoveCategoryAttr", VariableMoveCategoryAttr);
moveAttrs.register("PhotonGeyserCategoryAttr", PhotonGeyserCategoryAttr);
moveAttrs.register("LucaraMoveCategoryAttr", LucaraMoveCategoryAttr);
moveAttrs.register("StatusCategoryOnAllyAttr", StatusCategoryOnAllyAttr);
moveAttrs.register("ShellSideArmCategoryAttr", ShellSideArmCategoryAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    VariableMoveCategoryAttr: typeof VariableMoveCategoryAttr;
    PhotonGeyserCategoryAttr: typeof PhotonGeyserCategoryAttr;
    LucaraMoveCategoryAttr: typeof LucaraMoveCategoryAttr;
    StatusCategoryOnAllyAttr: typeof StatusCategoryOnAllyAttr;
    ShellSideArmCategoryAttr: typeof ShellSideArmCategoryAttr;
  }
}
