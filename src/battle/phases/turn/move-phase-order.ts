import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { BooleanHolder } from "../../../core/holders";
import type { Critter } from "../../../field/critter";
import type { PhaseOf } from "../../phase";

type MovePhase = PhaseOf<"MovePhase">;

/** Outweighs every speed. */
const PRIORITY_WEIGHT = 10_000;

/** Whether the slowest go first. */
export function isSpeedReversed(): boolean {
  const reversed = new BooleanHolder(false);
  globalScene.arena.applyTags("TrickRoomTag", false, reversed);
  return reversed.value;
}

/** Sorts the moves still to come by priority and speed. Whatever else waits keeps its place. */
export function reorderMovePhases(): void {
  const { phaseQueue } = globalScene;
  const places = phaseQueue.flatMap((phase, i) => (phase.phaseName === "MovePhase" ? i : []));
  if (places.length < 2) {
    return;
  }
  const reversed = isSpeedReversed();
  const waiting = places.map((place) => phaseQueue[place] as MovePhase);
  const keys = new Map(waiting.map((phase) => [phase, getEffectiveSpeed(phase, reversed)]));
  waiting.sort((a, b) => keys.get(b)! - keys.get(a)!);
  places.forEach((place, i) => (phaseQueue[place] = waiting[i]!));
}

export function getEffectiveSpeed({ critter, move }: MovePhase, reversed = isSpeedReversed()): number {
  try {
    if (!critter?.isActive()) {
      return 0;
    }
    const speed = critter.getStat(Stat.SPD) * critter.nextTurnSpeedMultiplier * (reversed ? -1 : 1);
    return speed + (move?.getMove()?.priority ?? 0) * PRIORITY_WEIGHT;
  } catch (error) {
    console.warn("动态回合顺序: 获取速度失败", error);
    return 0;
  }
}

export function onSpeedChanged(critter: Critter): void {
  if (globalScene.currentBattle) {
    reorderMovePhases();
    console.log(`动态回合顺序: ${critter.name}的速度改变，重新计算出手顺序`);
  }
}

export function onFormChanged(critter: Critter): void {
  onSpeedChanged(critter);
  console.log(`动态回合顺序: ${critter.name}形态改变，检查速度变化`);
}
