import { describe, expect, test } from "vitest";
import { type Fight, type Fighter, foe, mine, squad, switchTo, type Traits, use, wait } from "../headless/fight";

// In squad battles each chooses when its turn has come, so no rule can go by what others have been told to do.

const paced = (...speeds: number[]): Fighter[] => speeds.map((SPD) => ["WIMBLE", 50, { stats: { SPD, HP: 400 } }]);

/** Of the last round. */
const getOrder = ({ scene }: Fight): number[] =>
  scene
    .getField(true)
    .toSorted((a, b) => a.turnData.order! - b.turnData.order!)
    .map((critter) => critter.getBattlerIndex());

describe("in a squad battle", () => {
  test("a protection holds unless everybody else has acted", async () => {
    const battle = await squad({ mine: paced(90, 10), foes: paced(50) });
    await battle.turn(use("PROTECT"), use("PROTECT"), use("TACKLE", mine(0)));
    expect(battle.damageTaken(mine(0))).toBe(0);
    expect(battle.texts.filter((text) => text.includes("failed"))).toHaveLength(1);
  });

  test.each<[string, Traits]>([
    ["a lucky claw lets its holder", { items: ["QUICK_CLAW"] }],
    ["fast hands let their owner", { ability: "FAST_HANDS" }],
  ])("%s act first, behind those whom a rule puts there", async (_luck, traits) => {
    const [slow] = paced(10) as [Fighter];
    const battle = await squad({
      mine: [...paced(90, 80), [slow[0], slow[1], { ...slow[2], ...traits }]],
      foes: paced(5),
    });
    battle.critter(mine(2)).randSeedInt = () => 0;
    battle.battle.qorvaToFirst = [4];
    const splash = use("SPLASH");
    await battle.turn(splash, splash, splash, splash);
    expect(getOrder(battle)).toEqual([4, 2, 0, 1]);
  });

  test("whoever has acted and is dragged back in for another does not act again", async () => {
    const battle = await squad({ mine: paced(90, 30, 20, 20, 50), foes: paced(80, 10) });
    const restless = battle.critter(mine(0));
    const other = battle.critter(mine(1));
    const roarer = battle.critter(foe(0));
    const asked: unknown[] = [];
    await battle.play((critter) => {
      asked.push(critter);
      return critter === restless ? switchTo(mine(4)) : critter === roarer ? use("ROAR", mine(1)) : wait();
    });
    expect([restless, other].map((critter) => critter.isOnField())).toEqual([true, false]);
    expect(asked.filter((critter) => critter === restless)).toHaveLength(1);
  });

  test("a fusion pairs with whoever struck right before", async () => {
    const battle = await squad({ mine: paced(90, 80, 70, 60), foes: paced(10) });
    const [flare, bolt] = (["FUSION_FLARE", "FUSION_BOLT"] as const).map((move) =>
      battle.estimate(mine(3), move, [foe(0)]),
    );
    await battle.turn(use("SPLASH"), use("SPLASH"), use("FUSION_BOLT", foe(0)), use("FUSION_FLARE", foe(0)));
    expect(battle.damageTaken(foe(0)) / (bolt! + 2 * flare!)).toBeGreaterThan(0.8);
  });

  test.each(["SUCKER_PUNCH", "THUNDERCLAP", "UPPER_HAND", "SHELL_TRAP"] as const)(
    "%s strikes, whatever its target will choose",
    async (move) => {
      const battle = await squad({ mine: paced(90), foes: paced(50) });
      await battle.turn(use(move, foe(0)), use("SPLASH"));
      expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
    },
  );

  test.each([
    ["AFTER_YOU", [6, 4, 0, 5]],
    ["QUASH", [4, 0, 5, 6]],
    ["ROAR", [4, 5, 0, 6]],
    ["DRAGON_TAIL", [4, 5, 0, 6]],
  ] as const)("%s changes the next round, and says so", async (move, expected) => {
    const battle = await squad({ mine: paced(80), foes: paced(90, 50, 20) });
    const splash = use("SPLASH");
    await battle.turn(use(move, foe(2)), splash, splash, splash);
    expect(battle.texts.join()).toMatch(/will act (first|last)/);
    await battle.turn(splash, splash, splash, splash);
    expect(getOrder(battle)).toEqual(expected);
  });
});
