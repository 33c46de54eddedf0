import Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import type { CritterSpecies } from "../../data/species/critter-species";
import { addZone } from "../battle/pointing";
import { ScrollBar } from "../scroll-bar";
import type { StarterContainer } from "./cells";
import { calcStarterPosition, CELL_HEIGHT, CELL_WIDTH, COLUMNS, GRID_TOP, ROWS } from "./grid-layout";

/** Nine rows of a list of species. It has cells only for those in sight, and fills them anew as it scrolls. */
export abstract class SpeciesGrid<Cell extends StarterContainer> extends Phaser.GameObjects.Container {
  species: CritterSpecies[] = [];
  /** The top row in sight. */
  scrollCursor = 0;
  readonly cells: Cell[] = [];
  readonly #scrollBar = new ScrollBar(161, 12, 5, 155, ROWS);
  /** Around members of the party and carriers of the Mirevax. */
  readonly #frames: Phaser.GameObjects.Image[] = [];
  readonly #cursor = globalScene.add.image(0, 0, "select_cursor").setOrigin(0);
  readonly #frameLayer = globalScene.add.container(0, 0);

  constructor(left: number, onPress: (index: number) => void, onScroll: (row: number) => void) {
    super(globalScene, left, 9);
    const zone = addZone(0, GRID_TOP, COLUMNS * CELL_WIDTH, ROWS * CELL_HEIGHT);
    zone.on("pointerdown", (_pointer: unknown, x: number, y: number) =>
      onPress(
        this.firstInSight + Math.floor(y / CELL_HEIGHT) * COLUMNS + Math.min(Math.floor(x / CELL_WIDTH), COLUMNS - 1),
      ),
    );
    this.add([zone, this.#scrollBar.setDraggable(onScroll), this.#frameLayer, this.#cursor]);
  }

  get total(): number {
    return this.species.length;
  }

  get rows(): number {
    return Math.ceil(this.total / COLUMNS);
  }

  get firstInSight(): number {
    return this.scrollCursor * COLUMNS;
  }

  get lastInSight(): number {
    return Math.min(this.total, this.firstInSight + ROWS * COLUMNS) - 1;
  }

  get rowsInSight(): number {
    return Math.min(this.rows - this.scrollCursor, ROWS);
  }

  setSpecies(species: CritterSpecies[]): void {
    this.species = species;
    this.#scrollBar.setTotalRows(Math.max(this.rows, 1));
    this.scrollTo(0);
  }

  scrollTo(row: number): void {
    this.scrollCursor = Phaser.Math.Clamp(row, 0, Math.max(this.rows - ROWS, 0));
    this.#scrollBar.setScrollCursor(this.scrollCursor);
  }

  /** Scrolls as little as it takes. */
  bringIntoSight(index: number): void {
    const row = Math.floor(index / COLUMNS);
    this.scrollTo(Phaser.Math.Clamp(this.scrollCursor, row - ROWS + 1, row));
  }

  /** One that is out of sight comes to the middle. */
  centreOn(index: number): void {
    if (index < this.firstInSight || index > this.lastInSight) {
      this.scrollTo(Math.floor(index / COLUMNS) - Math.floor(ROWS / 2));
    }
  }

  protected abstract createCell(x: number, y: number): Cell;

  /** Hands over each species in sight with its cell, and hides the other cells and all frames. */
  protected fill(draw: (cell: Cell, species: CritterSpecies) => void): void {
    const inSight = this.species.slice(this.firstInSight, this.lastInSight + 1);
    this.#frames.forEach((frame) => frame.setVisible(false));
    this.cells.slice(inSight.length).forEach((cell) => cell.setVisible(false).setUpgradeAnimation(false));
    inSight.forEach((species, i) => draw((this.cells[i] ??= this.#addCell(i)).setVisible(true), species));
  }

  protected placeCursor(index: number, isShown: boolean): void {
    const { x, y } = calcStarterPosition(index, this.scrollCursor);
    this.#cursor.setPosition(x - 1, y + 1).setVisible(isShown && this.total > 0);
  }

  #addCell(index: number): Cell {
    const { x, y } = calcStarterPosition(index);
    const cell = this.createCell(x, y);
    this.add(cell);
    return cell;
  }

  protected frame({ x, y }: StarterContainer, texture: string): void {
    let frame = this.#frames.find(({ visible }) => !visible);
    if (!frame) {
      frame = globalScene.add.image(0, 0, texture).setOrigin(0);
      this.#frames.push(frame);
      this.#frameLayer.add(frame);
    }
    frame
      .setTexture(texture)
      .setPosition(x - 1, y + 1)
      .setVisible(true);
  }
}
