import { MoveCategory } from "../../../core/enums/move";
import type { NumberHolder } from "../../../core/holders";
import { toDamageValue } from "../../../core/numbers";
import { randSeedInt } from "../../../core/random";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { queueHeal } from "../../effects";
import type { Move } from "../../move";
import { moveAttrs, MoveEffectAttr } from "../../move-attr";
import { getUse, type MoveUse } from "../../move-use";
import { VariableMoveCategoryAttr } from "./category";
import { PowerByRuleAttr } from "./power-basics";

// Each strike opens a parcel: it holds a bang of one of three sizes, or food for the target.

const FOOD = 0;
/** For whoever only weighs the move, food counted as nothing. */
const USUAL_POWER = 52;

/** What the present strike has opened, however often somebody looks. */
const parcels = new WeakMap<MoveUse, { strike: number; power: number }>();

function getParcel(user: Critter): number {
  const use = getUse(user);
  if (!use) {
    return USUAL_POWER;
  }
  let parcel = parcels.get(use);
  if (parcel?.strike !== use.struck) {
    parcel = { strike: use.struck, power: open(use.isFirstStrike) };
    parcels.set(use, parcel);
  }
  return parcel.power;
}

/** Only the first may hold food. */
function open(isFirst: boolean): number {
  const roll = randSeedInt(isFirst ? 100 : 80);
  return roll > 80 ? FOOD : roll <= 40 ? 40 : roll <= 70 ? 80 : 120;
}

export class PresentPowerAttr extends PowerByRuleAttr {
  override getPower(user: Critter): number {
    return getParcel(user);
  }
}

/** Food does no harm. */
export class ParcelCategoryAttr extends VariableMoveCategoryAttr {
  override apply(user: Critter, _target: Critter, _move: Move, [category]: [NumberHolder]): boolean {
    if (getParcel(user) !== FOOD) {
      return false;
    }
    category.value = MoveCategory.STATUS;
    return true;
  }
}

export class ParcelFoodAttr extends MoveEffectAttr {
  override apply(user: Critter, target: Critter, _move: Move, [use]: [MoveUse]): boolean {
    if (getParcel(user) !== FOOD) {
      return false;
    }
    use.stop();
    const message = t("moveTriggers:regainedHealth", { critterName: getCritterNameWithAffix(target) });
    queueHeal(target, toDamageValue(target.getMaxHp() / 4), message);
    return true;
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
