import { globalScene } from "../core/global-scene";
import type { GameData } from "../save/game-data";

export const MAX_PT = 600_000_000;

/** A negative amount spends, at most all there is. */
export function addPt(gameData: GameData, amount: number): void {
  if (!amount) {
    return;
  }
  const before = gameData.pt || 0;
  const sum = before + Math.floor(amount);
  if (sum < 0 || !Number.isFinite(sum)) {
    console.warn(`[PT系统] 检测到异常PT值: ${sum}，已重置为0`);
    gameData.pt = 0;
    void gameData.saveSystem();
  } else {
    gameData.pt = Math.min(sum, MAX_PT);
  }
  const hasGained = gameData.pt > before;
  if (hasGained && gameData.pt === MAX_PT) {
    console.log(`[PT系统] 已达到PT上限: ${MAX_PT.toLocaleString("en")}`);
  }
  // Screens outside a run pay and refund too: they must not bring the battle's text up.
  if (globalScene.ptText) {
    globalScene.updatePtText(false);
    if (hasGained) {
      globalScene.animatePtChanged(true);
    }
  }
}

/** All or nothing. The caller saves. */
export function trySpendPt(gameData: GameData, amount: number): boolean {
  const cost = Math.max(Math.floor(amount), 0);
  const isAffordable = gameData.pt >= cost;
  if (isAffordable) {
    gameData.pt -= cost;
  }
  return isAffordable;
}
