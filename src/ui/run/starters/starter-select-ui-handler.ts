import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { Tutorial, UiTheme } from "../../../core/enums/ui";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { getMirevaxStarters } from "../../../data/species/mirevax-starters";
import { type EryouContext, focusEryouSpecies, loadEryouPresetTeam } from "./preset-team";
import { setEditingEryouTeamIndex } from "../../../eryou/roster/teams";
import { eryouFighterOf } from "../../../eryou/run/identity";
import type { StarterRecord } from "../../../run/starter-record";
import type { BestiaryAttrProps } from "../../../save/collection/bestiary";
import {
  loadStarterPreferences,
  saveStarterPreferences,
  type StarterAttributes,
  type StarterPreferences,
} from "../../../save/starter-preferences";
import { takesPointer } from "../../battle/pointing";
import { MoveInfoOverlay } from "../../battle/screens/move-info-overlay";
import { CritterIconAnimHandler, CritterIconAnimMode } from "../../critter-icons";
import { registerScreen } from "../../screens";
import { BoxedMessageUiHandler } from "../../species-grid/boxed-message";
import type { FilterBar } from "../../species-grid/filter-bar";
import { getCaughtAttr, initStarterPrefs } from "../../species-grid/unlocks";
import { handleTutorial } from "../../tutorial";
import { addWindow } from "../../window";
import { applyAttributes, CYCLES, formOf, getRememberedChoice, getRememberedLook, type StarterChoice } from "./choice";
import { valueOf } from "./costs";
import { DeferredSave } from "./deferred-save";
import { DetailPanel } from "./detail-panel";
import { createFilterBar, resetFilters } from "./filter-columns";
import { filterStarters, listValidStarters } from "./filtering";
import { Guide } from "./guide";
import * as input from "./input";
import { IvEditor } from "./iv-editor";
import { KeyHints } from "./key-hints";
import { Area } from "./layout";
import { getMoveset } from "./moveset";
import { StarterParty } from "./party";
import { PartyColumn } from "./party-column";
import { StarterGrid } from "./starter-grid";

type Callback = (starters: StarterRecord[]) => void;
/** For a run that starts with the party, or for a preset team of the Eryou mode, which is only saved. */
type StarterSelectRequest = (
  | { start: Callback; eryou?: undefined }
  | { start?: undefined; eryou: Partial<EryouContext> }
) & {
  /** Leads back to the party as it stood when the screen was left. */
  resumes?: boolean;
};

/** Where the player builds a party from the species caught so far. It holds the state, which its pieces draw. */
export class StarterSelectUiHandler extends BoxedMessageUiHandler<StarterSelectRequest> {
  party = new StarterParty();
  /** What the panel shows. */
  selected: StarterChoice | null = null;
  area = Area.GRID;
  memberCursor = 0;
  preferences: StarterPreferences = {};
  /** The grid without any filter. */
  validSpecies: CritterSpecies[] = [];
  mirevaxSpecies: CritterSpecies[] = [];
  /** While a preset team is edited. It outlasts the screen, to which an evolution leads back. */
  eryouContext: EryouContext | null = null;
  ivEditor: IvEditor | null = null;
  blockInput = false;
  #callback: Callback | null = null;
  #leftParty: StarterChoice[] = [];
  #leftSpecies?: CritterSpecies;
  readonly #save = new DeferredSave();

  filterBar!: FilterBar;
  grid!: StarterGrid;
  panel!: DetailPanel;
  column!: PartyColumn;
  #hints!: KeyHints;
  #guide!: Guide;
  #container!: Phaser.GameObjects.Container;
  #moveInfo?: MoveInfoOverlay;
  #bobbing = new CritterIconAnimHandler();

  override setup(): void {
    const isOpen = (): boolean => input.canPointerAct(this);
    const pointer =
      <A extends unknown[]>(act: (screen: this, ...args: A) => unknown) =>
      (...args: A): unknown =>
        isOpen() && act(this, ...args);
    const press = pointer(input.processButton);
    this.filterBar = createFilterBar(() => this.active && this.updateStarters());
    this.filterBar.enablePointerInput(pointer(input.onFilterBarPointer), isOpen);
    this.grid = new StarterGrid(this, pointer(input.onStarterGridPointer), pointer(input.onScrollBarPointer));
    this.column = new PartyColumn(this, pointer(input.onColumnPointer));
    this.panel = new DetailPanel(this);
    this.#hints = new KeyHints(
      (button) => takesPointer(UiMode.STARTER_SELECT) && !this.tutorialActive && this.processInput(button),
    );
    this.#guide = new Guide(this, pointer(input.onPickPointer), () => press(Button.SUBMIT));
    this.#container = globalScene.add.container(0, -180, [
      globalScene.add.image(0, 0, "starter_select_bg").setOrigin(0),
      addWindow(109, 18, 175, 161).setVisible(globalScene.uiTheme === UiTheme.LEGACY),
      globalScene.add.image(110, 19, "starter_container_bg").setOrigin(0),
      this.grid,
      this.#guide,
      this.column,
      this.panel,
      this.#hints,
      this.filterBar,
    ]);
    this.initTutorialOverlay(this.#container);
    this.initMessageBox(this.#container);
    this.getUi().add(this.#container.setName("starter-select").setVisible(false));
  }

  override show(request: StarterSelectRequest): boolean {
    const { start, eryou, resumes } = request;
    this.#callback = start ?? null;
    this.eryouContext = eryou ? { teamIndex: 0, ...this.eryouContext, ...eryou } : null;
    setEditingEryouTeamIndex(this.eryouContext?.teamIndex ?? 0);
    this.party = new StarterParty(!!eryou);
    if (this.party.currency === "uses") {
      globalScene.gameData.applyDailyStarters();
    }
    this.mirevaxSpecies = getMirevaxStarters();
    this.validSpecies = listValidStarters();
    this.preferences = loadStarterPreferences(globalScene.player);
    for (const species of this.validSpecies.filter(({ speciesId }) => this.preferences[speciesId])) {
      this.preferences[species.speciesId] = initStarterPrefs(species, this.preferencesOf(species));
    }
    saveStarterPreferences(globalScene.player, this.preferences);
    // The grid follows the filters only once the screen is active: one rebuild is enough.
    resetFilters(this.filterBar, this.party.currency);
    super.show(request);
    this.#container.setVisible(true);
    this.#bobbing.setup();
    this.#bobbing.addOrUpdate(this.column.icons, CritterIconAnimMode.PASSIVE);
    // It tells of points and of what was caught: neither counts in a preset team.
    if (!this.party.isEryouTeam) {
      void handleTutorial(Tutorial.Starter_Select);
    }
    this.#filter();
    this.setCursor(0);
    const former = resumes ? this.#leftParty : undefined;
    if (this.party.isEryouTeam) {
      loadEryouPresetTeam(
        this,
        former?.map(({ species }) => species.speciesId),
      );
      if (former && this.#leftSpecies) {
        // Whoever has just evolved is mostly trained on, and may stand far down the list.
        focusEryouSpecies(this, this.#leftSpecies.speciesId);
      }
    } else if (former) {
      this.party.members = former;
      this.focus(Area.START);
    }
    return true;
  }

  /** It takes a member out of the party. */
  override isFinal(button: Button): boolean {
    return button === Button.CANCEL && !this.blockInput && !this.ivEditor && this.party.members.length > 0;
  }

  override processInput(button: Button): boolean {
    // A blocked press is taken all the same, or the submit key would come again as the action key.
    return this.blockInput || (this.ivEditor?.processInput(button) ?? input.processButton(this, button));
  }

  /** The bestiary sells upgrades too. */
  override onUncovered(): void {
    this.refresh();
  }

  override clear(): void {
    if (this.active) {
      this.#leftParty = this.party.members;
      this.#leftSpecies = this.selected?.species;
    }
    super.clear();
    this.#save.flush();
    this.ivEditor?.close();
    this.clearText();
    this.#container.setVisible(false);
    this.#bobbing.removeAll();
    this.#bobbing.destroy();
    this.#bobbing = new CritterIconAnimHandler();
    this.grid.rest();
    this.panel.tips.pointAt(undefined);
    this.panel.portrait.hide();
    this.party.members = [];
    this.selected = null;
    this.blockInput = false;
  }

  override destroy(): void {
    super.destroy();
    this.#save.cancel();
    this.#bobbing.destroy();
    this.ivEditor?.destroy();
  }

  /** From a list, a question or a form that was opened over the screen. */
  comeBack(): void {
    void this.getUi().returnTo(UiMode.STARTER_SELECT);
    this.clearText();
    this.#moveInfo?.clear();
    this.blockInput = false;
  }

  /** Once only. */
  handOver(starters: StarterRecord[]): void {
    const callback = this.#callback;
    this.#callback = null;
    callback?.(starters);
  }

  get moveInfo(): MoveInfoOverlay {
    if (!this.#moveInfo) {
      this.#moveInfo = new MoveInfoOverlay({ top: true, x: 1, y: 180 - MoveInfoOverlay.getHeight(1) - 29 });
      this.#container.add(this.#moveInfo);
    }
    return this.#moveInfo;
  }

  /** Squads are put together from all species. */
  get offersUncaught(): boolean {
    return this.party.isEryouTeam || !!globalScene.gameMode.lendsStarters;
  }

  preferencesOf({ speciesId }: CritterSpecies): StarterAttributes {
    return this.preferences[speciesId] ?? {};
  }

  /** An Eryou team takes the field in its usual forms, whatever has been caught, unless an item gives it another. */
  lookOf(species: CritterSpecies): BestiaryAttrProps {
    const look = getRememberedLook(species, this.preferencesOf(species));
    return this.party.isEryouTeam ? { ...look, formIndex: 0 } : look;
  }

  choiceOf(species: CritterSpecies): StarterChoice {
    const choice = { ...getRememberedChoice(species, this.preferencesOf(species)), ...this.lookOf(species) };
    const { abilityIndex, nature } = this.fieldedOf(choice);
    return { ...choice, abilityIndex, nature };
  }

  /** As it would take the field: in a preset team the line's fighter stands for its first stage. */
  fieldedOf<T extends BestiaryAttrProps & { species: CritterSpecies }>(choice: T): T {
    const { species } = choice;
    return this.party.isEryouTeam ? { ...choice, ...eryouFighterOf(species, this.preferencesOf(species)) } : choice;
  }

  updateStarters(): void {
    this.#filter();
    this.draw();
  }

  #filter(): void {
    this.filterBar.updateFilterLabels();
    this.grid.setSpecies(filterStarters(this.validSpecies, this));
  }

  /** Puts the cursor on a cell, wherever it was. Like the three below, it answers whether the cursor has moved. */
  override setCursor(index: number): boolean {
    const hasMoved = super.setCursor(Math.max(Math.min(index, this.grid.total - 1), 0));
    this.grid.bringIntoSight(this.cursor);
    return this.focus(Area.GRID, this.grid.species[this.cursor]) || hasMoved;
  }

  focusMember(index: number): boolean {
    const hasMoved = index !== this.memberCursor;
    this.memberCursor = index;
    return this.focus(Area.PARTY, this.party.members[index]!.species) || hasMoved;
  }

  focusFilters(column = this.filterBar.lastCursor): boolean {
    const hasMoved = column !== this.filterBar.lastCursor;
    const hasEntered = this.focus(Area.FILTERS);
    this.filterBar.setCursor(column);
    return hasEntered || hasMoved;
  }

  /** Beside the buttons the panel keeps what it shows. */
  focus(area: Area, species = area === Area.FILTERS ? undefined : this.selected?.species): boolean {
    const hasMoved = area !== this.area;
    this.area = area;
    this.filterBar.cursorObj.setVisible(area === Area.FILTERS);
    if (area !== Area.FILTERS) {
      this.filterBar.hideDropDowns();
    }
    this.setSpecies(species);
    return hasMoved;
  }

  setSpecies(species?: CritterSpecies): void {
    if (species !== this.selected?.species) {
      const member = this.party.members.find((chosen) => chosen.species === species);
      this.#select(species ? (member ?? this.choiceOf(species)) : null);
      // It tells of experience, which a preset team never gains.
      const mayExplain = !this.tutorialActive && !this.party.isEryouTeam;
      if (species && mayExplain && this.mirevaxSpecies.includes(species) && getCaughtAttr(species)) {
        void handleTutorial(Tutorial.Mirevax);
      }
    } else if (!species) {
      this.#select(null);
    }
    this.draw();
  }

  /** Remembers something about the selected species, and shows it anew with whatever else has changed. */
  change(attributes: StarterAttributes = {}): void {
    const choice = this.selected!;
    this.preferences[choice.species.speciesId] = { ...this.preferencesOf(choice.species), ...attributes };
    saveStarterPreferences(globalScene.player, this.preferences);
    this.#save.request();
    this.refresh(applyAttributes(choice, attributes));
  }

  /** For changes that were paid for. */
  saveNow(): void {
    this.#save.flush();
  }

  refresh(choice = this.selected): void {
    this.#select(choice);
    this.draw();
  }

  #select(choice: StarterChoice | null): void {
    this.selected = choice && { ...choice, moveset: getMoveset(choice, this.party.isEryouTeam) };
    if (this.selected) {
      this.party.update(this.selected);
    }
    this.panel.draw(this.selected);
  }

  /** What a cycling button would change just now. */
  getCycle(button: Button): StarterAttributes | undefined {
    const { selected, area } = this;
    const isInReach = selected && getCaughtAttr(selected.species) && (area === Area.GRID || area === Area.PARTY);
    if (!isInReach || (this.party.isEryouTeam && button === Button.CYCLE_FORM)) {
      return undefined;
    }
    const choice = button === Button.CYCLE_LUCARA ? this.fieldedOf(selected) : selected;
    return CYCLES[button]?.(choice, this.preferencesOf(selected.species));
  }

  enableIVEditMode(): void {
    this.ivEditor = new IvEditor(this);
    this.draw();
  }

  canJoin(species: CritterSpecies): boolean {
    const { party } = this;
    return (
      (!!getCaughtAttr(species) || this.offersUncaught) &&
      party.indexOf(species) === -1 &&
      !party.getObstacle(species, this.lookOf(species)) &&
      !party.getRejection(species, this.lookOf(species).formIndex)
    );
  }

  /** Those in the grid that the party has room and points for. */
  getCandidates(): CritterSpecies[] {
    return this.grid.species.filter((species) => this.canJoin(species));
  }

  /** Adds the selected species, or shows why not. */
  addToParty(): boolean {
    const choice = this.selected!;
    const obstacle = this.party.getObstacle(choice.species, choice);
    const rejection = this.party.getRejection(choice.species, choice.formIndex);
    if (obstacle === "tooCostly") {
      this.column.flashBudget(valueOf(choice.species));
    } else if (rejection) {
      this.showNotice(rejection);
    }
    if (obstacle || rejection) {
      return false;
    }
    this.party.add(choice);
    const { species, female, formIndex, shiny, variant } = choice;
    void species
      .loadAssets({ female, formIndex, shiny, variant, startLoad: true })
      .then(() => this.active && formOf(choice).cry());
    this.#leadOn();
    return true;
  }

  /** To the start when nobody else could join, and from a cell to the next who can: one button is enough to set out. */
  #leadOn(): void {
    const { species } = this.grid;
    const candidates = this.getCandidates();
    const next = candidates.find((other) => species.indexOf(other) > this.cursor) ?? candidates[0];
    if (!this.validSpecies.some((other) => this.canJoin(other))) {
      this.focus(Area.START);
    } else if (this.area === Area.GRID && next) {
      this.setCursor(species.indexOf(next));
    } else {
      this.draw();
    }
  }

  popStarter(index: number): void {
    const { members } = this.party;
    members.splice(index, 1);
    if (this.area === Area.PARTY && members.length > 0) {
      this.focusMember(Math.min(this.memberCursor, members.length - 1));
    } else if (this.area === Area.START && this.grid.total > 0) {
      this.setCursor(Phaser.Math.Clamp(this.cursor, this.grid.firstInSight, this.grid.lastInSight));
    } else if (members.length === 0 && (this.area === Area.PARTY || this.area === Area.START)) {
      this.focusFilters(this.filterBar.numFilters - 1);
    } else {
      this.draw();
    }
  }

  draw(): void {
    this.grid.draw(this.#bobbing);
    this.column.draw();
    this.#guide.draw();
    this.#hints.draw(
      (button) => !this.ivEditor && (button === Button.STATS ? this.area !== Area.FILTERS : !!this.getCycle(button)),
      !!this.ivEditor,
    );
  }
}
registerScreen(UiMode.STARTER_SELECT, () => new StarterSelectUiHandler(UiMode.STARTER_SELECT), {
  fade: "own",
  uses: ["cycle", "stats"],
  menuButton: "submits",
});

declare module "../../screens" {
  interface ScreenRequests {
    [UiMode.STARTER_SELECT]: StarterSelectRequest;
  }
}
