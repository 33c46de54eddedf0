import { globalScene } from "../../core/global-scene";

/** Whether the slowest go first. */
export function isSpeedReversed(): boolean {
  return globalScene.arena.hasTag("TrickRoomTag");
}
