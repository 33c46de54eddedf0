import type { Critter } from "../field/critter";
import type { CritterHeldItemModifier } from "./held-item";
import { addToSide } from "./sides";
import { type ModifierType, ModifierTypeGenerator } from "./modifier-type";
import { getModifierType, modifierTypes, type ModifierTypeId } from "./modifier-types";

/** A kind by its id. Where the id stands for a family, the arguments or the party decide which of them. */
export function makeModifierType(id: ModifierTypeId, party: Critter[], pregenArgs?: unknown[]): ModifierType | null {
  const type = getModifierType(modifierTypes[id]);
  return type instanceof ModifierTypeGenerator
    ? type.generateType(party, pregenArgs?.length ? pregenArgs : undefined)
    : type;
}

/** An item for a creature, made so that a save can hold it. */
export function makeHeldItem(
  holder: Critter,
  id: ModifierTypeId,
  pregenArgs?: unknown[],
): CritterHeldItemModifier | null {
  const type = makeModifierType(id, [holder], pregenArgs);
  return (type?.newModifier(holder) as CritterHeldItemModifier | undefined) ?? null;
}

/** Gives a creature an item without a word. The caller updates its side's items. */
export function addHeldItem(holder: Critter, id: ModifierTypeId, pregenArgs?: unknown[]): void {
  const item = makeHeldItem(holder, id, pregenArgs);
  if (item) {
    addToSide(holder.isPlayer(), item);
  }
}
