export enum TrainerVariant {
  DEFAULT = 0,
  FEMALE = 1,
  DOUBLE = 2,
}

export enum TrainerSlot {
  NONE = 0,
  TRAINER = 1,
  TRAINER_PARTNER = 2,
}

export enum TrainerPoolTier {
  COMMON = 0,
  UNCOMMON = 1,
  RARE = 2,
  SUPER_RARE = 3,
  ULTRA_RARE = 4,
}

/** How strong a trainer's party slot is next to the wave. */
export enum PartyMemberStrength {
  WEAKEST = 0,
  WEAKER = 1,
  WEAK = 2,
  AVERAGE = 3,
  STRONG = 4,
  STRONGER = 5,
}

export enum LucaraAIMode {
  NO_LUCARA = 0,
  INSTANT_LUCARA = 1,
  SMART_LUCARA = 2,
}
