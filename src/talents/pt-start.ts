import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { PassiveAttr } from "../save/records/system-save-data";

const ENTRY_COST = 300;
const UNLIMITED = -1;

/** Forgets what was chosen and bought for a PT run that has not begun. */
export function clearPendingPtSoudacheStartState(): void {
  const scene = globalScene;
  scene.ptSoudachePendingUsageCritter = [];
  scene.ptSoudachePendingSpent = 0;
  scene.ptSoudachePendingPassiveService = false;
  scene.ptSoudachePendingGlobalPassiveUnlocks = [];
  scene.ptSoudachePendingStartingItems = {};
  scene.ptSoudachePreStartConfigured = false;
  scene.ptSoudachePendingNoRetreatMode = false;
  scene.ptSoudachePendingTalentMode = false;
}

/** Pays for a PT run, all at once. Answers whether the run may begin; `refuse` leads away when it can't be paid for. */
export function commitPendingPtSoudacheStartState(refuse: () => void): boolean {
  const { gameMode, gameData, ui } = globalScene;
  if (!gameMode.isPtSoudache) {
    return true;
  }
  const cost = ENTRY_COST + globalScene.ptSoudachePendingSpent;
  const isAffordable = gameData.pt >= cost;
  if (isAffordable) {
    gameData.addPt(-cost);
    handOver();
    void gameData.saveSystem();
  } else {
    const text = `PT不足，无法开始。\n需要 ${cost} PT，当前只有 ${gameData.pt} PT。`;
    void ui.setMode(UiMode.MESSAGE).then(() => ui.showText(text, null, refuse, null, true));
  }
  clearPendingPtSoudacheStartState();
  return isAffordable;
}

function handOver(): void {
  const scene = globalScene;
  const { critterInventory } = scene.gameData.initPtSoudacheData();
  for (const species of scene.ptSoudachePendingUsageCritter) {
    if (critterInventory[species] !== UNLIMITED) {
      critterInventory[species] = Math.max((critterInventory[species] ?? 0) - 1, 0);
    }
  }
  for (const species of scene.ptSoudachePendingGlobalPassiveUnlocks) {
    scene.gameData.starterData[species]!.passiveAttr |= PassiveAttr.UNLOCKED | PassiveAttr.ENABLED;
  }
  scene.ptSoudachePassiveEnabled = scene.ptSoudachePendingPassiveService;
  scene.ptSoudacheNoRetreatMode = scene.ptSoudachePendingNoRetreatMode;
  scene.gameMode.hasDynamicBalance = scene.ptSoudachePendingTalentMode;
  scene.ptSoudacheStartingItems = { ...scene.ptSoudachePendingStartingItems };
}
