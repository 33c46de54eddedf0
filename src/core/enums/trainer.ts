export enum TrainerVariant {
  DEFAULT = 0,
  FEMALE = 1,
  DOUBLE = 2,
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
