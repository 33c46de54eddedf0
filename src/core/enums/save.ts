/** Kinds of stored data. */
export enum GameDataType {
  SYSTEM = 0,
  SESSION = 1,
  SETTINGS = 2,
  TUTORIALS = 3,
  SEEN_DIALOGUES = 4,
  RUN_HISTORY = 5,
}
