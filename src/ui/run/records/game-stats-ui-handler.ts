import type Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { UiTheme } from "../../../core/enums/ui";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { addZone, onTap } from "../../battle/pointing";
import { registerScreen } from "../../screens";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { UiHandler } from "../../ui-handler";
import { addWindow } from "../../window";
import { gameStatsRows } from "./game-stats-rows";
import { addPage, createHeaderHints, HEADER_HEIGHT, PAGE_WIDTH, showPage } from "./page";

const LINES = 9;
const LAST_CURSOR = Math.ceil(gameStatsRows.length / 2) - LINES;
const COLUMN = { width: PAGE_WIDTH / 2, height: 154 };

/** The counts and records of a lifetime, in two columns. The cursor is the first line in sight. */
export class GameStatsUiHandler extends UiHandler {
  #container!: Phaser.GameObjects.Container;
  #hints?: Phaser.GameObjects.Container;
  #slots!: [label: Phaser.GameObjects.Text, value: Phaser.GameObjects.Text][];
  #up!: Phaser.GameObjects.Sprite;
  #down!: Phaser.GameObjects.Sprite;

  override setup(): void {
    const { width, height } = COLUMN;
    this.#slots = Array.from({ length: 2 * LINES }, (_, slot) => {
      const [x, y] = [(slot % 2) * width, 28 + 16 * Math.floor(slot / 2)];
      return [
        addTextObject(x + 8, y, "", TextStyle.STATS_LABEL),
        addTextObject(x + width - 8, y, "", TextStyle.STATS_VALUE).setOrigin(1, 0),
      ];
    });
    this.#container = addPage().add([
      addWindow(0, 0, PAGE_WIDTH, HEADER_HEIGHT),
      addTextObject(8, 4, t("gameStatsUiHandler:stats"), TextStyle.SETTINGS_LABEL),
      addWindow(0, HEADER_HEIGHT, width, height),
      addWindow(width, HEADER_HEIGHT, width, height),
      ...this.#slots.flat(),
    ]);
    this.#up = this.#addArrow(Button.UP);
    this.#down = this.#addArrow(Button.DOWN);
  }

  /** A tap anywhere in its half of the list scrolls that way. */
  #addArrow(button: Button): Phaser.GameObjects.Sprite {
    const isUp = button === Button.UP;
    const isLegacy = globalScene.uiTheme === UiTheme.LEGACY;
    const inset = isLegacy ? 7 : 3;
    const half = COLUMN.height / 2;
    const arrow = globalScene.add.sprite(
      COLUMN.width,
      HEADER_HEIGHT + (isUp ? inset : COLUMN.height - inset),
      "prompt",
    );
    const zone = addZone(0, HEADER_HEIGHT + (isUp ? 0 : half), PAGE_WIDTH, half);
    onTap(zone, UiMode.GAME_STATS, () => this.processInput(button));
    this.#container.add([arrow, zone]);
    return arrow.setFlipY(isUp).setTint(isLegacy ? 0x484848 : 0xffffff);
  }

  override show(): boolean {
    super.show();
    this.cursor = 0;
    this.#hints = createHeaderHints(UiMode.GAME_STATS);
    this.#container.add(this.#hints);
    this.#up.play("prompt");
    this.#down.play("prompt");
    this.#updateStats();
    showPage(this.#container);
    return true;
  }

  #updateStats(): void {
    this.#slots.forEach(([label, value], slot) => {
      const row = gameStatsRows[2 * this.cursor + slot];
      value.setText(row?.read(globalScene.gameData) ?? "");
      label.setText(row?.hidden && value.text === "0" ? "???" : row ? t(`gameStatsUiHandler:${row.label}`) : "");
      squeezeToFit(label, COLUMN.width - 19 - value.displayWidth);
    });
    this.#up.setVisible(this.cursor > 0);
    this.#down.setVisible(this.cursor < LAST_CURSOR);
  }

  override processInput(button: Button): boolean {
    const ui = this.getUi();
    switch (button) {
      case Button.CANCEL:
        ui.playSelect();
        void ui.revertMode();
        return true;
      case Button.UP:
        return this.cursor > 0 && ui.setCursor(this.cursor - 1);
      case Button.DOWN:
        return this.cursor < LAST_CURSOR && ui.setCursor(this.cursor + 1);
      default:
        return false;
    }
  }

  override setCursor(line: number): boolean {
    const moved = super.setCursor(line);
    this.#updateStats();
    return moved;
  }

  override clear(): void {
    super.clear();
    this.#hints?.destroy();
    this.#up.stop();
    this.#down.stop();
    this.#container.setVisible(false);
  }
}
registerScreen(UiMode.GAME_STATS, () => new GameStatsUiHandler(UiMode.GAME_STATS));
