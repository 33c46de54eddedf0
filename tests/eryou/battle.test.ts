/*
 * Measures what worn cards do in Eryou battles, mostly by playing the same turn with and without
 * them and comparing the damage. Cards belong to the player's save data under the root species of
 * a line, so they are put on through the game data and not on the critter. The later tests look at
 * the stats themselves, which must take the cards in once however often they are worked out, and
 * at the hooks through which other mechanics add to crit rate and penetration.
 */
import { afterEach, expect, test, vi } from "vitest";
import { CritterType, Stat } from "../../src/core/enums/creature";
import { RevelationSpecialSet } from "../../src/core/enums/eryou";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { t } from "../../src/core/text/i18n";
import { effectiveDefense, getEryouCritRate } from "../../src/eryou/battle/card-effects";
import { addHooks } from "../../src/battle/moments";
import type { EryouData } from "../../src/eryou/save/eryou-data";
import { type Fight, type Fighter, fight, foe, mine, type Order, type Traits, use, wait } from "../headless/fight";
import { four, subs, wear, wearSets } from "./fixtures";
import { lendStats } from "../../src/field/critter/stats";

const { SHELLIP, EBBIN } = SpeciesId;
const { BULWARK, EDGE } = RevelationSpecialSet;

afterEach(() => {
  vi.restoreAllMocks();
});

/** Whatever the cards add to these, they are set back. */
const STATS = { HP: 9000, ATK: 3000, SPATK: 3000, DEF: 100, SPDEF: 100, SPD: 100 };

/**
 * All fighters are PSYCHIC, so neither TACKLE nor SWEEPING_BLAZE gains from the user's type or
 * meets a resistance. The traits are spread last and can replace these defaults. The cards go on
 * after the fight is built, because the save data is reached through its scene.
 */
async function eryouFight(equip: (data: EryouData) => void, foeTraits: Traits = {}): Promise<Fight> {
  const fighter = (species: Fighter[0], traits: Traits = {}): Fighter => [
    species,
    50,
    { stats: STATS, types: ["PSYCHIC"], ...traits },
  ];
  const battle = await fight({
    mode: GameModes.ERYOU,
    mine: [fighter("SHELLIP"), fighter("EBBIN")],
    foes: [fighter("SHELLIP", foeTraits)],
  });
  equip(battle.scene.gameData.getEryouData());
  return battle;
}

/** By how much cards change what one order does in the same turn of the same fight. */
async function factorOf(equip: (data: EryouData) => void, order: Order, foeTraits?: Traits): Promise<number> {
  const damages: number[] = [];
  // The bare fight comes first and is the divisor below, so an order that does no damage has no
  // usable factor.
  for (const cards of [() => {}, equip]) {
    const battle = await eryouFight(cards, foeTraits);
    await battle.turn(order);
    damages.push(battle.damageTaken(foe(0)));
  }
  return damages[1]! / damages[0]!;
}

/**
 * SHELLIP is the species that attacks in these orders, so the values are worn by its line.
 */
const withSubs = (values: Parameters<typeof subs>[0]) => (data: EryouData) =>
  void wear(data, SHELLIP, { subs: subs(values) });

// oxfmt-ignore
test.each<[string, (data: EryouData) => void, Order, number]>([
  ["a damage bonus",            withSubs({ dmgBonus: 20 }),               use("TACKLE"), 1.2],
  ["penetration",               withSubs({ penetration: 30 }),            use("SWEEPING_BLAZE"), 1 / 0.7],
  ["a sure Eryou crit",         withSubs({ critRate: 100, critDmg: 52 }), use("TACKLE"), 2.02],
  ["crit damage without crits", withSubs({ critDmg: 52 }),                use("TACKLE"), 1],
  ["a fire set, on fire",       (data) => wearSets(data, SHELLIP, "atk", four(CritterType.FIRE)), use("SWEEPING_BLAZE"), 1.15],
  ["a fire set, on the rest",   (data) => wearSets(data, SHELLIP, "atk", four(CritterType.FIRE)), use("TACKLE"), 1],
  ["a friend's edge",           (data) => wearSets(data, EBBIN, "atk", four(EDGE)),               use("TACKLE"), 1.08],
  ["two edges",                 (data) => [SHELLIP, EBBIN].forEach((root) => wearSets(data, root, "atk", four(EDGE))), use("TACKLE"), 1.08],
])("%s in a fight", async (_name, equip, order, factor) => {
  // Penetration of 30 leaves 70% of the defence, which makes the damage 1 / 0.7, about 1.43 times
  // as high. A sure crit is worth 1.5 plus the 52% of crit damage, 2.02. A second edge in the
  // party adds nothing to the first: 1.08 and not 1.17.
  expect(await factorOf(equip, order)).toBeCloseTo(factor, 2);
});

test("what keeps critical hits away keeps Eryou crits away too", async () => {
  // With the rate at 100 a crit would be certain, so a factor of exactly 1 means that the foe's
  // ability has blocked it.
  expect(await factorOf(withSubs({ critRate: 100 }), use("TACKLE"), { ability: "ROUND_SHELL" })).toBe(1);
});

test("an Eryou crit is drawn from the battle's seed at its rate, and no message tells of it", async () => {
  // The 900% makes an Eryou crit worth about ten times the plain damage, far beyond an ordinary
  // critical hit. Five times the estimate therefore tells the two apart.
  const battle = await eryouFight(withSubs({ critRate: 25, critDmg: 900 }));
  const plain = battle.estimate(mine(0), "TACKLE", [foe(0)]);
  const seen = { eryou: 0, told: 0 };
  for (let turn = 0; turn < 60; turn++) {
    // Object.assign returns the critter, so one statement sets both current and maximum HP. The
    // foe has to outlast sixty hits, and the line below refills the PP, which would run out before
    // then.
    Object.assign(battle.critter(foe(0)), { hp: 1e6 }).stats[Stat.HP] = 1e6;
    battle.critter(mine(0)).moveset[0]!.ppUsed = 0;
    await battle.turn(use("TACKLE"));
    seen.eryou += Number(battle.damageTaken(foe(0)) > 5 * plain);
    seen.told += Number(battle.texts.includes(t("battle:hitResultCriticalHit")));
  }
  // A rate of 25% means about 15 in 60 turns, and 9 to 22 are accepted. Fewer than 8 messages are
  // allowed, so if Eryou crits were announced too, their number alone would break that limit.
  expect(seen.eryou).toBeGreaterThan(8);
  expect(seen.eryou).toBeLessThan(23);
  expect(seen.told).toBeLessThan(8);
});

test("a bulwark guards the party even when its wearer has fainted, and a foe of a carded line gains nothing", async () => {
  const taken: number[] = [];
  const equip = (data: EryouData): void => {
    wearSets(data, EBBIN, "def", four(BULWARK));
    // The foe is a SHELLIP as well. If it profited from the player's cards, its hit would be half
    // as strong again and the 0.92 below could not come out.
    withSubs({ dmgBonus: 50 })(data);
  };
  for (const cards of [() => {}, equip]) {
    const battle = await eryouFight(cards);
    // The wearer of the bulwark is down before the turn starts, yet its set must still guard slot
    // 0.
    battle.critter(mine(1)).hp = 0;
    await battle.turn(wait(), use("TACKLE", mine(0)));
    taken.push(battle.damageTaken(mine(0)));
  }
  // With too little damage the 8% would be lost in rounding.
  expect(taken[0]).toBeGreaterThan(100);
  expect(taken[1]).toBe(Math.floor(taken[0]! * 0.92));
});

test("cards raise the stats of every stage of their line, once, and only in Eryou runs", async () => {
  const raise = async (mode: GameModes): Promise<[number[], number[]]> => {
    const battle = await fight({ mine: [["GARRETTE", 50]], foes: [["WIMBLE", 5]], mode });
    const critter = battle.critter(mine(0));
    // A copy, so that the recalculation below cannot change the values compared against.
    const before = [...critter.stats];
    // GARRETTE is in the fight but the cards are worn under EBBIN, the root of its line.
    wear(battle.scene.gameData.getEryouData(), EBBIN, {
      subs: subs({ atkPct: 25, atkFlat: 10, hpPct: 50, spdefFlat: 5 }),
    });
    // Done twice on purpose: bonuses added to stats that already hold them would show up as a
    // second rise. HP that was full must also be full at the new maximum.
    critter.calculateStats();
    critter.calculateStats();
    expect(critter.hp).toBe(critter.getMaxHp());
    return [before, critter.stats];
  };
  const [[hp, atk, def, spatk, spdef, spd], raised] = await raise(GameModes.ERYOU);
  // The percentage is applied and rounded down before the flat part is added: 100 ATK would become
  // 125 + 10 = 135. DEF, SPATK and SPD have no cards and stay as they were.
  expect(raised).toEqual([Math.floor(hp! * 1.5) + 18, Math.floor(atk! * 1.25) + 10, def, spatk, spdef! + 5, spd]);
  const [before, classic] = await raise(GameModes.CLASSIC);
  expect(classic).toEqual(before);
});

test.each([130, 1, 0])("working the stats out again leaves %i HP as they are", async (hp) => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 5]], mode: GameModes.ERYOU });
  const critter = battle.critter(mine(0));
  withSubs({ hpPct: 80 })(battle.scene.gameData.getEryouData());
  lendStats(critter, [60]);
  critter.calculateStats();
  critter.hp = hp;
  critter.calculateStats();
  // The second call passes the share of HP that is left. At 0 HP that share is 0 and turns into 1,
  // and even then a fainted creature must not be revived.
  critter.calculateStats(hp / critter.getMaxHp() || 1);
  expect(critter.hp).toBe(hp);
});

test("other mechanics add in any mode; one that fails counts for nothing", async () => {
  const critter = (await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 5]] })).critter(mine(0));
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  // They stay registered for the files that follow, and so answer for this creature alone.
  addHooks("ling", { secondCritChanceBonus: ({ user }) => (user === critter ? JSON.parse("") : 0) });
  // The two crit hooks are added together, with the failed one counting as 0, which leaves 0.25. A
  // penetration of 3 would take away three times the defence, but 200 goes down to 10 and not
  // below zero.
  addHooks("sorenne", {
    secondCritChanceBonus: ({ user }) => (user === critter ? 0.25 : 0),
    penetrationBonus: ({ user }) => (user === critter ? 3 : 0),
  });
  expect([getEryouCritRate(critter), effectiveDefense(200, critter)]).toEqual([0.25, 10]);
  // The failure is still reported, once, rather than swallowed.
  expect(error).toHaveBeenCalledOnce();
});
