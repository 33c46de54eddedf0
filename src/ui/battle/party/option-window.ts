import { globalScene } from "../../../core/global-scene";
import { TextStyle } from "../../../core/enums/text-style";
import { addBBCodeTextObject, addTextObject } from "../../text/text";
import { addWindow } from "../../window";
import { addZone } from "../pointing";

const ROW = 16;
const MIN_WIDTH = 94;
const STEP_SIZE = 24;
/** The arrows stay above the box that explains them. */
const MESSAGE_TOP = -42;

/** The framed list of choices beside a member's card, at the lower right edge. */
export class OptionWindow {
  readonly container = globalScene.add.container(319, -1).setName("member-options");
  width = MIN_WIDTH;
  #rowCount = 0;
  #content = "";
  #arrow: Phaser.GameObjects.Image | null = null;
  #stepper: Phaser.GameObjects.Container | null = null;

  draw(labels: string[], offer: (zone: Phaser.GameObjects.Zone, row: number) => void): void {
    const content = labels.join("\n");
    if (content === this.#content) {
      return;
    }
    this.clear();
    this.#content = content;
    this.#rowCount = labels.length;
    const texts = labels.map((label) => addBBCodeTextObject(0, 0, label, TextStyle.WINDOW, { maxLines: 1 }));
    this.width = Math.max(MIN_WIDTH, ...texts.map((text) => text.displayWidth + 24));
    this.container.add(addWindow(0, 0, this.width, labels.length * ROW + 13).setOrigin(1));
    texts.forEach((text, row) => {
      const y = -22 - ROW * (labels.length - 1 - row);
      const zone = addZone(2 - this.width, y, this.width - 4, ROW);
      offer(zone, row);
      this.container.add([text.setPosition(15 - this.width, y), zone]);
    });
  }

  setCursor(row: number): void {
    if (!this.#arrow) {
      this.#arrow = globalScene.add.image(0, 0, "cursor").setOrigin(0);
      this.container.add(this.#arrow);
    }
    this.#arrow.setPosition(8 - this.width, -19 - ROW * (this.#rowCount - 1 - row));
  }

  /** Two arrows beside a row whose number can be changed; without `offer` there are none. */
  setStepper(row: number, offer?: (zone: Phaser.GameObjects.Zone, step: 1 | -1) => void): void {
    if (!offer) {
      this.#stepper?.setVisible(false);
      return;
    }
    if (!this.#stepper) {
      this.#stepper = globalScene.add.container(0, 0).setName("stepper");
      for (const [step, x] of [
        [-1, -2 * STEP_SIZE],
        [1, -STEP_SIZE],
      ] as const) {
        const zone = addZone(x, -STEP_SIZE / 2, STEP_SIZE, STEP_SIZE);
        offer(zone, step);
        const arrow = addTextObject(x + STEP_SIZE / 2, 0, step < 0 ? "←" : "→", TextStyle.WINDOW).setOrigin(0.5);
        this.#stepper.add([addWindow(zone.x, zone.y, STEP_SIZE, STEP_SIZE), arrow, zone]);
      }
      this.container.add(this.#stepper);
    }
    const y = Math.min(-14 - ROW * (this.#rowCount - 1 - row), MESSAGE_TOP - STEP_SIZE / 2);
    this.#stepper.setPosition(-this.width, y).setVisible(true);
  }

  clear(): void {
    this.container.removeAll(true);
    this.#content = "";
    this.#arrow = null;
    this.#stepper = null;
  }
}
