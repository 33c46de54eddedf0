import { GameDataType } from "../core/enums/save";

const PREFIXES: Record<GameDataType, string> = {
  [GameDataType.SYSTEM]: "data",
  [GameDataType.SESSION]: "sessionData",
  [GameDataType.SETTINGS]: "settings",
  [GameDataType.TUTORIALS]: "tutorials",
  [GameDataType.SEEN_DIALOGUES]: "seenDialogues",
  [GameDataType.RUN_HISTORY]: "runHistoryData",
};

export const SESSION_SLOTS = [0, 1, 2, 3, 4];

/** What the storage key begins with. A player's own data has "_" and the name after it. */
export function getDataTypeKey(type: GameDataType, slot = 0): string {
  return PREFIXES[type] + (type === GameDataType.SESSION && slot ? slot : "");
}
