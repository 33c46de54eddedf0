/*
 * Defines the kinds of items that a single critter holds. Each class gives its base constructor a
 * locale key, an icon and a factory, and the factory makes the matching modifier for the id of the
 * critter it receives. The factories work with the constructor's parameters, while the fields set
 * after super() serve names, descriptions and getPregenArgs. Names and descriptions that depend on
 * a value are put together when they are read, so they follow the scene and the chosen texts of
 * that moment.
 */
import { ask } from "../../battle/moments";
import { type CritterType, Stat } from "../../core/enums/creature";
import { AttackTypeBoosterItem, BerryType } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { getStatKey, type PermanentStat } from "../../core/rules/stats";
import { getTypeName } from "../../core/rules/type-chart";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { PlayerCritter } from "../../field/player-critter";
import { getBerryEffectDescription, getBerryName } from "../berries";
import { modifierClasses } from "../modifier";
import { areItemsSpared } from "../modifier-type";
import { speciesBoosters, type SpeciesBoosterKey } from "../species/species-boosters";
import { CritterHeldItemModifierType, noEffectText } from "./bases";

const texts = "modifierType:ModifierType.";

export class TalentReleaseModifierType extends CritterHeldItemModifierType {
  constructor(localeKey: string, iconImage: string) {
    super(
      localeKey,
      iconImage,
      (type, critter) => modifierClasses.create("TalentReleaseModifier", type, critter.id),
      "jihuo",
    );
  }

  /** What it would awaken in the party, where that is known. Two lines fit into the window. */
  override getDescription(): string {
    // A critter without a known talent gives a falsy answer, which becomes an empty array that
    // flatMap drops.
    const talents = globalScene.getPlayerParty().flatMap((critter) => ask("hiddenTalent", { critter }) || []);
    // The Set removes duplicates before the cut, so two critters with the same talent take up one
    // line: answers A, A, B, C give A and B. With no answers the joined text is empty, and the
    // base class's description is used.
    return [...new Set(talents)].slice(0, 2).join("\n") || super.getDescription();
  }

  /**
   * Only an answer of undefined leads to the ineligible text. Any other answer, even an empty one
   * that getDescription leaves out, goes on to the base class, which can still refuse for its own
   * reasons. The generic no-effect text is passed along as the default value.
   */
  protected override refuse(critter: PlayerCritter): string | null {
    return ask("hiddenTalent", { critter }) !== undefined
      ? super.refuse(critter)
      : t(`${texts}JIHUO.extra.ineligible`, {
          critterName: getCritterNameWithAffix(critter),
          defaultValue: noEffectText(),
        });
  }
}

/**
 * One class covers all berries; the berry type decides icon, name, description and the modifier's
 * last argument.
 */
export class BerryModifierType extends CritterHeldItemModifierType {
  readonly berryType: BerryType;

  /**
   * The icon comes from the lower-cased name of the enum member, so a member ABC would need an
   * icon abc_berry, and renaming a member changes the icon that is looked for. The factory uses
   * the parameter because this cannot be touched until super() has returned.
   */
  constructor(berryType: BerryType) {
    super(
      "",
      `${BerryType[berryType].toLowerCase()}_berry`,
      (type, critter) => modifierClasses.create("BerryModifier", type, critter.id, berryType),
      "berry",
    );
    this.berryType = berryType;
  }

  override get name(): string {
    return getBerryName(this.berryType);
  }

  override getDescription(): string {
    return getBerryEffectDescription(this.berryType);
  }

  /**
   * Holds what the constructor took, in the same order, so an equal type can be built from it.
   */
  getPregenArgs(): unknown[] {
    return [this.berryType];
  }
}

/** Only for types that have such an item. */
export class AttackTypeBoosterModifierType extends CritterHeldItemModifierType {
  readonly moveType: CritterType;
  readonly boostPercent: number;

  /**
   * Looks up the item with the move type's own value, so the entries of AttackTypeBoosterItem have
   * to line up with those of CritterType. For a type without an entry the lookup gives undefined
   * and toLowerCase throws here, before any object exists.
   */
  constructor(moveType: CritterType, boostPercent: number) {
    super("", AttackTypeBoosterItem[moveType]!.toLowerCase(), (type, critter) =>
      modifierClasses.create("AttackTypeBoosterModifier", type, critter.id, moveType, boostPercent),
    );
    this.moveType = moveType;
    this.boostPercent = boostPercent;
  }

  /**
   * Uses the same lower-cased entry as the icon, so name and icon change together.
   */
  override get name(): string {
    return t(`modifierType:AttackTypeBoosterItem.${AttackTypeBoosterItem[this.moveType]!.toLowerCase()}`);
  }

  override getDescription(): string {
    const moveType = getTypeName(this.moveType);
    return t(`${texts}AttackTypeBoosterModifierType.description`, { moveType });
  }

  /**
   * Holds the move type alone; the boost percentage has to be known from elsewhere when a type is
   * built from this list.
   */
  getPregenArgs(): unknown[] {
    return [this.moveType];
  }
}

/**
 * The key is the only state kept here. What the item does is read from the species booster table.
 */
export class SpeciesStatBoosterModifierType extends CritterHeldItemModifierType {
  readonly key: SpeciesBoosterKey;

  /**
   * The table entry is read once, when the type is made, and its stats, multiplier and species go
   * to every modifier that this type creates. The key itself ends the locale key and, in lower
   * case, names the icon, so a new table entry needs a text and an icon to match.
   */
  constructor(key: SpeciesBoosterKey) {
    const { stats, multiplier, species } = speciesBoosters[key];
    super(`modifierType:SpeciesBoosterItem.${key}`, key.toLowerCase(), (type, critter) =>
      modifierClasses.create("SpeciesStatBoosterModifier", type, critter.id, stats, multiplier, species),
    );
    this.key = key;
  }

  getPregenArgs(): unknown[] {
    return [this.key];
  }
}

/**
 * Each value serves twice, as the item's icon and as the last part of its name key. The Record
 * type makes the compiler ask for an entry for every permanent stat.
 */
export const vitamins: Record<PermanentStat, string> = {
  [Stat.HP]: "hp_up",
  [Stat.ATK]: "protein",
  [Stat.DEF]: "iron",
  [Stat.SPATK]: "calcium",
  [Stat.SPDEF]: "zinc",
  [Stat.SPD]: "carbos",
};

export class BaseStatBoosterModifierType extends CritterHeldItemModifierType {
  readonly stat: PermanentStat;
  readonly key: string;

  /**
   * For Stat.ATK the icon is "protein" and the name is later read from
   * modifierType:BaseStatBoosterItem.protein.
   */
  constructor(stat: PermanentStat) {
    super("", vitamins[stat], (type, critter) => modifierClasses.create("BaseStatModifier", type, critter.id, stat));
    this.stat = stat;
    this.key = vitamins[stat];
  }

  override get name(): string {
    return t(`modifierType:BaseStatBoosterItem.${this.key}`);
  }

  /**
   * The default is worked out anew at each call, so the text follows the current rules unless the
   * caller states which case it wants. Otherwise the context stays undefined and the plain
   * description is asked for.
   */
  override getDescription(isSpared = areItemsSpared()): string {
    const context = isSpared ? "inSquads" : undefined;
    return t(`${texts}BaseStatBoosterModifierType.description`, { stat: t(getStatKey(this.stat)), context });
  }

  getPregenArgs(): unknown[] {
    return [this.stat];
  }
}

export class CritterBaseStatTotalModifierType extends CritterHeldItemModifierType {
  readonly statModifier: number;

  /**
   * Raising and lowering variants share one name and one icon; only the description tells them
   * apart.
   */
  constructor(statModifier: number) {
    super(`${texts}MYSTERY_ENCOUNTER_FENNOCK_JUICE`, "berry_juice", (type, critter) =>
      modifierClasses.create("CritterBaseStatTotalModifier", type, critter.id, statModifier),
    );
    this.statModifier = statModifier;
  }

  override getDescription(): string {
    const key = `${texts}CritterBaseStatTotalModifierType`;
    // The sign is turned into words and the number is shown without it: -15 gives "decrease",
    // "cursed" and 15. Zero counts as an increase.
    const [change, verdict] = this.statModifier >= 0 ? ["increase", "blessed"] : ["decrease", "cursed"];
    return t(`${key}.description`, {
      increaseDecrease: t(`${key}.extra.${change}`),
      blessCurse: t(`${key}.extra.${verdict}`),
      statValue: Math.abs(this.statModifier),
    });
  }

  getPregenArgs(): unknown[] {
    return [this.statModifier];
  }
}

/**
 * Changes a chosen list of stats by one flat amount, whereas the type above has no list and passes
 * only the amount.
 */
export class CritterBaseStatFlatModifierType extends CritterHeldItemModifierType {
  readonly statModifier: number;
  readonly stats: Stat[];

  constructor(statModifier: number, stats: Stat[]) {
    super(`${texts}MYSTERY_ENCOUNTER_OLD_GATEAU`, "old_gateau", (type, critter) =>
      modifierClasses.create("CritterBaseStatFlatModifier", type, critter.id, statModifier, stats),
    );
    this.statModifier = statModifier;
    // The array is kept as it is, not copied. The factory and getPregenArgs hand out the same one,
    // so a change made to it in place would reach all of them.
    this.stats = stats;
  }

  /**
   * Stat names are joined with a slash in the order of the list, and the amount appears without
   * its sign.
   */
  override getDescription(): string {
    return t(`${texts}CritterBaseStatFlatModifierType.description`, {
      stats: this.stats.map((stat) => t(getStatKey(stat))).join("/"),
      statValue: Math.abs(this.statModifier),
    });
  }

  getPregenArgs(): unknown[] {
    return [this.statModifier, this.stats];
  }
}

export class CritterExpBoosterModifierType extends CritterHeldItemModifierType {
  readonly boostPercent: number;

  /**
   * The percentage goes both to the modifier, through the factory, and to the description, through
   * the field.
   */
  constructor(localeKey: string, iconImage: string, boostPercent: number) {
    super(localeKey, iconImage, (type, critter) =>
      modifierClasses.create("CritterExpBoosterModifier", type, critter.id, boostPercent),
    );
    this.boostPercent = boostPercent;
  }

  override getDescription(): string {
    return t(`${texts}CritterExpBoosterModifierType.description`, { boostPercent: this.boostPercent });
  }
}

export class CritterFriendshipBoosterModifierType extends CritterHeldItemModifierType {
  constructor(localeKey: string, iconImage: string) {
    super(localeKey, iconImage, (type, critter) =>
      modifierClasses.create("CritterFriendshipBoosterModifier", type, critter.id),
    );
  }

  override getDescription(): string {
    return t(`${texts}CritterFriendshipBoosterModifierType.description`);
  }
}

export class CritterMoveAccuracyBoosterModifierType extends CritterHeldItemModifierType {
  readonly amount: number;

  /**
   * The amount is the same number in the modifier and in the text. Group and sound are optional
   * and go on to the base class as undefined when left out.
   */
  constructor(localeKey: string, iconImage: string, amount: number, group?: string, soundName?: string) {
    super(
      localeKey,
      iconImage,
      (type, critter) => modifierClasses.create("CritterMoveAccuracyBoosterModifier", type, critter.id, amount),
      group,
      soundName,
    );
    this.amount = amount;
  }

  override getDescription(): string {
    return t(`${texts}CritterMoveAccuracyBoosterModifierType.description`, { accuracyAmount: this.amount });
  }
}

export class CritterMultiHitModifierType extends CritterHeldItemModifierType {
  constructor(localeKey: string, iconImage: string) {
    super(localeKey, iconImage, (type, critter) => modifierClasses.create("CritterMultiHitModifier", type, critter.id));
  }

  override getDescription(): string {
    return t(`${texts}CritterMultiHitModifierType.description`);
  }
}

/** Where items are spared, the player's thieves gain nothing. */
const theftKey = (isSpared: boolean): string => (isSpared ? "inSquads" : "description");

/**
 * The chance is fixed per type, so items of different strength are separate instances of this
 * class.
 */
export class ContactHeldItemTransferChanceModifierType extends CritterHeldItemModifierType {
  readonly chancePercent: number;

  constructor(localeKey: string, iconImage: string, chancePercent: number, group?: string, soundName?: string) {
    super(
      localeKey,
      iconImage,
      (type, critter) =>
        modifierClasses.create("ContactHeldItemTransferChanceModifier", type, critter.id, chancePercent),
      group,
      soundName,
    );
    this.chancePercent = chancePercent;
  }

  /**
   * Unlike the vitamins, which pass a context, this switches to another key altogether. The chance
   * is handed over in both cases, whether or not the chosen text shows it.
   */
  override getDescription(isSpared = areItemsSpared()): string {
    const { chancePercent } = this;
    return t(`${texts}ContactHeldItemTransferChanceModifierType.${theftKey(isSpared)}`, { chancePercent });
  }
}

export class TurnHeldItemTransferModifierType extends CritterHeldItemModifierType {
  constructor(localeKey: string, iconImage: string, group?: string, soundName?: string) {
    super(
      localeKey,
      iconImage,
      (type, critter) => modifierClasses.create("TurnHeldItemTransferModifier", type, critter.id),
      group,
      soundName,
    );
  }

  /**
   * Takes the same switch as the contact item above, but there is no chance to fill in.
   */
  override getDescription(isSpared = areItemsSpared()): string {
    return t(`${texts}TurnHeldItemTransferModifierType.${theftKey(isSpared)}`);
  }
}

/**
 * Takes no parameters, since its texts, icon and modifier are fixed; all instances are alike.
 */
export class BlackSludgeModifierType extends CritterHeldItemModifierType {
  constructor() {
    super(`${texts}BLACK_SLUDGE`, "black_sludge", (type, critter) =>
      modifierClasses.create("BlackSludgeModifier", type, critter.id),
    );
  }
}
