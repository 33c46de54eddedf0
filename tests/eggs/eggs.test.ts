/*
 * Pins down how eggs get their tier, species and coat, how they survive a save, and how vouchers
 * are granted. Each test works on a fresh GameData set on the scene, and making an egg can change
 * the pity counters and statistics in it, so the number and order of eggs made within a test
 * matter. Chance is held still by mocking Math.random or by giving the egg an id.
 */
import Phaser from "phaser";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { VariantTier } from "../../src/core/enums/creature";
import { EggSourceType, EggTier, GachaType } from "../../src/core/enums/egg";
import { VoucherType } from "../../src/core/enums/item";
import { SpeciesId } from "../../src/core/enums/species-id";
import { variantData } from "../../src/core/rules/variants";
import { eggTierCosts, speciesEggTiers } from "../../src/data/starters/egg-tiers";
import { getStarterSpeciesIds, speciesStarterCosts } from "../../src/data/starters/starter-costs";
import { Egg } from "../../src/eggs/egg";
import { EggData } from "../../src/eggs/egg-data";
import { rollEggTier } from "../../src/eggs/egg-rolls";
import { getLegendaryGachaSpeciesForTimestamp, getValidLegendaryGachaSpecies } from "../../src/eggs/egg-species";
import { pullEggs, PULLS } from "../../src/eggs/pulls";
import { GameData } from "../../src/save/game-data";
import { vouchers } from "../../src/save/vouchers";
import { useStandingUi } from "../ui/standing-ui";

const { COMMON, RARE, EPIC, LEGENDARY } = EggTier;
const DAY = 86_400_000;
const screen = useStandingUi();
let save: GameData;

beforeEach(() => {
  save = screen.game.scene.gameData = new GameData(screen.game.scene.player);
});

afterEach(() => vi.restoreAllMocks());

/**
 * The counts come in the order common, rare, epic, legendary, which the expected arrays below rely
 * on.
 */
const countTiers = (tiers: EggTier[]): number[] =>
  [COMMON, RARE, EPIC, LEGENDARY].map((tier) => tiers.filter((other) => other === tier).length);

test("every starter has a tier, most of them the one of their cost", () => {
  const starters = getStarterSpeciesIds();
  // Gives -1 for a cost below the tier's range, 0 within it and 1 above it. With a range of 4 to
  // 5, a cost of 6 is clamped to 5, and the sign of 6 - 5 is 1.
  const outside = starters.map((species) => {
    const [lowest, highest] = eggTierCosts[speciesEggTiers[species]!];
    const cost = speciesStarterCosts[species]!;
    return Math.sign(cost - Phaser.Math.Clamp(cost, lowest, highest));
  });
  expect(starters.filter((species) => speciesEggTiers[species] === undefined)).toEqual([]);
  const counts = countTiers(Object.values(speciesEggTiers));
  // No tier may hold more species than the one before it; equal counts pass.
  expect(counts).toEqual(counts.toSorted((a, b) => b - a));
  expect(outside.filter((side) => side !== 0).length / starters.length).toBeLessThan(0.15);
});

test.each([
  [EggSourceType.GACHA_MOVE, [204, 44, 7, 1]],
  [EggSourceType.GACHA_LEGENDARY, [203, 44, 7, 2]],
])("the tiers of 256 draws from machine %i", (source, counts) => {
  // The draws walk evenly from 0 to 255/256, so the counts are the exact odds out of 256. The
  // legendary machine's second legendary egg comes out of the common share: 203 instead of 204.
  let drawn = 0;
  vi.spyOn(Math, "random").mockImplementation(() => drawn++ / 256);
  expect(countTiers(Array.from({ length: 256 }, () => rollEggTier(source)))).toEqual(counts);
});

test("the ninth common egg in a row is a rare one", () => {
  // Each egg asks for COMMON, so a rare one can only come from the pity counter.
  const pull = (): Egg => new Egg({ pulled: true, sourceType: EggSourceType.GACHA_LEGENDARY, tier: COMMON, id: 1 });
  expect(countTiers(Array.from({ length: 9 }, () => pull().tier))).toEqual([8, 1, 0, 0]);
  // The rare counter is back at 0 after the ninth egg. The epic one has gone up by one a pull, to
  // 9, and the legendary one by two, to 18.
  expect(save.eggPity).toEqual([0, 0, 9, 18]);
  expect([save.eggs.length, save.gameStats.eggsPulled, save.gameStats.rareEggsPulled]).toEqual([9, 9, 1]);
});

test("a great pull without luck still brings an epic egg, and leaves the run's draws alone", () => {
  vi.spyOn(Math, "random").mockReturnValue(0.9);
  // Phaser's seeded generator drives the run, so its state must be the same before and after the
  // pull.
  const state = Phaser.Math.RND.state();
  // 22 + 2 + 1 makes 25 eggs. Two rare ones fit the pity rule, which falls due at the ninth and
  // the eighteenth; the epic one is the last of the pull.
  expect(countTiers(pullEggs(PULLS[4]!, GachaType.SHINY).map(({ tier }) => tier))).toEqual([22, 2, 1, 0]);
  expect(save.eggs.at(-1)).toMatchObject({ tier: EPIC, sourceType: EggSourceType.GACHA_SHINY, hatchWaves: 5 });
  expect(Phaser.Math.RND.state()).toBe(state);
});

test("after nine owned species comes a new one, as long as there is one", () => {
  const missing = getValidLegendaryGachaSpecies()[3]!;
  getValidLegendaryGachaSpecies().forEach((species) => (save.bestiaryData[species]!.caughtAttr = 1n));
  save.unlockPity[LEGENDARY] = 9;
  // With every legend owned there is nothing new to give, so the counter goes from 9 to 10 and
  // stays there for the second egg.
  [1, 2].forEach(() => new Egg({ tier: LEGENDARY }));
  expect(save.unlockPity[LEGENDARY]).toBe(10);
  save.bestiaryData[missing]!.caughtAttr = 0n;
  // The array is evaluated from left to right, so the counter is read after the new egg has set it
  // back to 0.
  expect([new Egg({ tier: LEGENDARY }).species, save.unlockPity[LEGENDARY]]).toEqual([missing, 0]);
});

test("one common egg in 204 stands apart", () => {
  // 408 is 2 × 204, so this id is one of those that stand apart.
  const egg = new Egg({ pulled: true, tier: COMMON, id: 408 });
  expect([egg.getKey(), egg.hatchWaves, save.gameStats.tullowEggsPulled]).toEqual(["tullow", 5, 1]);
  expect([SpeciesId.TIDRIN, SpeciesId.TULLOW]).toContain(egg.species);
});

test("each legend is featured for one day before any comes again", () => {
  const legends = getValidLegendaryGachaSpecies();
  // Starting at a multiple of the number of legends puts day 0 at the start of a round, so the
  // days that follow cover exactly one round.
  const at = (day: number): SpeciesId => getLegendaryGachaSpeciesForTimestamp((800 * legends.length + day) * DAY);
  expect(legends).not.toContain(SpeciesId.VORLAXIS);
  expect(new Set(legends.map((_, day) => at(day)))).toEqual(new Set(legends));
  expect(at(0.9)).toBe(at(0));
});

test("an egg comes through a save as it was, and hatches the same creature", () => {
  const egg = new Egg({ species: SpeciesId.TOVEL, isShiny: true, overrideHiddenAbility: true, eggMoveIndex: 3 });
  // Going through JSON text leaves only plain data, as in a stored save, from which toEgg has to
  // rebuild the whole egg.
  const loaded = new EggData(JSON.parse(JSON.stringify(new EggData(egg)))).toEgg();
  expect([egg.tier, egg.hatchWaves]).toEqual([RARE, 2]);
  expect(loaded).toEqual(egg);
  const [first, second] = [egg, loaded].map((one) => {
    const { ivs, nature, gender, abilityIndex, shiny, level } = one.generatePlayerCritter();
    return { ivs, nature, gender, abilityIndex, shiny, level };
  });
  // The spread demands that both creatures agree, while the fields after it also fix the values
  // that the egg's options call for.
  expect(first).toEqual({ ...second, abilityIndex: 2, shiny: true, level: 1 });
});

test("an early save's egg gets a species of the tier that its id tells", () => {
  const egg = new EggData({ id: 2 ** 31 + 5, species: 0, gachaType: 1, hatchWaves: 40, timestamp: 0 }).toEgg();
  expect([egg.tier, egg.getEggTier(), egg.sourceType, egg.hatchWaves]).toEqual([EPIC, EPIC, 1, 40]);
  // Turning saved data into an egg does not add it to the player's eggs.
  expect(save.eggs).toEqual([]);
});

test("a rare coat is lost only where the species is known to have none", () => {
  const coatOf = (species: SpeciesId): VariantTier => new Egg({ species, variantTier: VariantTier.EPIC }).variantTier;
  // While the table has no entries, nothing is known about coats and the egg keeps its own. Once
  // it has one, a species absent from it counts as having none, so TOVEL drops to STANDARD below.
  expect(coatOf(SpeciesId.TOVEL)).toBe(VariantTier.EPIC);
  variantData[SpeciesId.HEDLIN] = [0, 1, 1];
  expect([SpeciesId.TOVEL, SpeciesId.HEDLIN].map(coatOf)).toEqual([VariantTier.STANDARD, VariantTier.EPIC]);
  // With no species given, a rare coat narrows the choice to species in the table, and HEDLIN is
  // the only one there.
  expect(new Egg({ tier: COMMON, id: 1, variantTier: VariantTier.RARE }).species).toBe(SpeciesId.HEDLIN);
  // The table is shared by the module, so a leftover entry would change what later eggs get.
  delete variantData[SpeciesId.HEDLIN];
});

test("a boss gives its voucher once", () => {
  const { scene } = screen.game;
  expect(vouchers.CLASSIC_VICTORY!.voucherType).toBe(VoucherType.GOLDEN);
  expect(vouchers.ROSTAN!.description).toBe("Defeat Rostan  (Gym Leader)");
  expect(Object.keys(vouchers).filter((id) => id.startsWith("RIVAL"))).toEqual([]);
  expect(["ROSTAN", "ROSTAN", "AURELIO"].map((id) => scene.validateVoucher(vouchers[id]!))).toEqual([
    true,
    false,
    true,
  ]);
  // ROSTAN and AURELIO bring one voucher each, of kinds 1 and 2; the second win over ROSTAN adds
  // nothing.
  expect(save.voucherCounts).toEqual({ 0: 0, 1: 1, 2: 1, 3: 0 });
});
