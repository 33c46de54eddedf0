import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { addTextObject } from "../../text/text";

/** Above it, a level is no longer told. */
const LAST_TOLD_LEVEL = 200;

/** Tells what a benched member has gained. */
export class PartyExpBar extends Phaser.GameObjects.Container {
  bg!: Phaser.GameObjects.NineSlice;
  expText!: Phaser.GameObjects.Text;
  critterIcon: Phaser.GameObjects.Container | null = null;
  tween: Phaser.Tweens.Tween | null = null;
  shown = false;

  constructor() {
    super(globalScene, globalScene.scaledCanvas.width, -globalScene.scaledCanvas.height + 15);
  }

  setup(): void {
    this.bg = globalScene.add.nineslice(0, 0, "party_exp_bar", undefined, 8, 18, 21, 5, 6, 4).setOrigin(0);
    this.expText = addTextObject(22, 4, "", TextStyle.BATTLE_INFO).setOrigin(0);
    this.add([this.bg, this.expText]).setVisible(false);
  }

  showCritterExp(critter: Critter, exp: number, onlyLevelUp: boolean, newLevel: number): Promise<void> {
    if (this.shown) {
      return Promise.resolve();
    }
    this.critterIcon = globalScene.addCritterIcon(critter, -8, 15, { originX: 0 }).setScale(0.5);
    this.add(this.critterIcon);
    const levelUp = (): string =>
      newLevel > LAST_TOLD_LEVEL
        ? t("battleScene:levelUp")
        : t("battleScene:levelUpWithLevel", { level: String(newLevel) });
    this.expText.setText(onlyLevelUp ? levelUp() : `+${exp}`);
    this.bg.width = this.expText.displayWidth + 28;
    globalScene.fieldUI.bringToTop(this as Phaser.GameObjects.GameObject);
    this.setVisible(true);
    this.shown = true;
    const x = globalScene.scaledCanvas.width - (this.bg.width - 5);
    return this.#slide(x, 500 / 2 ** globalScene.expGainsSpeed, "Sine.easeOut");
  }

  async hide(): Promise<void> {
    if (!this.shown) {
      return;
    }
    await this.#slide(globalScene.scaledCanvas.width, 500, "Sine.easeIn");
    this.shown = false;
    this.setVisible(false);
    this.critterIcon?.destroy();
    this.critterIcon = null;
  }

  #slide(x: number, duration: number, ease: string): Promise<void> {
    this.tween?.stop();
    return new Promise((resolve) => {
      this.tween = globalScene.tweens.add({
        targets: this,
        x,
        duration,
        ease,
        onComplete: () => {
          this.tween = null;
          resolve();
        },
      });
    });
  }
}
