import { ModifierPoolType, type ModifierTier } from "../core/enums/item";
import type { FormChangeItem } from "../core/enums/form-change-item";
import { globalScene } from "../core/global-scene";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";
import type { Modifier } from "./modifier";
import { getModifierPoolForType, type WeightedModifierType } from "./rolls/pool-registry";

export type ModifierTypeFactory = () => ModifierType;

/** What else the player has chosen for the creature, where the kind asks for it. */
export interface ItemChoice {
  /** One of its moves, or of those that it could remember. */
  moveIndex?: number;
  formItem?: FormChangeItem;
  partner?: Critter;
}

/** Makes the item in effect. Only kinds that are for the whole run do without a creature. */
export type MakeModifier = (type: ModifierType, critter: Critter, choice: ItemChoice) => Modifier | null;

/** The keys of the registry's factories; the registry fills it. */
export const idsOfFactories = new Map<ModifierTypeFactory, string>();

const { PLAYER, WILD, TRAINER } = ModifierPoolType;
/** Where a kind's tier is looked up; other pools answer for themselves. */
const SEARCH_ORDERS: Partial<Record<ModifierPoolType, ModifierPoolType[]>> = {
  [PLAYER]: [PLAYER, TRAINER, WILD],
  [WILD]: [WILD, PLAYER, TRAINER],
  [TRAINER]: [TRAINER, PLAYER, WILD],
};

export const areItemsSpared = (): boolean => !!globalScene.gameMode?.sparesHeldItems;

/** A kind of item: what it is called, how it looks, and how the item in effect is made. */
export class ModifierType {
  readonly localeKey: string;
  /** A frame of the atlas "items". */
  readonly iconImage: string;
  readonly newModifierFunc?: MakeModifier;
  /** Options of one group are not offered together. */
  readonly group?: string;
  readonly soundName: string;
  /** The kind's key in the registry; saves hold it. */
  id = "";
  tier?: ModifierTier;

  constructor(
    localeKey: string,
    iconImage: string,
    newModifierFunc?: MakeModifier,
    group?: string,
    soundName = "se/restore",
  ) {
    this.localeKey = localeKey;
    this.iconImage = iconImage;
    this.newModifierFunc = newModifierFunc;
    this.group = group;
    this.soundName = soundName;
  }

  get name(): string {
    return t(`${this.localeKey}.name`);
  }

  /** Where held items are spared, nothing is used up for good. There and in PT runs a few items have a text of their own. */
  getDescription(isSpared = areItemsSpared()): string {
    const uses = t(`modifierType:uses.${isSpared ? "eachWave" : "once"}`);
    const context = isSpared ? "inSquads" : globalScene.gameMode?.earnsPt ? "inPtRuns" : undefined;
    return t(`${this.localeKey}.description`, { uses, context });
  }

  setTier(tier: ModifierTier): void {
    this.tier = tier;
  }

  /** The tier at which a pool lists the kind, if it has none yet. */
  getOrInferTier(poolType = PLAYER): ModifierTier | undefined {
    for (const searched of SEARCH_ORDERS[poolType] ?? [poolType]) {
      this.tier ??= this.#findEntries(searched)[0]?.modifierType.tier;
    }
    return this.tier;
  }

  withIdFromFunc(factory: ModifierTypeFactory): this {
    this.id = idsOfFactories.get(factory) ?? "";
    return this;
  }

  /** The tier at which the party could get it now, or else the first at which it is listed. */
  withTierFromPool(poolType = PLAYER, party?: Critter[], rerollCount = 0): this {
    const entries = this.#findEntries(poolType);
    const isPossible = (entry: WeightedModifierType): boolean =>
      typeof entry.weight === "number" ? entry.weight > 0 : !!party && entry.getWeight(party, rerollCount) > 0;
    this.tier = (entries.find(isPossible) ?? entries[0])?.modifierType.tier ?? this.tier;
    return this;
  }

  #findEntries(poolType: ModifierPoolType): WeightedModifierType[] {
    return this.id
      ? getModifierPoolForType(poolType)
          .flat()
          .filter(({ modifierType }) => modifierType.id === this.id)
      : [];
  }

  newModifier(critter?: Critter, choice: ItemChoice = {}): Modifier | null {
    return this.newModifierFunc?.(this, critter!, choice) ?? null;
  }
}

type GenerateType = (party: Critter[], pregenArgs?: unknown[]) => ModifierType | null;

/** Turns itself into a kind that suits the party, or into the one that the arguments name. */
export class ModifierTypeGenerator extends ModifierType {
  readonly genTypeFunc: GenerateType;

  constructor(genTypeFunc: GenerateType) {
    super("", "");
    this.genTypeFunc = genTypeFunc;
  }

  generateType(party: Critter[], pregenArgs?: unknown[]): ModifierType | null {
    const type = this.genTypeFunc(party, pregenArgs);
    if (type) {
      type.id = this.id;
      type.tier = this.tier;
    }
    return type;
  }
}
