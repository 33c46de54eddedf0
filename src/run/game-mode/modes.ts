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
  paysStones: true,
  hasNoShop: true,
};

const ROWS: Record<GameModes, Row> = {
  [GameModes.CLASSIC]: [
    { isClassic: true, leadsToSummit: true, hasTrainers: true, hasMysteryEncounters: true, daoguan: true },
    classicFixedBattles,
  ],
  [GameModes.ENDLESS]: [{ isEndless: true, hasShortBiomes: true, hasRandomBosses: true, hasMysteryEncounters: true }],
  [GameModes.SPLICED_ENDLESS]: [
    {
      isEndless: true,
      hasShortBiomes: true,
      hasRandomBosses: true,
      isSplicedOnly: true,
      hasMysteryEncounters: true,
    },
  ],
  [GameModes.DAILY]: [{ isDaily: true, hasTrainers: true, kewadui: true }],
  [GameModes.CHALLENGE]: [
    {
      isClassic: true,
      leadsToSummit: true,
      hasTrainers: true,
      isChallenge: true,
      hasMysteryEncounters: true,
      daoguan: true,
    },
    classicFixedBattles,
  ],
  [GameModes.TOVIK]: [
    {
      isTovik: true,
      leadsToSummit: true,
      isChallenge: true,
      hasTrainers: true,
      hasMysteryEncounters: true,
      daoguan: true,
    },
    tovikFixedBattles,
  ],
  [GameModes.KEWA]: [
    {
      isKewa: true,
      leadsToSummit: true,
      isChallenge: true,
      kewadui: true,
      hasNoShop: true,
      hasTrainers: true,
      hasMysteryEncounters: true,
      daoguan: true,
    },
    kewaFixedBattles,
  ],
  [GameModes.HARD]: [
    {
      isClassic: true,
      leadsToSummit: true,
      hasTrainers: true,
      hasHighTierFilter: true,
      bossStages: Array.from({ length: 48 }, (_, i) => i + 1),
      hasMysteryEncounters: true,
      daoguan: true,
    },
    hardFixedBattles,
  ],
  [GameModes.HUIZHI]: [
    { hasTrainers: true, kewadui: true, ishuizhi: true, leadsToSummit: true, daoguan: true },
    huizhiFixedBattles,
  ],
  [GameModes.SHUANGDA]: [
    {
      hasTrainers: true,
      hasMysteryEncounters: true,
      isShuangda: true,
      leadsToSummit: true,
      isChallenge: true,
      daoguan: true,
    },
    kewaFixedBattles,
  ],
  [GameModes.PT_SOUDACHE]: [
    {
      isPtSoudache: true,
      earnsPt: true,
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
  [GameModes.QORVA]: [{ ...SQUADS, hasTrainers: true, hasDynamicBalance: true }, ptSoudacheFixedBattles],
  [GameModes.ERYOU]: [
    {
      ...SQUADS,
      isEryou: true,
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
