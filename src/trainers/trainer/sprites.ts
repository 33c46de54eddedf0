import Phaser from "phaser";
import { MISSING_TEXTURE_KEY } from "../../core/rendering/textures";
import { TrainerVariant } from "../../core/enums/trainer";
import { TrainerType } from "../../core/enums/trainer-type";
import { globalScene } from "../../core/global-scene";
import { useCritterPipeline } from "../../core/rendering/sprite-fx";
import type { Trainer } from "../trainer";

/** Where the two of a pair stand. */
const PAIR_X = [-4, 28];

export function addSprites(trainer: Trainer): void {
  const { config, variant } = trainer;
  const isPair = variant === TrainerVariant.DOUBLE && config.hasDouble && !config.doubleOnly;
  for (const x of isPair ? PAIR_X : [0]) {
    const isPartner = trainer.list.length > 0;
    trainer.add([createSprite(trainer, x, isPartner, true), createSprite(trainer, x, isPartner, false)]);
  }
}

function createSprite(trainer: Trainer, x: number, isPartner: boolean, isMain: boolean): Phaser.GameObjects.Sprite {
  const isShadow = trainer.config.trainerType === TrainerType.KESTREL_SHADOW;
  const sprite = globalScene.addFieldSprite(x, 0, trainer.getKey(isPartner));
  useCritterPipeline(sprite, {
    tone: [0, 0, 0, isShadow ? 1 : 0],
    hasShadow: isMain,
    ignoreOverride: false,
    lucaraColor: null,
    isLucaralized: false,
  });
  return sprite.setOrigin(0.5, 1).setVisible(isMain);
}

/** Once the pictures are there. */
export function initSprite(trainer: Trainer): void {
  for (const layer of [trainer.getSprites(), trainer.getTintSprites()]) {
    layer.forEach((sprite, i) => sprite.setTexture(trainer.getKey(i > 0)).setFrame(0));
  }
}

export function playAnim(trainer: Trainer): void {
  const tintSprites = trainer.getTintSprites();
  trainer.getSprites().forEach((sprite, i) => {
    trainer.tryPlaySprite(sprite, tintSprites[i]!, { key: trainer.getKey(i > 0), repeat: 0, startFrame: 0 });
  });
}

export function tryPlaySprite(
  sprite: Phaser.GameObjects.Sprite,
  twin: Phaser.GameObjects.Sprite,
  animation: Phaser.Types.Animations.PlayAnimationConfig,
): boolean {
  const { key, frameTotal } = sprite.texture;
  if (key === MISSING_TEXTURE_KEY) {
    console.error(`No texture found for '${animation.key}'!`);
    return false;
  }
  // The engine counts the whole sheet as a frame of its own.
  if (frameTotal <= 2) {
    console.warn(`No animation found for '${animation.key}'. Is this intentional?`);
    return false;
  }
  sprite.play(animation);
  twin.play(animation);
  return true;
}

export function tint(trainer: Trainer, color: number, alpha?: number, duration?: number, ease?: string): void {
  trainer.getTintSprites().forEach((sprite) => tintSprite(sprite, color, alpha, duration, ease));
}

export function untint(trainer: Trainer, duration?: number, ease?: string): void {
  trainer.getTintSprites().forEach((sprite) => untintSprite(sprite, duration, ease));
}

/** Shows the twin that lies over a figure, filled with one colour. */
export function tintSprite(
  sprite: Phaser.GameObjects.Sprite,
  color: number,
  alpha?: number,
  duration?: number,
  ease = "Linear",
): void {
  sprite.setTint(color).setTintMode(Phaser.TintModes.FILL).setVisible(true);
  if (duration) {
    sprite.setAlpha(0);
    globalScene.tweens.add({ targets: sprite, alpha: alpha || 1, duration, ease });
  } else {
    sprite.setAlpha(alpha);
  }
}

export function untintSprite(sprite: Phaser.GameObjects.Sprite, duration?: number, ease = "Linear"): void {
  const reset = (): void => void sprite.setVisible(false).setAlpha(1);
  if (duration) {
    globalScene.tweens.add({ targets: sprite, alpha: 0, duration, ease, onComplete: reset });
  } else {
    reset();
  }
}
