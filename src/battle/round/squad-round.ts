import { ask } from "../moments";
import type { BattlerIndex } from "../../core/enums/battle";
import { Stat } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import type { Round } from "./round";
import { isSpeedReversed, nextTurn } from "./speed";

/**
 * Each chooses when its turn has come: until then nothing is planned that could be changed, and the order of this round is
 * settled. Who is moved goes first or last in the next one.
 */
export const squadRound: Round = {
  getWaiting: () => getRemainingOrder().map((slot) => globalScene.getField()[slot]!),
  getPlan: () => undefined,
  replan: () => {},
  skip: () => {},
  moveToFront: (critter) => globalScene.currentBattle!.delayQorvaTargetToFirst(critter.getBattlerIndex()),
  moveToEnd: (critter) => globalScene.currentBattle!.delayQorvaTargetToLast(critter.getBattlerIndex()),
};

/** Priority doesn't let a move go first in a squad battle: it makes its user faster in the next round. */
export function getOrderSpeed(critter: Critter): number {
  const speed = critter.getEffectiveStat(Stat.SPD);
  const factor = nextTurn(critter).speedMultiplier * ask("orderSpeedFactor", { critter });
  return Number.isFinite(factor) ? Math.max(speed * factor, 0) : speed;
}

/**
 * Who is still to act in this round; behind those whom a rule puts first come the lucky. A place that has acted is done,
 * whoever stands there; so is a creature, wherever it does.
 */
export function getRemainingOrder(): BattlerIndex[] {
  const { qorvaActedOrder, qorvaToFirst, qorvaDelayedToLast, actedThisTurn } = globalScene.currentBattle!;
  const direction = isSpeedReversed() ? -1 : 1;
  return globalScene
    .getField(true)
    .filter((critter) => critter.isOnField() && !actedThisTurn.has(critter))
    .map((critter) => {
      const slot = critter.getBattlerIndex();
      const early = qorvaToFirst.includes(slot) ? qorvaToFirst.indexOf(slot) : qorvaToFirst.length;
      const late = qorvaDelayedToLast.indexOf(slot);
      const luck = Number(critter.turnData.toAct === "first");
      return { slot, early, late, luck, speed: getOrderSpeed(critter) * direction };
    })
    .filter(({ slot }) => !qorvaActedOrder.includes(slot))
    .sort((a, b) => a.early - b.early || a.late - b.late || b.luck - a.luck || b.speed - a.speed || a.slot - b.slot)
    .map(({ slot }) => slot);
}
