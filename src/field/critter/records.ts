import { AbilityId } from "../../core/enums/ability-id";
import type { BattlerIndex } from "../../core/enums/battle";
import type { BerryType } from "../../core/enums/item";
import type { CritterType, Gender } from "../../core/enums/creature";
import type { HitResult, MoveResult } from "../../core/enums/move";
import type { MoveId } from "../../core/enums/move-id";
import type { BattleStat } from "../../core/rules/stats";
import type { CritterSpeciesForm } from "../../data/species/critter-species";
import type { UseCause } from "../../moves/move-use";
import type { BattlerTag } from "../../moves/tags/battler-tag";
import type { CritterMove } from "../critter-move";

/** One use of a move, as the history and the queue of a creature keep it. */
export interface TurnMove {
  move: MoveId;
  targets: BattlerIndex[];
  result?: MoveResult;
  /** The user's own choice unless given. */
  cause?: UseCause;
  turn?: number;
  ignorePP?: boolean;
  ignoreAssaultVest?: boolean;
}

/** A hit a creature took this turn. */
export interface AttackMoveResult {
  move: MoveId;
  result: HitResult;
  damage: number;
  critical: boolean;
  sourceId: number;
  sourceBattlerIndex: BattlerIndex;
}

/** Lives from one entry on the field to the next; a player's creature takes it along into the save. */
export class CritterSummonData {
  /** Stages of ATK, DEF, SPATK, SPDEF, SPD, ACC and EVA. */
  statStages: number[] = [0, 0, 0, 0, 0, 0, 0];
  moveQueue: TurnMove[] = [];
  tags: BattlerTag[] = [];
  abilitySuppressed = false;
  abilitiesApplied: AbilityId[] = [];
  ability: AbilityId = AbilityId.NONE;
  passiveAbility: AbilityId = AbilityId.NONE;
  /** 0 leaves a stat to the creature itself. */
  stats: number[] = [0, 0, 0, 0, 0, 0];
  types: CritterType[] = [];
  addedType: CritterType | null = null;
  speciesForm?: CritterSpeciesForm | null;
  fusionSpeciesForm?: CritterSpeciesForm | null;
  moveset?: (CritterMove | null)[];
  gender?: Gender;
  fusionGender?: Gender;
}

/** Lives as long as one stay on the field within a wave. */
export class CritterBattleSummonData {
  turnCount = 1;
  waveTurnCount = 1;
  /** Newest last. */
  moveHistory: TurnMove[] = [];
  choiceLockedMoveId?: MoveId;
}

/** Lives for one wave. */
export class CritterBattleData {
  endured = false;
  berriesEaten: BerryType[] = [];
  abilitiesApplied: AbilityId[] = [];
  /** The enemy's choices ignore an ability nobody has seen yet. */
  abilityRevealed = false;
  qorvaUsedConsumableIds: string[] = [];
  whiteHerbUsedThisWave = false;
  mentalHerbUsedThisWave = false;
  mirrorHerbUsedThisWave = false;
  powerHerbUsedThisWave = false;
  throatSprayUsedThisWave = false;
  blunderPolicyUsedThisWave = false;
  weaknessPolicyUsedThisWave = false;
}

/** Lives for one turn. */
export class CritterTurnData {
  acted = false;
  damageDealt = 0;
  damageTaken = 0;
  /** Newest first. */
  attacksReceived: AttackMoveResult[] = [];
  statStagesIncreased = false;
  statStagesDecreased = false;
  switchedInThisTurn = false;
  failedRunAway = false;
  prioritySpeedDelta = 0;
  encoreLapsedThisTurn = false;
  /** An opponent keeps it from its berry, and the player has been told. */
  staysHungry = false;
  selectedMoveIgnoresAssaultVest?: MoveId;
  /** Raises of the other side that a mirror herb is still to copy. */
  mirrorHerbCopiedStages?: Partial<Record<BattleStat, number>>;
  /** Place among the battlers that fight this turn. */
  order?: number;
  /** Where luck or somebody's move has put its turn, whatever the speeds. */
  toAct?: "first" | "last";
}

/** A named effect that runs out with time: when both counts have; without either, when it is cleared. */
export interface QorvaEffect {
  /** Fall at the end of a round, for those on the field. Outside squad battles a round is a turn. */
  rounds?: number;
  /** Fall when the creature's own turn begins, before it moves: 1 never lives to see its holder's next move. */
  turns?: number;
}

/** What a system remembers for a wave, a round or an action, and which. */
export interface PassingState {
  since: number | undefined;
  values: Record<string, unknown>;
}
