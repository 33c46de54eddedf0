import { raiseGain } from "../constellations/party-gains";
import type { ModifierTier } from "../core/enums/item";
import { globalScene } from "../core/global-scene";
import { t } from "../core/text/i18n";

/** Every gain of a PT run passes through here: the party's constellations may add to it. */
export function applyPtMultiplier(amount: number): number {
  return globalScene.gameMode.isPtSoudache ? raiseGain("pt", amount) : amount;
}

/** What a reward is worth besides itself, from COMMON to MASTER. */
const PT_BY_TIER = [10, 30, 80, 300, 800];
const MESSAGE_MS = 1500;

/** Resolves when the player has been told. */
export async function rewardWithPt(tier: ModifierTier | undefined): Promise<void> {
  const pt = globalScene.gameMode.isPtSoudache && tier !== undefined ? applyPtMultiplier(PT_BY_TIER[tier] ?? 0) : 0;
  if (pt <= 0) {
    return;
  }
  globalScene.ptSoudacheEarned += pt;
  globalScene.updatePtText();
  // The screen is still open: a menu over it would keep it from being cleared.
  globalScene.disableMenu = true;
  const message = t("ptMode:reward", { pt, earned: globalScene.ptSoudacheEarned });
  await new Promise<void>((resolve) =>
    globalScene.ui.showText(message, { callback: resolve, callbackDelay: MESSAGE_MS }),
  );
  globalScene.disableMenu = false;
}
