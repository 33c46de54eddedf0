import type { Critter } from "../field/critter";
import type { Move } from "./move";
import type { MoveAttr, MoveAttrName } from "./move-attr";

/** Lets all attributes of a class act, whatever the earlier ones answered. */
export function applyMoveAttrs(
  name: MoveAttrName,
  user: Critter | null,
  target: Critter | null,
  move: Move,
  ...args: unknown[]
): void {
  applyAll(move.getAttrs(name), user, target, move, args);
}

export function applyFilteredMoveAttrs(
  filter: (attr: MoveAttr) => boolean,
  user: Critter,
  target: Critter | null,
  move: Move,
  ...args: unknown[]
): void {
  applyAll(move.attrs.filter(filter), user, target, move, args);
}

/** What a two-turn move does while it charges. */
export function applyMoveChargeAttrs(
  name: MoveAttrName,
  user: Critter,
  target: Critter | null,
  move: Move,
  ...args: unknown[]
): void {
  if (move.isChargingMove()) {
    applyAll(move.getChargeAttrs(name), user, target, move, args);
  }
}

function applyAll(
  attrs: readonly MoveAttr[],
  user: Critter | null,
  target: Critter | null,
  move: Move,
  args: unknown[],
): void {
  for (const attr of attrs) {
    // Only the attributes of the type chart are asked without a user, and none of them looks at it.
    attr.apply(user as Critter, target, move, args);
  }
}
