import { AbilityId } from "../../../core/enums/ability-id";
import { CritterType } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import { getReserves } from "../../line-up";

/** Offers to call in a firefighter when fire has hit somebody of its party. */
export function queueFirefighterChoice(user: Critter, target: Critter, move: Move): void {
  if (user.getMoveType(move) !== CritterType.FIRE || !user.isOpponent(target) || target.isFainted()) {
    return;
  }
  const firefighter = getReserves(target).find((member) => member.hasAbility(AbilityId.FIREFIGHTER));
  if (firefighter) {
    globalScene.unshiftPhase(phases.create("FirefighterChoicePhase", firefighter, target));
  }
}
