import type Phaser from "phaser";
import { getEnumValues } from "../../../../core/enumerations";
import { Button } from "../../../../core/enums/button";
import { BestiaryPageMenu } from "../../../../core/enums/menus";
import type { SpeciesId } from "../../../../core/enums/species-id";
import { TextStyle } from "../../../../core/enums/text-style";
import { UiMode } from "../../../../core/enums/ui-mode";
import { globalScene } from "../../../../core/global-scene";
import { t } from "../../../../core/text/i18n";
import { allSpecies, getCritterSpecies } from "../../../../data/species/all-species";
import type { CritterSpecies } from "../../../../data/species/critter-species";
import { leaveAfterFailedSave } from "../../../../save/notices";
import { addChoiceZone, addZone, onTap, takesPointer } from "../../../battle/pointing";
import { MoveInfoOverlay } from "../../../battle/screens/move-info-overlay";
import type { OptionSelectConfig, OptionSelectItem } from "../../../options/option-select-item";
import { registerScreen } from "../../../screens";
import { BoxedMessageUiHandler } from "../../../species-grid/boxed-message";
import { getCandyRows } from "../../../species-grid/candy-menu";
import { KeyHint } from "../../../species-grid/key-hint";
import { doneIf, type Outcome, sound } from "../../../species-grid/outcome";
import { addTextObject } from "../../../text/text";
import { addWindow } from "../../../window";
import { addBackButton } from "../back-button";
import { getKnowledge, Knowledge, say } from "../catches";
import { BaseStatsOverlay, BestiaryInfoOverlay } from "./overlays";
import { PagePanel } from "./page-panel";
import { type Attributes, findForm, Subject } from "./subject";
import { openTab, TABS } from "./tabs";

interface BestiaryPageRequest {
  species: CritterSpecies;
  formIndex?: number;
  /** How it should look, as far as the player has caught it so. */
  wish?: Attributes;
  /** What left and right lead through; without it, all species. */
  list?: SpeciesId[];
}

const MODE = UiMode.BESTIARY_PAGE;
const MENU = [110, 15, 209, 136] as const;
const ROW_HEIGHT = 15;
/** In the middle of a turn or a reward nothing is bought. An Eryou evolution's last phase lasts until a run begins. */
const SHOPPING_PHASES = new Set(["TitlePhase", "SelectStarterPhase", "EryouEvolveDonePhase", "CommandPhase"]);

const HINTS: [Button, string][] = [
  [Button.STATS, "candyUpgrade"],
  [Button.CYCLE_SHINY, "cycleShiny"],
  [Button.CYCLE_GENDER, "cycleGender"],
  [Button.CYCLE_FORM, "cycleForm"],
];

const rowTop = (tab: number): number => MENU[1] + 8 + tab * ROW_HEIGHT;

/** One species in depth: its looks on the left, and eight tabs of facts on the right. */
export class BestiaryPageUiHandler extends BoxedMessageUiHandler<BestiaryPageRequest> {
  subject!: Subject;
  #filteredIndices?: SpeciesId[];
  #showsBack = false;

  panel!: PagePanel;
  baseStats!: BaseStatsOverlay;
  info!: BestiaryInfoOverlay;
  moveInfo!: MoveInfoOverlay;
  #container!: Phaser.GameObjects.Container;
  #arrow!: Phaser.GameObjects.Image;
  #hints!: KeyHint[];
  #turnHints!: [toBack: KeyHint, toFront: KeyHint];

  override setup(): void {
    const { add } = globalScene;
    const press = (button: Button): unknown => takesPointer(MODE) && this.processInput(button);
    const turnHint = (key: string): KeyHint => new KeyHint(Button.CYCLE_ABILITY, say(key), TextStyle.SUMMARY, press);
    this.panel = new PagePanel();
    this.#hints = HINTS.map(([button, key]) => new KeyHint(button, say(key), TextStyle.SUMMARY_ALT, press));
    this.#turnHints = [turnHint("showBackSprite"), turnHint("showFrontSprite")];
    this.#arrow = add.image(MENU[0] + 12, 0, "cursor");
    this.baseStats = new BaseStatsOverlay(...MENU);
    const statsZone = addZone(0, 0, MENU[2], MENU[3]);
    onTap(statsZone, MODE, () => press(Button.CANCEL));
    this.info = new BestiaryInfoOverlay(1);
    this.moveInfo = new MoveInfoOverlay({ top: true, x: 1 });
    this.#container = add.container(0, -180, [
      add.image(0, 0, "bestiary_summary_bg").setOrigin(0).setInteractive(),
      this.panel,
      ...this.#hints,
      ...this.#turnHints,
      addWindow(...MENU),
      ...getEnumValues(BestiaryPageMenu).flatMap((tab) => this.#addTab(tab)),
      this.#arrow,
      ...this.#addStep(Button.LEFT, 224),
      ...this.#addStep(Button.RIGHT, 246),
      addBackButton(273, MODE, UiMode.OPTION_SELECT),
      this.baseStats.add(statsZone),
      this.info,
      this.moveInfo,
    ]);
    this.initMessageBox(this.#container);
    this.getUi().add(this.#container.setName("bestiary-page").setVisible(false));
  }

  #addTab(tab: BestiaryPageMenu): Phaser.GameObjects.GameObject[] {
    const [x, , width] = MENU;
    return [
      addTextObject(x + 18, rowTop(tab) - 1, say(BestiaryPageMenu[tab]), TextStyle.WINDOW),
      addChoiceZone([x, rowTop(tab), width, ROW_HEIGHT], {
        mode: MODE,
        select: () => tab !== this.cursor && this.setCursor(tab),
      }),
    ];
  }

  /** An arrow that leads to the species before or after this one. */
  #addStep(button: Button, x: number): Phaser.GameObjects.GameObject[] {
    const zone = addZone(x, 0, 22, MENU[1]);
    onTap(zone, MODE, () => this.processInput(button));
    return [globalScene.add.image(x + 11, 8, "cursor").setFlipX(button === Button.LEFT), zone];
  }

  override show(request: BestiaryPageRequest): boolean {
    const { species, formIndex = 0, wish = { female: true }, list } = request;
    super.show(request);
    this.subject = new Subject(species, formIndex, wish);
    this.#filteredIndices = list;
    this.getUi().bringToTop(this.#container.setVisible(true));
    this.cursor = 0;
    this.#draw();
    return true;
  }

  /** What explains a row stands on the message, of one line or two. */
  override showText(...args: Parameters<BoxedMessageUiHandler["showText"]>): void {
    super.showText(...args);
    this.info.standOn(this.messageTop);
    this.moveInfo.setY(this.messageTop - MoveInfoOverlay.getHeight(1));
  }

  turnTo(species: CritterSpecies, formIndex: number, keepsList = true): void {
    const list = keepsList ? this.#filteredIndices : undefined;
    this.show({ species, formIndex, wish: this.subject.wish, list });
  }

  override processInput(button: Button): boolean {
    if (this.baseStats.visible) {
      const moves = button === Button.UP || button === Button.DOWN;
      if (!moves && button !== Button.ACTION && button !== Button.CANCEL) {
        return false;
      }
      this.#clearOverlays();
      this.clearText();
      if (!moves) {
        return true;
      }
    }
    return sound(this.#press(button));
  }

  #press(button: Button): Outcome {
    const tabs = Object.keys(TABS).length;
    switch (button) {
      case Button.SUBMIT:
        return "done";
      case Button.CANCEL:
        this.#leave();
        return "done";
      case Button.ACTION:
        return doneIf(openTab(this, this.cursor));
      case Button.UP:
      case Button.DOWN:
        return doneIf(this.setCursor((this.cursor + (button === Button.UP ? tabs - 1 : 1)) % tabs));
      case Button.LEFT:
      case Button.RIGHT:
        this.#step(button === Button.LEFT ? -1 : 1);
        return "silent";
      case Button.CYCLE_ABILITY:
        this.#showsBack = !this.#showsBack;
        this.#draw();
        return "done";
      case Button.STATS:
        return doneIf(this.#openCandyMenu());
      default:
        return this.#cycle(button);
    }
  }

  #leave(): void {
    void this.getUi().revertMode();
  }

  #step(step: -1 | 1): void {
    const list = this.#filteredIndices ?? allSpecies.map(({ speciesId }) => speciesId);
    const here = list.indexOf(this.subject.species.speciesId);
    const species = getCritterSpecies(list.at(step < 0 ? Math.max(here, 0) - 1 : (here + 1) % list.length)!)!;
    this.turnTo(species, findForm(species, this.subject.formKey));
  }

  #cycle(button: Button): Outcome {
    const change = this.subject.getCycle(button);
    if (!change) {
      return "ignored";
    }
    if (change.shiny && !this.subject.look.shiny) {
      globalScene.playSound("se/sparkle");
    }
    this.subject.change(change);
    this.#draw();
    return button === Button.CYCLE_FORM ? "silent" : "done";
  }

  get #canUseCandies(): boolean {
    return this.subject.isFormCaught && SHOPPING_PHASES.has(globalScene.getCurrentPhase()?.phaseName ?? "");
  }

  #openCandyMenu(): boolean {
    if (!this.#canUseCandies) {
      return false;
    }
    const { species, formIndex, starterId } = this.subject;
    const onBought = (): void => {
      this.comeBack();
      this.#draw();
    };
    this.clearText();
    const shop = { screen: this, onBought, onSaveFailed: () => void leaveAfterFailedSave() };
    this.openList(getCandyRows(getCritterSpecies(starterId)!, species.getPassiveAbility(formIndex), shop), {
      yOffset: 47,
    });
    return true;
  }

  /** Over the page, with a last row that leads back. */
  openList(rows: OptionSelectItem[], layout: Omit<OptionSelectConfig, "options">): void {
    const handler = (): boolean => {
      this.comeBack();
      return true;
    };
    const cancel = { label: t("menu:cancel"), handler, onHover: () => this.#clearOverlays() };
    void this.getUi().setModeWithoutClear(UiMode.OPTION_SELECT, { ...layout, options: [...rows, cancel] });
  }

  comeBack(): void {
    this.#clearOverlays();
    this.clearText();
    void this.getUi().returnTo(MODE);
  }

  override setCursor(tab: BestiaryPageMenu): boolean {
    const { subject } = this;
    const isSought = tab === BestiaryPageMenu.BIOMES && getKnowledge(subject.species) !== Knowledge.UNKNOWN;
    this.#arrow.y = rowTop(tab) + ROW_HEIGHT / 2;
    this.showText(subject.isFormCaught || isSought ? say(TABS[tab].description) : "", { delay: 0 });
    return super.setCursor(tab);
  }

  #draw(): void {
    const { subject } = this;
    const { isFormCaught } = subject;
    this.#clearOverlays();
    this.panel.draw(subject, this.#showsBack);
    this.setCursor(this.cursor);
    const works = ({ button }: KeyHint): boolean =>
      button === Button.STATS
        ? this.#canUseCandies
        : (isFormCaught || button === Button.CYCLE_FORM) && !!subject.getCycle(button);
    [...this.#hints, ...this.#turnHints].forEach((hint) => hint.setVisible(false));
    this.#turnHints[Number(this.#showsBack)]!.showAt(112, 4);
    this.#hints.filter(works).forEach((hint, i) => {
      // The first line tells of a form that is not caught.
      const place = isFormCaught ? i : i + 2;
      hint.showAt(6 + 50 * (place % 2), 130 + 10 * Math.floor(place / 2));
    });
  }

  #clearOverlays(): void {
    [this.baseStats, this.info, this.moveInfo].forEach((overlay) => overlay.clear());
  }

  override clear(): void {
    super.clear();
    this.#clearOverlays();
    this.clearText();
    this.#container.setVisible(false);
    this.panel.tips.pointAt(undefined);
    this.panel.portrait.hide();
    this.#showsBack = false;
  }
}
registerScreen(MODE, () => new BestiaryPageUiHandler(MODE), {
  fade: "own",
  uses: ["cycle", "stats"],
  menuButton: "submits",
});

declare module "../../../screens" {
  interface ScreenRequests {
    [UiMode.BESTIARY_PAGE]: BestiaryPageRequest;
  }
}
