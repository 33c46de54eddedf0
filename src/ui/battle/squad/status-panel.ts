import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import { addZone } from "../pointing";
import { closeSquadStatusPanel, scrollSquadStatusPanel, settleSquadStatusUnit, type SquadSide } from "./squad-view";
import { hudText, reportOn } from "./unit-texts";
import { addSquadWindow, label, onPress } from "./widgets";

const MOST_LINES = 15;
const FOOT = 168;

/** Covers the battle with all that lies on one creature. */
export class StatusPanel extends Phaser.GameObjects.Container {
  readonly #title = label(10, 7, 44);
  readonly #body = label(10, 20, 42).setWordWrapWidth(6 * 290, true);
  readonly #hint = label(93, FOOT, 30);

  constructor() {
    super(globalScene, 0, -180);
    const window = addSquadWindow(4, 4, 312, 172).setInteractive();
    this.setName("squad-status-panel").add([window, this.#title, this.#body.setLineSpacing(12), this.#hint]);
    this.#addButton(10, "previous", () => scrollSquadStatusPanel(-1));
    this.#addButton(178, "close", closeSquadStatusPanel);
    this.#addButton(258, "next", () => scrollSquadStatusPanel(1));
  }

  render(side: SquadSide): void {
    const field: Critter[] = side === "player" ? globalScene.getPlayerField() : globalScene.getEnemyField();
    const units = field.filter((critter) => !critter.isFainted() && (side === "player" || critter.isOnField()));
    const index = settleSquadStatusUnit(units.length);
    const unit = units[index];
    const title = hudText(`views.${side}`);
    this.#title.setText(title);
    this.#body.setText(unit ? reportOn(unit).slice(0, MOST_LINES) : hudText("panel.nobody"));
    this.#hint.setText(hudText("panel.hint", { title, place: unit ? index + 1 : 0, units: units.length }));
  }

  #addButton(x: number, key: string, action: () => void): void {
    const text = label(x, FOOT, 30, TextStyle.WINDOW, hudText(`panel.${key}`)).setAlpha(0.75);
    // Letters alone are too small for a finger.
    const zone = addZone(x - 6, FOOT - 6, text.displayWidth + 12, 14)
      .on("pointerover", () => text.setAlpha(1))
      .on("pointerout", () => text.setAlpha(0.75));
    this.add([text, onPress(zone, action)]);
  }
}
