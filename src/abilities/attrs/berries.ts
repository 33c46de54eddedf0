import Phaser from "phaser";
import type { BattlerTagType } from "../../core/enums/battler-tag-type";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { randSeedInt } from "../../core/random";
import type { Critter } from "../../field/critter";
import { getBerryName } from "../../items/berries";
import { restoreBerry } from "../../items/restore-berry";
import { queueGift } from "../../moves/effects";
import { AbAttr, abAttrs, type AbilityUse, type Question } from "../ab-attr";
import { PostItemLostAbAttr, PostTurnAbAttr } from "../hooks";

/** A berry that the owner has eaten may grow back at the end of a turn. */
export class PostTurnLootAbAttr extends PostTurnAbAttr {
  readonly #itemType: "EATEN_BERRIES";
  readonly #getChance: (critter: Critter) => number;

  constructor(itemType: "EATEN_BERRIES", getChance: (critter: Critter) => number) {
    super();
    this.#itemType = itemType;
    this.#getChance = getChance;
  }

  override canApply({ critter }: AbilityUse): boolean {
    // The draw comes first and is spent whether there is a berry or not.
    const drawn = Phaser.Math.RND.realInRange(0, 1);
    const chance = Math.min(Math.max(this.#getChance(critter), 0), 1);
    return chance >= drawn && this.#itemType === "EATEN_BERRIES" && !!critter.battleData?.berriesEaten.length;
  }

  override apply({ critter }: AbilityUse): void {
    const eaten = critter.battleData?.berriesEaten ?? [];
    if (eaten.length === 0) {
      return;
    }
    const [berryType] = eaten.splice(randSeedInt(eaten.length), 1);
    restoreBerry(critter, berryType!);
    const berryName = getBerryName(berryType!);
    globalScene.queueMessage(this.text("postTurnLootCreateEatenBerry", critter, { berryName }));
  }
}
abAttrs.register("PostTurnLootAbAttr", PostTurnLootAbAttr);

/** Berries do twice as much for the owner. */
export class DoubleBerryEffectAbAttr extends AbAttr {
  override answer(use: Question<number>): void {
    use.value *= 2;
  }
}
abAttrs.register("DoubleBerryEffectAbAttr", DoubleBerryEffectAbAttr);

/** Eating a berry heals the owner by a share of its HP as well. */
export class HealFromBerryUseAbAttr extends AbAttr {
  readonly #healPercent: number;

  constructor(healPercent: number) {
    super();
    this.#healPercent = Math.min(Math.max(healPercent, 0), 1);
  }

  override apply({ critter }: AbilityUse): void {
    const amount = toDamageValue(critter.getMaxHp() * this.#healPercent);
    queueGift(critter, amount, this.text("healFromBerryUse", critter));
  }
}
abAttrs.register("HealFromBerryUseAbAttr", HealFromBerryUseAbAttr);

/** Berries for an emergency are eaten at half of the HP already. */
export class ReduceBerryUseThresholdAbAttr extends AbAttr {
  override canApply({ critter, value }: Question<number>): boolean {
    const ratio = critter.getHpRatio();
    return value < ratio && ratio < 2 * value;
  }

  override answer(use: Question<number>): void {
    use.value *= 2;
  }
}
abAttrs.register("ReduceBerryUseThresholdAbAttr", ReduceBerryUseThresholdAbAttr);

/** Losing its item gives the owner a tag. */
export class PostItemLostApplyBattlerTagAbAttr extends PostItemLostAbAttr {
  readonly #tagType: BattlerTagType;

  constructor(tagType: BattlerTagType) {
    super(false);
    this.#tagType = tagType;
  }

  override canApply({ critter }: AbilityUse): boolean {
    return !critter.getTag(this.#tagType);
  }

  override apply({ critter }: AbilityUse): void {
    critter.addTag(this.#tagType);
  }
}
abAttrs.register("PostItemLostApplyBattlerTagAbAttr", PostItemLostApplyBattlerTagAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    PostTurnLootAbAttr: typeof PostTurnLootAbAttr;
    DoubleBerryEffectAbAttr: typeof DoubleBerryEffectAbAttr;
    HealFromBerryUseAbAttr: typeof HealFromBerryUseAbAttr;
    ReduceBerryUseThresholdAbAttr: typeof ReduceBerryUseThresholdAbAttr;
    PostItemLostApplyBattlerTagAbAttr: typeof PostItemLostApplyBattlerTagAbAttr;
  }
}
