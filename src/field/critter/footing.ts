/*
 * Works out footing afresh on each call from tags, types, abilities and items, keeping no state,
 * so an answer holds only until one of those changes. The trapping check also asks the opponents
 * and passes their messages back through the caller's list.
 */
import { ask } from "../../battle/moments";
import { AbilityId } from "../../core/enums/ability-id";
import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { Witness } from "../../abilities/apply";
import type { Critter } from "../critter";

// Whether a creature stands on the ground, can leave it, and how heavily it stands there.

export function isGrounded(critter: Critter): boolean {
  // The grounding tag is checked first and outweighs every reason to be airborne.
  return (
    !!critter.getTag("GroundedTag") ||
    !(
      critter.isOfType(CritterType.FLYING, { forDefend: true }) ||
      critter.hasAbility(AbilityId.LEVITATE) ||
      critter.hasAbility(AbilityId.ELEVATE) ||
      critter.getTag(BattlerTagType.FLOATING) ||
      critter.getTag("SemiInvulnerableTag") ||
      critter.hasActiveAirBalloon()
    )
  );
}

/** `trappedAbMessages` receives what the trapping abilities say. */
export function isTrapped(critter: Critter, trappedAbMessages: string[]): boolean {
  // Comes before the Ghost check, so even a Ghost can't leave while the creature that commands it
  // is active.
  if (critter.getTag(BattlerTagType.COMMANDED)?.getSourceCritter()?.isActive(true)) {
    return true;
  }
  if (critter.isOfType(CritterType.GHOST)) {
    return false;
  }
  const witness = new Witness();
  let isHeld = false;
  for (const opponent of critter.isPlayer() ? globalScene.getEnemyField() : globalScene.getPlayerField()) {
    if (!opponent.switchOutStatus) {
      // Each answer is the starting value for the next opponent, and the loop doesn't stop early,
      // so every opponent still on the field gets to speak.
      isHeld = ask("traps", { critter: opponent, other: critter }, isHeld, witness);
    }
  }
  trappedAbMessages.push(...witness.getMessages());
  const side = critter.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
  return isHeld || !!critter.getTag("TrappedTag") || !!globalScene.arena.getTagOnSide(ArenaTagType.FAIRY_LOCK, side);
}

export function getWeight(critter: Critter): number {
  const loss = critter.getTag("AutotomizedTag")?.autotomizeCount ?? 0;
  // The floor applies after abilities have had their say: a weight of 150 with a count of 2 would
  // be -50 and becomes 0.1.
  return Math.max(ask("weight", { critter }, critter.getSpeciesForm().weight - 100 * loss), 0.1);
}
