/*
 * Checks the evolution records and what is derived from them: the way back to earlier stages, the
 * starter of each line and the texts shown to the player. The records are flattened once, after
 * the species are loaded, for the tests that look at them all; others go by source species,
 * because the order within one list matters. Several tests compare the tables with the starter
 * costs, whose keys define who is a starter.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { SpeciesWildEvolutionDelay } from "../../src/core/enums/creature";
import { getEnumValues } from "../../src/core/enumerations";
import { EvolutionItem } from "../../src/core/enums/evolution-item";
import { SpeciesId } from "../../src/core/enums/species-id";
import {
  critterEvolutions,
  critterPrevolutions,
  critterStarters,
  getDefaultStarterSpeciesAndEvolutions,
} from "../../src/data/evolutions/critter-evolutions";
import * as conditions from "../../src/data/evolutions/conditions";
import { defaultStarterSpecies } from "../../src/data/evolutions/default-starters";
import type { SpeciesFormEvolution } from "../../src/data/evolutions/evolution";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { speciesStarterCosts } from "../../src/data/starters/starter-costs";
import { countBy, loadSpecies } from "./world";

let records: SpeciesFormEvolution[];
beforeAll(async () => {
  await loadSpecies();
  records = Object.values(critterEvolutions).flat();
});

/**
 * Meant for species that do evolve; for any other the result would be undefined despite its type.
 */
const from = (source: keyof typeof SpeciesId): SpeciesFormEvolution[] => critterEvolutions[SpeciesId[source]]!;

test("who evolves out of a form evolves into one", () => {
  const keyed = records.filter(({ preFormKey }) => preFormKey !== null);
  expect(keyed.length).toBeGreaterThan(0);
  // The rule goes one way: a record without a form to start from may still lead to a form.
  expect(keyed.filter(({ evoFormKey }) => evoFormKey === null)).toEqual([]);
});

test("every species is a starter or comes from exactly one other", () => {
  // The set makes this count sources and not records: KESSOM has two records for BANDONEEL, which
  // differ in form, and they count once.
  const sources = countBy(
    Object.values(critterEvolutions).flatMap((list) => [...new Set(list.map(({ speciesId }) => speciesId))]),
    (id) => id,
  );
  const ids = Object.values(SpeciesId).filter((id) => typeof id === "number");
  // A starter must have no source and any other species exactly one, so both an orphan and a
  // species with two origins are reported.
  const odd = ids.filter((id) => (sources[id] ?? 0) !== (id in speciesStarterCosts ? 0 : 1));
  expect(odd.map((id) => SpeciesId[id])).toEqual([]);
});

test("every kind of condition and every delay serves somebody", () => {
  // Records without a condition add nothing, because flatMap drops the empty list.
  const used = new Set(records.flatMap(({ condition }) => condition?.constructor ?? []));
  const idle = Object.entries(conditions).filter(([name, kind]) => name.endsWith("Condition") && !used.has(kind));
  expect(idle.map(([name]) => name)).toEqual([]);
  const delays = getEnumValues(SpeciesWildEvolutionDelay);
  const never = delays.filter((delay) => records.every(({ wildDelay }) => wildDelay !== delay));
  // NEVER is the one delay that no record may use.
  expect(never).toEqual([SpeciesWildEvolutionDelay.NEVER]);
});

test("every item serves somebody, and asks for no level", () => {
  const idle = getEnumValues(EvolutionItem).filter((item) => records.every((record) => record.item !== item));
  expect(idle.map((item) => EvolutionItem[item])).toEqual([]);
  // Level 1 is how a record says that it asks for no level.
  expect(records.filter(({ item, level }) => item && level !== 1)).toEqual([]);
});

describe("the order of records", () => {
  test.each([
    ["BURRLET", ["ZIPWING", "NIMBREL"]],
    ["WIMBLE", ["WIMBLES", "DOWLET"]],
    ["WIMBLES", ["LIEGUI", "YUANGUI", "GULONG"]],
    ["KESSOM", ["BANDONEEL three-segment", "BANDONEEL two-segment"]],
    ["LORRIT", ["CHORIKEET three", "CHORIKEET four"]],
    ["PELLIT", ["PALUMI_ORVESK", "ORVESK"]],
    // It always knows some Fairy move: behind Marmalady, Vinegrette would never have its turn.
    ["MARMALET", ["VINEGRETTE", "MARMALADY"]],
  ] as const)("of %s", (source, targets) => {
    // A missing or empty form key is dropped, so that only the name of the species remains.
    const shown = from(source).map(({ speciesId, evoFormKey }) =>
      [SpeciesId[speciesId], evoFormKey].filter(Boolean).join(" "),
    );
    expect(shown).toEqual(targets);
  });

  test("leaves no level evolution behind one that always comes first", () => {
    // These are left out of the check, so they may stand behind a record that always applies, as
    // YUANGUI and GULONG stand behind LIEGUI.
    const extraCreatures = [SpeciesId.NIMBREL, SpeciesId.YUANGUI, SpeciesId.GULONG];
    for (const list of Object.values(critterEvolutions)) {
      const byLevel = list.filter(({ item, speciesId }) => !item && !extraCreatures.includes(speciesId));
      // A record is certain if it has neither a condition nor a form to start from. Whatever
      // follows it in the list would never get its turn.
      const certain = byLevel.findIndex(({ condition, preFormKey }) => !condition && preFormKey === null);
      // The case of -1 needs its own branch: slice(0) would return the whole list and fail a line
      // in which nothing is certain.
      expect(certain === -1 ? [] : byLevel.slice(certain + 1)).toEqual([]);
    }
  });
});

test("everybody finds their starter", () => {
  const starter = (name: keyof typeof SpeciesId): string => SpeciesId[critterStarters[SpeciesId[name]]!]!;
  expect(["LIEGUI", "YUANGUI", "GULONG", "RURUVAZED", "KNIGHTLE"].map((name) => starter(name as "LIEGUI"))).toEqual([
    "WIMBLE",
    "WIMBLE",
    "WIMBLE",
    "WAKELING",
    "WENDMOOR_QUILLET",
  ]);
  expect(Object.keys(critterStarters)).toEqual(Object.keys(critterPrevolutions));
  // Together with the next check this means that each root is a starter and that nobody with an
  // earlier stage is one.
  expect(Object.values(critterStarters).every((root) => root in speciesStarterCosts)).toBe(true);
  expect(Object.keys(critterPrevolutions).some((id) => id in speciesStarterCosts)).toBe(false);
});

test("every new player owns a grass, a fire and a water line of each generation", () => {
  // Three for each of nine generations, in ascending order, so the list must hold 27 species.
  expect(defaultStarterSpecies.map((id) => getCritterSpecies(id)!.generation)).toEqual(
    [1, 2, 3, 4, 5, 6, 7, 8, 9].flatMap((generation) => [generation, generation, generation]),
  );
  const all = getDefaultStarterSpeciesAndEvolutions();
  expect(all.slice(0, 3).map((id) => SpeciesId[id])).toEqual(["HEDLIN", "BRIARROW", "MAZEWYN"]);
  // Compared as sets, so order and repetition do not matter here. Whoever is not a default starter
  // must have a known starter of its own.
  expect(new Set(all)).toEqual(new Set([...defaultStarterSpecies, ...all.filter((id) => id in critterStarters)]));
  // The same array comes back on each call, so a caller that changed it would change it for the
  // others too.
  expect(getDefaultStarterSpeciesAndEvolutions()).toBe(all);
});

test.each([
  ["BRIARROW", /^Level 34$/],
  ["HILTKIN", /^Level 32, only here: Ancient Ruins, Temple$/],
  ["DRIBBULE", /^Level 28, in the right weather: Rain, Heavy Rain, Fog$/],
  ["SERICOT", /^Using .+ \(Great\)$/],
  ["WORTHSTONE", /^Using .+ \(Ultra\)$/],
] as const)("%s is told how it evolves", (source, description) => {
  // Only the first record of a species is looked at, so reordering its list can break this test.
  expect(from(source)[0]!.description).toMatch(description);
});

test("the ball that a second creature goes into is named", () => {
  // The second record is YUANGUI, by the order that is fixed above.
  const [, second] = from("WIMBLES");
  expect(second!.description).toBe("Level 88, with room in the party and a Surefire Ball");
});
