import Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import type { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { addZone, onTap, takesPointer } from "../battle/pointing";
import type { ScrollableGridUiHandler } from "../scrollable-grid";
import { KeyIcon } from "../settings/key-icon";
import { addTextObject, colorAs } from "../text/text";

export const [ROWS, COLUMNS] = [9, 11];
export const CELLS = ROWS * COLUMNS;
const PITCH = 18;

/** From the grid's upper left corner. */
export const placeOfCell = (cell: number): [x: number, y: number] => [
  (cell % COLUMNS) * PITCH,
  Math.floor(cell / COLUMNS) * PITCH,
];

/** The mouse selects what it moves over, and a finger what it taps. */
export function addGridZone(
  x: number,
  y: number,
  mode: UiMode,
  grid: ScrollableGridUiHandler,
  getTotal: () => number,
): Phaser.GameObjects.Zone {
  const select = (_pointer: unknown, left: number, top: number): void => {
    const cell = Math.floor(top / PITCH) * COLUMNS + Math.floor(left / PITCH);
    if (takesPointer(mode) && cell < Math.min(CELLS, getTotal() - grid.getItemOffset())) {
      grid.setCursor(cell);
    }
  };
  return addZone(x, y, COLUMNS * PITCH - 0.01, ROWS * PITCH - 0.01)
    .on("pointermove", select)
    .on("pointerdown", select);
}

/** Names the way out and is one itself: in the grid's last cells while they are empty, else below the portrait. */
export class LeaveButton extends Phaser.GameObjects.Container {
  readonly #word: Phaser.GameObjects.Text;
  readonly #key: KeyIcon;
  readonly #gridStyle: TextStyle;
  readonly #portraitBottom: number;

  constructor(mode: UiMode, label: string, gridStyle: TextStyle, portraitBottom: number) {
    super(globalScene);
    this.#gridStyle = gridStyle;
    this.#portraitBottom = portraitBottom;
    this.#word = addTextObject(0, 0, label, gridStyle, { fontSize: "72px" }).setOrigin(1, 0.5);
    this.#key = new KeyIcon(-this.#word.displayWidth - 3, 0, "BUTTON_CANCEL").setOrigin(1, 0.5);
    const zone = addZone(-60, -10, 68, 24);
    onTap(zone, mode, () => globalScene.ui.processInput(Button.CANCEL));
    this.add([this.#word, this.#key, zone]);
  }

  refresh(total: number): void {
    this.#key.refresh();
    if (total <= CELLS - 4) {
      colorAs(this.#word, this.#gridStyle);
      this.setPosition(308, 163);
    } else {
      // The portrait's ground is dark in both themes.
      colorAs(this.#word, TextStyle.MESSAGE);
      this.setPosition(100, this.#portraitBottom - 8);
    }
    this.parentContainer.bringToTop(this);
  }
}
