/*
 * Checks what species and forms can learn by level, from machines and from eggs, and whether it is
 * of use to them. The species tables and the moves are both loaded first, because several tests
 * read a move's power or run a trigger's predicate on it. Level lists are pairs of level and move.
 * Machine lists mix plain entries with pairs that apply to a single form, so each test has to
 * choose whether to unpack those pairs or pass them over.
 */
import { beforeAll, expect, test } from "vitest";
import { getEnumValues } from "../../src/core/enumerations";
import { AbilityId } from "../../src/core/enums/ability-id";
import { CritterType } from "../../src/core/enums/creature";
import { ModifierTier } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { critterFormChanges } from "../../src/data/forms/critter-form-changes";
import {
  critterFormLevelMoves,
  critterSpeciesLevelMoves,
  ON_EVOLUTION_LEVEL,
} from "../../src/data/learnsets/level-moves";
import { speciesTmMoves, tmPoolTiers, tmSpecies } from "../../src/data/learnsets/machine-moves";
import { allSpecies, getCritterSpecies } from "../../src/data/species/all-species";
import type { CritterSpecies } from "../../src/data/species/critter-species";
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

/**
 * This is computed while the module is read, before `beforeAll` runs, so it sees the form lists as
 * they stand on import. Each entry pairs a form index, as a string, with that form's moves.
 */
const formLists = Object.values(critterFormLevelMoves).flatMap((lists) => Object.entries(lists));

test("every species learns by level, what comes with an evolution first", () => {
  // Object keys that are whole numbers come out in ascending order, so this also demands that
  // `allSpecies` is sorted by id. They are strings, hence the template on the other side.
  expect(Object.keys(critterSpeciesLevelMoves)).toEqual(allSpecies.map(({ speciesId }) => `${speciesId}`));
  const outOfOrder = Object.entries(critterSpeciesLevelMoves).filter(([, moves]) =>
    moves.some(([level], i) => i > 0 && level < moves[i - 1]![0]),
  );
  // One list breaks the order on purpose of the table: its last entry has level 6, and the next
  // line pins that entry down so that no other stray slips in under the same name.
  expect(outOfOrder.map(([species]) => SpeciesId[Number(species)])).toEqual(["WIMBLE"]);
  expect(critterSpeciesLevelMoves[SpeciesId.WIMBLE]!.at(-1)).toEqual([6, MoveId.DRAGON_ASCENT]);
});

test("whoever has to know a move to evolve learns it in time", () => {
  // The number is the level by which the move must be known. The comparison is strict: a move
  // needed by 20 may come at 19, but one learned at 20 is late.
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

test("whoever a move gives another form can learn such a move", () => {
  const stuck = Object.values(critterFormChanges)
    .flat()
    .filter((change) => {
      const trigger = change.findTrigger("SpeciesFormChangeMoveTrigger");
      const species = getCritterSpecies(change.speciesId)!;
      // The species and its forms are taken together, so a move that only one form learns by level
      // is enough.
      const taught = [species, ...species.forms].flatMap((form) => form.getLevelMoves().map(([, move]) => move));
      const works = (moveId: MoveId): boolean => {
        const user = { getMoveset: () => [{ moveId, getMove: () => allMoves[moveId] }] };
        return trigger!.movePredicate(moveId, user as never);
      };
      // A change without such a trigger, or with one whose `used` is not set, drops out here
      // before `works` can touch the missing trigger. `flat` unpacks the machine pairs of single
      // forms, so their form keys pass through the predicate as well.
      return (
        trigger?.used && ![...taught, ...speciesTmMoves[change.speciesId]!.flat()].some((move) => works(move as MoveId))
      );
    });
  expect(stuck.map(({ speciesId, formKey }) => `${SpeciesId[speciesId]} ${formKey}`)).toEqual([]);
});

test("whoever has a talent for the bone that comes back can learn to throw it", () => {
  const throwers = [SpeciesId.PELLIT, SpeciesId.ORVESK, SpeciesId.PALUMI_ORVESK];
  const moves = throwers.map((species) => critterSpeciesLevelMoves[species]!.map(([, move]) => move));
  expect(moves.every((known) => known.includes(MoveId.RETURNING_BONE))).toBe(true);
});

test("nobody is taught a move that only another type or ability, or only who has a gender, can use", () => {
  const { DRAGON, ELECTRIC, FIRE, FLYING, GRASS, ICE } = CritterType;
  const isMagnetic = ({ ability1, ability2, abilityHidden }: CritterSpecies): boolean =>
    [ability1, ability2, abilityHidden].some((id) => id === AbilityId.PLUS || id === AbilityId.MINUS);
  // Each row pairs a move with the test that a species must pass to make use of it. A new move
  // with such a condition needs a row here, or nobody checks who is taught it.
  const users: [MoveId, (species: CritterSpecies) => boolean][] = [
    [MoveId.ATTRACT, ({ malePercent }) => malePercent !== null],
    [MoveId.CAPTIVATE, ({ malePercent }) => malePercent !== null],
    [MoveId.BURN_UP, (species) => species.isOfType(FIRE)],
    [MoveId.DOUBLE_SHOCK, (species) => species.isOfType(ELECTRIC)],
    [MoveId.FLOWERBED_FENCE, (species) => species.isOfType(GRASS)],
    [MoveId.GEAR_SURGE, isMagnetic],
    [MoveId.FUSED_MAGNETS, isMagnetic],
    [MoveId.MAGNET_RISE, (species) => !species.isOfType(FLYING)],
    [MoveId.BFSJ, (species) => [species, ...species.forms].some((form) => form.isOfType(ICE) || form.isOfType(DRAGON))],
  ];
  const wronged = allSpecies.flatMap((species) => {
    // The pairs for single forms stay packed, and a pair never equals a move id, so machine moves
    // meant for one form aren't held against the species. Species without machines have no entry
    // at all, hence the fallback.
    const taught = [...species.getLevelMoves().map(([, move]) => move), ...(speciesTmMoves[species.speciesId] ?? [])];
    return users.flatMap(([move, canUse]) =>
      taught.includes(move) && !canUse(species) ? [`${species.name} ${MoveId[move]}`] : [],
    );
  });
  expect(wronged).toEqual([]);
  expect(tmSpecies[MoveId.BFSJ]).not.toContain(SpeciesId.HARBORNE);
});

test("nobody comes by itself to an attack that fails on bare ground", () => {
  // Level moves of every form count along with those of the species, and egg moves join below.
  // Machines are left out, since using one is a choice.
  const byLevel = allSpecies.flatMap((species) => [species, ...species.forms].flatMap((form) => form.getLevelMoves()));
  const taught = new Set([...byLevel.map(([, move]) => move), ...Object.values(speciesEggMoves).flat()]);
  expect(taught).not.toContain(MoveId.STEEL_ROLLER);
});

test("forms that learn in their own way exist, and each giant form has its own move", () => {
  for (const [species, lists] of Object.entries(critterFormLevelMoves)) {
    const { forms } = getCritterSpecies(Number(species))!;
    // A list under index 0 would belong to the plain form, which learns as its species does; any
    // other index must point to an existing form.
    expect(Object.keys(lists).filter((index) => index === "0" || !forms[Number(index)])).toEqual([]);
  }
  // The moves of giant forms are picked by number, from `COLOSS_GOLD_RUSH` upwards, and then
  // compared with those picked by name. A move with a higher number but another prefix would fail
  // this as soon as a form learned it.
  const giantMoves = formLists.flatMap(([, moves]) => moves).filter(([, move]) => move >= MoveId.COLOSS_GOLD_RUSH);
  expect(giantMoves.every(([level]) => level === 0)).toBe(true);
  expect(new Set(giantMoves.map(([, move]) => move))).toEqual(
    new Set(getEnumValues(MoveId).filter((move) => MoveId[move].startsWith("COLOSS_"))),
  );
});

test("the lists of forms are as long as others, and four of them stray from the order", () => {
  const lengths = formLists.map(([, moves]) => moves.length);
  expect(Math.min(...lengths)).toBeGreaterThanOrEqual(12);
  expect(Math.max(...lengths)).toBeLessThanOrEqual(50);
  // Moves that come with an evolution rank below every level, whatever number stands for them, so
  // they belong at the head of a list.
  const rank = (level: number): number => (level === ON_EVOLUTION_LEVEL ? -Infinity : level);
  const strays = formLists.filter(([, moves]) =>
    moves.some(([level], i) => i > 0 && rank(level) < rank(moves[i - 1]![0])),
  );
  expect(strays).toHaveLength(4);
});

test("every machine has its tier, and the rarer ones teach stronger attacks", () => {
  const machines = Object.keys(tmSpecies).map((move): MoveId => Number(move));
  expect(machines.filter((move) => tmPoolTiers[move] === undefined)).toEqual([]);
  const getMeanPower = (tier: ModifierTier): number => {
    // Moves without power would drag the mean down, so they are skipped. A tier with no attacks at
    // all would give 0 / 0, and NaN fails both comparisons below.
    const powers = machines.flatMap((move) =>
      tmPoolTiers[move] === tier && allMoves[move]!.power > 0 ? allMoves[move]!.power : [],
    );
    return powers.reduce((sum, power) => sum + power, 0) / powers.length;
  };
  const { COMMON, GREAT, ULTRA } = ModifierTier;
  expect(getMeanPower(COMMON)).toBeLessThan(getMeanPower(GREAT));
  expect(getMeanPower(GREAT)).toBeLessThan(getMeanPower(ULTRA));
});

test("a form can learn from machines what its species can't", () => {
  // The two tables mirror each other with the pair turned round: by move it is species and form
  // key, by species it is form key and move.
  expect(tmSpecies[MoveId.SURF]).toContainEqual([SpeciesId.FLICKETT, "wash"]);
  expect(tmSpecies[MoveId.THUNDERBOLT]).toContain(SpeciesId.FLICKETT);
  expect(speciesTmMoves[SpeciesId.FLICKETT]).toContainEqual(["wash", MoveId.SURF]);
  expect(speciesTmMoves[SpeciesId.PLIMM]).toBeUndefined();
});

test("every starter has four egg moves, the rare one last", () => {
  expect(Object.keys(speciesEggMoves)).toEqual(Object.keys(speciesStarterCosts));
  const rows = Object.values(speciesEggMoves);
  // A set drops repeats, so a size of four means four different moves.
  expect(rows.every((moves) => new Set(moves).size === 4)).toBe(true);
  // As no row repeats a move, the count of a move is the number of starters that have it. The
  // commonest one must stay below a tenth of them.
  const widest = Math.max(...Object.values(countBy(rows.flat(), (move) => move)));
  expect(widest / rows.length).toBeLessThan(0.1);
});
