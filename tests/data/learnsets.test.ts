import { beforeAll, expect, test } from "vitest";
import { ModifierTier } from "../../src/core/enums/item";
import { MoveCategory } from "../../src/core/enums/move";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import {
  critterFormLevelMoves,
  critterSpeciesLevelMoves,
  ON_EVOLUTION_LEVEL,
  RELEARN_ONLY_LEVEL,
} from "../../src/data/learnsets/level-moves";
import { speciesTmMoves, tmPoolTiers, tmSpecies } from "../../src/data/learnsets/machine-moves";
import { allSpecies } from "../../src/data/species/all-species";
import { speciesEggMoves } from "../../src/data/starters/egg-moves";
import { speciesStarterCosts } from "../../src/data/starters/starter-costs";
import { allMoves } from "../../src/moves/all-moves";
import "../../src/moves/attrs/all";
import { initMoves } from "../../src/moves/init-moves";
import { countBy, loadSpecies } from "./world";

beforeAll(async () => {
  await loadSpecies();
  initMoves();
});

const formLists = Object.values(critterFormLevelMoves).flatMap((lists) => Object.entries(lists));
const isAttack = (move: MoveId): boolean => allMoves[move]!.category !== MoveCategory.STATUS;

test("every species learns by level, what comes with an evolution first", () => {
  expect(Object.keys(critterSpeciesLevelMoves)).toEqual(allSpecies.map(({ speciesId }) => `${speciesId}`));
  const outOfOrder = Object.entries(critterSpeciesLevelMoves).filter(([, moves]) =>
    moves.some(([level], i) => i > 0 && level < moves[i - 1]![0]),
  );
  expect(outOfOrder.map(([species]) => SpeciesId[Number(species)])).toEqual(["WIMBLE"]);
  expect(critterSpeciesLevelMoves[SpeciesId.WIMBLE]!.at(-1)).toEqual([6, MoveId.DRAGON_ASCENT]);
});

test("whoever has to know a move to evolve learns it in time", () => {
  const needed: [SpeciesId, MoveId, number][] = [
    [SpeciesId.HOLLICK, MoveId.LOW_SWEEP, 20],
    [SpeciesId.HOLLICK, MoveId.MACH_PUNCH, 20],
    [SpeciesId.HOLLICK, MoveId.RAPID_SPIN, 20],
    [SpeciesId.KESSOM, MoveId.HYPER_DRILL, 32],
    [SpeciesId.TATTLET, MoveId.CHATTER, 14],
    [SpeciesId.FIZZLET, MoveId.CELEBRATE, 28],
  ];
  const late = needed.filter(
    ([species, move, level]) => !critterSpeciesLevelMoves[species]!.some(([at, known]) => known === move && at < level),
  );
  expect(late).toEqual([]);
});

test("92 forms learn in their own way, each giant form its own move", () => {
  const counts = Object.values(critterFormLevelMoves).map((lists) => Object.keys(lists).length);
  expect(countBy(counts, (count) => count)).toEqual({ 1: 43, 2: 8, 3: 5, 5: 2, 8: 1 });
  expect(countBy(formLists, ([index]) => index)).toEqual({ 1: 55, 2: 18, 3: 8, 4: 3, 5: 3, 6: 2, 7: 1, 8: 1, 9: 1 });
  expect(formLists.flatMap(([, moves]) => moves)).toHaveLength(1676);
  expect(countBy(formLists, ([, moves]) => moves.filter(([level]) => level === 0).length)).toEqual({
    0: 34,
    1: 47,
    2: 11,
  });
  const giantMoves = formLists.flatMap(([, moves]) => moves).filter(([, move]) => move >= MoveId.COLOSS_GOLD_RUSH);
  expect(giantMoves.every(([level]) => level === 0)).toBe(true);
  expect(new Set(giantMoves.map(([, move]) => move)).size).toBe(33);
});

test("the lists of forms keep to their lengths, and four of them stray from the order", () => {
  const lengths = formLists.map(([, moves]) => moves.length);
  expect([Math.min(...lengths), Math.max(...lengths)]).toEqual([12, 50]);
  const rank = (level: number): number => (level === ON_EVOLUTION_LEVEL ? -Infinity : level);
  const strays = formLists.filter(([, moves]) =>
    moves.some(([level], i) => i > 0 && rank(level) < rank(moves[i - 1]![0])),
  );
  expect(strays).toHaveLength(4);
  expect(formLists.filter(([, moves]) => moves.some(([level]) => level === RELEARN_ONLY_LEVEL))).toHaveLength(1);
});

test("342 machines, from common to outlawed", () => {
  const machines = Object.keys(tmSpecies).map((move): MoveId => Number(move));
  expect(countBy(Object.values(tmPoolTiers), (tier) => ModifierTier[tier])).toEqual({
    COMMON: 127,
    GREAT: 139,
    ULTRA: 50,
    OUTLAW: 26,
  });
  expect([machines.indexOf(MoveId.FY), machines.indexOf(MoveId.HJSLJ), machines.length]).toEqual([332, 341, 342]);
  const attacks = (tier: ModifierTier, from: number, to: number): number =>
    machines.filter((move) => {
      const { power } = allMoves[move]!;
      return tmPoolTiers[move] === tier && isAttack(move) && power >= from && power <= to;
    }).length;
  expect([
    attacks(ModifierTier.COMMON, -1, 999),
    attacks(ModifierTier.COMMON, -1, 60),
    attacks(ModifierTier.GREAT, -1, 999),
    attacks(ModifierTier.GREAT, 60, 90),
    attacks(ModifierTier.ULTRA, -1, 999),
    attacks(ModifierTier.ULTRA, 80, 150),
  ]).toEqual([48, 41, 129, 99, 50, 45]);
});

test("a form can learn from machines what its species can't", () => {
  expect(tmSpecies[MoveId.SURF]).toContainEqual([SpeciesId.FLICKETT, "wash"]);
  expect(tmSpecies[MoveId.THUNDERBOLT]).toContain(SpeciesId.FLICKETT);
  expect(speciesTmMoves[SpeciesId.FLICKETT]).toContainEqual(["wash", MoveId.SURF]);
  expect(speciesTmMoves[SpeciesId.PLIMM]).toBeUndefined();
});

test("every starter has four egg moves, the rare one last", () => {
  expect(Object.keys(speciesEggMoves)).toEqual(Object.keys(speciesStarterCosts));
  const rows = Object.values(speciesEggMoves);
  expect(rows.every((moves) => new Set(moves).size === 4)).toBe(true);
  const common = new Set(rows.flatMap((moves) => moves.slice(0, 3)));
  const rare = new Set(rows.map((moves) => moves[3]!));
  expect([common.size, rare.size, new Set([...common, ...rare]).size]).toEqual([330, 137, 361]);
  const counts = countBy(rows.flat(), (move) => MoveId[move]!);
  expect([counts["EARTH_POWER"], Math.max(...Object.values(counts))]).toEqual([43, 43]);
  expect(rows.filter((moves) => moves[3] === MoveId.VICTORY_DANCE)).toHaveLength(23);
});
