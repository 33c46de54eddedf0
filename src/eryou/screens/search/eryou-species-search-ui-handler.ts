import type Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import type { SpeciesId } from "../../../core/enums/species-id";
import { TextStyle } from "../../../core/enums/text-style";
import { WindowVariant } from "../../../core/enums/ui";
import { UiMode } from "../../../core/enums/ui-mode";
import { t } from "../../../core/text/i18n";
import { registerScreen } from "../../../ui/screens";
import type { TextInput } from "../../../ui/text-input";
import { addTextInputObject } from "../../../ui/text/text";
import { EryouButton } from "../kit/button";
import { eryouBackdrop, eryouWindow } from "../kit/frames";
import { EryouList, type EryouListRow } from "../kit/list";
import { eryouText, EryouTextSize, fitText, PIXELS_PER_UNIT } from "../kit/text";
import { EryouScreen } from "../screen";
import { type EryouSearchCandidate, fourDigits, matchesQuery } from "./candidates";

export interface EryouSearchRequest {
  candidates: EryouSearchCandidate[];
  currentId?: SpeciesId;
  onPick(speciesId: SpeciesId): void;
}

const PAGE = 8;
const KEY_STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -PAGE, PageDown: PAGE };
const BUTTON_STEPS: Partial<Record<Button, number>> = {
  [Button.UP]: -1,
  [Button.DOWN]: 1,
  [Button.LEFT]: -PAGE,
  [Button.RIGHT]: PAGE,
};

/** With the focus at once, the browser would type the key that opened the search. */
const FOCUS_DELAY_MS = 60;

/** Finds a species for the starter screen by its number or its name. */
export class EryouSpeciesSearchUiHandler extends EryouScreen<EryouSearchRequest> {
  input!: TextInput;
  matches: EryouSearchCandidate[] = [];
  #request?: EryouSearchRequest;
  #list!: EryouList;
  #count!: Phaser.GameObjects.Text;

  setup(): void {
    const { small, tiny } = EryouTextSize;
    this.input = addTextInputObject([17, 25.5, 286 * PIXELS_PER_UNIT, 13 * PIXELS_PER_UNIT], TextStyle.TOOLTIP_CONTENT);
    Object.assign(this.input, { maxLength: 16, placeholder: t("eryou/screens:search.placeholder") });
    this.input.on("textchange", () => this.#applyFilter());
    this.input.on("key", (event: KeyboardEvent) => this.#onInputKey(event));
    this.input.on("enter", () => this.isOpen() && this.#pick());
    this.input.on("escape", () => this.isOpen() && this.#escape());
    this.#count = eryouText(270, 11, "", { size: small }).setOrigin(1, 0);
    this.#list = new EryouList(14, 43, 292, 116, {
      rowHeight: 12,
      fontSize: small,
      stateFontSize: tiny,
      onSelect: () => this.getUi().playSelect(),
    });
    const hint = eryouText(15, 162, "", { size: tiny }).setAlpha(0.85);
    this.createContainer("eryou-search", [
      eryouBackdrop(0.55),
      eryouWindow(8, 6, 304, 168),
      eryouText(15, 10, t("eryou/screens:search.title"), { style: TextStyle.SUMMARY_GOLD }),
      this.#count,
      new EryouButton([275, 9, 32, 14], t("eryou/screens:search.close"), () => this.ifOpen(() => this.closeOverlay())),
      eryouWindow(13, 24, 294, 16, WindowVariant.XTHIN),
      this.input,
      this.#list,
      fitText(hint, t("eryou/screens:search.hint"), 290),
    ]);
  }

  override show(request: EryouSearchRequest): boolean {
    super.show(request);
    this.#request = request;
    this.input.setText("");
    this.#applyFilter(request.currentId);
    setTimeout(() => this.isOpen() && this.input.focus(), FOCUS_DELAY_MS);
    return true;
  }

  #applyFilter(target?: SpeciesId): void {
    const candidates = this.#request?.candidates ?? [];
    const query = this.input.text.trim();
    this.matches = candidates.filter((candidate) => matchesQuery(candidate, query));
    const noMatch: EryouListRow = { kind: "header", label: t("eryou/screens:search.noMatch", { query }) };
    const cursor = this.matches.findIndex(({ speciesId }) => speciesId === target);
    this.#list.setRows(this.matches.length > 0 ? this.matches.map(toRow) : [noMatch], cursor);
    const counts = { matches: this.matches.length, all: candidates.length };
    fitText(this.#count, t(query ? "eryou/screens:search.some" : "eryou/screens:search.all", counts), 110);
  }

  #onInputKey(event: KeyboardEvent): void {
    // Even up and down are the field's: the game would move the cursor a second time.
    event.stopPropagation();
    if (this.isOpen() && !event.isComposing && event.key in KEY_STEPS) {
      event.preventDefault();
      this.#moveCursor(KEY_STEPS[event.key]);
    }
  }

  #escape(): void {
    if (this.input.text) {
      this.input.setText("");
      this.#applyFilter();
    } else {
      this.closeOverlay();
    }
  }

  /** Never a key that is typed: the field keeps those. A phone's buttons and a gamepad's work beside it. */
  protected onButton(button: Button): boolean {
    if (button === Button.CANCEL) {
      this.closeOverlay();
      return true;
    }
    if (button === Button.ACTION || button === Button.SUBMIT) {
      this.#pick();
      return true;
    }
    const rows = BUTTON_STEPS[button];
    if (rows) {
      this.#moveCursor(rows);
    }
    return !!rows;
  }

  /** Wraps around. */
  #moveCursor(rows: number): void {
    const count = this.matches.length;
    if (count > 1) {
      this.#list.setCursor((this.#list.getCursor() + rows + PAGE * count) % count);
      this.getUi().playSelect();
    } else {
      this.getUi().playError();
    }
  }

  #pick(): void {
    const match = this.matches.at(this.#list.getCursor());
    const request = this.#request;
    if (match) {
      this.closeOverlay(() => request?.onPick(match.speciesId));
    } else {
      this.getUi().playError();
    }
  }

  override clear(): void {
    super.clear();
    this.input.blur();
    this.#request = undefined;
  }
}

function toRow({ speciesId, name, state, restricted, iconKey, iconFrame }: EryouSearchCandidate): EryouListRow {
  const icon = { key: iconKey, frame: iconFrame, scale: 0.36 };
  return { label: `${fourDigits(speciesId)}  ${name}`, state, enabled: !restricted, icon };
}

registerScreen(UiMode.ERYOU_SEARCH, () => new EryouSpeciesSearchUiHandler(UiMode.ERYOU_SEARCH), {
  menuButton: "leaves",
});

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_SEARCH]: EryouSearchRequest;
  }
}
