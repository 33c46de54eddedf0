/**
 * Numbers the modes of a mystery encounter by the battle involved.
 */
export enum MysteryEncounterMode {
  DEFAULT = 0,
  TRAINER_BATTLE = 1,
  WILD_BATTLE = 2,
  BOSS_BATTLE = 3,
  NO_BATTLE = 4,
}
