import { MoveResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../critter";
import type { TurnMove } from "../records";

export function pushMoveHistory(critter: Critter, turnMove: TurnMove): void {
  if (critter.isOnField()) {
    turnMove.turn = globalScene.currentBattle?.turn;
    critter.getMoveHistory().push(turnMove);
  }
}

/** Newest first; all of them for a negative count. */
export function getLastXMoves(critter: Critter, count: number): TurnMove[] {
  const newestFirst = critter.getMoveHistory().toReversed();
  return count < 0 ? newestFirst : newestFirst.slice(0, count);
}

/** How often in a row the move has just succeeded. */
export function getMetronomeConsecutiveUseCount(
  critter: Critter,
  move: MoveId,
  virtual: boolean,
  excludeCurrentTurnEntry: boolean,
): number {
  const uses = getOwnUses(critter.getMoveHistory());
  const last = uses.at(-1);
  const isCurrent = last?.move === move && last.turn === globalScene.currentBattle?.turn && !!last.virtual === virtual;
  if (excludeCurrentTurnEntry && isCurrent) {
    uses.pop();
  }
  const end = uses.findLastIndex((use) => use.move !== move || use.result !== MoveResult.SUCCESS);
  return uses.length - 1 - end;
}

/** A move that another one called stands for its caller. */
function getOwnUses(history: TurnMove[]): TurnMove[] {
  const uses: TurnMove[] = [];
  for (const use of history) {
    if (use.move === MoveId.NONE || use.move === MoveId.STRUGGLE) {
      continue;
    }
    const last = uses.at(-1);
    if (use.virtual && last && !last.virtual && last.turn === use.turn) {
      uses.pop();
    }
    uses.push(use);
  }
  return uses;
}
