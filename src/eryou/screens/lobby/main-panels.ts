import { EryouDungeonKind } from "../../../core/enums/eryou";
import { TextStyle } from "../../../core/enums/text-style";
import { asList } from "../../../core/records/stored-values";
import {
  abyssEntryProgress,
  abyssEntryThreshold,
  abyssEntryUnlocked,
  abyssUnlockedLevel,
  abyssWeeklyClaimed,
  formatRemaining,
  msUntilWeeklyRefresh,
} from "../../abyss/progress";
import { dungeonName, isDungeonKind } from "../../dungeons/kinds";
import { dungeonUnlockedDifficulty } from "../../dungeons/unlocks";
import { chancePercent, MIXING_PENALTY, synthesisEntries } from "../../items/synthesis";
import { revelationAttrGroupName } from "../../revelations/names";
import { REVELATION_ATTR_GROUPS } from "../../revelations/sets";
import { eryouHeldTierKeys, eryouHeldTierLabel } from "../../rewards/held-pools";
import { allMaterialTypes } from "../../roster/materials";
import { activeEryouTeamIndex, eryouTeamName } from "../../roster/teams";
import { abyssFloorCount, dungeonDifficultyCount } from "../../save/session";
import { eryouGuideChapters } from "../guide/chapters";
import { eryouTapZone } from "../kit/frames";
import { goldIf } from "../kit/text";
import { ownStones } from "../looks";
import { Column } from "./column";
import { dungeonRewardPreview } from "./previews";
import type { LobbyRow } from "./rows";
import { renderTeam } from "./team-panel";
import { countAvailable, type LobbyView, say } from "./view";

const { MONEY, SUMMARY_BLUE, SUMMARY_GRAY, SUMMARY_PINK, WINDOW } = TextStyle;

/** By the id of their row. */
const PANELS: Record<string, (view: LobbyView) => string> = {
  guide: renderGuide,
  synthesis: renderSynthesis,
  revelationUpgrade: (view) => renderWorkshop(view, "revelationUpgrade"),
  revelationSynthesis: (view) => renderWorkshop(view, "revelationSynthesis"),
  shop: renderShop,
  [EryouDungeonKind.MATERIAL]: renderMaterialTypes,
  [EryouDungeonKind.REVELATION]: renderGroups,
  [EryouDungeonKind.REVELATION_SPECIAL]: renderSpecialSets,
  abyss: renderAbyssSummary,
  trial: (view) => renderPlain(view, "trial"),
  lan: renderLan,
  back: (view) => renderPlain(view, "back"),
};

export function renderMainDetail(view: LobbyView, { id = "", team }: LobbyRow): string {
  if (team !== undefined) {
    return renderTeam(view, team);
  }
  return PANELS[id]?.(view) ?? (isDungeonKind(id) ? renderDungeonSummary(view, id) : "");
}

function renderPlain({ panel }: LobbyView, id: string): string {
  new Column(panel).title(say(`${id}.label`)).line(say(`${id}.text`));
  return say(`${id}.hint`);
}

function renderGuide({ panel }: LobbyView): string {
  new Column(panel).title(say("guide.label"));
  // The first sixteen fill eight rows of both columns, the last four two more.
  eryouGuideChapters().forEach(({ title }, i) => {
    const [column, row] = i < 16 ? [Math.floor(i / 8), i % 8] : [Math.floor((i - 16) / 2), 8 + (i % 2)];
    panel.text(8 + 100 * column, 18 + 11.5 * row + (i < 16 ? 0 : 3), title, { width: 92 });
  });
  return say("guide.hint");
}

function renderLan({ panel, data }: LobbyView): string {
  const { y } = new Column(panel).title(say("lan.title")).line(say("lan.text"));
  const label = panel.text(6, y, say("lan.team"));
  panel.text(label.x + label.displayWidth, y, eryouTeamName(activeEryouTeamIndex(data)), { style: MONEY });
  return say("lan.hint");
}

function renderSynthesis({ panel, data }: LobbyView): string {
  const entries = synthesisEntries(data).filter(({ available }) => available > 0);
  const column = new Column(panel).title(say("synthesis.title"));
  column.note(say("synthesis.stock", { available: countAvailable(entries) })).skip(2);
  for (const tier of eryouHeldTierKeys.toReversed()) {
    const ofTier = entries.filter(({ level }) => level === tier);
    panel.text(8, column.y, eryouHeldTierLabel(tier), { style: ofTier.length > 0 ? WINDOW : SUMMARY_GRAY });
    panel.text(64, column.y, say("synthesis.tier", { available: countAvailable(ofTier), kinds: ofTier.length }), {
      style: MONEY,
    });
    column.skip(11);
  }
  column.skip(2).note(say("synthesis.text", { penalty: chancePercent(MIXING_PENALTY) }));
  return say("synthesis.hint");
}

function renderWorkshop({ panel, data }: LobbyView, id: string): string {
  const column = new Column(panel).title(say(`${id}.label`));
  column.line(say(`${id}.stock`, { cards: data.revelationCards.length })).skip(3);
  points(column, `${id}.text`);
  return say("workshopHint");
}

function renderShop({ panel, data }: LobbyView): string {
  const counts = { offers: asList(data.shopOffers).length, bought: asList(data.shopPurchased).length };
  const column = new Column(panel).title(say("shop.title")).line(say("shop.shelf")).skip(3);
  points(column, "shop.text").skip(3).line(say("shop.bought", counts), MONEY);
  return say("shop.hint");
}

/** Each line of the text is a paragraph of its own. */
function points(column: Column, key: string): Column {
  for (const point of say(key).split("\n")) {
    column.note(point).skip(1);
  }
  return column;
}

function renderMaterialTypes({ panel, data }: LobbyView): string {
  new Column(panel).title(say("material.title")).note(say("material.text"));
  allMaterialTypes().forEach((type, i) => {
    const [x, y] = [8 + 66 * (i % 3), 32 + 16 * Math.floor(i / 3)];
    const level = dungeonUnlockedDifficulty(data, EryouDungeonKind.MATERIAL, type);
    panel.typeBadge(x, y, type, 0.75);
    panel.text(x + 28, y + 0.5, `${level}/${dungeonDifficultyCount}`, { style: goldIf(level > 1) });
  });
  return say("material.hint");
}

function renderGroups({ panel, data, state, enterGroup }: LobbyView): string {
  const hasFocus = state.groupCursor !== undefined;
  const help = say(hasFocus ? "groups.focusedText" : "groups.text");
  new Column(panel).title(say("groups.title")).note(help, goldIf(hasFocus, SUMMARY_GRAY));
  REVELATION_ATTR_GROUPS.forEach((types, group) => {
    const y = 32 + 17 * group;
    const isFocused = group === state.groupCursor;
    const isChosen = group === state.group;
    const style = goldIf(isFocused, isChosen ? SUMMARY_BLUE : WINDOW);
    const level = dungeonUnlockedDifficulty(data, EryouDungeonKind.REVELATION, types[0]);
    types.forEach((type, i) => panel.typeBadge(8 + 26 * i, y, type, 0.75));
    panel.text(96, y + 0.5, isFocused ? "▶" : isChosen ? "·" : "", { style }).setOrigin(0.5, 0);
    panel.text(102, y + 0.5, revelationAttrGroupName(group), { style });
    panel.text(176, y + 0.5, `${level}/${dungeonDifficultyCount}`, { style: goldIf(level > 1, SUMMARY_GRAY) });
    panel.put(eryouTapZone(4, y - 3, 198, 16, () => enterGroup(group)));
  });
  return say(hasFocus ? "groups.focusedHint" : "groups.hint");
}

function renderDungeonSummary({ panel, data }: LobbyView, kind: EryouDungeonKind): string {
  const level = dungeonUnlockedDifficulty(data, kind);
  new Column(panel)
    .title(say("dungeon.title", { name: dungeonName(kind), level }))
    .bar(level / dungeonDifficultyCount, "exp")
    .line(say("dungeon.rewardsOf", { level }))
    .rewardLines(dungeonRewardPreview(kind, level));
  return say(kind === EryouDungeonKind.REVELATION_SPACE ? "dungeon.spaceHint" : "dungeon.hint");
}

function renderSpecialSets({ panel, data }: LobbyView): string {
  const kind = EryouDungeonKind.REVELATION_SPECIAL;
  const title = say("dungeon.title", { name: dungeonName(kind), level: dungeonUnlockedDifficulty(data, kind) });
  const column = new Column(panel).title(title).line(say("special.text")).skip(3);
  points(column, "special.sets").skip(3).note(say("special.warning"), SUMMARY_PINK);
  return say("dungeon.hint");
}

function renderAbyssSummary({ panel, data }: LobbyView): string {
  const column = new Column(panel).title(say("abyss.title"));
  if (!abyssEntryUnlocked(data)) {
    const open = abyssEntryProgress(data);
    column
      .line(say("abyss.condition", { open }))
      .bar((open - 1) / (abyssEntryThreshold - 1), "need")
      .line(say("abyss.progress", { cleared: open - 1 }));
    return say("abyss.lockedHint");
  }
  const [floor, claimed] = [abyssUnlockedLevel(data), abyssWeeklyClaimed(data)];
  column
    .line(say("abyss.unlocked", { floor }))
    .bar(floor / abyssFloorCount, "exp")
    .line(say("abyss.claimed", { claimed, stones: ownStones() }))
    .bar(1 - claimed / abyssFloorCount, "hp")
    .note(say("abyss.refresh", { remaining: formatRemaining(msUntilWeeklyRefresh()) }))
    .note(say("abyss.weekly"));
  return say("abyss.hint");
}
