import { getEnumValues } from "../../../core/enumerations";
import { EryouDungeonKind, EryouMaterialRarity } from "../../../core/enums/eryou";
import { TextStyle } from "../../../core/enums/text-style";
import { getTypeName } from "../../../core/rules/type-chart";
import { t } from "../../../core/text/i18n";
import { formatRemaining, msUntilWeeklyRefresh } from "../../abyss/progress";
import { hasAttribute } from "../../dungeons/kinds";
import { revelationRewardTables } from "../../dungeons/reward-tables";
import { dungeonDifficultyState, dungeonUnlockedDifficulty } from "../../dungeons/unlocks";
import { NO_BST_LIMIT } from "../../dungeons/waves";
import { revelationAttrGroupName, revelationGroupSetNames } from "../../revelations/names";
import { REVELATION_ATTR_GROUPS } from "../../revelations/sets";
import { REVELATION_WAREHOUSE_SIZE, revelationWarehouseFull } from "../../revelations/warehouse";
import { ownPt } from "../../roster/costs";
import { geneStock } from "../../roster/evolutions";
import { materialStock } from "../../roster/materials";
import type { EryouData } from "../../save/eryou-data";
import { eryouTapZone } from "../kit/frames";
import { EryouTextSize, goldIf, WIDE_GAP } from "../kit/text";
import { ownStones } from "../looks";
import { Column } from "./column";
import { abyssLevelInfo, describeWaveLevels, dungeonEnemyInfo, dungeonRewardPreview } from "./previews";
import type { LobbyRow } from "./rows";
import { attributeOf, canStartRun, type LobbyView, say } from "./view";

const { MONEY, SUMMARY_GOLD, SUMMARY_GRAY, SUMMARY_RED } = TextStyle;

const BADGE_PITCH = 21;

export function renderDungeonDetail(view: LobbyView, { level }: LobbyRow): string {
  const { panel, data, state } = view;
  const kind = state.dungeonType;
  const column = new Column(panel);
  if (hasAttribute(kind)) {
    drawSwitcher(view, column.y);
    column.skip(13);
  }
  if (!level) {
    return renderWayBack(column);
  }
  const status = dungeonDifficultyState(dungeonUnlockedDifficulty(data, kind, attributeOf(state, kind)), level);
  column.title(
    `${say("dungeon.level", { level })} · ${say(`states.${status}`)}`,
    goldIf(status !== "locked", SUMMARY_GRAY),
  );
  describeEnemies(column, level);
  const prefix =
    kind === EryouDungeonKind.MATERIAL ? getTypeName(state.materialType) : revelationGroupSetNames(state.group);
  column.line(say("dungeon.rewards")).rewardLines(dungeonRewardPreview(kind, level, hasAttribute(kind) ? prefix : ""));
  const holdings = describeHoldings(data, kind);
  if (holdings) {
    column.skip(2).note(holdings, MONEY);
  }
  if (kind in revelationRewardTables && revelationWarehouseFull(data)) {
    column.note(t("eryou/cards:upgrade.full"), SUMMARY_RED);
  }
  if (status === "locked") {
    return say("dungeon.lockedHint", { level: level - 1 });
  }
  return canStartRun(data) ? say(hasAttribute(kind) ? `start.${kind}` : "start.hint") : say("start.nobodyHint");
}

/** The type or group that the page is for, between arrows that lead to the others. */
function drawSwitcher({ panel, data, state, cycleAttribute }: LobbyView, y: number): void {
  const { dungeonType, materialType, group } = state;
  const isMaterial = dungeonType === EryouDungeonKind.MATERIAL;
  const types = isMaterial ? [materialType] : REVELATION_ATTR_GROUPS[group];
  const right = 15 + BADGE_PITCH * types.length;
  panel.text(6, y, "◀", { style: SUMMARY_GOLD });
  types.forEach((type, i) => panel.typeBadge(15 + BADGE_PITCH * i, y + 0.5, type, 0.6));
  panel.text(right, y, "▶", { style: SUMMARY_GOLD });
  panel.put(eryouTapZone(3, y - 2, 12, 12, () => cycleAttribute(-1)));
  panel.put(eryouTapZone(right - 2, y - 2, 12, 12, () => cycleAttribute(1)));
  const stock = getEnumValues(EryouMaterialRarity).map((rarity) => materialStock(data, materialType, rarity));
  const note = isMaterial
    ? say("material.stock", { stock, genes: geneStock(data, materialType) })
    : revelationAttrGroupName(group) + WIDE_GAP + types.map(getTypeName).join("/");
  panel.text(right + 12, y + 1, note, { size: EryouTextSize.tiny, width: 188 - right });
}

function describeEnemies(column: Column, level: number): void {
  const { waveCount, bst, stages, restricted, hpMult, waves } = dungeonEnemyInfo(level);
  const [min, max] = bst;
  const enemies = say(max >= NO_BST_LIMIT ? "dungeon.strongEnemies" : "dungeon.enemies", {
    waveCount,
    min,
    max,
    stages,
  });
  column.note(enemies + (restricted ? say("dungeon.restricted") : ""));
  if (hpMult !== 1) {
    column.note(say("dungeon.hpBuff", { hpMult }), SUMMARY_GOLD);
  }
  const levels = waves.map(({ index, levels }) => say("dungeon.wave", { index, levels: describeWaveLevels(levels) }));
  column.note(levels.join(WIDE_GAP)).skip(1);
}

function describeHoldings(
  { candy, goldCandy, heldItems, revelationCards }: EryouData,
  kind: EryouDungeonKind,
): string | undefined {
  switch (kind) {
    case EryouDungeonKind.EXP:
      return say("holdings.candy", { candy, goldCandy });
    case EryouDungeonKind.PT:
      return say("holdings.pt", { pt: ownPt() });
    case EryouDungeonKind.HELD_ITEM: {
      const counts = Object.values(heldItems);
      const total = counts.reduce<number>((sum, count = 0) => sum + count, 0);
      return say("holdings.items", { total, kinds: counts.length });
    }
    case EryouDungeonKind.MATERIAL:
      return undefined;
    default:
      return t("eryou/cards:upgrade.warehouse", { n: revelationCards.length, size: REVELATION_WAREHOUSE_SIZE });
  }
}

export function renderAbyssDetail({ panel, data }: LobbyView, { level }: LobbyRow): string {
  const column = new Column(panel);
  if (!level) {
    return renderWayBack(column);
  }
  const info = abyssLevelInfo(data, level);
  const { unlocked, firstClearClaimed, minBst } = info;
  const levels = [...new Set(info.levelRange)].join("~");
  const remaining = formatRemaining(msUntilWeeklyRefresh());
  const tell = (key: string): string => say(`floor.${key}`, { ...info, levels, remaining, stones: ownStones() });
  column
    .title(tell(unlocked ? "openTitle" : "lockedTitle"), goldIf(unlocked, SUMMARY_GRAY))
    .note(
      [
        tell(minBst ? "strongLevels" : "levels"),
        tell("buffs"),
        tell("mechanisms"),
        tell(info.weeklyFixed ? "fixed" : "random"),
      ].join("\n"),
    )
    .line(tell(firstClearClaimed ? "firstClearTaken" : "firstClear"), goldIf(!firstClearClaimed))
    .note(`${tell("repeat")}\n${tell("refresh")}`);
  if (!unlocked) {
    return say(level > 1 ? "floor.lockedHint" : "floor.closedHint", { level: level - 1 });
  }
  return say(canStartRun(data) ? "start.hint" : "start.nobodyHint");
}

function renderWayBack(column: Column): string {
  column.line(say("toLobby.text"));
  return say("toLobby.hint");
}
