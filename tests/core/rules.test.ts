import { expect, test } from "vitest";
import { CritterType, GrowthRate, Nature, Stat } from "../../src/core/enums/creature";
import { getEnumValues } from "../../src/core/enumerations";
import { getLevelRelExp, getLevelTotalExp } from "../../src/core/rules/growth";
import { getNatureStatMultiplier } from "../../src/core/rules/natures";
import { getTypeDamageMultiplier } from "../../src/core/rules/type-chart";

test.each<[GrowthRate, ...number[]]>([
  [GrowthRate.ERRATIC, 0, 10, 1260, 847313, 870000, 896457, 7034285],
  [GrowthRate.FAST, 0, 7, 935, 907229, 935000, 963331],
  [GrowthRate.MEDIUM_FAST, 0, 8, 1000, 970299, 1000000, 1030301, 8000000],
  [GrowthRate.MEDIUM_SLOW, 0, 8, 857, 988760, 1019454, 1050777],
  [GrowthRate.SLOW, 0, 8, 1081, 1049135, 1081250, 1114012],
  [GrowthRate.FLUCTUATING, 0, 6, 850, 1165814, 1052000, 1085276, 9144000],
])("growth rate %s needs its experience for levels 1, 2, 10, 99, 100, 101 and 200", (rate, ...totals) => {
  expect([1, 2, 10, 99, 100, 101, 200].slice(0, totals.length).map((level) => getLevelTotalExp(level, rate))).toEqual(
    totals,
  );
});

test("the fluctuating rate falls back at level 100", () => {
  expect(getLevelRelExp(100, GrowthRate.FLUCTUATING)).toBe(-113814);
});

test("the type chart has as many immunities, resistances and weaknesses as designed", () => {
  const types = getEnumValues(CritterType).filter((type) => type !== CritterType.UNKNOWN);
  const counts: Record<number, number> = {};
  for (const attack of types) {
    for (const defend of types) {
      const factor = getTypeDamageMultiplier(attack, defend);
      counts[factor] = (counts[factor] ?? 0) + 1;
    }
  }
  expect(counts).toEqual({ 0: 8, 0.5: 80, 1: 242, 2: 70 });
});

test.each<[keyof typeof CritterType, keyof typeof CritterType, number]>([
  ["CS", "CS", 2],
  ["CS", "STELLAR", 1],
  ["STELLAR", "CS", 0.5],
  ["CS", "FAIRY", 2],
  ["UNKNOWN", "GHOST", 1],
  ["GROUND", "FLYING", 0],
  ["FIRE", "GRASS", 2],
  ["GRASS", "FIRE", 0.5],
])("%s against %s does %s", (attack, defend, expected) => {
  expect(getTypeDamageMultiplier(CritterType[attack], CritterType[defend])).toBe(expected);
});

test.each<[Nature, Stat, number]>([
  [Nature.ADAMANT, Stat.ATK, 1.1],
  [Nature.ADAMANT, Stat.SPATK, 0.9],
  [Nature.ADAMANT, Stat.HP, 1],
  [Nature.JOLLY, Stat.SPD, 1.1],
  [Nature.HARDY, Stat.ATK, 1],
])("nature %s changes stat %s by %s", (nature, stat, expected) => {
  expect(getNatureStatMultiplier(nature, stat)).toBe(expected);
});
