import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { i18n, t } from "../../core/text/i18n";
import { CritterIconAnimHandler, CritterIconAnimMode } from "../critter-icons";
import { registerScreen } from "../screens";
import { ScrollBar } from "../scroll-bar";
import { ScrollableGridUiHandler } from "../scrollable-grid";
import { squeezeToFit } from "../text/fit";
import { addTextObject } from "../text/text";
import { UiHandler } from "../ui-handler";
import { addWindow } from "../window";
import { addGridZone, CELLS, COLUMNS, LeaveButton, placeOfCell, ROWS } from "./egg-grid";

const [GRID_X, GRID_Y] = [113, 9];
const TEXT_WIDTH = 92;
const DATE: Intl.DateTimeFormatOptions = { weekday: "short", year: "numeric", month: "2-digit", day: "numeric" };

/** The eggs that the player carries, and what is known of each. */
export class EggListUiHandler extends UiHandler {
  protected override cursor = -1;
  readonly #grid = new ScrollableGridUiHandler(this, ROWS, COLUMNS);
  readonly #bobbing = new CritterIconAnimHandler();
  readonly #container = globalScene.add.container(0, -180).setName("egg-list").setVisible(false);
  readonly #cells = globalScene.add.container(GRID_X, GRID_Y);
  readonly #highlight = globalScene.add.image(0, 0, "select_cursor").setOrigin(0);
  readonly #egg = globalScene.add.image(54, 35, "egg");
  readonly #name = addTextObject(8, 67, "", TextStyle.SUMMARY);
  readonly #date = addNote(91);
  readonly #hint = addNote(108);
  readonly #source = addNote(152);
  readonly #leave = new LeaveButton(UiMode.EGG_LIST, t("egg:back"), TextStyle.WINDOW, 62);
  #icons: Phaser.GameObjects.Image[] = [];

  override setup(): void {
    const scrollBar = new ScrollBar(310, 5, 4, 170, ROWS);
    this.#grid
      .withScrollBar(scrollBar)
      .withUpdateGridCallBack(() => this.#updateEggIcons())
      .withUpdateSingleElementCallback((index) => this.#setEggDetails(index));
    this.#bobbing.setup();
    this.#container.add([
      // It keeps the pointer from what lies beneath.
      globalScene.add.rectangle(0, 0, 320, 180, 0x006860).setOrigin(0).setInteractive(),
      globalScene.add.image(0, 0, "egg_list_bg").setOrigin(0),
      this.#egg,
      this.#name,
      this.#date,
      this.#hint,
      this.#source,
      addWindow(107, 1, 212, 178),
      this.#cells,
      this.#highlight,
      addGridZone(GRID_X, GRID_Y, UiMode.EGG_LIST, this.#grid, () => globalScene.gameData.eggs.length),
      this.#leave,
      scrollBar,
    ]);
    this.getUi().add(this.#container);
  }

  override show(): boolean {
    super.show();
    const { eggs } = globalScene.gameData;
    this.#icons = eggs.slice(0, CELLS).map((_, cell) => {
      const [x, y] = placeOfCell(cell);
      return globalScene.add
        .image(x + 1, y + 1, "egg_icons")
        .setOrigin(0)
        .setScale(0.5);
    });
    this.#cells.add(this.#icons);
    this.getUi().bringToTop(this.#container.setVisible(true));
    this.#leave.refresh(eggs.length);
    this.#grid.setTotalElements(eggs.length);
    this.#updateEggIcons();
    this.#grid.reset();
    return true;
  }

  #updateEggIcons(): void {
    this.#icons.forEach((icon, cell) => {
      const egg = globalScene.gameData.eggs[cell + this.#grid.getItemOffset()];
      icon.setVisible(!!egg).setFrame(egg?.getKey() ?? icon.frame.name);
    });
  }

  #setEggDetails(index: number): void {
    const egg = globalScene.gameData.eggs[index]!;
    this.#egg.setFrame(`egg_${egg.getKey()}`);
    squeezeToFit(this.#name.setText(`${t("egg:egg")} (${egg.getEggDescriptor()})`), TEXT_WIDTH);
    this.#date.setText(new Date(egg.timestamp).toLocaleDateString(i18n.resolvedLanguage, DATE));
    this.#hint.setText(egg.getEggHatchWavesMessage());
    this.#source.setText(egg.getEggTypeDescriptor());
  }

  override processInput(button: Button): boolean {
    const ui = this.getUi();
    if (button === Button.CANCEL) {
      void ui.revertMode();
    } else if (!this.#grid.processInput(button)) {
      return false;
    }
    ui.playSelect();
    return true;
  }

  override setCursor(cell: number): boolean {
    const icon = this.#icons[cell];
    if (!icon || !super.setCursor(cell)) {
      return false;
    }
    const [x, y] = placeOfCell(cell);
    this.#highlight.setPosition(GRID_X + x, GRID_Y + y);
    this.#bobbing.removeAll();
    this.#bobbing.addOrUpdate(icon, CritterIconAnimMode.ACTIVE);
    this.#setEggDetails(cell + this.#grid.getItemOffset());
    return true;
  }

  override clear(): void {
    super.clear();
    this.cursor = -1;
    this.#container.setVisible(false);
    this.#bobbing.removeAll();
    this.#cells.removeAll(true);
    this.#icons = [];
  }

  override destroy(): void {
    this.#bobbing.destroy();
  }
}
registerScreen(UiMode.EGG_LIST, () => new EggListUiHandler(UiMode.EGG_LIST), { fade: "own" });

function addNote(y: number): Phaser.GameObjects.Text {
  return addTextObject(8, y, "", TextStyle.WINDOW, { fontSize: "64px", wordWrap: { width: TEXT_WIDTH * 6 } });
}
