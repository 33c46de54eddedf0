import Phaser from "phaser";
import { skillCooldownRemaining } from "../../../constellations/jieming/cooldowns";
import { getJiemingSkillsFor } from "../../../constellations/jieming/modules";
import { getJiemingCritter } from "../../../constellations/jieming/supporter";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { getTextColor } from "../../text/styles";
import { colorAs, colorInWindow } from "../../text/text";
import type { Area } from "../../window";
import { hudText } from "./unit-texts";
import { addSquadWindow, label, Rebuilt, write } from "./widgets";

export const SUPPORT_AREA: Area = [4, 134, 79, 11];
const MIDDLE = 139.5;
const RIGHT = 81;
const READY_COLOR = "#7fd4ff";

/** Who supports the squad, and how long each of its skills has yet to cool. */
export class SupportSlot extends Phaser.GameObjects.Container {
  readonly #icon = new Rebuilt();
  readonly #name = label(0, MIDDLE, 33).setOrigin(0, 0.5);
  readonly #cooldowns = label(RIGHT, MIDDLE, 33).setOrigin(1, 0.5);
  readonly #cursor = globalScene.add.image(5, MIDDLE, "cursor").setScale(0.45);

  constructor() {
    super(globalScene, 0, 0);
    this.add([addSquadWindow(...SUPPORT_AREA), this.#icon, this.#name, this.#cooldowns, this.#cursor]);
  }

  render(hasCursor: boolean): void {
    const supporter = getJiemingCritter();
    this.#cursor.setVisible(hasCursor);
    this.#icon.show(supporter, () =>
      supporter ? globalScene.addCritterIcon(supporter, 13, 132.5, { originY: 0 }).setScale(0.4) : [],
    );
    colorInWindow(colorAs(this.#name, supporter ? TextStyle.WINDOW : TextStyle.SUMMARY_GRAY));
    this.#cooldowns.setVisible(!!supporter);
    if (!supporter) {
      write(this.#name, hudText("support.empty"), 70).setX(8.5);
      return;
    }
    const waits = getJiemingSkillsFor(supporter).map((skill) => skillCooldownRemaining(supporter, skill));
    const isReady = waits.includes(0);
    const { uiTheme } = globalScene;
    const color = isReady ? READY_COLOR : getTextColor(TextStyle.SUMMARY_GRAY, false, uiTheme);
    colorInWindow(this.#cooldowns, color, getTextColor(TextStyle.WINDOW, true, uiTheme));
    write(this.#cooldowns, `${hudText(isReady ? "support.ready" : "support.cooling")} ${waits.join("/")}`, 0);
    const room = RIGHT - 21 - this.#cooldowns.displayWidth - 1.5;
    write(this.#name, `${hudText("commands.jieming")} · ${supporter.getNameToRender()}`, room).setX(21);
  }
}
