import { Command } from "../../core/enums/command";
import { globalScene } from "../../core/global-scene";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import { CritterHeldItemModifier, type HolderUse } from "../held-item";
import { modifierClasses } from "../modifier";

/** May let its holder act first. */
export class BypassSpeedChanceModifier extends CritterHeldItemModifier {
  override apply({ critter }: HolderUse): boolean {
    if (critter.randSeedInt(10) >= this.getStackCount()) {
      return false;
    }
    const command = globalScene.currentBattle!.turnCommands[critter.getBattlerIndex()];
    // A squad's members are asked for theirs later.
    const mayFight = globalScene.gameMode.fightsInSquads || command?.command === Command.FIGHT;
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

/** Lets its holder pass on what it has gained in battle when it is switched out. */
export class SwitchEffectTransferModifier extends CritterHeldItemModifier {
  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("SwitchEffectTransferModifier", SwitchEffectTransferModifier);

declare module "../modifier" {
  interface ModifierClasses {
    SwitchEffectTransferModifier: typeof SwitchEffectTransferModifier;
    BypassSpeedChanceModifier: typeof BypassSpeedChanceModifier;
  }
}
