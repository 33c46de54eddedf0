import { CritterType } from "../../../core/enums/creature";
import { SummaryUiPage } from "../../../core/enums/menus";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { padInt } from "../../../core/numbers";
import { t } from "../../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import type { PlayerCritter } from "../../../field/player-critter";
import type { Move } from "../../../moves/move";
import { squeezeToFit } from "../../text/fit";
import { ScrollingText } from "../../text/scrolling-text";
import { addTextObject } from "../../text/text";
import { addChoiceZone, type Choice } from "../pointing";
import { SummaryPage } from "./page";

const SLOTS = 4;
/** Behind the creature's moves: the way back, or the move that is offered. */
export const EXTRA_ROW = SLOTS;
const ROW_HEIGHT = 16;
const DESCRIPTION = { x: 8, y: 114, width: 1200, lines: 3 };

/** The creature's moves, and a cursor to choose among them. */
export class MovesPage extends SummaryPage {
  readonly #critter: PlayerCritter;
  readonly #newMove: Move | null;
  readonly #list = globalScene.add.container(5, 26);
  readonly #rows: Phaser.GameObjects.Container[];
  readonly #extraRow: Phaser.GameObjects.Container;
  readonly #description: ScrollingText;
  /** Marks the slot that was picked to change places. */
  #mark: Phaser.GameObjects.Image | null = null;
  #arrow: Phaser.GameObjects.Image | null = null;
  #blinking: Phaser.Time.TimerEvent | null = null;

  constructor(critter: PlayerCritter, newMove: Move | null, choiceOf: (row: number) => Choice) {
    super(SummaryUiPage.MOVES);
    this.#critter = critter;
    this.#newMove = newMove;
    this.#rows = Array.from({ length: SLOTS }, (_, slot) => this.#createSlot(slot));
    this.#extraRow = this.#createExtraRow();
    this.#list.add([...this.#rows, this.#extraRow]);
    for (let row = 0; row <= EXTRA_ROW; row++) {
      this.#list.add(addChoiceZone([0, row * ROW_HEIGHT, 204, ROW_HEIGHT], choiceOf(row)));
    }
    const { x, y, width, lines } = DESCRIPTION;
    const text = addTextObject(x, y, "", TextStyle.WINDOW_ALT, { wordWrap: { width, useAdvancedWrap: true } });
    this.#description = new ScrollingText(text, lines);
    this.add([this.#list, text]);
    this.once("destroy", () => this.hideCursor());
  }

  #createSlot(slot: number): Phaser.GameObjects.Container {
    const move = this.#critter.moveset[slot];
    const row = globalScene.add.container(0, slot * ROW_HEIGHT);
    if (!move) {
      return row.add([...createName("-", TextStyle.SUMMARY), ...createPp("--/--")]);
    }
    const maxPp = move.getMovePp();
    return row.add([
      this.#createTypeIcon(move.getMove()),
      ...createName(move.getName(), TextStyle.SUMMARY),
      ...createPp(`${padPp(maxPp - move.ppUsed)}/${padPp(maxPp)}`),
    ]);
  }

  #createExtraRow(): Phaser.GameObjects.Container {
    const move = this.#newMove;
    const row = globalScene.add.container(0, EXTRA_ROW * ROW_HEIGHT);
    row.add(globalScene.add.image(0, 1, "summary_moves_overlay_row").setOrigin(0));
    return move
      ? row.add([
          this.#createTypeIcon(move),
          ...createName(move.name, TextStyle.SUMMARY_PINK),
          ...createPp(`${padPp(move.pp)}/${padPp(move.pp)}`),
        ])
      : row.add(createName(t("critterSummary:cancel"), TextStyle.SUMMARY)).setVisible(false);
  }

  #createTypeIcon(move: Move): Phaser.GameObjects.Image {
    const frame = CritterType[this.#critter.getMoveType(move)].toLowerCase();
    return globalScene.add.image(2, 8, getLocalizedAtlasKey("types"), frame).setOrigin(0, 0.5);
  }

  setExtraRowVisible(isVisible: boolean): void {
    this.#extraRow.setVisible(isVisible);
  }

  getMove(row: number): Move | null {
    return row === EXTRA_ROW ? this.#newMove : (this.#critter.moveset[row]?.getMove() ?? null);
  }

  /** The cursor goes to a row, whose move is described below. */
  showCursor(row: number, markedRow: number): void {
    this.#description.show(this.getMove(row)?.effect ?? "");
    this.#arrow ??= this.#addCursor("highlight");
    this.#arrow.setY(row * ROW_HEIGHT).setVisible(true);
    this.#blinking?.remove();
    this.#blinking = globalScene.time.addEvent({
      loop: true,
      delay: fixedInt(600),
      callback: () => {
        this.#arrow?.setVisible(false);
        globalScene.time.delayedCall(fixedInt(100), () => this.#arrow?.setVisible(true));
      },
    });
    if (markedRow === -1) {
      this.#mark?.destroy();
      this.#mark = null;
    } else {
      this.#mark ??= this.#addCursor("select");
      this.#mark.setY(markedRow * ROW_HEIGHT);
      this.#list.moveBelow(this.#mark, this.#arrow);
    }
  }

  #addCursor(frame: string): Phaser.GameObjects.Image {
    const cursor = globalScene.add.image(-1, 0, "summary_moves_cursor", frame).setOrigin(0);
    this.#list.add(cursor);
    return cursor;
  }

  hideCursor(): void {
    this.#blinking?.remove();
    this.#arrow?.destroy();
    this.#mark?.destroy();
    this.#blinking = this.#arrow = this.#mark = null;
  }

  clearDescription(): void {
    this.#description.show("");
  }

  /** The creature keeps the new order. */
  swapMoves(a: number, b: number): void {
    const { moveset } = this.#critter;
    [moveset[a], moveset[b]] = [moveset[b]!, moveset[a]!];
    [this.#rows[a], this.#rows[b]] = [this.#rows[b]!, this.#rows[a]!];
    this.#rows.forEach((row, slot) => row.setY(slot * ROW_HEIGHT));
  }
}

const padPp = (pp: number): string => padInt(pp, 2, "  ");

const createName = (name: string, style: TextStyle): Phaser.GameObjects.GameObject[] => [
  squeezeToFit(addTextObject(38, 0, name, style), 109),
];

const createPp = (numbers: string): Phaser.GameObjects.GameObject[] => [
  globalScene.add.image(150, 4, "summary_moves_overlay_pp").setOrigin(0),
  addTextObject(199, 0, numbers, TextStyle.SUMMARY).setOrigin(1, 0),
];
