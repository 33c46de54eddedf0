import { GameDataType } from "../../../core/enums/save";
import { globalScene } from "../../../core/global-scene";
import { GameData } from "../../../save/game-data";
import { userKey } from "../../../save/storage";

const saveKey = (): string => userKey(GameDataType.SYSTEM);

export const hasStoredSave = (): boolean => localStorage.getItem(saveKey()) !== null;

/**
 * Keeps a copy of a save that cannot be read, as the next one will be written over it, and starts a new one. An earlier
 * copy stays. Answers whether the game may go on.
 */
export function setDamagedSaveAside(): boolean {
  const copyKey = `${saveKey()}_damaged`;
  try {
    if (localStorage.getItem(copyKey) === null) {
      localStorage.setItem(copyKey, localStorage.getItem(saveKey())!);
    }
  } catch (error) {
    console.error("The damaged save could not be set aside:", error);
    return false;
  }
  globalScene.gameData = new GameData();
  return true;
}
