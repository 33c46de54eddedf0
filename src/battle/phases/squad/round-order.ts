import { series } from "../../../constellations/hooks";
import type { BattlerIndex } from "../../../core/enums/battle";
import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import { isSpeedReversed } from "../turn/move-phase-order";

/** Priority doesn't let a move go first in a squad battle: it makes its user faster in the next round. */
export function getOrderSpeed(critter: Critter): number {
  const speed = critter.getEffectiveStat(Stat.SPD);
  const factor = critter.nextTurnSpeedMultiplier * series.product("orderSpeedFactor", critter);
  return Number.isFinite(factor) ? Math.max(speed * factor, 0) : speed;
}

/** Who is still to act in this round. A place that has acted is done, whoever stands there now. */
export function getRemainingOrder(): BattlerIndex[] {
  const { qorvaActedOrder, qorvaToFirst, qorvaDelayedToLast } = globalScene.currentBattle!;
  const direction = isSpeedReversed() ? -1 : 1;
  return globalScene
    .getField(true)
    .filter((critter) => critter.isOnField() && !critter.turnData?.actedThisTurn)
    .map((critter) => {
      const slot = critter.getBattlerIndex();
      const early = qorvaToFirst.includes(slot) ? qorvaToFirst.indexOf(slot) : qorvaToFirst.length;
      return { slot, early, late: qorvaDelayedToLast.indexOf(slot), speed: getOrderSpeed(critter) * direction };
    })
    .filter(({ slot }) => !qorvaActedOrder.includes(slot))
    .sort((a, b) => a.early - b.early || a.late - b.late || b.speed - a.speed || a.slot - b.slot)
    .map(({ slot }) => slot);
}
