import type Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { registerScreen } from "../../../ui/screens";
import type { RevelationCard } from "../../revelations/card";
import type { EryouRewardItem } from "../../rewards/items";
import type { EryouRewardScreenConfig } from "../../rewards/screen-config";
import { EryouButton } from "../kit/button";
import { eryouBackdrop, eryouCursor, eryouTapZone, eryouWindow, SCREEN_HEIGHT, SCREEN_WIDTH } from "../kit/frames";
import { addRevelationCardIcon } from "../kit/icons";
import { EryouPanel } from "../kit/panel";
import { eryouText, EryouTextSize, fitText, revelationRarityStyle } from "../kit/text";
import { EryouScreen } from "../screen";
import { addLineIcon, cardDetailText, displayName, say } from "./lines";

const { MONEY, SUMMARY_GOLD, SUMMARY_GREEN, SUMMARY_PINK, WINDOW } = TextStyle;
const { body, small, tiny, title } = EryouTextSize;

const FRAME = { x: 52, y: 14, width: 216 };
const MIDDLE = SCREEN_WIDTH / 2;
const [LEFT, RIGHT] = [64, 256];
/** The keys that won the battle must not choose what comes next. */
const LOCK_SECONDS = 2;
/** Among the actions. */
const BACK = 1;

/** What a clear has paid, and the choice of what to play next. */
export class EryouRewardUiHandler extends EryouScreen<EryouRewardScreenConfig> {
  actionCursor = 0;
  /** While the keys drive the cursor of the cards, and not that of the actions. */
  cardCursor?: number;
  detailOpen = false;
  #config!: EryouRewardScreenConfig;
  #actions: { run?: () => void; button: EryouButton }[] = [];
  #cardRows: { card: RevelationCard; y: number }[] = [];
  #lockedSeconds = 0;
  #lockTicker?: ReturnType<typeof setInterval>;
  #frame!: Phaser.GameObjects.NineSlice;
  #page!: EryouPanel;
  #arrow!: Phaser.GameObjects.Image;
  #hint!: Phaser.GameObjects.Text;

  setup(): void {
    this.#frame = eryouWindow(FRAME.x, FRAME.y, FRAME.width, 150);
    this.#page = new EryouPanel(0, 0, RIGHT);
    this.#arrow = eryouCursor();
    this.#hint = eryouText(MIDDLE, 0, "", { size: tiny }).setOrigin(0.5, 0).setAlpha(0.85);
    this.createContainer("eryou-reward", [eryouBackdrop(0.55), this.#frame, this.#page, this.#arrow, this.#hint]);
  }

  override show(config: EryouRewardScreenConfig): boolean {
    super.show(config);
    this.#config = config;
    this.#lock();
    this.#renderRewards();
    return true;
  }

  #lock(): void {
    clearInterval(this.#lockTicker);
    this.#lockedSeconds = LOCK_SECONDS;
    this.#lockTicker = setInterval(() => {
      if (--this.#lockedSeconds === 0) {
        clearInterval(this.#lockTicker);
      }
      this.#setHint();
    }, 1000);
  }

  #renderRewards(): void {
    const { items, firstClear, unlockText, warnings } = this.#config;
    this.#beginPage(false);
    const top = firstClear ? 46 : 36;
    const pitch = items.length > 7 ? 10 : 13;
    this.#cardRows = [];
    items.forEach((line, i) => this.#drawLine(line, top + i * pitch, pitch));
    if (items.length === 0) {
      this.#centred(top, say("nothing"), WINDOW);
    }
    const bottom = top + Math.max(1, items.length) * pitch;
    this.#centred(bottom + 2, unlockText ?? "", SUMMARY_GREEN);
    // One for each card that found no room.
    warnings.forEach((warning, i) => this.#centred(bottom + (unlockText ? 15 : 2) + 9 * i, warning, SUMMARY_PINK));
    const actionsY = bottom + (warnings.length > 0 ? 6 + 9 * warnings.length : 0) + (unlockText ? 13 : 2);
    this.#drawActions(actionsY + 2);
    this.cardCursor = undefined;
    this.#placeCursors();
    this.#endPage(Math.min(actionsY + 22, 171));
  }

  #beginPage(isDetail: boolean): void {
    this.detailOpen = isDetail;
    this.#page.wipe();
    this.#centred(20, this.#config.title, WINDOW, title);
    this.#centred(33, this.#config.firstClear ? say("firstClear") : "", SUMMARY_GOLD);
  }

  /** The frame ends just below the hint. */
  #endPage(hintY: number): void {
    this.#hint.setY(hintY);
    this.#frame.setSize(FRAME.width, Math.min(hintY + 13, SCREEN_HEIGHT) - FRAME.y);
    this.#setHint();
    this.getUi().playSelect();
  }

  #centred(y: number, text: string, style: TextStyle, size: number = small): void {
    this.#page.text(MIDDLE, y, text, { style, size, width: FRAME.width - 12 }).setOrigin(0.5, 0);
  }

  #drawLine(line: EryouRewardItem, y: number, pitch: number): void {
    const page = this.#page;
    const card = line.kind === "revelation" ? line.card : undefined;
    const indent = page.put(addLineIcon(LEFT + 8, y + 5, line) ?? null) ? 20 : 0;
    page.text(LEFT + indent, y, displayName(line), {
      style: card ? revelationRarityStyle(card.rarity) : WINDOW,
      size: body,
      width: 152 - indent,
    });
    page.text(RIGHT, y, `×${line.count}`, { style: MONEY, size: body, width: 0 }).setOrigin(1, 0);
    if (card) {
      const index = this.#cardRows.push({ card, y }) - 1;
      const open = (): void => this.ifOpen(() => this.#openDetail(index));
      page.put(eryouTapZone(LEFT, y - 2, RIGHT - LEFT, pitch, open));
    }
  }

  #drawActions(y: number): void {
    const { onRetry, onClose, onNext, nextLabel } = this.#config;
    const labels = [say("retry"), say("back"), nextLabel || say("next")];
    this.#actions = [onRetry, onClose, onNext].map((run, i) => {
      const button = new EryouButton([59 + 68 * i, y, 66, 16], labels[i], () => this.ifOpen(() => this.#choose(i)));
      return { run, button: this.#page.put(button.setEnabled(!!run)) };
    });
    this.actionCursor = this.#actions.findIndex(({ run }) => run);
  }

  #placeCursors(): void {
    const isOnCards = this.cardCursor !== undefined;
    const row = this.#cardRows.at(this.cardCursor ?? 0);
    this.#actions.forEach(({ button }, i) => button.setFocus(!isOnCards && i === this.actionCursor));
    this.#arrow
      .setVisible(!!row)
      .setAlpha(isOnCards ? 1 : 0.45)
      .setPosition(LEFT - 6, (row?.y ?? 0) + 4.5);
  }

  #setHint(): void {
    const seconds = this.#lockedSeconds;
    const hint = this.detailOpen ? "detail" : seconds > 0 ? "locked" : this.#cardRows.length > 0 ? "cards" : "plain";
    fitText(this.#hint, say(`hints.${hint}`, { seconds }), FRAME.width - 12);
  }

  #openDetail(index: number): void {
    const { card } = this.#cardRows[index];
    this.changePage();
    this.#beginPage(true);
    this.#arrow.setVisible(false);
    this.#page.put(addRevelationCardIcon(LEFT + 12, 64, !!card.kind));
    const text = this.#page.wrapped(LEFT + 30, 46, cardDetailText(card)).setLineSpacing(18);
    this.#page.put(eryouTapZone(FRAME.x, 0, FRAME.width, SCREEN_HEIGHT, () => this.ifOpen(() => this.#closeDetail())));
    this.#endPage(Math.max(text.y + text.displayHeight, 82) + 8);
  }

  /** Held a little longer, or tapped twice, the press would start the next run or leave. */
  #closeDetail(): void {
    this.changePage();
    this.#renderRewards();
  }

  protected onButton(button: Button): boolean {
    const confirms = button === Button.ACTION || button === Button.SUBMIT;
    if (this.detailOpen) {
      if (!confirms && button !== Button.CANCEL) {
        return false;
      }
      this.#closeDetail();
    } else if (confirms && this.cardCursor !== undefined) {
      this.#openDetail(this.cardCursor);
    } else if (confirms || button === Button.CANCEL) {
      this.#choose(confirms ? this.actionCursor : BACK);
    } else {
      return this.#move(button);
    }
    return true;
  }

  #move(button: Button): boolean {
    const cards = this.#cardRows.length;
    const step = button === Button.UP || button === Button.LEFT ? -1 : 1;
    if ((button === Button.UP || button === Button.DOWN) && cards > 0) {
      const from = this.cardCursor ?? (step > 0 ? -1 : 0);
      this.cardCursor = (from + step + cards) % cards;
    } else if (button === Button.LEFT || button === Button.RIGHT) {
      const count = this.#actions.length;
      this.cardCursor = undefined;
      // The way back is always there.
      do {
        this.actionCursor = (this.actionCursor + step + count) % count;
      } while (!this.#actions[this.actionCursor].run);
    } else {
      return false;
    }
    this.#placeCursors();
    this.getUi().playSelect();
    return true;
  }

  #choose(index: number): void {
    const { run } = this.#actions[index];
    const { ui } = globalScene;
    if (!run || this.#lockedSeconds > 0) {
      ui.playError();
      return;
    }
    this.busy = true;
    ui.playSelect();
    // The message box, over which it usually opens, is never on the chain.
    void (ui.getModeChain().length > 0 ? ui.revertMode() : ui.setMode(UiMode.MESSAGE)).then(() => run());
  }

  override clear(): void {
    super.clear();
    clearInterval(this.#lockTicker);
    this.#page.wipe();
  }

  override destroy(): void {
    clearInterval(this.#lockTicker);
    super.destroy();
  }
}

registerScreen(UiMode.ERYOU_REWARD, () => new EryouRewardUiHandler(UiMode.ERYOU_REWARD), { menuButton: "leaves" });

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_REWARD]: EryouRewardScreenConfig;
  }
}
