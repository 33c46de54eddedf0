import type { DailyQuestsData, PtShopData, PtSoudacheData } from "../../pt/records";
import type { EggData } from "../../eggs/egg-data";
import type { EryouData } from "../../eryou/save/eryou-data";
import type { GameStats } from "../game-stats";
import type { MoveId } from "../../core/enums/move-id";
import type { PlayerGender } from "../../core/enums/settings";
import type { StarterPreferences } from "../starter-preferences";

/** What the player knows of a species. */
export interface BestiaryEntry {
  /** `BestiaryAttr` bits. */
  seenAttr: bigint;
  /** `BestiaryAttr` bits; 0 until the species is caught. */
  caughtAttr: bigint;
  /** Nature n has bit n + 1. */
  natureAttr: number;
  seenCount: number;
  caughtCount: number;
  hatchedCount: number;
  /** The best met in each stat. */
  ivs: number[];
}

/** What the player has earned or bought for a starter. */
export interface StarterDataEntry {
  /** Remembered from the starter screen; for species with forms by their index. */
  moveset: MoveId[] | Record<number, MoveId[]> | null;
  /** One bit for each of the four. */
  eggMoves: number;
  candyCount: number;
  friendship: number;
  abilityAttr: number;
  passiveAttr: number;
  valueReduction: number;
  classicWinCount: number;
  /** Bought ones, in place of the species' own. */
  eggMoveOverride?: MoveId[];
}

/** The player's progress outside runs, in the order in which it is written. */
export interface SystemSaveData {
  trainerId: number;
  secretId: number;
  gender?: PlayerGender;
  bestiaryData: Record<number, BestiaryEntry>;
  /** Absent in early saves. */
  starterData?: Record<number, StarterDataEntry>;
  gameStats: GameStats;
  unlocks: Record<number, boolean>;
  achvUnlocks: Record<string, number>;
  voucherUnlocks: Record<string, number>;
  voucherCounts: Record<number, number>;
  eggs: EggData[];
  gameVersion: string;
  timestamp: number;
  eggPity: number[];
  unlockPity: number[];
  pt: number;
  ptShop: PtShopData;
  dailyQuests: DailyQuestsData;
  starterPreferences?: StarterPreferences;
  ptSoudacheData?: PtSoudacheData;
  eryouData?: EryouData;
  talentCodexDiscovered?: string[];

  /** Only in early saves. */
  starterMoveData?: Record<number, MoveId[]>;
  starterEggMoveData?: Record<number, number>;
}
