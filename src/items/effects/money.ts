import { ask } from "../../battle/moments";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { groupDigits } from "../../core/text/numbers";
import type { Critter } from "../../field/critter";
import { addHeldItem } from "../give";
import { CritterHeldItemModifier, type HolderUse } from "../held-item";
import { ConsumableModifier, type ItemQuestion, modifierClasses, PersistentModifier } from "../modifier";
import type { ModifierType } from "../modifier-type";
import { getPtBonus } from "../pt-bonus";

/** All money that is won grows by a fifth. */
export class MoneyMultiplierModifier extends PersistentModifier {
  override answer(money: ItemQuestion<number>): void {
    money.value += Math.floor(money.value * 0.2 * this.getStackCount());
  }

  override getMaxStackCount(): number {
    return 5;
  }
}
modifierClasses.register("MoneyMultiplierModifier", MoneyMultiplierModifier);

function earn(amount: number): void {
  globalScene.addMoney(ask("moneyWon", {}, amount));
}

function earnPt(amount: number): void {
  globalScene.ptSoudacheEarned += ask("ptGain", {}, amount);
  globalScene.updatePtText();
}

/** Money at once. Creatures that live on treasure are counted towards their evolution. */
export class MoneyRewardModifier extends ConsumableModifier {
  readonly moneyMultiplier: number;

  constructor(type: ModifierType, moneyMultiplier: number) {
    super(type);
    this.moneyMultiplier = moneyMultiplier;
  }

  override apply(): boolean {
    earn(globalScene.getWaveMoneyAmount(this.moneyMultiplier));
    const collectors = globalScene.getPlayerParty().filter((critter) => critter.hasSpecies(SpeciesId.COFFREY));
    for (const critter of collectors) {
      critter.evoCounter = (critter.evoCounter || 0) + Math.min(Math.floor(this.moneyMultiplier), 3);
      addHeldItem(critter, "EVOLUTION_TRACKER_COFFREY");
    }
    if (collectors.length > 0) {
      globalScene.updateModifiers();
    }
    const bonus = globalScene.gameMode.earnsPt ? getPtBonus(this.moneyMultiplier) : 0;
    if (bonus > 0) {
      earnPt(bonus);
    }
    return true;
  }
}
modifierClasses.register("MoneyRewardModifier", MoneyRewardModifier);

interface HitDealt extends HolderUse {
  target: Critter;
  damage: number;
}

/** Its holder knocks money out of its enemies. */
export class DamageMoneyRewardModifier extends CritterHeldItemModifier {
  override shouldApply({ critter, target }: HitDealt): boolean {
    return critter.isPlayer() && !target.isPlayer() && super.shouldApply({ critter });
  }

  override apply({ damage }: HitDealt): boolean {
    earn(Math.floor(damage * 0.5 * this.getStackCount()));
    if (globalScene.gameMode.earnsPt) {
      earnPt(Math.max(Math.floor(damage * 0.1), 1));
    }
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 5;
  }
}
modifierClasses.register("DamageMoneyRewardModifier", DamageMoneyRewardModifier);

/** A tenth of what the player has, at every change of biome. */
export class MoneyInterestModifier extends PersistentModifier {
  override apply(): boolean {
    const interest = Math.floor(globalScene.money * 0.1 * this.getStackCount());
    const moneyAmount = groupDigits(globalScene.addMoney(interest));
    const message = t("modifier:moneyInterestApply", { moneyAmount, typeName: this.type.name });
    globalScene.queueMessage(message, { prompt: true });
    return true;
  }

  override getMaxStackCount(): number {
    return 5;
  }
}
modifierClasses.register("MoneyInterestModifier", MoneyInterestModifier);

declare module "../modifier" {
  interface ModifierClasses {
    MoneyMultiplierModifier: typeof MoneyMultiplierModifier;
    MoneyRewardModifier: typeof MoneyRewardModifier;
    DamageMoneyRewardModifier: typeof DamageMoneyRewardModifier;
    MoneyInterestModifier: typeof MoneyInterestModifier;
  }
}
