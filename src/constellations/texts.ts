import { globalScene } from "../core/global-scene";
import { loadLateTexts } from "../core/text/i18n";

/** Only squads and those who have lit a node ever read these texts in a battle; nobody else downloads them. */
export async function loadConstellationBattleTexts(): Promise<void> {
  const { gameMode, gameData } = globalScene;
  if (gameMode.isQorva || Object.keys(gameData.ptSoudacheData?.constellations ?? {}).length > 0) {
    await loadLateTexts("constellations");
  }
}
