import type { Critter } from "../../../field/critter";
import { HitResult } from "../../../core/enums/move";
/** Lets damage and healing rise from a creature as numbers. Still to come. */
export class DamageNumberHandler {
  add(
    _critter: Critter,
    _amount: number,
    _result = HitResult.EFFECTIVE,
    _critical = false,
    _eryouCritical = false,
  ): void {}
}
