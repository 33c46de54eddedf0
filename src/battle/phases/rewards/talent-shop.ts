import { globalScene } from "../../../core/global-scene";
import { Overrides } from "../../../core/overrides";

// Nobody has talents to offer yet: the shop is closed again at once.

const WAVES_BETWEEN = 10;

/** In the PT talent mode there are talents instead of items from time to time. */
export function isTalentShopWave(): boolean {
  const interval = Math.max(Overrides.PT_TALENT_SHOP_INTERVAL_OVERRIDE, 0) || WAVES_BETWEEN;
  return globalScene.gameMode.isPtTalentMode && globalScene.currentBattle!.waveIndex % interval === 0;
}

/** Resolves when the player has left the shop. */
export function showTalentShop(): Promise<void> {
  return Promise.resolve();
}
