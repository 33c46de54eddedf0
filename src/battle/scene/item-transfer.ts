import type { Critter } from "../../field/critter";
import type { CritterHeldItemModifier } from "../../items/held-item";
import { modifierClasses } from "../../items/modifier";
import type { BattleScene } from "../battle-scene";
import { decide, tell } from "../moments";

/** Who gets or gives a choice item is free to choose anew. */
export function clearChoiceLock(item: CritterHeldItemModifier, ...critters: (Critter | null | undefined)[]): void {
  if (modifierClasses.is(item, "ChoiceItemModifier")) {
    for (const critter of critters) {
      critter?.clearChoiceItemState();
    }
  }
}

interface Move {
  /** The receiver's present item of the same kind. */
  existing?: CritterHeldItemModifier;
  count: number;
}

/** How much of the stack would move, or nothing when the receiver has no room. */
function planMove(scene: BattleScene, item: CritterHeldItemModifier, target: Critter, quantity: number): Move | null {
  const copy = item.clone() as CritterHeldItemModifier;
  copy.critterId = target.id;
  const existing = scene.findModifier(
    (other) =>
      modifierClasses.is(other, "CritterHeldItemModifier") && other.critterId === target.id && other.matchType(copy),
    target.isPlayer(),
  ) as CritterHeldItemModifier | undefined;
  if (!existing) {
    return { count: Math.min(quantity, item.stackCount) };
  }
  // In a stack that stays with its holder the item would be lost, or set the others free.
  const room = existing.isTransferable === copy.isTransferable ? existing.getMaxStackCount() - existing.stackCount : 0;
  return room <= 0 ? null : { existing, count: Math.min(quantity, item.stackCount, room) };
}

function isTheftBlocked(source: Critter | null, target: Critter): boolean {
  return source !== null && source.isPlayer() !== target.isPlayer() && decide("blocksItemTheft", { critter: source });
}

export interface Transfer {
  playSound?: boolean;
  quantity?: number;
  instant?: boolean;
  ignoreUpdate?: boolean;
  itemLost?: boolean;
}

export function tryTransferHeldItemModifier(
  scene: BattleScene,
  item: CritterHeldItemModifier,
  target: Critter,
  { playSound, quantity = 1, instant, ignoreUpdate, itemLost = true }: Transfer = {},
): boolean {
  const source = item.critterId ? item.getCritter() : null;
  if (isTheftBlocked(source, target)) {
    return false;
  }
  const loseHook = (): void => {
    if (source && itemLost) {
      tell("itemLost", { critter: source });
    }
  };
  if (scene.gameMode.sparesHeldItems && source && !source.isPlayer() && target.isPlayer()) {
    const discarded = scene.tryDiscardHeldItemModifier(item, quantity);
    if (!ignoreUpdate) {
      scene.updateModifiers(false, { instant });
    }
    loseHook();
    return discarded;
  }
  const plan = planMove(scene, item, target, quantity);
  if (!plan) {
    return false;
  }
  const { existing, count } = plan;
  const copy = item.clone() as CritterHeldItemModifier;
  copy.critterId = target.id;
  item.stackCount -= count;
  copy.stackCount = count + (existing?.stackCount ?? 0);
  clearChoiceLock(item, source, target);
  if (item.stackCount <= 0 && source && !scene.removeModifier(item, !source.isPlayer())) {
    return false;
  }
  if (source && source.isPlayer() !== target.isPlayer() && !ignoreUpdate) {
    scene.updateModifiers(source.isPlayer(), { instant });
  }
  if (existing) {
    scene.removeModifier(existing, !target.isPlayer());
  }
  if (target.isPlayer()) {
    scene.addModifier(copy, { ignoreUpdate, playSound, instant });
  } else {
    void scene.addEnemyModifier(copy, { ignoreUpdate, instant });
  }
  loseHook();
  return true;
}

export function canTransferHeldItemModifier(
  scene: BattleScene,
  item: CritterHeldItemModifier,
  target: Critter,
  quantity: number,
): boolean {
  const source = item.critterId ? item.getCritter() : null;
  if (isTheftBlocked(source, target)) {
    return false;
  }
  const plan = planMove(scene, item, target, quantity);
  return !!plan && (plan.count < item.stackCount || !source || scene.hasModifier(item, !source.isPlayer()));
}

export function tryDiscardHeldItemModifier(
  scene: BattleScene,
  item: CritterHeldItemModifier,
  quantity: number,
): boolean {
  const count = Math.min(quantity, item.stackCount);
  if (count > 0) {
    clearChoiceLock(item, item.getCritter());
  }
  item.stackCount -= count;
  return item.stackCount > 0 || scene.removeModifier(item, scene.enemyModifiers.includes(item));
}
