import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { PartyUiMode } from "../../core/enums/menus";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { formatMoney } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { AwaitableUiHandler } from "../../ui/awaitable-ui-handler";
import { addChoiceZone, type Choice } from "../../ui/battle/pointing";
import { registerScreen } from "../../ui/screens";
import { addTextObject, colorAs } from "../../ui/text/text";
import type { TalentDefinition } from "../definition";
import { CARD_SIZE, TalentOption } from "./talent-option";

/** What is on offer, and what another offer would cost. */
export interface ShopTerms {
  offer: TalentDefinition[];
  cost: number;
  refreshes: number;
  maxRefreshes: number;
  pt: number;
}

interface TalentShopRequest extends ShopTerms {
  /** Gets the place of the talent in the offer. */
  choose: (index: number) => void;
  refresh: () => void;
}

/** Where the cursor stands when it is on no card. */
const [REFRESH, VIEW_PARTY] = [-1, -2];

const CARDS_Y = -140;
const CARD_SCALE = 0.5;
/** From the last card's middle to the run's PT, which are written beside it. */
const ROOM_BESIDE = 24;
const BUTTONS_Y = -62;
const REVEAL_MS = 1250;
const CONFIRM_DELAY_MS = 2000;
/** From here on nobody wants to watch. */
const HASTE = 10;

type Text = Phaser.GameObjects.Text;

const format = (pt: number): string => formatMoney(globalScene.moneyFormat, pt);

/** The player takes one talent of the offer, or pays for another offer. It only asks: whoever opens it acts. */
export class TalentShopUiHandler extends AwaitableUiHandler<TalentShopRequest> {
  talentOptions: TalentOption[] = [];
  #terms!: ShopTerms;
  #takesInput = false;
  #isRefreshing = false;
  #pending: (Phaser.Time.TimerEvent | Phaser.Tweens.Tween)[] = [];
  #cards!: Phaser.GameObjects.Container;
  #buttons!: Phaser.GameObjects.Container;
  #texts!: Record<"price" | "count" | "party" | "pt", Text>;
  #arrow!: Phaser.GameObjects.Image;

  override setup(): void {
    const { add } = globalScene;
    const label = addTextObject(16, 0, t("modifierSelectUiHandler:reroll"), TextStyle.PARTY);
    this.#texts = {
      price: addTextObject(label.x + label.displayWidth + 5, 0, "", TextStyle.MONEY),
      count: addTextObject(16, -12, "", TextStyle.PARTY),
      party: addTextObject(240, 0, t("talentShop:viewParty"), TextStyle.PARTY).setOrigin(1, 0),
      pt: addTextObject(310, 0, "", TextStyle.MONEY).setOrigin(1, 0),
    };
    const zones = [
      addChoiceZone([4, -12, 96, 26], this.#choiceOf(REFRESH)),
      addChoiceZone([172, -8, 72, 22], this.#choiceOf(VIEW_PARTY)),
    ];
    this.#buttons = add.container(0, BUTTONS_Y, [label, ...Object.values(this.#texts), ...zones]).setVisible(false);
    this.#cards = add.container(0, 0).setName("talent-cards");
    this.#arrow = add.image(0, 0, "cursor").setVisible(false);
    this.getUi().add([this.#cards, this.#buttons, this.#arrow]);
  }

  override show(request: TalentShopRequest): boolean {
    if (this.active) {
      return false;
    }
    super.show(request);
    this.#terms = request;
    this.getUi().clearText();
    // The buttons lie over the player's panel.
    void globalScene.showShopOverlay(250);
    this.#layOut(CARD_SCALE);
    globalScene.tweens.killTweensOf(this.#buttons);
    globalScene.tweens.add({ targets: this.#buttons.setVisible(true).setAlpha(0), alpha: 1, duration: 250 });
    this.#reveal();
    this.#later(1500, () => {
      this.#takesInput = true;
      this.#point(0);
    });
    return true;
  }

  /** The old cards shrink away, and those that were paid for grow in their place. */
  updateShop(terms: ShopTerms): void {
    if (this.#isRefreshing) {
      console.warn("[TalentShopUiHandler] 刷新动画进行中，忽略本次刷新请求");
      return;
    }
    this.#isRefreshing = true;
    this.#takesInput = false;
    this.#terms = terms;
    this.#dismissCards();
    this.#later(250, () => {
      this.#layOut(0.01);
      this.talentOptions.forEach((card, i) => {
        const grow = { targets: card, scale: CARD_SCALE, delay: 50 * i, duration: 250, ease: "Cubic.easeOut" };
        globalScene.tweens.add({ ...grow, onComplete: () => card.show(0) });
      });
      this.#point(0);
      this.#later(750, () => {
        this.#isRefreshing = false;
        this.#takesInput = true;
      });
    });
  }

  canRefresh(): boolean {
    const { cost, refreshes, maxRefreshes, pt } = this.#terms;
    return refreshes < maxRefreshes && pt >= cost;
  }

  #layOut(scale: number): void {
    const { offer, cost, refreshes, maxRefreshes, pt } = this.#terms;
    const slice = 320 / (offer.length + 2);
    const end = Math.min(slice * (offer.length + 0.5), globalScene.ptEarnedText.getTopLeft().x - ROOM_BESIDE);
    this.talentOptions = offer.map((talent, i) =>
      new TalentOption(end - slice * (offer.length - 1 - i), CARDS_Y, talent)
        .setScale(scale)
        .add(addChoiceZone([-CARD_SIZE / 2, -CARD_SIZE / 2, CARD_SIZE, CARD_SIZE], this.#choiceOf(i))),
    );
    this.#cards.add(this.talentOptions);
    const texts = this.#texts;
    texts.price.setText(t("talentShop:price", { cost: format(cost) }));
    colorAs(texts.price, this.canRefresh() ? TextStyle.MONEY : TextStyle.PARTY_RED);
    texts.count.setText(`[${refreshes}/${maxRefreshes}]`);
    colorAs(texts.count, refreshes < maxRefreshes ? TextStyle.PARTY : TextStyle.PARTY_RED);
    texts.pt.setText(t("talentShop:balance", { pt: format(pt) }));
  }

  /** From left to right, ever faster. */
  #reveal(): void {
    const cards = this.talentOptions;
    if (globalScene.gameSpeed > HASTE) {
      cards.forEach((card) => card.show(0));
      return;
    }
    let shown = 0;
    const revealUpTo = (share: number): void => {
      while (shown < Math.floor(share * cards.length)) {
        cards[shown++]!.show(Math.floor((1 - share) * REVEAL_MS) * 0.325);
      }
    };
    this.#pending.push(
      globalScene.tweens.addCounter({
        from: 0,
        to: 1,
        duration: REVEAL_MS,
        ease: "Sine.easeIn",
        onUpdate: (tween) => revealUpTo(tween.getValue() ?? 0),
        onComplete: () => revealUpTo(1),
      }),
    );
  }

  #dismissCards(): void {
    const cards = this.talentOptions.splice(0);
    const onComplete = (): void => cards.forEach((card) => card.destroy());
    globalScene.tweens.add({ targets: cards, scale: 0.01, alpha: 0, duration: 250, ease: "Cubic.easeIn", onComplete });
    this.#arrow.setVisible(false);
  }

  #later(delay: number, action: () => void): void {
    this.#pending.push(globalScene.time.delayedCall(delay, action));
  }

  // Choosing

  override get isReady(): boolean {
    return this.#takesInput;
  }

  override processInput(button: Button): boolean {
    const isUsed = this.#takesInput && this.#answer(button);
    if (isUsed) {
      this.getUi().playSelect();
    }
    return isUsed;
  }

  #answer(button: Button): boolean {
    if (button === Button.CANCEL || (button === Button.ACTION && this.cursor === REFRESH)) {
      return (
        this.canRefresh() && this.#ask(t("talentShop:confirmRefresh", this.#refreshWords), this.shownWith!.refresh)
      );
    }
    if (button !== Button.ACTION) {
      return this.setCursor(this.#getNeighbours()[button] ?? this.cursor);
    }
    if (this.cursor === VIEW_PARTY) {
      return this.#viewParty();
    }
    const { cursor } = this;
    const { name } = this.talentOptions[cursor]!.talent;
    return this.#ask(t("talentShop:confirmPick", { name }), () => {
      this.#takesInput = false;
      this.shownWith!.choose(cursor);
    });
  }

  #getNeighbours(): Partial<Record<Button, number>> {
    const { UP, DOWN, LEFT, RIGHT } = Button;
    const { cursor } = this;
    if (cursor === VIEW_PARTY) {
      return { [UP]: 0, [DOWN]: this.canRefresh() ? REFRESH : 0 };
    }
    if (cursor === REFRESH) {
      return { [UP]: VIEW_PARTY, [DOWN]: 0, [LEFT]: VIEW_PARTY, [RIGHT]: VIEW_PARTY };
    }
    const count = this.talentOptions.length;
    const below = this.canRefresh() ? REFRESH : VIEW_PARTY;
    return { [UP]: below, [DOWN]: below, [LEFT]: (cursor + count - 1) % count, [RIGHT]: (cursor + 1) % count };
  }

  #choiceOf(cursor: number): Choice {
    return {
      mode: UiMode.TALENT_SHOP,
      isOpen: () => this.#takesInput && (cursor !== REFRESH || this.canRefresh()),
      select: () => this.setCursor(cursor),
    };
  }

  override setCursor(cursor: number): boolean {
    const moves = cursor !== this.cursor;
    if (moves) {
      this.#point(cursor);
    }
    return moves;
  }

  #point(cursor: number): void {
    this.talentOptions[this.cursor]?.setHighlight(false);
    this.cursor = cursor;
    const card = this.talentOptions[cursor];
    const arrow = this.#arrow.setVisible(true).setAngle(card ? 90 : 0);
    if (card) {
      card.setHighlight(true);
      arrow.setPosition(card.x, card.y - 50 * CARD_SCALE);
      this.getUi().showText(card.talent.shortDescription, { delay: 0 });
    } else if (cursor === REFRESH) {
      arrow.setPosition(10, BUTTONS_Y + 5);
      this.getUi().showText(t("talentShop:refreshHint", this.#refreshWords), { delay: 0 });
    } else {
      const { x, displayWidth } = this.#texts.party;
      arrow.setPosition(x - displayWidth - 6, BUTTONS_Y + 5);
      this.getUi().showText(t("talentShop:viewPartyHint"), { delay: 0 });
    }
  }

  get #refreshWords(): Record<string, string | number> {
    const { cost, refreshes, maxRefreshes: max } = this.#terms;
    return { cost: format(cost), remaining: max - refreshes, max };
  }

  #ask(question: string, act: () => void): true {
    const ui = this.getUi();
    const answer = (then: () => void) => (): void =>
      void ui.revertMode().then(() => {
        this.#takesInput = true;
        then();
      });
    const [yes, no] = [answer(act), answer(() => this.#point(this.cursor))];
    // Also while the question is being written: a second press would ask it twice.
    this.#takesInput = false;
    ui.showText(question, {
      callback: () =>
        void ui.setOverlayMode(UiMode.CONFIRM, { yes, no, yOffset: 1, delay: CONFIRM_DELAY_MS, isYesFinal: true }),
    });
    return true;
  }

  #viewParty(): true {
    const ui = this.getUi();
    const request = { ...this.shownWith!, ...this.#terms };
    const comeBack = async (): Promise<void> => {
      await ui.setMode(UiMode.TALENT_SHOP, request);
      this.#later(300, () => this.setCursor(VIEW_PARTY));
    };
    void ui.setMode(UiMode.PARTY, { purpose: PartyUiMode.CHECK, choose: () => void comeBack() });
    return true;
  }

  // The end

  override clear(): void {
    super.clear();
    this.destroy();
    this.cursor = 0;
    this.getUi().clearText();
    void globalScene.hideShopOverlay(250);
    this.#dismissCards();
    const onComplete = (): void => void this.#buttons.setVisible(false);
    globalScene.tweens.add({ targets: this.#buttons, alpha: 0, duration: 250, ease: "Cubic.easeIn", onComplete });
  }

  override destroy(): void {
    this.#pending.splice(0).forEach((step) => step.remove());
    this.#takesInput = false;
    this.#isRefreshing = false;
  }
}
registerScreen(UiMode.TALENT_SHOP, () => new TalentShopUiHandler(UiMode.TALENT_SHOP), { fade: "own" });

declare module "../../ui/screens" {
  interface ScreenRequests {
    [UiMode.TALENT_SHOP]: TalentShopRequest;
  }
}
