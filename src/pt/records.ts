import type { AbilityId } from "../core/enums/ability-id";
import type { MoveId } from "../core/enums/move-id";
import type { SpeciesId } from "../core/enums/species-id";

export interface PtShopOffer {
  abilityId: AbilityId;
  price: number;
  rare: boolean;
}

/** The ability shop of a business day. */
export interface PtShopData {
  date: string;
  offers: PtShopOffer[];
  refreshCount?: number;
  weeklyUpPassive?: AbilityId;
  weekString?: string;
  /** Refreshes in a row without a legendary offer. */
  pityCounter?: number;
}

/** What a species has rolled in the egg-move shop. */
export interface EggMoveShopState {
  offers: MoveId[];
  /** Never reset: rolls only get dearer. */
  refreshCount: number;
}

export interface DailyQuest {
  id: string;
  progress: number;
  target: number;
  rewardPt: number;
  completed: boolean;
}

export interface DailyQuestsData {
  date: string;
  quests: DailyQuest[];
  dailyPtEarned?: number;
}

/** A stat, a kind of gain, or the number of a type. */
export type NodeChoice = string | number;
export type NodeMode = "exclusive" | "generic";

export const UNLIMITED_USES = -1;

/** What belongs to the PT mode. Some fields are empty and only kept for the format. */
export interface PtSoudacheData {
  /** Uses left of each starter line; -1 for no limit. */
  critterInventory: Record<number, number>;
  eggMovesUnlocked: Record<number, unknown>;
  passivesUnlocked: Record<number, unknown>;
  ptBalance: number;
  borrowedCritter: Record<number, number>;
  juexingStoneCount: number;
  /** By root species, how many nodes are lit. */
  constellations: Record<number, number>;
  constellationChoices: Record<number, Record<number, NodeChoice>>;
  constellationModes: Record<number, Record<number, NodeMode>>;
  version: number;
  dailyStarterDate?: string;
  dailyStarters?: SpeciesId[];
  /** The uses that today's free starters had before. */
  dailyStarterFormerCounts?: Record<number, number>;
  intervalChallenge?: object;
  /** By root species. Read at the start of an Eryou run; nothing sets these two. */
  bloodlineSlots?: Record<number, unknown>;
  bloodlineAbilities?: Record<number, AbilityId>;
}
