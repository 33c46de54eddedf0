import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { groupDigits } from "../../core/text/numbers";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { Battle } from "../battle";
import { ask } from "../moments";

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
  const won = ask("moneyWon", {}, battle.moneyScattered);
  const amount = globalScene.arena.hasTag(ArenaTagType.HAPPY_HOUR) ? won * 2 : won;
  const moneyAmount = groupDigits(globalScene.addMoney(amount));
  globalScene.queueMessage(t("battle:moneyPickedUp", { moneyAmount }), { prompt: true });
  battle.moneyScattered = 0;
}
