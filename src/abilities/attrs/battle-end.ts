import { globalScene } from "../../core/global-scene";
import { randSeedItem } from "../../core/random";
import type { CritterHeldItemModifier } from "../../items/held-item";
import { abAttrs, type AbilityUse } from "../ab-attr";
import { type BattleEnded, PostBattleAbAttr } from "../hooks";

/** Picks up one of the items that the beaten enemies held. */
export class PostBattleLootAbAttr extends PostBattleAbAttr {
  #item?: CritterHeldItemModifier;

  override canApply({ critter, victory }: BattleEnded): boolean {
    const { postBattleLoot } = globalScene.currentBattle!;
    this.#item = victory && postBattleLoot.length > 0 ? randSeedItem(postBattleLoot) : undefined;
    return this.#item !== undefined && globalScene.canTransferHeldItemModifier(this.#item, critter, 1);
  }

  override apply({ critter }: AbilityUse): void {
    const { postBattleLoot } = globalScene.currentBattle!;
    const item = this.#item;
    this.#item = undefined;
    if (
      item &&
      globalScene.tryTransferHeldItemModifier(item, critter, { playSound: true, instant: true, itemLost: false })
    ) {
      postBattleLoot.splice(postBattleLoot.indexOf(item), 1);
      globalScene.queueMessage(this.text("postBattleLoot", critter, { itemName: item.type.name }));
    }
  }
}
abAttrs.register("PostBattleLootAbAttr", PostBattleLootAbAttr);

/** Money lies about after a victory. */
export class MoneyAbAttr extends PostBattleAbAttr {
  override canApply({ victory }: BattleEnded): boolean {
    return victory;
  }

  override apply(): void {
    globalScene.currentBattle!.moneyScattered += globalScene.getWaveMoneyAmount(0.2);
  }
}
abAttrs.register("MoneyAbAttr", MoneyAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    PostBattleLootAbAttr: typeof PostBattleLootAbAttr;
    MoneyAbAttr: typeof MoneyAbAttr;
  }
}
