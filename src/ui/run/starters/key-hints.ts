import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { KeyHint } from "../../species-grid/key-hint";

const ROW_HEIGHT = 7.5;
const ROWS = 3;
const COLUMN_WIDTH = 50;

const CYCLE_HINTS: [Button, string][] = [
  [Button.CYCLE_SHINY, "cycleShiny"],
  [Button.CYCLE_FORM, "cycleForm"],
  [Button.CYCLE_GENDER, "cycleGender"],
  [Button.CYCLE_ABILITY, "cycleAbility"],
  [Button.CYCLE_NATURE, "cycleNature"],
  [Button.CYCLE_LUCARA, "cycleLucara"],
];

/** The keys that change something about the selected species, and those that lead to the filters and back. */
export class KeyHints extends Phaser.GameObjects.Container {
  readonly cycles: KeyHint[];
  readonly #filter: KeyHint;
  readonly #back: KeyHint;

  constructor(onPress: (button: Button) => void) {
    super(globalScene);
    const hint = (button: Button, key: string, style: TextStyle): KeyHint =>
      new KeyHint(button, t(`starterSelectUiHandler:${key}`), style, onPress);
    this.cycles = CYCLE_HINTS.map(([button, key]) => hint(button, key, TextStyle.SUMMARY_ALT));
    this.#filter = hint(Button.STATS, "goFilter", TextStyle.SUMMARY);
    this.#back = new KeyHint(Button.CANCEL, t("settings:back"), TextStyle.SUMMARY, onPress, 4);
    this.add([...this.cycles, this.#filter, this.#back]);
  }

  draw(works: (button: Button) => boolean, showsStats: boolean): void {
    this.each((hint: KeyHint) => hint.setVisible(false));
    this.cycles
      .filter(({ button }) => works(button))
      .forEach((hint, i) => hint.showAt(6 + COLUMN_WIDTH * Math.floor(i / ROWS), 154.5 + ROW_HEIGHT * (i % ROWS)));
    if (works(Button.STATS)) {
      this.#filter.showAt(74, 8.5);
    }
    // The stats' uppermost label stands in its usual place.
    this.#back.showAt(showsStats ? 74 : 30, 8.5);
  }
}
