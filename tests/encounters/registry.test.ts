/*
 * Holds the encounter registry and its save record to what the rest of the game counts on: the
 * order of the biome lists, definitions whose texts and pictures exist, picks that are fresh
 * copies, and saved data stripped of what cannot be used. The definitions are walked directly,
 * while picking goes through a headless scene that is already in an encounter.
 */
import { expect, test } from "vitest";
import { MysteryEncounterTier, MysteryEncounterType as E } from "../../src/core/enums/encounter";
import { BiomeId } from "../../src/core/enums/world";
import { i18n } from "../../src/core/text/i18n";
import { biomeEncounterLists, initMysteryEncounters, mysteryEncounterRegistry } from "../../src/encounters/registry";
import { MysteryEncounterSaveData, SeenEncounterData } from "../../src/encounters/save-data";
import { FILES } from "../art/supply";
import { meet } from "../headless/meet";

test.each([
  ["SEABED", []],
  ["VOLCANO", [E.FIERY_FALLOUT, E.DANCING_LESSONS]],
  [
    "ICE_CAVE",
    [
      E.MYSTERIOUS_CHALLENGERS,
      E.SHADY_VITAMIN_DEALER,
      E.THE_CRITTER_SALESMAN,
      E.THE_DUNMORE_CHALLENGE,
      E.THE_EXPERT_CRITTER_BREEDER,
    ],
  ],
] as const)("%s lists its own encounters before the thirteen of every place", (biome, own) => {
  initMysteryEncounters();
  expect(biomeEncounterLists.get(BiomeId[biome])!.slice(0, -13)).toEqual(own);
});

test("every definition has the texts and pictures that it names", async () => {
  await meet("DEPARTMENT_STORE_SALE");
  for (const { dialogue, options, spriteConfigs } of mysteryEncounterRegistry.values()) {
    // Turning the texts to JSON finds keys at whatever depth they are nested. A definition without
    // a single key makes match return null, and the test then throws.
    const keys = JSON.stringify([dialogue, options.map((option) => option.dialogue)]).match(
      /mysteryEncounters\/[^"]+/g,
    )!;
    expect(keys.filter((key) => !i18n.exists(key))).toEqual([]);
    // Configs for a species, an item or a critter name no atlas of their own here, so they are
    // passed over.
    const atlases = spriteConfigs.flatMap((config) =>
      "species" in config || config.isItem || config.isCritter
        ? []
        : `images/${config.fileRoot}/${config.spriteKey}.json`,
    );
    expect(atlases.filter((path) => !FILES.has(path))).toEqual([]);
  }
});

test("the pick is a copy of a definition that fits, never the last one again, and there is one even where none fits", async () => {
  const { scene } = await meet("DEPARTMENT_STORE_SALE");
  const picks = Array.from({ length: 40 }, () => scene.getMysteryEncounter()!);
  expect(picks.map(({ encounterType }) => encounterType)).not.toContain(E.DEPARTMENT_STORE_SALE);
  expect(picks.every((pick) => pick.meetsRequirements())).toBe(true);
  // In this biome no definition fits, yet a pick with at least two options must still come.
  scene.newArena(BiomeId.END);
  const fallback = scene.getMysteryEncounter()!;
  expect(fallback.options.length).toBeGreaterThan(1);
  expect(fallback).not.toBe(mysteryEncounterRegistry.get(fallback.encounterType));
});

test("of a saved record only what makes sense is kept", () => {
  const seen = new SeenEncounterData(E.FIGHT_OR_FLIGHT, MysteryEncounterTier.COMMON, 31, 1);
  // Of the four events the null, the type 99 and the wave "x" are dropped. The chance of 1.5 comes
  // back as 3, and a queue that is no list comes back empty.
  const saved = {
    encounteredEvents: [seen, null, { ...seen, type: 99 }, { ...seen, waveIndex: "x" }],
    encounterSpawnChance: 1.5,
    queuedEncounters: 7,
  };
  expect(new MysteryEncounterSaveData(saved as never)).toEqual({
    encounteredEvents: [seen],
    encounterSpawnChance: 3,
    queuedEncounters: [],
  });
});
