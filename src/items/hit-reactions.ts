import type { MoveId } from "../core/enums/move-id";
import type { Critter } from "../field/critter";
import type { Move } from "../moves/move";

// Held items that answer a hit or a charge. Nobody can hold one yet.

export function triggerRockyHelmetContactDamage(_target: Critter, _user: Critter, _move: Move): void {}
export function triggerRedCardAfterHit(_target: Critter, _user: Critter, _move: Move): void {}
/** Whether a charging move strikes at once. */
export function tryActivatePowerHerb(_user: Critter, _move: MoveId): boolean {
  return false;
}
