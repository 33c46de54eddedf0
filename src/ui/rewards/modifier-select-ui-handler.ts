import { Button } from "../../core/enums/button";
import { ShopCursorTarget } from "../../core/enums/settings";
import { Tutorial } from "../../core/enums/ui";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { t } from "../../core/text/i18n";
import { TmModifierType } from "../../items/kinds/training";
import type { ModifierTypeOption } from "../../items/rolls/pools";
import type { RewardOptions } from "../../items/rolls/rewards";
import { allMoves } from "../../moves/all-moves";
import { getShelves } from "../../rewards/prices";
import { AwaitableUiHandler } from "../awaitable-ui-handler";
import { addChoiceZone, type Choice } from "../battle/pointing";
import { MoveInfoOverlay } from "../battle/screens/move-info-overlay";
import { registerScreen } from "../screens";
import { handleTutorial } from "../tutorial";
import { ModifierOption, UPGRADE_MS } from "./modifier-option";
import { RewardButtons } from "./reward-buttons";
import {
  changeRow,
  getRowItems,
  getShelf,
  moveInRewards,
  RewardButton,
  type RewardPlace,
  RewardRow,
  type RewardRows,
} from "./reward-rows";
import { WareLabel } from "./ware-label";

/** Answers whether the choosing is over. Without a cursor the player wants to leave, with -1 as the row. */
export type RewardCallback = (rowCursor: number, cursor?: number) => boolean;

interface RewardRequest {
  isPlayer: boolean;
  offer: RewardOptions;
  choose: RewardCallback;
  /** In money; below 0 where there are no rerolls. */
  rerollCost: number;
  /** A reroll brings only ordinary rewards in their place. */
  isPrize: boolean;
  /** The next one may follow at once. */
  isReroll: boolean;
}

const WIDTH = 320;
const [TOP, MIDDLE] = [-180, -90];
/** The upper shelf leaves the bar of the player's items free. */
const SHOP_Y = -156;
const SHELF_HEIGHT = 26;
/** What a row leaves free at its sides, and beside a text. */
const [EDGE, GAP] = [12, 4];
/** From a ware's middle up to the end of its picture, and down to that of its price. */
const [WARE_TOP, WARE_BOTTOM] = [5, 19];
/** A row leaves the middle rather than give each of its items less. */
const NARROWEST_SLOT = 30;
const WIDEST_SLOT = 64;
const REVEAL_MS = 1250;
/** From here on nobody wants to watch. */
const HASTE = 10;
/** So long the rewards lie there before a hurried press may take one. */
const SEEN_MS = 450;

/** Of a row: the texts at the top right reach down beside the upper shelf, and further where the enemy has items. */
function getRightEnd(y: number): number {
  const { biomeWaveText, moneyText, ptEarnedText, luckLabelText } = globalScene;
  const beside = [biomeWaveText, moneyText, ptEarnedText, luckLabelText].filter(
    (text) => text.visible && text.getBottomLeft().y > y - WARE_TOP,
  );
  return Math.min(WIDTH - EDGE, ...beside.map((text) => text.getTopLeft().x - GAP));
}

/** The rewards of a won wave, the shop above them and the buttons below. */
export class ModifierSelectUiHandler extends AwaitableUiHandler<RewardRequest> {
  rowCursor = 0;
  options: ModifierOption[] = [];
  shopOptionsRows: ModifierOption[][] = [];
  #player = false;
  #rerollCost = 0;
  #onChoice: RewardCallback | null = null;
  #isSeen = false;
  #container!: Phaser.GameObjects.Container;
  #buttons!: RewardButtons;
  #moveInfo!: MoveInfoOverlay;
  #wareLabel!: WareLabel;
  #arrow: Phaser.GameObjects.Image | null = null;
  #reveal: (Phaser.Time.TimerEvent | Phaser.Tweens.Tween)[] = [];

  override setup(): void {
    this.#buttons = new RewardButtons((cursor) => this.#choiceOf({ row: RewardRow.BUTTONS, cursor }), {
      ...this.#choiceOf({ row: RewardRow.REWARDS, cursor: 0 }),
      atOnce: true,
    });
    this.#container = globalScene.add.container(0, 0, this.#buttons.containers).setName("rewards");
    this.#moveInfo = new MoveInfoOverlay({
      delayVisibility: true,
      scale: 1,
      onSide: true,
      right: true,
      x: 1,
      y: -MoveInfoOverlay.getHeight(1, true) - 1,
      width: WIDTH - 2,
    });
    this.#wareLabel = new WareLabel({
      ...this.#choiceOf({ row: RewardRow.SHOP, cursor: 0 }),
      select: () => false,
      atOnce: true,
    });
    this.getUi().add([this.#container, this.#wareLabel, this.#moveInfo]);
    globalScene.addInfoToggle(this.#moveInfo);
  }

  /** A screen that is open already only lets the player choose again. */
  override show(request: RewardRequest): boolean {
    const { isPlayer, offer, choose, rerollCost, isPrize } = request;
    // It would lie over the wares.
    void globalScene.candyBar.hide();
    if (this.active) {
      this.#onChoice = choose;
      this.setCursor(this.cursor);
      return false;
    }
    super.show(request);
    this.#player = isPlayer;
    globalScene.disableMenu = false;
    this.getUi().clearText();
    globalScene.updateAndShowText(750);
    globalScene.updateBiomeWaveText();
    globalScene.updateMoneyText();
    const shelves = getShelves();
    this.shopOptionsRows = shelves.map((wares, i) =>
      this.#layOut(wares, RewardRow.SHOP + shelves.length - 1 - i, SHOP_Y + SHELF_HEIGHT * i),
    );
    if (shelves.length > 1) {
      this.shopOptionsRows.flat().forEach((ware) => ware.makeCompact());
    }
    this.options = this.#layOut(offer, RewardRow.REWARDS, this.#rewardsY);

    this.#buttons.canManageItems =
      isPlayer && globalScene.getModifiers("CritterHeldItemModifier").some((item) => item.isTransferable);
    this.#buttons.isPrize = isPrize;
    this.#buttons.canLockTiers = globalScene.getModifiers("LockModifierTiersModifier").length > 0;
    this.#buttons.reset(offer.length > 0, this.#rewardsY);
    this.setRerollCost(rerollCost);
    this.updateRerollCostText();
    this.updateLockRaritiesText();

    void globalScene.showShopOverlay(750 * Math.min(globalScene.gameSpeed, HASTE));
    this.#isSeen = false;
    this.#later(fixedInt(SEEN_MS), () => void (this.#isSeen = true));
    this.#revealAll(choose);
    return true;
  }

  #layOut(items: RewardOptions, row: number, y: number): ModifierOption[] {
    const scale = row === RewardRow.REWARDS ? 0.5 : 0.375;
    const right = getRightEnd(y);
    const room = Math.max(2 * right - WIDTH, Math.min(NARROWEST_SLOT * items.length, right - EDGE));
    const middle = Math.min(WIDTH / 2, right - room / 2);
    const slot = Math.min(WIDEST_SLOT, room / items.length);
    const width = slot / scale;
    // Down to the end of the name, where a reroll's price may begin, or of the ware's own price.
    const height = row === RewardRow.REWARDS ? 68 : 74;
    const options = items.map((item, cursor) =>
      new ModifierOption(middle + slot * (cursor - (items.length - 1) / 2), y, item, width)
        .setScale(scale)
        .add(addChoiceZone([-width / 2, -26, width, height], this.#choiceOf({ row, cursor }))),
    );
    this.#container.add(options);
    return options;
  }

  #choiceOf(place: RewardPlace): Choice {
    return {
      mode: UiMode.MODIFIER_SELECT,
      isOpen: () => !!this.#onChoice,
      select: () => {
        const isThere = place.row === this.rowCursor && place.cursor === this.cursor;
        if (!isThere) {
          this.#place(place);
        }
        return !isThere;
      },
    };
  }

  /** One ball after the other, all of which open together; then the wares, and at last the player's turn. */
  #revealAll(callback: RewardCallback): void {
    const { options } = this;
    const wares = this.shopOptionsRows.flat();
    const begin = (): void => void this.#begin(callback);
    if (globalScene.gameSpeed > HASTE) {
      [...options, ...wares].forEach((option) => option.show(0, 0));
      this.#later(fixedInt(100), begin);
      return;
    }
    const upgrades = options.map(({ option }) => option?.upgradeCount ?? 0);
    const most = Math.max(...upgrades, 0);
    let shown = 0;
    const revealUpTo = (share: number): void => {
      const rest = Math.floor((1 - share) * REVEAL_MS) * 0.325 + UPGRADE_MS * most;
      for (; shown < options.length && share >= (shown + 1) / options.length; shown++) {
        options[shown]!.show(rest, upgrades[shown]! - most);
      }
    };
    this.#reveal.push(
      globalScene.tweens.addCounter({
        from: 0,
        to: 1,
        duration: REVEAL_MS,
        ease: "Sine.easeIn",
        onUpdate: (tween) => revealUpTo(tween.getValue() ?? 0),
        onComplete: () => revealUpTo(1),
      }),
    );
    this.#later(1000 + UPGRADE_MS * most, () => wares.forEach((ware) => ware.show(0, 0)));
    this.#later(4000 + UPGRADE_MS * most, begin);
  }

  #later(delay: number, action: () => void): void {
    this.#reveal.push(globalScene.time.delayedCall(delay, action));
  }

  async #begin(callback: RewardCallback): Promise<void> {
    this.#buttons.show(this.#rerollCost >= 0);
    this.#place(this.#getFirstPlace());
    if (await handleTutorial(Tutorial.Select_Item)) {
      this.setCursor(this.cursor);
    }
    this.getUi().gate.turnPage();
    this.#onChoice = callback;
  }

  #getFirstPlace(): RewardPlace {
    const { shopCursorTarget } = globalScene;
    if (shopCursorTarget === ShopCursorTarget.CHECK_TEAM) {
      return { row: RewardRow.BUTTONS, cursor: RewardButton.CHECK_TEAM };
    }
    const hasShop = this.shopOptionsRows.length > 0;
    return {
      row: shopCursorTarget === ShopCursorTarget.SHOP && !hasShop ? RewardRow.REWARDS : shopCursorTarget,
      cursor: 0,
    };
  }

  // Choosing

  get #rows(): RewardRows {
    const { canManageItems, canLockTiers } = this.#buttons;
    return {
      rewards: this.options.length,
      shop: this.shopOptionsRows.map((shelf) => shelf.length),
      canManageItems,
      canLockTiers,
    };
  }

  getRowItems(row: number): number {
    return getRowItems(this.#rows, row);
  }

  override get isReady(): boolean {
    return this.active && !!this.#onChoice;
  }

  /** What costs money, but not one reroll after the other. A reward that has been seen is taken at once. */
  override isFinal(button: Button): boolean {
    if (button !== Button.ACTION) {
      return false;
    }
    switch (this.rowCursor) {
      case RewardRow.BUTTONS:
        return this.cursor === RewardButton.REROLL && !this.shownWith!.isReroll;
      case RewardRow.REWARDS:
        return !this.#isSeen;
      default:
        return true;
    }
  }

  /** A held key would pay for one reroll after the other. */
  override repeats(button: Button): boolean {
    return button !== Button.ACTION;
  }

  override processInput(button: Button): boolean {
    if (!this.#onChoice) {
      return false;
    }
    if (button === Button.ACTION) {
      return this.#choose(this.rowCursor, this.cursor);
    }
    if (button === Button.CANCEL) {
      return this.#player && this.#choose(-1);
    }
    const target = moveInRewards(this.#rows, { row: this.rowCursor, cursor: this.cursor }, button);
    if (!target) {
      return false;
    }
    this.#place(target);
    this.getUi().playSelect();
    return true;
  }

  /** What is refused or bought has its own sound, and the player goes on choosing. */
  #choose(...choice: Parameters<RewardCallback>): boolean {
    if (this.#onChoice!(...choice) || choice[0] < 0) {
      this.#onChoice = null;
      this.#moveInfo.clear();
      this.getUi().hideTooltip();
      this.getUi().playSelect();
    }
    return true;
  }

  #place({ row, cursor }: RewardPlace): void {
    this.rowCursor = row;
    this.setCursor(cursor);
  }

  setRowCursor(row: number): boolean {
    if (row === this.rowCursor) {
      return false;
    }
    this.#place(changeRow(this.#rows, { row: this.rowCursor, cursor: this.cursor }, row));
    return true;
  }

  override setCursor(cursor: number): boolean {
    const moved = super.setCursor(cursor);
    const { rowCursor, options } = this;
    this.#moveInfo.clear();
    this.#wareLabel.setVisible(false);
    if (rowCursor === RewardRow.BUTTONS) {
      this.#point(1, ...this.#buttons.getCursorPosition(cursor));
      this.getUi().showText(this.#buttons.getDescription(cursor));
    } else if (rowCursor === RewardRow.REWARDS && options.length === 0) {
      this.#point(1.25, WIDTH / 3 + 23, this.#rewardsY + 2);
      this.getUi().showText(t("modifierSelectUiHandler:continueNextWaveDescription"));
    } else {
      this.#pointAtItem(cursor);
    }
    return moved;
  }

  get #rewardsY(): number {
    return MIDDLE - (this.shopOptionsRows.length > 1 ? 4 : 22);
  }

  #pointAtItem(cursor: number): void {
    const { rowCursor, options, shopOptionsRows } = this;
    const isReward = rowCursor === RewardRow.REWARDS;
    const row = isReward ? options : getShelf(shopOptionsRows, rowCursor);
    const { x, y, option } = row[cursor]!;
    if (isReward) {
      this.#point(2, x - 20, y + 2);
    } else {
      this.#point(1.5, x - 16, y + 1);
      this.#enlarge(row[cursor]!);
    }
    this.#describe(option);
  }

  /** Below the shelves it lies over the rewards, and a finger that taps it would take one of them. For fingers it stands above. */
  #enlarge(ware: ModifierOption): void {
    const below = SHOP_Y + SHELF_HEIGHT * (this.shopOptionsRows.length - 1) + WARE_BOTTOM;
    const y = globalScene.inputMethod === "touch" ? TOP : below;
    this.#wareLabel.setY(y).show(ware, getRightEnd(y));
  }

  #point(scale: number, x: number, y: number): void {
    if (!this.#arrow) {
      this.#arrow = globalScene.add.image(0, 0, "cursor");
      this.#container.add(this.#arrow);
    }
    this.#arrow.setScale(scale).setPosition(x, y);
  }

  #describe(option: ModifierTypeOption | null): void {
    this.getUi().showText(option?.type.getDescription() ?? "");
    if (option?.type instanceof TmModifierType) {
      this.#moveInfo.show(allMoves[option.type.moveId]!);
    }
  }

  // Prices

  setRerollCost(cost: number): void {
    this.#rerollCost = cost;
  }

  updateRerollCostText(): void {
    this.#buttons.updateRerollCost(this.#rerollCost);
  }

  updateLockRaritiesText(): void {
    this.#buttons.updateLock();
  }

  updateCostText(): void {
    this.shopOptionsRows.flat().forEach((ware) => ware.updateCostText());
    this.updateRerollCostText();
    if (this.#wareLabel.visible) {
      this.#enlarge(getShelf(this.shopOptionsRows, this.rowCursor)[this.cursor]!);
    }
  }

  // The end

  override clear(): void {
    super.clear();
    this.#stopReveal();
    this.#moveInfo.clear();
    this.#onChoice = null;
    this.getUi().clearText();
    this.eraseCursor();
    this.cursor = 0;
    this.rowCursor = 0;
    void globalScene.hideShopOverlay(750 * globalScene.gameSpeed);
    globalScene.hideLuckText(250);
    const gone = [...this.options, ...this.shopOptionsRows.flat()];
    this.options = [];
    this.shopOptionsRows = [];
    globalScene.tweens.add({
      targets: gone,
      scale: 0.01,
      duration: 250,
      ease: "Cubic.easeIn",
      onComplete: () => gone.forEach((option) => option.destroy()),
    });
    this.#buttons.hide();
  }

  eraseCursor(): void {
    this.#arrow?.destroy();
    this.#arrow = null;
    this.#wareLabel.setVisible(false);
  }

  #stopReveal(): void {
    this.#reveal.forEach((step) => step.remove());
    this.#reveal = [];
  }

  override destroy(): void {
    this.#stopReveal();
    this.#onChoice = null;
  }
}
registerScreen(UiMode.MODIFIER_SELECT, () => new ModifierSelectUiHandler(UiMode.MODIFIER_SELECT), {
  fade: "shared",
  menuButton: "covers",
  tapBesideLeaves: true,
});

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.MODIFIER_SELECT]: RewardRequest;
  }
}
