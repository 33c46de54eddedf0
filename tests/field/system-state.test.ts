import { expect, test } from "vitest";
import { skillCooldownRemaining } from "../../src/constellations/jieming/cooldowns";
import type { JiemingSkill } from "../../src/constellations/jieming/modules";
import { chiXinStacksOf } from "../../src/constellations/series/chi-xin/window";
import { healerVigorStacksOf } from "../../src/constellations/series/healer/vigor";
import { lingStacksOf } from "../../src/constellations/series/ling/stacks";
import { nianLiStacksOf } from "../../src/constellations/series/nian-li";
import { abyss } from "../../src/eryou/abyss/buffs";
import { Stat } from "../../src/core/enums/creature";
import type { Critter } from "../../src/field/critter";
import { getLentStat } from "../../src/field/critter/stats";
import { CustomCritterData } from "../../src/field/custom-critter-data";
import { CritterData } from "../../src/save/critter-data";
import { grownIn, ICE_AGE, TOTEM_AGE } from "../../src/talents/effects/era-table";
import { getGrowths } from "../../src/talents/effects/love";
import { getXingxiangCycles, getXingxiangIndex } from "../../src/talents/effects/star-signs";
import { getBugYanStacks } from "../../src/talents/effects/tirrel";
import { fight, foe, mine, use } from "../headless/fight";

const store = (critter: Critter): { customCritterData: object } => JSON.parse(JSON.stringify(new CritterData(critter)));

test.each<[name: string, stored: unknown, read: (critter: Critter) => unknown]>([
  ["bugYanPermanentStacks", 4, getBugYanStacks],
  ["chiXinStacks", 3, chiXinStacksOf],
  ["eryouAbyssBuffs", [{ kind: "crit", tier: 1 }], (critter) => abyss(critter).buffs],
  ["healerVigor", 2, healerVigorStacksOf],
  ["iceAgeDefReduction", 6, (critter) => grownIn(ICE_AGE, critter).defReduction],
  [
    "jiemingCooldowns",
    { song: 5 },
    (critter) => ({ song: skillCooldownRemaining(critter, { id: "song" } as JiemingSkill) }),
  ],
  ["lingStacks", 3, lingStacksOf],
  ["nianLiStacks", 1, nianLiStacksOf],
  ["totemAgeAllStatsBoost", 9, (critter) => grownIn(TOTEM_AGE, critter).allStatsBoost],
  ["xingxiangCycles", 5, getXingxiangCycles],
  ["xingxiangIndex", 2, getXingxiangIndex],
  ["yijianQingyuanStatStacks", 3, getGrowths],
])("any game's save hands on %s, and nothing that is damaged", async (name, stored, read) => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  const critter = battle.critter(mine(0));
  const load = (value: unknown): Critter =>
    new CritterData({ ...store(critter), customCritterData: { [name]: value, later: 7 } } as never).toCritter();
  expect([read(load(stored)), read(load("junk"))]).toEqual([stored, read(critter)]);
  expect(store(load(stored)).customCritterData).toMatchObject({ [name]: stored, later: 7 });
});

test("what was put on a creature for its stay comes back within its bounds, and each bonus to its own stat", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  const load = (jiemingShield: number, jiemingShareBonus: unknown[]): Critter => {
    const qorvaRuntime = { jiemingShield, jiemingShareBonus };
    return new CritterData({ ...store(battle.critter(mine(0))), qorvaRuntime } as never).toCritter();
  };
  expect(load(9_000_001, []).getJiemingShield()).toBe(9_000_000);
  const lent = [
    [1, 2, 3, 4, 5, 6],
    [1, null, 3, 4, 5, 6],
  ].map((bonus) => getLentStat(load(30.5, bonus), Stat.SPD));
  expect(lent).toEqual([6, 0]);
});

test("systems that are not in play leave nothing in a creature's save", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  await battle.turn(use("TACKLE"), use("TOXIC"));
  await battle.turn(use("REST"), use("TACKLE"));
  const own = Object.keys(JSON.parse(JSON.stringify(new CustomCritterData())));
  for (const place of [mine(0), foe(0)]) {
    expect(Object.keys(store(battle.critter(place)).customCritterData)).toEqual(own);
  }
});
