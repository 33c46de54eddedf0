import { ask } from "../../battle/moments";
import { type ChallengeId, GameModes } from "../../core/enums/run";
import { BiomeId } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { Overrides } from "../../core/overrides";
import { t } from "../../core/text/i18n";
import type { Challenge } from "../challenges/challenge";
import type { FixedBattleConfig } from "../fixed-battles/config";
import type { GameMode } from "../game-mode";
import { getDailyStartingBiome } from "./daily";

const MODE_NAMES: Record<GameModes, string> = {
  [GameModes.CLASSIC]: "gameMode:classic",
  [GameModes.ENDLESS]: "gameMode:endless",
  [GameModes.SPLICED_ENDLESS]: "gameMode:endlessSpliced",
  [GameModes.DAILY]: "gameMode:dailyRun",
  [GameModes.CHALLENGE]: "gameMode:challenge",
  [GameModes.TOVIK]: "gameMode:tovik",
  [GameModes.KEWA]: "gameMode:kewa",
  [GameModes.HARD]: "gameMode:hard",
  [GameModes.HUIZHI]: "gameMode:huizhi",
  [GameModes.SHUANGDA]: "gameMode:shuangda",
  [GameModes.PT_SOUDACHE]: "gameMode:ptSoudache",
  [GameModes.QORVA]: "gameMode:qorva",
  [GameModes.ERYOU]: "gameMode:eryou",
};

export function getModeName(modeId: GameModes): string {
  return modeId in MODE_NAMES ? t(MODE_NAMES[modeId]) : "";
}

/** Asked hundreds of times in every turn: a function made for each call would be a tenth of what a turn leaves behind. */
export function getChallenge({ challenges }: GameMode, id: ChallengeId): Challenge | undefined {
  for (const challenge of challenges) {
    if (challenge.id === id && challenge.value !== 0) {
      return challenge;
    }
  }
  return undefined;
}

export const getStartingLevel = ({ startingLevel = 5 }: GameMode): number =>
  Overrides.STARTING_LEVEL_OVERRIDE || startingLevel;

export const getStartingMoney = ({ earnsPt }: GameMode): number =>
  (!earnsPt && Overrides.STARTING_MONEY_OVERRIDE) || 1000;

export const getStartingBiome = ({ isDaily }: GameMode): BiomeId =>
  isDaily ? getDailyStartingBiome() : Overrides.STARTING_BIOME_OVERRIDE || BiomeId.TOWN;

export function getWaveForDifficulty({ isDaily }: GameMode, waveIndex: number, withoutBonus: boolean): number {
  return isDaily ? waveIndex + 30 + (withoutBonus ? 0 : Math.floor(waveIndex / 5)) : waveIndex;
}

/** With talents the PT mode goes on for longer. */
export const getMaxWaves = ({ isPtTalentMode, waves = 200 }: GameMode): number => (isPtTalentMode ? 220 : waves);

/** An endless run is won there. */
export const LAST_ENDLESS_WAVE = 20_000;

export const getLastWave = (mode: GameMode): number => Math.min(mode.getMaxWaves(), LAST_ENDLESS_WAVE);

export function isWaveFinal(mode: GameMode, waveIndex: number): boolean {
  return mode.isEndless ? waveIndex % 250 === 0 : waveIndex === mode.getMaxWaves();
}

export function isEryouAbyssBossWave(mode: GameMode, waveIndex: number): boolean {
  return !!mode.isEryou && globalScene.eryouSession?.kind === "abyss" && mode.isWaveFinal(waveIndex);
}

export function isBattleClassicFinalBoss(mode: GameMode, waveIndex: number): boolean {
  return !mode.hasNoFinalBoss && mode.isWaveFinal(waveIndex);
}

export function isEndlessWave({ isEndless }: GameMode, waveIndex: number, every: number): boolean {
  return !!isEndless && waveIndex % every === 0;
}

export const getFixedBattle = ({ battleConfig }: GameMode, wave: number): FixedBattleConfig | undefined =>
  ask("fixedBattle", { wave }) ?? battleConfig[wave];

export const getClearScoreBonus = ({ clearScore = 5000 }: GameMode): number => clearScore;

/** An enemy gets an item one time in so many. */
export function getEnemyModifierChance({ enemyItemOdds }: GameMode, isBoss: boolean): number {
  const { boss, others } = enemyItemOdds ?? { boss: 6, others: 18 };
  return isBoss ? boss : others;
}

export const getMysteryEncounterLegalWaves = ({ encounterWaves = [1, 180] }: GameMode): [number, number] => [
  ...encounterWaves,
];

export const getShopStatus = ({ hasNoShop }: GameMode): boolean => !hasNoShop && !ask("closesShop", {});
