import Phaser from "phaser";
import { BattleSceneEventType } from "../../core/enums/battle";
import { UiMode } from "../../core/enums/ui-mode";
import type { BattleScene } from "../battle-scene";

/** The line is free once the commands of the next turn are on show, or that turn goes on without them. */
export function untilPlayerThinks(scene: BattleScene): Promise<void> {
  return new Promise((resolve) => {
    const look = (): void => {
      const isBeforeOrders = ["TurnInitPhase", "CommandPhase"].includes(scene.currentPhase?.phaseName ?? "");
      if (scene.ui.getMode() === UiMode.COMMAND || !isBeforeOrders) {
        resolve();
      } else {
        lookLater();
      }
    };
    const lookLater = (): void => void scene.events.once(Phaser.Scenes.Events.POST_UPDATE, look);
    scene.eventTarget.addEventListener(BattleSceneEventType.TURN_INIT, lookLater, { once: true });
  });
}
