import { expect, test } from "vitest";
import { tell } from "../../src/battle/moments";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { Stat } from "../../src/core/enums/creature";
import { BerryType } from "../../src/core/enums/item";
import { HitResult } from "../../src/core/enums/move";
import type { Critter } from "../../src/field/critter";
import { getBerryEffectFunc, getBerryPredicate } from "../../src/items/berries";
import { fight, foe, mine, type Traits } from "../headless/fight";

async function meet(traits: Traits = {}): Promise<Critter> {
  const battle = await fight({ mine: [["WIMBLE", 50, { stats: { HP: 100 }, ...traits }]], foes: [["WIMBLE", 50]] });
  return battle.critter(mine(0));
}

const { SITRUS, LUM, ENIGMA, LIECHI, LANSAT, LEPPA, STARF, SALAC } = BerryType;
const emptied = (critter: Critter): void => critter.moveset[0]!.usePp(99);
const hit = (result: HitResult) => (critter: Critter) =>
  void critter.turnData.attacksReceived.push({ result } as never);

test.each<[when: string, berry: BerryType, isWanted: boolean, Traits, prepare?: (critter: Critter) => void]>([
  ["half of the HP is left", SITRUS, false, { hp: 50 }],
  ["less is left", SITRUS, true, { hp: 49 }],
  ["healing is blocked", SITRUS, false, { hp: 49 }, (critter) => critter.addTag(BattlerTagType.HEAL_BLOCK, 5)],
  ["all is well", LUM, false, {}],
  ["poisoned", LUM, true, { status: "POISON" }],
  ["confused", LUM, true, {}, (critter) => critter.addTag(BattlerTagType.CONFUSED, 3)],
  ["hit", ENIGMA, false, {}, hit(HitResult.EFFECTIVE)],
  ["hit where it hurts", ENIGMA, true, { hp: 99 }, hit(HitResult.SUPER_EFFECTIVE)],
  ["a quarter of the HP is left", LIECHI, false, { hp: 25 }],
  ["less than a quarter is left", LIECHI, true, { hp: 24 }],
  ["greedy and half is left", LIECHI, true, { hp: 49, ability: "EARLY_SNACK" }],
  ["strong enough", LIECHI, false, { hp: 24 }, (critter) => critter.setStatStage(Stat.ATK, 6)],
  ["already sharp", LANSAT, false, { hp: 24 }, (critter) => critter.addTag(BattlerTagType.CRIT_BOOST)],
  ["a move is used up", LEPPA, true, {}, emptied],
  ["a slot is empty", LEPPA, false, {}, (critter) => critter.moveset.push(null)],
])("when %s, berry %i is eaten: %s", async (_when, berry, isWanted, traits, prepare) => {
  const critter = await meet(traits);
  prepare?.(critter);
  expect(getBerryPredicate(berry)(critter)).toBe(isWanted);
});

test("the greedy show it when they eat, not as long as they are well", async () => {
  const greedy: Traits = { stats: { HP: 100 }, ability: "EARLY_SNACK", items: [["BERRY", LIECHI]] };
  const battle = await fight({ mine: [["WIMBLE", 50, greedy]], foes: [["WIMBLE", 50]] });
  const timesShown = async (hp: number): Promise<number> => {
    battle.critter(mine(0)).hp = hp;
    await battle.turn();
    return battle.phases.filter((name) => name === "ShowAbilityPhase").length;
  };
  expect([await timesShown(100), await timesShown(49)]).toEqual([0, 1]);
});

test.each<[berry: BerryType, Traits, stages: number]>([
  [SALAC, {}, 1],
  [SALAC, { ability: "RIPE_TASTE" }, 2],
  [STARF, {}, 2],
])("berry %i raises a stat for %o by %i", async (berry, traits, stages) => {
  const battle = await fight({ mine: [["WIMBLE", 50, traits]], foes: [["WIMBLE", 50]] });
  const critter = battle.critter(mine(0));
  getBerryEffectFunc(berry)(critter);
  await battle.turn();
  const raised = critter.getStatStages().filter((stage) => stage !== 0);
  expect(raised).toEqual([stages]);
  expect(critter.battleData!.berriesEaten).toEqual([berry]);
});

test("a berry for the mind and body cures everything", async () => {
  const critter = await meet({ status: "BURN" });
  critter.addTag(BattlerTagType.CONFUSED, 3);
  getBerryEffectFunc(LUM)(critter);
  expect([critter.status, critter.getTag(BattlerTagType.CONFUSED)]).toEqual([null, undefined]);
});

test("the move that is used up gets its PP back before others", async () => {
  const critter = await meet({ moves: ["GROWL", "TACKLE", "SURF"] });
  const used = (): number[] => critter.moveset.map((slot) => slot!.ppUsed);
  const most = critter.moveset[1]!.getMovePp();
  critter.moveset[0]!.usePp(3);
  critter.moveset[1]!.usePp(most);
  for (const left of [
    [3, most - 10, 0],
    [0, most - 10, 0],
  ]) {
    getBerryEffectFunc(LEPPA)(critter);
    expect(used()).toEqual(left);
  }
});

test("a pouch keeps most berries, and a berry that was taken is its owner's loss", async () => {
  const battle = await fight({
    mine: [["WIMBLE", 50, { items: ["BERRY_POUCH"] }]],
    foes: [["WIMBLE", 50, { ability: "UNBURDEN" }]],
  });
  const [eater, owner] = [battle.critter(mine(0)), battle.critter(foe(0))];
  battle.scene.modifiers[0]!.stackCount = 3;
  const isKept = (): boolean => !!tell("berrySpent", { critter: eater });
  expect(Array.from({ length: 500 }, isKept).filter(Boolean).length / 500).toBeCloseTo(0.9, 1);

  getBerryEffectFunc(SITRUS)(eater, owner);
  expect([eater, owner].map((critter) => !!critter.getTag(BattlerTagType.UNBURDEN))).toEqual([false, true]);
});
