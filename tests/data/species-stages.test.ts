/*
 * Checks which stage of an evolutionary line turns up at a given level, in the wild and with
 * trainers. The species are loaded once, but the scene is set anew before each test, which seeds
 * the random generator afresh. Draws therefore repeat from run to run and don't depend on which
 * tests ran before. The random tests roll many times through `draw` and compare counts by name.
 */
import { beforeAll, beforeEach, expect, test } from "vitest";
import { SpeciesId } from "../../src/core/enums/species-id";
import { PartyMemberStrength } from "../../src/core/enums/trainer";
import { getCritterSpecies } from "../../src/data/species/all-species";
import type { CritterSpecies } from "../../src/data/species/critter-species";
import { getMirevaxStarters } from "../../src/data/species/mirevax-starters";
import { setScene } from "./scene";
import { countBy, loadSpecies } from "./world";

beforeAll(() => loadSpecies());
beforeEach(() => setScene());

const { STRONG, WEAK } = PartyMemberStrength;
const species = (name: keyof typeof SpeciesId): CritterSpecies => getCritterSpecies(SpeciesId[name])!;
/**
 * A species that was never rolled has no key in the result, rather than a zero.
 */
const draw = (times: number, roll: () => SpeciesId): Record<string, number> =>
  countBy(Array.from({ length: times }, roll), (id) => SpeciesId[id]!);

test.each([
  [15, "HEDLIN"],
  [16, "BRIARROW"],
  [33, "BRIARROW"],
  [34, "MAZEWYN"],
] as const)("a last stage at level %i is met as %s", (level, stage) => {
  // The last stage is asked, and the answer goes back down the line when the level is too low for
  // it. The rows sit on both sides of each threshold, 16 and 34.
  expect(SpeciesId[species("MAZEWYN").getSpeciesForLevel(level)]).toBe(stage);
});

test("an evolution grows likelier over the levels after its own", () => {
  const gameMode = {} as never;
  const wild = (level: number): number =>
    draw(400, () => species("HEDLIN").getWildSpeciesForLevel(level, { allowEvolving: true, gameMode })).BRIARROW ?? 0;
  expect(wild(15)).toBe(0);
  // A precision of one digit allows a difference below 0.05, so between 180 and 220 of the 400
  // rolls must have evolved.
  expect(wild(16) / 400).toBeCloseTo(0.5, 1);
  expect(wild(24)).toBe(400);
});

test("late in a run trainers bring what has evolved", () => {
  const late = draw(50, () => species("HEDLIN").getTrainerSpeciesForLevel(60, true, WEAK, 80));
  expect(late).toEqual({ MAZEWYN: 50 });
});

test("only trainers bring relatives from elsewhere", () => {
  const wild = draw(200, () => species("WIMBLE").getSpeciesForLevel(40, { allowEvolving: true }));
  const trained = draw(400, () => species("WIMBLE").getTrainerSpeciesForLevel(40, true, STRONG));
  // The wild count is undefined because the name was never rolled. A missing count for trainers
  // would make the comparison false and fail the test.
  expect([wild["WIMBLES"], trained["WIMBLES"]! > 0]).toEqual([undefined, true]);
});

test.each([
  [20, true, true, "HEDLIN"],
  [20, true, false, "MAZEWYN"],
  [20, false, true, "MAZEWYN"],
  [21, true, true, "MAZEWYN"],
])("on wave %i, classic road %s, trainer %s, a trainer brings %s", (waveIndex, leadsToSummit, hasTrainer, stage) => {
  // This replaces the scene from `beforeEach`. The first stage is kept only when all three hold:
  // wave 20, the classic road and a trainer present. Every other row changes one of them and gets
  // the last stage.
  setScene({ currentBattle: { waveIndex, trainer: hasTrainer ? {} : null }, gameMode: { leadsToSummit } });
  expect(SpeciesId[species("HEDLIN").getTrainerSpeciesForLevel(60, true, WEAK, 80)]).toBe(stage);
});

test("a simulated life passes its stages in order and in time", () => {
  for (let i = 0; i < 100; i++) {
    // The second argument alternates, so both of its values are tried 50 times.
    const chain = species("MAZEWYN").getSimulatedEvolutionChain(40, i % 2 === 0);
    expect(chain.map(([stage]) => SpeciesId[stage])).toEqual(["HEDLIN", "BRIARROW", "MAZEWYN"]);
    const [, [, second], [, third]] = chain as [[SpeciesId, number], [SpeciesId, number], [SpeciesId, number]];
    // Levels 16 and 34 would pass. Levels 16 and 16 would not, since the third stage must come
    // later than the second.
    expect(second >= 16 && second < 40 && third > second && third <= 40).toBe(true);
  }
  // A species that stands alone has one entry, beginning at level 1.
  expect(species("LARDERIK").getSimulatedEvolutionChain(40)).toEqual([[SpeciesId.LARDERIK, 1]]);
});

test("the day has its five starters, whatever was drawn before", () => {
  const first = getMirevaxStarters();
  // This call comes between the two lookups, and whatever it draws from the shared generator must
  // leave the starters unchanged.
  species("HEDLIN").getSpeciesForLevel(20, { allowEvolving: true });
  expect(getMirevaxStarters()).toEqual(first);
  expect(new Set(first).size).toBe(5);
});
