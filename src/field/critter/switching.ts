import type { SwitchType } from "../../core/enums/battle";
import { SwitchType as SwitchTypes } from "../../core/enums/battle";
import { PartyUiMode } from "../../core/enums/menus";
import { UiMode } from "../../core/enums/ui-mode";
import { hasPlace } from "../../battle/line-up";
import { phases } from "../../battle/phase";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { PlayerCritter } from "../player-critter";

/** Lets the player choose who takes the creature's place; resolves when the party screen has closed. */
export function switchOut(critter: PlayerCritter, switchType: SwitchType): Promise<void> {
  const fieldIndex = critter.getFieldIndex();
  critter.leaveField({ clearEffects: switchType === SwitchTypes.SWITCH });
  return new Promise((resolve) => {
    const onChosen = (slotIndex: number): void => {
      if (slotIndex < 6 && !hasPlace(globalScene.getPlayerParty()[slotIndex]!)) {
        const phase = phases.create("SwitchSummonPhase", switchType, fieldIndex, slotIndex);
        globalScene.prependToPhase(phase, "MoveEndPhase");
      }
      void globalScene.ui.setMode(UiMode.MESSAGE).then(resolve);
    };
    void globalScene.ui.setMode(UiMode.PARTY, {
      purpose: PartyUiMode.FAINT_SWITCH,
      fieldIndex,
      choose: onChosen,
      refuse: refuseFainted,
    });
  });
}

/** For the party screen: why a member cannot be sent out. */
export const refuseFainted = (critter: PlayerCritter): string | null =>
  critter.isFainted() ? t("partyUiHandler:noEnergy", { critterName: critter.getNameToRender() }) : null;
