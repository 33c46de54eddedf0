import { ask } from "../../battle/moments";
import { ModifierPoolType, ModifierTier } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import type { Critter } from "../../field/critter";
import type { CritterHeldItemModifier } from "../held-item";
import { CritterHeldItemModifierType } from "../kinds/bases";
import { FormChangeItemModifierType } from "../kinds/forms";
import { getLuckUpgradeOdds, getPartyLuckValue } from "./luck";
import type { PersistentModifier } from "../modifier";
import { type ModifierType, ModifierTypeGenerator } from "../modifier-type";
import { getModifierType, modifierTypes } from "../modifier-types";
import { getModifierPoolForType, type WeightedModifierType } from "./pool-registry";

/** One offered item. */
export class ModifierTypeOption {
  type: ModifierType;
  /** How many tiers luck has added. */
  upgradeCount: number;
  /** 0 for rewards. */
  cost: number;

  constructor(type: ModifierType, upgradeCount: number, cost = 0) {
    this.type = type;
    this.upgradeCount = upgradeCount;
    this.cost = Math.min(Math.round(cost), Number.MAX_SAFE_INTEGER);
  }
}

/** Of each tier the running total of the weights, and the place of the entry that it ends. */
type Thresholds = Map<number, number>[];

const thresholds = new Map<ModifierPoolType, Thresholds>();

/** Wild creatures and those of trainers share a table: only one kind is met at a time. */
const tableOf = (poolType: ModifierPoolType): ModifierPoolType =>
  poolType === ModifierPoolType.TRAINER ? ModifierPoolType.WILD : poolType;

export function getThresholds(poolType: ModifierPoolType): Thresholds {
  return thresholds.get(tableOf(poolType)) ?? [];
}

/** Weighs a pool for whoever will draw from it. Every draw goes by the latest weighing. */
export function regenerateModifierPoolThresholds(party: Critter[], poolType: ModifierPoolType, rerollCount = 0): void {
  const weighTier = (entries: WeightedModifierType[]): Map<number, number> => {
    const ends = new Map<number, number>();
    let total = 0;
    for (const [index, entry] of entries.entries()) {
      const { modifierType: type } = entry;
      const isOffered = !ask("isWithheld", { type }) && hasRoomFor(type, party, poolType);
      const weight = isOffered ? entry.getWeight(party, rerollCount) : 0;
      if (weight > 0) {
        total += weight;
        ends.set(total, index);
      }
    }
    return ends;
  };
  thresholds.set(tableOf(poolType), getModifierPoolForType(poolType).map(weighTier));
}

/** Held items always find another holder; of all others the side may have as many as it can use. */
function hasRoomFor(type: ModifierType, party: Critter[], poolType: ModifierPoolType): boolean {
  const isPlayer = poolType === ModifierPoolType.PLAYER;
  const owned = globalScene.findModifiers((modifier) => modifier.type.id === type.id, isPlayer);
  // Whether or not the answer hangs on it: the draws of a run count.
  const drawn = type instanceof ModifierTypeGenerator ? type.generateType(party) : type;
  return (
    owned.length === 0 ||
    drawn instanceof CritterHeldItemModifierType ||
    drawn instanceof FormChangeItemModifierType ||
    owned.some((modifier) => modifier.getStackCount() < modifier.getMaxStackCount(true))
  );
}

/** The ball of a tier. */
export function getDefaultModifierTypeForTier(tier = ModifierTier.COMMON): ModifierType {
  return getModifierPoolForType(ModifierPoolType.PLAYER)[tier]![0]!.modifierType;
}

/** Each tier is drawn above its limit, the highest at 0. */
function drawTier(range: number, limits: number[]): ModifierTier {
  const draw = randSeedInt(range);
  const tier = limits.findIndex((limit) => draw > limit);
  return tier === -1 ? ModifierTier.MASTER : tier;
}

/** How often in a row the party is lucky. */
function drawUpgrades(party: Critter[], most = Infinity): number {
  const odds = getLuckUpgradeOdds(getPartyLuckValue(party));
  let count = 0;
  while (count < most && randSeedInt(odds) < 4) {
    count++;
  }
  return count;
}

interface OptionRoll {
  upgradeCount?: number;
  retryCount?: number;
  allowLuckUpgrades?: boolean;
}

/**
 * Draws an item, of a tier if one is given. Luck raises the player's tiers, unless the number of raises is given too.
 * `retryCount` counts the generators in a row that had nothing for the party.
 */
export function getNewModifierTypeOption(
  party: Critter[],
  poolType: ModifierPoolType,
  tier?: ModifierTier,
  { upgradeCount, retryCount = 0, allowLuckUpgrades = true }: OptionRoll = {},
): ModifierTypeOption | null {
  const isLucky = poolType === ModifierPoolType.PLAYER && allowLuckUpgrades;
  let drawnTier = tier;
  let upgrades = upgradeCount ?? 0;
  let retries = retryCount;
  if (drawnTier === undefined) {
    drawnTier = drawTier(1024, [255, 60, 12, 0]);
    if (isLucky && drawnTier < ModifierTier.MASTER) {
      upgrades += drawUpgrades(party);
    }
    const excess = Math.max(drawnTier + upgrades - ModifierTier.MASTER, 0);
    drawnTier = Math.min(drawnTier + upgrades, ModifierTier.MASTER);
    upgrades = Math.max(upgrades - excess, 0);
  } else if (upgradeCount === undefined && poolType === ModifierPoolType.PLAYER) {
    if (isLucky && drawnTier < ModifierTier.MASTER) {
      upgrades = drawUpgrades(party, ModifierTier.MASTER - drawnTier);
    }
    drawnTier += upgrades;
  } else if (retries === 10 && drawnTier > ModifierTier.COMMON) {
    drawnTier--;
    upgrades = Math.max(upgrades - 1, 0);
    retries = 0;
  }

  const entry = drawEntry(poolType, drawnTier);
  if (!entry) {
    return null;
  }
  const { modifierType } = entry;
  const type = modifierType instanceof ModifierTypeGenerator ? modifierType.generateType(party) : modifierType;
  return type
    ? new ModifierTypeOption(type, upgrades)
    : getNewModifierTypeOption(party, poolType, drawnTier, { upgradeCount: upgrades, retryCount: retries + 1 });
}

function drawEntry(poolType: ModifierPoolType, tier: ModifierTier): WeightedModifierType | undefined {
  const ends = [...(getThresholds(poolType)[tier] ?? [])];
  if (ends.length === 0) {
    return undefined;
  }
  const draw = randSeedInt(ends.at(-1)![0]);
  const index = ends.find(([end]) => end > draw)![1];
  return getModifierPoolForType(poolType)[tier]![index];
}

/** What an enemy holds. The same wave gives the strongest enemies one item more. */
export function getEnemyModifierTypesForWave(
  waveIndex: number,
  count: number,
  party: Critter[],
  poolType: ModifierPoolType,
  upgradeChance = 0,
): ModifierType[] {
  const types = Array.from({ length: count }, () => {
    const upgrades = upgradeChance && randSeedInt(upgradeChance) === 0 ? 1 : 0;
    return getNewModifierTypeOption(party, poolType, undefined, { upgradeCount: upgrades })?.type ?? [];
  }).flat();
  return waveIndex % 1000 === 0 ? [...types, getModifierType(modifierTypes.MINI_BLACK_HOLE)] : types;
}

/** How much of a buff the enemies get at once, by tier. */
const BUFF_STACKS: Partial<Record<ModifierTier, number>> = { [ModifierTier.GREAT]: 3, [ModifierTier.ULTRA]: 5 };

/** One of the buffs that the enemies of an endless run gather; a full one is drawn anew. */
export function getEnemyBuffModifierForWave(
  tier: ModifierTier,
  enemyModifiers: PersistentModifier[],
): PersistentModifier {
  const stackCount = BUFF_STACKS[tier] ?? 1;
  const draw = (): ModifierType => getNewModifierTypeOption([], ModifierPoolType.ENEMY_BUFF, tier)!.type;
  const isFull = (type: ModifierType, attempt: number): boolean =>
    enemyModifiers.some(
      (modifier) =>
        modifier.type.id === type.id &&
        modifier.getMaxStackCount() < modifier.stackCount + (attempt < 10 ? stackCount : 1),
    );
  let type = draw();
  for (let attempt = 1; attempt < 50 && isFull(type, attempt); attempt++) {
    type = draw();
  }
  const buff = type.newModifier() as PersistentModifier;
  buff.stackCount = stackCount;
  return buff;
}

/** Six items for each member of a daily run's party. */
export function getDailyRunStarterModifiers(party: Critter[]): CritterHeldItemModifier[] {
  return party.flatMap((critter) =>
    Array.from({ length: 6 }, () => {
      const tier = drawTier(64, [25, 12, 4, 0]);
      if (critter.species.forms.length > 1) {
        // Spent for nothing, but everybody's daily run must draw alike.
        randSeedInt(10);
      }
      const option = getNewModifierTypeOption(party, ModifierPoolType.DAILY_STARTER, tier);
      return (option?.type.newModifier(critter) as CritterHeldItemModifier | undefined) ?? [];
    }).flat(),
  );
}
