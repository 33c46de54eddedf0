import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { SettingKeyboard } from "../../../core/enums/setting-keys";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { addZone } from "../../battle/pointing";
import { KeyIcon } from "../../settings/key-icon";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { getPanelTextSizes } from "./panel-texts";

const ROW_HEIGHT = 7.5;
const ROWS = 3;
const COLUMN_WIDTH = 50;

/** `touchKey` is the letter on the button that a touch screen shows for it. */
type Hint = [button: Button, binding: string, touchKey: string, text: string];

// oxfmt-ignore
const CYCLE_HINTS: Hint[] = [
  [Button.CYCLE_SHINY,   SettingKeyboard.Button_Cycle_Shiny,   "R", "cycleShiny"],
  [Button.CYCLE_FORM,    SettingKeyboard.Button_Cycle_Form,    "F", "cycleForm"],
  [Button.CYCLE_GENDER,  SettingKeyboard.Button_Cycle_Gender,  "G", "cycleGender"],
  [Button.CYCLE_ABILITY, SettingKeyboard.Button_Cycle_Ability, "E", "cycleAbility"],
  [Button.CYCLE_NATURE,  SettingKeyboard.Button_Cycle_Nature,  "N", "cycleNature"],
  [Button.CYCLE_LUCARA,  SettingKeyboard.Button_Cycle_Lucara,  "V", "cycleLucara"],
];
const FILTER_HINT: Hint = [Button.STATS, SettingKeyboard.Button_Stats, "C", "goFilter"];

/** A key and what it does. A tap on it is as good as the key. */
class KeyHint extends Phaser.GameObjects.Container {
  readonly button: Button;
  readonly #icon: KeyIcon;
  readonly #touchKey: string;

  constructor([button, binding, touchKey, text]: Hint, style: TextStyle, onPress: (button: Button) => void) {
    super(globalScene);
    this.button = button;
    this.#touchKey = touchKey;
    this.#icon = new KeyIcon(0, ROW_HEIGHT / 2, binding).setScale(0.45);
    const fontSize = getPanelTextSizes().hint;
    const label = addTextObject(9, ROW_HEIGHT / 2, t(`starterSelectUiHandler:${text}`), style, { fontSize });
    const zone = addZone(0, 0, 9 + label.displayWidth, ROW_HEIGHT).on("pointerdown", () => onPress(button));
    this.add([this.#icon, squeezeToFit(label.setOrigin(0, 0.45), COLUMN_WIDTH - 10), zone]);
  }

  showAt(x: number, y: number): void {
    this.setPosition(x, y).setVisible(true);
    if (globalScene.inputMethod === "touch") {
      this.#icon.setTexture("keyboard", `${this.#touchKey}.png`).setAlpha(1);
    } else {
      this.#icon.refresh();
    }
  }
}

/** The keys that change something about the selected species, and the one that leads to the filters. */
export class KeyHints extends Phaser.GameObjects.Container {
  readonly cycles: KeyHint[];
  readonly #filter: KeyHint;

  constructor(onPress: (button: Button) => void) {
    super(globalScene);
    this.cycles = CYCLE_HINTS.map((hint) => new KeyHint(hint, TextStyle.SUMMARY_ALT, onPress));
    this.#filter = new KeyHint(FILTER_HINT, TextStyle.SUMMARY, onPress);
    this.add([...this.cycles, this.#filter]);
  }

  draw(works: (button: Button) => boolean): void {
    this.each((hint: KeyHint) => hint.setVisible(false));
    this.cycles
      .filter(({ button }) => works(button))
      .forEach((hint, i) => hint.showAt(6 + COLUMN_WIDTH * Math.floor(i / ROWS), 154.5 + ROW_HEIGHT * (i % ROWS)));
    if (works(Button.STATS)) {
      this.#filter.showAt(74, 8.5);
    }
  }
}
