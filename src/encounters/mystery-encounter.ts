import type { EncounterAnim } from "../core/enums/battle-anim";
import type { MysteryEncounterMode, MysteryEncounterTier, MysteryEncounterType } from "../core/enums/encounter";
import type { BiomeId } from "../core/enums/world";
import type { ChallengeId, GameModes } from "../core/enums/run";
import { t } from "../core/text/i18n";

/** The people and things of an encounter, on the enemy's platform. */
export interface IntroVisuals extends Phaser.GameObjects.Container {
  enterFromRight: boolean;
  loadAssets(): Promise<void>;
  initSprite(): void;
  playAnim(): void;
  playShinySparkles(): void;
}

/** Both are keys of the texts. */
export interface EncounterLine {
  speaker?: string;
  text: string;
}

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
  introVisuals?: IntroVisuals;
  spriteConfigs: unknown[] = [];
  encounterAnimations: EncounterAnim[] = [];
  /** What else it waits for before it appears. */
  loadAssets: Promise<void>[] = [];
  dialogue: { intro?: EncounterLine[] } = {};
  onInit?: () => boolean;
  onVisualsStart?: () => boolean;
  /** False when the encounter goes on although the party has fallen. */
  onGameOver?: () => boolean;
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

  initIntroVisuals(): void {}
}

export const allMysteryEncounters: Partial<Record<MysteryEncounterType, MysteryEncounter>> = {};
export const mysteryEncountersByBiome = new Map<BiomeId, MysteryEncounterType[]>();

export const hasMysteryEncounterDefinitions = (): boolean => Object.keys(allMysteryEncounters).length > 0;

export function initMysteryEncounters(): void {}

export const getEncounterText = (key: string): string => t(key);

/** The mark over the player's head when something comes into view, with its picture and sound. */
export async function loadTrainerExclamation(): Promise<void> {}

export function doTrainerExclamation(): void {}
