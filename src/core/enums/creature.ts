export enum CritterType {
  UNKNOWN = -1,
  NORMAL = 0,
  FIGHTING = 1,
  FLYING = 2,
  POISON = 3,
  GROUND = 4,
  ROCK = 5,
  BUG = 6,
  GHOST = 7,
  STEEL = 8,
  FIRE = 9,
  WATER = 10,
  GRASS = 11,
  ELECTRIC = 12,
  PSYCHIC = 13,
  ICE = 14,
  DRAGON = 15,
  DARK = 16,
  FAIRY = 17,
  STELLAR = 18,
  CS = 19,
}

export enum Gender {
  GENDERLESS = -1,
  MALE = 0,
  FEMALE = 1,
}

export enum Nature {
  HARDY = 0,
  LONELY = 1,
  BRAVE = 2,
  ADAMANT = 3,
  NAUGHTY = 4,
  BOLD = 5,
  DOCILE = 6,
  RELAXED = 7,
  IMPISH = 8,
  LAX = 9,
  TIMID = 10,
  HASTY = 11,
  SERIOUS = 12,
  JOLLY = 13,
  NAIVE = 14,
  MODEST = 15,
  MILD = 16,
  QUIET = 17,
  BASHFUL = 18,
  RASH = 19,
  CALM = 20,
  GENTLE = 21,
  SASSY = 22,
  CAREFUL = 23,
  QUIRKY = 24,
}

export enum Stat {
  HP = 0,
  ATK = 1,
  DEF = 2,
  SPATK = 3,
  SPDEF = 4,
  SPD = 5,
  ACC = 6,
  EVA = 7,
}

export enum StatusEffect {
  NONE = 0,
  POISON = 1,
  TOXIC = 2,
  PARALYSIS = 3,
  SLEEP = 4,
  FREEZE = 5,
  BURN = 6,
  FAINT = 7,
}

export enum GrowthRate {
  ERRATIC = 0,
  FAST = 1,
  MEDIUM_FAST = 2,
  MEDIUM_SLOW = 3,
  SLOW = 4,
  FLUCTUATING = 5,
}

export enum VariantTier {
  STANDARD = 0,
  RARE = 1,
  EPIC = 2,
}

/** Keys of the forms that form changes and sprite names refer to. */
export enum SpeciesFormKey {
  MEGA = "mega",
  MEGA_X = "mega-x",
  MEGA_Y = "mega-y",
  MEGA_Z = "mega-z",
  PRIMAL = "primal",
  ORIGIN = "origin",
  INCARNATE = "incarnate",
  THERIAN = "therian",
  COLOSSIZE = "colossize",
  COLOSSIZE_SINGLE = "colossize-single",
  COLOSSIZE_RAPID = "colossize-rapid",
  AEONIZE = "aeonize",
  SJ = "sj",
  GY = "gy",
  KJY = "kjy",
  KJ = "kj",
  LX = "lx",
  XS = "xs",
  LIU = "liu",
  JIAN = "jian",
  DUN = "dun",
  MOJING = "mojing",
}
