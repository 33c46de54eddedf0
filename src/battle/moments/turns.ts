import type { BattlerIndex } from "../../core/enums/battle";
import type { Factor, Holder, Told } from "./kinds";

/** Who has their turn when. */
export interface TurnMoments {
  /** Nobody has been asked for a command yet. */
  turnPrepared: Told;
  /** Before anything else in a turn. An enemy that falls here does not act. */
  turnBeginning: Told<{ turn: number }>;
  /** In a squad battle once a round. */
  turnStart: Told;
  /** A creature's own turn begins, before it moves. Outside squads everybody's come before anybody moves. */
  ownTurnStart: Told<Holder>;
  /** Of the speed that orders a squad's round. */
  orderSpeedFactor: Factor<Holder>;
  /** Who of a squad battle has yet to act. */
  orderChanged: Told<{ order: readonly BattlerIndex[] }>;
  /** What a squad's member does in its turn is queued. What is pushed now comes behind it. */
  commandCarriedOut: Told;
  /** A creature of the player's has had its action. */
  allyActed: Told;
  /** Each creature of a squad battle has acted, or the last enemy is gone; elsewhere a turn ends. May come twice. */
  roundEnded: Told;
  /** After items and abilities that act at the end of a turn. */
  turnEndedFor: Told<Holder>;
  /** The very end of a turn. */
  turnEnded: Told<{ wave: number }>;
}
