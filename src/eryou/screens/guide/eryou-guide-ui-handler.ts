import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { clipBy } from "../../../ui/clip";
import { registerScreen } from "../../../ui/screens";
import { ScrollBar } from "../../../ui/scroll-bar";
import { eryouBackdrop, eryouWindow } from "../kit/frames";
import { EryouList } from "../kit/list";
import { followPointer, localPoint, RowDrag } from "../kit/pointer";
import { eryouText, EryouTextSize, fitText, PIXELS_PER_UNIT, wrappedAt } from "../kit/text";
import { EryouTitleBand } from "../kit/title-band";
import { EryouScreen } from "../screen";
import { type EryouGuideChapter, eryouGuideChapters } from "./chapters";

const BODY = { x: 103, y: 39, width: 210, height: 128 };
/** About a line's, which is higher in Japanese. */
const ROW_HEIGHT = 8.7;
/** A touch there is the scroll bar's. */
const BAR_STRIP = 16;
/** In pixels of the canvas. */
const SWIPE = 110;

/** The rules of the mode, a chapter a page. */
export class EryouGuideUiHandler extends EryouScreen {
  page = 0;
  bodyScroll = 0;
  #chapters: EryouGuideChapter[] = [];
  readonly #drag = new RowDrag(ROW_HEIGHT);
  #lineHeight = ROW_HEIGHT;
  /** What the text leaves free above its first line. */
  #edge = 0;
  #lines = 0;
  /** The present touch has scrolled the text, and so is no swipe. */
  #hasDragged = false;
  #titleBand!: EryouTitleBand;
  #index!: EryouList;
  #heading!: Phaser.GameObjects.Text;
  #body!: Phaser.GameObjects.Text;
  #hint!: Phaser.GameObjects.Text;
  #bar!: ScrollBar;

  setup(): void {
    const { x, y, width, height } = BODY;
    const { small, tiny } = EryouTextSize;
    this.#titleBand = new EryouTitleBand(() => this.ifOpen(() => this.closeOverlay()), TextStyle.WINDOW);
    this.#index = new EryouList(4, 26, 88, 150, {
      fontSize: tiny + 4,
      rowHeight: 10,
      onSelect: (page) => this.#turnTo(page),
    });
    this.#heading = eryouText(x, 26, "", { style: TextStyle.SUMMARY_GOLD });
    this.#body = eryouText(x, y, "", { size: small, ...wrappedAt(width - 4), lineSpacing: 10 });
    // Only whole lines are shown.
    clipBy(this.#body, () => {
      const box = [x, y + this.#edge, width, this.#linesInSight * this.#lineHeight] as const;
      return box.map((length) => length * PIXELS_PER_UNIT) as [number, number, number, number];
    });
    this.#hint = eryouText(x, 169, "", { size: tiny - 4 }).setAlpha(0.85);
    this.#bar = new ScrollBar(310, y, 3, height, this.#linesInSight).setDraggable((row) =>
      this.#scrollTo(row * this.#lineHeight),
    );
    const wheelZone = globalScene.add.zone(x, y, width, height).setOrigin(0).setInteractive();
    wheelZone.on("wheel", (_pointer: unknown, _dx: number, dy: number) => this.#scrollBodyBy(dy > 0 ? 1 : -1));
    this.createContainer("eryou-guide", [
      eryouBackdrop(),
      this.#titleBand,
      eryouWindow(0, 22, 96, 158),
      eryouWindow(96, 22, 224, 158),
      this.#index,
      this.#heading,
      this.#body,
      this.#hint,
      wheelZone,
      this.#bar,
    ]);
    followPointer(this.container, {
      down: (pointer) => this.#startDrag(pointer),
      move: (pointer) => this.isOpen() && this.#pull(pointer),
      up: (pointer) => this.#drag.end(pointer),
    });
  }

  override show(): boolean {
    super.show();
    this.page = 0;
    this.#drag.end();
    this.#chapters = eryouGuideChapters();
    const rows = this.#chapters.map(({ title }) => ({ label: title }));
    this.#index.setRows(rows, 0);
    this.#renderPage();
    return true;
  }

  protected onButton(button: Button): boolean {
    switch (button) {
      case Button.UP:
      case Button.DOWN: {
        const step = button === Button.UP ? -1 : 1;
        if (!(this.#scrolls ? this.#scrollBodyBy(step) : this.#index.move(step))) {
          this.getUi().playError();
        }
        return true;
      }
      case Button.LEFT:
      case Button.RIGHT:
      case Button.ACTION:
      case Button.SUBMIT:
        this.#turn(button === Button.LEFT ? -1 : 1);
        return true;
      case Button.CANCEL:
        this.closeOverlay();
        return true;
      default:
        return false;
    }
  }

  protected override onSwipe(dx: number, dy: number): void {
    if (this.#hasDragged) {
      return;
    }
    if (dx <= -SWIPE && -dx > Math.abs(dy)) {
      this.closeOverlay();
    } else if (Math.abs(dy) >= SWIPE && Math.abs(dy) > Math.abs(dx)) {
      this.#turn(-Math.sign(dy));
    }
  }

  #turn(pages: number): void {
    if (this.#index.setCursor(this.page + pages)) {
      this.#turnTo(this.page + pages);
    } else {
      this.getUi().playError();
    }
  }

  #turnTo(page: number): void {
    this.page = page;
    this.getUi().playSelect();
    this.#renderPage();
  }

  #renderPage(): void {
    const { title, lines } = this.#chapters[this.page];
    const pageLabel = t("eryou/guide:page", { page: this.page + 1, pages: this.#chapters.length });
    this.#titleBand.write(t("eryou/guide:title"), pageLabel, 104);
    fitText(this.#heading, title, BODY.width);
    this.#writeBody(lines);
    this.#bar.setTotalRows(this.#lines, this.#linesInSight);
    this.#bar.setVisible(this.#scrolls);
    fitText(this.#hint, t(this.#scrolls ? "eryou/guide:scrollHint" : "eryou/guide:hint"), BODY.width);
    this.#scrollTo(0);
  }

  #writeBody(lines: string[]): void {
    const { height, lineSpacing, padding, scaleY, text } = this.#body.setText(lines);
    this.#lines = this.#body.getWrappedText(text).length;
    this.#edge = (padding.top ?? 0) * scaleY;
    this.#lineHeight = ((height - (padding.bottom ?? 0) + lineSpacing) * scaleY - this.#edge) / this.#lines;
  }

  get #linesInSight(): number {
    return Math.floor(BODY.height / this.#lineHeight);
  }

  get #bodyMaxScroll(): number {
    return Math.max(0, this.#lines - this.#linesInSight) * this.#lineHeight;
  }

  get #scrolls(): boolean {
    return this.#bodyMaxScroll > 0;
  }

  /** Answers whether the text moved. */
  #scrollBodyBy(rows: number): boolean {
    const before = this.bodyScroll;
    if (this.#scrolls) {
      this.#scrollTo(before + rows * this.#lineHeight);
    }
    return this.bodyScroll !== before;
  }

  #scrollTo(offset: number): void {
    this.bodyScroll = Phaser.Math.Clamp(offset, 0, this.#bodyMaxScroll);
    this.#body.y = BODY.y - this.bodyScroll;
    this.#bar.setScrollCursor(Math.round(this.bodyScroll / this.#lineHeight));
  }

  #startDrag(pointer: Phaser.Input.Pointer): void {
    this.#hasDragged = false;
    const { x, y } = localPoint(this.container, pointer);
    const text = new Phaser.Geom.Rectangle(BODY.x, BODY.y, BODY.width - BAR_STRIP, BODY.height);
    if (pointer.wasTouch && this.isOpen() && this.#scrolls && text.contains(x, y)) {
      this.#drag.start(pointer, y);
    }
  }

  #pull(pointer: Phaser.Input.Pointer): void {
    const rows = this.#drag.pull(pointer, localPoint(this.container, pointer).y);
    if (rows !== 0) {
      this.#hasDragged = true;
      this.#scrollBodyBy(-rows);
    }
  }
}

registerScreen(UiMode.ERYOU_GUIDE, () => new EryouGuideUiHandler(UiMode.ERYOU_GUIDE), { menuButton: "leaves" });
