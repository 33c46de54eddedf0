import { readdirSync, readFileSync } from "node:fs";
import { gunzipSync } from "node:zlib";
import { beforeAll, expect, test } from "vitest";
import { initTitleTables } from "../../src/loading/title-tables";
import { tell } from "../../src/battle/moments";
import "../../src/config";
import { ArenaTagType } from "../../src/core/enums/arena-tag-type";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { setPlayProgram } from "../../src/core/play-program";
import { toSaveJson } from "../../src/save/encoding";
import { parseSessionData } from "../../src/save/game-data/session-record";
import { loadTexts } from "../core/texts";
import { setScene } from "../data/scene";

// What the page does with a save while it has no more of the program than the title needs.

beforeAll(async () => {
  await loadTexts("en");
  initTitleTables();
});

test("a run is read as it is, whatever lies on its field and its creatures", () => {
  const run = JSON.parse(gunzipSync(readFileSync("tests/save/runs/classic.json.gz")).toString());
  run.arena.tags = Object.values(ArenaTagType).map((tagType) => ({ tagType, turnCount: 2 }));
  run.party[0].summonData = {
    tags: Object.values(BattlerTagType).map((tagType) => ({ tagType, turnCount: 2, sourceMove: MoveId.FLY })),
    moveQueue: [MoveId.FLY, MoveId.NONE].map((move) => ({ move, targets: [] })),
  };
  const { arena, party } = parseSessionData(JSON.stringify(run));
  const [tags, kept] = [run.party[0].summonData.tags, party[0]!.summonData!.tags];
  expect([arena.tags.length, kept.length]).toEqual([run.arena.tags.length, tags.length]);
  expect(kept.find(({ tagType }) => tagType === BattlerTagType.CHARGING)).toMatchObject({ sourceMove: MoveId.FLY });
});

test("stones of an early save are given back", async () => {
  const data = {
    juexingStoneCount: 0,
    constellations: { [SpeciesId.SORENNE]: 1 },
    constellationModes: { [SpeciesId.SORENNE]: { 1: "generic" } },
    constellationChoices: {},
  };
  const done = (): Promise<void> => Promise.resolve();
  setScene({
    gameData: { initPtSoudacheData: () => data, saveSystem: done },
    ui: { setMode: done, showTextPromise: done, clearText: done },
  });
  setPlayProgram(() => import("../../src/constellations/all"));
  await tell("titleReached");
  expect([data.juexingStoneCount, data.constellations]).toEqual([2, {}]);
});

test("runs read the same once the rest of the program is there", async () => {
  const readAll = (): string[] =>
    readdirSync("tests/save/runs").map((name) => {
      const text = gunzipSync(readFileSync(`tests/save/runs/${name}`)).toString();
      return toSaveJson(parseSessionData(text));
    });
  const early = readAll();
  const { initPlayTables } = await import("../../src/play");
  initPlayTables();
  expect(readAll()).toEqual(early);
});
