/**
 * Numbers the tiers and pools of modifiers and the kinds of balls, berries, type boosters and
 * vouchers.
 */
export enum ModifierTier {
  COMMON = 0,
  GREAT = 1,
  ULTRA = 2,
  OUTLAW = 3,
  MASTER = 4,
  LUXURY = 5,
}

export enum ModifierPoolType {
  PLAYER = 0,
  WILD = 1,
  TRAINER = 2,
  ENEMY_BUFF = 3,
  DAILY_STARTER = 4,
}

/**
 * The numbers run parallel to `ModifierTier`, as with `ULTRA_BALL` and `ULTRA`, both 2; a change
 * to one list breaks that match.
 */
export enum SnareballType {
  SNAREBALL = 0,
  GREAT_BALL = 1,
  ULTRA_BALL = 2,
  OUTLAW_BALL = 3,
  MASTER_BALL = 4,
  LUXURY_BALL = 5,
}

export enum BerryType {
  SITRUS = 0,
  LUM = 1,
  ENIGMA = 2,
  LIECHI = 3,
  GANLON = 4,
  PETAYA = 5,
  APICOT = 6,
  SALAC = 7,
  LANSAT = 8,
  STARF = 9,
  LEPPA = 10,
}

/** The held items that strengthen one type, numbered like `CritterType`. */
export enum AttackTypeBoosterItem {
  SILK_SCARF = 0,
  BLACK_BELT = 1,
  SHARP_BEAK = 2,
  POISON_BARB = 3,
  SOFT_SAND = 4,
  HARD_STONE = 5,
  SILVER_POWDER = 6,
  SPELL_TAG = 7,
  METAL_COAT = 8,
  CHARCOAL = 9,
  MYSTIC_WATER = 10,
  MIRACLE_SEED = 11,
  MAGNET = 12,
  TWISTED_SPOON = 13,
  NEVER_MELT_ICE = 14,
  DRAGON_FANG = 15,
  BLACK_GLASSES = 16,
  /**
   * The last type with an item: `STELLAR` and `CS`, 18 and 19 in `CritterType`, have no
   * counterpart here.
   */
  FAIRY_FEATHER = 17,
}

export enum VoucherType {
  REGULAR = 0,
  PLUS = 1,
  PREMIUM = 2,
  GOLDEN = 3,
}
