import type { BattlerIndex } from "../../core/enums/battle";
import type { MoveId } from "../../core/enums/move-id";
import { effectiveHpOf, type Snapshot } from "./focus";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import { getMoveTargets } from "../../moves/targets";
import { foreseeDamage, isStatusMove, mayWork } from "../../trainers/ai/reckoning";

/** What one of the enemy's moves would do. */
export interface Probe {
  move: MoveId;
  damaging: boolean;
  spread: boolean;
  /** From 0 to 1. */
  accuracy: number;
  hitTargets: BattlerIndex[];
  maxDamage: Map<BattlerIndex, number>;
}

const LOWEST_ROLL = 0.85;

export function buildProbe(critter: Critter, move: Move, opponents: Critter[]): Probe {
  const { targets, multiple: spread } = getMoveTargets(critter, move.id);
  const damaging = !isStatusMove(move);
  const reached = opponents.filter((opponent) => targets.includes(opponent.getBattlerIndex()));
  const hit = !damaging ? [] : spread && reached.length === 0 ? opponents : reached;
  const maxDamage = new Map(hit.map((target) => [target.getBattlerIndex(), damageOn(critter, target, move)]));
  const accuracy = move.accuracy < 0 ? 1 : Math.min(move.accuracy / 100, 1);
  return { move: move.id, damaging, spread, accuracy, hitTargets: [...maxDamage.keys()], maxDamage };
}

/** What cannot be worked out counts as harmless. */
function damageOn(user: Critter, target: Critter, move: Move): number {
  try {
    return mayWork(user, target, move) ? foreseeDamage(user, target, move) : 0;
  } catch {
    return 0;
  }
}

export const maxDamageOn = (probe: Probe, index: BattlerIndex | undefined): number =>
  (index !== undefined && probe.maxDamage.get(index)) || 0;

export const minDamageOn = (probe: Probe, index: BattlerIndex | undefined): number =>
  Math.floor(LOWEST_ROLL * maxDamageOn(probe, index));

export const hittableTargets = (probe: Probe, snapshots: Snapshot[]): Snapshot[] =>
  snapshots.filter(({ hp, battlerIndex }) => hp > 0 && probe.hitTargets.includes(battlerIndex));

export const killableTargets = (probe: Probe, snapshots: Snapshot[]): Snapshot[] =>
  hittableTargets(probe, snapshots).filter(
    (target) => minDamageOn(probe, target.battlerIndex) >= effectiveHpOf(target),
  );
