/*
 * Checks what electrified enemies suffer and what the holder gains from them: more damage,
 * repeated strikes, strikes that spread to other enemies, and a backlash when the electrified act.
 * Nearly all tests start from stormAt, which puts the shock on the first enemy only, so an effect
 * found on another enemy must come from the turn played. Phases are counted for the turn just
 * played, which is how repeated strikes and single switches are told apart.
 */
import { expect, test } from "vitest";
import { getOrderSpeed } from "../../src/battle/round/squad-round";
import { applyQorvaEffect } from "../../src/constellations/qorva-effects";
import { Stat } from "../../src/core/enums/creature";
import { MoveId } from "../../src/core/enums/move-id";
import { allMoves } from "../../src/moves/all-moves";
import { type Fight, fight, foe, mine, squad, switchTo, use, wait } from "../headless/fight";
import { dummy, effectsOf, seriesFactor } from "./dummies";
import { NOTHING_PUT_ON } from "../../src/field/system-state";

const SHOCK = "shock:electrified";

/** The first enemy is electrified. */
async function stormAt(level: number, enemies = 1, format = squad) {
  // The format can be swapped because a squad and an ordinary fight treat a user that leaves the
  // field differently; more than one enemy makes it a double.
  const battle = await format({
    mine: [dummy("FERRIT", 90, { moves: ["THUNDERBOLT"] }), dummy("WIMBLE", 80)],
    foes: Array.from({ length: enemies }, () => dummy("WIMBLE", 10, { stats: { HP: 9000, ATK: 300 } })),
    double: enemies > 1,
    lit: { FERRIT: level },
  });
  const [holder, ally, enemy] = [mine(0), mine(1), foe(0)].map((place) => battle.critter(place));
  applyQorvaEffect(enemy, SHOCK, { turns: 3 });
  return { battle, holder: holder!, ally: ally!, enemy: enemy! };
}

const count = (battle: Fight, phase: string): number => battle.phases.filter((name) => name === phase).length;

// The bounds are inclusive, and only the level 1 row leaves room for chance: 10 to 24 of 40
// rounds. Equal bounds mean that it happens every time or never.
test.each([
  { level: 6, move: "THUNDERBOLT", times: [40, 40] },
  { level: 1, move: "SURE_SPARK", times: [10, 24] },
  { level: 0, move: "SURE_SPARK", times: [0, 0] },
  { level: 6, move: "OVERDRIVE", times: [0, 0] },
  { level: 6, move: "TACKLE", times: [0, 0] },
] as const)("$move with $level nodes electrifies $times times in 40", async ({ level, move, times }) => {
  const { battle, holder, enemy } = await stormAt(level);
  let seen = 0;
  for (let round = 0; round < 40; round++) {
    // Clears the shock from stormAt and from the last round, so that each round adds at most its
    // own. HP and PP are restored too, or 40 rounds might outlast them.
    enemy.putOn = NOTHING_PUT_ON;
    enemy.hp = 9000;
    holder.moveset.forEach((slot) => (slot!.ppUsed = 0));
    await battle.turn(use(move));
    seen += effectsOf(enemy).length;
  }
  expect(seen).toBeGreaterThanOrEqual(times[0]);
  expect(seen).toBeLessThanOrEqual(times[1]);
  // The hit that electrifies gains nothing by it.
  expect(effectsOf(holder)).toEqual([]);
});

// The plain factor is shocked against unshocked damage, the critical one is critical against plain
// damage while shocked. At level 6 the holder gets 1.3 × 1.2 = 1.56 and 3.5, while its ally keeps
// 1.3 and 3.
test.each([
  { level: 1, user: 0, move: "THUNDERBOLT", plain: 1.3, critical: 3 },
  { level: 1, user: 0, move: "SURF", plain: 1, critical: 3 },
  { level: 6, user: 0, move: "THUNDERBOLT", plain: 1.56, critical: 3.5 },
  { level: 6, user: 1, move: "THUNDERBOLT", plain: 1.3, critical: 3 },
] as const)("damage to the electrified: %j", async ({ level, user, move, plain, critical }) => {
  const { battle, enemy } = await stormAt(level);
  const attacker = battle.critter(mine(user));
  // Large damage keeps the rounding to whole HP from blurring ratios that must agree to two
  // decimals.
  attacker.setStat(Stat.SPATK, 9000);
  const damage = (isCritical: boolean): number =>
    enemy.getAttackDamage(attacker, allMoves[MoveId[move]]!, { isCritical }).damage;
  const [shocked, crit] = [damage(false), damage(true)];
  enemy.putOn = NOTHING_PUT_ON;
  expect(shocked / damage(false)).toBeCloseTo(plain, 2);
  expect(crit / shocked).toBeCloseTo(critical, 2);
});

// An echo doubles the strikes, so the two hits of Double Boot become 4 at level 2. At level 3
// against three enemies one Tackle makes 4 strikes and Double Boot 8. The PP used still rises by
// just one a round.
test.each([
  { level: 1, move: "THUNDERBOLT", enemies: 1, strikes: 1, spAtk: 1.3 },
  { level: 2, move: "THUNDERBOLT", enemies: 1, strikes: 2, spAtk: 1.6 },
  { level: 2, move: "DOUBLE_BOOT", enemies: 1, strikes: 4, spAtk: 1.6 },
  { level: 3, move: "OVERDRIVE", enemies: 3, strikes: 1, spAtk: 1.3 },
  { level: 3, move: "GROWL", enemies: 3, strikes: 1, spAtk: 1 },
  { level: 3, move: "TACKLE", enemies: 3, strikes: 4 },
  { level: 3, move: "DOUBLE_BOOT", enemies: 3, strikes: 8, spAtk: 1.6 },
] as const)("echo and net cost no PP: %j", async ({ level, move, enemies, strikes, ...rest }) => {
  const { battle, holder, ally } = await stormAt(level, enemies);
  for (const round of [1, 2]) {
    await battle.turn(use(move));
    expect([count(battle, "MoveEffectPhase"), holder.moveset.at(-1)!.ppUsed]).toEqual([strikes, round]);
  }
  // The Tackle row names no spAtk; both sides are then undefined and the factor isn't checked.
  expect("spAtk" in rest ? seriesFactor(holder, Stat.SPATK) : undefined).toBe("spAtk" in rest ? rest.spAtk : undefined);
  // The ally's own attack earns it 1.3 in every row, also where the holder has reached 1.6.
  await battle.turn(wait(), use("DAZZLING_GLEAM"));
  expect(seriesFactor(ally, Stat.SPATK)).toBe(1.3);
});

// Quick Attack gives 0.1 for its strike and another 0.1 for its echo at level 2. With the net at
// level 3 only one 0.1 is counted, however many strikes follow.
test.each([
  { level: 1, gained: 0.1 },
  { level: 2, gained: 0.2 },
  { level: 3, gained: 0.1 },
])("an echo's priority counts for the next speed, but nothing does under a net: %j", async ({ level, gained }) => {
  const { battle, holder } = await stormAt(level, 2);
  await battle.turn(use("QUICK_ATTACK", foe(0)));
  expect(holder.turnData.prioritySpeedDelta).toBeCloseTo(gained);
});

test("the net cannot miss, and electrifies whom it reaches", async () => {
  const { battle, holder } = await stormAt(6, 4);
  holder.setStatStage(Stat.ACC, -6);
  await battle.turn(use("THUNDER", foe(0)));
  // The first enemy is left out: stormAt has already electrified it, and the aimed strike may miss
  // at accuracy stage -6.
  expect([1, 2, 3].map((index) => effectsOf(battle.critter(foe(index))))).toEqual([[SHOCK], [SHOCK], [SHOCK]]);
});

test("in a squad its user enters anew once, however wide the net", async () => {
  const { battle } = await stormAt(6, 4);
  await battle.turn(use("VOLT_SWITCH", foe(0)));
  expect([count(battle, "MoveEffectPhase") > 3, count(battle, "PostSummonPhase")]).toEqual([true, 1]);
});

test.each([1, 2])("a move that takes its user off the field does so once, against %i", async (enemies) => {
  // Adds a third party member, so that somebody is left on the bench to come in when two are on
  // the field.
  const { battle, holder } = await stormAt(3, enemies, (options) =>
    fight({ ...options, mine: [...options.mine, dummy("WIMBLE", 70)] }),
  );
  await battle.turn(use("VOLT_SWITCH", foe(0)));
  expect([count(battle, "SwitchPhase"), holder.isOnField()]).toEqual([1, false]);
});

// Level 5 slows the electrified from speed 10 to 8 and costs them 60 HP when they use a move, even
// a status move. Double Boot strikes twice but pays once.
test.each([
  { level: 4, move: "GROWL", hp: 9000, lost: 0, speed: 10 },
  { level: 5, move: "GROWL", hp: 9000, lost: 60, speed: 8 },
  { level: 5, move: "DOUBLE_BOOT", hp: 9000, lost: 60, speed: 8 },
  { level: 5, move: "TACKLE", hp: 50, lost: 50, speed: 8 },
] as const)("the backlash: %j", async ({ level, move, hp, lost, speed }) => {
  const { battle, enemy } = await stormAt(level, 2);
  enemy.hp = hp;
  expect(getOrderSpeed(enemy)).toBe(speed);
  await battle.turn(wait(), wait(), use(move));
  // The Tackle row has 50 HP and loses just those. The holder takes no damage there, since the
  // backlash fells the enemy before its move lands.
  expect([hp - enemy.hp, battle.damageTaken(mine(0)) > 0]).toEqual([lost, move === "DOUBLE_BOOT"]);
  expect(battle.texts.filter((text) => text.includes("hurt by Thunder's Toll"))).toHaveLength(lost ? 1 : 0);
});

test("the backlash spares whoever has left the field before its foreseen attack lands", async () => {
  const battle = await fight({
    mine: [dummy("FERRIT", 90)],
    foes: [dummy("WIMBLE", 20, { hp: 10 }), dummy("WIMBLE", 10)],
    double: false,
    lit: { FERRIT: 5 },
  });
  // Holds the critter itself, so that its HP can still be read after it has left the field.
  const seer = battle.critter(foe(0));
  await battle.turn(wait(), use("FUTURE_SIGHT"));
  // Applied only after Future Sight was used, so that using it draws no backlash. With 10 HP left,
  // a loss of 60 later on would show at once.
  applyQorvaEffect(seer, SHOCK, { turns: 3 });
  await battle.turn(wait(), switchTo(foe(1)));
  await battle.turn(wait());
  expect([battle.damageTaken(mine(0)) > 0, seer.hp]).toEqual([true, 10]);
});
