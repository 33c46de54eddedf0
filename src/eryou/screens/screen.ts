import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { globalScene } from "../../core/global-scene";
import { UiHandler } from "../../ui/ui-handler";
import type { EryouData } from "../save/eryou-data";
import { SCREEN_HEIGHT } from "./kit/frames";
import { followPointer } from "./kit/pointer";

/** In pixels of the canvas. */
const BACK_SWIPE = 130;

const DIRECTIONS = [Button.UP, Button.DOWN, Button.LEFT, Button.RIGHT];

export const isBackSwipe = (dx: number, dy: number): boolean => dx <= -BACK_SWIPE && -dx > 1.5 * Math.abs(dy);

/** For a screen that doesn't know what it has been opened from. */
export interface WayBack {
  onBack: () => void;
}

/** What all screens of the mode share: one container over everything, and input only while it is theirs. */
export abstract class EryouScreen<Request = void> extends UiHandler<Request> {
  protected container!: Phaser.GameObjects.Container;
  /** It is closing, or has handed over to another screen. Until it is shown again. */
  protected busy = false;
  #touch?: { id: number; x: number; y: number };

  /** Only while the screen is open. */
  protected abstract onButton(button: Button): boolean;

  /** A finger has come down and left again, so many pixels of the canvas further on. */
  protected onSwipe(_dx: number, _dy: number): void {}

  /** For `setup`. */
  protected createContainer(name: string, objects: Phaser.GameObjects.GameObject[]): void {
    // The root's origin is the bottom left corner.
    this.container = globalScene.add.container(0, -SCREEN_HEIGHT, objects).setName(name).setVisible(false);
    this.getUi().add(this.container);
    followPointer(this.container, {
      down: ({ id, x, y, wasTouch }) => (this.#touch = wasTouch && this.isOpen() ? { id, x, y } : undefined),
      up: ({ id, x, y }) => {
        const start = this.#touch;
        if (start?.id === id) {
          this.#touch = undefined;
          if (this.isOpen()) {
            this.onSwipe(x - start.x, y - start.y);
          }
        }
      },
    });
  }

  override show(request: Request): boolean {
    this.busy = false;
    this.#touch = undefined;
    this.changePage();
    this.getUi().bringToTop(this.container.setVisible(true));
    return super.show(request);
  }

  /** What was pressed for the old page must not act on the new one. */
  protected changePage(cursor = this.cursor): void {
    this.cursor = cursor;
    this.getUi().gate.turnPage();
  }

  protected get data(): EryouData {
    return globalScene.gameData.getEryouData();
  }

  isOpen(): boolean {
    return this.active && this.container.visible && !this.busy && this.getUi().getMode() === this.mode;
  }

  /** For taps, which reach a screen whether it is its turn or not. */
  protected ifOpen(act: () => unknown): void {
    if (this.isOpen()) {
      act();
    }
  }

  /** Others would undo what they did, spend more, or write a refusal over the result. */
  override repeats(button: Button): boolean {
    return DIRECTIONS.includes(button);
  }

  processInput(button: Button): boolean {
    return this.isOpen() && this.onButton(button);
  }

  /** Draws it again from the present data. */
  refresh(): void {}

  override onUncovered(): void {
    this.refresh();
  }

  /** Goes back to the screen below, and then does what `then` says. */
  protected closeOverlay(then?: () => unknown): void {
    if (!this.isOpen()) {
      return;
    }
    this.busy = true;
    this.getUi().playSelect();
    // Not at once: what else is pressed in this moment was meant for this screen.
    void Promise.resolve()
      .then(() => this.getUi().revertMode())
      .then(() => then?.());
  }

  override clear(): void {
    super.clear();
    this.#touch = undefined;
    this.container.setVisible(false);
  }

  override destroy(): void {
    this.container.destroy();
  }
}
