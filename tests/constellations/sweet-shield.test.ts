/*
 * Tests a holder who pays HP each round to shield the whole party, and what its further nodes make
 * of that shield: attack, defence, a burst, sharing and permanence. sweetAt sets up a double
 * battle with the holder at place 0, an ally at place 1 and a third member on the bench. The
 * offering happens within turn, so shields read after a round include its 52 on top of whatever
 * was set before.
 */
import { expect, test } from "vitest";
import { grantShield } from "../../src/constellations/jieming/aid";
import { applyQorvaEffect, resistId } from "../../src/constellations/qorva-effects";
import { Stat } from "../../src/core/enums/creature";
import { command, fight, foe, mine, use, wait } from "../headless/fight";
import { dummy, seriesFactor } from "./dummies";

/** A double battle: the third waits on the bench. */
async function sweetAt(level: number, shield = 0) {
  const battle = await fight({
    mine: [dummy("SCOOPLET", 90), dummy("WIMBLE", 80), dummy("WIMBLE", 70)],
    foes: [dummy("WIMBLE", 10, { stats: { HP: 5000 } }), dummy("WIMBLE", 10, { types: ["GHOST"] })],
    lit: { SCOOPLET: level },
  });
  // The shield is set after the battle is built and before any round, so the first offering adds
  // to it. The list of shields covers the party, bench included.
  const [holder, ally] = [battle.critter(mine(0)), battle.critter(mine(1))];
  holder.setJiemingShield(shield);
  return { battle, holder, ally, shields: () => battle.scene.party.map((member) => member.getJiemingShield()) };
}

// One node costs a tenth of 1000 HP, and two cost 50. The price stops at 1 HP, as the rows with 1
// and 30 show, and the party still gets the full 52.
test.each([
  { level: 0, hp: 1000, left: 1000, shield: 0, attack: 1, ppUsed: 3 },
  { level: 1, hp: 1000, left: 900, shield: 52, attack: 1, ppUsed: 3 },
  { level: 1, hp: 1, left: 1, shield: 52, attack: 1, ppUsed: 3 },
  { level: 2, hp: 1000, left: 950, shield: 52, attack: 1.12, ppUsed: 3 },
  { level: 3, hp: 30, left: 1, shield: 52, attack: 1.12, ppUsed: 2 },
])("a round's offering: %j", async ({ level, hp, left, shield, attack, ppUsed }) => {
  const { battle, holder, ally, shields } = await sweetAt(level);
  holder.hp = hp;
  ally.moveset[0]!.ppUsed = 3;
  await battle.turn();
  expect([holder.hp, ...shields()]).toEqual([left, shield, shield, shield]);
  expect([seriesFactor(ally, Stat.SPATK), ally.moveset[0]!.ppUsed]).toEqual([attack, ppUsed]);
});

test("a tenth of the shield defends, up to the holder's plain Sp. Def and while it stands", async () => {
  const { holder, ally } = await sweetAt(1);
  // Six stages would multiply the Sp. Def, so the limit of 200 in the last value shows that the
  // plain stat is meant.
  holder.setStatStage(Stat.SPDEF, 6);
  const defenseWith = (shield: number): number => (ally.setJiemingShield(shield), ally.getEffectiveStat(Stat.DEF));
  // A tenth of 559 is cut down to 55 and gives 155. A tenth of 9000 would be 900, but the limit
  // holds it at 200 and gives 300.
  expect([0, 559, 9000].map(defenseWith)).toEqual([100, 155, 300]);
  holder.hp = 0;
  expect(defenseWith(9000)).toBe(100);
});

// The burst needs five nodes, a large enough shield and a move that hurts a foe. GROWL does no
// damage, the ghost at place 1 is immune to TACKLE, and the last row strikes an ally.
test.each([
  { level: 5, shield: 2500, order: use("TACKLE", foe(0)), bursts: true },
  // Which reaches the ally first.
  { level: 5, shield: 2500, order: use("SURF"), bursts: true },
  // Which takes the holder off the field.
  { level: 5, shield: 2500, order: use("U_TURN", foe(0)), bursts: true },
  { level: 4, shield: 2500, order: use("TACKLE", foe(0)), bursts: false },
  { level: 5, shield: 900, order: use("TACKLE", foe(0)), bursts: false },
  { level: 5, shield: 2500, order: use("GROWL"), bursts: false },
  { level: 5, shield: 2500, order: use("TACKLE", foe(1)), bursts: false },
  { level: 5, shield: 2500, order: use("TACKLE", mine(1)), bursts: false },
])("the burst, case %#", async ({ level, shield, order, bursts }) => {
  const { battle, holder, ally } = await sweetAt(level, shield);
  await battle.turn(order);
  // Damage above 1000 and an emptied shield have to come together or not at all. The foe's 5000 HP
  // leave room to measure it.
  expect([battle.damageTaken(foe(0)) > 1000, holder.getJiemingShield() === 0]).toEqual([bursts, bursts]);
  expect(battle.texts.some((text) => text.includes("Sugar Burst"))).toBe(bursts);
  expect(ally.hp).toBeGreaterThan(900);
});

test.each([
  { chosen: 1, own: 100, allys: 400 },
  { chosen: 0, own: 400, allys: 200 },
  { chosen: -1, own: 400, allys: 200 },
])("sharing with member $chosen costs no action", async ({ chosen, own, allys }) => {
  const { battle, holder, ally, shields } = await sweetAt(6, 400);
  ally.setJiemingShield(200);
  battle.chosenMember = chosen;
  await battle.turn(command("SWEET", use("TACKLE", foe(0))));
  // The member on the bench started without a shield, so what it has now is the round's offering.
  // Subtracting it leaves what the sharing did: 400 to 100 for the holder and 200 to 400 for the
  // ally.
  const offering = shields()[2]!;
  expect([holder, ally].map((member) => member.getJiemingShield() - offering)).toEqual([own, allys]);
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
});

test("it shares once a round", async () => {
  const { battle } = await sweetAt(6, 2000);
  battle.chosenMember = 1;
  await battle.turn(command("SWEET"));
  // One sharing in the round before does no harm; a second within the same round has to reject.
  await expect(battle.turn(command("SWEET", command("SWEET")))).rejects.toThrow("doubled");
});

// Orders fill the player's two places first, so the third is the foe's. The countdown needs four
// rounds, three of them without orders.
test.each([
  { name: "a foe's revenge", turns: [[wait(), wait(), use("DESTINY_BOND")], [use("TACKLE", foe(0))]] },
  { name: "the end of a countdown", turns: [[use("PERISH_SONG")], [], [], []] },
])("neither a shield nor a cut in damage saves from $name", async ({ turns }) => {
  const { battle, holder } = await sweetAt(1);
  applyQorvaEffect(holder, resistId(0.15));
  battle.critter(foe(0)).hp = 1;
  for (const orders of turns) {
    await battle.turn(...orders);
  }
  expect(holder.isFainted()).toBe(true);
});

test("a knock-out that the shield stops is not called one", async () => {
  const battle = await fight({
    mine: [dummy("SCOOPLET", 90)],
    foes: [dummy("WIMBLE", 10, { ability: "NO_GUARD" })],
    lit: { SCOOPLET: 1 },
  });
  await battle.turn(wait(), use("OPEN_CHASM"));
  // The offering leaves 900 HP, and the blow deals as much. The shield takes 52 of it, so 52 HP
  // remain.
  expect([battle.hp(mine(0)), battle.texts.join()]).toEqual([52, expect.not.stringContaining("KO")]);
});

test.each([5, 6])("from node 6 a supporter's shield stays: %i", async (level) => {
  const { battle, ally } = await sweetAt(level);
  grantShield(ally, 100, { rounds: 1 });
  await battle.turn();
  // With five nodes the offered 52 expire together with the supporter's 100; with six both stay,
  // which makes 152.
  expect(ally.getJiemingShield()).toBe(level === 6 ? 152 : 0);
});
