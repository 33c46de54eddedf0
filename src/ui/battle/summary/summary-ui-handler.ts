import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { StatusEffect } from "../../../core/enums/creature";
import { SummaryUiPage } from "../../../core/enums/menus";
import { WindowVariant } from "../../../core/enums/ui";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import type { PlayerCritter } from "../../../field/player-critter";
import type { Move } from "../../../moves/move";
import { registerScreen } from "../../screens";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { UiHandler } from "../../ui-handler";
import { addWindow } from "../../window";
import { addZone, type Choice, onTap } from "../pointing";
import { CreaturePanel } from "./creature-panel";
import { MoveEffectPanel } from "./move-effect-panel";
import { EXTRA_ROW, MovesPage } from "./moves-page";
import { PAGE_WIDTH, PAGE_X, type SummaryPage } from "./page";
import { PassiveGrid } from "./passive-grid";
import { hasTriplePassives, ProfilePage } from "./profile-page";
import { SlidingPanel } from "./sliding-panel";
import { StatsPage } from "./stats-page";

const { PROFILE, STATS, MOVES } = SummaryUiPage;
const TAB_WIDTH = 18;
/** As far as the tabs. */
const TITLE_WIDTH = 70;
const TABS_RIGHT = 134;
/** The screen's own corner is left to the page's buttons. */
const BACK_BUTTON = [258, 1, 44, 14] as const;

interface SummaryRequest {
  critter: PlayerCritter;
  page?: SummaryUiPage;
  /** It is not in the party: its items are looked for elsewhere. */
  isStranger?: boolean;
  onClose?: () => void;
  /** It has no room for a new move: the screen asks which one goes. The row behind the last stands for the new one. */
  lesson?: { move: Move; choose: (row: number) => void };
}

/** Everything about one creature. It can put its moves in order there, or is told which one to forget. */
export class SummaryUiHandler extends UiHandler<SummaryRequest> {
  #critter: PlayerCritter | null = null;
  #isStranger = false;
  #onClose: (() => void) | null = null;
  #newMove: Move | null = null;
  #onChosen: ((row: number) => void) | null = null;

  #moveSelect = false;
  #moveCursor = 0;
  /** The slot that is to change places. */
  #selectedMoveIndex = -1;
  /** One page slides over another. */
  transitioning = false;

  #container!: Phaser.GameObjects.Container;
  #pages!: Phaser.GameObjects.Container;
  #page: SummaryPage | null = null;
  #tabs!: Phaser.GameObjects.Image;
  #creature!: CreaturePanel;
  #statusPanel!: SlidingPanel;
  #statusIcon!: Phaser.GameObjects.Image;
  #moveEffect!: MoveEffectPanel;
  #passiveGrid!: PassiveGrid;

  override setup(): void {
    this.cursor = -1;
    this.#creature = new CreaturePanel();
    this.#statusIcon = globalScene.add.image(80, 8, getLocalizedAtlasKey("statuses"));
    this.#statusPanel = new SlidingPanel(-106, 0, 95);
    this.#statusPanel.add([
      globalScene.add.image(0, 0, "summary_status").setOrigin(0),
      addTextObject(6, 0, t("critterSummary:status"), TextStyle.SUMMARY),
      this.#statusIcon,
    ]);
    this.#moveEffect = new MoveEffectPanel();
    this.#pages = globalScene.add.container(0, 0);
    this.#passiveGrid = new PassiveGrid();
    this.#turnOnTap(this.#passiveGrid.getAt(0));
    this.#tabs = globalScene.add.image(TABS_RIGHT, 2, "summary_tabs_1").setOrigin(1, 0);
    this.#container = globalScene.add
      .container(0, -180, [
        globalScene.add.image(0, 0, "summary_bg").setOrigin(0),
        this.#creature,
        this.#statusPanel,
        this.#moveEffect,
        this.#pages,
        this.#passiveGrid,
        squeezeToFit(addTextObject(6, 0, t("critterSummary:critterInfo"), TextStyle.SUMMARY), TITLE_WIDTH),
        this.#tabs,
        ...[PROFILE, STATS, MOVES].map((page) => this.#createTabZone(page)),
        ...this.#createBackButton(),
      ])
      .setName("summary")
      .setVisible(false);
    this.getUi().add(this.#container);
  }

  #createTabZone(page: SummaryUiPage): Phaser.GameObjects.Zone {
    const zone = addZone(TABS_RIGHT - TAB_WIDTH * (MOVES + 1 - page), 0, TAB_WIDTH, 16);
    onTap(zone, UiMode.SUMMARY, () => {
      if (!this.transitioning && page !== this.cursor) {
        this.#endMoveSelect();
        this.getUi().setCursor(page);
      }
    });
    return zone;
  }

  /** A tap below the title shows the other side of what lies there. */
  #turnOnTap(background: Phaser.GameObjects.Image): void {
    background.setInteractive(new Phaser.Geom.Rectangle(0, 16, PAGE_WIDTH, 164), Phaser.Geom.Rectangle.Contains);
    onTap(background, UiMode.SUMMARY, () => !this.#isPlainPage && this.getUi().processInput(Button.ACTION));
  }

  /** There is nothing to choose or to turn: confirming closes it, so that nobody sticks here. */
  get #isPlainPage(): boolean {
    return this.cursor === PROFILE && !this.#isLearning && !this.#page!.hasOtherSide;
  }

  #choiceOfMove(row: number): Choice {
    return {
      mode: UiMode.SUMMARY,
      isOpen: () => !this.transitioning && (this.#moveSelect || row !== EXTRA_ROW),
      select: () => {
        const wasSelecting = this.#moveSelect;
        if (!wasSelecting) {
          this.showMoveSelect();
        }
        return (row !== this.#moveCursor && this.setCursor(row)) || !wasSelecting;
      },
    };
  }

  #createBackButton(): Phaser.GameObjects.GameObject[] {
    const [x, y, width, height] = BACK_BUTTON;
    const zone = addZone(...BACK_BUTTON);
    onTap(zone, UiMode.SUMMARY, () => this.getUi().processInput(Button.CANCEL));
    return [
      addWindow(...BACK_BUTTON, { variant: WindowVariant.XTHIN }),
      addTextObject(x + width / 2, y + height / 2, t("critterSummary:back"), TextStyle.WINDOW, {
        fontSize: "64px",
      }).setOrigin(0.5),
      zone,
    ];
  }

  override show(request: SummaryRequest): boolean {
    super.show(request);
    const { critter, page, lesson } = request;
    this.#critter = critter;
    this.#isStranger = !!request.isStranger;
    this.#onClose = request.onClose ?? null;
    this.getUi().bringToTop(this.#container);
    this.#container.setVisible(true);
    this.#creature.show(critter);
    if (lesson) {
      this.#newMove = lesson.move;
      this.#onChosen = lesson.choose;
      this.#moveEffect.slide(true, { instant: true });
      this.setCursor(MOVES);
      this.showMoveSelect();
    } else {
      this.#moveEffect.slide(false, { instant: true });
      this.setCursor(page ?? PROFILE);
    }
    this.#showStatus(critter, !lesson && page === undefined);
    return true;
  }

  get #isLearning(): boolean {
    return this.#newMove !== null;
  }

  #showStatus(critter: PlayerCritter, instant: boolean): void {
    const effect = critter.status?.effect;
    const frame = effect ? StatusEffect[effect].toLowerCase() : critter.mirevax ? "mirevax" : "";
    if (frame) {
      this.#statusIcon.setFrame(frame);
    }
    this.#statusPanel.slide(!!frame, { instant });
  }

  // Input

  /** The move under the cursor makes way for the new one. */
  override isFinal(button: Button): boolean {
    return button === Button.ACTION && this.#isLearning && this.#moveSelect && this.#moveCursor !== EXTRA_ROW;
  }

  override processInput(button: Button): boolean {
    if (this.transitioning) {
      return false;
    }
    return this.#moveSelect ? this.#processMoveInput(button) : this.#processPageInput(button);
  }

  #processPageInput(button: Button): boolean {
    const ui = this.getUi();
    switch (button) {
      case Button.ACTION:
        if (this.#isPlainPage) {
          ui.playSelect();
          void this.#leave();
        } else if (this.cursor === MOVES) {
          this.showMoveSelect();
          ui.playSelect();
        } else if (this.cursor === PROFILE && hasTriplePassives(this.#critter!)) {
          this.#setPassiveGridVisible(!this.#passiveGrid.visible);
        } else {
          this.#page!.turn();
        }
        return true;
      case Button.CANCEL:
        ui.playSelect();
        void this.#leave();
        return true;
      case Button.LEFT:
      case Button.RIGHT: {
        const target = this.cursor + (button === Button.LEFT ? -1 : 1);
        const isTurned = target >= PROFILE && target <= MOVES && this.setCursor(target);
        if (isTurned) {
          ui.playSelect();
        }
        return isTurned;
      }
      case Button.UP:
      case Button.DOWN:
        return this.#showNeighbour(button === Button.UP ? -1 : 1);
      default:
        return false;
    }
  }

  async #leave(): Promise<void> {
    if (this.#isLearning) {
      this.#answer(EXTRA_ROW);
      return;
    }
    const ui = this.getUi();
    const callback = this.#onClose;
    this.#onClose = null;
    if (callback) {
      callback();
      await Promise.resolve();
    }
    // Whoever waited for the end may have gone on to another screen.
    if (!ui.overlayActive) {
      await (this.#isPartyOpen ? ui.returnTo(UiMode.PARTY) : ui.setMode(UiMode.MESSAGE));
    }
  }

  /** Whoever asked gets one answer, and then closes the screen. */
  #answer(row: number): void {
    const answer = this.#onChosen;
    this.#onChosen = null;
    answer?.(row);
  }

  get #isPartyOpen(): boolean {
    return this.getUi().handlers[UiMode.PARTY]!.active;
  }

  /** On to the member before or behind, on the same page. */
  #showNeighbour(step: 1 | -1): boolean {
    const party = globalScene.getPlayerParty();
    const neighbour = party[party.indexOf(this.#critter!) + step];
    if (this.#isLearning || !this.#isPartyOpen || !neighbour) {
      return false;
    }
    const page = this.cursor;
    this.clear();
    this.show({ critter: neighbour, page });
    return true;
  }

  #processMoveInput(button: Button): boolean {
    const ui = this.getUi();
    const rows = EXTRA_ROW + 1;
    switch (button) {
      case Button.ACTION:
        if (this.#moveCursor !== EXTRA_ROW && !this.#critter!.moveset[this.#moveCursor]) {
          ui.playError();
          return true;
        }
        this.#chooseMove(this.#moveCursor);
        break;
      case Button.CANCEL:
        this.#chooseMove(EXTRA_ROW);
        break;
      case Button.UP:
      case Button.DOWN:
        this.setCursor((this.#moveCursor + (button === Button.UP ? rows - 1 : 1)) % rows);
        break;
      case Button.LEFT:
        this.#endMoveSelect();
        this.setCursor(STATS);
        break;
      default:
        return false;
    }
    ui.playSelect();
    return true;
  }

  #chooseMove(row: number): void {
    if (this.#isLearning) {
      this.#answer(row);
    } else if (row === EXTRA_ROW) {
      this.#endMoveSelect();
    } else {
      this.#pickMove(row);
    }
  }

  /** The first one picked changes places with the second. */
  #pickMove(row: number): void {
    const first = this.#selectedMoveIndex;
    if (first !== -1 && first !== row) {
      this.#movesPage?.swapMoves(first, row);
    }
    this.#selectedMoveIndex = first === -1 ? row : -1;
    this.setCursor(row);
  }

  // Choosing among the moves

  get #movesPage(): MovesPage | null {
    return this.#page instanceof MovesPage ? this.#page : null;
  }

  showMoveSelect(): void {
    this.#moveSelect = true;
    this.#selectedMoveIndex = -1;
    this.#movesPage?.setExtraRowVisible(true);
    this.setCursor(0);
  }

  #endMoveSelect(): void {
    this.#moveSelect = false;
    this.#movesPage?.setExtraRowVisible(this.#isLearning);
    this.#movesPage?.clearDescription();
    this.#movesPage?.hideCursor();
    this.#moveEffect.slide(false);
  }

  // Pages

  /** Among the moves it goes from row to row, else from page to page. */
  override setCursor(cursor: number): boolean {
    if (this.#moveSelect) {
      const isMoved = this.#moveCursor !== cursor;
      this.#moveCursor = cursor;
      this.#movesPage?.showCursor(cursor, this.#selectedMoveIndex);
      this.#moveEffect.describe(this.#movesPage?.getMove(cursor) ?? null);
      return isMoved;
    }
    const before = this.cursor;
    if (!super.setCursor(cursor)) {
      return false;
    }
    this.#tabs.setTexture(`summary_tabs_${cursor + 1}`);
    this.getUi().hideTooltip();
    this.#setPassiveGridVisible(false);
    const left = this.#page;
    this.#page = this.#createPage(cursor);
    if (cursor !== MOVES) {
      this.#turnOnTap(this.#page.background);
    }
    if (left) {
      this.#slide(left, this.#page, cursor > before);
    } else {
      this.#pages.add(this.#page);
    }
    return true;
  }

  #createPage(page: SummaryUiPage): SummaryPage {
    const critter = this.#critter!;
    switch (page) {
      case PROFILE:
        return new ProfilePage(critter);
      case STATS:
        return new StatsPage(critter, !this.#isStranger);
      case MOVES:
        return new MovesPage(critter, this.#newMove, (row) => this.#choiceOfMove(row));
    }
  }

  /** The later page always lies on top: it comes in over the earlier one, or uncovers it. */
  #slide(left: SummaryPage, entered: SummaryPage, isForward: boolean): void {
    this.transitioning = true;
    this.#pages.addAt(entered, isForward ? 1 : 0);
    const moving = isForward ? entered.setX(PAGE_X + PAGE_WIDTH) : left;
    globalScene.tweens.add({
      targets: moving,
      x: isForward ? PAGE_X : PAGE_X + PAGE_WIDTH,
      duration: 250,
      onComplete: () => {
        this.transitioning = false;
        left.destroy();
        if (isForward && this.cursor === MOVES) {
          this.showMoveSelect();
        }
      },
    });
  }

  #setPassiveGridVisible(isVisible: boolean): void {
    this.#passiveGrid.setVisible(isVisible);
    this.#pages.setVisible(!isVisible);
    if (isVisible) {
      this.#passiveGrid.fill(this.#critter!);
    }
  }

  override clear(): void {
    super.clear();
    this.#critter = null;
    this.#newMove = null;
    this.#onChosen = null;
    this.#moveSelect = false;
    this.#moveEffect.slide(false, { instant: true });
    this.cursor = -1;
    this.#page = null;
    globalScene.tweens.killTweensOf(this.#pages.list);
    this.transitioning = false;
    this.#pages.removeAll(true);
    this.#setPassiveGridVisible(false);
    this.#container.setVisible(false);
    this.getUi().hideTooltip();
  }
}
registerScreen(UiMode.SUMMARY, () => new SummaryUiHandler(UiMode.SUMMARY), { fade: "own" });

declare module "../../screens" {
  interface ScreenRequests {
    [UiMode.SUMMARY]: SummaryRequest;
  }
}
