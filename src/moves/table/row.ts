import type { CritterType } from "../../core/enums/creature";
import type { MoveCategory, MoveTarget } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { ChargingAttackMove, ChargingSelfStatusMove } from "../charging-move";
import { AttackMove, type Move, SelfStatusMove, StatusMove } from "../move";

type AttackClass<M> = new (
  id: MoveId,
  type: CritterType,
  category: MoveCategory,
  power: number,
  accuracy: number,
  pp: number,
  chance: number,
  priority: number,
  generation: number,
) => M;
type StatusClass<M> = new (
  id: MoveId,
  type: CritterType,
  accuracy: number,
  pp: number,
  chance: number,
  priority: number,
  generation: number,
) => M;

type Kind<M> = (...columns: ConstructorParameters<AttackClass<M>>) => M;

const attackKind =
  <M>(base: AttackClass<M>): Kind<M> =>
  (...columns) =>
    new base(...columns);
const statusKind =
  <M>(base: StatusClass<M>): Kind<M> =>
  (id, type, _category, _power, ...columns) =>
    new base(id, type, ...columns);

export const attack = attackKind(AttackMove);
export const chargedAttack = attackKind(ChargingAttackMove);
/** Aimed at others, or at the field. */
export const statusMove = statusKind(StatusMove);
/** For the user itself; nothing protects against it. */
export const selfStatus = statusKind(SelfStatusMove);
export const chargedSelfStatus = statusKind(ChargingSelfStatusMove);

/** A row of the table. -1 stands for: no power, never misses, endless PP, effects without a roll. */
// oxlint-disable-next-line max-params -- a row of the table
export function move<M extends Move>(
  id: keyof typeof MoveId,
  kind: Kind<M>,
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
  return kind(MoveId[id], type, category, power, accuracy, pp, chance, priority, generation).target(target);
}
