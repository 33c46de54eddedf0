/*
 * Plays out a move whose strikes either hit with a power of 40, 80 or 120 or feed the target.
 * Settling draws the outcome and keeps it on the use; power, category and healing then all read
 * that one value, so they can't disagree. Settling has to come first, since before it the power is
 * only an average and nothing counts as food.
 */
import { MoveCategory } from "../../../core/enums/move";
import { toDamageValue } from "../../../core/numbers";
import { randSeedInt } from "../../../core/random";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { queueHeal } from "../../effects";
import { type Aim, type Effect, moveAttrs, MoveEffectAttr, type Question } from "../../move-attr";
import { getSettled } from "../../move-use";
import { VariableMoveCategoryAttr } from "./category";
import { PowerByRuleAttr } from "./power-basics";

// Each strike opens a parcel: it holds a bang of one of three sizes, or food for the target.

const FOOD = 0;
/** For whoever only weighs the move, food counted as nothing. */
const USUAL_POWER = 52;

export class PresentPowerAttr extends PowerByRuleAttr {
  /** Only the first may hold food. */
  override settle({ use }: Effect): void {
    const roll = randSeedInt(use.isFirstStrike ? 100 : 80);
    // On a first strike 0 to 40 gives 40, 41 to 70 gives 80, 71 to 80 gives 120 and 81 to 99 gives
    // food. Later strikes draw at most 79, so they never reach the food range.
    use.settled = roll > 80 ? FOOD : roll <= 40 ? 40 : roll <= 70 ? 80 : 120;
  }

  override getPower(aim: Aim): number {
    // Settled food is 0 and must stay 0, which is why only a missing value falls back. The
    // fallback is roughly 0.4 × 40 + 0.3 × 80 + 0.1 × 120 = 52.
    return getSettled(aim) ?? USUAL_POWER;
  }
}

/** Food does no harm. */
export class ParcelCategoryAttr extends VariableMoveCategoryAttr {
  override answer(question: Question<MoveCategory>): void {
    if (getSettled(question) === FOOD) {
      question.value = MoveCategory.STATUS;
    }
  }
}

export class ParcelFoodAttr extends MoveEffectAttr {
  override canApply({ use }: Effect): boolean {
    // An unsettled use is not food, as the strict comparison tells undefined from 0.
    return use.settled === FOOD;
  }

  override apply({ use, target }: Effect): void {
    use.stop();
    const message = t("moveTriggers:regainedHealth", { critterName: getCritterNameWithAffix(target) });
    // A quarter of the target's maximum HP: 200 gives 50.
    queueHeal(target, toDamageValue(target.getMaxHp() / 4), message);
  }
}

moveAttrs.register("PresentPowerAttr", PresentPowerAttr);
moveAttrs.register("ParcelCategoryAttr", ParcelCategoryAttr);
moveAttrs.register("ParcelFoodAttr", ParcelFoodAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    PresentPowerAttr: typeof PresentPowerAttr;
    ParcelCategoryAttr: typeof ParcelCategoryAttr;
    ParcelFoodAttr: typeof ParcelFoodAttr;
  }
}
