import { VoucherType } from "../../core/enums/item";
import { Unlockables } from "../../core/enums/save";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { critterEvolutions } from "../../data/evolutions/critter-evolutions";
import { addPtRewardsForRun } from "../../pt/quests";
import { carryOutAwakeningStones } from "../../pt/settlement";
import { type AchvId, achvs } from "../../save/achvs";
import type { GameStats } from "../../save/game-stats";
import type { GameMode } from "../game-mode";

/** What a won run has brought: the player has it, and is told of it while the run is celebrated. */
export interface Prizes {
  pt: number;
  unlocks: Unlockables[];
  /** Each has won its first run, and brings a voucher. */
  firstRibbons: SpeciesId[];
  hasPremiumVoucher: boolean;
}

const ENDLESS_GOAL = 500;

/** What a won run adds to and achieves; the first that holds. */
const VICTORIES: [flag: keyof GameMode, stat: keyof GameStats, first?: AchvId, further?: AchvId][] = [
  ["isClassic", "sessionsWon", "CLASSIC_VICTORY", "UNEVOLVED_CLASSIC_VICTORY"],
  ["isPtTalentMode", "ptSoudacheTalentSessionsWon", "CLASSIC_VICTORY", "UNEVOLVED_CLASSIC_VICTORY"],
  ["isPtSoudache", "ptSoudacheSessionsWon", "CLASSIC_VICTORY", "UNEVOLVED_CLASSIC_VICTORY"],
  ["isDaily", "dailyRunSessionsWon"],
  ["ishuizhi", "huizhiSessionsWon", "HUIZHI_VICTORY"],
  ["isShuangda", "shuangdaSessionsWon", "SHUANGDA_VICTORY"],
  ["isTovik", "tovikSessionsWon", "TOVIK_VICTORY"],
  ["isKewa", "kewaSessionsWon", "KEWA_VICTORY"],
];

/** For the modes that pay at their end and not on the way. `isNewClear`: the server lets it count for a voucher. */
export function bookVictory(isNewClear: boolean): Prizes {
  const { gameMode, gameData } = globalScene;
  carryOutAwakeningStones(gameData);
  const hasPremiumVoucher = countVictory(isNewClear);
  const pt = gameMode.settlesAtEnd ? 0 : addPtRewardsForRun(gameData, true);
  for (const challenge of gameMode.challenges.filter(({ value }) => value > 0)) {
    guarded("A challenge can't be credited:", () => globalScene.validateAchvs("ChallengeAchv", challenge), undefined);
  }
  const firstRibbons = gameMode.isClassic ? awardPartyRibbons() : [];
  gameData.voucherCounts[VoucherType.PLUS]! += firstRibbons.length;
  const unlocks = gameMode.isClassic ? findUnlocks() : [];
  unlocks.forEach((unlockable) => (gameData.unlocks[unlockable] = true));
  return { pt, unlocks, firstRibbons, hasPremiumVoucher };
}

/** Answers whether it has brought a premium voucher. A mode's first victory brings that of its achievement. */
export function countVictory(isNewClear: boolean): boolean {
  const { voucherCounts } = globalScene.gameData;
  const hasPremiumVoucher = !isFirstVictory() && isNewClear;
  voucherCounts[VoucherType.PREMIUM]! += hasPremiumVoucher ? 1 : 0;
  return hasPremiumVoucher;
}

/** Counts it, and answers whether the mode was won for the first time ever. */
function isFirstVictory(): boolean {
  const { gameMode, gameData, currentBattle } = globalScene;
  const stats = gameData.gameStats;
  if (gameMode.earnsPt) {
    stats.highestPtEarned = Math.max(stats.highestPtEarned, globalScene.ptSoudacheEarned);
  }
  const row = VICTORIES.find(([flag]) => gameMode[flag]);
  if (row) {
    const [, stat, first, further] = row;
    const achieve = (): boolean => !!first && globalScene.validateAchv(achvs[first]);
    // The classic one asks that nothing has been won before, the others that this victory is counted.
    let isFirst = achieve();
    (stats[stat] as number)++;
    isFirst ||= achieve();
    if (further) {
      globalScene.validateAchv(achvs[further]);
    }
    return isFirst;
  }
  if (gameMode.isEndless && currentBattle!.waveIndex >= ENDLESS_GOAL) {
    stats.endlessSessionsWon = currentBattle!.waveIndex;
  }
  return false;
}

/** Answers those whose first it is. */
export function awardPartyRibbons(): SpeciesId[] {
  const firstRibbons: SpeciesId[] = [];
  for (const critter of globalScene.getPlayerParty()) {
    const [root, starter] = [critter.species.getRootSpeciesId(), critter.species.getRootSpeciesId(true)];
    for (const forStarter of root === starter ? [false] : [false, true]) {
      if (globalScene.gameData.incrementRibbonCount(critter, forStarter) === 1) {
        firstRibbons.push(forStarter ? starter : root);
      }
    }
  }
  return firstRibbons;
}

/** What a classic victory opens that was not open yet. */
function findUnlocks(): Unlockables[] {
  const party = globalScene.getPlayerParty();
  const earned: [Unlockables, boolean][] = [
    [Unlockables.ENDLESS_MODE, true],
    [Unlockables.SPLICED_ENDLESS_MODE, party.some((critter) => critter.isFusion())],
    [Unlockables.MINI_BLACK_HOLE, true],
    [Unlockables.EVIOLITE, party.some((critter) => critter.getSpeciesForm(true).speciesId in critterEvolutions)],
  ];
  return earned
    .filter(([unlockable, isEarned]) => isEarned && !globalScene.gameData.unlocks[unlockable])
    .map(([unlockable]) => unlockable);
}
