import { EryouDungeonKind, type EryouMaterialRarity, type RevelationRarity } from "../../../core/enums/eryou";
import { wholeWithin } from "../../../core/records/stored-values";
import { t } from "../../../core/text/i18n";
import { groupDigits, writePercent } from "../../../core/text/numbers";
import {
  ABYSS_BUFF_KINDS,
  abyssAttackBuffMultiplier,
  abyssBuffLabel,
  abyssDefenseBuffDefMultiplier,
  abyssDefenseBuffHpMultiplier,
} from "../../abyss/buffs";
import {
  type AbyssFloorConfig,
  abyssFloorTable,
  abyssRepeatStoneTable,
  abyssWaveCount,
  isWeeklyFixedAbyss,
} from "../../abyss/floors";
import { abyssEntryUnlocked, abyssUnlockedLevel } from "../../abyss/progress";
import {
  type CountRange,
  expDungeonRewards,
  heldItemDungeonRewards,
  materialDungeonRewards,
  ptDungeonRewards,
  ptDungeonRewardSpread,
  revelationRewardTables,
} from "../../dungeons/reward-tables";
import { atDifficulty, dungeonWaveCount, dungeonWaveTable, getDungeonEnemyHpMult } from "../../dungeons/waves";
import { revelationRarityName } from "../../revelations/names";
import { eryouHeldTierKeys } from "../../rewards/held-pools";
import { materialRarityName } from "../../roster/materials";
import type { EryouData } from "../../save/eryou-data";
import { abyssFloorCount } from "../../save/session";
import { levelText } from "../../../core/text/labelled";

// What the lobby tells of a run before it begins, from the tables that the run itself reads.

export interface DungeonRewardPreviewRow {
  label: string;
  amount: string;
  chance?: string;
  /** From 0 to 3, for the label's colour. */
  grade?: number;
}

export interface DungeonEnemyInfo {
  waves: { index: number; levels: number[] }[];
  bst: [min: number, max: number];
  stages: string;
  restricted: boolean;
  waveCount: number;
  hpMult: number;
}

export interface AbyssLevelInfo extends Pick<AbyssFloorConfig, "firstClearStones" | "levelRange" | "minBst"> {
  level: number;
  unlocked: boolean;
  firstClearClaimed: boolean;
  repeatText: string;
  buffText: string;
  mechanismText: string;
  weeklyFixed: boolean;
  waveCount: number;
}

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/previews:${key}`, values);

const range = ([least, most]: CountRange): string => `×${least === most ? least : say("range", { least, most })}`;

/** `prefix` names what the dungeon is entered for: a type, or a group's sets. */
export function dungeonRewardPreview(
  kind: EryouDungeonKind,
  difficulty: number,
  prefix = "",
): DungeonRewardPreviewRow[] {
  switch (kind) {
    case EryouDungeonKind.MATERIAL:
      return previewMaterials(difficulty, prefix);
    case EryouDungeonKind.EXP: {
      const rewards = Object.entries(atDifficulty(expDungeonRewards, difficulty)).filter(([, count]) => count > 0);
      return rewards.map(([name, count]) => ({ label: t(`eryou/runs:rewards.${name}`), amount: `×${count}` }));
    }
    case EryouDungeonKind.PT: {
      const average = atDifficulty(ptDungeonRewards, difficulty);
      const [least, most] = [1 - ptDungeonRewardSpread, 1 + ptDungeonRewardSpread].map((factor) =>
        Math.round(average * factor),
      );
      return [{ label: "PT", amount: say("range", { least, most }) }];
    }
    case EryouDungeonKind.HELD_ITEM:
      return previewHeldItems(difficulty);
    default:
      return previewCards(kind, difficulty, prefix);
  }
}

function previewMaterials(difficulty: number, type: string): DungeonRewardPreviewRow[] {
  const { materials, genes } = atDifficulty(materialDungeonRewards, difficulty);
  const rows = materials.flatMap((drop, rarity: EryouMaterialRarity) => {
    const label = say("material", { type, rarity: materialRarityName(rarity) });
    const chance = drop?.chance ? writePercent(drop.chance) : undefined;
    return drop ? { label, amount: range(drop.range), chance, grade: rarity } : [];
  });
  return [...rows, { label: say("gene", { type }), amount: range(genes) }];
}

function previewHeldItems(difficulty: number): DungeonRewardPreviewRow[] {
  return eryouHeldTierKeys.flatMap((tier, grade) => {
    const [draws, chance] = atDifficulty(heldItemDungeonRewards, difficulty)[tier];
    const row = {
      grade,
      label: say(`heldItems.${tier}`),
      // That one stands for two tiers of items.
      amount: tier === "master" ? say("perTier", { draws }) : `×${draws}`,
      chance: chance < 1 ? say("perItem", { chance: writePercent(chance) }) : undefined,
    };
    return draws > 0 && chance > 0 ? row : [];
  });
}

function previewCards(
  kind: keyof typeof revelationRewardTables,
  difficulty: number,
  sets: string,
): DungeonRewardPreviewRow[] {
  const { count, weights } = atDifficulty(revelationRewardTables[kind], difficulty);
  const total = weights.reduce((sum, weight) => sum + weight);
  const shares = weights.flatMap((weight, rarity: RevelationRarity) => {
    const label = say("card", { rarity: revelationRarityName(rarity) });
    return weight > 0 ? { label, amount: writePercent(weight / total), grade: rarity } : [];
  });
  return [{ label: say(`cards.${kind}`, { sets: sets || say("anySet") }), amount: range(count) }, ...shares];
}

const LAST_STAGE = 2;

export function dungeonEnemyInfo(difficulty: number): DungeonEnemyInfo {
  const { waves } = atDifficulty(dungeonWaveTable, difficulty);
  const [{ bst, stages }] = waves;
  const stageNames = stages.map((stage) => say(`stage.${stage}`)).join(" / ");
  return {
    waves: waves.map(({ levels }, i) => ({ index: i + 1, levels })),
    bst,
    stages: stages.includes(LAST_STAGE) ? say("withLoners", { stages: stageNames }) : stageNames,
    restricted: waves.some(({ allowRestricted }) => allowRestricted),
    waveCount: dungeonWaveCount,
    hpMult: getDungeonEnemyHpMult(difficulty),
  };
}

/** 10, 5, 5 reads "Lv.10 / 5×2". */
export function describeWaveLevels(levels: readonly number[]): string {
  const groups: [level: number, count: number][] = [];
  for (const level of levels) {
    const last = groups.at(-1);
    if (last?.[0] === level) {
      last[1]++;
    } else {
      groups.push([level, 1]);
    }
  }
  return levelText(groups.map(([level, count]) => (count > 1 ? `${level}×${count}` : level)).join(" / "));
}

export function abyssRepeatDropText(floor: number): string {
  const average = abyssRepeatStoneTable[wholeWithin(floor, 1, abyssFloorCount) - 1];
  const values = { sure: Math.floor(average), chance: writePercent(average % 1) };
  return say(average < 1 ? "repeat.maybe" : average % 1 ? "repeat.more" : "repeat.sure", values);
}

export function abyssLevelInfo(data: EryouData, floor: number): AbyssLevelInfo {
  const level = wholeWithin(floor, 1, abyssFloorCount);
  const config = abyssFloorTable[level - 1];
  const { firstClearStones, levelRange, minBst, mechanismCount } = config;
  const mechanisms = mechanismCount > 1 ? "mechanisms" : mechanismCount > 0 ? "mechanism" : "none";
  return {
    level,
    unlocked: level <= abyssUnlockedLevel(data) && abyssEntryUnlocked(data),
    firstClearClaimed: !!data.abyssFirstClear[level],
    firstClearStones,
    repeatText: abyssRepeatDropText(level),
    levelRange,
    minBst,
    buffText: describeBuffs(config),
    mechanismText: say(mechanisms, { number: mechanismCount }),
    weeklyFixed: isWeeklyFixedAbyss(level),
    waveCount: abyssWaveCount,
  };
}

function describeBuffs({ waves, buffCount, buffTier }: AbyssFloorConfig): string {
  return say(waves ? "plannedBuffs" : buffCount > 0 ? "randomBuffs" : "none", {
    ...Object.fromEntries(ABYSS_BUFF_KINDS.map((kind) => [kind, abyssBuffLabel(kind)])),
    number: waves?.[0].buffCounts[0] ?? buffCount,
    attackFactor: groupDigits(abyssAttackBuffMultiplier(buffTier)),
    defenseFactor: groupDigits(abyssDefenseBuffDefMultiplier(buffTier)),
    hpFactor: groupDigits(abyssDefenseBuffHpMultiplier(buffTier)),
    stages: buffTier + 1,
  });
}
