import { ask } from "../battle/moments";
import { ArenaTagSide } from "../core/enums/arena-tag-type";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { Move } from "./move";

export function getPriority(move: Move, user: Critter): number {
  const { arena } = globalScene;
  const priority = ask("priority", { user, move }, move.priority);
  const [wind] = arena.getTags("ChengfengTag", user.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY);
  return (
    priority + (arena.getTag("KONGJIANRoomTag")?.getPriorityShift(user) ?? 0) + (wind?.getPriorityShift(move) ?? 0)
  );
}
