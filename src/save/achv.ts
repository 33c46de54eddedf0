import { AchvTier } from "../core/enums/save";
import { PlayerGender } from "../core/enums/settings";
import { globalScene } from "../core/global-scene";
import { genderContext } from "../core/text/gender";
import { t } from "../core/text/i18n";
import { groupDigits } from "../core/text/numbers";
import type { Modifier } from "../items/modifier";
import type { Challenge } from "../run/challenges/challenge";

type Condition = (args: unknown[]) => boolean;

/** The least score of each tier, the highest first. */
const TIERS: [score: number, tier: AchvTier][] = [
  [100, AchvTier.MASTER],
  [75, AchvTier.OUTLAW],
  [50, AchvTier.ULTRA],
  [25, AchvTier.GREAT],
];

/** Something that a player does once and is remembered for. */
export class Achv {
  /** Its key in the table, and in the save. */
  id = "";
  localizationKey = "";
  readonly iconImage: string;
  readonly score: number;
  readonly conditionFunc?: Condition;
  secret = false;
  hasParent = false;
  parentId?: string;

  constructor(iconImage: string, score: number, conditionFunc?: Condition) {
    this.iconImage = iconImage;
    this.score = score;
    this.conditionFunc = conditionFunc;
  }

  getName(gender = PlayerGender.UNSET): string {
    return t(`achv:${this.localizationKey}.name`, genderContext(gender));
  }

  getDescription(): string {
    return this.describe(this.localizationKey);
  }

  getIconImage(): string {
    return this.iconImage;
  }

  /** With a parent, which is the entry before it in the table, it is secret only until that one is unlocked. */
  setSecret(hasParent = false): this {
    this.secret = true;
    this.hasParent = hasParent;
    return this;
  }

  /** Whether the player may not even know what it asks for. */
  isHidden(unlocks: Record<string, number>): boolean {
    return this.secret && ![this.id, this.parentId].some((id) => id && Object.hasOwn(unlocks, id));
  }

  validate(args: unknown[] = []): boolean {
    return this.conditionFunc?.(args) ?? true;
  }

  getTier(): AchvTier {
    return TIERS.find(([score]) => this.score >= score)?.[1] ?? AchvTier.COMMON;
  }

  protected describe(key: string, values?: object): string {
    const gender = globalScene?.gameData?.gender || PlayerGender.MALE;
    return t(`achv:${key}.description`, { ...genderContext(gender), ...values });
  }
}

const reaches =
  (amount: number): Condition =>
  ([reached]) =>
    (reached as number) >= amount;

export class MoneyAchv extends Achv {
  readonly moneyAmount: number;

  constructor(moneyAmount: number, iconImage: string, score: number) {
    super(iconImage, score, () => globalScene.money >= moneyAmount);
    this.moneyAmount = moneyAmount;
  }

  override getDescription(): string {
    return this.describe("MoneyAchv", { moneyAmount: groupDigits(this.moneyAmount) });
  }
}

export class DamageAchv extends Achv {
  readonly damageAmount: number;

  constructor(damageAmount: number, iconImage: string, score: number) {
    super(iconImage, score, reaches(damageAmount));
    this.damageAmount = damageAmount;
  }

  override getDescription(): string {
    return this.describe("DamageAchv", { damageAmount: groupDigits(this.damageAmount) });
  }
}

export class HealAchv extends Achv {
  readonly healAmount: number;

  constructor(healAmount: number, iconImage: string, score: number) {
    super(iconImage, score, reaches(healAmount));
    this.healAmount = healAmount;
  }

  override getDescription(): string {
    return this.describe("HealAchv", { healAmount: groupDigits(this.healAmount), HP: t("critterInfo:Stat.HP") });
  }
}

export class LevelAchv extends Achv {
  readonly level: number;

  constructor(level: number, iconImage: string, score: number) {
    super(iconImage, score, reaches(level));
    this.level = level;
  }

  override getDescription(): string {
    return this.describe("LevelAchv", { level: this.level });
  }
}

export class ModifierAchv extends Achv {
  constructor(iconImage: string, score: number, isIt: (item: Modifier) => boolean) {
    super(iconImage, score, ([item]) => isIt(item as Modifier));
  }
}

const CHALLENGE_SCORE = 100;

/** Is asked once for each challenge of a won run. */
export class ChallengeAchv extends Achv {
  constructor(iconImage: string, isIt: (challenge: Challenge) => boolean) {
    super(iconImage, CHALLENGE_SCORE, ([challenge]) => isIt(challenge as Challenge));
  }
}

/** The victories with a single type share one description. */
export class MonoTypeAchv extends ChallengeAchv {
  override getDescription(): string {
    return this.describe("MonoType", { type: t(`critterInfo:Type.${this.localizationKey.replace("MONO_", "")}`) });
  }
}

/** The families that are checked together. */
const families = { MoneyAchv, DamageAchv, HealAchv, LevelAchv, ModifierAchv, ChallengeAchv };
export type AchvName = keyof typeof families;

export const isOfFamily = (achv: Achv, name: AchvName): boolean => achv instanceof families[name];
