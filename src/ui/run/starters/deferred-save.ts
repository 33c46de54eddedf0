import type Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";

const QUIET_MS = 2000;

/**
 * Saves the progress once a row of changes has ended. Moves and passives are kept nowhere else, and the next start
 * replaces the stored preferences with the copy in that save.
 */
export class DeferredSave {
  #timer?: Phaser.Time.TimerEvent;

  request(): void {
    this.cancel();
    this.#timer = globalScene.time.delayedCall(fixedInt(QUIET_MS), () => this.flush());
  }

  /** Saves now, if a save is due. */
  flush(): void {
    if (this.#timer) {
      this.cancel();
      void globalScene.gameData.saveSystem();
    }
  }

  cancel(): void {
    this.#timer?.remove();
    this.#timer = undefined;
  }
}
