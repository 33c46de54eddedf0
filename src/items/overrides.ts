/*
 * Builds items from the configured override entries and puts them on one side of the battle. The
 * two exported functions pick the list for the player or the enemy, pass each entry to makeItem
 * and hand the result to addItem. For an enemy, what is there is cleared first, so its overrides
 * replace, while the player's are added to what the player has.
 */
import { globalScene } from "../core/global-scene";
import { type ModifierOverride, Overrides } from "../core/overrides";
import type { Critter } from "../field/critter";
import type { EnemyCritter } from "../field/enemy-critter";
import type { CritterHeldItemModifier } from "./held-item";
import type { PersistentModifier } from "./modifier";
import { ModifierTypeGenerator } from "./modifier-type";
import { getModifierType, getModifierTypeFuncById } from "./modifier-types";

// Items that a developer asks for, to try something out.

/** Gives a side its run-wide items. */
export function overrideModifiers(player = true): void {
  const wanted = player ? Overrides.STARTING_MODIFIER_OVERRIDE : Overrides.OPP_MODIFIER_OVERRIDE;
  // Comes before the clearing, so an enemy side without overrides keeps its items.
  if (wanted.length === 0 || !globalScene) {
    return;
  }
  if (!player) {
    globalScene.clearEnemyModifiers();
  }
  for (const override of wanted) {
    addItem(makeItem(override), player);
  }
}

/** Gives a creature its held items. */
export function overrideHeldItems(critter: Critter, player = true): void {
  const wanted = player ? Overrides.STARTING_HELD_ITEMS_OVERRIDE : Overrides.OPP_HELD_ITEMS_OVERRIDE;
  if (wanted.length === 0 || !globalScene) {
    return;
  }
  if (!player) {
    globalScene.clearEnemyHeldItemModifiers(critter as EnemyCritter);
  }
  for (const override of wanted) {
    const item = makeItem(override, critter) as CritterHeldItemModifier | null;
    if (item) {
      // Set before the item is added, so that it joins the list under this creature.
      item.critterId = critter.id;
      addItem(item, player);
    }
  }
}

function makeItem({ name, type: pregenArg, count }: ModifierOverride, holder?: Critter): PersistentModifier | null {
  const factory = getModifierTypeFuncById(name);
  const kind = factory && getModifierType(factory);
  // A generator yields its kind only when called, here with an empty party. The loose null test
  // lets an argument of 0 through.
  const type =
    kind instanceof ModifierTypeGenerator ? kind.generateType([], pregenArg == null ? undefined : [pregenArg]) : kind;
  const item = type?.newModifier(holder) as PersistentModifier | undefined;
  if (item) {
    item.stackCount = count ?? 1;
  }
  return item ?? null;
}

function addItem(item: PersistentModifier | null, player: boolean): void {
  if (item && player) {
    globalScene.addModifier(item, { ignoreUpdate: true, instant: true });
  } else if (item) {
    // Not awaited: the loop goes on before the enemy's item is settled.
    void globalScene.addEnemyModifier(item, { ignoreUpdate: true, instant: true });
  }
}
