import Phaser from "phaser";
import { TextStyle } from "../core/enums/text-style";
import { formatText } from "../core/format";
import { globalScene } from "../core/global-scene";
import { i18n, t } from "../core/text/i18n";
import { addTextObject } from "./text/text";

const HIDDEN_X = -150;
const WIDTH = 230;
const HEIGHT = 100;

/** Names the music, beside the menu. */
export class BgmBar extends Phaser.GameObjects.Container {
  #background!: Phaser.GameObjects.NineSlice;
  #text!: Phaser.GameObjects.Text;

  constructor() {
    super(globalScene, HIDDEN_X, 0);
  }

  setup(): void {
    this.#background = globalScene.add
      .nineslice(-5, -5, "bgm_bar", undefined, WIDTH, HEIGHT, 0, 0, 10, 10)
      .setOrigin(0);
    this.#text = addTextObject(5, 5, "", TextStyle.BGM_BAR, { wordWrap: { width: 650, useAdvancedWrap: true } });
    this.add([this.#background, this.#text]).setVisible(false);
    if (globalScene.bgm) {
      this.setBgmToBgmBar(globalScene.bgm.key);
    }
  }

  setBgmToBgmBar(musicKey: string): void {
    this.#text.setText(`${t("bgmName:music")}${this.getRealBgmName(musicKey)}`);
    this.#text.setWordWrapWidth(WIDTH * 4);
    this.#background.setSize(
      Math.min(this.#text.displayWidth + 23, WIDTH),
      Math.min(this.#text.displayHeight + 20, HEIGHT),
    );
    this.y = 0;
  }

  getRealBgmName(musicKey: string): string {
    const key = `bgmName:${musicKey}`;
    return i18n.exists(key) ? t(key) : t("bgmName:missing_entries", { name: formatText(musicKey) });
  }

  toggleBgmBar(isShown: boolean): void {
    if (!this.#text.text || !globalScene.showBgmBar) {
      this.setVisible(false);
      return;
    }
    globalScene.tweens.add({
      targets: this,
      x: isShown ? 0 : HIDDEN_X,
      duration: 500,
      ease: "Sine.easeInOut",
      onComplete: () => this.setVisible(true),
    });
  }
}
