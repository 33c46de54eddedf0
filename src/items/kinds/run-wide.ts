/*
 * Defines the items that are not aimed at one chosen critter: balls, vouchers, money, lures,
 * boosts for whoever is sent out, experience, and healing or levels for the whole party. Their
 * factories need only the type, and those for the party pass EVERYBODY where a single critter's id
 * would stand. Amounts are fixed in the constructor, but descriptions ask the scene for what
 * changes during a run, such as the stock of balls or the money a wave is worth.
 */
import { ask } from "../../battle/moments";
import { Stat } from "../../core/enums/creature";
import { type SnareballType, type VoucherType } from "../../core/enums/item";
import { formatMoney } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import { getSnareballCatchMultiplier, getSnareballName } from "../../core/rules/snareballs";
import { getStatKey } from "../../core/rules/stats";
import { getVoucherTypeIcon, getVoucherTypeName } from "../../core/rules/vouchers";
import { t } from "../../core/text/i18n";
import { groupDigits, writePercent } from "../../core/text/numbers";
import { modifierClasses } from "../modifier";
import { type MakeModifier, ModifierType } from "../modifier-type";
import { getPtBonus } from "../pt-bonus";
import { getCandyLevels } from "./training";

const texts = "modifierType:ModifierType.";

export class AddSnareballModifierType extends ModifierType {
  readonly snareballType: SnareballType;
  readonly count: number;

  /**
   * Ball type and count are caught by the factory and also kept as fields for the texts, so both
   * have to come from the same parameters.
   */
  constructor(iconImage: string, snareballType: SnareballType, count: number) {
    super(
      "",
      iconImage,
      (type) => modifierClasses.create("AddSnareballModifier", type, snareballType, count),
      "snb",
      "se/snb_bounce_1",
    );
    this.snareballType = snareballType;
    this.count = count;
  }

  override get name(): string {
    return t(`${texts}AddSnareballModifierType.name`, {
      modifierCount: this.count,
      snareballName: getSnareballName(this.snareballType),
    });
  }

  override getDescription(): string {
    // A multiplier of -1 marks a ball without an ordinary rate; it is shown as a full percentage.
    // Any other value is written as a factor, so 2 becomes "2x". The stock is read at each call
    // and shows what the player has now.
    const catchMultiplier = getSnareballCatchMultiplier(this.snareballType);
    return t(`${texts}AddSnareballModifierType.description`, {
      modifierCount: this.count,
      snareballName: getSnareballName(this.snareballType),
      catchRate: catchMultiplier === -1 ? writePercent(1) : `${groupDigits(catchMultiplier)}x`,
      snareballAmount: `${globalScene.snareballCounts[this.snareballType]}`,
    });
  }
}

export class AddVoucherModifierType extends ModifierType {
  readonly voucherType: VoucherType;
  readonly count: number;

  constructor(voucherType: VoucherType, count: number) {
    super(
      "",
      getVoucherTypeIcon(voucherType),
      (type) => modifierClasses.create("AddVoucherModifier", type, voucherType, count),
      "voucher",
    );
    this.voucherType = voucherType;
    this.count = count;
  }

  override get name(): string {
    return this.#text("name");
  }

  override getDescription(): string {
    return this.#text("description");
  }

  /**
   * Name and description take the same two values and differ only in the last part of the key, so
   * a value added here reaches both.
   */
  #text(part: string): string {
    return t(`${texts}AddVoucherModifierType.${part}`, {
      modifierCount: this.count,
      voucherTypeName: getVoucherTypeName(this.voucherType),
    });
  }
}

export class DoubleBattleChanceBoosterModifierType extends ModifierType {
  readonly maxBattles: number;

  /**
   * The number of battles given to the modifier is also the one the description promises.
   */
  constructor(localeKey: string, iconImage: string, maxBattles: number) {
    super(
      localeKey,
      iconImage,
      (type) => modifierClasses.create("DoubleBattleChanceBoosterModifier", type, maxBattles),
      "lure",
    );
    this.maxBattles = maxBattles;
  }

  override getDescription(): string {
    return t(`${texts}DoubleBattleChanceBoosterModifierType.description`, { battleCount: this.maxBattles });
  }
}

/** How many battles an item lasts that strengthens whoever is sent out. */
const BOOSTED_BATTLES = 5;

/**
 * With satisfies, the keys are checked against Stat while their exact set is kept for XItemStat.
 * Adding an entry is therefore enough to let the constructor below accept that stat; HP has none
 * and is rejected by the compiler.
 */
export const xItems = {
  [Stat.ATK]: "x_attack",
  [Stat.DEF]: "x_defense",
  [Stat.SPATK]: "x_sp_atk",
  [Stat.SPDEF]: "x_sp_def",
  [Stat.SPD]: "x_speed",
  [Stat.ACC]: "x_accuracy",
} satisfies Partial<Record<Stat, string>>;
export type XItemStat = keyof typeof xItems;

/**
 * Makes two lookups: the word for the amount is translated first and then set into the sentence
 * around it.
 */
function describeBoost(stat: string, quantityKey: "stage" | "percentage"): string {
  const key = `${texts}TempStatStageBoosterModifierType`;
  return t(`${key}.description`, { stat, amount: t(`${key}.extra.${quantityKey}`) });
}

export class TempStatStageBoosterModifierType extends ModifierType {
  readonly stat: XItemStat;
  readonly nameKey: string;
  readonly quantityKey: "stage" | "percentage";

  /**
   * Stat.ATK gives the icon and name key "x_attack". The modifier gets the stat and a length of 5
   * battles.
   */
  constructor(stat: XItemStat) {
    super("", xItems[stat], (type) =>
      modifierClasses.create("TempStatStageBoosterModifier", type, stat, BOOSTED_BATTLES),
    );
    this.stat = stat;
    this.nameKey = xItems[stat];
    // Accuracy is described in stages and the other stats by percentage; this affects the wording
    // alone and is not passed to the modifier.
    this.quantityKey = stat === Stat.ACC ? "stage" : "percentage";
  }

  override get name(): string {
    return t(`modifierType:TempStatStageBoosterItem.${this.nameKey}`);
  }

  override getDescription(): string {
    return describeBoost(t(getStatKey(this.stat)), this.quantityKey);
  }

  /**
   * The stat is enough to build the type again, since icon, name and wording all follow from it.
   */
  getPregenArgs(): unknown[] {
    return [this.stat];
  }
}

/**
 * Lasts as long as the stat boosters and borrows their sentence, with its own phrase in place of a
 * stat name.
 */
export class DireHitModifierType extends ModifierType {
  constructor() {
    super(`${texts}DIRE_HIT`, "dire_hit", (type) =>
      modifierClasses.create("TempCritBoosterModifier", type, BOOSTED_BATTLES),
    );
  }

  override getDescription(): string {
    return describeBoost(t(`${texts}DIRE_HIT.extra.raises`), "stage");
  }
}

export class MoneyRewardModifierType extends ModifierType {
  readonly moneyMultiplier: number;
  readonly moneyMultiplierDescriptorKey: string;

  /**
   * The multiplier sets the amount, while the descriptor key only names its size in the text. The
   * two are independent, so the caller has to keep them in agreement.
   */
  constructor(localeKey: string, iconImage: string, moneyMultiplier: number, moneyMultiplierDescriptorKey: string) {
    super(
      localeKey,
      iconImage,
      (type) => modifierClasses.create("MoneyRewardModifier", type, moneyMultiplier),
      "money",
      "se/buy",
    );
    this.moneyMultiplier = moneyMultiplier;
    this.moneyMultiplierDescriptorKey = moneyMultiplierDescriptorKey;
  }

  override getDescription(): string {
    const { moneyMultiplier, moneyMultiplierDescriptorKey: descriptorKey } = this;
    console.log("[MoneyRewardModifierType] 开始获取描述, moneyMultiplier:", moneyMultiplier);
    // An error from any of the lookups below is logged and answered with a plain text, so it does
    // not reach whoever draws the description.
    try {
      // The amount passes through two questions in turn: the wave's money goes into moneyWon, and
      // its answer goes into moneyGain before it is formatted. Swapping them could change the sum
      // shown.
      const won = ask("moneyWon", {}, globalScene.getWaveMoneyAmount(moneyMultiplier));
      const description = t(`${texts}MoneyRewardModifierType.description`, {
        moneyMultiplier: t(descriptorKey),
        moneyAmount: formatMoney(globalScene.moneyFormat, ask("moneyGain", {}, won)),
      });
      // The bonus is worked out only in modes that earn it. Elsewhere it is 0, and at 0 or below
      // the second line is left out.
      const bonus = globalScene.gameMode.earnsPt ? ask("ptGain", {}, getPtBonus(moneyMultiplier)) : 0;
      console.log("[MoneyRewardModifierType] 描述生成成功");
      return bonus > 0 ? `${description}\n${t(`${texts}MoneyRewardModifierType.ptBonus`, { bonus })}` : description;
    } catch (error) {
      console.error("[MoneyRewardModifierType] ❌ 获取描述失败:", error);
      console.error("[MoneyRewardModifierType] 错误详情:", {
        moneyMultiplier,
        descriptorKey,
        stack: (error as Error).stack,
      });
      // Uses no lookup that could fail again. A multiplier of 2 is shown as ×2, and 0 or a missing
      // one as a question mark.
      return `获得金币（×${moneyMultiplier || "?"}）`;
    }
  }
}

export class ExpBoosterModifierType extends ModifierType {
  readonly boostPercent: number;

  /**
   * Works for the run as a whole: the factory receives no critter, only the percentage.
   */
  constructor(localeKey: string, iconImage: string, boostPercent: number) {
    super(localeKey, iconImage, (type) => modifierClasses.create("ExpBoosterModifier", type, boostPercent));
    this.boostPercent = boostPercent;
  }

  override getDescription(): string {
    return t(`${texts}ExpBoosterModifierType.description`, { boostPercent: this.boostPercent });
  }
}

/** Stands for every member of the party. */
const EVERYBODY = -1;

/**
 * Makes the same modifier as the candy for one critter, with EVERYBODY in place of the id. The
 * number of levels is not passed on; the description asks for it at each call.
 */
export class AllCritterLevelIncrementModifierType extends ModifierType {
  constructor(localeKey: string, iconImage: string) {
    super(localeKey, iconImage, (type) => modifierClasses.create("CritterLevelIncrementModifier", type, EVERYBODY));
  }

  override getDescription(): string {
    return t(`${texts}AllCritterLevelIncrementModifierType.description`, { levels: getCandyLevels() });
  }
}

export class AllCritterFullHpRestoreModifierType extends ModifierType {
  readonly descriptionKey: string;

  /**
   * Key and factory can be replaced so that a subclass may change the effect and the text
   * together. By default each member gets 100 percent of its HP back.
   */
  constructor(
    localeKey: string,
    iconImage: string,
    descriptionKey = `${texts}AllCritterFullHpRestoreModifierType`,
    newModifierFunc: MakeModifier = (type) =>
      modifierClasses.create("CritterHpRestoreModifier", type, EVERYBODY, { restorePercent: 100 }),
  ) {
    super(localeKey, iconImage, newModifierFunc);
    this.descriptionKey = descriptionKey;
  }

  override getDescription(): string {
    // The suffix is added here, so a key passed to the constructor must come without it.
    return t(`${this.descriptionKey}.description`);
  }
}

/**
 * Differs from its parent in the fainted flag and the text key; the description method is
 * inherited and finds the other text through that key.
 */
export class AllCritterFullReviveModifierType extends AllCritterFullHpRestoreModifierType {
  constructor(localeKey: string, iconImage: string) {
    super(localeKey, iconImage, `${texts}AllCritterFullReviveModifierType`, (type) =>
      modifierClasses.create("CritterHpRestoreModifier", type, EVERYBODY, { restorePercent: 100, fainted: true }),
    );
  }
}
