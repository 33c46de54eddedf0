import { GameModes } from "../../core/enums/run";
import {
  classicFixedBattles,
  hardFixedBattles,
  huizhiFixedBattles,
  kewaFixedBattles,
  ptSoudacheFixedBattles,
  tovikFixedBattles,
} from "../fixed-battles/tables";
import { type FixedBattles, GameMode, type GameModeFlags } from "../game-mode";

type Row = readonly [flags: GameModeFlags, battles?: FixedBattles];

const SQUADS: GameModeFlags = {
  isQorva: true,
  fightsInSquads: true,
  sparesHeldItems: true,
  evenIvs: "everybody",
  levelCaps: { party: 100, enemies: 120 },
  lendsStarters: true,
  starterPoints: 9999,
  paysStones: true,
  hasNoShop: true,
};

const WITHOUT_ENCOUNTERS = [0, 0] as const;

const ENDLESS: GameModeFlags = {
  isEndless: true,
  waves: Number.MAX_SAFE_INTEGER,
  starterPoints: 15,
  clearScore: 0,
  hasNoFinalBoss: true,
  enemyItemOdds: { boss: 4, others: 12 },
  hasShortBiomes: true,
  hasRandomBosses: true,
  hasMysteryEncounters: true,
  encounterWaves: [1, 200],
};

const ROAD: GameModeFlags = { leadsToSummit: true, hasTrainers: true, hasMysteryEncounters: true, daoguan: true };

const ROWS: Record<GameModes, Row> = {
  [GameModes.CLASSIC]: [{ isClassic: true, ...ROAD }, classicFixedBattles],
  [GameModes.ENDLESS]: [ENDLESS],
  [GameModes.SPLICED_ENDLESS]: [{ ...ENDLESS, isSplicedOnly: true }],
  [GameModes.DAILY]: [
    {
      isDaily: true,
      startingLevel: 20,
      clearScore: 2500,
      hasNoFinalBoss: true,
      encounterWaves: WITHOUT_ENCOUNTERS,
      hasTrainers: true,
      kewadui: true,
    },
  ],
  [GameModes.CHALLENGE]: [{ isClassic: true, ...ROAD, isChallenge: true }, classicFixedBattles],
  [GameModes.TOVIK]: [{ isTovik: true, ...ROAD, isChallenge: true }, tovikFixedBattles],
  [GameModes.KEWA]: [
    { isKewa: true, ...ROAD, isChallenge: true, starterPoints: 50, kewadui: true, hasNoShop: true },
    kewaFixedBattles,
  ],
  [GameModes.HARD]: [
    {
      isClassic: true,
      ...ROAD,
      waves: 50,
      hasNoFinalBoss: true,
      encounterWaves: WITHOUT_ENCOUNTERS,
      hasHighTierFilter: true,
      bossStages: Array.from({ length: 48 }, (_, i) => i + 1),
    },
    hardFixedBattles,
  ],
  [GameModes.HUIZHI]: [
    {
      ishuizhi: true,
      ...ROAD,
      waves: 50,
      hasMysteryEncounters: false,
      encounterWaves: WITHOUT_ENCOUNTERS,
      kewadui: true,
    },
    huizhiFixedBattles,
  ],
  [GameModes.SHUANGDA]: [{ isShuangda: true, ...ROAD, isChallenge: true }, kewaFixedBattles],
  [GameModes.PT_SOUDACHE]: [
    {
      isPtSoudache: true,
      earnsPt: true,
      clearScore: 0,
      sellsPassives: true,
      hasKeenEnemies: true,
      hasScarceMoney: true,
      evenIvs: "party",
      hasTrainers: true,
      bossStages: [205],
      hasMysteryEncounters: true,
      daoguan: true,
    },
    ptSoudacheFixedBattles,
  ],
  [GameModes.QORVA]: [{ ...SQUADS, waves: 220, hasTrainers: true, hasDynamicBalance: true }, ptSoudacheFixedBattles],
  [GameModes.ERYOU]: [
    {
      ...SQUADS,
      isEryou: true,
      waves: 3,
      clearScore: 0,
      hasNoFinalBoss: true,
      enemyItemOdds: { boss: 0, others: 0 },
      encounterWaves: WITHOUT_ENCOUNTERS,
      guardsHeldItems: true,
      hasNoReserves: true,
      focusesSweeps: true,
      settlesAtEnd: true,
      hasSquadHud: true,
    },
  ],
};

export function getGameMode(modeId: GameModes): GameMode {
  const [flags, battles] = ROWS[modeId];
  return new GameMode(modeId, flags, battles);
}
