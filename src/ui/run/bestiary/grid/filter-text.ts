import Phaser from "phaser";
import type { ScanFilterRow } from "../../../../core/enums/menus";
import { TextStyle } from "../../../../core/enums/text-style";
import { WindowVariant } from "../../../../core/enums/ui";
import { UiMode } from "../../../../core/enums/ui-mode";
import { globalScene } from "../../../../core/global-scene";
import { t } from "../../../../core/text/i18n";
import { addZone, onTap } from "../../../battle/pointing";
import { FILTER_FONT } from "../../../species-grid/drop-down-option";
import { squeezeToFit } from "../../../text/fit";
import { addTextObject, colorAs } from "../../../text/text";
import { addWindow } from "../../../window";
import type { Search } from "./search";

const TITLES = ["nameField", "move1Field", "move2Field", "ability1Field", "ability2Field"];
const EMPTY = "---";
const WIDTH = 140;
const PADDING = 5;
const ROW_HEIGHT = 13;
const VALUE_X = 54;

/** The column of names to search for. Each is typed into the search form. */
export class FilterText extends Phaser.GameObjects.Container {
  readonly values: Search = ["", "", "", "", ""];
  lastCursor: ScanFilterRow = 0;
  readonly cursorObj = globalScene.add.image(7, 0, "cursor").setScale(0.5).setOrigin(0, 0.5).setVisible(false);
  readonly #rows: [title: Phaser.GameObjects.Text, value: Phaser.GameObjects.Text][];
  readonly #onChange: () => void;

  constructor(x: number, y: number, onChange: () => void, onPress: (row: ScanFilterRow) => void) {
    super(globalScene, x, y);
    this.#onChange = onChange;
    const height = 2 * PADDING + TITLES.length * ROW_HEIGHT;
    this.add([addWindow(0, 0, WIDTH, height, { variant: WindowVariant.THIN }), this.cursorObj]);
    this.#rows = TITLES.map((key, row) => {
      const top = PADDING + row * ROW_HEIGHT;
      const write = (left: number, text: string): Phaser.GameObjects.Text =>
        addTextObject(left, top + 1, text, TextStyle.WINDOW, FILTER_FONT);
      const zone = addZone(0, top, WIDTH, ROW_HEIGHT);
      onTap(zone, UiMode.BESTIARY, () => onPress(row));
      this.add(zone);
      return [write(14, t(`filterText:${key}`)), write(VALUE_X, EMPTY)];
    });
    this.add(this.#rows.flat());
  }

  setCursor(row: ScanFilterRow): void {
    this.lastCursor = row;
    this.cursorObj.y = PADDING + (row + 0.5) * ROW_HEIGHT;
  }

  /** The title of a filled row stands out. */
  setValue(row: ScanFilterRow, name: string): void {
    if (name === this.values[row]) {
      return;
    }
    const [title, value] = this.#rows[row]!;
    this.values[row] = name;
    colorAs(title, name ? TextStyle.STATS_LABEL : TextStyle.TOOLTIP_CONTENT);
    squeezeToFit(value.setText(name || EMPTY), WIDTH - VALUE_X - 6);
    this.#onChange();
  }

  setValsToDefault(): void {
    this.values.forEach((_, row) => this.setValue(row, ""));
  }

  startSearch(): void {
    const { ui } = globalScene;
    const row = this.lastCursor;
    const close = (): void => void ui.revertMode();
    const submit = (encoded: string): void => {
      close();
      this.setValue(row, decodeURIComponent(atob(encoded)));
    };
    void ui.setOverlayMode(UiMode.BESTIARY_SCAN, { buttonActions: [submit, close], row });
  }
}
