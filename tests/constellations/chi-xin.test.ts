/*
 * Plays short headless fights to pin down how the holder's stacks grow, when they open a window,
 * and what that window and the higher nodes bring. Setup goes through fireAt, which writes the
 * stacks straight into the holder's record and can open the window at once, so a test may begin in
 * mid-course. The tests then read back the record, effects, HP, texts or phases. Commands go to
 * the own side first and then to the enemies, but speed decides who acts first.
 */
import { expect, test } from "vitest";
import { ask } from "../../src/battle/moments";
import { applyQorvaEffect } from "../../src/constellations/qorva-effects";
import { Stat } from "../../src/core/enums/creature";
import { MoveId } from "../../src/core/enums/move-id";
import { allMoves } from "../../src/moves/all-moves";
import { foe, mine, recordOf, squad, type Traits, use, wait } from "../headless/fight";
import { dummy, effectsOf, stagesOf } from "./dummies";

const WINDOW = "chiXin:window";

/**
 * Traits are spread after the default stats, so an enemy that brings its own stats loses the 9000
 * HP unless it names them again.
 */
async function fireAt(level: number, stacks: number, enemies: Traits[] = [{}], isOpen = false) {
  const battle = await squad({
    mine: [dummy("KITSEL", 90), dummy("WIMBLE", 80)],
    foes: enemies.map((traits) => dummy("WIMBLE", 10, { stats: { HP: 9000 }, ...traits })),
    lit: { KITSEL: level },
  });
  const [holder, ally, enemy] = [mine(0), mine(1), foe(0)].map((place) => battle.critter(place));
  recordOf(holder!).chiXinStacks = stacks;
  if (isOpen) {
    applyQorvaEffect(holder, WINDOW, { rounds: 2 });
  }
  return { battle, holder: holder!, ally: ally!, enemy: enemy!, data: recordOf(holder!) };
}

/**
 * By the usual type chart Water halves the Fire damage that Grass doubles, so the further stack
 * this target gives doesn't depend on a hit that is super effective overall.
 */
const GRASS: Traits = { types: ["GRASS", "WATER"] };
const BURNED: Traits = { status: "BURN" };

// The holder only waits, so all stacks come from the ally's move. At level 1 a plain target gives
// 1 and the Grass one 2; at level 6 the Grass one gives 3. Reaching 4 opens the window in the same
// turn and leaves the count as it is.
test.each([
  { level: 0, move: "FIRE_PLEDGE", enemies: [{}], gain: 0 },
  { level: 1, move: "TACKLE", enemies: [BURNED], gain: 0 },
  { level: 1, move: "FIRE_PLEDGE", enemies: [{}], gain: 1 },
  { level: 1, move: "FIRE_PLEDGE", enemies: [GRASS], gain: 2 },
  { level: 1, move: "FIRE_PLEDGE", enemies: [BURNED, BURNED, BURNED], gain: 3 },
  { level: 6, move: "FIRE_PLEDGE", enemies: [GRASS], gain: 3 },
  { level: 6, move: "SINGED_BERRY", enemies: [GRASS, GRASS, GRASS], gain: 4 },
  { level: 6, move: "SINGED_BERRY", enemies: [GRASS, GRASS, BURNED], gain: 5 },
] as const)("an ally's $move gives $gain with $level nodes", async ({ level, move, enemies, gain }) => {
  const { battle, holder, data } = await fireAt(level, 0, [...enemies]);
  await battle.turn(wait(), use(move));
  expect([data.chiXinStacks, effectsOf(holder)]).toEqual([gain, gain >= 4 ? [WINDOW] : []]);
});

// Level 1 opens in rounds 1 and 4, level 6 in rounds 1, 3 and 5. Each opening adds one stage to
// Attack and Sp. Atk, so the stages end equal to the number of openings.
test.each([
  { level: 1, rounds: [1, 4] },
  { level: 6, rounds: [1, 3, 5] },
])(
  "with $level nodes the window opens in rounds $rounds, on a count that is full already",
  async ({ level, rounds }) => {
    const { battle, holder, data } = await fireAt(level, 0);
    const opened: number[] = [];
    for (let round = 1; round <= 5; round++) {
      // Refilled every round, so that a lack of stacks can't be what delays the next opening.
      data.chiXinStacks = 8;
      await battle.turn(wait(), use("SINGED_BERRY"));
      opened.push(...battle.texts.filter((text) => text.includes("Chi Xin")).map(() => round));
    }
    expect([opened, stagesOf(holder)]).toEqual([rounds, [rounds.length, 0, rounds.length, 0]]);
  },
);

// The window itself still opens, but Sp. Atk stays at 0 because Attack is already at 6.
test("one stat at its highest keeps the other from rising", async () => {
  const { battle, holder } = await fireAt(1, 3);
  holder.setStatStage(Stat.ATK, 6);
  await battle.turn(use("SINGED_BERRY"));
  expect([effectsOf(holder), stagesOf(holder)]).toEqual([[WINDOW], [6, 0, 0, 0]]);
});

// Factors multiply: the holder's Cinder on an enemy with 10 HP gets 1.3 × 1.3 = 1.69, and at level
// 5 the Grass target gives 1.3 × 1.2 = 1.56. Tackle stays at 1.
test.each([
  { level: 1, user: 1, move: "CINDER", enemy: { hp: 10 }, factor: 1.3 },
  { level: 1, user: 0, move: "CINDER", enemy: { hp: 10 }, factor: 1.69 },
  { level: 1, user: 0, move: "SINGED_BERRY", enemy: { hp: 10 }, factor: 1.3 },
  { level: 1, user: 0, move: "TACKLE", enemy: { hp: 10 }, factor: 1 },
  { level: 4, user: 0, move: "CINDER", enemy: GRASS, factor: 1.3 },
  { level: 5, user: 0, move: "CINDER", enemy: GRASS, factor: 1.56 },
  { level: 6, user: 1, move: "CINDER", enemy: GRASS, factor: 2.34 },
] as const)("power in the window: %j", async ({ level, user, move, enemy: traits, factor }) => {
  const { battle, holder, enemy } = await fireAt(level, 8, [traits], true);
  const power = (): number =>
    ask("powerFactor", {
      user: battle.critter(mine(user)),
      target: enemy,
      move: allMoves[MoveId[move]]!,
    });
  expect(power()).toBeCloseTo(factor, 5);
  holder.hp = 0;
  // Asked anew after the holder drops to 0 HP: an ally's factor must fall back to 1. Rows where
  // the holder itself attacks skip this.
  expect(user === 0 || power() === 1).toBe(true);
});

test.each([
  { level: 1, hp: [100, 300] },
  { level: 2, hp: [350, 340] },
])("the window wears enemies down, and closes for 4 points: $level nodes", async ({ level, hp }) => {
  // The window lasts two rounds, hence the empty second turn that lets it run out. At level 2 the
  // holder goes from 100 to 350 HP and the ally from 300 to 340; level 1 heals nobody.
  const { battle, holder, ally, enemy, data } = await fireAt(level, 4, [{}], true);
  [holder.hp, ally.hp] = [100, 300];
  await battle.turn(use("SINGED_BERRY"), use("SINGED_BERRY"));
  await battle.turn();
  expect([stagesOf(enemy), effectsOf(holder), data.chiXinStacks]).toEqual([[-1, 0, -1, 0], [], 0]);
  expect([holder.hp, ally.hp]).toEqual(hp);
});

// Two Tackles in one round show that survival covers the whole round, not just one hit. Being
// saved also lifts the count from 0 to 4, which opens the window. The Tackle of the following
// round then fells the holder.
test.each([2, 3])("from node 3 it survives once a wave, and the whole round: %i", async (level) => {
  const { battle, holder, data } = await fireAt(level, 0, [{}, {}]);
  holder.hp = 5;
  await battle.turn(wait(), wait(), use("TACKLE", mine(0)), use("TACKLE", mine(0)));
  expect([holder.hp, data.chiXinStacks, effectsOf(holder)]).toEqual(level < 3 ? [0, 0, []] : [1, 4, [WINDOW]]);
  if (level === 3) {
    await battle.turn(wait(), wait(), use("TACKLE", mine(0)));
  }
  expect(holder.hp).toBe(0);
});

// Two enemies take one strike and one pursuit each, which makes four damage animations. Only the
// two strikes report a critical hit.
test("in a trance every fire hit is critical, and the round's first is pursued twice", async () => {
  const { battle } = await fireAt(5, 4, [{}, {}], true);
  await battle.turn(use("SINGED_BERRY"));
  expect(battle.texts.filter((text) => text.includes("critical"))).toHaveLength(2);
  expect(battle.phases.filter((name) => name === "DamageAnimPhase")).toHaveLength(4);
  expect(battle.texts.filter((text) => text.includes("hurt by Trance"))).toHaveLength(2);
});

test("a pursuit that fells the target of the strike fells it once", async () => {
  const { battle, holder, enemy } = await fireAt(5, 4, [{ hp: 200 }], true);
  holder.setStat(Stat.ATK, 400);
  await battle.turn(use("CINDER"));
  expect([enemy.hp, battle.phases.filter((name) => name === "FaintPhase")]).toEqual([0, ["FaintPhase"]]);
});

test("surviving the round doesn't save it from whom it takes down", async () => {
  // Speed 100 beats the holder's 90, so the bond is set and the Tackle survived before the holder
  // fells the bonded enemy. HP is repeated because these stats replace the defaults.
  const swift = { HP: 9000, SPD: 100 };
  const { battle, holder } = await fireAt(3, 0, [{ stats: swift, hp: 1 }, { stats: swift }]);
  holder.hp = 5;
  await battle.turn(use("TACKLE", foe(0)), wait(), use("DESTINY_BOND"), use("TACKLE", mine(0)));
  expect(holder.hp).toBe(0);
});
