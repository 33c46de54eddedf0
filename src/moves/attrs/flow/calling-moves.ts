import type { BattlerIndex } from "../../../core/enums/battle";
import { MoveTarget } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { BiomeId, TerrainType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { CritterMove } from "../../../field/critter-move";
import { allMoves } from "../../all-moves";
import type { MovePredicate } from "../../conditions";
import { getParty } from "../../effects";
import type { Move } from "../../move";
import { type Effect, moveAttrs } from "../../move-attr";
import { getMoveTargets } from "../../targets";
import { OverrideMoveEffectAttr } from "./overriding";
import { MoveUse } from "../../move-use";
import { ask } from "../../../battle/moments";

/** Lets the user use another move at once, as an extra phase in front of all others. */
export abstract class CallMoveAttr extends OverrideMoveEffectAttr {
  /** The called move goes at the same target. */
  protected readonly hasTarget: boolean = false;

  protected call({ user, target }: Effect<Critter | null>, calledMove: Move): void {
    const kind = calledMove.moveTarget === MoveTarget.NEAR_OTHER ? MoveTarget.NEAR_ENEMY : undefined;
    const { targets: candidates, multiple } = getMoveTargets(user, calledMove.id, kind);
    if (candidates.length === 0) {
      return;
    }
    const targets =
      multiple || candidates.length === 1
        ? candidates
        : [this.hasTarget && target ? target.getBattlerIndex() : pickCalledMoveTarget(user, calledMove, candidates)];
    queueCalledMove(user, calledMove.id, targets);
  }
}

function queueCalledMove(user: Critter, move: MoveId, targets: BattlerIndex[]): void {
  const use = new MoveUse(user, new CritterMove(move), targets, "called");
  globalScene.unshiftPhase(phases.create("LoadMoveAnimPhase", move), phases.create("MovePhase", use));
}

/** Among several possible targets. */
function pickCalledMoveTarget(user: Critter, { id }: Move, candidates: BattlerIndex[]): BattlerIndex {
  return ask("calledTarget", { user, move: id }) ?? candidates[user.randSeedInt(candidates.length)]!;
}

/** Uses any move of the game. */
export class RandomMoveAttr extends CallMoveAttr {
  readonly #invalidMoves: ReadonlySet<MoveId>;

  constructor(invalidMoves: ReadonlySet<MoveId>) {
    super();
    this.#invalidMoves = invalidMoves;
  }

  override apply(effect: Effect<Critter | null>): void {
    const moves = allMoves.map(({ id }) => (this.#invalidMoves.has(id) || isUncallable(id) ? MoveId.NONE : id));
    let called = this.getMoveOverride() ?? MoveId.NONE;
    while (called === MoveId.NONE) {
      called = moves[effect.user.randSeedInt(moves.length)];
    }
    this.call(effect, allMoves[called]);
  }

  /** A fixed move in place of the draw. */
  getMoveOverride(): MoveId | null {
    return null;
  }
}

function isUncallable(move: MoveId): boolean {
  return allMoves[move].isUnimplemented();
}

/** Uses one of the moves that the user, or the rest of its party, knows. */
export class RandomMovesetMoveAttr extends CallMoveAttr {
  readonly #invalidMoves: ReadonlySet<MoveId>;
  readonly #includeParty: boolean;

  constructor(invalidMoves: ReadonlySet<MoveId>, includeParty = false) {
    super();
    this.#invalidMoves = invalidMoves;
    this.#includeParty = includeParty;
  }

  override apply(effect: Effect<Critter | null>): void {
    const moves = this.#getMoves(effect.user);
    if (moves.length > 0) {
      this.call(effect, allMoves[moves[effect.user.randSeedInt(moves.length)]]);
    }
  }

  override getCondition(): MovePredicate {
    return (user) => this.#getMoves(user).length > 0;
  }

  #getMoves(user: Critter): MoveId[] {
    const critters = this.#includeParty ? getParty(user).filter((member) => member !== user) : [user];
    return critters
      .flatMap((critter) => critter.getMoveset())
      .flatMap((slot) =>
        slot && !this.#invalidMoves.has(slot.moveId) && !isUncallable(slot.moveId) ? slot.moveId : [],
      );
  }
}

/** Uses the target's last move, or the last one of the battle. */
export class CopyMoveAttr extends CallMoveAttr {
  protected override readonly hasTarget: boolean;
  readonly #invalidMoves: ReadonlySet<MoveId>;

  constructor(mirrorMove: boolean, invalidMoves: ReadonlySet<MoveId> = new Set()) {
    super();
    this.hasTarget = mirrorMove;
    this.#invalidMoves = invalidMoves;
  }

  #getMove(target: Critter | null): MoveId {
    const move = this.hasTarget ? target?.getLastXMoves()[0]?.move : globalScene.currentBattle?.lastMove;
    return move ?? MoveId.NONE;
  }

  override apply(effect: Effect<Critter | null>): void {
    this.call(effect, allMoves[this.#getMove(effect.target)]);
  }

  /** Two creatures that copy each other would never end. */
  override getCondition(): MovePredicate {
    return (_user, target) => {
      const move = this.#getMove(target);
      return move !== MoveId.NONE && !this.#invalidMoves.has(move) && !allMoves[move].hasAttr("CopyMoveAttr");
    };
  }
}

const MOVE_BY_TERRAIN: Partial<Record<TerrainType, MoveId>> = {
  [TerrainType.MISTY]: MoveId.MOONBLAST,
  [TerrainType.ELECTRIC]: MoveId.THUNDERBOLT,
  [TerrainType.GRASSY]: MoveId.ENERGY_BALL,
  [TerrainType.PSYCHIC]: MoveId.PSYCHIC,
};
const MOVE_BY_BIOME: Record<BiomeId, MoveId> = {
  [BiomeId.TOWN]: MoveId.ROUND,
  [BiomeId.METROPOLIS]: MoveId.TRI_ATTACK,
  [BiomeId.SLUM]: MoveId.SLUDGE_BOMB,
  [BiomeId.PLAINS]: MoveId.SILVER_WIND,
  [BiomeId.GRASS]: MoveId.GRASS_KNOT,
  [BiomeId.TALL_GRASS]: MoveId.POLLEN_PUFF,
  [BiomeId.MEADOW]: MoveId.GIGA_DRAIN,
  [BiomeId.FOREST]: MoveId.BUG_BUZZ,
  [BiomeId.JUNGLE]: MoveId.LEAF_STORM,
  [BiomeId.SEA]: MoveId.HYDRO_PUMP,
  [BiomeId.SWAMP]: MoveId.MUD_BOMB,
  [BiomeId.BEACH]: MoveId.SCALD,
  [BiomeId.LAKE]: MoveId.BUBBLE_BEAM,
  [BiomeId.SEABED]: MoveId.BRINE,
  [BiomeId.ISLAND]: MoveId.LEAF_TORNADO,
  [BiomeId.MOUNTAIN]: MoveId.AIR_SLASH,
  [BiomeId.BADLANDS]: MoveId.EARTH_POWER,
  [BiomeId.DESERT]: MoveId.SCORCHING_SANDS,
  [BiomeId.WASTELAND]: MoveId.DRAGON_PULSE,
  [BiomeId.CONSTRUCTION_SITE]: MoveId.STEEL_BEAM,
  [BiomeId.CAVE]: MoveId.POWER_GEM,
  [BiomeId.ICE_CAVE]: MoveId.ICE_BEAM,
  [BiomeId.SNOWY_FOREST]: MoveId.FROST_BREATH,
  [BiomeId.VOLCANO]: MoveId.LAVA_PLUME,
  [BiomeId.GRAVEYARD]: MoveId.SHADOW_BALL,
  [BiomeId.RUINS]: MoveId.ANCIENT_POWER,
  [BiomeId.TEMPLE]: MoveId.EXTRASENSORY,
  [BiomeId.DOJO]: MoveId.FOCUS_BLAST,
  [BiomeId.FAIRY_CAVE]: MoveId.ALLURING_VOICE,
  [BiomeId.ABYSS]: MoveId.OMINOUS_WIND,
  [BiomeId.SPACE]: MoveId.DRACO_METEOR,
  [BiomeId.FACTORY]: MoveId.FLASH_CANNON,
  [BiomeId.LABORATORY]: MoveId.ZAP_CANNON,
  [BiomeId.POWER_PLANT]: MoveId.CHARGE_BEAM,
  [BiomeId.END]: MoveId.ETERNABEAM,
};

/** Uses the move that belongs to the terrain or the biome. */
export class NaturePowerAttr extends OverrideMoveEffectAttr {
  override apply({ user, target }: Effect): void {
    const { arena } = globalScene;
    const terrain = arena.getTerrainType();
    const move =
      terrain === TerrainType.NONE ? MOVE_BY_BIOME[arena.biomeType] : (MOVE_BY_TERRAIN[terrain] ?? MoveId.TRI_ATTACK);
    queueCalledMove(user, move, [target.getBattlerIndex()]);
  }
}

moveAttrs.register("CallMoveAttr", CallMoveAttr);
moveAttrs.register("RandomMoveAttr", RandomMoveAttr);
moveAttrs.register("RandomMovesetMoveAttr", RandomMovesetMoveAttr);
moveAttrs.register("CopyMoveAttr", CopyMoveAttr);
moveAttrs.register("NaturePowerAttr", NaturePowerAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    CallMoveAttr: typeof CallMoveAttr;
    RandomMoveAttr: typeof RandomMoveAttr;
    RandomMovesetMoveAttr: typeof RandomMovesetMoveAttr;
    CopyMoveAttr: typeof CopyMoveAttr;
    NaturePowerAttr: typeof NaturePowerAttr;
  }
}
