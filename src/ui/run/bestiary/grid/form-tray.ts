import Phaser from "phaser";
import { Button } from "../../../../core/enums/button";
import { UiMode } from "../../../../core/enums/ui-mode";
import { globalScene } from "../../../../core/global-scene";
import type { CritterForm, CritterSpecies } from "../../../../data/species/critter-species";
import type { BestiaryAttrProps } from "../../../../save/collection/bestiary";
import { addZone, onTap } from "../../../battle/pointing";
import { BestiaryCritterContainer } from "../../../species-grid/cells";
import { CELL_HEIGHT, CELL_WIDTH, COLUMNS, calcStarterPosition, ROWS } from "../../../species-grid/grid-layout";
import { addWindow } from "../../../window";
import { getKnowledge } from "../catches";

export const getObtainableForms = (species: CritterSpecies): CritterForm[] =>
  species.forms.filter((form) => !form.isUnobtainable);

const placeOf = (index: number): [x: number, y: number] => [
  5 + (index % COLUMNS) * CELL_WIDTH,
  4 + Math.floor(index / COLUMNS) * CELL_HEIGHT,
];

/** The forms of a species in a window beside its cell. It is made when it opens. */
export class FormTray extends Phaser.GameObjects.Container {
  readonly forms: CritterForm[];
  cursor = 0;
  readonly #frame = globalScene.add.image(0, 0, "select_cursor").setOrigin(0);

  /** `cell` counts from the first one in sight. */
  constructor(species: CritterSpecies, look: BestiaryAttrProps, cell: number, onPress: (index: number) => void) {
    super(globalScene);
    this.forms = getObtainableForms(species);
    const columns = Math.min(this.forms.length, COLUMNS);
    const rows = Math.ceil(this.forms.length / COLUMNS);
    const height = 8 + 18 * rows;
    const { x, y } = calcStarterPosition(cell);
    const fitsBelow = rows <= ROWS - 2 - Math.floor(cell / COLUMNS);
    this.setPosition(Math.min(x, (COLUMNS - columns) * CELL_WIDTH) - 3, fitsBelow ? y + CELL_HEIGHT : y - height);
    this.add([addWindow(0, 0, 10 + CELL_WIDTH * columns, height).setInteractive(), this.#frame]);
    this.forms.forEach(({ formIndex }, i) => {
      const form = new BestiaryCritterContainer(...placeOf(i));
      form.setSpecies(species, { ...look, formIndex });
      form.hideMarks();
      form.icon.setTint(getKnowledge(species, formIndex));
      const zone = addZone(...placeOf(i), CELL_WIDTH, CELL_HEIGHT);
      onTap(zone, UiMode.BESTIARY, () => onPress(i));
      this.add([form, zone]);
    });
    this.setCursor(0);
  }

  get formIndex(): number {
    return this.forms[this.cursor]!.formIndex;
  }

  /** Answers whether it moved. */
  setCursor(index: number): boolean {
    const before = this.cursor;
    this.cursor = Phaser.Math.Clamp(index, 0, this.forms.length - 1);
    const [x, y] = placeOf(this.cursor);
    this.#frame.setPosition(x - 1, y + 1);
    return this.cursor !== before;
  }

  /** Every edge leads round to the opposite one. */
  moveCursor(direction: Button): boolean {
    const { cursor } = this;
    const last = this.forms.length - 1;
    const column = cursor % COLUMNS;
    switch (direction) {
      case Button.UP:
        return this.setCursor(cursor >= COLUMNS ? cursor - COLUMNS : last - ((last - column) % COLUMNS));
      case Button.DOWN:
        return this.setCursor(cursor - column + COLUMNS <= last ? cursor + COLUMNS : column);
      case Button.LEFT:
        return this.setCursor(column > 0 ? cursor - 1 : cursor + COLUMNS - 1);
      default:
        return this.setCursor(column < COLUMNS - 1 && cursor < last ? cursor + 1 : cursor - column);
    }
  }
}
