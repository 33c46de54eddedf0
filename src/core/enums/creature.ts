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

/** The region of a species is its id divided by 2000, rounded down. */
export enum Region {
  NORMAL = 0,
  PALUMI = 1,
  WENDMOOR = 2,
  KORVANNE = 3,
  SARQUESA = 4,
}

/** How long after its evolution level a wild creature keeps appearing in its earlier stage. */
export enum SpeciesWildEvolutionDelay {
  NONE = 0,
  SHORT = 1,
  MEDIUM = 2,
  LONG = 3,
  VERY_LONG = 4,
  NEVER = 5,
}

/** Where a learnable move comes from. */
export enum LearnMoveType {
  MISC = 0,
  LEVEL_UP = 1,
  RELEARN = 2,
  EVOLUTION = 3,
  EVOLUTION_FUSED = 4,
  EVOLUTION_FUSED_BASE = 5,
}

/** How well an enemy chooses its moves. */
export enum AiType {
  RANDOM = 0,
  SMART_RANDOM = 1,
  SMART = 2,
}

/** Bits of the abilities that a starter has unlocked. */
export enum AbilityAttr {
  ABILITY_1 = 1,
  ABILITY_2 = 2,
  ABILITY_HIDDEN = 4,
}

/** Bits of a starter's passive ability. */
export enum PassiveAttr {
  UNLOCKED = 1,
  ENABLED = 2,
}
