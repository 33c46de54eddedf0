import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";

/** Shows so many lines at a time: a longer text moves up line by line, and begins again. */
export class ScrollingText {
  readonly text: Phaser.GameObjects.Text;
  readonly #visibleLines: number;
  readonly #lineMs: number;
  readonly #pauseMs: number;
  readonly #top: number;
  #scroll: Phaser.Tweens.Tween | null = null;

  constructor(text: Phaser.GameObjects.Text, visibleLines: number, lineMs = 2000, pauseMs = lineMs) {
    this.#pauseMs = pauseMs;
    this.#lineMs = lineMs;
    this.text = text;
    this.#visibleLines = visibleLines;
    this.#top = text.y;
    text.once("destroy", () => this.stop());
  }

  show(content: string): void {
    this.stop();
    const { text } = this;
    text.setText(content).setCrop().setY(this.#top);
    const lines = text.getWrappedText(text.text).length;
    const hidden = lines - this.#visibleLines;
    if (hidden <= 0) {
      return;
    }
    // In the text's own pixels. A crop goes wherever the text goes and, unlike a mask, costs nothing to draw.
    const pitch = (text.height - (text.padding.bottom ?? 0) + text.lineSpacing) / lines;
    const moveTo = (line: number): void => {
      const offset = Math.round(line * pitch);
      text.setCrop(0, offset, text.width, pitch * this.#visibleLines).setY(this.#top - offset * text.scaleY);
    };
    moveTo(0);
    const view = { line: 0 };
    this.#scroll = globalScene.tweens.add({
      targets: view,
      line: { from: 0, to: hidden },
      delay: fixedInt(this.#pauseMs),
      duration: fixedInt(hidden * this.#lineMs),
      hold: fixedInt(this.#pauseMs),
      loop: -1,
      onLoop: () => moveTo(0),
      onUpdate: () => moveTo(view.line),
    });
  }

  stop(): void {
    this.#scroll?.remove();
    this.#scroll = null;
  }
}
