export enum EggTier {
  COMMON = 0,
  RARE = 1,
  EPIC = 2,
  LEGENDARY = 3,
}

/** The egg machines. */
export enum GachaType {
  MOVE = 0,
  LEGENDARY = 1,
  SHINY = 2,
}

/** Where an egg comes from; the first three are the egg machines. */
export enum EggSourceType {
  GACHA_MOVE = 0,
  GACHA_LEGENDARY = 1,
  GACHA_SHINY = 2,
  SAME_SPECIES_EGG = 3,
  EVENT = 4,
}

/** Whether eggs that hatch together go straight to their summary. */
export enum EggSkip {
  NEVER = 0,
  ASK = 1,
  ALWAYS = 2,
}
