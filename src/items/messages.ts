import { globalScene } from "../core/global-scene";
import { getCritterNameWithAffix } from "../core/text/critter-names";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";
import type { Modifier } from "./modifier";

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
