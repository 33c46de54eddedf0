import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { critterFx } from "../../../core/rendering/sprite-fx";
import { tween } from "../../../core/rendering/tween";
import type { Critter } from "../../../field/critter";

type Sprite = Phaser.GameObjects.Sprite;

/** However the animation goes, the battle goes on after this time. */
const BACKSTOP_MS = 2000;

/** A creature jumps into the mouth of the ally that it commands. */
export async function joinAlly(critter: Critter, source: Critter | undefined): Promise<void> {
  const partner = source ?? critter.getAllyOfSpecies(SpeciesId.MAWLEN);
  if (!globalScene.currentBattle?.double || partner?.species.speciesId !== SpeciesId.MAWLEN) {
    return;
  }
  const sprite = getSprite(critter);
  if (!sprite) {
    critter.setVisible(false);
    return;
  }
  const copy = copyOf(critter, sprite, critter.x, critter.y);
  critter.setVisible(false);
  const animation = jumpIn(critter, partner, copy);
  await withBackstop(animation, "入场", "入场动画超时，已强制收尾（否则会卡死在这里）");
  copy.remove();
  critter.setVisible(false);
}

async function jumpIn(critter: Critter, partner: Critter, copy: Copy): Promise<void> {
  globalScene.playSound("se/snb_throw");
  const [offsetX, offsetY] = critter.getFieldPositionOffset();
  const [partnerX] = partner.getFieldPositionOffset();
  const { sprite } = copy;
  void tween({ targets: sprite, duration: 375, scale: 0.5, x: `+=${(partnerX - offsetX) / 2}`, ease: "Linear" });
  const top = (critter.isPlayer() ? 100 : 65) + offsetY;
  await tween({ targets: sprite, duration: 375, y: top, ease: "Sine.easeOut" });
  globalScene.field.bringToTop(partner);
  void tween({ targets: sprite, duration: 375, scale: 0.01, x: partner.x, ease: "Linear" });
  const mouth = partner.y + partner.getSprite().displayHeight / 2;
  await tween({ targets: sprite, duration: 375, y: mouth, ease: "Sine.easeIn" });
  copy.remove();
  globalScene.playSound("battle_anims/VNSFX- Liquidation1.wav");
  await tween({ targets: partner, duration: 250, scale: 0.85, yoyo: true, ease: "Sine.easeInOut" });
}

/** The creature that was inside comes out of the one that it commanded. */
export async function leaveAlly(critter: Critter, source: Critter | undefined): Promise<void> {
  const partner = source ?? critter.getAllyOfSpecies(SpeciesId.OMBRIN);
  if (!partner) {
    console.warn("[Commander] 找不到指挥者，取消退场动画");
    return;
  }
  const sprite = getSprite(partner);
  if (sprite && getSprite(critter)) {
    const mouth = critter.getSprite();
    const copy = copyOf(partner, sprite, critter.x + mouth.x, critter.y + mouth.y + mouth.displayHeight / 2);
    copy.sprite.setScale(0.01);
    const target = { x: partner.x + sprite.x, y: partner.y + sprite.y };
    await withBackstop(jumpOut(critter, copy.sprite, target), "退场", "退场动画超时，已强制收尾");
    copy.remove();
  }
  partner.setVisible(true);
}

async function jumpOut(critter: Critter, copy: Sprite, target: { x: number; y: number }): Promise<void> {
  globalScene.field.bringToTop(critter);
  await tween({ targets: critter, duration: 250, scale: 1.15, yoyo: true, ease: "Sine.easeInOut" });
  globalScene.playSound("battle_anims/VNSFX- Liquidation4.wav");
  void tween({ targets: copy, duration: 500, scale: 1, x: target.x, ease: "Linear" });
  await tween({ targets: copy, duration: 500, y: target.y, ease: "Sine.easeIn" });
}

function getSprite(critter: Critter): Sprite | undefined {
  try {
    return critter.getSprite();
  } catch (error) {
    console.warn("[Commander] 取精灵贴图失败，跳过指挥官动画:", error);
    return undefined;
  }
}

/** Looks like a creature, and moves as its sprite does while the creature itself is hidden. */
export interface Copy {
  sprite: Sprite;
  remove: () => void;
}

export function copyOf(critter: Critter, sprite: Sprite, x: number, y: number): Copy {
  const copy = globalScene.addCritterSprite(critter, x, y, sprite.texture.key, { frame: sprite.frame.name });
  copy.setOrigin(0.5, 1);
  const { shiny, variant } = critter;
  const colors = { spriteKey: sprite.texture.key, shiny, variant, hasShadow: false };
  Object.assign(critterFx(copy), critterFx(sprite), colors);
  globalScene.field.add(copy);
  const follow = (_animation: unknown, frame: Phaser.Animations.AnimationFrame): void => {
    copy.setTexture(frame.textureKey, frame.textureFrame);
  };
  sprite.on("animationupdate", follow);
  return {
    sprite: copy,
    remove: () => {
      sprite.off("animationupdate", follow);
      copy.destroy();
    },
  };
}

async function withBackstop(animation: Promise<void>, name: string, warning: string): Promise<void> {
  let finished = false;
  const backstop = new Promise<void>((resolve) => {
    globalScene.time.delayedCall(BACKSTOP_MS, () => {
      if (!finished) {
        console.warn(`[Commander] ${warning}`);
      }
      resolve();
    });
  });
  const guarded = animation.catch((error: unknown) => {
    console.error(`[Commander] 指挥官·${name}动画异常，已跳过动画继续流程:`, error);
  });
  await Promise.race([guarded, backstop]);
  finished = true;
}
