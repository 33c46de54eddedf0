import type Phaser from "phaser";
import { groupDigits } from "../../../core/text/numbers";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { registerScreen } from "../../../ui/screens";
import { formatRemaining } from "../../abyss/progress";
import { heldItemDescription } from "../../items/held-items";
import { type EryouActionResult, refused } from "../../result";
import { msUntilEryouShopRefresh } from "../../shop/clock";
import type { EryouShopOffer } from "../../shop/offer";
import {
  buyEryouShopOffer,
  DAILY_REROLLS,
  ensureEryouShop,
  eryouShopPurchasedSlots,
  eryouShopRerollCost,
  eryouShopRerollUsedToday,
  rerollEryouShop,
  spendablePt,
} from "../../shop/shop";
import { EryouButton } from "../kit/button";
import { eryouWindow } from "../kit/frames";
import type { EryouListRow } from "../kit/list";
import { EryouTextSize, WIDE_GAP } from "../kit/text";
import type { WayBack } from "../screen";
import { CounterScreen } from "./counter-screen";
import { SHELF_COLUMNS, shelfCell } from "./shelf-cell";

const { SUMMARY_GOLD } = TextStyle;
const { body, tiny } = EryouTextSize;

const INFO_Y = 138;
const INFO_HEIGHT = 24;

/** The menu's rows. */
const MENU = ["header", "pt", "stone", "gap", "back"] as const;

const STEPS: Partial<Record<Button, [columns: number, rows: number]>> = {
  [Button.UP]: [0, -1],
  [Button.DOWN]: [0, 1],
  [Button.LEFT]: [-1, 0],
  [Button.RIGHT]: [1, 0],
};

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/shop:${key}`, values);

/** A menu of the shops, and the shelf of the one that is open. There `cursor` is a slot. */
export class EryouShopUiHandler extends CounterScreen {
  #isAtShelf = false;
  /** What has been pressed once, and the next time is done: the cursor's offer is bought, or the whole shelf goes. */
  #armed?: "offer" | "reroll";
  #menuWindows!: Phaser.GameObjects.NineSlice[];

  setup(): void {
    this.#menuWindows = [eryouWindow(0, 22, 114, 141), eryouWindow(114, 22, 206, 141)];
    this.build("eryou-shop", 131, [...this.#menuWindows, eryouWindow(0, 163, 320, 17)]);
  }

  override show(request: WayBack): boolean {
    this.#isAtShelf = false;
    return super.show(request);
  }

  /** The shelf opens with the cursor on its dearest offer. */
  override isFinal(button: Button): boolean {
    return button === Button.ACTION && this.#isAtShelf && this.#armed !== "offer";
  }

  protected override onButton(button: Button): boolean {
    if (!this.#isAtShelf || button === Button.CANCEL) {
      return super.onButton(button);
    }
    const step = STEPS[button];
    if (step) {
      const wrap = (index: number): number => (index + SHELF_COLUMNS) % SHELF_COLUMNS;
      this.#select(
        wrap(this.cursor + step[0]) + SHELF_COLUMNS * wrap(Math.floor(this.cursor / SHELF_COLUMNS) + step[1]),
      );
    } else if (button === Button.ACTION || button === Button.SUBMIT) {
      this.#confirmOffer();
    } else if (button === Button.STATS) {
      this.#reroll();
    } else {
      return false;
    }
    return true;
  }

  protected confirmRow(index: number): void {
    if (MENU[index] === "pt") {
      this.#turnTo(true);
    } else if (MENU[index] === "back") {
      this.close();
    } else {
      this.getUi().playError();
    }
  }

  protected override goBack(): void {
    if (this.#isAtShelf) {
      this.#turnTo(false);
    } else {
      this.close();
    }
  }

  #turnTo(isAtShelf: boolean): void {
    this.#isAtShelf = isAtShelf;
    this.changePage();
    this.#select(0);
  }

  #select(slot: number): void {
    this.cursor = slot;
    this.#armed = undefined;
    this.answer("");
  }

  #confirmOffer(): void {
    if (this.#armed === "offer" || this.#isSold(this.cursor)) {
      this.#deal(() => buyEryouShopOffer(this.data, this.cursor));
    } else {
      this.#arm("offer", "");
    }
  }

  #arm(what: "offer" | "reroll", message: string): void {
    this.#armed = what;
    this.changePage();
    this.answer(message);
  }

  /** The button touches the lowest offer: who misses that by a millimetre is asked. */
  #tapReroll(): void {
    if (this.#armed === "reroll") {
      this.#reroll();
    } else {
      this.#arm("reroll", say("reroll.armed"));
    }
  }

  #reroll(): void {
    this.#deal(() => rerollEryouShop(this.data));
  }

  /** Never on a shelf that has come since the player last saw it. */
  #deal(make: () => EryouActionResult): void {
    this.#armed = undefined;
    this.changePage();
    this.settle(this.#restockIfDue() ? refused(say("buy.gone")) : make());
  }

  /** A new shelf is saved at once, or a reload would be a free reroll. */
  #restockIfDue(): boolean {
    const isNew = ensureEryouShop(this.data);
    if (isNew) {
      this.#armed = undefined;
      void globalScene.gameData.saveSystem();
    }
    return isNew;
  }

  #isSold(slot: number): boolean {
    return eryouShopPurchasedSlots(this.data).includes(slot);
  }

  protected render(): void {
    this.#restockIfDue();
    const { data } = this;
    const page = this.#isAtShelf ? "shelf" : "menu";
    const words = {
      offers: data.shopOffers!.length,
      bought: eryouShopPurchasedSlots(data).length,
      used: eryouShopRerollUsedToday(data),
      cap: DAILY_REROLLS,
      time: formatRemaining(msUntilEryouShopRefresh()),
    };
    this.titleBand.write(say(`${page}.title`), `PT ${groupDigits(spendablePt())}`, 96);
    [this.list, ...this.#menuWindows].forEach((part) => part.setVisible(!this.#isAtShelf));
    this.panel.wipe();
    this.panel.text(6, 167.5, say(`${page}.hint`, words), { size: tiny });
    if (this.#isAtShelf) {
      this.#drawShelf(data.shopOffers!, words.used >= DAILY_REROLLS);
    } else {
      this.#drawMenu(words);
    }
  }

  #drawMenu(words: Record<string, unknown>): void {
    const rows: Record<(typeof MENU)[number], EryouListRow> = {
      header: { kind: "header", label: say("menu.header") },
      pt: { label: say("menu.pt.label"), state: say("menu.pt.state", words), stateStyle: SUMMARY_GOLD },
      stone: { label: say("menu.stone.label"), state: say("menu.stone.state"), enabled: false },
      gap: { kind: "gap", label: "" },
      back: { label: say("menu.back.label") },
    };
    const chosen = MENU[this.list.setRows(MENU.map((id) => rows[id])).getCursor()];
    this.panel.text(120, 27, say(`menu.${chosen}.title`), { style: SUMMARY_GOLD, size: body });
    let y = 41;
    for (const paragraph of say(`menu.${chosen}.text`, words).split("\n")) {
      y += this.panel.paragraph(120, y, paragraph) + 4;
    }
  }

  #drawShelf(offers: EryouShopOffer[], isCapped: boolean): void {
    const { panel } = this;
    for (const offer of offers) {
      const { slot } = offer;
      const state = { isSelected: slot === this.cursor, isArmed: this.#armed === "offer", isSold: this.#isSold(slot) };
      const onTap = this.onTap(() => {
        const hasMoved = !state.isSelected;
        this.#armed = hasMoved ? undefined : this.#armed;
        if (this.getUi().gate.marks(hasMoved) || hasMoved) {
          this.#select(slot);
        } else {
          this.getUi().processInput(Button.ACTION);
        }
      });
      panel.put(shelfCell(offer, state, onTap));
    }
    const offer = offers[this.cursor]!;
    const label = isCapped
      ? say("reroll.buttonCapped")
      : say("reroll.button", { cost: eryouShopRerollCost(this.data) });
    const reroll = this.onTap(() => (isCapped ? this.#reroll() : this.#tapReroll()));
    panel.put(eryouWindow(4, INFO_Y, 222, INFO_HEIGHT));
    panel.text(10, INFO_Y + 3.5, this.message || offer.name + WIDE_GAP + offer.detail, {
      style: SUMMARY_GOLD,
      size: tiny,
      width: 210,
    });
    panel.text(10, INFO_Y + 11.5, this.#subLine(offer), { size: tiny, width: 210 });
    panel
      .put(new EryouButton([228, INFO_Y, 88, INFO_HEIGHT], label, reroll))
      .setEnabled(!isCapped)
      .setFocus(this.#armed === "reroll");
  }

  /** What an item costs stands on its card: here is room for what it does. */
  #subLine({ slot, price, payload }: EryouShopOffer): string {
    const missing = price - spendablePt();
    if (this.#isSold(slot)) {
      return say("shelf.bought");
    }
    if (payload.kind === "heldItem" && this.#armed !== "offer") {
      // Only Chinese texts break their lines, and need no blank there.
      return heldItemDescription(payload.itemId).replaceAll("\n", "");
    }
    if (missing > 0) {
      return say("shelf.short", { missing: groupDigits(missing) });
    }
    return this.#armed === "offer" ? say("shelf.armed") : say("shelf.price", { price: groupDigits(price) });
  }
}
registerScreen(UiMode.ERYOU_SHOP, () => new EryouShopUiHandler(UiMode.ERYOU_SHOP), { uses: ["stats"] });

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_SHOP]: WayBack;
  }
}
