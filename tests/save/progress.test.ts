import { beforeEach, expect, test, vi } from "vitest";
import { BestiaryAttr } from "../../src/core/bestiary-attr";
import { SpeciesId } from "../../src/core/enums/species-id";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { defaultStarterSpecies } from "../../src/data/evolutions/default-starters";
import { allSpecies, getCritterSpecies } from "../../src/data/species/all-species";
import { encryptText } from "../../src/save/cipher";
import { decrypt, encrypt, toSaveJson } from "../../src/save/encoding";
import { GameData } from "../../src/save/game-data";
import { loadStarterPreferences } from "../../src/save/starter-preferences";
import { Page } from "./page";

/** A save as text gives it, to be damaged at will. */
type Parsed = ReturnType<typeof JSON.parse>;

const page = new Page();
let data: GameData;
beforeEach(async () => {
  await page.open();
  data = page.scene.gameData;
});

const { SHELLIP } = SpeciesId;

/** A new game after it has loaded the present save with these changes. */
async function loaded(change: (save: Parsed) => void = () => {}): Promise<GameData> {
  const save = JSON.parse(toSaveJson(data.getSystemSaveData()));
  change(save);
  const next = new GameData(data.player);
  expect(await next.initSystem(JSON.stringify(save))).toBe(true);
  return next;
}

test("both stored forms are those that other builds read, at any length", () => {
  const salt = Uint8Array.of(0, 1, 2, 3, 4, 5, 6, 7);
  expect(encryptText('{"a":1}', "Qm7vRt2LxK9pWd4N", salt)).toBe("U2FsdGVkX18AAQIDBAUGB/ExMVYxC0E7khVHJXU/LqA=");
  expect(encrypt('{"a":1}', true)).toBe("JTdCJTIyYSUyMiUzQTElN0Q=");
  for (const text of [1, 16, 32, 50_000].map((length) => "灵".repeat(length))) {
    expect(decrypt(encrypt(text, false), false)).toBe(text);
  }
});

test("sets beyond 32 bits and movesets by form come back as they were", async () => {
  Object.assign(data.bestiaryData[SHELLIP]!, { seenAttr: 2n ** 31n, caughtAttr: 2n ** 70n + 1n });
  data.starterData[SHELLIP]!.moveset = { 1: [1, 2] };
  expect(toSaveJson(data.bestiaryData[SHELLIP]!)).toContain(`"seenAttr":2147483648,"caughtAttr":"${2n ** 70n + 1n}"`);
  const next = await loaded();
  expect([next.bestiaryData, next.starterData]).toEqual([data.bestiaryData, data.starterData]);
});

test("what a save should not hold is dropped, and what it lacks is filled in", async () => {
  const next = await loaded((save) => {
    Object.assign(save, { pt: 600_000_001, unlocks: { 0: true, 99: true }, achvUnlocks: { constructor: 1 } });
    save.gameStats = { battles: 7, sessionsWon: "many" };
    delete save.starterData[SHELLIP];
  });
  expect([next.pt, next.unlocks[0], next.unlocks[99], Object.keys(next.achvUnlocks)]).toEqual([0, true, undefined, []]);
  expect(next.gameStats).toMatchObject({ battles: 7, sessionsWon: 0, playTime: 0, customStats: {} });
  expect(next.starterData[SHELLIP]!.abilityAttr).toBe(1);
});

/** Each kept the account shut, or failed on a screen, after an import had taken it. */
test.each<[string, (save: Parsed) => void, (data: GameData) => unknown, unknown]>([
  [
    "no quest",
    (save) => (save.dailyQuests.quests[0] = null),
    (next) => next.dailyQuests.quests.map(({ target }) => target),
    [5, 5, 15, 30, 50],
  ],
  ["quests in no list", (save) => (save.dailyQuests.quests = {}), (next) => next.dailyQuests.quests.length, 5],
  [
    "no stock of starters",
    (save) => (save.ptSoudacheData = { critterInventory: 5 }),
    (next) => next.ptSoudacheData!.critterInventory,
    {},
  ],
  ["no list of talents", (save) => (save.talentCodexDiscovered = true), (next) => next.talentCodexDiscovered, []],
  [
    "an egg without an end",
    (save) => (save.eggs = [{ id: 5, hatchWaves: { x: 1 } }, null]),
    (next) => next.eggs.map(({ hatchWaves }) => hatchWaves),
    [0],
  ],
  [
    "more reductions than there are",
    (save) => (save.starterData[SHELLIP].valueReduction = 3e9),
    (next) => next.getSpeciesStarterValue(SHELLIP) > 0,
    true,
  ],
  [
    "IVs of another kind",
    (save) => (save.bestiaryData[SHELLIP].ivs[2] = "7"),
    (next) => next.bestiaryData[SHELLIP]!.ivs,
    [0, 0, 0, 0, 0, 0],
  ],
  [
    "a nickname that can't be read",
    (save) => (save.starterPreferences = { [SHELLIP]: { nickname: "x", form: 0 } }),
    () => loadStarterPreferences(page.scene.player)[SHELLIP],
    { form: 0 },
  ],
  [
    "early tables that name no starters, and what is no move",
    (save) => {
      delete save.starterData;
      save.starterMoveData = { 99999: [1], [SHELLIP]: [1, "2", 99999] };
      save.starterEggMoveData = { 99999: 1, constructor: 1, [SHELLIP]: 3 };
    },
    ({ starterData }) => [starterData[99999], starterData[SHELLIP]!.moveset, starterData[SHELLIP]!.eggMoves],
    [undefined, [1], 3],
  ],
  [
    "species that nobody knows, from an early version",
    (save) => {
      save.gameVersion = "1.0.4";
      save.starterData[99999] = save.starterData[SHELLIP];
      delete save.bestiaryData[SpeciesId.SOOTKIN];
      save.starterPreferences = { 99999: { shiny: true } };
    },
    (next) => next.starterData[SHELLIP]!.abilityAttr,
    1,
  ],
  ["no number of its player", (save) => (save.trainerId = null), (next) => Number.isInteger(next.trainerId), true],
])("a save with %s is played on", async (_what, damage, look, found) => {
  expect(look(await loaded(damage))).toEqual(found);
});

test("a save from before there were candies gets them for its catches", async () => {
  const next = await loaded((save) => {
    delete save.starterData;
    Object.assign(save.bestiaryData[SHELLIP], { caughtCount: 3, hatchedCount: 2, caughtAttr: 157 | 2 });
  });
  expect(next.starterData[SHELLIP]!.candyCount).toBe(11);
});

test.each([
  ["1.0.4", 2, 3],
  ["1.0.5", 5, 0],
])("sub-legendary catches of a save of version %s are counted apart or not", async (gameVersion, legendary, sub) => {
  const { speciesId } = allSpecies.find(({ subLegendary }) => subLegendary)!;
  const { gameStats } = await loaded((save) => {
    Object.assign(save, { gameVersion, gameStats: { legendaryCritterCaught: 5 } });
    save.bestiaryData[speciesId].caughtCount = 3;
  });
  expect([gameStats.legendaryCritterCaught, gameStats.subLegendaryCritterCaught]).toEqual([legendary, sub]);
});

test("a catch counts for every stage of its line, and its candies go to the first", async () => {
  const evolve = (species: SpeciesId): SpeciesId => critterEvolutions[species]![0]!.speciesId;
  const critter = page.scene.addPlayerCritter(getCritterSpecies(evolve(evolve(SHELLIP)))!, 50);
  Object.assign(critter, { shiny: true, variant: 2, isBoss: () => true });
  await data.setCritterCaught(critter, { showMessage: false });
  expect([data.gameStats.critterCaught, data.starterData[SHELLIP]!.candyCount]).toEqual([3, 40]);
  expect(data.bestiaryData[evolve(SHELLIP)]!.caughtAttr & BestiaryAttr.VARIANT_3).toBeTruthy();
});

test("an evolution outside a battle makes the species known, and no nature or IVs that nobody has", async () => {
  const [evolution] = critterEvolutions[SHELLIP]!;
  const actor = page.scene.addPlayerCritter(getCritterSpecies(SHELLIP)!, 50);
  actor.setNature((actor.nature + 1) % 25);
  const line = data.bestiaryData[SHELLIP]!;
  line.natureAttr = 1 << (actor.nature === 3 ? 4 : 3);
  const { ivs } = structuredClone(line);
  page.scene.currentBattle = null;
  actor.loadAssets = async () => {};
  actor.updateInfo = async () => {};
  await actor.evolve(evolution!, actor.getSpeciesForm());
  const entry = data.bestiaryData[evolution!.speciesId]!;
  expect([entry.caughtAttr > 0n, entry.natureAttr, line.ivs]).toEqual([true, line.natureAttr, ivs]);
});

test("the free starters of a day go back to their own count on the next", () => {
  const on = (date: string): number[] => {
    const today = vi.spyOn(Date.prototype, "toISOString").mockReturnValue(date);
    data.applyDailyStarters();
    today.mockRestore();
    return data.ptSoudacheData!.dailyStarters!.map((species) => defaultStarterSpecies.indexOf(species));
  };
  const { critterInventory } = data.initPtSoudacheData();
  expect(on("2025-01-01")).toEqual([8, 3, 7, 13, 20, 11]);
  expect(on("2025-01-02")).toEqual([24, 14, 17, 15, 9, 10]);
  expect(critterInventory[defaultStarterSpecies[8]!]).toBe(1);

  defaultStarterSpecies.forEach((species) => (critterInventory[species] = 8));
  const [free] = on("2025-01-03");
  const stillFree = on("2025-01-04").includes(free!);
  expect(critterInventory[defaultStarterSpecies[free!]!]).toBe(stillFree ? -1 : 8);
});

test("stones that a constellation no longer holds come back, with a word at the title, and for good", async () => {
  const { NIVVO } = SpeciesId;
  Object.assign(data.initPtSoudacheData(), {
    juexingStoneCount: 0,
    constellations: { [NIVVO]: 5 },
    constellationModes: { [NIVVO]: { 3: "generic" } },
  });
  await data.saveSystem();
  for (const isTold of [true, false]) {
    page.told.length = 0;
    await page.open();
    const { juexingStoneCount, constellations } = page.scene.gameData.ptSoudacheData!;
    expect([juexingStoneCount, constellations[NIVVO]]).toEqual([18, 2]);
    expect(page.told.some((text) => text.includes("18 Awakening Stones"))).toBe(isTold);
  }
});

test("damaged bindings and notes do not keep the game from starting", async () => {
  for (const key of ["settingsGamepad", "mappingConfigs", "tutorials", "seenDialogues"]) {
    localStorage.setItem(key, "{damaged");
  }
  await page.begin(1);
  expect(page.scene.gameData.getSeenDialogues()).toEqual({});
});
