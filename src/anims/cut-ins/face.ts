import type Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import { critterFx } from "../../core/rendering/sprite-fx";
import type { Critter } from "../../field/critter";

type Container = Phaser.GameObjects.Container;

/** The window that the cut-in sheets leave open, in field pixels. */
const CUT_IN_FACE_RECT = { x0: 14, y0: 30, x1: 152, y1: 108 };
/** So much of the sprite's height is shown at least: many carry their face below a hat, a tail or a tree. */
const LEAST_SHOWN = 0.8;
/** Milliseconds from the sheet's first frame. The shifts follow its exit to the right; what stayed longer would be seen without it. */
const CUT_IN_TIMING = { appear: 200, exitAt: 1700, exitShifts: [58, 136], vanish: 1800 };
const EXIT_STEP_MS = 50;
const CLOSEST = 2;
/** The sheet's coarse pixels leave a little more open than the window. */
const BLEED = 1.5;

const WIDTH = CUT_IN_FACE_RECT.x1 - CUT_IN_FACE_RECT.x0;
const HEIGHT = CUT_IN_FACE_RECT.y1 - CUT_IN_FACE_RECT.y0;

let facesShown = 0;

/** Lets a close-up come and go in time with the sheet. Answers with what removes it, wherever it has got to. */
export function showCutInFace(critter: Critter): (() => void) | undefined {
  const face = createCutInFace(critter)?.setAlpha(0);
  if (!face) {
    return undefined;
  }
  const { field, fieldUI, modifierBar, enemyModifierBar, time, tweens } = globalScene;
  const emblems = globalScene.ui.getByName<Container>("commands")?.getByName<Container>("emblems");
  // The enemy's panel stands just where the eyes are, the items and a command's emblems lie on the sheet.
  const countFaces = (change: 1 | -1): void => {
    facesShown += change;
    [fieldUI, modifierBar, enemyModifierBar, emblems].forEach((part) => part?.setAlpha(facesShown > 0 ? 0 : 1));
  };
  countFaces(1);
  const { appear, exitAt, exitShifts, vanish } = CUT_IN_TIMING;
  const tweenAt = (delay: number, tween: Omit<Phaser.Types.Tweens.TweenBuilderConfig, "targets">) =>
    time.delayedCall(delay, () => face.active && tweens.add({ targets: face, ...tween }));
  // Over the animation's copy of the creature, and under its sheet. A timer could come before both on a slow screen.
  const lift = () => face.active && field.moveTo(face, field.length - 2);
  const timers = [
    tweenAt(appear, { alpha: 1, duration: 100, ease: "Sine.easeOut", onStart: lift }),
    ...exitShifts.map((shift, i) => tweenAt(exitAt + i * EXIT_STEP_MS, { x: face.x + shift, duration: 55 })),
    time.delayedCall(vanish, () => face.destroy()),
  ];
  return () => {
    for (const timer of timers) {
      timer.remove(false);
    }
    face.destroy();
    countFaces(-1);
  };
}

export function createCutInFace(critter: Critter): Container | undefined {
  let face: Container | undefined;
  try {
    face = globalScene.add.container(CUT_IN_FACE_RECT.x0 + WIDTH / 2, CUT_IN_FACE_RECT.y0 + HEIGHT / 2);
    globalScene.field.add(face);
    face.add(globalScene.add.rectangle(0, 0, WIDTH + 2 * BLEED, HEIGHT + 2 * BLEED, 0x000000));
    const keys = [critter.getSpriteKey(), critter.getSpriteKey(true), critter.getBattleSpriteKey()];
    const key = keys.find((candidate) => globalScene.anims.exists(candidate));
    if (key) {
      addPortrait(face, critter, key);
    }
    return face;
  } catch (error) {
    face?.destroy();
    console.warn("[命座动画] 灵兽特写创建失败", error);
    return undefined;
  }
}

function addPortrait(face: Container, critter: Critter, spriteKey: string): void {
  const sprite = globalScene.addCritterSprite(critter, 0, 0, spriteKey);
  face.add(sprite);
  sprite.play(spriteKey);
  const { spriteColors, fusionSpriteColors } = critterFx(critter.getSprite());
  const { shiny, variant } = critter;
  Object.assign(critterFx(sprite), {
    spriteColors,
    fusionSpriteColors,
    spriteKey,
    shiny,
    variant,
    ignoreTimeTint: true,
  });

  const { width, height } = sprite.frame;
  const scale = Math.min(CLOSEST, HEIGHT / (LEAST_SHOWN * height));
  const shownWidth = Math.min(width, WIDTH / scale);
  const shownHeight = Math.min(height, HEIGHT / scale);
  sprite
    .setCrop((width - shownWidth) / 2, 0, shownWidth, shownHeight)
    .setOrigin(0.5, shownHeight / height)
    .setY(HEIGHT / 2)
    .setScale(scale);
}
