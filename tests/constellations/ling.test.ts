/*
 * Tests a supporter whose status moves at allies act as orders: each adds a stack, and the count
 * reached decides how much the ally receives. Every fight comes from ordersAt, which overwrites
 * the stacks once the battle stands; what higher nodes grant at the start of play therefore shows
 * up after the first turn. Later tests cover enemies as targets, a strengthened next strike and
 * the command that spends stacks to ready skills.
 */
import { expect, test } from "vitest";
import { getBattleInfoResourceIndicators } from "../../src/constellations/resources";
import { findReadySkill } from "../../src/constellations/jieming/cooldowns";
import { Stat } from "../../src/core/enums/creature";
import { GameModes } from "../../src/core/enums/run";
import { ask } from "../../src/battle/moments";
import { command, fight, foe, mine, recordOf, skill, use, wait } from "../headless/fight";
import { dummy, effectsOf, seriesFactor, stagesOf } from "./dummies";
import { getCommandOffer } from "../../src/ui/battle/command/offer";

/**
 * The ally starts at 100 of 1000 HP, which leaves room for a heal to show in full. The supporter
 * is lit only for the test that needs its skill.
 */
async function ordersAt(level: number, stacks: number, mode = GameModes.QORVA, supporter = 0) {
  const battle = await fight({
    mine: [
      dummy("PERROW", 90, { moves: ["HELPING_HAND"], stats: { HP: 500 } }),
      dummy("WIMBLE", 80, { moves: ["TACKLE", "SPLASH"], hp: 100 }),
      dummy("WIMBLE", 70),
      dummy("WIMBLE", 60),
      dummy("OLKA", 50),
    ],
    foes: [dummy("WIMBLE", 10), dummy("WIMBLE", 10)],
    lit: { PERROW: level, OLKA: supporter },
    mode,
  });
  const [ling, ally] = [battle.critter(mine(0)), battle.critter(mine(1))];
  recordOf(ling).lingStacks = stacks;
  return { battle, ling, ally, data: recordOf(ling) };
}

// What an order brings grows with the count reached: 1 raises Attack and Sp. Atk, 2 the defenses
// too, 3 gives PP back and 4 heals 160 HP. The count stops at 4 on level 1. PP goes to the more
// depleted slot, from 9 used to 4, and from there the order costs no PP itself.
test.each([
  { level: 0, before: 0, after: 0, stages: [0, 0, 0, 0], ppUsed: [3, 9], paid: 1, hp: 100 },
  { level: 1, before: 0, after: 1, stages: [1, 0, 1, 0], ppUsed: [3, 9], paid: 1, hp: 100 },
  { level: 1, before: 1, after: 2, stages: [1, 1, 1, 1], ppUsed: [3, 9], paid: 1, hp: 100 },
  { level: 1, before: 2, after: 3, stages: [1, 1, 1, 1], ppUsed: [3, 4], paid: 0, hp: 100 },
  { level: 1, before: 4, after: 4, stages: [1, 1, 1, 1], ppUsed: [3, 4], paid: 0, hp: 100 + 120 + 40 },
  { level: 6, before: 5, after: 6, stages: [1, 1, 1, 1], ppUsed: [3, 4], paid: 0, hp: 100 + 120 + 40 },
])("an order with $level nodes, from $before stacks", async ({ level, before, ...expected }) => {
  const { battle, ling, ally, data } = await ordersAt(level, before);
  [ally.moveset[0]!.ppUsed, ally.moveset[1]!.ppUsed] = [3, 9];
  await battle.turn(use("HELPING_HAND", mine(1)));
  expect({
    after: data.lingStacks,
    stages: stagesOf(ally),
    ppUsed: ally.moveset.map((slot) => slot!.ppUsed),
    paid: ling.moveset[0]!.ppUsed,
    hp: ally.hp,
  }).toEqual(expected);
  // On level 6 the stages reach the one who gives the order as well.
  expect(stagesOf(ling)).toEqual(level === 6 ? [1, 1, 1, 1] : [0, 0, 0, 0]);
});

// The bonuses still stand after two Splashes, the first of them in the order's own round, and end
// with the third.
test("in an Eryou run the fourth stack sharpens the ally for two actions, and heals nothing", async () => {
  const { battle, ally } = await ordersAt(1, 3, GameModes.ERYOU);
  await battle.turn(use("HELPING_HAND", mine(1)), use("SPLASH"));
  await battle.turn(wait(), use("SPLASH"));
  const bonus = (name: "penetrationBonus" | "secondCritChanceBonus"): number => ask(name, { user: ally });
  expect([bonus("penetrationBonus"), bonus("secondCritChanceBonus"), ally.hp]).toEqual([0.12, 0.08, 100]);
  await battle.turn(wait(), use("SPLASH"));
  expect(bonus("penetrationBonus")).toBe(0);
});

test.each([1, 2])("others' status moves count from node 2, its own at itself never: %i", async (level) => {
  const { battle, data } = await ordersAt(level, 0);
  await battle.turn(use("HARDEN"), use("GROWL"), use("HARDEN"), use("TACKLE"), use("HARDEN"));
  expect(data.lingStacks).toBe(level === 2 ? 2 : 0);
});

// Charm at an ally is also an order, whose first stack gives +1 Attack and +1 Sp. Atk. At level 2
// that makes 1 - 2 = -1; at level 3 the drop becomes a rise, 1 + 2 = 3. An enemy just gets the -2.
test.each([
  { level: 2, target: mine(1), stages: [-1, 0, 1, 0] },
  { level: 3, target: mine(1), stages: [3, 0, 1, 0] },
  { level: 3, target: foe(0), stages: [-2, 0, 0, 0] },
])("a drop by 2 turns round on allies only: %j", async ({ level, target, stages }) => {
  const { battle } = await ordersAt(level, 0);
  await battle.turn(use("CHARM", target));
  expect(stagesOf(battle.critter(target))).toEqual(stages);
});

test("the vanguard's next strike waits for a single target", async () => {
  const { battle, ally, data } = await ordersAt(5, 0);
  await battle.turn(use("HELPING_HAND", mine(1)));
  // From 0 stacks a single order ends at 4, so the opening stacks arrive during this first turn.
  // The ally gets no effect from it yet.
  expect([data.lingStacks, effectsOf(ally)]).toEqual([4, []]);
  await battle.turn(use("CHARM", mine(1)), use("DAZZLING_GLEAM"));
  expect([effectsOf(ally), seriesFactor(ally, Stat.ATK), seriesFactor(ally, Stat.SPATK)]).toEqual([
    ["ling:atk", "ling:next"],
    1.3,
    1,
  ]);
  // Estimated before the strike uses up the bonus. The Attack effect is there in both estimates,
  // so the ratio of 1.5 belongs to the next-strike effect alone.
  const raised = battle.estimate(mine(1), "TACKLE", [foe(0)]);
  await battle.turn(wait(), use("TACKLE", foe(0)));
  expect(effectsOf(ally)).toEqual(["ling:atk"]);
  expect(raised / battle.estimate(mine(1), "TACKLE", [foe(0)])).toBeCloseTo(1.5, 1);
});

test("the all-out readies the skills, the first time for nothing; the opening stacks come once", async () => {
  const { battle, ling, data } = await ordersAt(6, 0, GameModes.QORVA, 1);
  await battle.turn(skill("olka-insight"));
  expect(findReadySkill("olka-insight")).toBeUndefined();
  expect(getBattleInfoResourceIndicators(ling)).toEqual(["Orders 4/6·free"]);
  // The first all-out keeps all 4 stacks and only takes away the free mark. The Tackle given with
  // it still lands, so the command doesn't cost the action.
  await battle.turn(command("ALL_OUT", use("TACKLE", foe(0))));
  expect(findReadySkill("olka-insight")).toBeDefined();
  expect([getBattleInfoResourceIndicators(ling), battle.damageTaken(foe(0)) > 0]).toEqual([["Orders 4/6"], true]);
  // With all of them ready it would be spent for nothing.
  expect(getCommandOffer(ling.getFieldIndex()).canAllOut).toBe(false);
  await battle.turn(skill("olka-insight"));
  expect(getCommandOffer(ling.getFieldIndex()).canAllOut).toBe(true);
  // This one is paid for and brings the stacks down to 0. They stay there, since the opening
  // stacks aren't granted a second time.
  await battle.turn(command("ALL_OUT"));
  await expect(battle.turn(command("ALL_OUT"))).rejects.toThrow(/./);
  expect(data.lingStacks).toBe(0);
});
