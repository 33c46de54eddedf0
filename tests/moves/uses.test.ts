/*
 * Plays single moves through whole turns and checks what they leave behind: queued moves, tags,
 * PP, stages, damage and messages. A test usually sets up a fight with duel, gives each side its
 * command for a turn, and then reads the result; the two constellation tests use squad instead.
 * Damage and texts are those of the latest turn, so they must be read before the next one is
 * played. Some tests force chance by replacing a method, and others set HP directly just before
 * the turn that matters.
 */
import { expect, test, vi } from "vitest";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { Stat } from "../../src/core/enums/creature";
import { MoveId } from "../../src/core/enums/move-id";
import { t } from "../../src/core/text/i18n";
import { RandomMoveAttr } from "../../src/moves/attrs/flow/calling-moves";
import { applyQorvaEffect } from "../../src/constellations/qorva-effects";
import {
  type Fight,
  fight,
  type Fighter,
  foe,
  mine,
  recordOf,
  squad,
  switchTo,
  type Traits,
  use,
  wait,
} from "../headless/fight";
import { dummy } from "../constellations/dummies";

/**
 * Sets nothing but an HP stat of 9999, so that a target outlasts the moves tried on it. It doesn't
 * give the ability of that name.
 */
const STURDY: Traits = { stats: { HP: 9999 } };

/**
 * One against one, with a second creature on the bench for tests that switch. Passing foeTraits
 * replaces STURDY entirely, so callers who still want the high HP have to add it again. The
 * options come last and can override anything, such as the foes or double.
 */
const duel = (traits: Traits = {}, foeTraits: Traits = STURDY, options = {}): Promise<Fight> =>
  fight({
    mine: [
      ["SHELLIP", 50, traits],
      ["SHELLIP", 50],
    ],
    foes: [["SHELLIP", 50, foeTraits]],
    double: false,
    ...options,
  });
test.each(["NATURE_POWER", "METRONOME", "COPYCAT"] as const)(
  "whoever holds a choice item and lets %s call a move is asked again",
  async (caller) => {
    // At a speed of 1 the holder acts after the foe, so COPYCAT has a GROWL to copy.
    const battle = await duel({ moves: [caller, "TACKLE"], items: ["CHOICE_BAND"], stats: { HP: 999, SPD: 1 } });
    await battle.turn(use(caller), use("GROWL"));
    const critter = battle.critter(mine(0));
    // The lock has to be on the move that was chosen, not on the one it called, and nothing may
    // wait in the queue. Otherwise the switch in the next turn would not be offered.
    expect([critter.getMoveQueue(), critter.getChoiceLockedMoveId()]).toEqual([[], MoveId[caller]]);
    await battle.turn(switchTo(mine(1)));
    expect(critter.isOnField()).toBe(false);
  },
);

test("a two-turn move that was called strikes in its second turn, for no PP, and is over then", async () => {
  const battle = await duel({ moves: ["COPYCAT", "SOLAR_BEAM"], stats: { HP: 999, SPD: 1 } });
  const critter = battle.critter(mine(0));
  // The foe charges in this turn and strikes early in the next, which gives the slower COPYCAT a
  // beam to copy. The copy then charges in its turn, hence no damage yet.
  await battle.turn(wait(), use("SOLAR_BEAM"));
  await battle.turn(use("COPYCAT"), use("SOLAR_BEAM"));
  expect(battle.damageTaken(foe(0))).toBe(0);
  await battle.turn();
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  // COPYCAT has paid its one PP. SOLAR_BEAM is in the moveset as well, so its 0 shows that the
  // called strike wasn't charged to that slot.
  expect(critter.getMoveset().map((slot) => slot!.ppUsed)).toEqual([1, 0]);
  expect([critter.getMoveQueue(), critter.getTag(BattlerTagType.CHARGING)]).toEqual([[], undefined]);
});

test.each(["OUTRAGE", "HYPER_BEAM", "FLY", "UPROAR"] as const)(
  "whoever was made to use %s is free again when that is over, and others go on",
  async (called) => {
    // Fixes which move METRONOME calls, so each row tests one kind of lasting move.
    vi.spyOn(RandomMoveAttr.prototype, "getMoveOverride").mockReturnValue(MoveId[called]);
    const battle = await duel({ moves: ["METRONOME", "TACKLE"], stats: { SPD: 1 } });
    const [critter, other] = [mine(0), foe(0)].map((place) => battle.critter(place));
    await battle.turn(use("METRONOME"), use("SOLAR_BEAM"));
    // The foe's own charging must go on: clearing up after the called move may touch only its
    // user.
    expect(other!.getTag(BattlerTagType.CHARGING)).toBeDefined();
    await battle.turn();
    // The switch is the proof of freedom. A leftover queue or tag would keep the creature on the
    // field.
    await battle.turn(switchTo(mine(1)));
    expect([critter!.isOnField(), critter!.getMoveset().map((slot) => slot!.ppUsed)]).toEqual([false, [1, 0]]);
  },
);

test("whoever is made to use a move of two turns and needs but one is back at once", async () => {
  vi.spyOn(RandomMoveAttr.prototype, "getMoveOverride").mockReturnValue(MoveId.FLY);
  const battle = await duel({ moves: ["METRONOME"], items: ["POWER_HERB"] });
  await battle.turn(use("METRONOME"));
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  // POWER_HERB lets FLY strike in its first turn, so there may be no trace left of being up in the
  // air.
  expect(battle.critter(mine(0)).getTag("SemiInvulnerableTag")).toBeUndefined();
});

test("whoever throws a move back goes on with its own", async () => {
  const battle = await duel({}, { ...STURDY, ability: "BOUNCE_BACK" });
  const charging = battle.critter(foe(0));
  await battle.turn(wait(), use("SOLAR_BEAM"));
  await battle.turn(use("GROWL"));
  expect(battle.critter(mine(0)).getStatStage(Stat.ATK)).toBe(-1);
  // Throwing GROWL back is a use of a move too, but it must not eat up the strike that waits in
  // the queue or the tag that goes with it. The following turn lets that strike land.
  expect([charging.getMoveQueue().length, !!charging.getTag(BattlerTagType.CHARGING)]).toEqual([1, true]);
  await battle.turn(wait(), use("SOLAR_BEAM"));
  expect(battle.damageTaken(mine(0))).toBeGreaterThan(0);
});

test.each([
  ["DRACO_METEOR", 1, "fell"],
  ["BRAVE_BIRD", 1, "recoil"],
  ["OUTRAGE", 2, "confused"],
] as const)("a felled target faints before %s takes its price", async (move, turns, price) => {
  const battle = await duel({ stats: { HP: 999 } });
  // OUTRAGE needs a turn beforehand, because its confusion comes only when the rampage ends. The
  // other two pay at once, and for them the loop doesn't run.
  for (let turn = 1; turn < turns; turn++) {
    await battle.turn(use(move));
  }
  battle.critter(foe(0)).hp = 1;
  await battle.turn(use(move));
  const told = battle.texts.filter((text) => text.includes("fainted") || text.includes(price));
  // The filter keeps the order of the messages, so this checks both that the faint comes first and
  // that each is told exactly once.
  expect(told).toEqual([expect.stringContaining("fainted"), expect.stringContaining(price)]);
});

test("an attack foreseen strikes also when its user has fainted since", async () => {
  const battle = await duel({ stats: { SPD: 99 } });
  const seer = battle.critter(mine(0));
  await battle.turn(use("FUTURE_SIGHT"));
  // With 1 HP left the seer falls to the foe's TACKLE in the second turn. The strike is due in the
  // third, when another creature holds its place.
  seer.hp = 1;
  await battle.turn(wait(), use("TACKLE"));
  expect(seer.isFainted()).toBe(true);
  await battle.turn();
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
});

test("an attack that the last enemy had foreseen strikes nobody on a won field", async () => {
  const battle = await duel({ stats: { SPD: 99 } });
  await battle.turn(wait(), use("FUTURE_SIGHT"));
  await battle.turn();
  // This is the third turn, in which the foreseen strike falls due. TACKLE wins the field first,
  // and then only the phase for a new battle may be left.
  battle.critter(foe(0)).hp = 1;
  await battle.turn(use("TACKLE"));
  expect([battle.left, battle.damageTaken(mine(0))]).toEqual([["NewBattlePhase"], 0]);
});

test("an attack foreseen waits its turns also when another move called it", async () => {
  const battle = await duel({ stats: { SPD: 1 } }, { stats: { HP: 9999 } });
  await battle.turn(use("COPYCAT"), use("FUTURE_SIGHT"));
  // No damage yet: a call through COPYCAT must not skip the waiting time. Two more turns bring the
  // strike, as when the move is chosen directly.
  expect(battle.damageTaken(foe(0))).toBe(0);
  await battle.turn();
  await battle.turn();
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
});

test.each(["SOLAR_BEAM", "HYPER_BEAM"] as const)("an echo of %s strikes at once and is over then", async (move) => {
  const battle = await squad({
    mine: [dummy("FERRIT", 90, { moves: [move, "TACKLE"] }), dummy("WIMBLE", 80)],
    foes: [dummy("WIMBLE", 10, { stats: { HP: 9999 } })],
    lit: { FERRIT: 2 },
  });
  const holder = battle.critter(mine(0));
  // Looks up the foe at each call and renews the effect for 3 turns, so it is surely in force in
  // both turns played.
  const shock = (): void => applyQorvaEffect(battle.critter(foe(0)), "shock:electrified", { turns: 3 });
  shock();
  await battle.turn(use(move));
  shock();
  await battle.turn(wait());
  // HYPER_BEAM brings a rest of its own. It is taken away so that the check sees only what the
  // echo would leave.
  holder.removeTag(BattlerTagType.RECHARGING);
  expect([holder.getMoveQueue().length, holder.getTag(BattlerTagType.CHARGING)]).toEqual([0, undefined]);
});

test("ChiXin counts the moves that hit, and not those that were only weighed", async () => {
  const battle = await squad({
    mine: [dummy("KITSEL", 90), dummy("WIMBLE", 80)],
    foes: [dummy("WIMBLE", 10, { stats: { HP: 9000 } })],
    lit: { KITSEL: 1 },
  });
  // An estimate works out damage without a hit, so it must leave no mark on the record. If no
  // stacks were ever written, the missing field counts as 0.
  battle.estimate(mine(1), "FIRE_PLEDGE", [foe(0)]);
  await battle.turn(wait(), use("OVER_THE_HIP"));
  expect(recordOf(battle.critter(mine(0))).chiXinStacks ?? 0).toBe(0);
});

test.each([
  ["stops a move that comes first", "QUICK_GUARD", "QUICK_ATTACK", true],
  ["keeps quiet where a move gets past it", "QUICK_GUARD", "FEINT", false],
  ["keeps quiet about hazards", "CRAFTY_SHIELD", "SPIKES", false],
] as const)("a guard %s", async (_what, guard, move, protects) => {
  const battle = await duel({}, STURDY, {
    foes: [
      ["SHELLIP", 50, STURDY],
      ["SHELLIP", 50],
    ],
    double: true,
  });
  const protections = (): string[] => battle.texts.filter((text) => /protected/i.test(text));
  await battle.turn(wait(), wait(), use(guard));
  // The guard's own announcement also says "protected". Counting it in a turn without an attack
  // gives the number to subtract, and what remains in the next turn is the message for the blocked
  // move.
  const announced = protections().length;
  await battle.turn(use(move, foe(0)), wait(), use(guard), wait());
  expect(protections().length - announced).toBe(protects ? 1 : 0);
});

test.each(["SUBSTITUTE", "BELLY_DRUM", "STEEL_BEAM", "EXPLOSION"] as const)(
  "what %s costs its user goes past its shield",
  async (move) => {
    const battle = await duel({ stats: { HP: 400 } });
    const critter = battle.critter(mine(0));
    const { hp } = critter;
    critter.setJiemingShield(9999);
    await battle.turn(use(move));
    // The threshold is a quarter of 400 HP, the price of SUBSTITUTE and the lowest of the four.
    // The foe gets no attack to use, so the loss is the user's own doing, and the shield of 9999
    // may not absorb it.
    expect(hp - critter.hp).toBeGreaterThanOrEqual(100);
  },
);

test("a later strike that misses is no blunder", async () => {
  const battle = await duel({ items: ["BLUNDER_POLICY"] });
  const critter = battle.critter(mine(0));
  // The first strike hits.
  const rolls = vi.spyOn(critter, "randSeedInt").mockReturnValueOnce(0).mockReturnValue(99);
  await battle.turn(use("TRIPLE_AXEL"));
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  // The later strikes roll 99 and miss, but the move as a whole has hit, so the item is neither
  // triggered nor spent. In the second try even the first strike rolls 99, and speed rises by 2.
  expect([critter.getStatStage(Stat.SPD), critter.battleData!.blunderPolicyUsedThisWave]).toEqual([0, false]);
  rolls.mockReturnValue(99);
  await battle.turn(use("TRIPLE_AXEL"));
  expect(critter.getStatStage(Stat.SPD)).toBe(2);
});

test("a parcel holds a bang or food, never both", async () => {
  const seen = new Set<string>();
  // At 5000 of 9999 HP there is room both to lose and to gain, so healing isn't hidden by full
  // health.
  const battle = await duel({}, { stats: { HP: 9999 }, hp: 5000 });
  for (let turn = 0; turn < 30; turn++) {
    battle.critter(mine(0)).moveset.forEach((slot) => (slot!.ppUsed = 0));
    await battle.turn(use("MYSTERY_PARCEL"));
    const isFood = battle.texts.some((text) => text.includes("regained health"));
    const isMiss = battle.texts.some((text) => text.includes("avoided"));
    // Healing counts as negative damage. The sign therefore has to fit the message: 1 for a bang,
    // -1 for food and 0 for a miss.
    expect(Math.sign(battle.damageTaken(foe(0)))).toBe(isMiss ? 0 : isFood ? -1 : 1);
    seen.add(isFood ? "food" : "bang");
    battle.critter(foe(0)).hp = 5000;
  }
  expect([...seen].toSorted()).toEqual(["bang", "food"]);
});

test.each(["REFLECT_TYPE", "CAMOUFLAGE", "CONVERSION", "CONVERSION_2"] as const)(
  "%s gives nobody another type who is lucaralized, and says so",
  async (move) => {
    const battle = await duel({ moves: ["FLAMETHROWER"] });
    // Lets the foe use a move first, since CONVERSION_2 goes by the last move its target used.
    // CONVERSION goes by the user's own moves, for which FLAMETHROWER provides a type.
    await battle.turn(wait(), use("TACKLE"));
    const critter = battle.critter(mine(0));
    critter.isLucaralized = true;
    await battle.turn(use(move));
    expect(battle.texts).toContain(t("battle:attackFailed"));
    // The same move must work once the state is lifted. Without this second try, the test would
    // also pass if the move failed for some other reason.
    critter.isLucaralized = false;
    await battle.turn(use(move));
    expect(battle.texts).not.toContain(t("battle:attackFailed"));
  },
);

test.each(["CLEAR_SMOG", "CLEARING_FROST"] as const)(
  "%s tells of stat changes undone only where there were any",
  async (move) => {
    const battle = await duel({ ability: "NO_GUARD" });
    // First a lowered attack, then one at 0. NO_GUARD rules out a miss, which would silence the
    // message in the first case.
    for (const stage of [-1, 0]) {
      battle.critter(foe(0)).setStatStage(Stat.ATK, stage);
      await battle.turn(use(move));
      expect(battle.texts.some((text) => text.includes("undone"))).toBe(stage !== 0);
    }
  },
);

test("luggage that rattles is that of the target", async () => {
  const foes: Fighter[] = [
    ["WIMBLE", 50, { items: ["LEFTOVERS"] }],
    ["EBBIN", 50, { items: ["SHELL_BELL"] }],
  ];
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["SHELLIP", 50],
    ],
    foes,
  });
  // The second foe is the target. Species and items differ between the two, so a mix-up would show
  // in either half of the message.
  await battle.turn(use("POLTERGEIST", foe(1)));
  expect(battle.texts[1]).toBe("Wild Ebbin is about to be\nattacked by its own Thirsty Conch!");
});

test("a friend whose ability is doodled doesn't copy itself", async () => {
  const friend: Fighter = ["SHELLIP", 50, { ability: "GUTS" }];
  const battle = await fight({ mine: [["SHELLIP", 50], friend], foes: [["WIMBLE", 50]], double: true });
  await battle.turn(use("DOODLE", mine(1)));
  // Two creatures are on the user's side, but one message is right: the user takes over the
  // ability, while the friend already has it.
  expect(battle.texts.filter((text) => text.includes("copied"))).toHaveLength(1);
});

test.each(["HEAL_BLOCK", "ROOTED_RALLY", "FLOWERBED_FENCE"] as const)(
  "more is said of %s than that it is used",
  async (move) => {
    const battle = await duel();
    await battle.turn(use(move));
    // One text for the use and one for the effect. A move that works silently would leave a single
    // one.
    expect(battle.texts).toHaveLength(2);
  },
);

test("a player is celebrated by its whole name", async () => {
  const battle = await duel();
  // The name contains characters that look like marks in a message, and they must come out as
  // plain text.
  const username = "Cash$ @s{se}";
  battle.scene.player.user = { username, lastSessionSlot: -1, discordId: "", googleId: "", hasAdminRole: false };
  await battle.turn(use("CELEBRATE"));
  // Taken back before the check, so that a failure leaves no user behind on the scene.
  battle.scene.player.user = null;
  expect(battle.texts.filter((text) => text.includes(username))).toHaveLength(1);
});

test("an encore doesn't make anybody charge twice", async () => {
  const battle = await duel({ stats: { SPD: 99 } }, { stats: { HP: 9999, SPD: 1 } });
  await battle.turn(wait(), use("SOLAR_BEAM"));
  // The faster ENCORE falls between the charging turn and the strike. The strike must still follow
  // in this turn, and the queue be empty after it, instead of the move starting over.
  await battle.turn(use("ENCORE"), use("SOLAR_BEAM"));
  expect(battle.damageTaken(mine(0))).toBeGreaterThan(0);
  expect(battle.critter(foe(0)).getMoveQueue()).toEqual([]);
});

test("an ability that holds its owner in its place shows itself once", async () => {
  const battle = await duel({ moves: ["ROAR"] }, { ...STURDY, ability: "SUCTION_CUPS" });
  await battle.turn(use("ROAR"));
  expect(battle.phases.filter((name) => name === "ShowAbilityPhase")).toHaveLength(1);
});

test("a blow that grows with the hits its user took remembers those of the last wave", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50, { types: ["FIRE"] }]] });
  const before = battle.estimate(mine(0), "RAGE_FIST", [foe(0)]);
  await battle.turn(wait(), use("TACKLE"));
  battle.critter(mine(0)).resetBattleData();
  // One hit taken raises the power from 50 to 100, hence a ratio of about 2, with a little play
  // for rounding. The reset before it stands for a new wave, and the count has to survive that.
  expect(battle.estimate(mine(0), "RAGE_FIST", [foe(0)]) / before).toBeCloseTo(2, 1);
});

test("an ally that a curse fells at a turn's end is avenged in the next turn, and only then", async () => {
  const battle = await duel({ hp: 1 });
  const before = battle.estimate(mine(0), "RETALIATE", [foe(0)]);
  battle.critter(mine(0)).addTag(BattlerTagType.CURSED);
  const gains: number[] = [];
  for (let turn = 0; turn < 2; turn++) {
    await battle.turn();
    // After the faint mine(0) is the second creature. It is built like the first, so its estimate
    // can be compared with the one made before. The gain is 2 right after the loss and 1 a turn
    // later.
    gains.push(battle.estimate(mine(0), "RETALIATE", [foe(0)]) / before);
  }
  expect(gains.map(Math.round)).toEqual([2, 1]);
});
