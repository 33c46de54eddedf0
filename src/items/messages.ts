import { globalScene } from "../core/global-scene";
import { getCritterNameWithAffix } from "../core/text/critter-names";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";
import type { Modifier } from "./modifier";
import type { ModifierType } from "./modifier-type";

/** What is told when an item acts on its holder. */
export function textOfItem(key: string, holder: Critter, item: Modifier): string {
  return t(`modifier:${key}`, {
    critterNameWithAffix: getCritterNameWithAffix(holder),
    typeName: item.type.name,
  });
}

export function sayOfItem(key: string, holder: Critter, item: Modifier): void {
  globalScene.queueMessage(textOfItem(key, holder, item));
}

/** Where items are spared, the player's thieves gain nothing from enemies, who have only lost it. */
export function sayOfTheft(thief: Critter, victim: Critter, { name }: ModifierType, text: string): void {
  const isLost = globalScene.gameMode.sparesHeldItems && thief.isPlayer() && !victim.isPlayer();
  const [critterName, targetName] = [thief, victim].map(getCritterNameWithAffix);
  globalScene.queueMessage(
    isLost ? t("moveTriggers:knockedOffItem", { critterName, targetName, itemName: name }) : text,
  );
}
