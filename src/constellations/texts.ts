import { globalScene } from "../core/global-scene";
import { loadLateTexts } from "../core/text/i18n";

/** Only squads and those who have lit a node ever read these texts in a battle; nobody else downloads them. */
export async function loadConstellationBattleTexts(gameMode = globalScene.gameMode): Promise<void> {
  if (gameMode.fightsInSquads || Object.keys(globalScene.gameData.ptSoudacheData?.constellations ?? {}).length > 0) {
    await loadLateTexts("constellations");
  }
}
