/** What the party screen is opened for. */
export enum PartyUiMode {
  SWITCH = 0,
  FAINT_SWITCH = 1,
  POST_BATTLE_SWITCH = 2,
  REVIVAL_BLESSING = 3,
  MODIFIER = 4,
  MOVE_MODIFIER = 5,
  TM_MODIFIER = 6,
  REMEMBER_MOVE_MODIFIER = 7,
  MODIFIER_TRANSFER = 8,
  SPLICE = 9,
  RELEASE = 10,
  CHECK = 11,
  SELECT = 12,
  DISCARD = 13,
}

/**
 * Numbered in blocks: single options from 0, scrolling from 1000, form change items from 2000,
 * moves from 3000. A new single option has to stay below 1000 to keep clear of the others.
 */
export enum PartyOption {
  CANCEL = -1,
  SEND_OUT = 0,
  PASS_BATON = 1,
  REVIVE = 2,
  APPLY = 3,
  TEACH = 4,
  TRANSFER = 5,
  SUMMARY = 6,
  BESTIARY = 7,
  PT_SHOP = 8,
  UNPAUSE_EVOLUTION = 9,
  SPLICE = 10,
  UNSPLICE = 11,
  RELEASE = 12,
  RENAME = 13,
  SELECT = 14,
  DISCARD = 15,
  SCROLL_UP = 1000,
  SCROLL_DOWN = 1001,
  FORM_CHANGE_ITEM = 2000,
  /**
   * The four moves are consecutive, so a move's place counted from 0 is its option less 3000:
   * `MOVE_3` gives 2.
   */
  MOVE_1 = 3000,
  MOVE_2 = 3001,
  MOVE_3 = 3002,
  MOVE_4 = 3003,
  ALL = 4000,
}

export enum SummaryUiPage {
  PROFILE = 0,
  STATS = 1,
  MOVES = 2,
}

export enum MenuOptions {
  GAME_SETTINGS = 0,
  ACHIEVEMENTS = 1,
  STATS = 2,
  CURRENT_TALENTS = 3,
  TALENT_CODEX = 4,
  EGG_LIST = 5,
  EGG_GACHA = 6,
  BESTIARY = 7,
  MANAGE_DATA = 8,
  COMMUNITY = 9,
  SAVE_AND_QUIT = 10,
  LOG_OUT = 11,
}

export enum AdminMode {
  LINK = 0,
  SEARCH = 1,
  ADMIN = 2,
}

export enum SaveSlotUiMode {
  LOAD = 0,
  SAVE = 1,
}

export enum BestiaryPageMenu {
  BASE_STATS = 0,
  ABILITIES = 1,
  LEVEL_MOVES = 2,
  EGG_MOVES = 3,
  TM_MOVES = 4,
  BIOMES = 5,
  NATURES = 6,
  EVOLUTIONS = 7,
}

/**
 * A move's row equals its number, an ability's row is its number plus 2.
 */
export enum ScanFilterRow {
  NAME = 0,
  MOVE_1 = 1,
  MOVE_2 = 2,
  ABILITY_1 = 3,
  ABILITY_2 = 4,
}
