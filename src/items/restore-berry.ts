import type { BerryType } from "../core/enums/item";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import { addHeldItem } from "./give";
import { getHeldBerries } from "./held-item";
import { resetQorvaConsumableUseThisWave } from "./squad-consumables";

/** Gives back a berry that was eaten. One that is still held at its most, or was never used up, stays as it is. */
export function restoreBerry(critter: Critter, berryType: BerryType): boolean {
  const held = getHeldBerries(critter).find((berry) => berry.berryType === berryType);
  if (held && globalScene.gameMode.sparesHeldItems) {
    return resetQorvaConsumableUseThisWave(critter, held.type.id);
  }
  if (held && held.stackCount >= held.getMaxHeldItemCount()) {
    return false;
  }
  if (held) {
    held.stackCount++;
  } else {
    addHeldItem(critter, "BERRY", [berryType]);
  }
  globalScene.updateModifiers(critter.isPlayer());
  return true;
}
