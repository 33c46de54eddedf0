import Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";
import { tween } from "../../../core/rendering/tween";
import type { Critter } from "../../../field/critter";

type Sprite = Phaser.GameObjects.Sprite;

/** A doll of the player's stands nearer and would cover too much. */
export function getSubstituteScale(critter: Critter): number {
  return critter.getSpriteScale() * (critter.isPlayer() && !globalScene.gameMode.fightsInSquads ? 0.5 : 1);
}

/** A white shape of the doll. */
function createFlash(critter: Critter, x: number, y: number): Sprite {
  return createDoll(critter, x, y).setTint(0xffffff).setTintMode(Phaser.TintModes.FILL);
}

function createDoll(critter: Critter, x: number, y: number): Sprite {
  const texture = critter.isPlayer() ? "critter__back__sub" : "critter__sub";
  const sprite = globalScene.addFieldSprite(x, y, texture).setOrigin(0.5, 1);
  globalScene.field.add(sprite);
  return sprite;
}

/** The doll appears in a flash, and the creature steps behind it, unless it has left it for another to stand there. */
export async function addSubstitute(critter: Critter): Promise<void> {
  const tag = critter.getTag("SubstituteTag");
  if (!tag) {
    return;
  }
  const { x, y } = critter.getSprite();
  const scale = getSubstituteScale(critter);
  const doll = createDoll(critter, critter.x + x, critter.y + y)
    .setVisible(false)
    .setScale(scale);
  const flash = createFlash(critter, critter.x + x, critter.y + y).setScale(0.01);
  globalScene.playSound("battle_anims/VNSFX- Transform");
  if (critter.isOnField()) {
    stepAside(critter);
  }
  await tween({ targets: flash, delay: 250, duration: 500, scale, ease: "Cubic.easeInOut" });
  doll.setVisible(true);
  await tween({ targets: flash, delay: 250, duration: 1000, alpha: 0, ease: "Cubic.easeOut" });
  flash.destroy();
  tag.sprite = doll;
}

function stepAside(critter: Critter): void {
  if (critter.isPlayer()) {
    globalScene.field.bringToTop(critter);
  }
  const [x, y] = critter.getSubstituteOffset();
  void tween({
    targets: critter,
    duration: 500,
    x: critter.x + x,
    y: critter.y + y,
    alpha: 0.5,
    ease: "Sine.easeIn",
  });
}

/** To act, the creature takes the doll's place. */
export async function stepOutOfSubstitute(critter: Critter, doll: Sprite): Promise<void> {
  void tween({ targets: doll, duration: 500, alpha: 0 });
  await tween({
    targets: critter,
    delay: 250,
    duration: 500,
    x: doll.x,
    y: doll.y,
    alpha: 1,
    ease: "Sine.easeInOut",
  });
}

export async function stepBehindSubstitute(critter: Critter, doll: Sprite): Promise<void> {
  const [offsetX, offsetY] = critter.getSubstituteOffset();
  void tween({
    targets: critter,
    duration: 500,
    x: doll.x + offsetX,
    y: doll.y + offsetY,
    alpha: 0.5,
    ease: "Sine.easeInOut",
  });
  await tween({ targets: doll, delay: 250, duration: 500, alpha: 1 });
}

const BLINKS = 8;

/** The broken doll flickers and shrinks away, and the creature comes forward. */
export async function removeSubstitute(critter: Critter, doll: Sprite): Promise<void> {
  const scale = getSubstituteScale(critter);
  const flash = createFlash(critter, doll.x, doll.y).setAlpha(0).setScale(scale);
  await tween({ targets: flash, duration: 500, alpha: 1 });
  doll.destroy();
  await new Promise<void>((resolve) => {
    let blink = 0;
    const callback = (): void => {
      globalScene.playSound("battle_anims/VNSFX- Substitute2.wav");
      flash.setVisible(++blink % 2 === 0);
      if (blink === BLINKS) {
        resolve();
      }
    };
    callback();
    globalScene.time.addEvent({ delay: 100, repeat: BLINKS - 2, callback });
  });
  void tween({ targets: flash, duration: 500, scale: 0.01, ease: "Sine.easeIn" });
  const [offsetX, offsetY] = critter.getSubstituteOffset();
  await tween({
    targets: critter,
    delay: 250,
    duration: 500,
    x: critter.x - offsetX,
    y: critter.y - offsetY,
    alpha: 1,
    ease: "Sine.easeInOut",
  });
  flash.destroy();
}
