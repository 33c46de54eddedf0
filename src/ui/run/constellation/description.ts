import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { addZone } from "../../battle/pointing";
import { clipTo } from "../../clip";
import { ScrollBar } from "../../scroll-bar";
import { addTextObject } from "../../text/text";

export const VIEW = { x: 10, y: 142, width: 300, height: 24 };
const ROW = 6.5;
const ROWS_IN_SIGHT = 3;

/** The text of the star map's panel, which scrolls when it is too long. */
export class Description extends Phaser.GameObjects.Container {
  readonly #text = addTextObject(VIEW.x, VIEW.y, "", TextStyle.WINDOW, { fontSize: "42px" });
  readonly #bar = new ScrollBar(307, VIEW.y, 3, VIEW.height, ROWS_IN_SIGHT);
  #scroll = 0;
  #isUnderMouse = false;

  constructor() {
    super(globalScene);
    this.#text.setWordWrapWidth((VIEW.width - 4) * 6, true).setShadowOffset(1, 1);
    clipTo(this.#text, VIEW.x * 6, VIEW.y * 6, VIEW.width * 6, VIEW.height * 6);
    this.#bar.setDraggable((row) => this.#scrollTo(row * ROW));
    let grip = { id: 0, y: 0, scroll: 0 };
    const zone = addZone(VIEW.x, VIEW.y, VIEW.width - 16, VIEW.height)
      .on("pointerover", () => (this.#isUnderMouse = true))
      .on("pointerout", () => (this.#isUnderMouse = false))
      .on("pointerdown", ({ id, y }: Phaser.Input.Pointer) => (grip = { id, y, scroll: this.#scroll }))
      .on("pointermove", ({ id, wasTouch, y }: Phaser.Input.Pointer) => {
        if (grip.id === id && wasTouch) {
          this.#scrollTo(grip.scroll + Math.trunc((grip.y - y) / 6 / ROW) * ROW);
        }
      });
    this.add([this.#text, zone, this.#bar]);
    // Before the page turns the wheel into a press of up or down.
    const onWheel = (event: WheelEvent): void => {
      if (this.#isUnderMouse && this.#most > 0) {
        event.stopPropagation();
        this.scrollBy(Math.sign(event.deltaY));
      }
    };
    window.addEventListener("wheel", onWheel, true);
    this.once("destroy", () => window.removeEventListener("wheel", onWheel, true));
  }

  get #most(): number {
    return Math.max(this.#text.displayHeight - VIEW.height, 0);
  }

  write(text: string): void {
    const paragraphs = text.trim().replace(/\s*\n\s*/g, "\n");
    if (paragraphs !== this.#text.text) {
      this.#text.setText(paragraphs);
      this.#bar.setTotalRows(this.#most > 0.5 ? Math.ceil(this.#text.displayHeight / ROW) : ROWS_IN_SIGHT);
      this.#scrollTo(0);
    }
  }

  scrollBy(rows: number): void {
    this.#scrollTo(this.#scroll + rows * ROW);
  }

  #scrollTo(scroll: number): void {
    this.#scroll = Phaser.Math.Clamp(scroll, 0, this.#most);
    this.#text.setY(VIEW.y - this.#scroll);
    this.#bar.setScrollCursor(Math.round(this.#scroll / ROW));
  }
}
