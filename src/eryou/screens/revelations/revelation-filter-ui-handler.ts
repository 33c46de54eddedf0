import { Button } from "../../../core/enums/button";
import { RevelationDimension } from "../../../core/enums/eryou";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { wholeWithin } from "../../../core/records/stored-values";
import { registerScreen } from "../../../ui/screens";
import {
  applyRevelationFilter,
  getSharedRevelationFilter,
  REVELATION_FILTER_OPTIONS,
  revelationFilterCount,
} from "../../revelations/filter";
import {
  revelationRarityName,
  revelationSetKeyName,
  revelationSlotName,
  revelationStatLabel,
} from "../../revelations/names";
import { eryouBackdrop, eryouTapZone, eryouWindow } from "../kit/frames";
import { EryouPanel } from "../kit/panel";
import { eryouText, EryouTextSize, fitText, goldIf, revelationRarityStyle } from "../kit/text";
import { EryouTitleBand } from "../kit/title-band";
import { EryouScreen, type WayBack } from "../screen";
import { say, toggle } from "./card-view";

interface Cell {
  name: string;
  style: TextStyle;
  isChecked: boolean;
  toggle(): void;
}

const { WINDOW } = TextStyle;
const { small, tiny } = EryouTextSize;

const DIMENSIONS = Object.values(RevelationDimension);
const TAB_WIDTH = 77;
const COLUMNS = 4;
const CELL = { width: 78, height: 13 };

const STEPS: Partial<Record<Button, number>> = {
  [Button.UP]: -COLUMNS,
  [Button.DOWN]: COLUMNS,
  [Button.LEFT]: -1,
  [Button.RIGHT]: 1,
};

/** Lies over a list of cards. Every tick changes the shared filter at once. */
export class EryouRevelationFilterUiHandler extends EryouScreen<WayBack> {
  /** Kept from one opening to the next. */
  #dimension = RevelationDimension.SLOT;
  #onBack!: () => void;
  #panel!: EryouPanel;

  setup(): void {
    const titleBand = new EryouTitleBand(() => this.close());
    titleBand.write(say("filter.title"), "", 0);
    this.#panel = new EryouPanel(0, 0, 314);
    const hint = eryouText(6, 168, "", { size: tiny });
    this.createContainer("eryou-revelation-filter", [
      eryouBackdrop(),
      titleBand,
      eryouWindow(0, 23, 320, 19),
      eryouWindow(0, 44, 320, 105),
      eryouWindow(0, 149, 320, 15),
      eryouWindow(0, 164, 320, 16),
      fitText(hint, say("filter.hint"), 308),
      this.#panel,
    ]);
  }

  override show(request: WayBack): boolean {
    this.#onBack = request.onBack;
    this.cursor = 0;
    super.show(request);
    this.#render();
    return true;
  }

  protected onButton(button: Button): boolean {
    const step = STEPS[button];
    if (step) {
      this.cursor = wholeWithin(this.cursor + step, 0, cellsOf(this.#dimension).length - 1);
      this.#render();
    } else if (button === Button.STATS) {
      this.#turnTo(DIMENSIONS[(DIMENSIONS.indexOf(this.#dimension) + 1) % DIMENSIONS.length]!);
    } else if (button === Button.ACTION || button === Button.SUBMIT) {
      this.#toggle(this.cursor);
    } else if (button === Button.CANCEL) {
      this.close();
    } else {
      return false;
    }
    return true;
  }

  #turnTo(dimension: RevelationDimension): void {
    this.#dimension = dimension;
    this.cursor = 0;
    this.getUi().playSelect();
    this.#render();
  }

  #toggle(index: number): void {
    this.cursor = index;
    cellsOf(this.#dimension)[index]!.toggle();
    this.getUi().playSelect();
    this.#render();
  }

  #render(): void {
    const panel = this.#panel;
    panel.wipe();
    DIMENSIONS.forEach((dimension, i) => {
      const x = 5 + TAB_WIDTH * i;
      this.#drawChoice(x, 27.5, say(`filter.tabs.${dimension}`), dimension === this.#dimension, WINDOW);
      panel.put(eryouTapZone(x - 2, 24, TAB_WIDTH, 17, () => this.ifOpen(() => this.#turnTo(dimension))));
    });
    const cells = cellsOf(this.#dimension);
    const top = 46 + Math.floor((100 - CELL.height * Math.ceil(cells.length / COLUMNS)) / 2);
    cells.forEach(({ name, style, isChecked }, i) => {
      const x = 6 + CELL.width * (i % COLUMNS);
      const y = top + CELL.height * Math.floor(i / COLUMNS);
      this.#drawChoice(x, y, `${isChecked ? "☑" : "☐"} ${name}`, i === this.cursor, style);
      panel.put(eryouTapZone(x - 2, y - 1, CELL.width, CELL.height, () => this.ifOpen(() => this.#toggle(i))));
    });
    panel.text(6, 152, summary(), { style: TextStyle.SUMMARY_GOLD, size: tiny });
  }

  /** The mark stands apart, so that a name stays in its place when the cursor comes. */
  #drawChoice(x: number, y: number, name: string, isCurrent: boolean, style: TextStyle): void {
    if (isCurrent) {
      this.#panel.text(x, y, "▶", { style: TextStyle.SUMMARY_GOLD });
    }
    this.#panel.text(x + 6, y, name, { style: goldIf(isCurrent, style), size: small, width: 69 });
  }

  close(): void {
    this.closeOverlay(this.#onBack);
  }

  override clear(): void {
    super.clear();
    this.#panel.wipe();
  }
}
registerScreen(
  UiMode.ERYOU_REVELATION_FILTER,
  () => new EryouRevelationFilterUiHandler(UiMode.ERYOU_REVELATION_FILTER),
  { uses: ["stats"], menuButton: "leaves" },
);

function cellsOf(dimension: RevelationDimension): Cell[] {
  const { slots, rarities, sets, mains } = getSharedRevelationFilter();
  switch (dimension) {
    case RevelationDimension.SLOT:
      return toCells(REVELATION_FILTER_OPTIONS[dimension], slots, revelationSlotName);
    case RevelationDimension.RARITY:
      return toCells(REVELATION_FILTER_OPTIONS[dimension], rarities, revelationRarityName, revelationRarityStyle);
    case RevelationDimension.SET:
      return toCells(REVELATION_FILTER_OPTIONS[dimension], sets, revelationSetKeyName);
    case RevelationDimension.MAIN:
      return toCells(REVELATION_FILTER_OPTIONS[dimension], mains, revelationStatLabel);
  }
}

function toCells<T>(
  values: readonly T[],
  chosen: Set<T>,
  nameOf: (value: T) => string,
  styleOf = (value: T): TextStyle => (chosen.has(value) ? TextStyle.SUMMARY_GREEN : WINDOW),
): Cell[] {
  return values.map((value) => ({
    name: nameOf(value),
    style: styleOf(value),
    isChecked: chosen.has(value),
    toggle: () => toggle(chosen, value),
  }));
}

function summary(): string {
  const filter = getSharedRevelationFilter();
  const cards = globalScene.gameData.getEryouData().revelationCards;
  const chosen = revelationFilterCount(filter);
  const words = { chosen, passing: applyRevelationFilter(cards, filter).length, n: cards.length };
  return say(chosen > 0 ? "filter.summary" : "filter.summaryUnset", words);
}

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_REVELATION_FILTER]: WayBack;
  }
}
