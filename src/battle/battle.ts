import { type BattlerIndex, BattleSpec, BattleType } from "../core/enums/battle";
import type { Command } from "../core/enums/command";
import type { MysteryEncounterType } from "../core/enums/encounter";
import type { SnareballType } from "../core/enums/item";
import type { MoveId } from "../core/enums/move-id";
import type { SpeciesId } from "../core/enums/species-id";
import { randomString } from "../core/random";
import { QORVA_MAX_ENEMY_BATTLERS, QORVA_PLAYER_BATTLERS } from "../core/rules/party-sizes";
import type { MysteryEncounter } from "../encounters/mystery-encounter";
import type { Critter } from "../field/critter";
import type { TurnMove } from "../field/critter/records";
import type { EnemyCritter } from "../field/enemy-critter";
import type { PlayerCritter } from "../field/player-critter";
import type { CritterHeldItemModifier } from "../items/held-item";
import type { GameMode } from "../run/game-mode";
import type { WaveOutcome } from "../run/settlement/wave-outcome";
import type { Trainer } from "../trainers/trainer";
import * as levels from "./battle/levels";
import * as loot from "./battle/loot";
import * as music from "./battle/music";
import * as score from "./battle/score";
import * as stream from "./battle/stream";

/** The command a battler was given for this turn. */
export interface TurnCommand {
  command: Command;
  /** A move slot, a ball or a party slot; -1 for a queued move without a slot. */
  cursor?: number;
  move?: TurnMove;
  /** Win over the move's own. */
  targets?: BattlerIndex[];
  /** Does nothing this turn. */
  skip?: boolean;
  /** Of a switch. */
  isBatonPass?: boolean;
  /** The player picks the first of several targets. */
  picksFirstTarget?: boolean;
}

export interface FaintLogEntry {
  critter: Critter;
  turn: number;
}

/** A boss that guards a wave alone. Nobody catches it, and nobody's run ends at it. */
export interface GuardianBossConfig {
  wave: number;
  speciesPool: SpeciesId[];
  segments: number;
  /** An id that is listed twice has two stacks. */
  talentForSpecies: Partial<Record<SpeciesId, string[]>>;
  extraTalentPool?: string[];
  extraTalentCount?: [least: number, most: number];
  /** Items more than the best equipped creature of the player holds. */
  itemBonus: number;
  rewardPt: number;
}

/** The state of one wave. */
export class Battle {
  readonly gameMode: GameMode;
  readonly waveIndex: number;
  battleType: BattleType;
  battleSpec = BattleSpec.DEFAULT;
  trainer: Trainer | null;
  double: boolean;
  playerBattlerCount: number;
  enemyBattlerCount: number;
  enemyLevels: number[] | undefined;
  enemyParty: EnemyCritter[] = [];
  seenEnemyPartyMemberIds = new Set<number>();
  started = false;
  turn = 0;
  /** The turn under way. `turn` counts on before what ends it has acted. */
  round = 1;
  turnCommands: Record<number, TurnCommand | null> = {};
  preTurnCommands: Record<number, TurnCommand | null> = {};
  playerParticipantIds = new Set<number>();
  enemySwitchCounter = 0;
  /** The turn in which an enemy last came to strike. */
  lastEnemyAttack = 0;
  escapeAttempts = 0;
  lastMove?: MoveId;
  lastPlayerInvolved?: BattlerIndex;
  lastEnemyInvolved?: BattlerIndex;
  lastUsedSnareball: SnareballType | null = null;
  battleScore = 0;
  postBattleLoot: CritterHeldItemModifier[] = [];
  moneyScattered = 0;
  /** Not before it is settled. */
  outcome?: WaveOutcome;
  enemyFaints = 0;
  playerFaintsHistory: FaintLogEntry[] = [];
  enemyFaintsHistory: FaintLogEntry[] = [];

  readonly battleSeed: string;
  /** Where the battle's own stream stands within the turn. */
  battleSeedState: Phaser.Math.RandomDataGenerator | null = null;
  rngCounter = 0;

  mysteryEncounterType?: MysteryEncounterType;
  mysteryEncounter?: MysteryEncounter;
  guardianBoss?: GuardianBossConfig;

  // Squad battles: slots in the order of the round.
  qorvaActedOrder: BattlerIndex[] = [];
  /** In a squad's round, wherever they stand since. */
  readonly actedThisTurn = new Set<Critter>();
  qorvaActionCounter = 0;
  qorvaDelayedToLast: BattlerIndex[] = [];
  qorvaNextRoundDelayed: BattlerIndex[] = [];
  qorvaToFirst: BattlerIndex[] = [];
  qorvaNextRoundToFirst: BattlerIndex[] = [];
  qorvaLastActorIndex: BattlerIndex | null = null;
  qorvaPreviousActorIndex: BattlerIndex | null = null;

  constructor(gameMode: GameMode, waveIndex: number, battleType: BattleType, trainer?: Trainer | null, double = false) {
    this.battleSeed = randomString(16, true);
    this.gameMode = gameMode;
    this.waveIndex = waveIndex;
    this.battleType = battleType;
    this.trainer = trainer ?? null;
    this.double = double || !!gameMode.fightsInSquads;
    this.initBattleSpec();
    this.playerBattlerCount = gameMode.fightsInSquads ? QORVA_PLAYER_BATTLERS : this.double ? 2 : 1;
    this.enemyBattlerCount = gameMode.fightsInSquads ? QORVA_MAX_ENEMY_BATTLERS : this.double ? 2 : 1;
    this.enemyLevels = levels.rollEnemyLevels(this);
    if (gameMode.fightsInSquads && battleType !== BattleType.TRAINER && this.enemyLevels?.length) {
      this.enemyBattlerCount = Math.min(this.enemyLevels.length, QORVA_MAX_ENEMY_BATTLERS);
    }
  }

  initBattleSpec(): void { this.battleSpec = levels.battleSpecOf(this); }
  getLevelForWave(): number { return levels.getLevelForWave(this); }
  computeLevelForWave(): number { return levels.computeLevelForWave(this); }
  randSeedGaussForLevel(value: number): number { return levels.randSeedGaussForLevel(value); }

  getBattlerCount(): number { return this.gameMode.fightsInSquads ? this.playerBattlerCount : this.double ? 2 : 1; }
  getEnemyBattlerCount(): number { return this.gameMode.fightsInSquads ? this.enemyBattlerCount : this.double ? 2 : 1; }
  incrementTurn(): void { stream.incrementTurn(this); }
  /** A draw from the battle's own stream, which no other draw disturbs. */
  randSeedInt(range: number, min = 0): number { return stream.randSeedInt(this, range, min); }

  addParticipant(critter: PlayerCritter): void { this.playerParticipantIds.add(critter.id); }
  removeFaintedParticipant(critter: PlayerCritter): void { this.playerParticipantIds.delete(critter.id); }
  addPostBattleLoot(enemy: EnemyCritter): void { loot.addPostBattleLoot(this, enemy); }
  pickUpScatteredMoney(): void { loot.pickUpScatteredMoney(this); }
  addBattleScore(): void { score.addBattleScore(this); }
  getBgmOverride(): string | null { return music.getBgmOverride(this); }
  isBattleMysteryEncounter(): boolean { return this.battleType === BattleType.MYSTERY_ENCOUNTER; }

  delayQorvaTargetToLast(slot: BattlerIndex): void { if (!this.qorvaNextRoundDelayed.includes(slot)) this.qorvaNextRoundDelayed.push(slot); }
  delayQorvaTargetToFirst(slot: BattlerIndex): void { if (!this.qorvaNextRoundToFirst.includes(slot)) this.qorvaNextRoundToFirst.push(slot); }
  recordQorvaActor(slot: BattlerIndex): void { this.qorvaPreviousActorIndex = this.qorvaLastActorIndex; this.qorvaLastActorIndex = slot; }
}
