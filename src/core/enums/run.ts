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
  /** No rule at all. */
  WU = 7,
  SAME_CRITTER = 8,
  /** Species, abilities and passives by chance. */
  SUIJI = 9,
  TRIPLE_PASSIVE = 10,
  LIMITED_CATCH = 11,
  LIMITED_SUPPORT = 12,
  HARDCORE = 13,
}
