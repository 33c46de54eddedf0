import type { BattlerIndex } from "../core/enums/battle";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";

// What the bar of a squad's turn order shows. It is drawn anew whenever the order is another list.

const state: { order: readonly BattlerIndex[]; focus?: BattlerIndex } = { order: [] };

export const getQorvaHudOrderState = (): Readonly<typeof state> => state;

/** The next actor first. The end of a round, when nobody is left, leaves the last one standing there. */
export function updateQorvaTurnOrderBar(order: readonly BattlerIndex[]): void {
  if (order.length === 0) {
    return;
  }
  const field = globalScene.getField();
  if (globalScene.gameMode.fightsInSquads && order.some((slot) => field[slot])) {
    state.order = [...order];
  } else {
    hideQorvaTurnOrderBar();
  }
}

export function hideQorvaTurnOrderBar(): void {
  state.order = [];
  state.focus = undefined;
}

export function setQorvaTurnOrderFocus(critter: Critter | null): void {
  state.focus = critter?.getBattlerIndex();
}
