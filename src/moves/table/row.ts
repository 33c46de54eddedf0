import type { CritterType } from "../../core/enums/creature";
import type { MoveCategory, MoveTarget } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { ChargingAttackMove, ChargingSelfStatusMove } from "../charging-move";
import { AttackMove, type Move, type MoveRow, SelfStatusMove, StatusMove } from "../move";

type Kind<M> = new (row: MoveRow) => M;

export const attack = AttackMove;
export const chargedAttack = ChargingAttackMove;
/** Aimed at others, or at the field. */
export const statusMove = StatusMove;
/** For the user itself; nothing protects against it. */
export const selfStatus = SelfStatusMove;
export const chargedSelfStatus = ChargingSelfStatusMove;

/** A row of the table. -1 stands for: no power, never misses, endless PP, effects without a roll. */
// oxlint-disable-next-line max-params -- one column after the other
export function move<M extends Move>(
  id: keyof typeof MoveId,
  Kind: Kind<M>,
  type: CritterType,
  category: MoveCategory,
  power: number,
  accuracy: number,
  pp: number,
  chance: number,
  priority: number,
  generation: number,
  target: MoveTarget,
): M {
  const row = { id: MoveId[id], type, category, power, accuracy, pp, chance, priority, generation };
  return new Kind(row).target(target);
}
