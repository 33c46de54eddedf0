import { expect, test, vi } from "vitest";
import { setPlayProgram } from "../../src/core/play-program";
import { MysteryEncounterTier } from "../../src/core/enums/encounter";
import { t } from "../../src/core/text/i18n";
import { mysteryEncounterRegistry, registerEncounter } from "../../src/encounters/registry";
import { SeenEncounterData } from "../../src/encounters/save-data";
import { GameData } from "../../src/save/game-data";
import { Page, stored } from "./page";

// A browser shows the title before it has the program that plays a run.

const page = new Page();

let arrive: () => void;
const holdProgramBack = (): void => setPlayProgram(() => new Promise<void>((resolve) => (arrive = resolve)));

test("a run goes on with the encounters that it has had", async () => {
  await page.begin(1);
  const [type] = mysteryEncounterRegistry.keys();
  const seen = new SeenEncounterData(type!, MysteryEncounterTier.COMMON, 1);
  page.scene.mysteryEncounterSaveData.encounteredEvents.push(seen);
  await page.scene.gameData.saveAll({ sync: true });

  const encounters = [...mysteryEncounterRegistry.values()];
  mysteryEncounterRegistry.clear();
  holdProgramBack();
  await page.open();
  page.choose("menu:continue");
  encounters.forEach(registerEncounter);
  arrive();
  await page.playToWave(1);
  expect(page.scene.mysteryEncounterSaveData.encounteredEvents).toEqual([seen]);
});

test("a run passes for damaged only when all of the program is there to read it", async () => {
  await page.begin(1);
  await page.scene.gameData.saveAll({ sync: true });
  const parse = vi.spyOn(GameData.prototype, "parseSessionData").mockImplementation(() => {
    throw new Error("A class that is still on its way");
  });
  holdProgramBack();
  await page.open();
  parse.mockRestore();
  arrive();
  await page.wait(1000);
  expect(Object.keys(stored()).filter((key) => key.includes("damaged"))).toEqual([]);
  await page.continue();
  expect(page.wave).toBe(1);
});

test("a new day's shop waits for the abilities it sells", async () => {
  await page.open();
  const { gameData } = page.scene;
  Object.assign(gameData.ptShop, { date: "2025-01-01", weekString: "2025-01-01", offers: [], pityCounter: 39 });
  await gameData.saveSystem();

  holdProgramBack();
  await page.open();
  await page.wait(3000);
  expect(page.scene.gameData.ptShop.date).toBe("2025-01-01");
  arrive();
  await page.until(() => page.scene.gameData.ptShop.date === "2026-01-01");
  expect(page.scene.gameData.ptShop.offers).toHaveLength(5);
});

test("of several presses the first counts", async () => {
  holdProgramBack();
  await page.open();
  page.choose("menu:newGame");
  page.scene.uiInputs.buttonMenu();
  page.press("DOWN", "ACTION");
  await page.wait(1000);
  arrive();
  await page.waitFor("STARTER_SELECT");
  expect(page.scene.ui.getModeChain()).toEqual([]);
});

test("a press counts no more once the page has begun anew", async () => {
  holdProgramBack();
  await page.open();
  page.choose("menu:newGame");
  page.scene.reset({ rebuildDisplay: true });
  await page.playUntil(() => page.shows("TITLE"));
  arrive();
  await page.wait(3000);
  expect(page.mode).toBe("TITLE");
});

test("a program that does not come is asked for again by the next press", async () => {
  setPlayProgram(() => Promise.reject(new Error("No line")));
  await page.open();
  page.choose("menu:newGame");
  await page.waitFor("MESSAGE");
  expect(page.told).toContain(t("menu:failedToLoadMode"));
  setPlayProgram(() => Promise.resolve());
  await page.playUntil(() => page.shows("STARTER_SELECT"));
});

test("a program that is never answered for does not hold the title for good", async () => {
  setPlayProgram(() => new Promise(() => {}));
  await page.open();
  page.choose("menu:newGame");
  await page.wait(61_000);
  expect(page.told).toContain(t("menu:failedToLoadMode"));
});
