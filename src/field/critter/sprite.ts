import Phaser from "phaser";
import { FieldPosition } from "../../core/enums/battle";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../critter";

// The creature's picture on the field. Most of it is still to come: for now it stands there and nothing moves.

export function init(critter: Critter): void {
  critter.fieldPosition = FieldPosition.CENTER;
  critter.initBattleInfo();
  if (critter.battleInfo) {
    globalScene.fieldUI.addAt(critter.battleInfo, 0);
  }
  critter.updateScale();
  const texture = critter.isPlayer() ? "critter__back__sub" : "critter__sub";
  for (const isMain of [true, false]) {
    const sprite = globalScene.addCritterSprite(critter, 0, 0, texture, undefined, isMain);
    sprite.setOrigin(0.5, 1).setVisible(isMain);
    critter.add(sprite);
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

export function getBaseSpriteScale(critter: Critter): number {
  if (globalScene.gameMode.isQorva) {
    return 0.5;
  }
  if (critter.isMax()) {
    return 1.5;
  }
  const { spriteScale } = critter.customCritterData;
  return spriteScale > 0 ? spriteScale : 1;
}

export function getSpriteScale(critter: Critter): number {
  return critter.getBaseSpriteScale();
}

export function resetSprite(critter: Critter): void {
  critter.setVisible(false).setAlpha(1).setScale(critter.getSpriteScale());
}

export function getFieldPositionOffset(_critter: Critter): [number, number] {
  return [0, 0];
}

export function setFieldPosition(critter: Critter, position: FieldPosition, _duration?: number): Promise<void> {
  critter.fieldPosition = position;
  return Promise.resolve();
}

export function getSubstituteOffset(critter: Critter): [number, number] {
  return critter.isPlayer() ? [-30, 10] : [30, -10];
}

export function isOffsetBySubstitute(_critter: Critter): boolean {
  return false;
}

export function destroySubstitute(_critter: Critter): void {}
export function playAnim(_critter: Critter): void {}
export function tryPlaySprite(
  _main: Phaser.GameObjects.Sprite,
  _tint: Phaser.GameObjects.Sprite,
  _key: string,
): boolean {
  return false;
}
export function setFrameRate(_critter: Critter, _framesPerSecond: number): void {}
export function updateSpritePipelineData(_critter: Critter): void {}
export function tint(_critter: Critter, _color: number, _alpha?: number, _duration?: number, _ease?: string): void {}
export function untint(_critter: Critter, _duration?: number, _ease?: string): void {}
export function enableMask(_critter: Critter): void {}
export function disableMask(_critter: Critter): void {}
export function initShinySparkle(_critter: Critter): void {}
export function sparkle(_critter: Critter): void {}
