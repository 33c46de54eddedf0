import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { CritterHeldItemModifier } from "../../../items/held-item";

/** One of the items that `thief` could take from `holder`, drawn at random; none when the item can't change hands. */
export function pickTransferableItem(thief: Critter, holder: Critter): CritterHeldItemModifier | null {
  const items = holder.getHeldItems().filter((item) => item.isTransferable);
  if (items.length === 0) {
    return null;
  }
  const item = items[thief.randSeedInt(items.length)]!;
  return globalScene.canTransferHeldItemModifier(item, thief) ? item : null;
}
