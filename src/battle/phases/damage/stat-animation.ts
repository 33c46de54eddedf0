import { debugLog } from "../../../core/debug-log";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";

const DURATION = 1750;
const RISE = 960;

/** A pattern streams up or down over the creature's shape. */
export function playStatAnimation(critter: Critter, isRaise: boolean, finish: () => void): void {
  critter.enableMask();
  const unit = critter.getSpriteScale() * globalScene.field.scale;
  const x = critter.isPlayer() ? 106 : 236;
  const y = (critter.isPlayer() ? 148 : 84) + (isRaise ? 160 : 0);
  const overlay = globalScene.add
    .tileSprite(x * unit, y * unit, 156 * unit, 316 * unit, "battle_stats", isRaise ? "atk" : "spd")
    .setAlpha(0)
    .setScale(6)
    .setOrigin(0.5, 1);
  // Without a screen there is nothing to mask.
  if (globalScene.sys.game.renderer && critter.maskSprite) {
    overlay.enableFilters().filters?.external.addMask(critter.maskSprite, false, globalScene.cameras.main, "world");
  }
  globalScene.playSound(`se/stat_${isRaise ? "up" : "down"}`);

  globalScene.tweens.add({ targets: overlay, duration: 250, alpha: 0.8375 });
  globalScene.tweens.add({ targets: overlay, delay: 1250, duration: 250, alpha: 0 });
  globalScene.tweens.add({ targets: overlay, duration: 1500, y: `${isRaise ? "-" : "+"}=${RISE}` });
  globalScene.time.delayedCall(DURATION, () => {
    critter.disableMask();
    overlay.destroy();
    debugLog("battle", "[StatStageChangePhase] 销毁");
    finish();
  });
}
