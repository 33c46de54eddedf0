import { globalScene } from "../../../core/global-scene";

export const isSquadGrid = (): boolean => (globalScene.currentBattle?.getBattlerCount() ?? 1) > 2;

/** Where a member's card stands: the field at the left with the bench beside it, or a squad in its grid. */
export function getPartySlotPosition(slotIndex: number): [x: number, y: number] {
  const battle = globalScene.currentBattle;
  const battlerCount = battle?.getBattlerCount() ?? 1;
  const isOnField = slotIndex < battlerCount;
  if (isSquadGrid()) {
    return isOnField ? [slotIndex % 2 ? 244 : 76, slotIndex < 2 ? -150 : -90] : [160, -46];
  }
  const double = !!battle?.double;
  if (isOnField) {
    return [64, -124 + 64 * slotIndex - (double ? 8 : 0)];
  }
  return [230.5, double ? -224 + 36 * slotIndex : -184 + 28 * slotIndex];
}
