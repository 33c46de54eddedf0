import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { globalScene } from "../../core/global-scene";
import { NumberHolder } from "../../core/holders";
import { t } from "../../core/text/i18n";
import { groupDigits } from "../../core/text/numbers";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { Battle } from "../battle";

export function addPostBattleLoot(battle: Battle, enemy: EnemyCritter): void {
  for (const item of enemy.getHeldItems()) {
    if (item.isTransferable) {
      item.critterId = 0;
      battle.postBattleLoot.push(item);
    }
  }
}

export function pickUpScatteredMoney(battle: Battle): void {
  if (battle.moneyScattered === 0) {
    return;
  }
  const amount = new NumberHolder(battle.moneyScattered);
  globalScene.applyModifiers("MoneyMultiplierModifier", true, amount);
  if (globalScene.arena.hasTag(ArenaTagType.HAPPY_HOUR)) {
    amount.value *= 2;
  }
  globalScene.addMoney(amount.value);
  const moneyAmount = groupDigits(amount.value);
  globalScene.queueMessage(t("battle:moneyPickedUp", { moneyAmount }), undefined, true);
  battle.moneyScattered = 0;
}
