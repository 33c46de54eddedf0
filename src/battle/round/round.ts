import type { BattlerIndex } from "../../core/enums/battle";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import type { CritterMove } from "../../field/critter-move";
import { commandedRound } from "./commanded-round";
import { squadRound } from "./squad-round";

/** The move that somebody waits to use, and at whom. */
export interface Plan {
  move: CritterMove;
  targets: BattlerIndex[];
}

/** Who has yet to act, in which order, and what they plan. */
export interface Round {
  /** The next one first. Whoever acts now is not among them. */
  getWaiting(): Critter[];
  /** Undefined where nobody waits, or where the move has yet to be chosen. */
  getPlan(critter: Critter): Plan | undefined;
  replan(critter: Critter, plan: Plan): void;
  /** Whoever waits no longer does. */
  skip(critter: Critter): void;
  moveToFront(critter: Critter): void;
  moveToEnd(critter: Critter): void;
}

export const getRound = (): Round => (globalScene.gameMode.isQorva ? squadRound : commandedRound);
