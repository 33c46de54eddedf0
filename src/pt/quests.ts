/*
 * Pays PT for wave milestones, daily quests and victories, and keeps the day's quests in the save.
 * Each reward goes through `addPtWithLimit`, which brings the quests up to date, checks the day's
 * limit, adds the PT and counts them in `dailyPtEarned`. A new business day replaces the whole
 * record, and with it progress and count.
 */
import type { GameData } from "../save/game-data";
import { getBeijingBusinessDayString } from "./business-day";
import type { DailyQuest } from "./records";

// The PT that runs of every mode earn: by milestones, daily quests and victories.

const DAILY_LIMIT = Number.MAX_SAFE_INTEGER;
const RUN_REWARD = 200;

const MILESTONES: [every: number, pt: number, describe: (wave: number) => string][] = [
  [5, 10, (wave) => `Wave ${wave} milestone`],
  [10, 20, (wave) => `Trainer floor ${wave}`],
];

/** The first counts the battles won, the others the highest wave. */
const QUESTS: [id: string, target: number, rewardPt: number][] = [
  ["win_battles", 5, 50],
  ["win_battles_5", 5, 100],
  ["win_battles_15", 15, 200],
  ["win_battles_30", 30, 300],
  ["win_battles_50", 50, 500],
];

/** Like the two below, it answers the PT awarded. */
export function awardPtForMilestone(gameData: GameData, wave: number): number {
  let awarded = 0;
  for (const [every, pt, describe] of MILESTONES) {
    // The milestones add up: wave 5 gives 10 PT, wave 10 gives 10 + 20 = 30.
    if (wave % every === 0 && addPtWithLimit(gameData, pt)) {
      console.log(`${describe(wave)}: +${pt} PT`);
      awarded += pt;
    }
  }
  return awarded;
}

export function onBattleWonUpdateDaily(gameData: GameData, wave: number): number {
  ensureDailyQuestsUpToDate(gameData);
  let awarded = 0;
  // Completed quests are left out, so none pays twice from the same list.
  for (const quest of gameData.dailyQuests.quests.filter(({ completed }) => !completed)) {
    // A win on wave 12 lifts the wave quests to 12, which completes the one for 5 and leaves the
    // one for 15 open. `Math.max` keeps the low waves of a later run from taking progress back.
    quest.progress = quest.id === "win_battles" ? quest.progress + 1 : Math.max(quest.progress, wave);
    quest.completed = quest.progress >= quest.target;
    if (quest.completed && addPtWithLimit(gameData, quest.rewardPt)) {
      awarded += quest.rewardPt;
    }
  }
  return awarded;
}

export function addPtRewardsForRun(gameData: GameData, isVictory: boolean): number {
  if (!isVictory) {
    return 0;
  }
  const isAwarded = addPtWithLimit(gameData, RUN_REWARD);
  console.log(isAwarded ? `Run completed! Awarded ${RUN_REWARD} PT` : "Run completed but daily PT limit reached!");
  return isAwarded ? RUN_REWARD : 0;
}

/** Also replaces the shorter lists of old saves. */
export function ensureDailyQuestsUpToDate(gameData: GameData): void {
  const { date, quests } = gameData.dailyQuests;
  const today = getBeijingBusinessDayString();
  // Besides the date, the number of quests and one known id are compared, so a list of another
  // shape is replaced within the same day too, and its progress starts again at 0.
  if (date !== today || quests?.length !== QUESTS.length || !quests.some(({ id }) => id === "win_battles_15")) {
    gameData.dailyQuests = { date: today, quests: generateDailyQuests(), dailyPtEarned: 0 };
  }
}

function generateDailyQuests(): DailyQuest[] {
  return QUESTS.map(([id, target, rewardPt]) => ({ id, progress: 0, target, rewardPt, completed: false }));
}

function canAwardDailyPt(gameData: GameData, amount: number): boolean {
  // Must come first: on a new day, yesterday's count would still be held against the limit.
  ensureDailyQuestsUpToDate(gameData);
  return (gameData.dailyQuests.dailyPtEarned ?? 0) + amount <= DAILY_LIMIT;
}

function addPtWithLimit(gameData: GameData, amount: number): boolean {
  if (!canAwardDailyPt(gameData, amount)) {
    console.log(`Daily PT limit reached! Cannot award ${amount} PT`);
    return false;
  }
  gameData.addPt(amount);
  gameData.dailyQuests.dailyPtEarned = (gameData.dailyQuests.dailyPtEarned ?? 0) + amount;
  return true;
}
