import { debugLog } from "../../../core/debug-log";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";

const DURATION = 1750;
const RISE = 960;

/** A pattern streams up or down over the creature's shape. */
export function playStatAnimation(critter: Critter, isRaise: boolean, finish: () => void): void {
  critter.enableMask();
  const { field } = globalScene;
  const x = field.x + critter.x * field.scale;
  const y = field.y + critter.y * field.scale + (isRaise ? RISE : 0);
  const overlay = globalScene.add
    .tileSprite(x, y, 156, 316, "battle_stats", isRaise ? "atk" : "spd")
    .setAlpha(0)
    .setScale(6)
    .setOrigin(0.5, 1);
  // Without a screen there is nothing to mask. The mask has been put where the creature is seen: no parent may move it.
  if (globalScene.sys.game.renderer && critter.maskSprite) {
    overlay.enableFilters().filters?.external.addMask(critter.maskSprite, false, globalScene.cameras.main, "local");
  }
  globalScene.playSound(`se/stat_${isRaise ? "up" : "down"}`);

  globalScene.tweens.add({ targets: overlay, duration: 250, alpha: 0.8375 });
  globalScene.tweens.add({ targets: overlay, delay: DURATION - 250, duration: 250, alpha: 0 });
  globalScene.tweens.add({ targets: overlay, duration: DURATION, y: `${isRaise ? "-" : "+"}=${RISE}` });
  globalScene.time.delayedCall(DURATION, () => {
    critter.disableMask();
    overlay.destroy();
    debugLog("battle", "[StatStageChangePhase] 销毁");
    finish();
  });
}
