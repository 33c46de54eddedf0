import type { EryouSession } from "../../run/eryou-run";
import type { ArenaData } from "./arena-data";
import type { BattleType } from "../../core/enums/battle";
import type { ChallengeData } from "./challenge-data";
import type { CritterData } from "../critter-data";
import type { GameModes } from "../../core/enums/run";
import type { ModifierData } from "./modifier-data";
import type { MysteryEncounterSaveData } from "../../encounters/save-data";
import type { MysteryEncounterType } from "../../core/enums/encounter";
import type { StoredFields } from "../../run/saved-fields";
import type { TrainerData } from "./trainer-data";

/** A run in progress. What systems keep of it is declared beside their rules. */
export interface SessionSaveData extends StoredFields {
  seed: string;
  gameMode: GameModes;
  party: CritterData[];
  enemyParty: CritterData[];
  modifiers: ModifierData[];
  enemyModifiers: ModifierData[];
  arena: ArenaData;
  snareballCounts: Record<number, number>;
  money: number;
  waveIndex: number;
  battleType: BattleType;
  trainer: TrainerData | null;
  gameVersion: string;
  timestamp: number;
  challenges: ChallengeData[];
  /** -1 for none. */
  mysteryEncounterType: MysteryEncounterType | -1;
  mysteryEncounterSaveData: MysteryEncounterSaveData;
  playerFaints: number;
  eryouSession?: EryouSession;
  /** Only in a daily run, whose seed is no longer the one that this was drawn from. */
  waveCycleOffset?: number;

  // Only in the PT mode
  ptSoudacheStartingItems?: [string, unknown][];
  /** Only in the history: the player has left with what was earned. */
  ptSoudacheRetreated?: boolean;
  dynamicBalanceEnabled?: boolean;
}
