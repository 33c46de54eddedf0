import { Command } from "../../core/enums/command";
import { globalScene } from "../../core/global-scene";
import { BATTLE_STATS } from "../../core/rules/stats";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import { CritterHeldItemModifier, type HolderUse } from "../held-item";
import { sayOfItem } from "../messages";
import { modifierClasses } from "../modifier";

/** May let its holder act first. */
export class BypassSpeedChanceModifier extends CritterHeldItemModifier {
  override apply({ critter }: HolderUse): boolean {
    if (critter.randSeedInt(10) >= this.getStackCount()) {
      return false;
    }
    const command = globalScene.currentBattle!.turnCommands[critter.getBattlerIndex()];
    // A squad's members are asked for theirs later.
    const mayFight = globalScene.gameMode.isQorva || command?.command === Command.FIGHT;
    if (mayFight && this.type.id === "QUICK_CLAW") {
      globalScene.queueMessage(
        t("modifier:bypassSpeedChanceApply", {
          critterName: getCritterNameWithAffix(critter),
          itemName: t("modifierType:ModifierType.QUICK_CLAW.name"),
        }),
      );
    }
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 3;
  }
}
modifierClasses.register("BypassSpeedChanceModifier", BypassSpeedChanceModifier);

/** Brings every lowered stat back to where it was. */
export class ResetNegativeStatStageModifier extends CritterHeldItemModifier {
  override apply({ critter }: HolderUse): boolean {
    const lowered = BATTLE_STATS.filter((stat) => critter.getStatStage(stat) < 0);
    for (const stat of lowered) {
      critter.setStatStage(stat, 0);
    }
    if (lowered.length > 0) {
      sayOfItem("resetNegativeStatStageApply", critter, this);
    }
    return lowered.length > 0;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("ResetNegativeStatStageModifier", ResetNegativeStatStageModifier);

declare module "../modifier" {
  interface ModifierClasses {
    BypassSpeedChanceModifier: typeof BypassSpeedChanceModifier;
    ResetNegativeStatStageModifier: typeof ResetNegativeStatStageModifier;
  }
}
