import type Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { getStatKey, PERMANENT_STATS } from "../../core/rules/stats";
import { i18n, t } from "../../core/text/i18n";
import type { RichText } from "../rich-text";
import { addBBCodeTextObject, addTextObject } from "../text/text";
import { addWindow } from "../window";

const TOP = -94;

/** Six stats and a column of values, at the right edge. */
export class StatWindow {
  readonly #container: Phaser.GameObjects.Container;
  readonly #gains: Phaser.GameObjects.Text;
  readonly #values: RichText;

  constructor(parent: Phaser.GameObjects.Container) {
    const lineSpacing = i18n.resolvedLanguage === "ja" ? 25 : 5;
    const options = { maxLines: 6, lineSpacing };
    const names = addTextObject(
      247,
      TOP,
      PERMANENT_STATS.map((stat) => t(getStatKey(stat))).join("\n"),
      TextStyle.WINDOW,
      options,
    ).setOrigin(1, 0);
    const window = addWindow(320, -100, 80 + names.displayWidth, 100).setOrigin(1, 0);
    this.#gains = addTextObject(270, TOP, "+\n".repeat(6).trim(), TextStyle.WINDOW, options);
    this.#values = addBBCodeTextObject(313, TOP, "", TextStyle.WINDOW, { ...options, align: "right" }).setOrigin(1, 0);
    this.#container = globalScene.add.container(0, 0, [window, names, this.#gains, this.#values]).setVisible(false);
    parent.add(this.#container);
  }

  show(values: string[], areGains: boolean): void {
    this.#values.setText(values.join("\n"));
    this.#gains.setVisible(areGains);
    this.#container.setVisible(true);
  }

  hide(): void {
    this.#container.setVisible(false);
  }
}
