import { expect, test } from "vitest";
import { AbilityId } from "../../src/core/enums/ability-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { getRegion } from "../../src/data/species/regions";
import { starterPassiveAbilities } from "../../src/data/starters/passive-abilities";
import {
  getPassiveCandyCount,
  getSameSpeciesEggCandyCounts,
  getStarterSpeciesIds,
  getStarterValueFriendshipCap,
  getValueReductionCandyCounts,
  speciesStarterCosts,
} from "../../src/data/starters/starter-costs";
import { countBy } from "./world";

test("the starters stand in the order of their numbers, and most of them are cheap", () => {
  const ids = getStarterSpeciesIds();
  expect([ids.length, ids[0], ids.at(-1)]).toEqual([570, 1, 8901]);
  expect(countBy(ids, getRegion)).toEqual({ 0: 542, 1: 8, 2: 12, 3: 5, 4: 3 });
  expect(ids).toEqual([...ids].sort((a, b) => a - b));
  expect(Object.values(countBy(Object.values(speciesStarterCosts), (cost) => cost))).toEqual([
    26, 129, 190, 95, 24, 46, 32, 19, 8, 1,
  ]);
  expect([SpeciesId.VORLAXIS, SpeciesId.TOVEL, 382, 1024].map((id: SpeciesId) => speciesStarterCosts[id])).toEqual([
    10, 4, 9, 9,
  ]);
});

test("every starter has a passive, and two who have evolved have their own", () => {
  const passives = Object.values(starterPassiveAbilities);
  const counts = countBy(
    passives.flatMap((forms) => Object.values(forms)),
    (ability) => AbilityId[ability]!,
  );
  expect([passives.length, Object.keys(counts).length, counts["TOUGH_CLAWS"]]).toEqual([572, 142, 13]);
  expect(passives.every((forms) => forms[0] !== undefined)).toBe(true);
});

test("prices in candy", () => {
  expect([1, 8, 9, 10, 0, undefined].map(getStarterValueFriendshipCap)).toEqual([25, 450, 450, 600, 600, 600]);
  expect([getPassiveCandyCount(1), getPassiveCandyCount(2), getSameSpeciesEggCandyCounts(5)]).toEqual([40, 40, 18]);
  expect(getValueReductionCandyCounts(10)).toEqual([5, 15]);
});
