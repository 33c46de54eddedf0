import { globalScene } from "../core/global-scene";
import { TrainerData } from "../save/records/trainer-data";
import type { SessionSaveData } from "../save/records/session-save-data";

/** Notes the run that has just ended. A failure is logged and holds nothing up. */
export async function keepInHistory(isVictory: boolean, outcome?: Partial<SessionSaveData>): Promise<void> {
  const tag = outcome?.ptSoudacheRetreated ? "[撤离结算]" : "[通关结算]";
  try {
    const entry = await getRunHistoryEntry().catch((error: unknown) => {
      console.error(tag, "The run is noted as it stands:", error);
      return withStored(null);
    });
    await globalScene.gameData.saveRunHistory({ ...entry, ...outcome }, isVictory);
  } catch (error) {
    console.error(tag, "The run can't be kept in the history:", error);
  }
}

async function getRunHistoryEntry(): Promise<SessionSaveData> {
  const { gameData, sessionSlotId, currentBattle } = globalScene;
  const entry = withStored(await gameData.getSession(sessionSlotId));
  const enemies = globalScene.getEnemyParty();
  return {
    ...entry,
    enemyParty: entry.enemyParty.filter((_, i) => !enemies[i]!.customCritterData.isGuest),
    trainer: currentBattle!.trainer ? new TrainerData(currentBattle!.trainer) : null,
  };
}

/** The items are those with which the last wave began: by now some are used up, and the enemy's are gone. */
function withStored(stored: SessionSaveData | null): SessionSaveData {
  const live = globalScene.gameData.getSessionSaveData();
  return {
    ...live,
    talentSystemData: live.talentSystemData && { ...live.talentSystemData, superBackpack: undefined },
    modifiers: stored?.modifiers ?? live.modifiers,
    enemyModifiers: stored?.enemyModifiers ?? live.enemyModifiers,
    ptSoudacheEarned: globalScene.ptSoudacheEarned,
    ptSoudacheStartingItems: stored?.ptSoudacheStartingItems ?? [],
    ptSoudacheRetreatFloors: stored?.ptSoudacheRetreatFloors ?? [],
    ptSoudachePassiveEnabled: !!stored?.ptSoudachePassiveEnabled,
    ptSoudacheNoRetreatMode: !!stored?.ptSoudacheNoRetreatMode,
    dynamicBalanceEnabled: !!stored?.dynamicBalanceEnabled,
  };
}
