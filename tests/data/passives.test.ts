/*
 * Makes sure that no species has a passive ability that is useless or harmful to it. Three tables
 * hold the rules: `needed` names moves without which a passive does nothing, `spoilt` names moves
 * that a passive works against, and `wasted` names kinds of species that gain nothing from it. The
 * single test at the end looks up each species' passive in all three. The moves must be
 * initialised first, as the rules read their flags, attributes, type and accuracy.
 */
import { beforeAll, expect, test } from "vitest";
import { AbilityId as A } from "../../src/core/enums/ability-id";
import { CritterType, Stat, StatusEffect } from "../../src/core/enums/creature";
import { MoveCategory, MoveFlags, MultiHitType } from "../../src/core/enums/move";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { allSpecies } from "../../src/data/species/all-species";
import type { CritterSpecies } from "../../src/data/species/critter-species";
import { speciesEggMoves } from "../../src/data/starters/egg-moves";
import { allMoves } from "../../src/moves/all-moves";
import "../../src/moves/attrs/all";
import { initMoves } from "../../src/moves/init-moves";
import type { Move } from "../../src/moves/move";
import { loadSpecies } from "./world";

beforeAll(async () => {
  await loadSpecies();
  initMoves();
});

const { DRAGON, ELECTRIC, FAIRY, FIRE, FLYING, GRASS, GROUND, ICE, NORMAL, POISON, ROCK, STEEL } = CritterType;
/**
 * These are spread into the row for creatures off the ground, so a surge added here is ruled out
 * for all of them at once.
 */
const SURGES = [A.ELECTRIC_SURGE, A.GRASSY_SURGE, A.MISTY_SURGE, A.PSYCHIC_SURGE];

type MoveTest = (move: Move) => boolean;
/**
 * This takes the flag first and returns the test, so the tables below can hold ready-made tests
 * that only want a move.
 */
const has = (flag: MoveFlags) => (move: Move) => move.hasFlag(flag);
/**
 * Status moves of the type don't count, as a passive that strengthens attacks would do nothing for
 * them.
 */
const isAttack = (type: CritterType) => (move: Move) => move.type === type && move.category !== MoveCategory.STATUS;
/** The condition that a move is there to give others. */
const getStatus = (move: Move): StatusEffect | undefined =>
  move.category === MoveCategory.STATUS
    ? move.getAttrs("StatusEffectAttr").find((attr) => !attr.selfTarget)?.effect
    : undefined;

/** They only help with such a move. */
const needed: Partial<Record<A, MoveTest>> = {
  [A.GURGLE_VOICE]: has(MoveFlags.SOUND_BASED),
  [A.LOUD_MOUTH]: has(MoveFlags.SOUND_BASED),
  [A.HEAVY_FISTS]: has(MoveFlags.PUNCHING_MOVE),
  [A.KEEN_BLADES]: has(MoveFlags.SLICING_MOVE),
  [A.CRUSHING_JAWS]: has(MoveFlags.BITING_MOVE),
  [A.DAREDEVIL]: has(MoveFlags.RECKLESS_MOVE),
  // Only moves with a varying number of hits count; one that has a fixed number wouldn't satisfy
  // the rule.
  [A.FIVE_FOLD]: (move) => move.getAttrs("MultiHitAttr").some((attr) => attr.multiHitType === MultiHitType._2_TO_5),
  [A.FORGE_SONG]: isAttack(STEEL),
  [A.STEELSMITH]: isAttack(STEEL),
  [A.STONE_HEART]: isAttack(ROCK),
  [A.WYRM_BLOOD]: isAttack(DRAGON),
  [A.LIVE_WIRE]: isAttack(ELECTRIC),
  [A.WIND_POWER]: isAttack(ELECTRIC),
  [A.DYNAMO_SKIN]: isAttack(ELECTRIC),
  [A.LEAD_BONES]: (move) => move.hasAttr("CompareWeightPowerAttr"),
  // An accuracy of 70 counts and one of 80 doesn't. The lower bound keeps out moves whose accuracy
  // is no positive number, which would otherwise pass as very inaccurate.
  [A.EAGLE_AIM]: (move) => move.accuracy > 0 && move.accuracy < 80,
};

/** They turn such a move around, or keep it off. */
const spoilt: Partial<Record<A, MoveTest>> = {
  // Only gains for the user itself matter. A move that lowers the user's own stats is no argument
  // against this ability, since it would be turned to the good.
  [A.CONTRARY]: (move) => move.getAttrs("StatStageChangeAttr").some((attr) => attr.selfTarget && attr.stages > 0),
  [A.MISTY_SURGE]: (move) => getStatus(move) !== undefined,
  // Here only sleep is kept off, whereas the row above objects to any condition a status move
  // gives.
  [A.ELECTRIC_SURGE]: (move) => getStatus(move) === StatusEffect.SLEEP,
};

/**
 * One matching type is enough, so a row that names several types applies to a species with either
 * of them.
 */
const isOf = (species: CritterSpecies, ...types: CritterType[]): boolean =>
  types.some((type) => species.isOfType(type));
/**
 * The slots are the first, second and hidden ability. The passive isn't among them.
 */
const hasOwn = (species: CritterSpecies, ...abilities: A[]): boolean =>
  [0, 1, 2].some((slot) => abilities.includes(species.getAbility(slot)));
/** Its Normal moves are its strongest, or become something else already. */
const keepsNormal = (species: CritterSpecies, type: CritterType): boolean =>
  (isOf(species, NORMAL) && !isOf(species, type) && !(species.speciesId in critterEvolutions)) ||
  hasOwn(species, A.SPARKTOUCH, A.FAIRY_DUSTING, A.REFRIGERATE, A.FEATHERTOUCH);

/** It strikes with the other one. */
const hasWeak = ({ baseStats }: CritterSpecies, stat: Stat.ATK | Stat.SPATK): boolean =>
  baseStats[stat]! < 0.6 * baseStats[stat === Stat.ATK ? Stat.SPATK : Stat.ATK]!;

/** They do nothing for such a species, or harm it. */
const wasted: [(species: CritterSpecies) => boolean, ...passives: A[]][] = [
  [(species) => isOf(species, POISON, STEEL), A.POISON_HEAL, A.TOXIC_BOOST],
  [(species) => isOf(species, FIRE), A.BLAZERAN_BOOST, A.DRIZZLE],
  [(species) => hasOwn(species, A.DROUGHT), A.SOLAR_FEVER],
  [(species) => isOf(species, FLYING) || species.getAbility(0) === A.LEVITATE, A.LEVITATE, ...SURGES],
  [(species) => isOf(species, GROUND), A.ANTENNA, A.SPARK_MEAL],
  [(species) => hasWeak(species, Stat.ATK), A.GUTS, A.INNER_STRENGTH, A.RIGHTEOUS, A.TOUGH_CLAWS, A.VICTORY_ROAR],
  [(species) => hasWeak(species, Stat.SPATK), A.COLD_ENVY, A.SECOND_WIND, A.SOLAR_FEVER, A.SOUL_LANTERN],
  [(species) => !isOf(species, GRASS), A.GARDEN_GUARD],
  [(species) => species.malePercent === null, A.SWEET_FACE],
  [(species) => hasOwn(species, A.STEAM_ENGINE), A.DRINK_DEEP, A.RAIN_CATCHER, A.FLASH_FIRE, A.WELL_BAKED_BODY],
  [(species) => hasOwn(species, A.CONTRARY), A.BRACED, A.RAISED_SHIELD, A.SECOND_WIND, A.SPEED_BOOST, A.VICTORY_ROAR],
  [(species) => keepsNormal(species, ELECTRIC), A.SPARKTOUCH],
  [(species) => keepsNormal(species, FAIRY), A.FAIRY_DUSTING],
  [(species) => keepsNormal(species, ICE), A.REFRIGERATE],
];

test("nobody's passive is worth nothing to it, or less", () => {
  const odd = allSpecies.filter((species) => {
    // Only the passive of form 0 is judged; forms with a passive of their own aren't looked at.
    const passive = species.getPassiveAbility(0);
    const root = species.getRootSpeciesId();
    // Stages belong together when they share a root. The moves of the whole line count for each
    // stage, so a first stage may have a passive that pays off only with a move its evolution
    // learns.
    const line = allSpecies.filter((other) => other.getRootSpeciesId() === root);
    const lessons = line.flatMap((stage) => stage.getLevelMoves().map(([, move]) => allMoves[move]!));
    // Machines don't count: a run seldom offers the one that would teach it.
    const learned = [...lessons, ...(speciesEggMoves[root] ?? []).map((move) => allMoves[move]!)];
    // The two move rules read different lists. A needed move may also be an egg move of the root,
    // while a spoilt one counts only if some stage learns it by level. In `wasted` the first
    // element of a row is the test and the rest are its passives. With 50 attack against 100
    // special attack, for instance, `hasWeak` holds because 50 is below 60, so `GUTS` would be
    // reported; at 60 it no longer would.
    return (
      (needed[passive] && !learned.some(needed[passive])) ||
      (spoilt[passive] && lessons.some(spoilt[passive])) ||
      wasted.some(([isWasted, ...passives]) => passives.includes(passive) && isWasted(species))
    );
  });
  expect(odd.map(({ name }) => name)).toEqual([]);
});
