import Phaser from "phaser";
import { CritterType } from "../../../core/enums/creature";
import { MoveCategory } from "../../../core/enums/move";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { i18n, t } from "../../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import type { Move } from "../../../moves/move";
import type { InfoToggle } from "../hud/info-toggle";
import { ScrollingText } from "../../text/scrolling-text";
import { addTextObject } from "../../text/text";
import { addWindow } from "../../window";

export interface MoveInfoOverlayOptions {
  scale?: number;
  x?: number;
  y?: number;
  /** Before scaling. */
  width?: number;
  /** The values go above the description. */
  top?: boolean;
  /** The values stand beside the description. */
  onSide?: boolean;
  /** The values stand on the right. */
  right?: boolean;
  /** Filled, but seen only while the info button is held. */
  delayVisibility?: boolean;
  hideEffectBox?: boolean;
  hideBg?: boolean;
}

const VALUES_WIDTH = 82;
const HEIGHT = 48;
const BORDER = 8;
const VISIBLE_LINES = 3;
const LABELS = ["pp", "power", "accuracy"] as const;

/** What a move does, in words and in numbers. */
export class MoveInfoOverlay extends Phaser.GameObjects.Container implements InfoToggle {
  readonly #options: MoveInfoOverlayOptions;
  readonly #description: Phaser.GameObjects.Text;
  readonly #descriptionBox: Phaser.GameObjects.NineSlice;
  readonly #valuesBox: Phaser.GameObjects.Container;
  readonly #typeIcon: Phaser.GameObjects.Image;
  readonly #categoryIcon: Phaser.GameObjects.Image;
  readonly #values: Phaser.GameObjects.Text[];
  readonly #scrolling: ScrollingText;
  #isFilled = false;

  static getWidth(_scale: number): number {
    return 160;
  }

  static getHeight(scale: number, onSide = false): number {
    return (onSide ? HEIGHT : HEIGHT * 2) * scale;
  }

  constructor(options: MoveInfoOverlayOptions = {}) {
    const { scale = 1, x = 0, y = 0, onSide = false, right = false, top = false } = options;
    super(globalScene, x, y);
    this.#options = options;
    this.setScale(scale);
    const width = (options.width ?? MoveInfoOverlay.getWidth(scale)) / scale;
    const left = onSide && !right ? VALUES_WIDTH : 0;
    const upper = top && !onSide ? HEIGHT : 0;
    const boxWidth = width - (onSide ? VALUES_WIDTH : 0);

    this.#descriptionBox = addWindow(left, upper, boxWidth, HEIGHT).setVisible(!options.hideBg);
    this.#description = addTextObject(left + BORDER, upper + BORDER - 2, "", TextStyle.BATTLE_INFO, {
      wordWrap: { width: (boxWidth - (BORDER - 2) * 2) * 6 },
      lineSpacing: i18n.resolvedLanguage === "ja" ? 25 : 5,
    });
    this.#typeIcon = globalScene.add.image(25, 13, getLocalizedAtlasKey("types"), "unknown").setScale(0.8);
    this.#categoryIcon = globalScene.add.image(57, 13, "categories", "physical");
    const line = (x: number, i: number, text: string, origin: number): Phaser.GameObjects.Text =>
      addTextObject(x, 23 + 8 * i, text, TextStyle.MOVE_INFO_CONTENT).setOrigin(origin, 0.5);
    this.#values = LABELS.map((_, i) => line(70, i, "---", 1));
    this.#valuesBox = globalScene.add
      .container(right ? width - VALUES_WIDTH : 0, top || onSide ? 0 : HEIGHT, [
        addWindow(0, 0, VALUES_WIDTH, HEIGHT),
        this.#typeIcon,
        this.#categoryIcon,
        ...LABELS.map((key, i) => line(12, i, t(`fightUiHandler:${key}`), 0)),
        ...this.#values,
      ])
      .setVisible(!options.hideEffectBox);
    this.add([this.#descriptionBox, this.#description, this.#valuesBox]);
    this.setVisible(false);
    this.#scrolling = new ScrollingText(this.#description, VISIBLE_LINES);
  }

  show(move: Move): boolean {
    if (!globalScene.enableMoveInfo) {
      return false;
    }
    const numbers = [move.pp, move.power, move.accuracy];
    this.#values.forEach((text, i) => text.setText(numbers[i]! < 0 ? "---" : String(numbers[i])));
    this.#typeIcon.setTexture(getLocalizedAtlasKey("types"), CritterType[move.type].toLowerCase());
    this.#categoryIcon.setFrame(MoveCategory[move.category].toLowerCase());
    this.#scrolling.show(move.effect || "");
    if (!this.#options.delayVisibility) {
      this.setVisible(true);
    }
    this.#isFilled = true;
    return true;
  }

  clear(): void {
    this.setVisible(false);
    this.#isFilled = false;
    this.#scrolling.stop();
  }

  isActive(): boolean {
    return this.#isFilled;
  }

  toggleInfo(on = false): void {
    this.setVisible(on);
    globalScene.tweens.add({
      targets: this.#description,
      alpha: on ? 1 : 0,
      duration: fixedInt(125),
      ease: "Sine.easeInOut",
    });
  }
}
