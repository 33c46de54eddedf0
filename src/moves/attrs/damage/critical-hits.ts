/*
 * Answers two questions about critical hits: one class adds 1 to the number it finds, so several
 * sources add up, and the other simply says yes. Their benefit scores are flat, whoever the user
 * and target are.
 */
import { MoveAttr, moveAttrs, type Question } from "../../move-attr";

/** Lands critical hits more often. */
export class HighCritAttr extends MoveAttr {
  override answer(question: Question<number>): void {
    question.value++;
  }

  override getUserBenefitScore(): number {
    return 3;
  }
}

/** Always lands a critical hit. */
export class CritOnlyAttr extends MoveAttr {
  override answer(question: Question<boolean>): void {
    question.value = true;
  }

  override getUserBenefitScore(): number {
    return 5;
  }
}

moveAttrs.register("HighCritAttr", HighCritAttr);
moveAttrs.register("CritOnlyAttr", CritOnlyAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    HighCritAttr: typeof HighCritAttr;
    CritOnlyAttr: typeof CritOnlyAttr;
  }
}
