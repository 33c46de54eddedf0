import type Phaser from "phaser";
import type { BattlerIndex } from "../../../core/enums/battle";
import { HitResult } from "../../../core/enums/move";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { addTextObject } from "../../text/text";

type Text = Phaser.GameObjects.Text;

/** The options of the setting. */
const OFF = 0;
const SIMPLE = 1;
/** A squad's creatures are drawn at half their size, at which nobody could read a number. */
const SMALLEST = 0.75;

/** Of the letters, and of their shadow or outline. */
const COLORS: Partial<Record<HitResult, [fill: string, dark: string]>> = {
  [HitResult.SUPER_EFFECTIVE]: ["#f8d030", "#b8a038"],
  [HitResult.NOT_VERY_EFFECTIVE]: ["#f08030", "#c03028"],
  [HitResult.ONE_HIT_KO]: ["#a040a0", "#483850"],
  [HitResult.HEAL]: ["#78c850", "#588040"],
};
const PLAIN: [fill: string, dark: string] = ["#ffffff", "#636363"];

/** How a number bounces: milliseconds, width, height, how far it moves, and how. */
const BOUNCES: [duration: number, scaleX: number, scaleY: number, y: string, ease: string][] = [
  [250, 0.75, 1.25, "-=16", "Cubic.easeOut"],
  [175, 0.875, 1.125, "+=16", "Cubic.easeIn"],
  [100, 1.25, 0.75, "+=0", "Cubic.easeOut"],
  [175, 0.875, 1.125, "-=8", "Cubic.easeOut"],
  [50, 0.925, 1.075, "+=8", "Cubic.easeIn"],
  [100, 1.125, 0.875, "+=0", "Cubic.easeOut"],
  [175, 0.925, 1.075, "-=4", "Cubic.easeOut"],
  [50, 0.975, 1.025, "+=4", "Cubic.easeIn"],
  [100, 1.075, 0.925, "+=0", "Cubic.easeOut"],
  [25, 1, 1, "+=0", "Cubic.easeOut"],
];

/** Lets damage and healing rise from a creature as numbers. */
export class DamageNumberHandler {
  /** Those that can still be seen. */
  readonly damageNumbers = new Map<BattlerIndex, Text[]>();

  add(critter: Critter, amount: number, result = HitResult.EFFECTIVE, critical = false, secondCritical = false): void {
    const { damageNumbersMode, field, fieldUI, scaledCanvas } = globalScene;
    if (damageNumbersMode === OFF || !globalScene.sys.renderer) {
      return;
    }
    const size = critter.getSpriteScale();
    const baseScale = Math.max(size, SMALLEST) / 6;
    const scale = baseScale * (secondCritical ? 1.15 : 1);
    const zoom = field.scale / fieldUI.scale;
    const x = field.x / fieldUI.scale + critter.x * zoom;
    const middle = field.y / fieldUI.scale + (critter.y - (critter.getSprite().height * Math.min(size, 1)) / 2) * zoom;

    const key = critter.getBattlerIndex();
    const live = this.damageNumbers.get(key) ?? [];
    this.damageNumbers.set(key, live);
    const y = middle - scaledCanvas.height - 10 * live.length;

    const [fill, dark] = COLORS[result] ?? PLAIN;
    const number = createText("text-damage-number", x, y, String(amount), scale).setColor(fill);
    if (critical) {
      number.setShadowOffset(0, 0).setStroke(dark, 12);
    } else {
      number.setShadowColor(dark);
    }
    const tag = secondCritical
      ? createText("text-crit-tag", x, y - 13, t("constellations/hud:critical"), baseScale * 0.85)
      : null;
    tag?.setColor("#ff6b6b").setStroke("#4a0d0d", 8);
    live.push(number);

    const forget = (): void => {
      live.splice(live.indexOf(number), 1);
      number.destroy();
    };
    if (damageNumbersMode === SIMPLE) {
      rise(number, forget);
      if (tag) {
        rise(tag, () => tag.destroy());
      }
    } else {
      bounce(number, scale, forget);
      if (tag) {
        hover(tag);
      }
    }
  }
}

function createText(name: string, x: number, y: number, content: string, scale: number): Text {
  const text = addTextObject(x, y, content, TextStyle.SUMMARY).setName(name).setOrigin(0.5, 1).setScale(scale);
  // Above a squad's badges, which hang where the numbers rise.
  const squadHud = globalScene.ui.getByName("squad-battle-hud") as Phaser.GameObjects.Container | null;
  (squadHud ?? globalScene.fieldUI).add(text.setY(y - (squadHud?.y ?? 0)));
  return text;
}

function rise(text: Text, onComplete: () => void): void {
  const { tweens } = globalScene;
  tweens.add({ targets: text, duration: fixedInt(750), y: "-=32" });
  tweens.add({ targets: text, delay: 375, duration: fixedInt(625), alpha: 0, ease: "Sine.easeIn", onComplete });
}

function bounce(text: Text, scale: number, onComplete: () => void): void {
  text.setAlpha(0);
  const bounces = BOUNCES.map(([duration, scaleX, scaleY, y, ease]) => ({
    duration: fixedInt(duration),
    alpha: 1,
    scaleX: scaleX * scale,
    scaleY: scaleY * scale,
    y,
    ease,
  }));
  const fade = { delay: fixedInt(500), duration: fixedInt(1000), alpha: 0 };
  globalScene.tweens.chain({ targets: text, tweens: [...bounces, fade], onComplete });
}

function hover(text: Text): void {
  text.setAlpha(0);
  globalScene.tweens.chain({
    targets: text,
    tweens: [
      { duration: fixedInt(250), alpha: 1, y: "-=16", ease: "Cubic.easeOut" },
      { delay: fixedInt(900), duration: fixedInt(600), alpha: 0, y: "-=24", ease: "Sine.easeIn" },
    ],
    onComplete: () => text.destroy(),
  });
}
