import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { genderContext } from "../../../core/text/gender";
import { i18n, t } from "../../../core/text/i18n";
import { achvs } from "../../../save/achvs";
import { vouchers } from "../../../save/vouchers";
import { addZone, onTap, takesPointer } from "../../battle/pointing";
import { MessageUiHandler } from "../../message/message-ui-handler";
import { registerScreen } from "../../screens";
import { ScrollBar } from "../../scroll-bar";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { addWindow } from "../../window";
import { addPage, createHeaderHints, HEADER_HEIGHT, PAGE_WIDTH, showPage } from "./page";

const ROWS = 4;
const COLS = 17;
const PITCH = 18;
const GRID = { x: 6, y: HEADER_HEIGHT + 9 };
const DETAILS_Y = 112;
const TITLE_WIDTH = 174;
const SCORE_WIDTH = 46;
const UNLOCK_WIDTH = 98;

/** An achievement or a voucher, as far as the player may see it. */
interface Entry {
  icon: string;
  isBlack: boolean;
  title: string;
  description: string;
  score?: number;
  unlock: string;
}

const PAGES = [
  { getName: (): string => t("achv:Achievements.name", genderContext()), list: listAchvs },
  { getName: (): string => t("voucher:vouchers"), list: listVouchers },
];

/** What the player has achieved and may still achieve; on a second page, the vouchers that are given once. */
export class AchvsUiHandler extends MessageUiHandler {
  #page = 0;
  #entries: Entry[] = [];
  /** The first row in sight. */
  #scroll = 0;
  #container!: Phaser.GameObjects.Container;
  #header!: Phaser.GameObjects.Text;
  #hints?: Phaser.GameObjects.Container;
  #icons!: Phaser.GameObjects.Image[];
  #scrollBar!: ScrollBar;
  #highlight!: Phaser.GameObjects.NineSlice;
  #titleWindow!: Phaser.GameObjects.NineSlice;
  #scoreWindow!: Phaser.GameObjects.NineSlice;
  #title!: Phaser.GameObjects.Text;
  #score!: Phaser.GameObjects.Text;
  #unlock!: Phaser.GameObjects.Text;

  override setup(): void {
    const { add } = globalScene;
    const centred = (x: number): Phaser.GameObjects.Text =>
      addTextObject(x, DETAILS_Y + 12, "", TextStyle.WINDOW).setOrigin(0.5);
    this.#header = addTextObject(8, 4, "", TextStyle.SETTINGS_LABEL);
    this.#icons = Array.from({ length: ROWS * COLS }, (_, cell) =>
      add
        .image(...placeOf(cell), "items")
        .setOrigin(0)
        .setScale(0.5),
    );
    this.#scrollBar = new ScrollBar(PAGE_WIDTH - 8, GRID.y - 2, 4, ROWS * PITCH + 2, ROWS);
    this.#scrollBar.setDraggable((row) => this.setScrollCursor(Phaser.Math.Clamp(row, 0, this.#lastScroll)));
    this.#highlight = add.nineslice(0, 0, "select_cursor_highlight", undefined, 18, 18, 1, 1, 1, 1).setOrigin(0);
    this.#titleWindow = addWindow(0, DETAILS_Y, TITLE_WIDTH, 24);
    this.#scoreWindow = addWindow(TITLE_WIDTH, DETAILS_Y, SCORE_WIDTH, 24);
    this.#title = centred(0);
    this.#score = centred(TITLE_WIDTH + SCORE_WIDTH / 2);
    this.#unlock = centred(PAGE_WIDTH - UNLOCK_WIDTH / 2);
    this.message = addTextObject(8, DETAILS_Y + 28, "", TextStyle.WINDOW, { maxLines: 2 });
    this.message.setWordWrapWidth((PAGE_WIDTH - 16) * 6);
    this.#container = addPage().add([
      addWindow(0, 0, PAGE_WIDTH, HEADER_HEIGHT),
      addWindow(0, HEADER_HEIGHT, PAGE_WIDTH, DETAILS_Y - HEADER_HEIGHT),
      addWindow(PAGE_WIDTH - UNLOCK_WIDTH, DETAILS_Y, UNLOCK_WIDTH, 24),
      addWindow(0, DETAILS_Y + 24, PAGE_WIDTH, 42),
      this.#titleWindow,
      this.#scoreWindow,
      this.#header,
      ...this.#icons,
      this.#scrollBar,
      ...this.#icons.map((_, cell) => this.#addCellZone(cell)),
      this.#highlight,
      this.#title,
      this.#score,
      this.#unlock,
      this.message,
    ]);
  }

  #addCellZone(cell: number): Phaser.GameObjects.Zone {
    const [x, y] = placeOf(cell);
    const zone = addZone(x - 1, y - 1, PITCH, PITCH);
    const select = (): void => {
      if (takesPointer(UiMode.ACHIEVEMENTS) && this.#entryAt(cell)) {
        this.getUi().setCursor(cell);
      }
    };
    onTap(zone, UiMode.ACHIEVEMENTS, select);
    return zone.on("pointermove", (pointer: Phaser.Input.Pointer) => pointer.isDown || select());
  }

  override show(): boolean {
    super.show();
    this.#turnTo(0);
    showPage(this.#container);
    return true;
  }

  get #rows(): number {
    return Math.ceil(this.#entries.length / COLS);
  }

  get #lastScroll(): number {
    return Math.max(0, this.#rows - ROWS);
  }

  #entryAt(cell: number): Entry | undefined {
    return this.#entries[cell + this.#scroll * COLS];
  }

  #turnTo(page: number): void {
    this.#page = page;
    this.#entries = PAGES[page]!.list();
    this.#header.setText(PAGES[page]!.getName());
    this.#hints?.destroy();
    this.#hints = createHeaderHints(UiMode.ACHIEVEMENTS, [Button.ACTION, PAGES[1 - page]!.getName()]);
    this.#container.add(this.#hints);
    this.#scrollBar.setTotalRows(Math.max(this.#rows, ROWS));
    this.#goTo(0, 0);
  }

  override processInput(button: Button): boolean {
    const isUsed = this.#obey(button);
    if (isUsed) {
      this.getUi().playSelect();
    }
    return isUsed;
  }

  #obey(button: Button): boolean {
    const { cursor } = this;
    const column = cursor % COLS;
    const lastCell = this.#entries.length - 1 - this.#scroll * COLS;
    switch (button) {
      case Button.ACTION:
        this.#turnTo(1 - this.#page);
        return true;
      case Button.CANCEL:
        void this.getUi().revertMode();
        return true;
      case Button.UP:
        if (cursor >= COLS) {
          return this.setCursor(cursor - COLS);
        }
        return this.#scroll > 0 ? this.setScrollCursor(this.#scroll - 1) : this.#goToFootOf(column);
      case Button.DOWN:
        if (cursor < (ROWS - 1) * COLS && cursor - column + COLS <= lastCell) {
          // The last row may be shorter.
          return this.setCursor(Math.min(cursor + COLS, lastCell));
        }
        return this.#scroll < this.#lastScroll ? this.setScrollCursor(this.#scroll + 1) : this.#goTo(0, column);
      case Button.LEFT:
        return this.setCursor(column === 0 ? Math.min(cursor + COLS - 1, lastCell) : cursor - 1);
      case Button.RIGHT:
        return this.setCursor(column === COLS - 1 || cursor >= lastCell ? cursor - column : cursor + 1);
      default:
        return false;
    }
  }

  #goToFootOf(column: number): boolean {
    const row = Math.floor((this.#entries.length - 1 - column) / COLS);
    return this.#goTo(this.#lastScroll, (row - this.#lastScroll) * COLS + column);
  }

  override setCursor(cell: number): boolean {
    return cell !== this.cursor && this.#goTo(this.#scroll, cell);
  }

  setScrollCursor(row: number): boolean {
    return row !== this.#scroll && this.#goTo(row, this.cursor);
  }

  /** A cell beyond the list stands for its last entry. */
  #goTo(scroll: number, cell: number): true {
    this.#scroll = scroll;
    this.cursor = Math.max(0, Math.min(cell, this.#entries.length - 1 - scroll * COLS));
    this.#scrollBar.setScrollCursor(scroll);
    this.#icons.forEach((icon, i) => drawIcon(icon, this.#entryAt(i)));
    const [x, y] = placeOf(this.cursor);
    this.#highlight.setPosition(x - 1, y - 1);
    this.#showDetails(this.#entryAt(this.cursor));
    return true;
  }

  #showDetails(entry?: Entry): void {
    const hasScore = entry?.score !== undefined;
    const width = hasScore ? TITLE_WIDTH : TITLE_WIDTH + SCORE_WIDTH;
    this.#titleWindow.setSize(width, 24);
    this.#scoreWindow.setVisible(hasScore);
    squeezeToFit(this.#title.setText(entry?.title ?? "").setX(width / 2), width - 12);
    squeezeToFit(this.#score.setText(hasScore ? `${entry.score}pt` : ""), SCORE_WIDTH - 12);
    this.#unlock.setText(entry?.unlock ?? "");
    this.showText(entry?.description ?? "");
  }

  override clear(): void {
    super.clear();
    this.clearText();
    this.#container.setVisible(false);
  }
}
registerScreen(UiMode.ACHIEVEMENTS, () => new AchvsUiHandler(UiMode.ACHIEVEMENTS));

const placeOf = (cell: number): [x: number, y: number] => [
  GRID.x + (cell % COLS) * PITCH,
  GRID.y + Math.floor(cell / COLS) * PITCH,
];

function drawIcon(icon: Phaser.GameObjects.Image, entry?: Entry): void {
  icon.setVisible(!!entry);
  if (entry) {
    icon.setFrame(entry.icon).setTint(entry.isBlack ? 0 : 0xffffff);
  }
}

function dateOf(unlocks: Record<string, number>, id: string): string | undefined {
  return Object.hasOwn(unlocks, id) ? new Date(unlocks[id]!).toLocaleDateString(i18n.resolvedLanguage) : undefined;
}

function listAchvs(): Entry[] {
  const { achvUnlocks, gender } = globalScene.gameData;
  return Object.values(achvs).map((achv) => {
    const date = dateOf(achvUnlocks, achv.id);
    const isHidden = achv.isHidden(achvUnlocks);
    return {
      icon: isHidden ? "unknown" : achv.getIconImage(),
      isBlack: !date && !isHidden,
      title: date ? achv.getName(gender) : "???",
      description: isHidden ? "" : achv.getDescription(),
      score: achv.score,
      unlock: date ?? t("achv:Locked.name"),
    };
  });
}

function listVouchers(): Entry[] {
  return Object.values(vouchers).map((voucher) => {
    const date = dateOf(globalScene.gameData.voucherUnlocks, voucher.id);
    return {
      icon: voucher.getIconImage(),
      isBlack: !date,
      title: voucher.getName(),
      description: voucher.description,
      unlock: date ?? t("voucher:locked"),
    };
  });
}
