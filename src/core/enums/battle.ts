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

/** Where a creature stands on its side of the field. */
export enum FieldPosition {
  CENTER = 0,
  LEFT = 1,
  RIGHT = 2,
  PLAYER_SLOT_1 = 3,
  PLAYER_SLOT_2 = 4,
  PLAYER_SLOT_3 = 5,
  PLAYER_SLOT_4 = 6,
  ENEMY_FRONT_1 = 7,
  ENEMY_FRONT_2 = 8,
  ENEMY_FRONT_3 = 9,
  ENEMY_BACK_1 = 10,
  ENEMY_BACK_2 = 11,
  ENEMY_BACK_3 = 12,
}

export enum SwitchType {
  INITIAL_SWITCH = 0,
  SWITCH = 1,
  BATON_PASS = 2,
  SHED_TAIL = 3,
  FORCE_SWITCH = 4,
}

export enum FieldEffectKind {
  PLAYER_SIDE = 0,
  WEATHER = 1,
  TERRAIN = 2,
  BOTH_SIDES = 3,
  ENEMY_SIDE = 4,
}

/** Events of the battle scene that the display listens to. */
export enum BattleSceneEventType {
  CANDY_UPGRADE_NOTIFICATION_CHANGED = "onCandyUpgradeNotificationChanged",
  MOVE_USED = "onMoveUsed",
  BERRY_USED = "onBerryUsed",
  ENCOUNTER_PHASE = "onEncounterPhase",
  TURN_INIT = "onTurnInit",
  TURN_END = "onTurnEnd",
  NEW_ARENA = "onNewArena",
}
