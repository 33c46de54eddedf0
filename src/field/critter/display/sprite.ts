import Phaser from "phaser";
import { FieldPosition } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { getTypeRgb } from "../../../core/rules/type-chart";
import { doShinySparkleAnim } from "../../../anims/shiny-sparkle";
import { phases } from "../../../core/phase";
import { critterFx } from "../../../core/rendering/sprite-fx";
import { tween } from "../../../core/rendering/tween";
import type { Critter } from "../../critter";
import { getPositionOffset, getSpecialFieldSpriteScale, isVehicleForm } from "../../field-positions";
import { placeInfo } from "./panel";

/** Pictures from behind leave that much free below the feet, to be seen over the message window. */
const AIR_BELOW_BACK = 8;

/** Until its own pictures have come, a creature looks like a doll. */
export function init(critter: Critter): void {
  critter.fieldPosition = FieldPosition.CENTER;
  critter.updateScale();
  const texture = critter.isPlayer() ? "critter__back__sub" : "critter__sub";
  // The two come first: a shiny creature has had its sparkle since it was rolled.
  for (const [place, isMain] of [true, false].entries()) {
    const sprite = globalScene.addCritterSprite(critter, 0, 0, texture, { hasShadow: isMain });
    critterFx(sprite).yShadowOffset = critter.isPlayer() ? -AIR_BELOW_BACK : 0;
    sprite.setOrigin(0.5, 1).setVisible(isMain);
    critter.addAt(sprite, place);
  }
  if (critter.isShiny() && !critter.shinySparkle) {
    critter.initShinySparkle();
  }
}

/** Lets the player point at the creature: the sprite's rectangle, standing on the creature's feet. */
export function setBattleInfoClickable(critter: Critter, clickable: boolean): void {
  critter.off(Phaser.Input.Events.GAMEOBJECT_POINTER_DOWN);
  if (!critter.scene) {
    return;
  }
  const { width, height } = critter.getSprite() ?? {};
  if (!clickable) {
    critter.disableInteractive();
  } else if (width && height) {
    const area = new Phaser.Geom.Rectangle(-width / 2, -height, width, height);
    critter.setInteractive(area, Phaser.Geom.Rectangle.Contains);
    critter.on(Phaser.Input.Events.GAMEOBJECT_POINTER_DOWN, () => critter.onPointerSelect?.(critter));
  }
}

export function getSprite(critter: Critter): Phaser.GameObjects.Sprite {
  return critter.getAt(0);
}

export function getTintSprite(critter: Critter): Phaser.GameObjects.Sprite | null {
  return critter.maskEnabled ? critter.maskSprite : critter.getAt(1);
}

// Animation

export function playAnim(critter: Critter): void {
  const sprite = critter.getSprite();
  const tintSprite = critter.getTintSprite();
  if (sprite && tintSprite) {
    critter.tryPlaySprite(sprite, tintSprite, critter.getBattleSpriteKey());
  } else {
    console.error(`${critter.name} has no sprite`);
  }
}

export function tryPlaySprite(
  main: Phaser.GameObjects.Sprite,
  tintSprite: Phaser.GameObjects.Sprite,
  key: string,
): boolean {
  if (!globalScene.anims.exists(key) || !globalScene.textures.exists(key)) {
    // A picture that is asked for again is gone until it comes, and the doll stays.
    if (!globalScene.load.isLoading()) {
      console.error(`No animation for ${key}`);
    }
    return false;
  }
  main.play(key);
  tintSprite.play(key);
  return true;
}

export function setFrameRate(critter: Critter, framesPerSecond: number): void {
  const key = critter.getBattleSpriteKey();
  const animation = globalScene.anims.get(key) as Phaser.Animations.Animation | undefined;
  if (!animation) {
    console.error(`Failed to play animation for ${key}`);
    return;
  }
  animation.frameRate = framesPerSecond;
  animation.msPerFrame = 1000 / framesPerSecond;
  critter.getSprite().play(key);
  critter.getTintSprite()?.play(key);
}

export function updateSpritePipelineData(critter: Critter): void {
  const lucara = { lucaraColor: getTypeRgb(critter.getLucaraType()), isLucaralized: critter.isLucaralized };
  for (const sprite of [critter.getSprite(), critter.getTintSprite()]) {
    if (sprite) {
      Object.assign(critterFx(sprite), lucara);
    }
  }
  void critter.updateInfo(true);
}

// Size and place

export function getBaseSpriteScale(critter: Critter): number {
  if (globalScene.gameMode.fightsInSquads) {
    return 0.5;
  }
  const { speciesId } = critter.species;
  const formKey = critter.getFormKey();
  if (critter.isMax() || isVehicleForm(speciesId, formKey)) {
    return 1.5;
  }
  const { spriteScale } = critter.customCritterData;
  return getSpecialFieldSpriteScale(speciesId, formKey) ?? (spriteScale > 0 ? spriteScale : 1);
}

export function getSpriteScale(critter: Critter): number {
  return critter.getBaseSpriteScale() * (critter.lockedSkinKey(critter.isPlayer()) ? critter.skinKeysLocked!.scale : 1);
}

export function resetSprite(critter: Critter): void {
  critter.setVisible(false);
  if (critter.isOffsetBySubstitute()) {
    const [x, y] = critter.getSubstituteOffset();
    critter.setPosition(critter.x - x, critter.y - y);
  }
  critter.setAlpha(1).setScale(critter.getSpriteScale());
}

export function getFieldPositionOffset(critter: Critter): [number, number] {
  return getPositionOffset(critter.fieldPosition);
}

export function setFieldPosition(critter: Critter, position: FieldPosition, duration?: number): Promise<void> {
  if (position === critter.fieldPosition) {
    return Promise.resolve();
  }
  const [oldX, oldY] = critter.getFieldPositionOffset();
  critter.fieldPosition = position;
  placeInfo(critter);
  const [newX, newY] = critter.getFieldPositionOffset();
  const doll = critter.getTag("SubstituteTag")?.sprite;
  const moved = doll ? [critter, doll] : [critter];
  if (!duration) {
    moved.forEach((object) => object.setPosition(object.x + newX - oldX, object.y + newY - oldY));
    return Promise.resolve();
  }
  return tween({
    targets: moved,
    x: `+=${newX - oldX}`,
    y: `+=${newY - oldY}`,
    duration,
    ease: "Sine.easeOut",
  });
}

export function getSubstituteOffset(critter: Critter): [number, number] {
  return critter.isPlayer() ? [-30, 10] : [30, -10];
}

/** Stands aside for its doll, except while it strikes. */
export function isOffsetBySubstitute(critter: Critter): boolean {
  if (!critter.getTag("SubstituteTag")?.sprite) {
    return false;
  }
  const phase = globalScene.getCurrentPhase();
  return !(phases.is(phase, "MoveEffectPhase") && phase.getCritter() === critter);
}

export function destroySubstitute(critter: Critter): void {
  critter.getTag("SubstituteTag")?.sprite?.destroy();
}

// Colours

export function tint(critter: Critter, color: number, alpha?: number, duration?: number, ease = "Linear"): void {
  const sprite = critter.getTintSprite();
  sprite?.setTint(color).setTintMode(Phaser.TintModes.FILL).setVisible(true);
  if (duration) {
    sprite?.setAlpha(0);
    globalScene.tweens.add({ targets: sprite, alpha: alpha || 1, duration, ease });
  } else {
    sprite?.setAlpha(alpha);
  }
}

export function untint(critter: Critter, duration?: number, ease = "Linear"): void {
  const sprite = critter.getTintSprite();
  const reset = (): void => void sprite?.setVisible(false).setAlpha(1);
  if (duration) {
    globalScene.tweens.add({ targets: sprite, alpha: 0, duration, ease, onComplete: reset });
  } else {
    reset();
  }
}

/** The tint sprite then stands alone over the field, to cut a picture in the creature's shape. */
export function enableMask(critter: Critter): void {
  if (critter.maskEnabled) {
    return;
  }
  const sprite = critter.getTintSprite()!;
  const { parentContainer: parent } = critter;
  critter.maskSprite = sprite;
  critter.maskEnabled = true;
  sprite
    .setVisible(true)
    .setPosition(critter.x * parent.scale + parent.x, critter.y * parent.scale + parent.y)
    .setScale(critter.getSpriteScale() * parent.scale);
}

export function disableMask(critter: Critter): void {
  if (critter.maskEnabled) {
    critter.maskSprite!.setVisible(false).setPosition(0, 0).setScale(critter.getSpriteScale());
    critter.maskSprite = null;
    critter.maskEnabled = false;
  }
}

export function initShinySparkle(critter: Critter): void {
  critter.shinySparkle?.destroy();
  critter.shinySparkle = globalScene.addFieldSprite(0, 0, "shiny").setVisible(false).setOrigin(0.5, 1);
  critter.add(critter.shinySparkle);
}

export function sparkle(critter: Critter): void {
  if (critter.shinySparkle) {
    doShinySparkleAnim(critter.shinySparkle, critter.variant);
  }
}
