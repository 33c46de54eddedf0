import { CommonAnim } from "../../../core/enums/battle-anim";
import { StatusEffect } from "../../../core/enums/creature";

/** The animations of the conditions stand in the order of the conditions. */
export function getStatusAnimation(effect: StatusEffect): CommonAnim {
  return CommonAnim.POISON + (effect - StatusEffect.POISON);
}
