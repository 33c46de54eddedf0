import type { GameModes } from "../../core/enums/run";
import type { PlayerCritter } from "../../field/player-critter";
import type { ModifierType } from "../../items/modifier-type";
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
  /** The player has taken the reward of a wave. */
  rewardTaken: Halt<{ type: ModifierType }>;
}
