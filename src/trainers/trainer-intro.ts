import { globalScene } from "../core/global-scene";
import type { Trainer } from "./trainer";

const READING_MS = 1500;

/** The trainer steps forward, says his piece and sends out his first creature. */
export function giveTrainerIntro(trainer: Trainer, message: string | null, sendOut: () => void): void {
  trainer.untint(100, "Sine.easeOut");
  trainer.playAnim();
  globalScene.currentBattle!.started = true;
  globalScene.playBgm(undefined);
  void globalScene.snbTray.showSnbTray(globalScene.getPlayerParty());
  void globalScene.snbTrayEnemy.showSnbTray(globalScene.getEnemyParty());
  if (message) {
    globalScene.ui.showText(message, null, sendOut, READING_MS, true);
  } else {
    sendOut();
  }
}
