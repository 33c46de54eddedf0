import { ask } from "../../../battle/moments";
import type { MovePredicate } from "../../conditions";
import { MoveAttr, moveAttrs, type Question } from "../../move-attr";

/** Knocks the target out with one hit, unless it is a boss, stands higher, or has an ability against it. */
export class OneHitKOAttr extends MoveAttr {
  override answer(question: Question<boolean>): void {
    question.value = !question.target.isBossImmune();
  }

  override getCondition(): MovePredicate {
    return (user, target, _move, witness) =>
      user.level >= target.level && !ask("blocksOneHitKo", { critter: target }, false, witness);
  }
}

moveAttrs.register("OneHitKOAttr", OneHitKOAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    OneHitKOAttr: typeof OneHitKOAttr;
  }
}
