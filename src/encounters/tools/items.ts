import type { BerryType } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { PlayerCritter } from "../../field/player-critter";
import type { CritterHeldItemModifier } from "../../items/held-item";
import type { HeldModifierConfig } from "../../items/held-item-config";
import type { CritterHeldItemModifierType } from "../../items/kinds/bases";
import type { PersistentModifier } from "../../items/modifier";
import type { ModifierType } from "../../items/modifier-type";
import { modifierTypes } from "../../items/modifier-types";
import type { OptionSelectItem } from "../../ui/options/option-select-item";
import { getEncounter } from "../current";
import { getEncounterText, showEncounterText } from "../texts";
import { applyModifierTypeToPlayerCritter, hasRoomForItem } from "./party";
import { generateModifierType } from "./rewards";
import { selectCritterForOption } from "./selection";

// Held items that an encounter hands out, to the party or to its own creatures.

export function generateBerry(berry: BerryType): ModifierType {
  return generateModifierType(modifierTypes.BERRY, [berry])!;
}

/** For an enemy's `modifierConfigs`. */
export function heldBerries(berry: BerryType, stackCount = 1): HeldModifierConfig {
  return { modifier: generateBerry(berry) as CritterHeldItemModifierType, stackCount };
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

/** Items of a member who has left the party. */
export function handOver(items: CritterHeldItemModifier[], heir: Critter): void {
  for (const item of items) {
    item.critterId = heir.id;
    globalScene.addModifier(item, { ignoreUpdate: true, instant: true });
  }
}

export interface ItemChoice {
  chosenCritter: PlayerCritter;
  chosenModifier: CritterHeldItemModifier;
}

/** A member and one of the items that `getItems` lists for it. The choice goes to `misc`, the item's name to the token. */
export function selectHeldItem(
  getItems: (critter: PlayerCritter) => CritterHeldItemModifier[],
  token: string,
  refusalKey: string,
): Promise<boolean> {
  const encounter = getEncounter<object | null>();
  const list = (chosenCritter: PlayerCritter): OptionSelectItem[] =>
    getItems(chosenCritter).map((chosenModifier) => ({
      label: chosenModifier.type.name,
      handler: () => {
        encounter.misc = { ...encounter.misc, chosenCritter, chosenModifier };
        encounter.setDialogueToken(token, chosenModifier.type.name);
        return true;
      },
    }));
  return selectCritterForOption(list, undefined, (critter) =>
    getItems(critter).length > 0 ? null : getEncounterText(refusalKey),
  );
}

/** One of the stack that `selectHeldItem` has picked. */
export function takeChosenItem(): void {
  const { chosenCritter, chosenModifier } = getEncounter<ItemChoice>().misc;
  chosenCritter.loseHeldItem(chosenModifier, { triggerAbilities: false, allowSquadConsumable: false });
  globalScene.updateModifiers(true, { instant: true });
}
