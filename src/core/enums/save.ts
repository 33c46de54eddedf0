/** Kinds of stored data. */
export enum GameDataType {
  SYSTEM = 0,
  SESSION = 1,
  SETTINGS = 2,
  TUTORIALS = 3,
  SEEN_DIALOGUES = 4,
  RUN_HISTORY = 5,
}

/** Parts of the game that open up with progress. */
export enum Unlockables {
  ENDLESS_MODE = 0,
  MINI_BLACK_HOLE = 1,
  SPLICED_ENDLESS_MODE = 2,
  EVIOLITE = 3,
}

export enum AchvTier {
  COMMON = 0,
  GREAT = 1,
  ULTRA = 2,
  OUTLAW = 3,
  MASTER = 4,
}
