export enum MoveCategory {
  PHYSICAL = 0,
  SPECIAL = 1,
  STATUS = 2,
}

export enum MoveTarget {
  USER = 0,
  OTHER = 1,
  ALL_OTHERS = 2,
  NEAR_OTHER = 3,
  ALL_NEAR_OTHERS = 4,
  NEAR_ENEMY = 5,
  ALL_NEAR_ENEMIES = 6,
  RANDOM_NEAR_ENEMY = 7,
  ALL_ENEMIES = 8,
  ATTACKER = 9,
  NEAR_ALLY = 10,
  ALLY = 11,
  USER_OR_NEAR_ALLY = 12,
  USER_AND_ALLIES = 13,
  ALL = 14,
  USER_SIDE = 15,
  ENEMY_SIDE = 16,
  BOTH_SIDES = 17,
  PARTY = 18,
  CURSE = 19,
}

/** Bits of a move's traits. */
export enum MoveFlags {
  NONE = 0,
  MAKES_CONTACT = 1,
  IGNORE_PROTECT = 2,
  SOUND_BASED = 4,
  HIDE_USER = 8,
  HIDE_TARGET = 16,
  BITING_MOVE = 32,
  PULSE_MOVE = 64,
  PUNCHING_MOVE = 128,
  SLICING_MOVE = 256,
  RECKLESS_MOVE = 512,
  BALLBOMB_MOVE = 1024,
  POWDER_MOVE = 2048,
  DANCE_MOVE = 4096,
  WIND_MOVE = 8192,
  TRIAGE_MOVE = 16384,
  IGNORE_ABILITIES = 32768,
  CHECK_ALL_HITS = 65536,
  IGNORE_SUBSTITUTE = 131072,
  REDIRECT_COUNTER = 262144,
  REFLECTABLE = 524288,
}

/** When an effect of a move applies, in the order of one strike. */
export enum MoveEffectTrigger {
  PRE_ATTACK = 0,
  PRE_APPLY = 1,
  POST_APPLY = 2,
  HIT = 3,
  POST_TARGET = 4,
}

export enum MultiHitType {
  _2 = 0,
  _2_TO_5 = 1,
  _3 = 2,
  _10 = 3,
  BEAT_UP = 4,
}

/** What became of a move, as the move history keeps it. */
export enum MoveResult {
  PENDING = 0,
  SUCCESS = 1,
  FAIL = 2,
  MISS = 3,
  OTHER = 4,
}

/** What one hit did to one target. */
export enum HitResult {
  EFFECTIVE = 1,
  SUPER_EFFECTIVE = 2,
  NOT_VERY_EFFECTIVE = 3,
  ONE_HIT_KO = 4,
  NO_EFFECT = 5,
  STATUS = 6,
  HEAL = 7,
  FAIL = 8,
  MISS = 9,
  OTHER = 10,
  IMMUNE = 11,
}

/** What teaches a move. */
export enum LearnMoveUseType {
  LEARN_MOVE = 0,
  MEMORY = 1,
  TM = 2,
}
