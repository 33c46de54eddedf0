import { globalScene } from "../core/global-scene";
import { modifierClasses, type ModifierName, type ModifierOf, type PersistentModifier } from "./modifier";

// What each side owns. Whoever changes it puts another list in the place of the old one: what was found in a list holds
// as long as the list does, and the battle asks for the same classes all the time.

type Found = Partial<Record<ModifierName, readonly PersistentModifier[]>>;
const foundIn = new WeakMap<readonly PersistentModifier[], Found>();

export const getSideItems = (player: boolean): readonly PersistentModifier[] =>
  player ? globalScene.modifiers : globalScene.enemyModifiers;

export function setSideItems(player: boolean, items: readonly PersistentModifier[]): void {
  if (player) {
    globalScene.modifiers = items;
  } else {
    globalScene.enemyModifiers = items;
  }
}

/** Joins an item of its kind, or stands for itself. Answers whether there was room. */
export function addToSide(player: boolean, item: PersistentModifier, virtual = false): boolean {
  const items = [...getSideItems(player)];
  const isAdded = item.add(items, virtual);
  setSideItems(player, items);
  return isAdded;
}

export function findOnSide<K extends ModifierName>(player: boolean, name: K): readonly ModifierOf<K>[] {
  const items = getSideItems(player);
  let found = foundIn.get(items);
  if (!found) {
    found = {};
    foundIn.set(items, found);
  }
  return (found[name] ??= modifierClasses.filter(items, name)) as unknown as readonly ModifierOf<K>[];
}
