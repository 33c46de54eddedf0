import type { MysteryEncounterMode, MysteryEncounterTier, MysteryEncounterType } from "../core/enums/encounter";
import type { BiomeId } from "../core/enums/world";
import type { ChallengeId, GameModes } from "../core/enums/run";

/** A scripted event of the road; nobody has written one yet, so none is met. */
export class MysteryEncounter {
  encounterType!: MysteryEncounterType;
  encounterTier!: MysteryEncounterTier;
  encounterMode!: MysteryEncounterMode;
  disallowedGameModes: GameModes[] = [];
  disallowedChallenges: ChallengeId[] = [];
  /** 0 for any number. */
  maxAllowedEncounters = 0;
  expMultiplier = 1;
  introVisuals?: Phaser.GameObjects.Container;
  localizationKey = "";
  /** Its battles leave no trace in the statistics. */
  preventGameStatsUpdates = false;
  /** Moves are shown even with nobody to strike. */
  hasBattleAnimationsWithoutTargets = false;
  catchAllowed = false;
  fleeAllowed = true;
  /** The battle begins with the choice of a move. */
  skipToFightInput = false;
  skipEnemyBattleTurns = false;

  constructor(definition?: MysteryEncounter) {
    Object.assign(this, definition);
  }

  meetsRequirements(): boolean {
    return true;
  }

  populateDialogueTokensFromRequirements(): void {}
}

export const allMysteryEncounters: Partial<Record<MysteryEncounterType, MysteryEncounter>> = {};
export const mysteryEncountersByBiome = new Map<BiomeId, MysteryEncounterType[]>();

export const hasMysteryEncounterDefinitions = (): boolean => Object.keys(allMysteryEncounters).length > 0;

export function initMysteryEncounters(): void {}
