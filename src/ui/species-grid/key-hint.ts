import Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { SettingKeyboard } from "../../core/enums/setting-keys";
import type { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { addZone } from "../battle/pointing";
import { KeyIcon } from "../settings/key-icon";
import { squeezeToFit } from "../text/fit";
import { addTextObject } from "../text/text";
import { getPanelTextSizes } from "./panel-texts";

const HEIGHT = 7.5;
const LABEL_WIDTH = 40;
const LABEL_X = 9;

const BINDINGS: Partial<Record<Button, string>> = {
  [Button.CANCEL]: SettingKeyboard.Button_Cancel,
  [Button.STATS]: SettingKeyboard.Button_Stats,
  [Button.CYCLE_SHINY]: SettingKeyboard.Button_Cycle_Shiny,
  [Button.CYCLE_FORM]: SettingKeyboard.Button_Cycle_Form,
  [Button.CYCLE_GENDER]: SettingKeyboard.Button_Cycle_Gender,
  [Button.CYCLE_ABILITY]: SettingKeyboard.Button_Cycle_Ability,
  [Button.CYCLE_NATURE]: SettingKeyboard.Button_Cycle_Nature,
  [Button.CYCLE_LUCARA]: SettingKeyboard.Button_Cycle_Lucara,
};

/** A key and what it does. A tap on it is as good as the key. */
export class KeyHint extends Phaser.GameObjects.Container {
  readonly button: Button;
  readonly #icon: KeyIcon;
  readonly #label: Phaser.GameObjects.Text;

  /** A finger may miss it by `reach`. */
  constructor(button: Button, text: string, style: TextStyle, onPress: (button: Button) => void, reach = 0) {
    super(globalScene);
    this.button = button;
    this.#icon = new KeyIcon(0, HEIGHT / 2, BINDINGS[button]!).setScale(0.45);
    const fontSize = getPanelTextSizes().hint;
    this.#label = addTextObject(LABEL_X, HEIGHT / 2, text, style, { fontSize }).setOrigin(0, 0.45);
    const width = LABEL_X + this.#label.displayWidth;
    const zone = addZone(-reach, -reach, width + 2 * reach, HEIGHT + 2 * reach).on("pointerdown", () =>
      onPress(button),
    );
    this.add([this.#icon, squeezeToFit(this.#label, LABEL_WIDTH), zone]);
  }

  showAt(x: number, y: number): void {
    this.setPosition(x, y).setVisible(true);
    this.#icon.refresh();
    // Some keys are wider than a letter's.
    this.#label.setX(Math.max(LABEL_X, this.#icon.displayWidth + 1.5));
  }
}
