import { BestiaryAttr } from "../../../core/bestiary-attr";
import { formatFancyLargeNumber, getPlayTimeString } from "../../../core/format";
import { writePercent } from "../../../core/text/numbers";
import type { GameData } from "../../../save/game-data";
import type { GameStats } from "../../../save/game-stats";
import type { BestiaryEntry } from "../../../save/records/system-save-data";

export interface StatsRow {
  /** The key of its text. */
  label: string;
  read: (gameData: GameData) => string;
  /** What it counts is not told while it stands at 0. */
  hidden?: boolean;
}

/** Two of them make a line of the screen. */
export const gameStatsRows: StatsRow[] = [
  { label: "playTime", read: ({ gameStats }) => getPlayTimeString(gameStats.playTime) },
  counter("totalBattles", "battles"),
  { label: "starters", read: ofStarters(({ caughtAttr }) => !!caughtAttr) },
  { label: "shinyStarters", read: ofStarters(({ caughtAttr }) => !!(caughtAttr & BestiaryAttr.SHINY)) },
  // Whoever came out of an egg was never met, and is seen all the same.
  { label: "speciesSeen", read: ofSpecies(({ seenAttr, caughtAttr }) => !!(seenAttr || caughtAttr)) },
  { label: "speciesCaught", read: ofSpecies(({ caughtAttr }) => !!caughtAttr) },
  counter("classicRuns", "classicSessionsPlayed"),
  counter("classicWins", "sessionsWon"),
  counter("dailyRunAttempts", "dailyRunSessionsPlayed"),
  counter("dailyRunWins", "dailyRunSessionsWon"),
  counter("endlessRuns", "endlessSessionsPlayed"),
  counter("endlessWins", "endlessSessionsWon"),
  counter("tovikRuns", "tovikSessionsPlayed"),
  counter("tovikWins", "tovikSessionsWon"),
  counter("kewaRuns", "kewaSessionsPlayed"),
  counter("kewaWins", "kewaSessionsWon"),
  counter("huizhiRuns", "huizhiSessionsPlayed"),
  counter("huizhiWins", "huizhiSessionsWon"),
  counter("shuangdaRuns", "shuangdaSessionsPlayed"),
  counter("shuangdaWins", "shuangdaSessionsWon"),
  counter("ptSoudacheRuns", "ptSoudacheSessionsPlayed"),
  counter("ptSoudacheWins", "ptSoudacheSessionsWon"),
  counter("ptSoudacheTalentRuns", "ptSoudacheTalentSessionsPlayed"),
  counter("ptSoudacheTalentWins", "ptSoudacheTalentSessionsWon"),
  counter("highestPtEarned", "highestPtEarned"),
  secret("highestWaveEndless", "highestEndlessWave"),
  { label: "highestMoney", read: ({ gameStats }) => formatFancyLargeNumber(gameStats.highestMoney) },
  counter("highestDamage", "highestDamage"),
  counter("highestHPHealed", "highestHeal"),
  counter("critterEncountered", "critterSeen"),
  counter("critterDefeated", "critterDefeated"),
  counter("critterCaught", "critterCaught"),
  counter("eggsHatched", "critterHatched"),
  secret("subLegendsSeen", "subLegendaryCritterSeen"),
  secret("subLegendsCaught", "subLegendaryCritterCaught"),
  secret("subLegendsHatched", "subLegendaryCritterHatched"),
  secret("legendsSeen", "legendaryCritterSeen"),
  secret("legendsCaught", "legendaryCritterCaught"),
  secret("legendsHatched", "legendaryCritterHatched"),
  secret("mythicalsSeen", "mythicalCritterSeen"),
  secret("mythicalsCaught", "mythicalCritterCaught"),
  secret("mythicalsHatched", "mythicalCritterHatched"),
  secret("shiniesSeen", "shinyCritterSeen"),
  secret("shiniesCaught", "shinyCritterCaught"),
  secret("shiniesHatched", "shinyCritterHatched"),
  secret("critterFused", "critterFused"),
  counter("trainersDefeated", "trainersDefeated"),
  secret("eggsPulled", "eggsPulled"),
  secret("rareEggsPulled", "rareEggsPulled"),
  secret("epicEggsPulled", "epicEggsPulled"),
  secret("legendaryEggsPulled", "legendaryEggsPulled"),
  secret("tullowEggsPulled", "tullowEggsPulled"),
];

type Counter = Exclude<keyof GameStats, "customStats">;
type Test = (entry: BestiaryEntry) => boolean;

function counter(label: string, key: Counter): StatsRow {
  return { label, read: ({ gameStats }) => String(gameStats[key]) };
}

function secret(label: string, key: Counter): StatsRow {
  return { ...counter(label, key), hidden: true };
}

function ofStarters(counts: Test): StatsRow["read"] {
  return (gameData) => withShare((test) => gameData.getStarterCount(test), counts);
}

function ofSpecies(counts: Test): StatsRow["read"] {
  return (gameData) => withShare((test) => gameData.getSpeciesCount(test), counts);
}

/** Cut and not rounded: 100% means all. */
function withShare(countWhere: (test: Test) => number, test: Test): string {
  const count = countWhere(test);
  return `${count} (${writePercent(Math.floor((count * 1000) / countWhere(() => true)) / 1000)})`;
}
