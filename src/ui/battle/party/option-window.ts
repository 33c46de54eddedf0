import { globalScene } from "../../../core/global-scene";
import { TextStyle } from "../../../core/enums/text-style";
import { addBBCodeTextObject } from "../../text/text";
import { addWindow } from "../../window";
import { addZone } from "../pointing";

const ROW = 16;
const MIN_WIDTH = 94;

/** The framed list of choices beside a member's card, at the lower right edge. */
export class OptionWindow {
  readonly container = globalScene.add.container(319, -1);
  width = MIN_WIDTH;
  #rowCount = 0;
  #content = "";
  #arrow: Phaser.GameObjects.Image | null = null;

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

  clear(): void {
    this.container.removeAll(true);
    this.#content = "";
    this.#arrow = null;
  }
}
