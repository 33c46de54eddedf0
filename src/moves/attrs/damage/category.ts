import { getUse } from "../../move-use";
import { Stat } from "../../../core/enums/creature";
import { MoveCategory } from "../../../core/enums/move";
import type { NumberHolder } from "../../../core/holders";
import type { EffectiveStat } from "../../../core/rules/stats";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { MoveAttr, moveAttrs } from "../../move-attr";

/** Decides for each use whether the move is physical, special or a status move. */
export class VariableMoveCategoryAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, _args: any[]): boolean {
    return false;
  }
}

/** Strikes with the user's stronger side. */
export class PhotonGeyserCategoryAttr extends VariableMoveCategoryAttr {
  override apply(user: Critter, target: Critter, move: Move, [category]: [NumberHolder]): boolean {
    const isPhysical = user.getEffectiveStat(Stat.ATK, target, move) > user.getEffectiveStat(Stat.SPATK, target, move);
    category.value = isPhysical ? MoveCategory.PHYSICAL : MoveCategory.SPECIAL;
    return true;
  }
}

/** Strikes physically for a Lucara user whose attack is the stronger side. */
export class LucaraMoveCategoryAttr extends VariableMoveCategoryAttr {
  override apply(user: Critter, target: Critter, move: Move, [category]: [NumberHolder]): boolean {
    const bare = (stat: EffectiveStat) => user.getEffectiveStat(stat, target, move, true, true);
    if (!user.isLucaralized || bare(Stat.ATK) <= bare(Stat.SPATK)) {
      return false;
    }
    category.value = MoveCategory.PHYSICAL;
    return true;
  }
}

/** Does an ally no harm. */
export class StatusCategoryOnAllyAttr extends VariableMoveCategoryAttr {
  override apply(user: Critter, target: Critter, _move: Move, [category]: [NumberHolder]): boolean {
    if (!user.getAllies().includes(target)) {
      return false;
    }
    category.value = MoveCategory.STATUS;
    return true;
  }
}

/** Strikes in the way that hurts the target more. */
export class ShellSideArmCategoryAttr extends VariableMoveCategoryAttr {
  override apply(user: Critter, target: Critter, move: Move, [category]: [NumberHolder]): boolean {
    const damageAs = (kind: MoveCategory) => target.getBaseDamage(user, move, kind, true, true, true, true);
    const physical = damageAs(MoveCategory.PHYSICAL);
    const special = damageAs(MoveCategory.SPECIAL);
    if (physical < special || (physical === special && getUse(user) && user.randSeedInt(2) !== 0)) {
      return false;
    }
    category.value = MoveCategory.PHYSICAL;
    return true;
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
