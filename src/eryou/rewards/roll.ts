import { CritterType } from "../../core/enums/creature";
import { EryouDungeonKind, RevelationRarity } from "../../core/enums/eryou";
import type { ModifierTier } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import type { EryouSession } from "../../run/eryou-run";
import { abyssConfigAt, rollAbyssRepeatStones } from "../abyss/floors";
import { refreshAbyssWeeklyFirstClear } from "../abyss/progress";
import * as tables from "../dungeons/reward-tables";
import { atDifficulty } from "../dungeons/waves";
import { randIntRange } from "../random";
import { REVELATION_SET_SLOTS, type RevelationCard } from "../revelations/card";
import {
  pickOne,
  pickTier,
  rollRevelationCard,
  rollRevelationSpaceKind,
  rollSpaceRevelationCard,
  rollSpecialRevelationCard,
} from "../revelations/rolls";
import { REVELATION_ATTR_GROUPS, REVELATION_SPECIAL_SETS, revelationAttrGroupOf } from "../revelations/sets";
import { nextRevelationUid } from "../revelations/warehouse";
import { type EryouHeldTierKey, eryouHeldTierKeys, eryouHeldTiers, heldItemPoolForTier } from "./held-pools";
import * as lines from "./items";
import type { EryouRewardItem } from "./items";

/** What a cleared run pays. Nothing here follows the run's seed, not even on the weekly floors. */
export function rollEryouRewards(session: EryouSession): EryouRewardItem[] {
  const items = session.kind === "abyss" ? rollStones(session.level) : rollDungeon(session);
  return items.filter(({ count }) => count > 0);
}

function rollStones(floor: number): EryouRewardItem[] {
  const data = globalScene.gameData.getEryouData();
  refreshAbyssWeeklyFirstClear(data);
  const firstClearStones = abyssConfigAt(floor)?.firstClearStones ?? 0;
  return [lines.stoneLine(data.abyssFirstClear[floor] ? rollAbyssRepeatStones(floor) : firstClearStones)];
}

function rollDungeon({ dungeonType, level, attribute }: EryouSession): EryouRewardItem[] {
  switch (dungeonType) {
    case EryouDungeonKind.MATERIAL:
      return rollMaterials(atDifficulty(tables.materialDungeonRewards, level), attribute ?? CritterType.NORMAL);
    case EryouDungeonKind.EXP: {
      const { candy, goldCandy } = atDifficulty(tables.expDungeonRewards, level);
      return [lines.candyLine(candy), lines.goldCandyLine(goldCandy)];
    }
    case EryouDungeonKind.PT: {
      const stray = (2 * Math.random() - 1) * tables.ptDungeonRewardSpread;
      return [lines.ptLine(Math.round(atDifficulty(tables.ptDungeonRewards, level) * (1 + stray)))];
    }
    case EryouDungeonKind.HELD_ITEM: {
      const items: EryouRewardItem[] = [];
      const row = atDifficulty(tables.heldItemDungeonRewards, level);
      eryouHeldTierKeys.forEach((key) => rollEryouHeldTier(key, row, items));
      return items;
    }
    case EryouDungeonKind.REVELATION: {
      const group = REVELATION_ATTR_GROUPS[revelationAttrGroupOf(attribute!)] ?? REVELATION_ATTR_GROUPS[0]!;
      return rollCards(dungeonType, level, (rarity, uid) =>
        rollRevelationCard(pickOne(REVELATION_SET_SLOTS)!, rarity, uid, pickOne(group)!),
      );
    }
    case EryouDungeonKind.REVELATION_SPACE:
      return rollCards(dungeonType, level, (rarity, uid) =>
        rollSpaceRevelationCard(rollRevelationSpaceKind(), rarity, uid),
      );
    case EryouDungeonKind.REVELATION_SPECIAL:
      return rollCards(dungeonType, level, (rarity, uid) =>
        rollSpecialRevelationCard(pickOne(REVELATION_SPECIAL_SETS)!, rarity, uid),
      );
    default:
      return [];
  }
}

function rollMaterials({ materials, genes }: tables.MaterialRewards, type: CritterType): EryouRewardItem[] {
  const dropped = materials.flatMap((drop, rarity) =>
    drop && Math.random() < (drop.chance ?? 1) ? lines.materialLine(type, rarity, randIntRange(...drop.range)) : [],
  );
  return [...dropped, lines.geneLine(type, randIntRange(...genes))];
}

/** A key that stands for two tiers has its draws in each. */
export function rollEryouHeldTier(key: EryouHeldTierKey, row: tables.HeldItemRewards, items: EryouRewardItem[]): void {
  eryouHeldTiers[key].forEach((tier) => rollHeldItems(tier, ...row[key], items));
}

/** An item that `items` has already adds to its line. */
export function rollHeldItems(tier: ModifierTier, draws: number, chance: number, items: EryouRewardItem[]): void {
  for (let draw = 0; draw < draws; draw++) {
    const entry = Math.random() < chance ? pickOne(heldItemPoolForTier([tier])) : undefined;
    const line = items.find((item) => item.kind === "heldItem" && item.itemId === entry?.id);
    if (line) {
      line.count++;
    } else if (entry) {
      items.push(lines.heldItemLine(entry));
    }
  }
}

function rollCards(
  kind: keyof typeof tables.revelationRewardTables,
  level: number,
  rollCard: (rarity: RevelationRarity, uid: number) => RevelationCard,
): EryouRewardItem[] {
  const { count, weights } = atDifficulty(tables.revelationRewardTables[kind], level);
  const firstUid = nextRevelationUid(globalScene.gameData.getEryouData());
  return Array.from({ length: randIntRange(...count) }, (_, i) =>
    lines.revelationLine(rollCard(rollRevelationRarity(weights), firstUid + i)),
  );
}

export function rollRevelationRarity(weights: readonly number[]): RevelationRarity {
  return weights.some((weight) => weight > 0) ? pickTier(weights) : RevelationRarity.WHITE;
}
