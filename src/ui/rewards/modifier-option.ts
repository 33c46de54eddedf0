import Phaser from "phaser";
import { ModifierTier } from "../../core/enums/item";
import { TextStyle } from "../../core/enums/text-style";
import { formatMoney } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import { getSnareballAtlasKey } from "../../core/rules/snareballs";
import { getModifierTierTextTint } from "../../core/rules/tiers";
import { t } from "../../core/text/i18n";
import type { ModifierTypeOption } from "../../items/rolls/pools";
import { canAfford } from "../../rewards/prices";
import { recolor } from "../settings/setting-row";
import { squeezeToFit } from "../text/fit";
import { addTextObject } from "../text/text";

const FALL_MS = 1250;
/** From one upgrade to the next, and from the last one to the opening. */
export const UPGRADE_MS = 2000;
const SKY = -182;
const WHITE = 0xffffff;
const PINK = 0xffc0ff;

type Image = Phaser.GameObjects.Image;

/** One item on offer. A reward drops in as a ball, which rises through the tiers that luck has added and then opens. */
export class ModifierOption extends Phaser.GameObjects.Container {
  readonly option: ModifierTypeOption | null;
  #ball?: Image;
  #ballFlash?: Image;
  #item!: Phaser.GameObjects.Container;
  #itemFlash?: Image;
  #name!: Phaser.GameObjects.Text;
  #cost?: Phaser.GameObjects.Text;
  #iconScale = 2;

  /** `width` is the room between its neighbours, in its own units. */
  constructor(x: number, y: number, option: ModifierTypeOption | null, width: number) {
    super(globalScene, x, y);
    this.option = option;
    if (option) {
      this.#setup(option, width);
    }
  }

  #setup({ type, cost, upgradeCount }: ModifierTypeOption, width: number): void {
    const icon = globalScene.add.image(0, 0, "items", type.iconImage);
    this.#item = globalScene.add.container(0, 0, [icon]).setScale(0.5).setAlpha(0);
    this.#name = addTextObject(0, 35, type.name, TextStyle.PARTY, { fontSize: "84px" }).setOrigin(0.5, 0).setAlpha(0);
    // It may stand over a creature's panel, which is pale in the legacy theme.
    this.#name.setShadow().setStroke("#181420", 12);
    squeezeToFit(this.#name, width - 4);
    if (type.tier) {
      this.#name.setTint(getModifierTierTextTint(type.tier));
    }
    if (cost > 0) {
      this.#cost = addTextObject(0, 45, "", TextStyle.MONEY, { fontSize: "112px" }).setOrigin(0.5, 0).setAlpha(0);
      this.add([this.#item, this.#name, this.#cost]);
      this.updateCostText();
      return;
    }
    const addBall = (): Image => globalScene.add.image(0, SKY, "snb", this.getSnbAtlasKey(-upgradeCount)).setScale(2);
    this.#ball = addBall();
    this.#ballFlash = addBall().setTint(WHITE).setTintMode(Phaser.TintModes.FILL).setVisible(false);
    this.#itemFlash = globalScene.add
      .image(0, 0, "items", type.iconImage)
      .setTint(PINK)
      .setTintMode(Phaser.TintModes.FILL);
    this.#item.add(this.#itemFlash);
    this.add([this.#ball, this.#ballFlash, this.#item, this.#name]);
  }

  /** A smaller picture leaves room for the price of the ware on the shelf above. */
  makeCompact(): void {
    this.#iconScale = 4 / 3;
    this.#item.setY(5);
  }

  /** The ball of the item's tier, or of one so many tiers above it. */
  getSnbAtlasKey(offset = 0): string {
    // Tiers and balls are numbered alike.
    return getSnareballAtlasKey((this.option?.type.tier ?? ModifierTier.COMMON) + offset);
  }

  updateCostText(): void {
    if (this.#cost) {
      this.writeCost(this.#cost);
    }
  }

  writeCost(text: Phaser.GameObjects.Text): void {
    const { cost } = this.option!;
    const formattedMoney = formatMoney(globalScene.moneyFormat, cost);
    text.setText(t("modifierSelectUiHandler:itemCost", { formattedMoney }));
    recolor(text, canAfford(cost) ? TextStyle.MONEY : TextStyle.PARTY_RED);
  }

  /**
   * Plays the item in. `remainingDuration` is the time until a ball that has no tiers to rise opens; a negative offset
   * lets it begin to rise later, together with luckier ones.
   */
  show(remainingDuration: number, upgradeCountOffset: number): void {
    if (!this.option) {
      return;
    }
    if (this.#ball) {
      this.#drop(this.#ball);
      const { upgradeCount } = this.option;
      for (let step = 0; step < upgradeCount; step++) {
        const stepsLeft = upgradeCount - (step + 1 + upgradeCountOffset);
        this.#later(remainingDuration - UPGRADE_MS * stepsLeft, () => this.#upgrade(step));
      }
    }
    this.#later(remainingDuration + UPGRADE_MS, () => this.#open());
  }

  #later(delay: number, action: () => void): void {
    // The screen may have been left meanwhile.
    globalScene.time.delayedCall(delay, () => this.scene && action());
  }

  #drop(ball: Image): void {
    let bounces = 0;
    let isFalling = true;
    globalScene.tweens.add({
      targets: ball,
      y: 0,
      duration: FALL_MS,
      ease: "Bounce.easeOut",
      onUpdate: (_tween, _ball, _key, y: number, previousY: number) => {
        if (isFalling && y < previousY) {
          bounces++;
          globalScene.playSound("se/snb_bounce_1", { volume: 1 / bounces });
        }
        isFalling = y >= previousY;
      },
    });
  }

  #upgrade(step: number): void {
    const ball = this.#ball!;
    const flash = this.#ballFlash!;
    globalScene.playSound("se/upgrade", { rate: 1 + 0.25 * step });
    flash.setPosition(ball.x, ball.y).setFrame(ball.frame.name).setAlpha(0).setVisible(true);
    globalScene.tweens.add({
      targets: flash,
      alpha: 1,
      duration: 1000,
      ease: "Sine.easeIn",
      onComplete: () => {
        if (!this.scene) {
          return;
        }
        ball.setFrame(this.getSnbAtlasKey(step + 1 - this.option!.upgradeCount));
        globalScene.tweens.add({
          targets: flash,
          alpha: 0,
          duration: 750,
          ease: "Sine.easeOut",
          onComplete: () => this.scene && flash.setVisible(false),
        });
      },
    });
  }

  #open(): void {
    const { tweens } = globalScene;
    if (this.#ball) {
      this.#ball.setFrame(`${this.getSnbAtlasKey()}_open`);
      globalScene.playSound("se/snb_rel");
      const fade = (target: Image, delay: number): void =>
        void tweens.add({ targets: target, alpha: 0, delay, duration: 500, onComplete: () => target.destroy() });
      fade(this.#ball, 250);
      fade(this.#itemFlash!, 0);
    }
    tweens.add({ targets: this.#item, scale: this.#iconScale, alpha: 1, duration: 500, ease: "Elastic.easeOut" });
    tweens.add({ targets: this.#name, alpha: 1, y: 25, duration: 500, ease: "Cubic.easeInOut" });
    if (this.#cost) {
      tweens.add({ targets: this.#cost, alpha: 1, y: 37, duration: 500, ease: "Cubic.easeInOut" });
    }
  }
}
