import { Stat } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { type Phase, type PhaseOf, phases } from "../../core/phase";
import type { Critter } from "../../field/critter";
import type { MoveUse } from "../../moves/move-use";
import type { Round } from "./round";
import { isSpeedReversed, nextTurn } from "./speed";

type MovePhase = PhaseOf<"MovePhase">;

/** Neither what something else has set off nor the rest of a move under way belongs to the turns still to come. */
const isMove = (phase: Phase): phase is MovePhase =>
  phases.is(phase, "MovePhase") && phase.use.rules.waitsItsTurn && !phase.use.hasBegun;

const findMoveOf = (critter: Critter): MovePhase | undefined =>
  globalScene.findPhase<MovePhase>((phase) => isMove(phase) && phase.critter === critter);

/** Everybody has chosen before the first one acts: the moves stand among the waiting phases. */
export const commandedRound: Round = {
  // An extra action comes before all turns, while moves are still being chosen.
  getWaiting: () =>
    globalScene.callingCardExtraTurn
      ? globalScene.getField(true)
      : globalScene.phaseQueue.flatMap((phase) => (isMove(phase) && phase.critter.isActive(true) ? phase.critter : [])),

  getPlan: (critter) => findMoveOf(critter)?.use,

  replan(use: MoveUse): void {
    const own = findMoveOf(use.user);
    globalScene.tryReplacePhase((phase) => phase === own, phases.create("MovePhase", use));
  },

  skip(critter: Critter): void {
    const own = findMoveOf(critter);
    globalScene.tryRemovePhase((phase) => phase === own);
  },

  moveToFront(critter: Critter): void {
    const own = findMoveOf(critter);
    const { phaseQueue } = globalScene;
    const place = phaseQueue.findIndex(isMove);
    if (own) {
      phaseQueue.splice(phaseQueue.indexOf(own), 1);
      phaseQueue.splice(place, 0, own);
      critter.turnData.toAct = "first";
    }
  },

  moveToEnd(critter: Critter): void {
    const own = findMoveOf(critter);
    if (!own || critter.turnData.toAct === "last") {
      return;
    }
    const { phaseQueue } = globalScene;
    const ownPlace = phaseQueue.indexOf(own);
    phaseQueue.splice(ownPlace, 1);
    const follower = phaseQueue.findIndex((phase) => isMove(phase) && belongsBehind(phase, critter));
    const place = follower < 0 ? Math.max(ownPlace, phaseQueue.findLastIndex(isMove) + 1) : follower;
    phaseQueue.splice(place, 0, own);
    critter.turnData.toAct = "last";
  },
};

/** Those who were put last go by speed among themselves. The coin is drawn for every equal, put last or not. */
function belongsBehind(phase: MovePhase, critter: Critter): boolean {
  const speed = phase.critter.getEffectiveStat(Stat.SPD);
  const ownSpeed = critter.getEffectiveStat(Stat.SPD);
  const isSlower =
    speed === ownSpeed ? critter.randSeedInt(2) !== 0 : isSpeedReversed() ? speed > ownSpeed : speed < ownSpeed;
  return phase.critter.turnData.toAct === "last" && isSlower;
}

/** Outweighs every speed. */
const PRIORITY_WEIGHT = 10_000;

/** Sorts the turns still to come by priority and speed. Who is to act first or last, and all else, keeps its place. */
export function reorderMovePhases(): void {
  const { phaseQueue } = globalScene;
  const isFree = (phase: Phase): boolean => isMove(phase) && !phase.critter.turnData.toAct;
  const places = phaseQueue.flatMap((phase, i) => (isFree(phase) ? i : []));
  if (places.length < 2) {
    return;
  }
  const reversed = isSpeedReversed();
  const waiting = places.map((place) => phaseQueue[place] as MovePhase);
  const keys = new Map(waiting.map((phase) => [phase, getEffectiveSpeed(phase, reversed)]));
  waiting.sort((a, b) => keys.get(b)! - keys.get(a)!);
  places.forEach((place, i) => (phaseQueue[place] = waiting[i]!));
}

function getEffectiveSpeed({ critter, move }: MovePhase, reversed: boolean): number {
  try {
    if (!critter?.isActive()) {
      return 0;
    }
    const speed = critter.getStat(Stat.SPD) * nextTurn(critter).speedMultiplier * (reversed ? -1 : 1);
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
