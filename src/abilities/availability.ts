import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { Ability } from "./ability";

/** Whether one of a creature's abilities works, whatever slot it sits in. `afterFaint`: it answers the faint itself. */
export function isAbilityWorking(critter: Critter, ability: Ability, afterFaint = false): boolean {
  const use = globalScene.getCurrentPhase()?.use;
  if (critter.hasFled() || (critter.isFusion() && ability.hasAttr("NoFusionAbilityAbAttr"))) {
    return false;
  }
  if (use?.ignoresAbilities && use.user !== critter && ability.isIgnorable) {
    return false;
  }
  if (critter.summonData?.abilitySuppressed && !ability.hasAttr("UnsuppressableAbilityAbAttr")) {
    return false;
  }
  return (critter.hp > 0 || ability.isBypassFaint || afterFaint) && ability.conditions.every((holds) => holds(critter));
}

/** Whether gas on the field silences a creature's ability. Triple passives are out of its reach. */
export function isAbilitySilenced(critter: Critter, ability: Ability): boolean {
  const gas = critter.isOnField() ? globalScene.arena.getTag("SuppressAbilitiesTag") : undefined;
  if (!gas || gas.beingRemoved) {
    return false;
  }
  const givesOffGas = "PreLeaveFieldRemoveSuppressAbilitiesSourceAbAttr";
  return !(
    ability.hasAttr("UnsuppressableAbilityAbAttr") ||
    ability.hasAttr(givesOffGas) ||
    (critter.hasAbilityWithAttr(givesOffGas, false) && !gas.shouldApplyToSelf())
  );
}
