import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { CritterHeldItemModifier } from "./held-item";

/** To the first of them, and what that one has no room for to the next. Its holder is about to go. */
export function bequeath(item: CritterHeldItemModifier, heirs: Critter[]): void {
  heirs.some((heir) => {
    const quantity = item.getStackCount();
    globalScene.tryTransferHeldItemModifier(item, heir, {
      quantity,
      instant: true,
      ignoreUpdate: true,
      itemLost: false,
    });
    return item.getStackCount() === 0;
  });
}
