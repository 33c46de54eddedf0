import { ChallengeId, type GameModes } from "../core/enums/run";
import type { BiomeId } from "../core/enums/world";
import type { CritterSpecies } from "../data/species/critter-species";
import type { Arena } from "../field/arena";
import type { Challenge } from "./challenges/challenge";
import { makeChallenges } from "./challenges/copy-challenge";
import type { FixedBattleConfig } from "./fixed-battles/config";
import * as daily from "./game-mode/daily";
import * as rules from "./game-mode/rules";
import * as waveRules from "./game-mode/trainer-waves";

/** Which mode or family of modes it is. Statistics and the mode's own rooms ask that; rules ask what holds. */
interface ModeNames {
  isClassic?: boolean;
  isEndless?: boolean;
  isDaily?: boolean;
  isTovik?: boolean;
  isKewa?: boolean;
  ishuizhi?: boolean;
  isShuangda?: boolean;
  isPtSoudache?: boolean;
  isQorva?: boolean;
  isEryou?: boolean;
  isChallenge?: boolean;
}

/** What holds in a mode. Any of it can go with any other. */
interface ModeRules {
  /** Squads stand on the field, and each of their members is asked for a command when its turn comes. */
  fightsInSquads?: boolean;
  /** A creature holds items of one kind, and none is used up: each works once a wave. */
  sparesHeldItems?: boolean;
  /** What would take a held item away only keeps berries from acting again in this wave. */
  guardsHeldItems?: boolean;
  /** Nobody waits outside the field: what would bring somebody in works on an ally, or not at all. */
  hasNoReserves?: boolean;
  /** A move that sweeps the enemies does half to each, and the player says who is struck first. */
  focusesSweeps?: boolean;
  /** Nothing is won on the way, neither experience nor creatures nor items: the run pays when its last wave is won. */
  settlesAtEnd?: boolean;
  /** One display shows both squads, in place of everybody's panels. */
  hasSquadHud?: boolean;
  /** It costs PT and uses of the creatures to set out, and the run earns PT. No wave is played again, no fee waived. */
  earnsPt?: boolean;
  /** The party's passives are paid for, and its creatures take theirs along into other shapes. */
  sellsPassives?: boolean;
  /** Enemies think ahead like good trainers, who bring better bred ones, and rare species come more often. */
  hasKeenEnemies?: boolean;
  /** Money is seldom among the rewards, and whatever helps stays on offer to the very end. */
  hasScarceMoney?: boolean;
  /** How far the party gains experience, and how strong a wave's enemies get. */
  levelCaps?: { party: number; enemies: number };
  /** Who is born no better than the others. */
  evenIvs?: "party" | "everybody";
  /** Any line can set out, caught or not. */
  lendsStarters?: boolean;
  /** A success brings the stones home that awaken constellations. */
  paysStones?: boolean;
  /** The road is the classic one: it starts gently and leads up to the last boss of all. */
  leadsToSummit?: boolean;
  /** 200 unless said. */
  waves?: number;
  /** 5 unless said. */
  startingLevel?: number;
  /** What the first party may cost; 10 unless said. */
  starterPoints?: number;
  /** What a won run adds to its score; 5000 unless said. */
  clearScore?: number;
  /** Nobody special waits at its last wave. */
  hasNoFinalBoss?: boolean;
  /** An enemy gets an item one time in so many; 0 for always. */
  enemyItemOdds?: { boss: number; others: number };
  hasTrainers?: boolean;
  hasMysteryEncounters?: boolean;
  /** Encounters come only between these two waves. */
  encounterWaves?: readonly [number, number];
  hasNoShop?: boolean;
  hasShortBiomes?: boolean;
  hasRandomBiomes?: boolean;
  hasRandomBosses?: boolean;
  isSplicedOnly?: boolean;
  hasHighTierFilter?: boolean;
  bossStages?: number[];
  hasDynamicBalance?: boolean;
  /** Gym leaders on the way. */
  daoguan?: boolean;
  /** Trainers' creatures may be caught. */
  kewadui?: boolean;
}

/** Every flag is off unless the mode's row sets it. */
export interface GameModeFlags extends ModeNames, ModeRules {}

export type FixedBattles = Record<number, FixedBattleConfig>;

/** The mode a run is played under. */
export class GameMode {
  readonly modeId: GameModes;
  readonly battleConfig: FixedBattles;
  challenges: Challenge[];

  constructor(modeId: GameModes, flags: GameModeFlags, battleConfig: FixedBattles = {}) {
    this.modeId = modeId;
    Object.assign(this, flags);
    this.battleConfig = battleConfig;
    this.challenges = flags.isChallenge ? makeChallenges() : [];
  }

  static getModeName(modeId: GameModes): string { return rules.getModeName(modeId); }
  getName(): string { return GameMode.getModeName(this.modeId); }
  get isPtTalentMode(): boolean { return !!this.isPtSoudache && !!this.hasDynamicBalance; }

  /** Nothing while it is off. */
  getChallenge(id: ChallengeId): Challenge | undefined { return rules.getChallenge(this, id); }
  hasChallenge(id: ChallengeId): boolean { return !!this.getChallenge(id); }
  /** Everybody has a passive by chance, and it works. */
  get dealsPassives(): boolean { return this.getChallenge(ChallengeId.SUIJI)?.value === 3; }
  isFreshStartChallenge(): boolean { return this.hasChallenge(ChallengeId.FRESH_START); }
  getStartingLevel(): number { return rules.getStartingLevel(this); }
  getStartingMoney(): number { return rules.getStartingMoney(this); }
  getStartingBiome(): BiomeId { return rules.getStartingBiome(this); }
  getClearScoreBonus(): number { return rules.getClearScoreBonus(this); }
  getEnemyModifierChance(isBoss: boolean): number { return rules.getEnemyModifierChance(this, isBoss); }
  getShopStatus(): boolean { return rules.getShopStatus(this); }

  /** The wave that levels and items are scaled by. */
  getWaveForDifficulty(waveIndex: number, withoutBonus = false): number { return rules.getWaveForDifficulty(this, waveIndex, withoutBonus); }
  getMaxWaves(): number { return rules.getMaxWaves(this); }
  isWaveFinal(waveIndex: number): boolean { return rules.isWaveFinal(this, waveIndex); }
  isBoss(waveIndex: number): boolean { return this.isEryouAbyssBossWave(waveIndex) || waveIndex % 10 === 0; }
  isEryouAbyssBossWave(waveIndex: number): boolean { return rules.isEryouAbyssBossWave(this, waveIndex); }
  isBattleClassicFinalBoss(waveIndex: number): boolean { return rules.isBattleClassicFinalBoss(this, waveIndex); }
  isEndlessBoss(waveIndex: number): boolean { return rules.isEndlessWave(this, waveIndex, 50); }
  isEndlessMinorBoss(waveIndex: number): boolean { return rules.isEndlessWave(this, waveIndex, 250); }
  isEndlessMajorBoss(waveIndex: number): boolean { return rules.isEndlessWave(this, waveIndex, 1000); }
  getMysteryEncounterLegalWaves(): [number, number] { return rules.getMysteryEncounterLegalWaves(this); }
  isFixedBattle(waveIndex: number): boolean { return this.getFixedBattle(waveIndex) !== undefined; }
  getFixedBattle(waveIndex: number): FixedBattleConfig | undefined { return rules.getFixedBattle(this, waveIndex); }
  isWaveTrainer(waveIndex: number, arena: Arena): boolean { return waveRules.isWaveTrainer(this, waveIndex, arena); }
  isTrainerBoss(waveIndex: number, biome: BiomeId, offsetGym: boolean): boolean { return waveRules.isTrainerBoss(this, waveIndex, biome, offsetGym); }
  getOverrideSpecies(waveIndex: number): CritterSpecies | null { return daily.getOverrideSpecies(this, waveIndex); }
}

export interface GameMode extends GameModeFlags {}
