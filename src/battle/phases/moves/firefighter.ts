import { AbilityId } from "../../../core/enums/ability-id";
import { CritterType } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import { canFight } from "../../line-up";
import { phases } from "../../phase";

/** Whether a member waits on the bench for a fire. */
export function isFirefighterReady(member: Critter): boolean {
  return canFight(member) && !member.isOnField() && member.hasAbility(AbilityId.FIREFIGHTER);
}

/** Offers to call in a firefighter when fire has hit somebody of its party. */
export function queueFirefighterChoice(user: Critter, target: Critter, move: Move): void {
  if (user.getMoveType(move) !== CritterType.FIRE || !user.isOpponent(target) || target.isFainted()) {
    return;
  }
  const isPlayer = target.isPlayer();
  const party: Critter[] = isPlayer ? globalScene.getPlayerParty() : globalScene.getEnemyParty();
  const firefighter = party.find(isFirefighterReady);
  if (firefighter) {
    const fieldIndex = target.getFieldIndex();
    globalScene.unshiftPhase(phases.create("FirefighterChoicePhase", firefighter, user, fieldIndex, isPlayer));
  }
}
