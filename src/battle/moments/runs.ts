import type { GameModes } from "../../core/enums/run";
import type { PlayerCritter } from "../../field/player-critter";
import type { ModifierType } from "../../items/modifier-type";
import type { SessionSaveData } from "../../save/records/session-save-data";
import type { GameMode } from "../../run/game-mode";
import type { PhaseOf } from "../phase";
import type { Change, Halt, Nothing, Question, Told } from "./kinds";

/** A run, from the title to its end, and what it earns. */
export interface RunMoments {
  /** The title is there, and its menu not yet. */
  titleReached: Halt;
  /** The player wants to enter a mode. What no start of the game waits for is fetched now. */
  modeEntered: Halt<{ mode: GameModes }>;
  /** The first party has all but what the mode itself gives it. */
  partyFormed: Told<{ party: PlayerCritter[] }>;
  /** Why the run can't begin with this party, in words for the player. */
  startRefusal: Question<Nothing, string>;
  /** Party and slot are chosen. What the run costs is paid now. */
  runBegins: Told;
  /** A run is being saved, and each adds what it keeps of it. */
  runStored: Told<{ save: SessionSaveData }>;
  /** A stored run is about to be rebuilt. Its creatures are described as soon as they are there. */
  runLoading: Halt<{ mode: GameMode }>;
  /** A loaded run has its mode and seed, and nobody in it yet. */
  runRestored: Told<{ save: SessionSaveData }>;
  /** Everybody and everything of a loaded run stands. */
  runRebuilt: Halt<{ save: SessionSaveData }>;
  /** A loaded run has had its end. It is put away, not played. */
  isOverAlready: Question;
  /** The mode settles the run and fades it out in its own way. */
  closingInstead: Question<
    { phase: PhaseOf<"GameOverPhase">; isVictory: boolean; isNewClear: Promise<boolean> },
    Promise<void>
  >;

  /** A task for a stretch of waves. No mode sets any yet. */
  intervalChallenge: Question<Nothing, { name: string; shortDesc: string }>;
  /** Of all money that is won. */
  moneyGain: Change<Nothing, number>;
  /** However it came about. */
  moneyChanged: Told<{ before: number }>;
  /** Of all PT that a run earns. */
  ptGain: Change<Nothing, number>;
  /** The kind of an item that isn't in the game's own table. */
  itemKind: Question<{ id: string }, ModifierType>;
  /** The player has taken the reward of a wave. */
  rewardTaken: Halt<{ type: ModifierType }>;
}
