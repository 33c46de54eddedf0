import { globalScene } from "../../core/global-scene";
import { tween, wait } from "../../core/rendering/tween";
import { untilLoaded } from "../../core/rendering/late-atlases";
import type { Critter } from "../../field/critter";
import { windUp } from "../tools/catching";
import { hop } from "./hop";

// Bait and mud: how they fly, and how the creature takes them.

const SWING_MS = 184;
const FLIGHT_MS = 500;

export function loadSafariThrows(): Promise<void> {
  for (const sound of ["VNSFX- Bug Bite", "VNSFX- Sludge Bomb2", "VNSFX- Taunt2"]) {
    globalScene.loadSe(sound, "battle_anims");
  }
  globalScene.loadAtlas("safari_zone_bait", "mystery-encounters");
  globalScene.loadAtlas("safari_zone_mud", "mystery-encounters");
  return untilLoaded();
}

export async function throwBait(critter: Critter): Promise<void> {
  const bait = await toss(globalScene.addFieldSprite(91, 105, "safari_zone_bait", { frame: "0001.png" }), critter, 210);
  await wait(768);
  bait.setFrame("0002.png");
  for (let bob = 0; bob < 7; bob++) {
    if (bob % 2 === 0) {
      globalScene.playSound("battle_anims/VNSFX- Bug Bite");
    }
    if (bob === 4) {
      bait.setFrame("0003.png");
    }
    await hop(critter, 5, 150);
  }
  await wait(256);
  bait.destroy();
}

export async function throwMud(critter: Critter): Promise<void> {
  const mud = await toss(globalScene.addFieldSprite(91, 115, "safari_zone_mud", { frame: "0001.png" }), critter, 230);
  globalScene.playSound("battle_anims/VNSFX- Sludge Bomb2");
  const fading = tween({ targets: mud, alpha: 0, duration: 1000, ease: "Cubic.easeIn" });
  mud.setFrame("0002.png");
  await wait(200);
  mud.setFrame("0003.png");
  await wait(400);
  mud.setFrame("0004.png");
  await fading;
  mud.destroy();
  for (let jump = 0; jump < 2; jump++) {
    globalScene.playSound("battle_anims/VNSFX- Taunt2");
    await hop(critter, 20, 300);
  }
}

async function toss(thing: Phaser.GameObjects.Sprite, critter: Critter, x: number): Promise<Phaser.GameObjects.Sprite> {
  globalScene.field.add(thing.setOrigin(0.5, 0.625).setVisible(false));
  await windUp(SWING_MS);
  globalScene.playSound("se/snb_throw");
  const [offsetX, offsetY] = critter.getFieldPositionOffset();
  await tween({
    targets: thing.setVisible(true),
    x: { value: x + offsetX, ease: "Linear" },
    y: { value: 55 + offsetY, ease: "Cubic.easeOut" },
    duration: FLIGHT_MS,
  });
  return thing;
}
