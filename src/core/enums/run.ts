export enum GameModes {
  CLASSIC = 0,
  ENDLESS = 1,
  SPLICED_ENDLESS = 2,
  DAILY = 3,
  CHALLENGE = 4,
  /** Tovik's Trial: the classic road, with a gauntlet of trainers at its end. */
  TOVIK = 5,
  /** Kewa's League: Tovik's road without a shop, on which trainers' creatures can be caught. */
  KEWA = 6,
  HARD = 7,
  /** A wagging finger: everybody knows nothing but METRONOME. */
  HUIZHI = 8,
  /** Every battle is a double one. */
  SHUANGDA = 9,
  /** Search, fight, retreat: an expedition that costs PT and earns them. */
  PT_SOUDACHE = 10,
  /** The Qorva Trial: squads of four against up to six, each member in its own turn. */
  QORVA = 11,
  /** Three waves, dungeon or abyss, for a squad that grows from run to run with levels, cards and items of its own. */
  ERYOU = 12,
}

export enum ChallengeId {
  SINGLE_GENERATION = 0,
  SINGLE_TYPE = 1,
  LOWER_MAX_STARTER_COST = 2,
  LOWER_STARTER_POINTS = 3,
  FRESH_START = 4,
  INVERSE_BATTLE = 5,
  FLIP_STAT = 6,
  WU = 7,
  SAME_CRITTER = 8,
  SUIJI = 9,
  TRIPLE_PASSIVE = 10,
  LIMITED_CATCH = 11,
  LIMITED_SUPPORT = 12,
  HARDCORE = 13,
}

/** The questions that a run's challenges answer. */
export enum ChallengeType {
  STARTER_CHOICE = 0,
  STARTER_POINTS = 1,
  STARTER_COST = 2,
  STARTER_MODIFY = 3,
  CRITTER_IN_BATTLE = 4,
  FIXED_BATTLES = 5,
  TYPE_EFFECTIVENESS = 6,
  AI_LEVEL = 7,
  AI_MOVE_SLOTS = 8,
  PASSIVE_ACCESS = 9,
  GAME_MODE_MODIFY = 10,
  MOVE_ACCESS = 11,
  MOVE_WEIGHT = 12,
  FLIP_STAT = 13,
  PARTY_HEAL = 14,
  SHOP = 15,
  CRITTER_ADD_TO_PARTY = 16,
  CRITTER_FUSION = 17,
  CRITTER_MOVE = 18,
  SHOP_ITEM = 19,
  WAVE_REWARD = 20,
  PREVENT_REVIVE = 21,
  STARTER_SELECT_MODIFY = 22,
  WU = 23,
  SAME_CRITTER = 24,
  SUIJI = 25,
  TRIPLE_PASSIVE = 26,
  ENDLESS_BOSS_TYPE = 27,
}
