import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { t } from "../../../core/text/i18n";
import { newestFirst, type RunHistoryData, type RunHistoryEntry } from "../../../save/game-data/run-history";
import { addChoiceZone, takesPointer } from "../../battle/pointing";
import { registerScreen } from "../../screens";
import { ScrollBar } from "../../scroll-bar";
import { addTextObject } from "../../text/text";
import { UiHandler } from "../../ui-handler";
import { addWindow } from "../../window";
import { addHeader, addPage, createHeaderHints, HEADER_HEIGHT, showPage } from "../records/page";
import { ENTRY_PITCH, ENTRY_SIZE, RunEntryContainer } from "./run-entry";

const VISIBLE = 3;
const MARGIN = 7;

/** The finished runs, the newest first. The cursor counts from the first of them. */
export class RunHistoryUiHandler extends UiHandler {
  #runs: RunHistoryEntry[] = [];
  /** Each is built when it comes near: all at once would be hundreds of creatures and texts. */
  #rows: RunEntryContainer[] = [];
  #scroll = 0;
  #container!: Phaser.GameObjects.Container;
  #scrollBar!: ScrollBar;
  #hints?: Phaser.GameObjects.Container;
  /** A new one for each showing. */
  #list?: Phaser.GameObjects.Container;
  #highlight?: Phaser.GameObjects.NineSlice;

  override setup(): void {
    this.#scrollBar = new ScrollBar(313, HEADER_HEIGHT + 1, 4, 152, VISIBLE).setDraggable((row) => this.#dragTo(row));
    const zones = Array.from({ length: VISIBLE }, (_, row) =>
      addChoiceZone([MARGIN, HEADER_HEIGHT + row * ENTRY_PITCH, ENTRY_SIZE.width - 4, ENTRY_SIZE.height], {
        mode: UiMode.RUN_HISTORY,
        isOpen: () => this.#scroll + row < this.#runs.length,
        select: () => this.setCursor(this.#scroll + row),
        atOnce: true,
      }),
    );
    this.#container = addPage().add([addHeader(t("menu:runHistory")), ...zones, this.#scrollBar]);
  }

  override show(): boolean {
    super.show();
    this.#empty();
    this.#list = globalScene.add.container(MARGIN, HEADER_HEIGHT);
    // Below the header.
    this.#container.addAt(this.#list, 1);
    this.#hints?.destroy();
    this.#hints = createHeaderHints(UiMode.RUN_HISTORY);
    this.#container.add(this.#hints);
    showPage(this.#container);
    void this.#populateRuns(this.#list);
    return true;
  }

  async #populateRuns(list: Phaser.GameObjects.Container): Promise<void> {
    const history = await globalScene.gameData.getRunHistoryData().catch((error: unknown): RunHistoryData => {
      console.error("The run history can't be read:", error);
      return {};
    });
    if (!list.active) {
      return;
    }
    this.#runs = newestFirst(history).map((time) => history[time]!);
    const { width, height } = ENTRY_SIZE;
    if (this.#runs.length === 0) {
      const empty = addTextObject(width / 2, 77, t("saveSlotSelectUiHandler:empty"), TextStyle.WINDOW, {
        fontSize: "128px",
      });
      list.add([addWindow(0, 0, width, 154), empty.setOrigin(0.5)]);
      return;
    }
    this.#highlight = globalScene.add.nineslice(
      0,
      0,
      "select_cursor_highlight_thick",
      undefined,
      width,
      height,
      6,
      6,
      6,
      6,
    );
    list.add(this.#highlight.setOrigin(0));
    this.#scrollBar.setTotalRows(this.#runs.length);
    this.setCursor(0);
  }

  override processInput(button: Button): boolean {
    const ui = this.getUi();
    const count = this.#runs.length;
    switch (button) {
      case Button.CANCEL:
        ui.playSelect();
        void ui.revertMode();
        return true;
      case Button.ACTION:
        if (!this.#rows[this.cursor]?.isReadable) {
          return false;
        }
        void ui.setOverlayMode(UiMode.RUN_INFO, { record: this.#runs[this.cursor]! });
        return true;
      case Button.UP:
        return count > 0 && ui.setCursor((this.cursor + count - 1) % count);
      case Button.DOWN:
        return count > 0 && ui.setCursor((this.cursor + 1) % count);
      default:
        return false;
    }
  }

  override setCursor(run: number): boolean {
    this.#scrollTo(Phaser.Math.Clamp(this.#scroll, run - VISIBLE + 1, run));
    this.#highlight!.setY(run * ENTRY_PITCH);
    return super.setCursor(run);
  }

  #dragTo(row: number): void {
    if (takesPointer(UiMode.RUN_HISTORY)) {
      this.#scrollTo(Phaser.Math.Clamp(row, 0, this.#runs.length - VISIBLE));
      this.setCursor(Phaser.Math.Clamp(this.cursor, this.#scroll, this.#scroll + VISIBLE - 1));
    }
  }

  #scrollTo(scroll: number): void {
    const list = this.#list!;
    // Their neighbours pass by while the list scrolls.
    for (let i = Math.max(scroll - 1, 0); i <= scroll + VISIBLE && i < this.#runs.length; i++) {
      list.addAt((this.#rows[i] ??= new RunEntryContainer(this.#runs[i]!, i)), 0);
    }
    if (scroll !== this.#scroll) {
      const y = HEADER_HEIGHT - ENTRY_PITCH * scroll;
      globalScene.tweens.killTweensOf(list);
      globalScene.tweens.add({ targets: list, y, duration: fixedInt(325), ease: "Sine.easeInOut" });
    }
    this.#scroll = scroll;
    this.#scrollBar.setScrollCursor(scroll);
  }

  #empty(): void {
    this.#list?.destroy();
    this.#runs = [];
    this.#rows = [];
    this.cursor = this.#scroll = 0;
    this.#scrollBar.setTotalRows(VISIBLE);
  }

  override clear(): void {
    super.clear();
    this.#empty();
    this.#container.setVisible(false);
  }
}
registerScreen(UiMode.RUN_HISTORY, () => new RunHistoryUiHandler(UiMode.RUN_HISTORY), { fade: "own" });
