/*
 * Holds the starter tables up against each other and against fixed figures: costs, passives and
 * candy prices. The tables and price functions are read directly, with no scene and no setup, and
 * the ids from getStarterSpeciesIds tie costs and passives together.
 */
import { expect, test } from "vitest";
import { AbilityId } from "../../src/core/enums/ability-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { starterPassiveAbilities } from "../../src/data/starters/passive-abilities";
import {
  getPassiveCandyCount,
  getSameSpeciesEggCandyCounts,
  getStarterSpeciesIds,
  getStarterValueFriendshipCap,
  getValueReductionCandyCounts,
  speciesStarterCosts,
} from "../../src/data/starters/starter-costs";

test("the starters stand in the order of their numbers, and most of them are cheap", () => {
  const ids = getStarterSpeciesIds();
  // The Set drops repeated ids, so this equality demands ascending order and no duplicates at
  // once.
  expect(ids).toEqual([...new Set(ids)].toSorted((a, b) => a - b));
  const costs = Object.values(speciesStarterCosts);
  expect([Math.min(...costs), Math.max(...costs)]).toEqual([1, 10]);
  // A cost of 4 or less counts as cheap, and more than 70% of the starters must be.
  expect(costs.filter((cost) => cost <= 4).length / costs.length).toBeGreaterThan(0.7);
  expect([SpeciesId.VORLAXIS, SpeciesId.TOVEL, 382, 1024].map((id: SpeciesId) => speciesStarterCosts[id])).toEqual([
    10, 4, 9, 9,
  ]);
});

test("every starter has a passive, of 142 kinds, and two who have evolved have their own", () => {
  const others = Object.keys(starterPassiveAbilities).filter((id) => !(id in speciesStarterCosts));
  expect(others).toHaveLength(2);
  // Only undefined counts as lacking here.
  expect(getStarterSpeciesIds().filter((id) => starterPassiveAbilities[id]?.[0] === undefined)).toEqual([]);
  const abilities = Object.values(starterPassiveAbilities).flatMap((forms) => Object.values(forms));
  expect(abilities.filter((ability) => !(ability! in AbilityId))).toEqual([]);
  expect(new Set(abilities).size).toBe(142);
});

test("prices in candy", () => {
  // An unknown cost, 0 or undefined, gets the same cap as cost 10, namely 600.
  expect([1, 8, 9, 10, 0, undefined].map(getStarterValueFriendshipCap)).toEqual([25, 450, 450, 600, 600, 600]);
  expect([getPassiveCandyCount(1), getPassiveCandyCount(2), getSameSpeciesEggCandyCounts(5)]).toEqual([40, 40, 18]);
  expect(getValueReductionCandyCounts(10)).toEqual([5, 15]);
});
