import { tell } from "../../abilities/apply";
import { phases } from "../../battle/phase";
import { globalScene } from "../../core/global-scene";
import type { BooleanHolder } from "../../core/holders";
import { toDamageValue } from "../../core/numbers";
import type { Critter } from "../../field/critter";
import { CritterHeldItemModifier } from "../held-item";
import { sayOfItem, textOfItem } from "../messages";
import { modifierClasses } from "../modifier";

/** May leave its holder 1 HP, and is never used up. */
export class SurviveDamageModifier extends CritterHeldItemModifier {
  override apply(holder: Critter, survives: BooleanHolder): boolean {
    if (survives.value || holder.randSeedInt(10) >= this.getStackCount()) {
      return false;
    }
    survives.value = true;
    sayOfItem("surviveDamageApply", holder, this);
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 5;
  }
}
modifierClasses.register("SurviveDamageModifier", SurviveDamageModifier);

/** Leaves its holder 1 HP if a single blow was too much for all of them, and is gone. */
export class FocusSashModifier extends CritterHeldItemModifier {
  override shouldApply(holder: Critter, _survives: BooleanHolder): boolean {
    return super.shouldApply(holder) && holder.isFullHp() && !holder.isHeldItemEffectSuppressed();
  }

  override apply(holder: Critter, survives: BooleanHolder): boolean {
    if (survives.value || !holder.loseHeldItem(this)) {
      return false;
    }
    survives.value = true;
    sayOfItem("surviveDamageApply", holder, this);
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("FocusSashModifier", FocusSashModifier);

/** Brings its holder back as it falls. Whoever lets it act takes it away. */
export class CritterInstantReviveModifier extends CritterHeldItemModifier {
  override apply(holder: Critter): boolean {
    const amount = toDamageValue(holder.getMaxHp() / 2);
    const message = textOfItem("critterInstantReviveApply", holder, this);
    globalScene.unshiftPhase(
      phases.create("CritterHealPhase", holder.getBattlerIndex(), amount, message, false, false, true),
    );
    holder.resetStatus(true, false, true);
    for (const critter of holder.getAlliedField()) {
      tell(critter, "alliesGathered");
    }
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("CritterInstantReviveModifier", CritterInstantReviveModifier);

declare module "../modifier" {
  interface ModifierClasses {
    SurviveDamageModifier: typeof SurviveDamageModifier;
    FocusSashModifier: typeof FocusSashModifier;
    CritterInstantReviveModifier: typeof CritterInstantReviveModifier;
  }
}
