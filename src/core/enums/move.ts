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
