import { readFileSync } from "node:fs";
import { gunzipSync } from "node:zlib";
import { expect, test } from "vitest";
import { loadEryou } from "../../src/eryou/load";
import type { CritterData } from "../../src/save/critter-data";
import { Page } from "./page";

const page = new Page();

/** What a save says, whoever writes it. The time differs, and a daily run never has the same seed twice. */
function describe(text: string): object {
  const { party, enemyParty, timestamp: _, mysteryEncounterType: __, seed, ...run } = JSON.parse(text);
  const members = [party, enemyParty].map((side: CritterData[]) =>
    side.map(({ species, level, moveset, customCritterData }) => {
      return [species, level, moveset.map((move) => move?.moveId), customCritterData];
    }),
  );
  return { ...run, seed: run.waveCycleOffset === undefined && seed, members };
}

// As players have them, from before a run was an object of its own. An Eryou team is as strong as its cards are.
test.each(["classic", "daily", "pt-talents", "eryou", "abyss", "squad"])(
  "a stored %s run stands as it was left",
  async (name) => {
    const text = gunzipSync(readFileSync(`tests/save/runs/${name}.json.gz`)).toString();
    await page.open();
    await loadEryou();
    const { gameData } = page.scene;
    let isLoaded = false;
    void gameData.loadSession(0, gameData.parseSessionData(text)).then(() => (isLoaded = true));
    await page.until(() => isLoaded);
    expect(describe(JSON.stringify(gameData.getSessionSaveData()))).toEqual(describe(text));
  },
);
