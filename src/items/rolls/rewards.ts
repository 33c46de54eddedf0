import { ask } from "../../battle/moments";
import { ModifierPoolType, type ModifierTier } from "../../core/enums/item";
import { Overrides } from "../../core/overrides";
import type { Critter } from "../../field/critter";
import { type ModifierType, ModifierTypeGenerator, type ModifierTypeFactory } from "../modifier-type";
import { getModifierType, getModifierTypeFuncById, modifierTypes, type ModifierTypeId } from "../modifier-types";
import { getNewModifierTypeOption, ModifierTypeOption } from "./pools";

/** What shapes an offer of rewards beside chance. */
export interface CustomModifierSettings {
  guaranteedModifierTypeOptions?: RewardOptions;
  guaranteedModifierTypeFuncs?: ModifierTypeFactory[];
  guaranteedModifierTiers?: ModifierTier[];
  /** Fills the offer up to the usual number of options. */
  fillRemaining?: boolean;
  /** For the guaranteed tiers; they may rise unless this is false. */
  allowLuckUpgrades?: boolean;
  /** Below 0 there are no rerolls. */
  rerollMultiplier?: number;
}

/** An offer may hold an empty place, where no item could be drawn. */
export type RewardOptions = (ModifierTypeOption | null)[];

/** Draws again, at the same tier, as long as the item is too like one that is offered already. */
function getModifierTypeOptionWithRetry(
  existingOptions: RewardOptions,
  retryCount: number,
  party: Critter[],
  tier?: ModifierTier,
  allowLuckUpgrades = true,
): ModifierTypeOption | null {
  let candidate = getNewModifierTypeOption(party, ModifierPoolType.PLAYER, tier, { allowLuckUpgrades });
  for (let attempt = 1; attempt < retryCount && candidate && isOffered(candidate.type, existingOptions); attempt++) {
    const { type, upgradeCount } = candidate;
    candidate = getNewModifierTypeOption(party, ModifierPoolType.PLAYER, type.tier, { upgradeCount });
  }
  return candidate;
}

/** Kinds without a group are all of one group. */
function isOffered(type: ModifierType, options: RewardOptions): boolean {
  return options.some((option) => option && (option.type.name === type.name || option.type.group === type.group));
}

/** The rewards of one battle. `modifierTiers` are those that the player has locked. */
export function getPlayerModifierTypeOptions(
  count: number,
  party: Critter[],
  modifierTiers?: ModifierTier[],
  customModifierSettings?: CustomModifierSettings,
): RewardOptions {
  const retryCount = Math.min(count * 5, 50);
  const options: RewardOptions = [];
  const draw = (tier?: ModifierTier, allowLuckUpgrades?: boolean): void => {
    options.push(getModifierTypeOptionWithRetry(options, retryCount, party, tier, allowLuckUpgrades));
  };

  if (customModifierSettings) {
    const settings = customModifierSettings;
    options.push(...(settings.guaranteedModifierTypeOptions ?? []));
    for (const factory of settings.guaranteedModifierTypeFuncs ?? []) {
      const type = makeReward(factory, party);
      if (type) {
        options.push(new ModifierTypeOption(type, 0));
      }
    }
    for (const tier of settings.guaranteedModifierTiers ?? []) {
      draw(tier, settings.allowLuckUpgrades);
    }
  }
  if (!customModifierSettings || customModifierSettings.fillRemaining) {
    while (options.length < count) {
      draw(customModifierSettings ? undefined : modifierTiers?.[options.length]);
    }
  }
  overridePlayerModifierTypeOptions(options, party);
  return options;
}

/** A kind with its id and the tier at which the party could get it; generators may have none for the party. */
function makeReward(factory: ModifierTypeFactory, party: Critter[], pregenArgs?: unknown[]): ModifierType | null {
  const type = getModifierType(factory).withTierFromPool(ModifierPoolType.PLAYER, party);
  return type instanceof ModifierTypeGenerator ? type.generateType(party, pregenArgs) : type;
}

/** Puts the items that a developer asks for in the place of the first ones. */
export function overridePlayerModifierTypeOptions(options: RewardOptions, party: Critter[]): void {
  for (const [i, { name, type: pregenArg }] of Overrides.ITEM_REWARD_OVERRIDE.slice(0, options.length).entries()) {
    const factory = getModifierTypeFuncById(name);
    const type = factory && makeReward(factory, party, pregenArg == null ? undefined : [pregenArg]);
    if (type) {
      options[i] = new ModifierTypeOption(type, options[i]?.upgradeCount ?? 0);
    }
  }
}

/** A ware, and what it costs in parts of the base. */
type ShopRow = [id: ModifierTypeId, value: number][];

/** Each row joins the shop thirty waves after the one before. */
const SHOP_ROWS: ShopRow[] = [
  [
    ["POTION", 0.2],
    ["ETHER", 0.4],
    ["REVIVE", 2],
    ["MEMORY_MUSHROOM", 3],
    ["DNA_SPLICERS", 8],
    ["LOCK_CAPSULE", 1],
  ],
  [
    ["SUPER_POTION", 0.45],
    ["FULL_HEAL", 1],
  ],
  [
    ["ELIXIR", 1],
    ["MAX_ETHER", 1],
  ],
  [
    ["HYPER_POTION", 0.8],
    ["MAX_REVIVE", 2.75],
    ["SMART_FORM_CHANGE_ITEM", 7.5],
  ],
  [
    ["MAX_POTION", 1.5],
    ["MAX_ELIXIR", 2.5],
  ],
  [["FULL_RESTORE", 2.25]],
  [["SACRED_ASH", 10]],
];

/** What the shop sells after a wave; every tenth is without one. */
export function getPlayerShopModifierTypeOptionsForWave(waveIndex: number, baseCost: number): ModifierTypeOption[] {
  if (waveIndex % 10 === 0) {
    return [];
  }
  return SHOP_ROWS.slice(0, Math.ceil(Math.max(waveIndex + 10, 0) / 30))
    .flat()
    .map(([id, value]) => {
      const cost = ask("wareValue", { id }, value) * baseCost;
      return new ModifierTypeOption(getModifierType(modifierTypes[id]), 0, cost);
    })
    .filter(({ type }) => !ask("isWithheld", { type }));
}
