import Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { addZone } from "../../battle/pointing";
import { type CritterIconAnimHandler, CritterIconAnimMode } from "../../critter-icons";
import { ScrollBar } from "../../scroll-bar";
import { StarterContainer } from "../../species-grid/cells";
import { getCellCost, valueOf } from "./costs";
import { Area, calcStarterPosition, CELL_HEIGHT, CELL_WIDTH, COLUMNS, GRID_TOP, ROWS } from "./layout";
import { isAllowedByChallenges } from "./party";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

const [CAUGHT, SEEN, UNKNOWN] = [0xffffff, 0x808080, 0x000000];
const OUT_OF_REACH_ALPHA = 0.375;

/** Nine rows of the filtered starters. It has cells only for those in sight, and fills them anew as it scrolls. */
export class StarterGrid extends Phaser.GameObjects.Container {
  species: CritterSpecies[] = [];
  /** The top row in sight. */
  scrollCursor = 0;
  readonly cells: StarterContainer[] = [];
  readonly #screen: Screen;
  readonly #scrollBar = new ScrollBar(161, 12, 5, 155, ROWS);
  /** Around members of the party and carriers of the Mirevax. */
  readonly #frames: Phaser.GameObjects.Image[] = [];
  readonly #cursor = globalScene.add.image(0, 0, "select_cursor").setOrigin(0);
  readonly #frameLayer = globalScene.add.container(0, 0);

  constructor(screen: Screen, onPress: (index: number) => void, onScroll: (row: number) => void) {
    super(globalScene, 115, 9);
    this.#screen = screen;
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

  draw(bobbing: CritterIconAnimHandler): void {
    const screen = this.#screen;
    const { party, selected } = screen;
    const inSight = this.species.slice(this.firstInSight, this.lastInSight + 1);
    const remaining = party.getValueLimit() - party.value;
    const mayEvolve = party.isValid();
    this.#frames.forEach((frame) => frame.setVisible(false));
    this.cells.slice(inSight.length).forEach((cell) => cell.setVisible(false).setUpgradeAnimation(false));
    inSight.forEach((species, i) => {
      const cell = (this.cells[i] ??= this.#addCell(i)).setVisible(true);
      const look = screen.lookOf(species);
      const isMember = party.indexOf(species) !== -1;
      const isInReach =
        party.isEryou || isMember || (valueOf(species) <= remaining && isAllowedByChallenges(species, look, mayEvolve));
      const { text, style } = getCellCost(species, party.currency);
      cell.setSpecies(...screen.displayOf(species, look));
      cell.species = species;
      cell.label.write(text, style);
      cell.showMarks(!!screen.preferencesOf(species).favorite);
      cell.icon.setTint(this.#tintOf(species)).setAlpha(isInReach ? 1 : OUT_OF_REACH_ALPHA);
      // Bobbing and hopping both move the icon: the one has to let go before the other takes over.
      const isSelected = species === selected?.species;
      bobbing.remove(cell.icon);
      cell.setUpgradeAnimation(!isSelected);
      if (isSelected) {
        bobbing.addOrUpdate(cell.icon, CritterIconAnimMode.PASSIVE);
      }
      if (isMember || screen.mirevaxSpecies.includes(species)) {
        this.#frame(cell, isMember ? "select_cursor_highlight" : "select_cursor_mirevax");
      }
    });
    const { x, y } = calcStarterPosition(screen.getCursor(), this.scrollCursor);
    this.#cursor.setPosition(x - 1, y + 1).setVisible(screen.area === Area.GRID && this.total > 0);
  }

  rest(): void {
    this.cells.forEach((cell) => cell.setUpgradeAnimation(false));
  }

  #tintOf(species: CritterSpecies): number {
    const { caughtAttr, seenAttr } = globalScene.gameData.bestiaryData[species.speciesId]!;
    return caughtAttr || this.#screen.offersUncaught ? CAUGHT : seenAttr ? SEEN : UNKNOWN;
  }

  #addCell(index: number): StarterContainer {
    const { x, y } = calcStarterPosition(index);
    const cell = new StarterContainer(x, y);
    this.add(cell);
    return cell;
  }

  #frame({ x, y }: StarterContainer, texture: string): void {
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
