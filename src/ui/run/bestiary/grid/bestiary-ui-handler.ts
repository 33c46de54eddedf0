import Phaser from "phaser";
import { Button } from "../../../../core/enums/button";
import { TextStyle } from "../../../../core/enums/text-style";
import { UiTheme } from "../../../../core/enums/ui";
import { UiMode } from "../../../../core/enums/ui-mode";
import { globalScene } from "../../../../core/global-scene";
import type { CritterSpecies } from "../../../../data/species/critter-species";
import { getMirevaxStarters } from "../../../../data/species/mirevax-starters";
import type { BestiaryAttrProps } from "../../../../save/collection/bestiary";
import { loadStarterPreferences, type StarterPreferences } from "../../../../save/starter-preferences";
import { takesPointer } from "../../../battle/pointing";
import { CritterIconAnimHandler } from "../../../critter-icons";
import { registerScreen } from "../../../screens";
import { BoxedMessageUiHandler } from "../../../species-grid/boxed-message";
import type { FilterBar } from "../../../species-grid/filter-bar";
import { KeyHint } from "../../../species-grid/key-hint";
import { sound } from "../../../species-grid/outcome";
import { getCurrentBestiaryProps, initStarterPrefs } from "../../../species-grid/unlocks";
import { addTextObject } from "../../../text/text";
import { addWindow } from "../../../window";
import { addBackButton } from "../back-button";
import { say } from "../catches";
import { Area } from "./area";
import { BestiaryGrid } from "./bestiary-grid";
import { FilterText } from "./filter-text";
import { FormTray, getObtainableForms } from "./form-tray";
import * as input from "./input";
import { createFilterBar, listSpecies } from "./listing";
import { Preview } from "./preview";

const MODE = UiMode.BESTIARY;

// oxfmt-ignore
const HINTS: [Button, text: string, x: number, y: number][] = [
  [Button.STATS,        "goFilters",         2,  1.5],
  [Button.CYCLE_LUCARA, "goSearch",          31, 1.5],
  [Button.CYCLE_SHINY,  "toggleDecorations", 2,  10],
  [Button.CYCLE_FORM,   "showForms",         8,  165],
];

/** Every species there is, in a grid that can be filtered and searched. The cursor is a place in the whole list. */
export class BestiaryUiHandler extends BoxedMessageUiHandler {
  area = Area.GRID;
  showDecorations = false;
  mirevaxSpecies: CritterSpecies[] = [];
  /** Only read: the starter screen owns them. */
  #preferences: StarterPreferences = {};

  filterBar!: FilterBar;
  filterText!: FilterText;
  grid!: BestiaryGrid;
  tray?: FormTray;
  #preview!: Preview;
  #noMatch!: Phaser.GameObjects.Text;
  #hints!: KeyHint[];
  #container!: Phaser.GameObjects.Container;
  #bobbing?: CritterIconAnimHandler;

  override setup(): void {
    const { add } = globalScene;
    const isOpen = (): boolean => takesPointer(MODE);
    const pointer = (act: (screen: this, index: number) => void) => (index: number) => isOpen() && act(this, index);
    const onChange = (): unknown => this.active && this.updateStarters();
    const onHint = (button: Button): unknown => isOpen() && this.processInput(button);
    this.filterBar = createFilterBar(onChange);
    this.filterBar.enablePointerInput(pointer(input.onFilterPointer), isOpen);
    this.filterText = new FilterText(1, 19, onChange, pointer(input.onSearchPointer));
    this.grid = new BestiaryGrid(149, pointer(input.onCellPointer), pointer(input.onScrollBarPointer));
    this.#preview = new Preview();
    this.#noMatch = addTextObject(230, 90, say("noMatch"), TextStyle.SUMMARY_GRAY).setOrigin(0.5);
    this.#hints = HINTS.map(([button, text]) => new KeyHint(button, say(text), TextStyle.SUMMARY, onHint));
    this.#container = add.container(0, -180, [
      add.rectangle(0, 0, 320, 180, 0x006860).setOrigin(0).setInteractive(),
      addWindow(143, 18, 175, 161).setVisible(globalScene.uiTheme === UiTheme.LEGACY),
      add.image(144, 19, "starter_container_bg").setOrigin(0),
      this.filterText,
      this.#preview,
      this.grid,
      this.#noMatch,
      ...this.#hints,
      addBackButton(62, MODE).setY(2.5),
      this.filterBar,
    ]);
    this.initMessageBox(this.#container);
    this.getUi().add(this.#container.setName("bestiary").setVisible(false));
  }

  override show(): boolean {
    this.#preferences = loadStarterPreferences(globalScene.player);
    this.mirevaxSpecies = getMirevaxStarters();
    // The grid follows the filters only once the screen is active: one rebuild is enough.
    this.filterBar.hideDropDowns();
    this.filterBar.setValsToDefault();
    this.filterText.setValsToDefault();
    super.show();
    this.#bobbing = new CritterIconAnimHandler();
    this.#bobbing.setup();
    this.getUi().bringToTop(this.#container.setVisible(true));
    this.area = Area.GRID;
    this.updateStarters();
    return true;
  }

  override processInput(button: Button): boolean {
    return sound(input.press(this, button));
  }

  /** The species page sells upgrades. */
  override onUncovered(): void {
    this.#draw();
  }

  override clear(): void {
    super.clear();
    this.clearText();
    this.#closeFormTray();
    this.#container.setVisible(false);
    this.#preview.clear();
    this.#bobbing?.removeAll();
    this.#bobbing?.destroy();
  }

  override destroy(): void {
    super.destroy();
    this.#bobbing?.destroy();
  }

  /** What the preview shows. */
  get selected(): CritterSpecies | undefined {
    return this.area === Area.GRID || this.area === Area.TRAY ? this.grid.species[this.cursor] : undefined;
  }

  isFavorite(species: CritterSpecies): boolean {
    return !!initStarterPrefs(species, this.#preferences[species.speciesId]).favorite;
  }

  /** As on the starter screen, but always in the ordinary coat. */
  lookOf(species: CritterSpecies): BestiaryAttrProps {
    const attr = getCurrentBestiaryProps(species, initStarterPrefs(species, this.#preferences[species.speciesId]));
    return { ...globalScene.gameData.getSpeciesBestiaryAttrProps(species, attr), shiny: false, variant: 0 };
  }

  updateStarters(): void {
    this.filterBar.updateFilterLabels();
    this.grid.setSpecies(listSpecies(this));
    this.cursor = 0;
    this.#draw();
  }

  /** Puts the cursor on a cell, wherever it was, and answers whether it has moved. An empty grid does not take it. */
  override setCursor(index: number): boolean {
    if (this.grid.total === 0) {
      return false;
    }
    const hasEntered = this.area !== Area.GRID;
    const hasMoved = super.setCursor(Phaser.Math.Clamp(index, 0, this.grid.total - 1));
    this.grid.bringIntoSight(this.cursor);
    this.focus(Area.GRID);
    return hasEntered || hasMoved;
  }

  focusFilters(column: number): true {
    this.filterBar.setCursor(column);
    return this.focus(Area.FILTERS);
  }

  focusSearch(row: number): true {
    this.filterText.setCursor(row);
    return this.focus(Area.SEARCH);
  }

  /** Closes what was open elsewhere. */
  focus(area: Area): true {
    this.area = area;
    if (area !== Area.FILTERS) {
      this.filterBar.hideDropDowns();
    }
    if (area !== Area.TRAY) {
      this.#closeFormTray();
    }
    this.#draw();
    return true;
  }

  toggleDecorations(): true {
    this.showDecorations = !this.showDecorations;
    return this.focus(this.area);
  }

  get #canShowFormTray(): boolean {
    return this.area === Area.GRID && !!this.selected && getObtainableForms(this.selected).length > 1;
  }

  openFormTray(): boolean {
    if (!this.#canShowFormTray) {
      return false;
    }
    const species = this.selected!;
    const cell = this.cursor - this.grid.firstInSight;
    this.tray = new FormTray(species, this.lookOf(species), cell, (index) => input.onTrayPointer(this, index));
    this.grid.add(this.tray);
    return this.focus(Area.TRAY);
  }

  #closeFormTray(): void {
    this.tray?.destroy();
    this.tray = undefined;
  }

  #draw(): void {
    const { selected, tray } = this;
    this.grid.draw(this, this.#bobbing!);
    this.#noMatch.setVisible(this.grid.total === 0);
    this.filterBar.cursorObj.setVisible(this.area === Area.FILTERS);
    this.filterText.cursorObj.setVisible(this.area === Area.SEARCH);
    HINTS.forEach(([button, , x, y], i) => {
      this.#hints[i]!.showAt(x, y);
      this.#hints[i]!.setVisible(button !== Button.CYCLE_FORM || this.#canShowFormTray);
    });
    if (selected) {
      this.#preview.show(selected, { ...this.lookOf(selected), ...(tray && { formIndex: tray.formIndex }) });
    } else {
      this.#preview.clear();
    }
  }
}
registerScreen(MODE, () => new BestiaryUiHandler(MODE), { fade: "own", uses: ["cycle", "stats"] });
