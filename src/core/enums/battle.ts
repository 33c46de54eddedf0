export enum BattleType {
  WILD = 0,
  TRAINER = 1,
  CLEAR = 2,
  MYSTERY_ENCOUNTER = 3,
}

export enum BattleSpec {
  DEFAULT = 0,
  FINAL_BOSS = 1,
}

/** A place on the field: the player's side below `ENEMY`. `ATTACKER` stands for whichever creature attacked. */
export enum BattlerIndex {
  ATTACKER = -1,
  PLAYER = 0,
  PLAYER_2 = 1,
  PLAYER_3 = 2,
  PLAYER_4 = 3,
  ENEMY = 4,
  ENEMY_2 = 5,
  ENEMY_3 = 6,
  ENEMY_4 = 7,
  ENEMY_5 = 8,
  ENEMY_6 = 9,
}

/** The wave of each battle that every classic run meets. */
export enum FixedBattleWave {
  TOWN_YOUNGSTER = 5,
  RIVAL_1 = 8,
  RIVAL_2 = 25,
  EVIL_GRUNT_1 = 35,
  RIVAL_3 = 55,
  EVIL_GRUNT_2 = 62,
  EVIL_GRUNT_3 = 64,
  EVIL_ADMIN_1 = 66,
  RIVAL_4 = 95,
  EVIL_GRUNT_4 = 112,
  EVIL_ADMIN_2 = 114,
  EVIL_BOSS_1 = 115,
  RIVAL_5 = 145,
  EVIL_BOSS_2 = 165,
  ELITE_FOUR_1 = 182,
  ELITE_FOUR_2 = 184,
  ELITE_FOUR_3 = 186,
  ELITE_FOUR_4 = 188,
  CHAMPION = 190,
  RIVAL_6 = 195,
}
