import type { BattlerIndex } from "../core/enums/battle";
import type { EncounterAnim } from "../core/enums/battle-anim";
import { MysteryEncounterMode, MysteryEncounterTier, type MysteryEncounterType } from "../core/enums/encounter";
import type { ChallengeId, GameModes } from "../core/enums/run";
import { globalScene } from "../core/global-scene";
import { randSeedInt } from "../core/random";
import type { Critter } from "../field/critter";
import type { CritterMove } from "../field/critter-move";
import type { PlayerCritter } from "../field/player-critter";
import type { EnemyPartyConfig } from "./battle/enemy-config";
import { type IntroSpriteConfig, MysteryEncounterIntroVisuals } from "./intro/visuals";
import type { MysteryEncounterOption } from "./option";
import { choosePrimary, chooseSecondaries, qualifiesForAll } from "./requirements/choice";
import type { EncounterCritterRequirement } from "./requirements/critter";
import type { EncounterSceneRequirement } from "./requirements/scene";
import { gatherTokens } from "./requirements/tokens";
import type { EncounterDialogueSet } from "./texts";
import type { SetAsideMember } from "./tools/set-aside-members";

/** A move that is made before the first commands of the encounter's battle. */
export interface BattleStartMove {
  sourceCritter?: Critter;
  /** Where no creature is given; without either, the first enemy. */
  sourceBattlerIndex?: BattlerIndex;
  targets: BattlerIndex[];
  move: CritterMove;
}

const SEED_OFFSET_PER_WAVE = 1000;
const SEED_OFFSET_PER_SCREEN = 512;

/**
 * A scripted event of the road: its definition in the registry and, as a copy, the live encounter of a wave. The copy
 * shares options, requirements and texts with the definition, so what a hook writes there it writes in every branch.
 */
export class MysteryEncounter {
  encounterType!: MysteryEncounterType;
  encounterTier = MysteryEncounterTier.COMMON;
  /** The namespace of its texts. */
  localizationKey = "";
  dialogue: EncounterDialogueSet = {};
  spriteConfigs: IntroSpriteConfig[] = [];
  encounterAnimations: EncounterAnim[] = [];
  options: MysteryEncounterOption[] = [];

  // When it may come
  disallowedGameModes: GameModes[] = [];
  disallowedChallenges: ChallengeId[] = [];
  /** In one run; 0 for any number. */
  maxAllowedEncounters: number;
  requirements: EncounterSceneRequirement[] = [];
  primaryCritterRequirements: EncounterCritterRequirement[] = [];
  secondaryCritterRequirements: EncounterCritterRequirement[] = [];
  /** Where possible the primary creature is none of the secondary ones. */
  excludePrimaryFromSupportRequirements = true;

  // How it plays
  catchAllowed = false;
  fleeAllowed = true;
  hideBattleIntroMessage = false;
  /** The cast leaves before the chosen option acts. */
  autoHideIntroVisuals = true;
  enterIntroVisualsFromRight = false;
  /** The end of a battle closes nothing: the definition goes on by itself. */
  continuousEncounter = false;
  /** The first option costs members for good: the cursor waits on the party, so that whoever only presses on keeps them. */
  startsOnParty = false;
  /** Moves are shown even with nobody to strike. */
  hasBattleAnimationsWithoutTargets = false;
  skipEnemyBattleTurns = false;
  /** Each turn begins with the choice of a move. */
  skipToFightInput = false;
  /** Its battles leave no trace in the statistics. */
  preventGameStatsUpdates = false;

  /** Prepares the live copy, again after every load of the wave: it must change nothing that is saved. */
  onInit?: () => unknown;
  /** In place of the sparkle of shiny creatures in the cast. */
  onVisualsStart?: () => unknown;
  /** True ends the turn before anybody is asked for a command. */
  onTurnStart?: () => boolean;
  /** False when the encounter goes on although the party has fallen. */
  onGameOver?: () => boolean;
  /** The last enemy has fallen, and nobody has picked up yet what it held. */
  onVictory?: () => unknown;
  /** In place of rewards and outro. */
  doContinueEncounter?: () => Promise<unknown>;
  /** Before experience and rewards. */
  onRewards?: () => Promise<unknown>;
  doEncounterExp?: () => unknown;
  doEncounterRewards?: () => unknown;

  primaryCritter?: PlayerCritter;
  secondaryCritter: PlayerCritter[] = [];
  selectedOption?: MysteryEncounterOption;
  seedOffset?: number;

  // Fresh in every copy
  encounterMode: MysteryEncounterMode;
  dialogueTokens: Record<string, string>;
  enemyPartyConfigs: EnemyPartyConfig[];
  startOfBattleEffects: BattleStartMove[];
  startOfBattleEffectsComplete: boolean;
  introVisuals?: MysteryEncounterIntroVisuals;
  /** The definition's own notes. */
  misc: unknown;
  expMultiplier: number;
  /** What else it waits for before it appears. */
  loadAssets: Promise<unknown>[];
  setAsideMembers: SetAsideMember[];

  constructor(source: Partial<MysteryEncounter> = {}) {
    Object.assign(this, source);
    this.spriteConfigs = [...this.spriteConfigs];
    this.maxAllowedEncounters =
      source.maxAllowedEncounters ?? (this.encounterTier === MysteryEncounterTier.OUTLAW ? 1 : 2);
    this.encounterMode = MysteryEncounterMode.DEFAULT;
    this.dialogueTokens = {};
    this.enemyPartyConfigs = [];
    this.startOfBattleEffects = [];
    this.startOfBattleEffectsComplete = false;
    this.introVisuals = undefined;
    this.misc = null;
    this.expMultiplier = 1;
    this.loadAssets = [];
    this.setAsideMembers = [];
  }

  /** Chooses its creatures anew, whatever the answer. */
  meetsRequirements(): boolean {
    return [
      this.requirements.every((requirement) => requirement.meetsRequirement()),
      this.meetsSecondaryRequirementAndSecondaryCritterSelected(),
      this.meetsPrimaryRequirementAndPrimaryCritterSelected(),
    ].every(Boolean);
  }

  critterMeetsPrimaryRequirements(critter: Critter): boolean {
    return qualifiesForAll(critter, this.primaryCritterRequirements);
  }

  meetsPrimaryRequirementAndPrimaryCritterSelected(): boolean {
    if (this.primaryCritterRequirements.length > 0) {
      return choosePrimary(this, this.excludePrimaryFromSupportRequirements, (count) => randSeedInt(count));
    }
    const able = globalScene.getCritterAllowedInBattle();
    this.primaryCritter = able.find((member) => member.isActive(true)) ?? able[0];
    return true;
  }

  meetsSecondaryRequirementAndSecondaryCritterSelected(): boolean {
    return chooseSecondaries(this);
  }

  populateDialogueTokensFromRequirements(): void {
    Object.assign(this.dialogueTokens, gatherTokens(this));
  }

  setDialogueToken(name: string, text: string): void {
    this.dialogueTokens[name] = text;
  }

  initIntroVisuals(): void {
    this.introVisuals = new MysteryEncounterIntroVisuals(this);
  }

  /** There is one from the first option screen on. */
  getSeedOffset(): number {
    return this.seedOffset!;
  }

  /** Every option screen has draws of its own. */
  updateSeedOffset(): void {
    const last = this.seedOffset ?? globalScene.currentBattle!.waveIndex * SEED_OFFSET_PER_WAVE;
    this.seedOffset = last + SEED_OFFSET_PER_SCREEN;
  }
}
