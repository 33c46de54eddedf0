import { ask } from "../battle/moments";
import { BattlerIndex } from "../core/enums/battle";
import { CritterType } from "../core/enums/creature";
import { MoveTarget } from "../core/enums/move";
import type { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import { allMoves } from "./all-moves";

export interface MoveTargetSet {
  /** `ATTACKER` alone stands for whoever attacked the user. */
  targets: BattlerIndex[];
  /** The move reaches all of them at once; otherwise one is to be chosen. */
  multiple: boolean;
  /** The player picks one of them as the first, though all are hit. */
  primaryTargetSelect?: boolean;
}

const SPREAD_ENEMY_TARGETS = new Set([
  MoveTarget.ALL_NEAR_ENEMIES,
  MoveTarget.ALL_ENEMIES,
  MoveTarget.ALL_NEAR_OTHERS,
  MoveTarget.ALL_OTHERS,
]);

/** Where sweeping moves are focused, the player says who is struck first. */
function focus(user: Critter, kind: MoveTarget | undefined, reach: MoveTargetSet): MoveTargetSet {
  const isFocused = globalScene.gameMode.focusesSweeps && user.isPlayer() && reach.multiple && reach.targets.length > 1;
  return isFocused && kind !== undefined && SPREAD_ENEMY_TARGETS.has(kind)
    ? { ...reach, primaryTargetSelect: true }
    : reach;
}

/** The places that the user can reach with a move. Nearness means nothing: every creature on the field is near. */
export function getMoveTargets(user: Critter, moveId: MoveId, kindOverride?: MoveTarget): MoveTargetSet {
  const given = ask("targetsInstead", { user, move: moveId });
  if (given) {
    return given;
  }

  const kind = getVariableTarget(user, moveId) ?? kindOverride ?? (moveId ? allMoves[moveId].moveTarget : undefined);
  if (globalScene.gameMode.fightsInSquads && (kind === MoveTarget.ALL_NEAR_OTHERS || kind === MoveTarget.ALL_OTHERS)) {
    const targets = user.getOpponents().map((critter) => critter.getBattlerIndex());
    return focus(user, kind, { targets, multiple: true });
  }
  if (kind === MoveTarget.ATTACKER) {
    return { targets: [BattlerIndex.ATTACKER], multiple: false };
  }
  const { critters, multiple } = getCandidates(user, kind);
  return focus(user, kind, { targets: indexesOf(onField(critters)), multiple });
}

/** Whether it strikes several creatures now. To ask a random target would draw one. */
export function strikesSeveral(
  user: Critter,
  { id, moveTarget }: { readonly id: MoveId; readonly moveTarget: MoveTarget },
): boolean {
  if (moveTarget === MoveTarget.RANDOM_NEAR_ENEMY) {
    return false;
  }
  const { targets, multiple } = getMoveTargets(user, id);
  return multiple && targets.length > 1;
}

/** Whether a move whose reach depends on the field hits several now. */
export function isMoveDynamicallySpread(user: Critter, move: { readonly id: MoveId }): boolean {
  const kind = getVariableTarget(user, move.id);
  return kind === MoveTarget.ALL_NEAR_ENEMIES || kind === MoveTarget.ALL_ENEMIES;
}

/** Whether it sweeps the enemies, always or on this field. */
export function isSpreadMove(user: Critter, move: { readonly id: MoveId; readonly moveTarget: MoveTarget }): boolean {
  return SPREAD_ENEMY_TARGETS.has(move.moveTarget) || isMoveDynamicallySpread(user, move);
}

/** Without opponents the move keeps its own reach. */
function getVariableTarget(user: Critter, moveId: MoveId): MoveTarget | undefined {
  const move = allMoves[moveId];
  return move?.hasAttr("VariableTargetAttr") && user.getOpponents().length > 0
    ? ask("reach", { user, move }, undefined)
    : undefined;
}

function getCandidates(user: Critter, kind: MoveTarget | undefined): { critters: Critter[]; multiple: boolean } {
  const allies = user.getAllies();
  const opponents = user.getOpponents();
  const one = (critters: Critter[]) => ({ critters, multiple: false });
  const all = (critters: Critter[]) => ({ critters, multiple: true });
  switch (kind) {
    case MoveTarget.USER:
    case MoveTarget.PARTY:
      return one([user]);
    case MoveTarget.NEAR_OTHER:
    case MoveTarget.OTHER:
      return one([...opponents, ...allies]);
    case MoveTarget.ALL_NEAR_OTHERS:
    case MoveTarget.ALL_OTHERS:
      return all([...opponents, ...allies]);
    case MoveTarget.NEAR_ENEMY:
      return one(opponents);
    case MoveTarget.ALL_NEAR_ENEMIES:
    case MoveTarget.ALL_ENEMIES:
    case MoveTarget.ENEMY_SIDE:
      return all(opponents);
    case MoveTarget.RANDOM_NEAR_ENEMY: {
      const standing = onField(opponents);
      return one(standing.length > 0 ? [standing[user.randSeedInt(standing.length)]!] : []);
    }
    case MoveTarget.NEAR_ALLY:
    case MoveTarget.ALLY:
      return one(allies);
    case MoveTarget.USER_OR_NEAR_ALLY:
      return one([user, ...allies]);
    case MoveTarget.USER_AND_ALLIES:
    case MoveTarget.USER_SIDE:
      return all([user, ...allies]);
    case MoveTarget.ALL:
    case MoveTarget.BOTH_SIDES:
      return all([user, ...allies, ...opponents]);
    case MoveTarget.CURSE:
      return one(
        user.getTypes({ includeLucaraType: true }).includes(CritterType.GHOST) ? [...opponents, ...allies] : [user],
      );
    default:
      return one([]);
  }
}

export function onField(critters: Critter[]): Critter[] {
  return critters.filter((critter) => critter.isActive(true));
}

export function indexesOf(critters: Critter[]): BattlerIndex[] {
  return critters.map((critter) => critter.getBattlerIndex()).filter((index) => index >= 0);
}
