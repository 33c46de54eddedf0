import Phaser from "phaser";
import { TextStyle } from "../../../../core/enums/text-style";
import { globalScene } from "../../../../core/global-scene";
import { getShortenedStatKey } from "../../../../core/rules/stats";
import { i18n, t } from "../../../../core/text/i18n";
import { labelled } from "../../../../core/text/labelled";
import { ScrollingText } from "../../../text/scrolling-text";
import { addTextObject } from "../../../text/text";
import { addWindow } from "../../../window";
import { say } from "../catches";

const BORDER = 8;
const VISIBLE_LINES = 3;
const LINE_HEIGHT = 12;

/** A description in a window that grows upwards with it, and scrolls what does not fit. */
export class BestiaryInfoOverlay extends Phaser.GameObjects.Container {
  readonly #window: Phaser.GameObjects.NineSlice;
  readonly #scrolling: ScrollingText;
  #bottom = 0;

  constructor(x: number, width = 160) {
    super(globalScene, x);
    this.#window = addWindow(0, 0, width, 48);
    const text = addTextObject(BORDER, 6, "", TextStyle.BATTLE_INFO, {
      wordWrap: { width: (width - 12) * 6 },
      lineSpacing: i18n.resolvedLanguage === "ja" ? 25 : 5,
    });
    this.#scrolling = new ScrollingText(text, VISIBLE_LINES);
    this.add([this.#window, text]).setVisible(false);
  }

  show(description: string): boolean {
    if (!globalScene.enableMoveInfo) {
      return false;
    }
    this.#scrolling.show(description);
    const lines = Phaser.Math.Clamp(this.#scrolling.text.getWrappedText().length, 1, VISIBLE_LINES);
    this.#window.height = (lines + 1) * LINE_HEIGHT;
    this.standOn(this.#bottom);
    this.setVisible(true);
    return true;
  }

  standOn(bottom: number): void {
    this.#bottom = bottom;
    this.setY(bottom - this.#window.height);
  }

  clear(): void {
    this.setVisible(false);
    this.#scrolling.stop();
  }
}

const ROW_HEIGHT = 15;
const POINTS_PER_UNIT = 2;

/** The six base stats as bars that grow to the left, with what constellations add to them. */
export class BaseStatsOverlay extends Phaser.GameObjects.Container {
  readonly #right: number;
  readonly #content = globalScene.add.container(0, 0);

  constructor(x: number, y: number, width: number, height: number) {
    super(globalScene, x, y);
    this.#right = width - BORDER;
    this.add([addWindow(0, 0, width, height), this.#content.setY((height - 120) / 2)]).setVisible(false);
  }

  show(baseStats: number[], total: number, bonuses: number[] = []): void {
    const rows = baseStats.flatMap((value, stat) => {
      const bonus = Math.max(Math.floor(bonuses[stat] ?? 0), 0);
      const y = 6 + ROW_HEIGHT * stat;
      const end = this.#right - bonus / POINTS_PER_UNIT;
      const bar = (right: number, top: number, points: number, color: number): Phaser.GameObjects.Rectangle =>
        globalScene.add.rectangle(right, top, points / POINTS_PER_UNIT, 5, color).setOrigin(1, 0);
      const label = labelled(t(getShortenedStatKey(stat)), bonus > 0 ? `${value} +${bonus}` : value);
      return [
        bar(end + 1, y + 5, value, 0x006860),
        bar(end, y + 4, value, 0x66aa99),
        ...(bonus > 0 ? [bar(this.#right, y + 4, bonus, 0xd8c25a)] : []),
        addTextObject(BORDER, y, label, TextStyle.BATTLE_INFO),
      ];
    });
    const sum = addTextObject(BORDER, 98, labelled(say("baseTotal"), total), TextStyle.MONEY_WINDOW);
    this.#content.removeAll(true).add([...rows, sum]);
    this.setVisible(true);
  }

  clear(): void {
    this.setVisible(false);
  }
}
