import type { Battle } from "../battle/battle";
import { getEnumValues } from "../core/enumerations";
import { SnareballType } from "../core/enums/item";
import { GameModes } from "../core/enums/run";
import { Overrides } from "../core/overrides";
import type { MysteryEncounter } from "../encounters/mystery-encounter";
import { MysteryEncounterSaveData } from "../encounters/save-data";
import type { Arena } from "../field/arena";
import type { PlayerCritter } from "../field/player-critter";
import type { PersistentModifier } from "../items/modifier";
import type { DorrinPlan, TaviPlan } from "../trainers/ai/special-trainers";
import type { Trainer } from "../trainers/trainer";
import type { EryouRun, EryouSession } from "./eryou-run";
import type { GameMode } from "./game-mode";
import { getGameMode } from "./game-mode/modes";
import { PtStart } from "./pt-start";
import { newSavedFields, type SavedFields } from "./saved-fields";

/**
 * One run, from the choice of its mode to its end. Each gets an object of its own, so that nothing can reach the next.
 * What belongs to a single system is kept by that system, with `perRun`.
 */
export class Run {
  gameMode: GameMode = getGameMode(GameModes.CLASSIC);
  /** -1 while the run is tied to none. */
  slot = -1;
  /** Seconds of play since the server last got the run. */
  lastSavePlayTime = 0;

  party: PlayerCritter[] = [];
  modifiers: readonly PersistentModifier[] = [];
  enemyModifiers: readonly PersistentModifier[] = [];
  snareballCounts = firstSnareballs();
  money = 0;
  lockModifierTiers = false;
  /** A reroll of the rewards is under way. */
  reroll = false;

  arena!: Arena;
  battle: Battle | null = null;
  lastEnemyTrainer: Trainer | null = null;
  /** What two trainers have in mind for the rest of their battle. */
  taviAI: TaviPlan | undefined;
  dorrinAI: DorrinPlan | undefined;
  lastMysteryEncounter: MysteryEncounter | null = null;
  mysteryEncounterSaveData = new MysteryEncounterSaveData();

  seed = "";
  waveSeed = "";
  /** Draws since the generator was last sown. */
  rngCounter = 0;
  rngSeedOverride = "";
  rngOffset = 0;
  offsetGym = false;
  waveCycleOffset = 0;

  callingCardExtraTurn = false;
  /** The place that has paid for it. */
  callingCardFieldIndex = 0;
  callingCardSpikeDone = false;

  ptStart = new PtStart();
  ptSoudacheStartingItems: Record<string, number> = {};

  eryouSession: EryouSession | null = null;
  /** It begins as soon as this one is put away. */
  nextEryouRun: EryouRun | null = null;

  /** By the name of the system that keeps it. */
  readonly kept = new Map<string, object>();

  constructor() {
    Object.assign(this, newSavedFields());
  }
}

export interface Run extends SavedFields {}

function firstSnareballs(): Record<number, number> {
  const { active, snareballs } = Overrides.SNAREBALL_OVERRIDE;
  const kinds = getEnumValues(SnareballType).filter((kind) => kind <= SnareballType.MASTER_BALL);
  const counts = kinds.map((kind) => [kind, kind === SnareballType.SNAREBALL ? 5 : 0]);
  return active ? { ...snareballs } : Object.fromEntries(counts);
}
