import { EryouDungeonKind } from "../../../core/enums/eryou";
import { abyssEntryUnlocked, abyssUnlockedLevel } from "../../abyss/progress";
import { DUNGEON_KINDS, dungeonName } from "../../dungeons/kinds";
import { dungeonDifficultyState, dungeonUnlockedDifficulty, materialBestDifficulty } from "../../dungeons/unlocks";
import { HELD_SYNTHESIS_SIZE, synthesisEntries } from "../../items/synthesis";
import { allMaterialTypes } from "../../roster/materials";
import { activeEryouTeamIndex, ERYOU_TEAM_COUNT, eryouTeamAt, eryouTeamName } from "../../roster/teams";
import type { EryouData } from "../../save/eryou-data";
import { abyssFloorCount, dungeonDifficultyCount } from "../../save/session";
import { GUIDE_PAGES } from "../guide/chapters";
import type { EryouListRow } from "../kit/list";
import { goldIf } from "../kit/text";
import { abyssLevelInfo } from "./previews";
import { attributeOf, battlersOf, countAvailable, type LobbyState, say } from "./view";

export interface LobbyRow extends EryouListRow {
  /** By which other screens lead back to it. */
  id?: string;
  team?: number;
  /** The difficulty or floor that it starts. */
  level?: number;
}

const GAP: LobbyRow = { kind: "gap", label: "" };

const header = (name: string): LobbyRow => ({ kind: "header", label: say(`headers.${name}`) });

function entry(id: string, values?: Record<string, unknown>, isGold = false): LobbyRow {
  return { id, label: say(`${id}.label`), state: say(`${id}.state`, values), stateStyle: goldIf(isGold) };
}

const upTo = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1);

export function buildRows(data: EryouData, state: LobbyState): LobbyRow[] {
  return { main: buildMain, dungeon: buildDungeon, abyss: buildAbyss }[state.page](data, state);
}

function buildMain(data: EryouData, state: LobbyState): LobbyRow[] {
  const cards = data.revelationCards.length;
  const abyss = entry("abyss", { floor: abyssUnlockedLevel(data) });
  return [
    header("prepare"),
    ...Array.from({ length: ERYOU_TEAM_COUNT }, (_, team) => teamRow(data, team)),
    entry("guide", { pages: GUIDE_PAGES }),
    entry("synthesis", {}, countAvailable(synthesisEntries(data)) >= HELD_SYNTHESIS_SIZE),
    entry("revelationUpgrade", { cards }, cards > 0),
    entry("revelationSynthesis"),
    entry("shop", {}, true),
    header("dungeons"),
    ...DUNGEON_KINDS.map((kind) => dungeonRow(data, state, kind)),
    header("challenges"),
    abyssEntryUnlocked(data) ? abyss : { ...abyss, state: say("states.locked"), enabled: false },
    entry("trial"),
    header("network"),
    entry("lan"),
    GAP,
    { id: "back", label: say("back.label") },
  ];
}

function teamRow(data: EryouData, team: number): LobbyRow {
  const isActive = team === activeEryouTeamIndex(data);
  return {
    id: `team${team}`,
    team,
    label: eryouTeamName(team) + (isActive ? " ★" : ""),
    state: say("team.state", { battlers: battlersOf(eryouTeamAt(data, team)).length }),
    stateStyle: goldIf(isActive),
  };
}

function dungeonRow(data: EryouData, state: LobbyState, kind: EryouDungeonKind): LobbyRow {
  const level =
    kind === EryouDungeonKind.MATERIAL
      ? materialBestDifficulty(data, allMaterialTypes()).difficulty
      : dungeonUnlockedDifficulty(data, kind, attributeOf(state, kind));
  return { id: kind, label: dungeonName(kind), state: say("dungeon.state", { level }) };
}

function buildDungeon(data: EryouData, state: LobbyState): LobbyRow[] {
  const unlocked = dungeonUnlockedDifficulty(data, state.dungeonType, attributeOf(state, state.dungeonType));
  const rows = upTo(dungeonDifficultyCount).map((level) => {
    const status = dungeonDifficultyState(unlocked, level);
    return {
      level,
      label: say("dungeon.level", { level }),
      state: say(`states.${status}`),
      stateStyle: goldIf(status === "open"),
      enabled: status !== "locked",
    };
  });
  return [...rows, GAP, { id: "back", label: say("toLobby.label") }];
}

function buildAbyss(data: EryouData): LobbyRow[] {
  const rows = upTo(abyssFloorCount).map((level) => {
    const { unlocked, firstClearClaimed, firstClearStones: stones } = abyssLevelInfo(data, level);
    return {
      level,
      label: say("floor.label", { level }),
      state: say(unlocked ? (firstClearClaimed ? "floor.claimed" : "floor.unclaimed") : "states.locked", { stones }),
      stateStyle: goldIf(!firstClearClaimed),
      enabled: unlocked,
    };
  });
  return [...rows, { id: "back", label: say("toLobby.label") }];
}
