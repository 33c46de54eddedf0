import { Button } from "../../core/enums/button";
import { EggSkip } from "../../core/enums/egg";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { getEggTierForSpecies } from "../../data/starters/egg-tiers";
import type { EggHatchData } from "../../eggs/egg-hatch-data";
import { CritterIconAnimHandler, CritterIconAnimMode } from "../critter-icons";
import { registerScreen } from "../screens";
import { ScrollBar } from "../scroll-bar";
import { ScrollableGridUiHandler } from "../scrollable-grid";
import { UiHandler } from "../ui-handler";
import { CritterHatchInfoContainer } from "./critter-hatch-info-container";
import { addGridZone, CELLS, COLUMNS, LeaveButton, placeOfCell, ROWS } from "./egg-grid";
import { HatchedCritterContainer } from "./hatched-critter-container";
import { getPortraitKey } from "./portrait";

const [GRID_X, GRID_Y] = [112, 9];

const tierOf = ({ critter }: EggHatchData): number => getEggTierForSpecies(critter.species) ?? 0;
const numberOf = ({ critter }: EggHatchData): number => critter.species.speciesId;

interface EggSummaryRequest {
  hatched: EggHatchData[];
}

/** All that has hatched at once, and what each has added to the player's collection. */
export class EggSummaryUiHandler extends UiHandler<EggSummaryRequest> {
  protected override cursor = -1;
  eggHatchData: EggHatchData[] = [];
  /** Made when they are first needed. */
  critterContainers: HatchedCritterContainer[] = [];
  /** At first: the player may still be pressing through the battle's last words. */
  blockExit = false;
  readonly #grid = new ScrollableGridUiHandler(this, ROWS, COLUMNS);
  readonly #bobbing = new CritterIconAnimHandler();
  readonly #container = globalScene.add.container(0, -180).setName("egg-summary").setVisible(false);
  readonly #cells = globalScene.add.container(GRID_X, GRID_Y);
  readonly #highlight = globalScene.add.image(0, 0, "select_cursor").setOrigin(0);
  readonly #leave = new LeaveButton(
    UiMode.EGG_HATCH_SUMMARY,
    t("modifierSelectUiHandler:continueNextWaveButton"),
    TextStyle.MESSAGE,
    102,
  );
  readonly infoContainer = new CritterHatchInfoContainer(this.#container);

  override setup(): void {
    const scrollBar = new ScrollBar(310, 12, 4, 160, ROWS);
    this.#grid
      .withScrollBar(scrollBar)
      .withUpdateGridCallBack(() => this.#updateCritterIcons())
      .withUpdateSingleElementCallback((index) => this.infoContainer.showHatchInfo(this.eggHatchData[index]!));
    this.#bobbing.setup();
    this.#container.add([
      globalScene.add.image(0, 0, "egg_summary_bg").setOrigin(0).setInteractive(),
      this.#highlight,
      this.#cells,
      addGridZone(GRID_X, GRID_Y, UiMode.EGG_HATCH_SUMMARY, this.#grid, () => this.eggHatchData.length),
      this.#leave,
      scrollBar,
    ]);
    this.infoContainer.setup();
    this.getUi().add(this.#container);
  }

  override show(request: EggSummaryRequest): boolean {
    super.show(request);
    this.eggHatchData = request.hatched.toSorted((a, b) => tierOf(a) - tierOf(b) || numberOf(a) - numberOf(b));
    this.getUi().bringToTop(this.#container.setVisible(true));
    this.#leave.refresh(this.eggHatchData.length);
    this.#grid.setTotalElements(this.eggHatchData.length);
    this.#updateCritterIcons();
    this.#grid.reset();
    globalScene.playSoundWithoutBgm("evolution_fanfare");
    this.blockExit = true;
    const blockMs = globalScene.eggSkipPreference === EggSkip.ALWAYS ? 2000 : 1000;
    globalScene.time.delayedCall(fixedInt(blockMs), () => (this.blockExit = false));
    return true;
  }

  #updateCritterIcons(): void {
    const offset = this.#grid.getItemOffset();
    const inSight = this.eggHatchData.slice(offset, offset + CELLS);
    inSight.forEach((hatch, cell) => {
      this.critterContainers[cell] ??= new HatchedCritterContainer(...placeOfCell(cell));
      this.critterContainers[cell].show(hatch);
    });
    this.#cells.add(this.critterContainers);
    this.critterContainers.forEach((container, cell) => container.setVisible(cell < inSight.length));
    this.#updateBobbing();
  }

  #updateBobbing(): void {
    const { NONE, PASSIVE, ACTIVE } = CritterIconAnimMode;
    this.critterContainers.forEach(({ icon, isNew }, cell) =>
      this.#bobbing.addOrUpdate(icon, cell === this.cursor ? ACTIVE : isNew ? PASSIVE : NONE),
    );
  }

  override processInput(button: Button): boolean {
    if (button !== Button.CANCEL) {
      return this.#grid.processInput(button);
    }
    const phase = globalScene.getCurrentPhase();
    if (this.blockExit) {
      this.getUi().playError();
    } else if (phases.is(phase, "EggSummaryPhase")) {
      this.getUi().playSelect();
      phase.end();
    }
    return true;
  }

  override setCursor(cell: number): boolean {
    const hatch = this.eggHatchData[cell + this.#grid.getItemOffset()];
    if (!hatch || !super.setCursor(cell)) {
      return false;
    }
    const [x, y] = placeOfCell(cell);
    this.#highlight.setPosition(GRID_X + x, GRID_Y + y);
    this.#updateBobbing();
    this.infoContainer.showHatchInfo(hatch);
    return true;
  }

  override clear(): void {
    super.clear();
    this.cursor = -1;
    this.infoContainer.hideDisplayCritter();
    this.#container.setVisible(false);
    this.#bobbing.removeAll();
    this.#cells.removeAll(true);
    this.critterContainers = [];
    this.getUi().hideTooltip();
    this.#freePortraits();
    this.eggHatchData = [];
  }

  /** There may be dozens; those of the run's own creatures stay. */
  #freePortraits(): void {
    const inUse = new Set(globalScene.getActiveKeys());
    for (const { critter } of this.eggHatchData) {
      const [animation, cry] = [getPortraitKey(critter), critter.species.getCryKey(critter.formIndex)];
      if (!inUse.has(animation)) {
        globalScene.anims.remove(animation);
      }
      if (!inUse.has(cry)) {
        globalScene.cache.audio.remove(cry);
      }
    }
  }

  override destroy(): void {
    this.#bobbing.destroy();
  }
}
registerScreen(UiMode.EGG_HATCH_SUMMARY, () => new EggSummaryUiHandler(UiMode.EGG_HATCH_SUMMARY), { fade: "shared" });

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.EGG_HATCH_SUMMARY]: EggSummaryRequest;
  }
}
