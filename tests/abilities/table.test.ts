import { beforeAll, expect, test } from "vitest";
import "../../src/abilities/all";
import { AbAttr } from "../../src/abilities/ab-attr";
import { type Ability, allAbilities } from "../../src/abilities/ability";
import { initAbilities } from "../../src/abilities/table/init-abilities";
import { getEnumValues } from "../../src/core/enumerations";
import { AbilityId } from "../../src/core/enums/ability-id";
import type { WeatherType } from "../../src/core/enums/world";
import { WeatherEvolutionCondition } from "../../src/data/evolutions/conditions";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { allSpecies } from "../../src/data/species/all-species";
import { loadSpecies } from "../data/world";

beforeAll(initAbilities);

const count = (test: (ability: Ability) => boolean, from = 1, to = AbilityId.DRAGONIZE): number =>
  allAbilities.slice(from, to + 1).filter(test).length;
/** By what the table says, not by what a class of effects always asks. */
const isConditional = (attr: AbAttr): boolean => AbAttr.prototype.getCondition.call(attr) !== null;
const hasConditionalAttr = (ability: Ability): boolean => ability.attrs.some(isConditional);

test("every ability stands at its number", () => {
  expect(allAbilities.map((ability) => ability.id)).toEqual(getEnumValues(AbilityId));
  expect(allAbilities.map((ability) => ability.id)).toEqual(allAbilities.map((_, index) => index));
});

test("each generation has its range of numbers", () => {
  const generations = allAbilities.slice(1).map((ability) => ability.generation);
  expect(generations).toEqual(generations.toSorted((a, b) => a - b));
  expect([...new Set(generations)]).toEqual([3, 4, 5, 6, 7, 8, 9]);
});

test.each([
  ["ignorable", (ability: Ability) => ability.isIgnorable, 83, 14],
  ["working after a faint", (ability: Ability) => ability.isBypassFaint, 33, 5],
  ["bound to a condition as a whole", (ability: Ability) => ability.conditions.length > 0, 18, 1],
  ["bound to a condition in part", hasConditionalAttr, 21, 20],
  ["partial", (ability: Ability) => ability.nameAppend === " (P)", 3, 0],
  ["unimplemented", (ability: Ability) => ability.nameAppend === " (N)", 4, 0],
  ["of one effect", (ability: Ability) => ability.attrs.length === 1, 197, 9],
  ["of two effects", (ability: Ability) => ability.attrs.length === 2, 64, 4],
  ["of more than ten effects", (ability: Ability) => ability.attrs.length > 10, 0, 1],
])("abilities %s", (_name, test, base, added) => {
  expect([count(test, 1, AbilityId.POISON_PUPPETEER), count(test, AbilityId.SHENWEI)]).toEqual([base, added]);
});

test("nobody's passive brings another weather than its own ability, or than its evolution asks for", async () => {
  await loadSpecies();
  const getWeather = (ability: AbilityId): WeatherType | undefined =>
    allAbilities[ability]!.getAttrs("PostSummonWeatherChangeAbAttr")[0]?.weatherType;
  const spoilt = allSpecies.filter((species) => {
    const weather = getWeather(species.getPassiveAbility(0));
    const own = [0, 1, 2].map((i) => species.getAbility(i));
    const conditions = critterEvolutions[species.speciesId]?.map(({ condition }) => condition) ?? [];
    return (
      weather !== undefined &&
      (own.some((ability) => allAbilities[ability]!.hasAttr("SuppressWeatherEffectAbAttr")) ||
        own.some((ability) => (getWeather(ability) ?? weather) !== weather) ||
        conditions.some((asked) => asked instanceof WeatherEvolutionCondition && !asked.weatherTypes.includes(weather)))
    );
  });
  expect(spoilt.map(({ name }) => name)).toEqual([]);
});
