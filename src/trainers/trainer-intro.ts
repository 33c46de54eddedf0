/*
 * Runs the opening of a trainer battle in a fixed order: the speech first, then the started flag,
 * music and both trays, and the summons last.
 */
import { TrainerSlot } from "../core/enums/trainer";
import { globalScene } from "../core/global-scene";
import { speak } from "./speech";
import type { Trainer } from "./trainer";

const READING_MS = 1500;

/** The trainer steps forward, says his piece and sends out his first creatures. */
export function giveTrainerIntro(trainer: Trainer, message: string | null, sendOut: () => void): void {
  trainer.untint(100, "Sine.easeOut");
  trainer.playAnim();
  const speech = speak(trainer, trainer.getEncounterMessages(), trainer.getName(TrainerSlot.NONE, true));
  // The catch stands before the then, so a speech that fails is logged and the battle still
  // starts.
  void speech
    .catch((error: unknown) => console.error("The trainer can't speak:", error))
    .then(() => {
      globalScene.currentBattle!.started = true;
      globalScene.playBgm(undefined);
      void globalScene.snbTray.showSnbTray(globalScene.getPlayerParty());
      void globalScene.snbTrayEnemy.showSnbTray(globalScene.getEnemyParty());
      // With a message, sending out waits for the text's callback; with null or an empty text it
      // happens at once.
      if (message) {
        globalScene.ui.showText(message, { callback: sendOut, callbackDelay: READING_MS, prompt: true });
      } else {
        sendOut();
      }
    });
}
