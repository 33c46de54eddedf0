import Phaser from "phaser";
import type { BattleScene } from "../battle/battle-scene";
import { BattleSceneEventType } from "../core/enums/battle";
import { UiMode } from "../core/enums/ui-mode";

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

/** False for as long as the game starts and logs in by itself. */
export function isPlayerAsked({ ui }: Partial<BattleScene>): boolean {
  if (!ui || ui.getMode() === UiMode.LOADING) {
    return false;
  }
  return ui.getMode() !== UiMode.MESSAGE || ui.getMessageHandler().pendingPrompt;
}

/** Until he sees what he is asked, the line and the processor belong to the login. */
export async function untilPlayerIsAsked(scene: BattleScene): Promise<void> {
  while (!isPlayerAsked(scene)) {
    await new Promise(requestAnimationFrame);
  }
  await new Promise(requestAnimationFrame);
}

/** A machine that is never idle gets its turn all the same. */
const LONGEST_WAIT_MS = 300;

/** For one piece of work that nobody waits for. A frame goes first, and with it whatever has been pressed. */
export async function untilIdle(): Promise<void> {
  await new Promise(requestAnimationFrame);
  await new Promise((go) => window.requestIdleCallback?.(go, { timeout: LONGEST_WAIT_MS }) ?? setTimeout(go));
}
