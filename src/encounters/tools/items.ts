import type { BerryType } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { HeldModifierConfig } from "../../items/held-item-config";
import type { CritterHeldItemModifierType } from "../../items/kinds/bases";
import { modifierClasses, type ModifierOf, type PersistentModifier } from "../../items/modifier";
import type { ModifierType } from "../../items/modifier-type";
import { modifierTypes } from "../../items/modifier-types";
import { showEncounterText } from "../texts";
import { applyModifierTypeToPlayerCritter, hasRoomForItem } from "./party";
import { generateModifierType } from "./rewards";

// Held items that an encounter hands out, to the party or to its own creatures.

export function generateBerry(berry: BerryType): ModifierType {
  return generateModifierType(modifierTypes.BERRY, [berry])!;
}

/** For an enemy's `modifierConfigs`. */
export function heldBerries(berry: BerryType, stackCount = 1): HeldModifierConfig {
  return { modifier: generateBerry(berry) as CritterHeldItemModifierType, stackCount };
}

export function getHeldBerries(critter: Critter): ModifierOf<"BerryModifier">[] {
  return critter.getHeldItems().filter((item) => modifierClasses.is(item, "BerryModifier"));
}

export function countStacks(items: PersistentModifier[]): number {
  return items.reduce((sum, { stackCount }) => sum + stackCount, 0);
}

/** To the first of them who has room for one more; without one it is lost. */
export function giveToFirstWithRoom(type: ModifierType, members = globalScene.party): void {
  const taker = members.find((member) => hasRoomForItem(member, type));
  if (taker) {
    applyModifierTypeToPlayerCritter(taker, type);
  }
}

/** With a fanfare, until the player has read it. */
export function announceItem(modifierName: string, count?: number): Promise<void> {
  globalScene.playSound("item_fanfare");
  const key = count === undefined ? "battle:rewardGain" : "battle:rewardGainCount";
  return showEncounterText(t(key, { modifierName, count }));
}
