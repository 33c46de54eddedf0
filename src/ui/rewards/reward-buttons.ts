import { TextStyle } from "../../core/enums/text-style";
import { formatMoney } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { canAfford } from "../../rewards/prices";
import { type Choice, offerToPointer } from "../battle/pointing";
import { recolor } from "../settings/setting-row";
import { addTextObject } from "../text/text";
import { RewardButton } from "./reward-rows";

const RIGHT = 320;
const BASELINE = -62;
const LINE = 12;
const FADE_MS = 250;

/** Around a word, for a finger: a tap that meets nothing would leave the screen. */
const REACH = { beside: 10, above: 6, below: 3 };

const text = (key: string): string => t(`modifierSelectUiHandler:${key}`);

type Container = Phaser.GameObjects.Container;

function isInReach(reach: typeof REACH, x: number, y: number, text: Phaser.GameObjects.Text): boolean {
  const { beside, above, below } = reach;
  const { width, height, scale } = text;
  const isBeside = x < -beside / scale || x > width + beside / scale;
  return !isBeside && y >= -above / scale && y <= height + below / scale;
}

/** What can be done below the rewards, and the way on where there are none. */
export class RewardButtons {
  readonly #reroll: Container;
  readonly #rerollCost: Phaser.GameObjects.Text;
  readonly #lock: Container;
  readonly #lockLabel: Phaser.GameObjects.Text;
  readonly #manageItems: Container;
  readonly #checkTeam: Container;
  readonly #continue: Container;
  readonly #continueLabel: Phaser.GameObjects.Text;
  readonly #widths: { manageItems: number; checkTeam: number };
  canManageItems = false;
  canLockTiers = false;
  isPrize = false;

  constructor(choiceOf: (button: RewardButton) => Choice, goOn: Choice) {
    const label = (key: string, originX = 0): Phaser.GameObjects.Text =>
      addTextObject(-4, -2, text(key), TextStyle.PARTY).setOrigin(originX, 0);
    const reroll = label("reroll");
    this.#rerollCost = addTextObject(0, 0, "", TextStyle.MONEY).setPositionRelative(reroll, reroll.displayWidth + 5, 1);
    this.#lockLabel = label("lockRarities");
    const manageItems = label("manageItems", 1);
    const checkTeam = label("checkTeam", 1);
    this.#continueLabel = addTextObject(-24, 0, text("continueNextWaveButton"), TextStyle.MESSAGE);
    this.#widths = { manageItems: manageItems.displayWidth, checkTeam: checkTeam.displayWidth };

    const choices: [Phaser.GameObjects.Text, Choice][] = [
      [reroll, choiceOf(RewardButton.REROLL)],
      [this.#rerollCost, choiceOf(RewardButton.REROLL)],
      [this.#lockLabel, choiceOf(RewardButton.LOCK_TIERS)],
      [manageItems, choiceOf(RewardButton.MANAGE_ITEMS)],
      [checkTeam, choiceOf(RewardButton.CHECK_TEAM)],
      [this.#continueLabel, goOn],
    ];
    choices.forEach(([word, choice]) => {
      // The reroll stands right above the lock.
      const hitArea = word === this.#lockLabel ? { ...REACH, above: 0 } : REACH;
      offerToPointer(word.setInteractive({ hitArea, hitAreaCallback: isInReach, useHandCursor: true }), choice);
    });

    const button = (x: number, content: Phaser.GameObjects.Text[], y = BASELINE): Container =>
      globalScene.add.container(x, y, content).setVisible(false);
    this.#reroll = button(16, [reroll, this.#rerollCost]);
    this.#lock = button(16, [this.#lockLabel]);
    this.#manageItems = button(RIGHT - this.#widths.checkTeam - 21, [manageItems]);
    this.#checkTeam = button(RIGHT - 1, [checkTeam]);
    this.#continue = button(RIGHT / 2, [this.#continueLabel], -90);
  }

  get containers(): Container[] {
    return [this.#reroll, this.#lock, this.#manageItems, this.#checkTeam, this.#continue];
  }

  /** Waits out of sight until the rewards have come. `rewardsY` is where they lie when there are any. */
  reset(hasRewards: boolean, rewardsY: number): void {
    globalScene.tweens.getTweensOf(this.containers).forEach((fade) => fade.stop());
    this.containers.forEach((container) => container.setVisible(false).setAlpha(0));
    this.#reroll.setY(BASELINE - (this.canLockTiers ? LINE : 0));
    this.#continueLabel.setVisible(!hasRewards).setY(rewardsY - 5 - this.#continue.y);
  }

  show(canReroll: boolean): void {
    const fadeIn = (container: Container, alpha: number): void => {
      container.setVisible(true);
      globalScene.tweens.add({ targets: container, alpha, duration: FADE_MS });
    };
    const rerollAlpha = canReroll ? 1 : 0.5;
    fadeIn(this.#reroll, rerollAlpha);
    fadeIn(this.#checkTeam, 1);
    if (this.canManageItems) {
      fadeIn(this.#manageItems, 1);
    }
    if (this.canLockTiers) {
      fadeIn(this.#lock, rerollAlpha);
    }
    if (!canReroll) {
      fadeIn(this.#continue, 1);
    }
  }

  hide(): void {
    for (const container of this.containers.filter(({ visible }) => visible)) {
      globalScene.tweens.add({
        targets: container,
        alpha: 0,
        duration: FADE_MS,
        onComplete: () => container.setVisible(false),
      });
    }
  }

  updateRerollCost(cost: number): void {
    const formattedMoney = formatMoney(globalScene.moneyFormat, cost);
    this.#rerollCost.setVisible(cost >= 0).setText(t("modifierSelectUiHandler:rerollCost", { formattedMoney }));
    recolor(this.#rerollCost, canAfford(cost) ? TextStyle.MONEY : TextStyle.PARTY_RED);
  }

  updateLock(): void {
    recolor(this.#lockLabel, globalScene.lockModifierTiers ? TextStyle.SUMMARY_BLUE : TextStyle.PARTY);
  }

  getCursorPosition(button: RewardButton): [x: number, y: number] {
    const y = BASELINE + 4;
    const { manageItems, checkTeam } = this.#widths;
    switch (button) {
      case RewardButton.REROLL:
        return [6, y - (this.canLockTiers ? LINE : 0)];
      case RewardButton.MANAGE_ITEMS:
        return [RIGHT - manageItems - checkTeam - 30, y];
      case RewardButton.CHECK_TEAM:
        return [RIGHT - checkTeam - 10, y];
      case RewardButton.LOCK_TIERS:
        return [6, y];
    }
  }

  getDescription(button: RewardButton): string {
    const reroll = this.isPrize && !globalScene.lockModifierTiers ? "rerollPrizeDesc" : "rerollDesc";
    return text([reroll, "transferDesc", "checkTeamDesc", "lockRaritiesDesc"][button]!);
  }
}
