/**
 * Numbers the choices behind the player's settings. `PlayerGender` keeps 0 for unset, so its
 * values are one above those of `Gender` and can't stand in for them.
 */
export enum PlayerGender {
  UNSET = 0,
  MALE = 1,
  FEMALE = 2,
}

export enum SettingType {
  GENERAL = 0,
  DISPLAY = 1,
  AUDIO = 2,
}

export enum ExpGainsSpeed {
  DEFAULT = 0,
  FAST = 1,
  FASTER = 2,
  SKIP = 3,
}

/** What the player is told when the party gains experience. */
export enum ExpNotification {
  DEFAULT = 0,
  ONLY_LEVEL_UP = 1,
  /**
   * 2 here, but 3 in `ExpGainsSpeed`.
   */
  SKIP = 2,
}

export enum BattleStyle {
  SWITCH = 0,
  SET = 1,
}

export enum ShopCursorTarget {
  REROLL = 0,
  REWARDS = 1,
  SHOP = 2,
  CHECK_TEAM = 3,
}

export enum MusicPreference {
  GENFIVE = 0,
  ALLGENS = 1,
}

export enum MoneyFormat {
  NORMAL = 0,
  ABBREVIATED = 1,
}
