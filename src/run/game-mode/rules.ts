import { ChallengeType, GameModes } from "../../core/enums/run";
import { BiomeId } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { BooleanHolder } from "../../core/holders";
import { Overrides } from "../../core/overrides";
import { t } from "../../core/text/i18n";
import { applyChallenges } from "../challenges/apply";
import { FixedBattleConfig } from "../fixed-battles/config";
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

const isEndlessMode = (modeId: GameModes): boolean =>
  modeId === GameModes.ENDLESS || modeId === GameModes.SPLICED_ENDLESS;

export function getModeName(modeId: GameModes): string {
  return modeId in MODE_NAMES ? t(MODE_NAMES[modeId]) : "";
}

export function getStartingLevel({ modeId }: GameMode): number {
  return Overrides.STARTING_LEVEL_OVERRIDE || (modeId === GameModes.DAILY ? 20 : 5);
}

export function getStartingMoney({ modeId }: GameMode): number {
  return (modeId !== GameModes.PT_SOUDACHE && Overrides.STARTING_MONEY_OVERRIDE) || 1000;
}

export function getStartingBiome({ modeId }: GameMode): BiomeId {
  return modeId === GameModes.DAILY ? getDailyStartingBiome() : Overrides.STARTING_BIOME_OVERRIDE || BiomeId.TOWN;
}

export function getWaveForDifficulty({ modeId }: GameMode, waveIndex: number, withoutBonus: boolean): number {
  if (modeId !== GameModes.DAILY) {
    return waveIndex;
  }
  return waveIndex + 30 + (withoutBonus ? 0 : Math.floor(waveIndex / 5));
}

const ERYOU_WAVES = 3;

export function getMaxWaves(mode: GameMode): number {
  const { modeId } = mode;
  if (modeId === GameModes.ERYOU) {
    return ERYOU_WAVES;
  }
  if (mode.isPtTalentMode || modeId === GameModes.QORVA) {
    return 220;
  }
  if (isEndlessMode(modeId)) {
    return Number.MAX_SAFE_INTEGER;
  }
  return modeId === GameModes.HARD || modeId === GameModes.HUIZHI ? 50 : 200;
}

/** An endless run is won there. */
export const LAST_ENDLESS_WAVE = 20_000;

export const getLastWave = (mode: GameMode): number => Math.min(mode.getMaxWaves(), LAST_ENDLESS_WAVE);

export function isWaveFinal(mode: GameMode, waveIndex: number): boolean {
  return isEndlessMode(mode.modeId) ? waveIndex % 250 === 0 : waveIndex === mode.getMaxWaves();
}

export function isEryouAbyssBossWave({ modeId }: GameMode, waveIndex: number): boolean {
  return modeId === GameModes.ERYOU && globalScene.eryouSession?.kind === "abyss" && waveIndex === ERYOU_WAVES;
}

const WITHOUT_FINAL_BOSS = new Set([
  GameModes.HARD,
  GameModes.DAILY,
  GameModes.ENDLESS,
  GameModes.SPLICED_ENDLESS,
  GameModes.ERYOU,
]);

export function isBattleClassicFinalBoss(mode: GameMode, waveIndex: number): boolean {
  return !WITHOUT_FINAL_BOSS.has(mode.modeId) && mode.isWaveFinal(waveIndex);
}

export function isEndlessWave({ modeId }: GameMode, waveIndex: number, every: number): boolean {
  return isEndlessMode(modeId) && waveIndex % every === 0;
}

export function getFixedBattle(mode: GameMode, waveIndex: number): FixedBattleConfig | undefined {
  const config = new FixedBattleConfig();
  return applyChallenges(mode, ChallengeType.FIXED_BATTLES, waveIndex, config) ? config : mode.battleConfig[waveIndex];
}

export function getClearScoreBonus({ modeId }: GameMode): number {
  switch (modeId) {
    case GameModes.DAILY:
      return 2500;
    case GameModes.ENDLESS:
    case GameModes.SPLICED_ENDLESS:
    case GameModes.PT_SOUDACHE:
    case GameModes.ERYOU:
      return 0;
    default:
      return 5000;
  }
}

/** An enemy gets an item one time in so many. */
export function getEnemyModifierChance({ modeId }: GameMode, isBoss: boolean): number {
  if (modeId === GameModes.ERYOU) {
    return 0;
  }
  if (isEndlessMode(modeId)) {
    return isBoss ? 4 : 12;
  }
  return isBoss ? 6 : 18;
}

export function getMysteryEncounterLegalWaves({ modeId }: GameMode): [number, number] {
  if ([GameModes.DAILY, GameModes.HARD, GameModes.HUIZHI, GameModes.ERYOU].includes(modeId)) {
    return [0, 0];
  }
  return [1, isEndlessMode(modeId) ? 200 : 180];
}

export function getShopStatus(mode: GameMode): boolean {
  const isOpen = new BooleanHolder(!mode.hasNoShop);
  applyChallenges(mode, ChallengeType.SHOP, isOpen);
  return isOpen.value;
}
