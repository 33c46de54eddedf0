import { tell } from "../../battle/moments";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { phases } from "../../core/phase";
import { CritterHeldItemModifier, type HolderUse } from "../held-item";
import { sayOfItem, textOfItem } from "../messages";
import { modifierClasses } from "../modifier";
import { ToolModifier } from "../tool";

/** May leave its holder 1 HP, and is never used up. */
export class SurviveDamageModifier extends CritterHeldItemModifier {
  override apply({ critter }: HolderUse): boolean {
    if (critter.randSeedInt(10) >= this.getStackCount()) {
      return false;
    }
    sayOfItem("surviveDamageApply", critter, this);
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 5;
  }
}
modifierClasses.register("SurviveDamageModifier", SurviveDamageModifier);

/** Leaves its holder 1 HP if a single blow was too much for all of them, and is gone. */
export class FocusSashModifier extends ToolModifier {
  override readonly isUsedUp = true;

  override apply({ critter }: HolderUse): boolean {
    if (!critter.isFullHp() || !critter.loseHeldItem(this)) {
      return false;
    }
    globalScene.updateModifierBar(critter.isPlayer());
    sayOfItem("surviveDamageApply", critter, this);
    return true;
  }
}
modifierClasses.register("FocusSashModifier", FocusSashModifier);

/** Brings its holder back as it falls. Whoever lets it act takes it away. */
export class CritterInstantReviveModifier extends CritterHeldItemModifier {
  override readonly isUsedUp = true;

  override apply({ critter }: HolderUse): boolean {
    const amount = toDamageValue(critter.getMaxHp() / 2);
    const message = textOfItem("critterInstantReviveApply", critter, this);
    globalScene.unshiftPhase(
      phases.create("CritterHealPhase", critter.getBattlerIndex(), amount, { message, revive: true }),
    );
    critter.resetStatus({ reloadAssets: true });
    for (const ally of critter.getAlliedField()) {
      tell("alliesGathered", { critter: ally });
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
