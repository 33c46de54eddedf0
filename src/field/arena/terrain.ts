import { tell } from "../../battle/moments";
import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import type { BattlerIndex } from "../../core/enums/battle";
import { CommonAnim } from "../../core/enums/battle-anim";
import { TerrainType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import type { Move } from "../../moves/move";
import type { Arena } from "../arena";
import type { Critter } from "../critter";
import { Terrain } from "../terrain";
import { TerrainChangedEvent } from "./events";
import { getTerrainClearMessage, getTerrainStartMessage } from "./terrain-texts";
import { CALLED_TURNS, extendByItems } from "./weather";

export function canSetTerrain(arena: Arena, terrain: TerrainType): boolean {
  const isBlown =
    arena.getTagOnSide(ArenaTagType.CHENGFENG, ArenaTagSide.PLAYER) ||
    arena.getTagOnSide(ArenaTagType.CHENGFENG, ArenaTagSide.ENEMY);
  return (terrain === TerrainType.NONE || !isBlown) && arena.getTerrainType() !== terrain;
}

export function trySetTerrain(
  arena: Arena,
  terrain: TerrainType,
  fromCreature: boolean,
  { skipAnimation = false }: { skipAnimation?: boolean } = {},
): boolean {
  if (!arena.canSetTerrain(terrain)) {
    return false;
  }
  const oldTerrain = arena.getTerrainType();
  arena.terrain = terrain === TerrainType.NONE ? null : new Terrain(terrain, fromCreature ? CALLED_TURNS : 0);
  if (arena.terrain?.turnsLeft) {
    arena.terrain.turnsLeft = extendByItems(arena.terrain.turnsLeft);
  }
  arena.eventTarget.dispatchEvent(
    new TerrainChangedEvent(oldTerrain, arena.terrain?.terrainType, arena.terrain?.turnsLeft),
  );
  if (!arena.terrain) {
    globalScene.queueMessage(getTerrainClearMessage(oldTerrain)!);
  } else {
    if (!skipAnimation) {
      const animation = CommonAnim.MISTY_TERRAIN + (terrain - TerrainType.MISTY);
      globalScene.unshiftPhase(phases.create("CommonAnimPhase", { anim: animation }));
    }
    globalScene.queueMessage(getTerrainStartMessage(terrain)!);
  }
  for (const critter of globalScene.getField(true).filter((battler) => battler.isOnField())) {
    critter.findAndRemoveTags((tag) => "terrainTypes" in tag && !(tag.terrainTypes as TerrainType[]).includes(terrain));
    tell("terrainFelt", { critter });
    tell("terrainChanged", { critter, terrainType: terrain });
    tell("terrainSettled", { critter, terrainType: terrain });
  }
  return true;
}

export function isMoveTerrainCancelled(
  { terrain }: Arena,
  user: Critter,
  targets: BattlerIndex[],
  move: Move,
): boolean {
  return !!terrain?.isMoveTerrainCancelled(user, targets, move);
}
