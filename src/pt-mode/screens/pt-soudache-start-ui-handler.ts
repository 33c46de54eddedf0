/*
 * Draws a screen from the `ROWS` table, in which a row flips a flag on `run.ptStart`, leads out,
 * or merely informs. `setup` builds it hidden, `show` takes the caller's `leave` callback, and
 * buttons go through `processInput` to `#act`. Flags are written straight to the run's pending
 * state, and `updateText` reads them back from there, so the screen keeps no copy. Once `leave`
 * has been taken, buttons do nothing until the next `show`.
 */
import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { addChoiceZone } from "../../ui/battle/pointing";
import { registerScreen } from "../../ui/screens";
import { addTextObject, colorAs } from "../../ui/text/text";
import { UiHandler } from "../../ui/ui-handler";
import { addWindow } from "../../ui/window";

/** Where the screen leads. */
export type PtStartExit = "shop" | "start" | "cancel";

/**
 * `id` picks the label and the description among the texts. A row with neither `option` nor `exit`
 * can be selected but changes nothing.
 */
interface Row {
  id: string;
  /** The scene's field that the row flips. */
  option?: "ptSoudachePendingNoRetreatMode" | "ptSoudachePendingTalentMode";
  exit?: PtStartExit;
}

/**
 * The order here is both the order on the screen and the numbering of the cursor.
 */
const ROWS: Row[] = [
  { id: "welcome" },
  { id: "noRetreat", option: "ptSoudachePendingNoRetreatMode" },
  { id: "talentMode", option: "ptSoudachePendingTalentMode" },
  { id: "shop", exit: "shop" },
  { id: "start", exit: "start" },
  { id: "cancel", exit: "cancel" },
];

const HEADER_HEIGHT = 24;
const OPTIONS_WIDTH = 192;
const ROW_HEIGHT = 16;
/**
 * Row 0 starts at 24 + 6 = 30, row 2 at 62. Labels, values, pointer zones and the frame all use
 * this, so they stay in line.
 */
const rowY = (row: number): number => HEADER_HEIGHT + 6 + row * ROW_HEIGHT;

interface PtStartRequest {
  leave: (exit: PtStartExit) => void;
}

/** The options of a PT run, and the way to its shop. Nothing is paid here. */
export class PtSoudacheStartUiHandler extends UiHandler<PtStartRequest> {
  #container!: Phaser.GameObjects.Container;
  #frame!: Phaser.GameObjects.NineSlice;
  #description!: Phaser.GameObjects.Text;
  #values: Phaser.GameObjects.Text[] = [];
  /** Gone once it is taken: the screen stays in sight while it fades. */
  #leave?: PtStartRequest["leave"];

  override setup(): void {
    const { add } = globalScene;
    // The space below the header is 156 high, and the description's column is 128 wide.
    const [height, asideWidth] = [180 - HEADER_HEIGHT, 320 - OPTIONS_WIDTH];
    this.#description = addTextObject(OPTIONS_WIDTH + 8, rowY(0) + 2, "", TextStyle.SETTINGS_LABEL, {
      fontSize: "72px",
      wordWrap: { width: (asideWidth - 16) * 6 },
    });
    this.#frame = add
      .nineslice(4, 0, "summary_moves_cursor", "highlight", OPTIONS_WIDTH - 8, ROW_HEIGHT, 1, 1, 1, 1)
      .setOrigin(0);
    // Rows without an option get a text as well, which stays empty, so that an index in `#values`
    // is the index of the row.
    this.#values = ROWS.map((_, i) =>
      addTextObject(OPTIONS_WIDTH - 34, rowY(i), "", TextStyle.WINDOW).setOrigin(0.5, 0),
    );
    // Later children are drawn over earlier ones: the windows must come before the texts, and the
    // frame goes last.
    this.#container = add.container(0, -180, [
      add.rectangle(0, 0, 320, 180, 0x424242, 0.8).setOrigin(0),
      addWindow(0, 0, 320, HEADER_HEIGHT),
      addTextObject(8, 4, t("ptMode:start.title"), TextStyle.SETTINGS_LABEL),
      addWindow(0, HEADER_HEIGHT, OPTIONS_WIDTH, height),
      addWindow(OPTIONS_WIDTH, HEADER_HEIGHT, asideWidth, height),
      ...ROWS.flatMap(({ id }, i) => [
        addTextObject(8, rowY(i), t(`ptMode:start.${id}.label`), TextStyle.SETTINGS_LABEL),
        addChoiceZone([4, rowY(i), OPTIONS_WIDTH - 8, ROW_HEIGHT], {
          mode: UiMode.PT_SOUDACHE_START,
          select: () => this.setCursor(i),
        }),
      ]),
      ...this.#values,
      this.#description,
      this.#frame,
    ]);
    this.getUi().add(this.#container.setVisible(false));
  }

  override show(request: PtStartRequest): boolean {
    super.show(request);
    // Set anew at every showing, because leaving uses it up.
    this.#leave = request.leave;
    this.#container.setVisible(true);
    // Also fills in the texts, so the flags show their present state from the start.
    this.setCursor(0);
    return true;
  }

  /** The way back to the title drops all that was bought in the shop. */
  override isFinal(button: Button): boolean {
    // With nothing pending there is nothing to lose, and the cancel button is not final.
    return button === Button.CANCEL && globalScene.run.ptStart.ptSoudachePendingSpent > 0;
  }

  override processInput(button: Button): boolean {
    // No callback means that the screen has already been left: a second press during the fade
    // can't leave twice or flip an option.
    const isHandled = !!this.#leave && this.#act(button);
    if (isHandled) {
      this.getUi().playSelect();
      // Flipping an option does not move the cursor, so the texts must be renewed here.
      this.updateText();
    }
    return isHandled;
  }

  /**
   * Answers whether the button had a use, which decides about the sound.
   */
  #act(button: Button): boolean {
    const { option, exit } = ROWS[this.cursor]!;
    const isChosen = button === Button.ACTION || button === Button.SUBMIT;
    if (button === Button.UP || button === Button.DOWN) {
      // Wraps around: with six rows, up from row 0 gives (0 + 5) % 6 = 5, and down from row 5
      // gives 0. Adding five instead of taking one off keeps the remainder from turning negative.
      return this.setCursor((this.cursor + (button === Button.UP ? ROWS.length - 1 : 1)) % ROWS.length);
    }
    // An option has two states, so left, right and confirm all do the same.
    if (option && (isChosen || button === Button.LEFT || button === Button.RIGHT)) {
      const { ptStart } = globalScene.run;
      ptStart[option] = !ptStart[option];
      return true;
    }
    // The cancel button leaves from any row; confirm leaves only from a row with an exit.
    const way = button === Button.CANCEL ? "cancel" : isChosen && exit;
    if (way) {
      // Cleared before the call, not after: if `leave` showed this screen again at once, clearing
      // later would wipe out the new callback.
      const leave = this.#leave!;
      this.#leave = undefined;
      leave(way);
    }
    // Confirming the welcome row counts as handled although it changes nothing.
    return isChosen || !!way;
  }

  override setCursor(row: number): boolean {
    const moved = super.setCursor(row);
    // Done even when the cursor has not moved, so that the frame is in place at the first showing.
    this.#frame.setY(rowY(row));
    this.updateText();
    return moved;
  }

  updateText(): void {
    ROWS.forEach(({ option }, i) => {
      if (option) {
        const isOn = globalScene.run.ptStart[option];
        const value = this.#values[i]!.setText(t(isOn ? "ptMode:start.on" : "ptMode:start.off"));
        colorAs(value, isOn ? TextStyle.SETTINGS_SELECTED : TextStyle.SETTINGS_VALUE);
      }
    });
    this.#description.setText(t(`ptMode:start.${ROWS[this.cursor]!.id}.description`));
  }

  override clear(): void {
    super.clear();
    this.#container.setVisible(false);
  }
}
registerScreen(UiMode.PT_SOUDACHE_START, () => new PtSoudacheStartUiHandler(UiMode.PT_SOUDACHE_START), { fade: "own" });

/**
 * Merges into the table of requests, which ties this mode to the type that `show` expects.
 */
declare module "../../ui/screens" {
  interface ScreenRequests {
    [UiMode.PT_SOUDACHE_START]: PtStartRequest;
  }
}
