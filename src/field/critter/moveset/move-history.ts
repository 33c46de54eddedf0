import { MoveResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../critter";
import type { TurnMove } from "../records";
import { isOwnUse } from "../../../moves/move-use";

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

/** In how many turns before this one the move has succeeded, without a break. */
export function getMetronomeConsecutiveUseCount(critter: Critter, move: MoveId): number {
  const turn = globalScene.currentBattle?.turn;
  const uses = getOwnUses(critter.getMoveHistory()).filter((use) => use.turn !== turn);
  const end = uses.findLastIndex((use) => use.move !== move || use.result !== MoveResult.SUCCESS);
  return uses.length - 1 - end;
}

/** A move that another one called stands for its caller. */
function getOwnUses(history: TurnMove[]): TurnMove[] {
  const uses: TurnMove[] = [];
  for (const use of history) {
    const isCalled = use.cause === "called";
    if (use.move === MoveId.NONE || use.move === MoveId.STRUGGLE || !(isCalled || isOwnUse(use))) {
      continue;
    }
    if (isCalled && uses.at(-1)?.turn === use.turn) {
      uses.pop();
    }
    uses.push(use);
  }
  return uses;
}
