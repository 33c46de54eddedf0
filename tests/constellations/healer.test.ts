/*
 * Follows a healer whose attacks mend allies instead of hurting enemies, in the one run mode where
 * that holds. Heals build up vigor; from 3 vigor on a chant runs and heals by itself, and with
 * enough nodes that vigor can be spent on a wish that revives the fallen. Tests set HP and vigor
 * through healerAt, play a few turns and compare exact amounts. Healing shows up as negative
 * damage taken.
 */
import { describe, expect, test } from "vitest";
import { healerHealValue, healerLossBonus } from "../../src/constellations/series/healer/amounts";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { Stat } from "../../src/core/enums/creature";
import { GameModes } from "../../src/core/enums/run";
import { command, fight, foe, mine, recordOf, type Traits, use, wait } from "../headless/fight";
import { dummy, effectsOf } from "./dummies";

/** The ally has 300 HP at most; the third is unhurt. */
async function healerAt(level: number, vigor: number, traits: Traits, mode = GameModes.ERYOU) {
  // An ally given stats of its own loses the 300 HP set here, as the traits are spread last.
  const battle = await fight({
    mine: [dummy("PEBBLY", 90), dummy("WIMBLE", 80, { stats: { HP: 300 }, ...traits }), dummy("WIMBLE", 70)],
    foes: [dummy("WIMBLE", 10)],
    lit: { PEBBLY: level },
    mode,
  });
  const [healer, ally] = [battle.critter(mine(0)), battle.critter(mine(1))];
  recordOf(healer).healerVigor = vigor;
  return { battle, healer, ally, data: recordOf(healer) };
}

// Each full tenth of HP lost is worth 0.08, up to 0.4: a ratio of 0.55 has lost four tenths, so
// 0.32. In floating point 1 - 0.9 falls just short of 0.1, and cutting it off naively would lose a
// step. NaN gives 0.
test("amounts that fall on a rounding's edge", () => {
  expect([0.9, 0.8, 0.55, 0.1, Number.NaN].map(healerLossBonus)).toEqual([0.08, 0.16, 0.32, 0.4, 0]);
  expect([healerHealValue(200, 0), healerHealValue(200, 3, { hpRatio: 0.55 })]).toEqual([70, 126]);
});

// The ally starts at 10 HP and nobody else heals it, so its gain is the healer's work. Level 4
// raises Psyshock's 156 by 40% to 218. Vigor stops at 3 on level 1 and at 5 on level 6. Harden
// heals nothing itself, which leaves the chant's own share: 95, 88 or 98.
test.each([
  { level: 1, vigor: 0, move: "PSYSHOCK", healed: 156, after: 1 },
  { level: 1, vigor: 0, move: "DAZZLING_GLEAM", healed: 67, after: 1 },
  { level: 1, vigor: 0, move: "DOUBLE_BOOT", healed: 62, after: 1 },
  { level: 1, vigor: 0, move: "COLD_SPOT", healed: 0, after: 0 },
  { level: 4, vigor: 0, move: "PSYSHOCK", healed: 218, after: 1 },
  // The chant begins with the heal that brings the third stack.
  { level: 1, vigor: 2, move: "DAZZLING_GLEAM", healed: 67 + 95, after: 3 },
  { level: 1, vigor: 3, move: "HARDEN", healed: 95, after: 3 },
  { level: 6, vigor: 4, move: "HARDEN", healed: 88, after: 5 },
  { level: 6, vigor: 5, move: "HARDEN", healed: 98, after: 5 },
] as const)("$move with $level nodes and $vigor vigor", async ({ level, vigor, move, healed, after }) => {
  const { battle, healer, data } = await healerAt(level, vigor, { hp: 10 });
  await battle.turn(use(move, move === "COLD_SPOT" ? foe(0) : move === "HARDEN" ? mine(0) : mine(1)));
  // The enemy must take no damage in any row, even when Cold Spot is aimed at it and heals nobody.
  expect([battle.hp(mine(1)) - 10, data.healerVigor, battle.damageTaken(foe(0))]).toEqual([healed, after, 0]);
  expect(effectsOf(healer).includes("healer:chant")).toBe(after >= 3);
});

// Negative numbers are HP gained. The healer, at a tenth of its HP, gets 285 and the ally 85,
// neither of them cut short by full HP.
test("an attack at all others heals the party, also when the healer itself is the weakest", async () => {
  const { battle, healer } = await healerAt(1, 0, { hp: 200 });
  healer.hp = 100;
  await battle.turn(use("EARTHQUAKE"));
  expect([0, 1].map((place) => battle.damageTaken(mine(place)))).toEqual([-285, -85]);
});

test("a move of several strikes heals once, and tells of no hits", async () => {
  const { battle } = await healerAt(1, 0, { hp: 10 });
  await battle.turn(use("DOUBLE_BOOT", mine(1)));
  expect(battle.texts.join()).not.toMatch(/\d time/);
});

// The chant runs in both rounds. The three messages of the first belong to the attack, one for
// each party member; Harden leaves the chant alone, and nothing is told.
test("the chant tells nobody that its HP are full", async () => {
  const { battle } = await healerAt(6, 5, {});
  await battle.turn(use("DAZZLING_GLEAM"));
  expect(battle.texts.filter((text) => text.includes("full"))).toHaveLength(3);
  await battle.turn(use("HARDEN"));
  expect(battle.texts.filter((text) => text.includes("full"))).toEqual([]);
});

test("no ally dodges its help", async () => {
  const { battle, healer } = await healerAt(1, 0, { hp: 10 });
  // Zap Cannon is inaccurate to begin with, and at stage -6 it would nearly always miss if the
  // ally were treated like an enemy.
  healer.setStatStage(Stat.ACC, -6);
  await battle.turn(use("ZAP_CANNON", mine(1)));
  await battle.turn(use("ZAP_CANNON", mine(1)));
  expect(battle.damageTaken(mine(1))).toBeLessThan(0);
});

test("outside an Eryou run it fights", async () => {
  const { battle, data } = await healerAt(6, 0, {}, GameModes.QORVA);
  await battle.turn(use("PSYSHOCK"));
  expect([battle.damageTaken(foe(0)) > 0, data.healerVigor]).toEqual([true, 0]);
});

// The ally at 10 of 300 HP is the weakest and gets 5 PP back, from 7 used to 2, while the healer
// stays at 500. When healing is blocked for the ally, the chant passes it over, and the healer
// gains 95 instead.
test.each([false, true])("the chant gives PP to the weakest that can be healed; blocked: %s", async (isBlocked) => {
  const { battle, healer, ally } = await healerAt(1, 3, { hp: 10 });
  ally.moveset[0]!.ppUsed = 7;
  healer.hp = 500;
  if (isBlocked) {
    ally.addTag(BattlerTagType.HEAL_BLOCK, 5);
  }
  await battle.turn(use("HARDEN", mine(0)));
  expect([ally.moveset[0]!.ppUsed, healer.hp]).toEqual(isBlocked ? [7, 595] : [2, 500]);
});

// The ally gives no command in the first round, so the protection is still there to be read; its
// Splash in the second round ends it.
test.each([2, 3])("from node 3 a heal cleanses and protects until the ally acts: %i", async (level) => {
  const { battle, ally } = await healerAt(level, 0, { hp: 10, status: "PARALYSIS" });
  await battle.turn(use("TACKLE", mine(1)));
  expect([!!ally.status, effectsOf(ally)]).toEqual(level < 3 ? [true, []] : [false, ["healer:cleanse", "resist:0.15"]]);
  await battle.turn(wait(), use("SPLASH"));
  expect(effectsOf(ally)).toEqual([]);
});

describe("overflow", () => {
  test.each([
    { level: 1, shields: [0, 0, 0, 0, 0, 0] },
    { level: 2, shields: [58, 136, 160, 160, 160, 0] },
  ])("becomes shield up to a cap, for three more rounds: $level nodes", async ({ level, shields }) => {
    // With 40 HP missing, the first heal fills those and leaves 58 as shield. The second adds 78
    // to make 136, and a third such heal would reach 214 but stops at 160. Two rounds of waiting
    // keep it; the third removes it.
    const { battle, ally, data } = await healerAt(level, 0, { hp: 260 });
    const seen: number[] = [];
    for (let round = 0; round < shields.length; round++) {
      // Vigor goes back to 0 each round, so the chant never starts and the heals don't grow.
      data.healerVigor = 0;
      await battle.turn(round < 3 ? use("PSYSHOCK", mine(1)) : wait());
      seen.push(ally.getJiemingShield());
    }
    expect(seen).toEqual(shields);
  });

  test("from late in a wave ends early in the next, and leaves what others gave", async () => {
    const { battle, ally } = await healerAt(2, 0, {});
    // The round counter is set high and later back to 1, as when a new wave begins. An end stored
    // as a plain round number past 20 would then lie far too many rounds ahead.
    battle.battle.turn = 20;
    await battle.turn(use("PSYSHOCK", mine(1)));
    ally.addJiemingShield(7);
    battle.battle.turn = 1;
    for (let round = 0; round < 4; round++) {
      // 85 is 78 from the heal plus the 7 added separately. The heal's part ends with the fourth
      // turn, and the 7 must outlast it.
      expect(ally.getJiemingShield()).toBe(85);
      await battle.turn();
    }
    expect(ally.getJiemingShield()).toBe(7);
  });
});

describe("the wish", () => {
  async function afterLoss(level: number, vigor: number) {
    // The ally gets 900 HP at most instead of 300, and 1 HP left, so that one Tackle fells it.
    const stage = await healerAt(level, vigor, { hp: 1, stats: { HP: 900 } });
    await stage.battle.turn(wait(), wait(), wait(), use("TACKLE", mine(1)));
    return stage;
  }

  test("takes all vigor and the action, brings an ally back to its place, and comes once a wave", async () => {
    const { battle, healer, ally, data } = await afterLoss(6, 4);
    await battle.turn(command("WISH", use("TACKLE", mine(2))));
    expect([ally.hp, ally.isActive(true), ally.status, data.healerVigor]).toEqual([400, true, null, 0]);
    expect(battle.scene.party.map(effectsOf)).toEqual(Array(3).fill(["healer:guard", "resist:0.15"]));
    // The Tackle ordered along with the wish is dropped, since the wish uses up the action.
    expect(battle.phases).not.toContain("MovePhase");

    ally.hp = 1;
    // The ally's place is looked up rather than assumed, because the revival may have moved the
    // party around.
    await battle.turn(wait(), wait(), wait(), use("TACKLE", mine(battle.scene.party.indexOf(ally as never))));
    // Vigor is back at 3 and an ally has fallen again, so the earlier wish is the one thing left
    // to forbid another.
    recordOf(healer).healerVigor = 3;
    expect(ally.isFainted()).toBe(true);
    await expect(battle.turn(command("WISH"))).rejects.toThrow(/./);
  });

  // Each row lacks just one condition: the node at level 4, the third vigor, or a fallen ally.
  test.each([
    [4, 3, afterLoss],
    [5, 2, afterLoss],
    [5, 3, (level: number, vigor: number) => healerAt(level, vigor, {})],
  ])("needs the node, the chant and somebody fallen: %i, %i", async (level, vigor, stage) => {
    const { battle } = await stage(level, vigor);
    await expect(battle.turn(command("WISH"))).rejects.toThrow(/./);
  });
});
