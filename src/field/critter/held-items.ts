/*
 * Finds what a creature holds and applies the rules that come with it: the move lock of choice
 * items, the assault vest's ban, the balloon's burst and the loss of an item. The items live in
 * the scene's list for the whole side and are matched to their holder, while the lock is kept in
 * the creature's summon data. The lock is recorded when a move is made, read when moves are
 * checked, and cleared when the choice item is lost.
 */
import { tell } from "../../battle/moments";
import { AbilityId } from "../../core/enums/ability-id";
import { MoveCategory } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { CritterHeldItemModifier, HeldItemName } from "../../items/held-item";
import { modifierClasses } from "../../items/modifier";
import { findOnSide } from "../../items/sides";
import { qorvaTryUseConsumableThisWave } from "../../items/squad-consumables";
import { allMoves } from "../../moves/all-moves";
import type { Critter } from "../critter";

export function getHeldItems(critter: Critter): CritterHeldItemModifier[] {
  // The scene's list covers the whole side, so it is narrowed to this holder by id.
  return globalScene
    .getModifiers("CritterHeldItemModifier", critter.isPlayer())
    .filter(({ critterId }) => critterId === critter.id);
}

export function getActiveItem(critter: Critter, name: HeldItemName): CritterHeldItemModifier | undefined {
  return findOnSide(critter.isPlayer(), name).find((item) => item.worksFor(critter));
}

export function isHeldItemEffectSuppressed(critter: Critter): boolean {
  return critter.hasAbility(AbilityId.KLUTZ);
}

// A choice item holds the creature to one move. While the item has no effect the lock waits.

export function getChoiceLockedMoveId(critter: Critter): MoveId | undefined {
  const locked = critter.battleSummonData?.choiceLockedMoveId;
  return locked && critter.hasActiveChoiceItem() ? locked : undefined;
}

/**
 * Narrower than the general lock: it answers for the choice band alone, and still requires the
 * lock itself to be in force.
 */
export function getChoiceBandLockedMoveId(critter: Critter): MoveId | undefined {
  return critter.hasActiveChoiceBand() ? critter.getChoiceLockedMoveId() : undefined;
}

export function recordChoiceItemMove(critter: Critter, move: MoveId, ignore: boolean): void {
  // Neither an empty choice nor Struggle may become the lock, as the creature would then be held
  // to something it didn't pick from its moves.
  if (!ignore && move !== MoveId.NONE && move !== MoveId.STRUGGLE && critter.hasActiveChoiceItem()) {
    critter.ensureBattleSummonData().choiceLockedMoveId = move;
  }
}

export function clearChoiceItemState(critter: Critter): void {
  // Nothing is created just to be cleared: without summon data there is no lock to remove.
  if (critter.battleSummonData) {
    critter.battleSummonData.choiceLockedMoveId = undefined;
  }
}

export function isMoveBlockedByChoiceItem(critter: Critter, move: MoveId): boolean {
  const locked = critter.getChoiceLockedMoveId();
  return locked !== undefined && locked !== move;
}

export function shouldAutoUseStruggleForChoiceItem(critter: Critter): boolean {
  // The locked creature falls back on Struggle once no slot is usable; empty slots count as
  // unusable.
  return critter.getChoiceLockedMoveId() !== undefined && !critter.getMoveset().some((slot) => slot?.isUsable(critter));
}

// An assault vest forbids status moves, but not one that was chosen before the vest came.

export function isMoveBlockedByAssaultVest(critter: Critter, move: MoveId, ignore: boolean): boolean {
  if (ignore || allMoves[move]?.category !== MoveCategory.STATUS || !critter.hasActiveAssaultVest()) {
    return false;
  }
  // Until the creature acts, the status move remembered for this turn is let through. Once it has
  // acted, the vest blocks that one as well.
  return critter.turnData.acted || critter.turnData.selectedMoveIgnoresAssaultVest !== move;
}

export function shouldIgnoreAssaultVestForQueuedMove(critter: Critter, move: MoveId): boolean {
  return allMoves[move]?.category === MoveCategory.STATUS && !critter.isMoveBlockedByAssaultVest(move);
}

/**
 * False means nothing happened, either because no balloon is working or because the loss was
 * refused, so the message appears only for a real burst.
 */
export function popAirBalloon(critter: Critter): boolean {
  const balloon = critter.getActiveItem("AirBalloonModifier");
  if (!balloon || !critter.loseHeldItem(balloon)) {
    return false;
  }
  globalScene.updateModifiers(critter.isPlayer());
  globalScene.queueMessage(
    t("abilityTriggers:airBalloonBurst", { critterNameWithAffix: getCritterNameWithAffix(critter) }),
  );
  return true;
}

export interface ItemLoss {
  triggerAbilities?: boolean;
  allowSquadConsumable?: boolean;
}

/** One of the stack, or in squad battles one use of this wave. */
export function loseHeldItem(
  critter: Critter,
  item: CritterHeldItemModifier,
  { triggerAbilities = true, allowSquadConsumable = true }: ItemLoss = {},
): boolean {
  // Guards against taking an item from another holder; an item with the id -1 is let through as
  // well.
  if (item.critterId !== critter.id && item.critterId !== -1) {
    return false;
  }
  // This path returns early: the stack isn't reduced, a choice lock stays, and the loss isn't
  // announced to abilities.
  if (globalScene.gameMode.sparesHeldItems && allowSquadConsumable && item.isUsedUp) {
    return qorvaTryUseConsumableThisWave(critter, item);
  }
  item.stackCount--;
  // A stack of 2 drops to 1 and stays in the list; a stack of 1 reaches 0 and is removed.
  if (item.stackCount <= 0) {
    globalScene.removeModifier(item, !critter.isPlayer());
  }
  // The lock goes with any choice item lost, even if part of the stack remains.
  if (modifierClasses.is(item, "ChoiceItemModifier")) {
    critter.clearChoiceItemState();
  }
  if (triggerAbilities) {
    tell("itemLost", { critter });
  }
  return true;
}
