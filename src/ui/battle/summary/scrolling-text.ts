import { fixedInt } from "../../../core/holders";
import { globalScene } from "../../../core/global-scene";

const LINE = 14.83;
const LINE_MS = 2000;

/** Shows so many lines at a time: a longer text moves up line by line, and begins again. */
export class ScrollingText {
  readonly text: Phaser.GameObjects.Text;
  readonly #visibleLines: number;
  readonly #top: number;
  #scroll: Phaser.Tweens.Tween | null = null;

  constructor(text: Phaser.GameObjects.Text, visibleLines: number) {
    this.text = text;
    this.#visibleLines = visibleLines;
    this.#top = text.y;
    text.once("destroy", () => this.#scroll?.remove());
  }

  show(content: string): void {
    this.#scroll?.remove();
    this.#scroll = null;
    this.text.setText(content).setY(this.#top);
    const hidden = Math.floor(this.text.displayHeight / LINE) - this.#visibleLines;
    if (hidden > 0) {
      this.#scroll = globalScene.tweens.add({
        targets: this.text,
        delay: fixedInt(LINE_MS),
        loop: -1,
        hold: fixedInt(LINE_MS),
        duration: fixedInt(hidden * LINE_MS),
        y: this.#top - LINE * hidden,
      });
    }
  }
}
