import { globalScene } from "../../core/global-scene";
import { stayState } from "../../field/system-state";

/** What the priority of a creature's moves has made of the speed with which its next turn is ordered. */
export const nextTurn = stayState("nextTurn", { speedMultiplier: 1 });

/** Whether the slowest go first. */
export function isSpeedReversed(): boolean {
  return globalScene.arena.hasTag("TrickRoomTag");
}
