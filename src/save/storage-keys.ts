import { GameDataType } from "../core/enums/save.ts";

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

/** Keys of copies that are kept aside end like this, behind the player's name. */
const KEPT_COPY = /(_(bak|replaced|damaged\d*))+$/;

/** Whether the key holds a copy that was kept aside, as against a save in use. */
export const isKeptCopy = (key: string): boolean => /_.+_/.test(key) && KEPT_COPY.test(key);

/** Whoever is called so would have saves that pass for copies, and go when the storage is full. */
export const looksLikeKeptCopy = (username: string): boolean => KEPT_COPY.test(`_${username}`);

/** Whose it is; nothing for what belongs to the device. */
export const ownerOf = (key: string): string | undefined => /_(.+)/.exec(key.replace(KEPT_COPY, ""))?.[1];
