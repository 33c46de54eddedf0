import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { CritterHeldItemModifier } from "./held-item";

// Where held items are spared, nothing that a creature holds is used up: each kind works once a wave instead.

/** Marks the item as used, and answers whether it was still unused. */
export function qorvaTryUseConsumableThisWave(critter: Critter | null, item: CritterHeldItemModifier): boolean {
  const { id } = item.type;
  if (!globalScene.gameMode.sparesHeldItems || !critter || !id) {
    return true;
  }
  const used = getUsedConsumableIds(critter);
  if (used.includes(id)) {
    return false;
  }
  used.push(id);
  return true;
}

/** The creature's kinds that have done their work in this wave. */
export function getUsedConsumableIds(critter: Critter): string[] {
  if (!critter.battleData) {
    critter.resetBattleData();
  }
  return critter.battleData!.qorvaUsedConsumableIds;
}

/** For items that were knocked off or burned: they are back in the next wave. */
export function markQorvaConsumableUsedThisWave(critter: Critter, item: CritterHeldItemModifier): void {
  qorvaTryUseConsumableThisWave(critter, item);
}

/** Lets a kind work once more in this wave, and answers whether it had been used. */
export function resetQorvaConsumableUseThisWave(critter: Critter, kindId: string): boolean {
  const used = globalScene.gameMode.sparesHeldItems ? getUsedConsumableIds(critter) : [];
  const index = used.indexOf(kindId);
  if (index !== -1) {
    used.splice(index, 1);
  }
  return index !== -1;
}
