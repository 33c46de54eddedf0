/*
 * Holds the creature, move, evolution and biome tables to numeric bounds, so that a change of data
 * that upsets the balance fails a test. The tables are filled once before the tests and then only
 * read, so no test depends on another. Small predicates over a species, such as its stage or how
 * early it can be met, are shared between the tests. For learnsets a move is first turned into an
 * average damage, and what a species knows at a level is then compared with a bound. Offenders are
 * usually gathered by name and compared with an empty list, so a failure shows who broke the rule.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { getEnumValues } from "../../src/core/enumerations";
import { CritterType, SpeciesWildEvolutionDelay, Stat } from "../../src/core/enums/creature";
import { MoveCategory, MultiHitType } from "../../src/core/enums/move";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { BiomeId, BiomePoolTier } from "../../src/core/enums/world";
import { biomeDepths } from "../../src/data/biomes/biome-links";
import { initBiomes } from "../../src/data/biomes/init-biomes";
import { speciesBiomes } from "../../src/data/biomes/pools";
import { FriendshipMoveTypeEvolutionCondition, MoveTypeEvolutionCondition } from "../../src/data/evolutions/conditions";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { defaultStarterSpecies } from "../../src/data/evolutions/default-starters";
import { speciesTmMoves } from "../../src/data/learnsets/machine-moves";
import { allSpecies, getCritterSpecies } from "../../src/data/species/all-species";
import type { CritterSpecies } from "../../src/data/species/critter-species";
import { allMoves } from "../../src/moves/all-moves";
import "../../src/moves/attrs/all";
import { initMoves } from "../../src/moves/init-moves";
import type { Move } from "../../src/moves/move";
import { loadSpecies } from "./world";

// The rows of test.each are evaluated before this hook runs, so they may hold only predicates and
// numbers; the tables themselves are read inside the test bodies.
beforeAll(async () => {
  await loadSpecies();
  initMoves();
  initBiomes();
});

const idsOf = (species: CritterSpecies[]): string[] => species.map(({ speciesId }) => SpeciesId[speciesId]);
const isGreat = (species: CritterSpecies): boolean => species.legendary || species.subLegendary || species.mythical;
const evolves = ({ speciesId }: CritterSpecies): boolean => speciesId in critterEvolutions;
/**
 * A species with no earlier stage counts as 1, one with two earlier stages as 3.
 */
const stageOf = (species: CritterSpecies): number => 1 + species.getPrevolutionLevels().length;
/**
 * Every step on the way must have been possible by that level: with steps at 16 and 36, a third
 * stage does not exist at level 30. A first stage has no steps, and so exists at any level.
 */
const existsAt = (species: CritterSpecies, level: number): boolean =>
  species.getPrevolutionLevels().every(([, from]) => from <= level);

/** In one of the first so many biomes of a run, and not too rare there. */
const livesWithin = ({ speciesId }: CritterSpecies, biomes: number, rarest: BiomePoolTier): boolean =>
  speciesBiomes[speciesId].some(({ biome, tier }) => biomeDepths[biome][0] < biomes && tier <= rarest);

// The two numbers bound the median of the class, not its members, so a few outliers are allowed.
// The row for third stages does not exclude great species, unlike the four rows before it.
test.each<[string, (species: CritterSpecies) => boolean, number, number]>([
  ["young ones", (s) => !isGreat(s) && evolves(s) && stageOf(s) === 1, 290, 330],
  ["middle stages", (s) => !isGreat(s) && evolves(s) && stageOf(s) === 2, 390, 430],
  ["those who never change", (s) => !isGreat(s) && !evolves(s) && stageOf(s) === 1, 460, 500],
  ["second and last stages", (s) => !isGreat(s) && !evolves(s) && stageOf(s) === 2, 480, 510],
  ["third stages", (s) => stageOf(s) === 3, 515, 545],
  ["the sub-legendary", (s) => s.subLegendary, 560, 590],
  ["the mythical", (s) => s.mythical, 590, 620],
  ["the legendary", (s) => s.legendary, 650, 690],
])("the stats of %s are those of their class", (_name, isOfClass, least, most) => {
  const totals = allSpecies.filter(isOfClass).map(({ baseTotal }) => baseTotal);
  // Halving rounds down: five totals give index 2, and four also give index 2, the upper of the
  // two in the middle. A class that matches nobody gives undefined, which fails the comparisons
  // below.
  const middle = totals.toSorted((a, b) => a - b)[totals.length >> 1];
  expect(middle).toBeGreaterThanOrEqual(least);
  expect(middle).toBeLessThanOrEqual(most);
});

test("every type has early, common, strong and great members", () => {
  const wanted: Record<string, (species: CritterSpecies) => boolean> = {
    // Tiers are compared as numbers, a lower one being more common, so this accepts RARE and
    // whatever is easier to meet, in biomes of depth 0 or 1.
    early: (species) => stageOf(species) === 1 && livesWithin(species, 2, BiomePoolTier.RARE),
    // Any biome nearer than END will do here, but only in the COMMON tier.
    common: (species) => livesWithin(species, biomeDepths[BiomeId.END][0], BiomePoolTier.COMMON),
    strong: (species) => !isGreat(species) && species.baseTotal >= 520,
    great: isGreat,
  };
  const types = getEnumValues(CritterType).filter((type) => type >= CritterType.NORMAL && type <= CritterType.FAIRY);
  // Each type is tried against each kind, and a gap is reported as a text such as "great FAIRY".
  // One species may fill several kinds at once.
  const lacking = types.flatMap((type) =>
    Object.entries(wanted)
      .filter(([, isWanted]) => !allSpecies.some((species) => species.isOfType(type) && isWanted(species)))
      .map(([kind]) => `${kind} ${CritterType[type]}`),
  );
  expect(lacking).toEqual([]);
});

describe("learnsets", () => {
  const CATCHES = ["SacrificialAttr", "SacrificialAttrOnHit", "HalfSacrificialAttr", "RechargeAttr"] as const;
  // How many strikes a multi-hit move is counted for; a type of multi-hit without an entry counts
  // as 3 in blowOf.
  const STRIKES: Partial<Record<MultiHitType, number>> = { [MultiHitType._2]: 2, [MultiHitType._10]: 6 };
  /** A woodworm and its cocoon are meant to grow out of it, and the other two borrow their moves. */
  const ODD_ONES = [SpeciesId.WIMBLE, SpeciesId.DOWLET, SpeciesId.BRUSHET, SpeciesId.PLIMM];

  /** What an attack does on average if it can be used turn after turn; 0 for any other move. */
  function blowOf(move: Move): number {
    // Even a single condition rules a move out, whatever it asks for, because the value is meant
    // for attacks that work every turn.
    const hasCatch = move.isChargingMove() || move.conditions.length > 0 || CATCHES.some((name) => move.hasAttr(name));
    // The last comparison relies on the order of MoveId: that move and whatever has a higher id
    // are left out of the reckoning.
    if (move.power <= 0 || hasCatch || move.isUnimplemented() || move.id >= MoveId.YJTL) {
      return 0;
    }
    const [multiHit] = move.getAttrs("MultiHitAttr");
    const strikes = multiHit ? (STRIKES[multiHit.multiHitType] ?? 3) : 1;
    // An accuracy of -1 is taken as a sure hit. A move of power 25 that strikes twice with
    // accuracy 90 is worth 25 * 2 * 0.9 = 45.
    return move.power * strikes * (move.accuracy === -1 ? 1 : move.accuracy / 100);
  }

  /** Of its own type, and made with an attacking stat that is not much the worse of its two. */
  function suits(species: CritterSpecies, move: Move): boolean {
    const [physical, special] = [species.getBaseStat(Stat.ATK), species.getBaseStat(Stat.SPATK)];
    // Whatever is not physical is measured by SPATK. With 100 ATK and 80 SPATK a special move
    // still suits, since 80 reaches 0.8 * 100; with 79 it would not.
    const used = move.category === MoveCategory.PHYSICAL ? physical : special;
    return species.isOfType(move.type) && used >= 0.8 * Math.max(physical, special);
  }

  const knownAt = (species: CritterSpecies, level: number): Move[] =>
    species.getLevelMoves().flatMap(([at, move]) => (at <= level ? [allMoves[move]!] : []));
  // The leading 0 keeps the result a number when nothing is known yet, as Math.max of no arguments
  // is -Infinity.
  const bestAt = (species: CritterSpecies, level: number): number =>
    Math.max(0, ...knownAt(species, level).map((move) => (suits(species, move) ? blowOf(move) : 0)));

  test.each([
    [5, 34, 55],
    [12, 45, 70],
    [20, 55, 80],
    [30, 63, 90],
    [45, 70, 100],
    [60, 75, 120],
  ])(
    "at level %i a creature has an attack that suits it and is worth %i, if there is one up to %i",
    (level, least, most) => {
      // These moves are the excuse: a creature below the bound is reported only if some move
      // within the range would suit it. At level 5 a best attack of 30 passes when no suitable
      // move is worth 34 to 55.
      const fitting = allMoves.filter((move) => blowOf(move) >= least && blowOf(move) <= most);
      const weak = allSpecies.filter(
        (species) =>
          existsAt(species, level) &&
          !ODD_ONES.includes(species.speciesId) &&
          bestAt(species, level) < least &&
          fitting.some((move) => suits(species, move) && move.id !== MoveId.STRUGGLE),
      );
      expect(idsOf(weak)).toEqual([]);
    },
  );

  test.each([
    [5, 55],
    [9, 65],
    [15, 80],
  ])("up to level %i no young creature has an attack worth more than %i", (level, most) => {
    const young = allSpecies.filter((s) => stageOf(s) === 1 && !isGreat(s) && !ODD_ONES.includes(s.speciesId));
    // Any known attack counts here, whether or not it suits the creature, so a strong move of a
    // foreign type is caught as well.
    expect(idsOf(young.filter((species) => knownAt(species, level).some((move) => blowOf(move) > most)))).toEqual([]);
  });

  test.each([
    [5, 40],
    [9, 58],
    [18, 70],
  ])("at level %i what a new player owns has an attack that suits it and is worth %i", (level, least) => {
    const starters = defaultStarterSpecies.map((id) => getCritterSpecies(id)!);
    // Unlike the test for all species, this one accepts no excuse: a starter below the bound fails
    // even if no fitting move exists.
    expect(idsOf(starters.filter((species) => bestAt(species, level) < least))).toEqual([]);
  });

  test("a type of move that an evolution asks for can be learned", () => {
    const lacking = Object.entries(critterEvolutions).flatMap(([id, evolutions]) => {
      // Moves count whatever the level they are learned at. An entry of the machine table may be a
      // bare id or a list that starts with one or holds several, and flat() brings both to one
      // level.
      const taught = [
        ...getCritterSpecies(Number(id))!
          .getLevelMoves()
          .map(([, move]) => move),
        ...(speciesTmMoves[Number(id) as SpeciesId] ?? []).flat(),
      ];
      const types = taught.map((move) => allMoves[move as MoveId]?.type);
      return evolutions.filter(
        ({ condition }) =>
          (condition instanceof MoveTypeEvolutionCondition ||
            condition instanceof FriendshipMoveTypeEvolutionCondition) &&
          !types.includes(condition.type),
      );
    });
    // The names are those of the species evolved into, not of the one that lacks the move.
    expect(lacking.map(({ speciesId }) => SpeciesId[speciesId])).toEqual([]);
  });

  test("nobody learns a move that cannot be used", () => {
    // Forms have learnsets of their own, so they are checked beside the species itself.
    const taught = allSpecies.flatMap((species) => [species, ...species.forms].flatMap((form) => form.getLevelMoves()));
    expect(taught.filter(([, move]) => allMoves[move]!.isUnimplemented())).toEqual([]);
  });
});

describe("the first waves", () => {
  test("what is common there is weaker than what a new player owns", () => {
    const weakest = Math.min(...defaultStarterSpecies.map((id) => getCritterSpecies(id)!.baseTotal));
    const common = allSpecies.filter((s) => stageOf(s) === 1 && livesWithin(s, 2, BiomePoolTier.COMMON));
    // A total equal to that of the weakest starter already fails.
    expect(idsOf(common.filter(({ baseTotal }) => baseTotal >= weakest))).toEqual([]);
  });

  test("nothing that evolves without a level is soon met grown up", () => {
    // Level 1 stands for an evolution that asks for no level. The delay is compared by the order
    // of the enum, and a species without evolutions is passed over by the optional call.
    const hasty = allSpecies.filter(
      (species) =>
        livesWithin(species, 3, BiomePoolTier.RARE) &&
        critterEvolutions[species.speciesId]?.some(
          ({ level, wildDelay }) => level === 1 && wildDelay < SpeciesWildEvolutionDelay.LONG,
        ),
    );
    expect(idsOf(hasty)).toEqual([]);
  });

  test("young creatures give the experience that a party of six needs to keep up", () => {
    const young = allSpecies.filter((species) => !isGreat(species) && evolves(species));
    // A base total of 300 calls for at least 100 base experience.
    expect(idsOf(young.filter(({ baseExp, baseTotal }) => baseExp < baseTotal / 3))).toEqual([]);
  });
});
