import { Button } from "../core/enums/button";
import { globalScene } from "../core/global-scene";
import { UiHandler } from "./ui-handler";

/** A screen that can wait for the action button, for a prompt or a tutorial. */
export abstract class AwaitableUiHandler<Request = void> extends UiHandler<Request> {
  /** Presses go to whatever waits, not to the screen. */
  tutorialActive = false;
  protected awaitingActionInput = false;
  protected onActionInput: (() => void) | null = null;
  tutorialOverlay: Phaser.GameObjects.Rectangle | null = null;

  /** All that the screen wants now is a press to go on. */
  get isWaitingForAction(): boolean {
    return this.tutorialActive;
  }

  processTutorialInput(button: Button): boolean {
    return (button === Button.ACTION || button === Button.CANCEL) && this.answerWait();
  }

  /** Plays the sound, ends the wait and goes on; what goes on may start the next wait. */
  protected answerWait(): boolean {
    const callback = this.onActionInput;
    if (!callback) {
      return false;
    }
    this.getUi().playSelect();
    this.onActionInput = null;
    this.awaitingActionInput = false;
    callback();
    return true;
  }

  initTutorialOverlay(container?: Phaser.GameObjects.Container): void {
    this.tutorialOverlay ??= globalScene.add
      .rectangle(-1, -1, 320, 180, 0x070707)
      .setName("tutorial-overlay")
      .setOrigin(0)
      .setAlpha(0);
    container?.add(this.tutorialOverlay);
  }
}
