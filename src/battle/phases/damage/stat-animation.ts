import { debugLog } from "../../../core/debug-log";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";

const DURATION = 1750;
const FADE = 250;
/** Where each arrow runs, from the creature's middle, in the order in which they set out. */
const LANES = [-8, 22, -26, 8, -18, 28, -2, 16];
const FLIGHT = 700;
const WAY = 56;

/** The creature glows, and arrows stream up or down over it. No mask cuts them: one would halve the frame rate. */
export function playStatAnimation(critter: Critter, isRaise: boolean, finish: () => void): void {
  const { tweens, time, field } = globalScene;
  globalScene.playSound(`se/stat_${isRaise ? "up" : "down"}`);
  critter.tint(isRaise ? 0xf86030 : 0x3868e8, 0.55, FADE);
  time.delayedCall(DURATION - 2 * FADE, () => critter.untint(FADE));

  const [from, to] = isRaise ? [critter.y - 8, critter.y - 8 - WAY] : [critter.y - 8 - WAY, critter.y - 8];
  const arrows = LANES.map((x, i) => {
    const arrow = globalScene.add.image(critter.x + x, from, "battle_stats", isRaise ? "atk" : "spd").setAlpha(0);
    const delay = (i * (DURATION - FLIGHT)) / LANES.length;
    tweens.add({ targets: arrow, delay, duration: FLIGHT, y: to });
    tweens.add({ targets: arrow, delay, duration: FLIGHT / 2, alpha: 1, ease: "Quint.easeOut", yoyo: true });
    return arrow;
  });
  field.add(arrows);
  time.delayedCall(DURATION, () => {
    arrows.forEach((arrow) => arrow.destroy());
    debugLog("battle", "[StatStageChangePhase] 销毁");
    finish();
  });
}
