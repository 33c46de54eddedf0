import { fixedInt } from "../../core/fixed-int";
import type { BattleScene } from "../battle-scene";

/** A change under way would end later than the new one and undo it. */
function halt({ tweens }: BattleScene, object: Phaser.GameObjects.GameObject): void {
  for (const tween of tweens.getTweensOf(object)) {
    tween.stop();
  }
}

function change(
  scene: BattleScene,
  targets: Phaser.GameObjects.GameObject,
  config: Partial<Phaser.Types.Tweens.TweenBuilderConfig>,
): Promise<void> {
  halt(scene, targets);
  return new Promise((resolve) => {
    const end = (): void => resolve();
    scene.tweens.add({ ...config, targets, onComplete: end, onStop: end });
  });
}

const fade = (
  scene: BattleScene,
  overlay: Phaser.GameObjects.Rectangle,
  alpha: number,
  duration: number,
): Promise<void> => change(scene, overlay, { alpha, duration, ease: alpha > 0 ? "Sine.easeOut" : "Cubic.easeIn" });

export function showFieldOverlay(scene: BattleScene, duration: number): Promise<void> {
  return fade(scene, scene.fieldOverlay, 0.5, duration);
}

export function hideFieldOverlay(scene: BattleScene, duration: number): Promise<void> {
  return fade(scene, scene.fieldOverlay, 0, duration);
}

export function showShopOverlay(scene: BattleScene, duration: number): Promise<void> {
  scene.shopOverlayShown = true;
  scene.updateModifierBar(true);
  return fade(scene, scene.shopOverlay, scene.shopOverlayOpacity, duration);
}

export function hideShopOverlay(scene: BattleScene, duration: number): Promise<void> {
  scene.shopOverlayShown = false;
  scene.updateModifierBar(true);
  return fade(scene, scene.shopOverlay, 0, duration);
}

export function updateShopOverlayOpacity(scene: BattleScene, opacity: number): void {
  scene.shopOverlayOpacity = opacity;
  if (scene.shopOverlayShown) {
    scene.shopOverlay.setAlpha(opacity);
  }
}

/** Steps back from large creatures, so that all have room. Those that an encounter shows count too. */
export function updateFieldScale(scene: BattleScene): Promise<void> {
  if (scene.gameMode.fightsInSquads) {
    return scene.setFieldScale(1);
  }
  const cast = scene.currentBattle?.mysteryEncounter?.introVisuals?.spriteConfigs ?? [];
  const scales = [
    ...scene.getField(true).map((critter) => critter.getSpriteScale()),
    ...cast.map(({ scale = 1 }) => scale),
  ];
  if (scales.length === 0) {
    return Promise.resolve();
  }
  return scene.setFieldScale(Math.floor((1 / Math.max(...scales)) ** 0.7 * 40) / 40);
}

/** Zooms about the middle of the ground, where the message box begins. */
export function setFieldScale(scene: BattleScene, fieldScale: number, instant: boolean): Promise<void> {
  const scale = fieldScale * 6;
  const { field, arenaBg } = scene;
  const { width } = arenaBg;
  halt(scene, field);
  if (field.scale === scale) {
    return Promise.resolve();
  }
  return change(scene, field, {
    scale,
    x: (width * 6 - width * scale) / 2,
    y: 132 * 6 - 132 * scale,
    duration: fixedInt(instant ? 0 : Math.abs(field.scale - scale) * 200),
    ease: "Sine.easeInOut",
  });
}
