import { globalScene } from "../../core/global-scene";
import { BooleanHolder } from "../../core/holders";

/** Whether the slowest go first. */
export function isSpeedReversed(): boolean {
  const reversed = new BooleanHolder(false);
  globalScene.arena.applyTags("TrickRoomTag", reversed);
  return reversed.value;
}
