import type { GameData } from "../game-data";
import type { GameDataType } from "../../core/enums/save";

/** Saves can't be taken out of the game or into it yet, so the menu does not offer it. */
export const hasSaveFiles = (): boolean => false;

export async function tryExportData(_gameData: GameData, _dataType: GameDataType, _slotId: number): Promise<boolean> {
  return false;
}

export function importData(_gameData: GameData, _dataType: GameDataType, _slotId: number): void {}
