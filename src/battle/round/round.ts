import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import type { MoveUse } from "../../moves/move-use";
import { commandedRound } from "./commanded-round";
import { squadRound } from "./squad-round";

/** Who has yet to act, in which order, and what they plan. */
export interface Round {
  /** The next one first. Whoever acts now is among them only in an extra action: its own turn is still to come. */
  getWaiting(): Critter[];
  /** Undefined where nobody waits, or where the move has yet to be chosen. */
  getPlan(critter: Critter): MoveUse | undefined;
  /** In place of what its user was going to do. */
  replan(use: MoveUse): void;
  /** Whoever waits no longer does. */
  skip(critter: Critter): void;
  moveToFront(critter: Critter): void;
  moveToEnd(critter: Critter): void;
}

export const getRound = (): Round => (globalScene.gameMode.fightsInSquads ? squadRound : commandedRound);
