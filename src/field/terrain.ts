import type { BattlerIndex } from "../core/enums/battle";
import { CritterType } from "../core/enums/creature";
import { TerrainType } from "../core/enums/world";
import type { Move } from "../moves/move";
import type { Critter } from "./critter";

const BOOSTED: Partial<Record<TerrainType, CritterType>> = {
  [TerrainType.ELECTRIC]: CritterType.ELECTRIC,
  [TerrainType.GRASSY]: CritterType.GRASS,
  [TerrainType.PSYCHIC]: CritterType.PSYCHIC,
};

export class Terrain {
  readonly terrainType: TerrainType;
  /** 0 lasts until another terrain comes. */
  turnsLeft: number;

  constructor(terrainType: TerrainType, turnsLeft = 0) {
    this.terrainType = terrainType;
    this.turnsLeft = turnsLeft;
  }

  /** Answers whether it goes on. */
  lapse(): boolean {
    return this.turnsLeft === 0 || --this.turnsLeft > 0;
  }

  getAttackTypeMultiplier(attackType: CritterType): number {
    return BOOSTED[this.terrainType] === attackType ? 1.3 : 1;
  }

  /** Psychic terrain shields whoever stands on it from moves that would come first. */
  isMoveTerrainCancelled(user: Critter, targets: BattlerIndex[], move: Move): boolean {
    return (
      this.terrainType === TerrainType.PSYCHIC &&
      !move.hasAttr("ProtectAttr") &&
      move.getPriority(user) > 0 &&
      user.getOpponents().some((target) => targets.includes(target.getBattlerIndex()) && target.isGrounded())
    );
  }
}
