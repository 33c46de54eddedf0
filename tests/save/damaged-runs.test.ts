/*
 * Damages whole stored runs one value at a time and checks that parseSessionData either throws or
 * gives back top-level fields of the kind they had before. The runs are unpacked from files, and
 * each damaged copy goes to the parser as text. The last test pins the limits on the wave and on
 * the number of enemies.
 */
import { readFileSync } from "node:fs";
import { gunzipSync } from "node:zlib";
import { expect, test } from "vitest";
import { GameModes } from "../../src/core/enums/run";
import type { SessionSaveData } from "../../src/save/records/session-save-data";
import { Page } from "./page";

const page = new Page();

type Path = (string | number)[];

const JUNK = [undefined, null, -7, 0.5, "7", true, [], [null], {}];
/** Creatures have a test of their own, and what these say decides whether the run can be loaded at all. */
const ELSEWHERE = ["party", "enemyParty", "gameMode", "waveIndex", "trainer", "mysteryEncounterType"];

/**
 * typeof says "object" for a list as well, so lists are told apart first. null counts as "object".
 */
const kindOf = (value: unknown): string => (Array.isArray(value) ? "list" : typeof value);

/** To every value in it; of a list, to its first entry only. */
function pathsOf(value: unknown, path: Path = []): Path[] {
  // The names set aside are left out at whatever depth they occur, together with all that is below
  // them.
  const entries = typeof value === "object" && value ? Object.entries(value) : [];
  return (Array.isArray(value) ? entries.slice(0, 1) : entries)
    .filter(([key]) => !ELSEWHERE.includes(key))
    .flatMap(([key, inner]) => [[...path, key], ...pathsOf(inner, [...path, key])]);
}

/**
 * An empty path gives the record itself, which is the owner for a path of one key.
 */
const at = (record: object, path: Path): unknown =>
  path.reduce<unknown>((outer, key) => (outer as Record<string, unknown> | undefined)?.[key], record);

function damage(record: object, path: Path, junk: unknown): string {
  const copy = structuredClone(record);
  Reflect.set(at(copy, path.slice(0, -1)) as object, path.at(-1)!, junk);
  return JSON.stringify(copy);
}

test.each(["classic", "daily", "pt-talents"])(
  "whatever stands in whichever field of a %s run, it is sound when it is read, or refused",
  async (name) => {
    await page.open();
    const record = JSON.parse(
      gunzipSync(readFileSync(`tests/save/runs/${name}.json.gz`)).toString(),
    ) as SessionSaveData;
    const { gameData } = page.scene;
    const fields = Object.keys(record).filter((key) => !ELSEWHERE.includes(key));
    const unsound: string[] = [];
    for (const path of pathsOf(record)) {
      for (const junk of JUNK) {
        let read: SessionSaveData;
        try {
          read = gameData.parseSessionData(damage(record, path, junk));
        } catch {
          continue;
        }
        // Every field is compared, not just the damaged one, since junk in one place may spoil
        // another. A number that is read as "7" is a "string" where a "number" is due and gets
        // reported; a field that is gone does not.
        for (const field of fields as (keyof SessionSaveData)[]) {
          const [kind, due] = [kindOf(read[field]), kindOf(record[field])];
          if (kind !== due && kind !== "undefined") {
            unsound.push(`${path.join(".")} = ${JSON.stringify(junk)}: ${field} is no ${due}`);
          }
        }
      }
    }
    expect(unsound).toEqual([]);
  },
);

test("nobody goes on from beyond the last wave, nor against hundreds at once", async () => {
  await page.open();
  const { gameData } = page.scene;
  const record = JSON.parse(gunzipSync(readFileSync("tests/save/runs/squad.json.gz")).toString()) as SessionSaveData;
  const read = (changes: object): SessionSaveData =>
    gameData.parseSessionData(JSON.stringify({ ...record, ...changes }));
  const [enemy] = record.enemyParty;
  expect(read({ waveIndex: 220, enemyParty: Array(300).fill(enemy) }).enemyParty).toHaveLength(12);
  // 220 was still accepted above, 221 is not. 2 ** 31 no longer fits a signed 32-bit integer,
  // where it would turn negative and slip under an upper limit.
  for (const waveIndex of [221, 2 ** 31]) {
    expect(() => read({ waveIndex })).toThrow("Not a session save");
  }
  expect(read({ gameMode: GameModes.ENDLESS, waveIndex: 20_000 }).waveIndex).toBe(20_000);
  expect(() => read({ gameMode: GameModes.ENDLESS, waveIndex: 20_001 })).toThrow("Not a session save");
});
