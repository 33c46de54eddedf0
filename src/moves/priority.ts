import { ask } from "../abilities/apply";
import { ArenaTagSide, ArenaTagType } from "../core/enums/arena-tag-type";
import { globalScene } from "../core/global-scene";
import { NumberHolder } from "../core/holders";
import type { Critter } from "../field/critter";
import { applyMoveAttrs } from "./apply";
import type { Move } from "./move";

export function getPriority(move: Move, user: Critter): number {
  const priority = new NumberHolder(move.priority);
  applyMoveAttrs("IncrementMovePriorityAttr", user, null, move, priority);
  priority.value = ask(user, "priority", { move }, priority.value);
  globalScene.arena.applyTags(ArenaTagType.KONGJIAN, user, priority);
  const side = user.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
  globalScene.arena.applyTagsForSide(ArenaTagType.CHENGFENG, side, user, priority, move);
  return priority.value;
}
