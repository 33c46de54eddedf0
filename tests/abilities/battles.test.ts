/*
 * Plays whole turns of headless fights and checks what abilities did to HP, stat stages, weather,
 * forms, texts and phases. `fight` sets up both sides from species, level and traits; `duel` and
 * `enter` shorten the two usual cases, one against one and a newcomer from the bench. Orders go to
 * `turn` with the player's side first, then the foes'. `mine(n)` and `foe(n)` name places, not
 * creatures: after a switch `mine(0)` is whoever came in, so tests that follow one creature fetch
 * it beforehand.
 */
import { expect, test, vi } from "vitest";
import { allAbilities } from "../../src/abilities/ability";
import { ArenaTagType } from "../../src/core/enums/arena-tag-type";
import { AbilityId } from "../../src/core/enums/ability-id";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { BATTLE_STATS } from "../../src/core/rules/stats";
import { Stat, StatusEffect } from "../../src/core/enums/creature";
import { WeatherType } from "../../src/core/enums/world";
import type { EnemyCritter } from "../../src/field/enemy-critter";
import {
  type Fight,
  fight,
  type Fighter,
  foe,
  mine,
  type Order,
  switchTo,
  type Traits,
  use,
  wait,
} from "../headless/fight";

/**
 * Both sides get the same species, level and type unless a trait says otherwise, so a difference
 * in the outcome comes from the traits under test.
 */
const fighter = (traits: Traits = {}): Fighter => ["SHELLIP", 50, { types: ["NORMAL"], ...traits }];
const duel = (traits: Traits, foeTraits: Traits = {}): Promise<Fight> =>
  fight({ mine: [fighter(traits)], foes: [fighter(foeTraits)] });

/** Brings in one of mine from behind, against these foes. */
async function enter(species: Fighter[0], traits: Traits, ...foes: Traits[]): Promise<Fight> {
  // The newcomer waits behind everyone on the field: at place 1 in a single battle, at 2 in a
  // double, where a second plain fighter fills the other place. Two foes make it a double.
  const waiting: Fighter = [species, 50, { types: ["NORMAL"], ...traits }];
  const double = foes.length > 1;
  const battle = await fight({
    mine: [fighter(), ...(double ? [fighter()] : []), waiting],
    foes: foes.map(fighter),
    double,
  });
  // After this turn the newcomer stands at `mine(0)`, and whoever made room has its old place on
  // the bench.
  await battle.turn(switchTo(mine(double ? 2 : 1)));
  return battle;
}

/**
 * Stages come in the order of `BATTLE_STATS`; the tests that look at a single stat read index 0.
 */
const stages = (battle: Fight, place = foe(0)): number[] =>
  BATTLE_STATS.map((stat) => battle.critter(place).getStatStage(stat));

// The same drop ends three ways: pride finishes one stage up, the firm grip stays at 0, and
// contrariness turns the loss of one into a gain of one.
test("intimidation meets pride, a firm grip and contrariness", async () => {
  const proud = await enter(
    "WIMBLE",
    { ability: "INTIMIDATE" },
    { ability: "SPITEFUL_PRIDE" },
    { ability: "FIRM_GRIP" },
  );
  expect([stages(proud)[0], stages(proud, foe(1))[0]]).toEqual([1, 0]);
  const contrary = await enter("WIMBLE", { ability: "INTIMIDATE" }, { ability: "CONTRARY" });
  expect(stages(contrary)[0]).toBe(1);
});

// Pride answers a stat that was really lowered. The passive prevents that, so the stage stays at 0
// instead of reaching 1 as in the test above.
test("pride has nothing to answer when every stat holds", async () => {
  const battle = await enter("WIMBLE", { ability: "INTIMIDATE" }, { ability: "SPITEFUL_PRIDE", passive: "UNSHAKEN" });
  expect(stages(battle)[0]).toBe(0);
});

test.each([
  ["INSOMNIA", "SPORE", "sleep"],
  ["CALMING_SCENT", "TAUNT", "Taunt"],
] as const)("%s says that it wards off %s", async (ability, move, what) => {
  const battle = await duel({ ability });
  await battle.turn(wait(), use(move));
  // The refusal must be the last text of the turn, so nothing the move would have caused may be
  // told after it.
  expect(battle.texts.at(-1)).toContain(what);
});

test("a short overclocking is announced before it is over", async () => {
  const battle = await enter("WIMBLE", { ability: "FW" }, {});
  // Both texts belong to the turn of the switch, and their order counts: the start comes before
  // the end.
  expect(battle.texts.slice(-2)).toEqual([expect.stringContaining("overdrive"), expect.stringContaining("usual pace")]);
});

test("the swift grow swifter after every turn but the one in which they enter", async () => {
  const battle = await enter("WIMBLE", { ability: "SPEED_BOOST" }, {});
  // The switch used up a whole turn, end included, so a 0 here shows that the turn of entering
  // doesn't count.
  expect(battle.critter(mine(0)).getStatStage(Stat.SPD)).toBe(0);
  await battle.turn();
  expect(battle.critter(mine(0)).getStatStage(Stat.SPD)).toBe(1);
});

test("gas silences abilities for as long as its source stays", async () => {
  // The foe starts with its HP set to 50, which leaves room for a drink to heal it; healing shows
  // as negative damage.
  const battle = await enter("WIMBLE", { ability: "NEUTRALIZING_GAS" }, { ability: "DRINK_DEEP", hp: 50 });
  await battle.turn(use("SURF"));
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  // The source of the gas goes to the bench, and the same move that hurt before now heals.
  await battle.turn(switchTo(mine(1)));
  await battle.turn(use("SURF"));
  expect(battle.damageTaken(foe(0))).toBeLessThan(0);
});

// Only the sign is compared. The drinker is given no `hp`, so it starts unhurt and has nothing to
// regain: a swallowed wave gives 0, not -1, and a hit gives 1.
test("a rule breaker hits what drinks water, and nobody else does", async () => {
  const surf = async (ability: Traits["ability"]): Promise<number> => {
    const battle = await duel({ ability }, { ability: "DRINK_DEEP" });
    await battle.turn(use("SURF"));
    return Math.sign(battle.damageTaken(foe(0)));
  };
  expect([await surf("RULE_BREAKER"), await surf("NONE")]).toEqual([1, 0]);
});

test("a disguise takes one whole blow, even where an ally would take a share", async () => {
  // The masked one starts on the bench and comes in beside the ally with the shared shell, so both
  // abilities are on the field when the blow falls.
  const masked: Fighter = ["PANTOMARE", 50, { types: ["NORMAL"], ability: "DISGUISE" }];
  const battle = await fight({
    mine: [fighter(), fighter({ ability: "SHARED_SHELL" }), masked],
    foes: [fighter(), fighter()],
  });
  await battle.turn(switchTo(mine(2)));
  const horse = battle.critter(mine(0));
  await battle.turn(wait(), wait(), use("TACKLE", mine(0)));
  // The blow itself costs nothing; the price is an eighth of the full HP, rounded down. With 130
  // HP that is 16, and a share taken by the ally would change the sum.
  expect([battle.damageTaken(mine(0)), horse.getFormKey()]).toEqual([Math.floor(horse.getMaxHp() / 8), "busted"]);
  expect(horse.getTag(BattlerTagType.DISGUISE)).toBeFalsy();
});

test("a torrential rain puts out fires, gives way to no other weather, and leaves with its bringer", async () => {
  const battle = await enter("WIMBLE", { ability: "PRIMORDIAL_SEA" }, {});
  // One turn tries both: the bringer itself calls for sun while the foe's fire is aimed at it. No
  // damage and unchanged rain show that both came to nothing.
  await battle.turn(use("SUNNY_DAY"), use("FLAMETHROWER"));
  expect([battle.damageTaken(mine(0)), battle.scene.arena.getWeatherType()]).toEqual([0, WeatherType.HEAVY_RAIN]);
  await battle.turn(switchTo(mine(1)));
  expect(battle.scene.arena.getWeatherType()).toBe(WeatherType.NONE);
});

test("an antenna draws lightning, unless it goes in a straight line", async () => {
  // Gives the sign of the damage to the foe aimed at, then the antenna's gain in special attack.
  // Drawn lightning is [0, 1]; lightning that goes straight is [1, 0].
  const play = async (traits: Traits): Promise<number[]> => {
    const battle = await fight({ mine: [fighter(traits)], foes: [fighter(), fighter({ ability: "ANTENNA" })] });
    await battle.turn(use("THUNDERBOLT", foe(0)));
    return [Math.sign(battle.damageTaken(foe(0))), battle.critter(foe(1)).getStatStage(Stat.SPATK)];
  };
  expect([await play({}), await play({ ability: "STRAIGHT_LINE" })]).toEqual([
    [0, 1],
    [1, 0],
  ]);
});

test("who is set on one move can use whatever that move calls", async () => {
  // A speed of 1 lets the foe tackle first, so there is a move to copy.
  const battle = await duel({ ability: "GORILLA_TACTICS", stats: { SPD: 1 } });
  // The second round is the one that matters: by then the user is set on COPYCAT, and the TACKLE
  // it calls must still go through.
  for (let turn = 0; turn < 2; turn++) {
    await battle.turn(use("COPYCAT"), use("TACKLE"));
    expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  }
});

test.each(["ASSAULT_VEST", "CHOICE_BAND"] as const)(
  "a %s limits what its holder chooses, not what it does as it comes in",
  async (item) => {
    const battle = await enter(
      "WIMBLE",
      { ability: "KBTX2", items: [item], moves: ["TACKLE", "SURF"] },
      { ability: "SUCTION_CUPS" },
    );
    // The moves made on entering are counted by their texts, and none of the six may fail because
    // of the item.
    expect(battle.texts.filter((text) => /used/.test(text))).toHaveLength(6);
    expect(battle.texts.join()).not.toContain("failed");
    // Both moves must still be open to choice, so nothing used on the way in may have tied the
    // holder to a move.
    expect(
      battle
        .critter(mine(0))
        .getMoveset()
        .every((slot) => slot!.isUsable(battle.critter(mine(0)))),
    ).toBe(true);
  },
);

test("what was bounced back once lands", async () => {
  // Both sides can bounce, so without a limit the move would go back and forth. It turns round
  // once: the user is paralysed and the foe stays healthy.
  const battle = await duel({ ability: "BOUNCE_BACK" }, { ability: "BOUNCE_BACK" });
  await battle.turn(use("THUNDER_WAVE"));
  expect(battle.critter(mine(0)).status?.effect).toBe(StatusEffect.PARALYSIS);
  expect(battle.critter(foe(0)).status).toBeNull();
});

test.each([
  ["BOUNCE_BACK", [wait(), use("GROWL")]],
  ["WIND_RIDER", [use("TAILWIND")]],
] as const)("of three passives, %s is named when it acts", async (name, orders) => {
  const battle = await duel({});
  // The passive under test stands second, behind STURDY, so showing the name of the first in the
  // list would fail.
  battle.critter(mine(0)).customCritterData.triplePassives = [AbilityId.STURDY, AbilityId[name]];
  // A method that is already spied on keeps its spy and its calls; `mockClear` drops them, so
  // `lastCall` can only come from this turn.
  const showAbility = vi.spyOn(battle.scene.abilityBar, "showAbility").mockClear();
  await battle.turn(...orders);
  expect(showAbility.mock.lastCall?.[1]).toBe(allAbilities[AbilityId[name]]!.name);
});

test("dance partners join a dance, but not each other's joining", async () => {
  const battle = await fight({
    mine: [fighter({ ability: "DANCE_PARTNER" })],
    foes: [fighter({ ability: "DANCE_PARTNER" }), fighter({ ability: "DANCE_PARTNER" })],
  });
  await battle.turn(use("SWORDS_DANCE"));
  // One dance is worth two stages. If a joined dance could be joined in turn, somebody would stand
  // higher than 2.
  expect([mine(0), foe(0), foe(1)].map((place) => stages(battle, place)[0])).toEqual([2, 2, 2]);
});

test("spite strikes back only where it was touched", async () => {
  const finish = async (move: "TACKLE" | "SURF"): Promise<number> => {
    // With 1 HP the foe falls to either move, and 100 HP make the answer easy to read: 25 is a
    // quarter. TACKLE touches and is paid back, SURF doesn't.
    const battle = await duel({ stats: { HP: 100 } }, { ability: "LAST_SPITE", hp: 1 });
    await battle.turn(use(move));
    return battle.damageTaken(mine(0));
  };
  expect([await finish("TACKLE"), await finish("SURF")]).toEqual([25, 0]);
});

// The rest parameter collects both orders, mine and then the foe's. In the first row the foe
// strikes the ability's holder, in the second the holder sings itself; the outcome must be the
// same.
test.each([
  ["a death knell", wait(), use("TACKLE")],
  ["a swan song", use("PERISH_SONG"), wait()],
])("%s counts both down or, with a boss, nobody", async (_what, ...orders) => {
  const countdowns = async (isBoss: boolean): Promise<boolean[]> => {
    const battle = await duel({ ability: "DEATH_KNELL" });
    // The boss is made before the turn, and its presence spares both sides, not just itself.
    (battle.critter(foe(0)) as EnemyCritter).setBoss(isBoss);
    await battle.turn(...orders);
    return [mine(0), foe(0)].map((place) => !!battle.critter(place).getTag(BattlerTagType.PERISH_SONG));
  };
  expect([await countdowns(false), await countdowns(true)]).toEqual([
    [true, true],
    [false, false],
  ]);
});

test("a break mends a third of the HP, and a good rest the ills", async () => {
  const battle = await fight({
    mine: [
      fighter({ ability: "SHORT_BREAK", passive: "GOOD_REST", stats: { HP: 100 }, hp: 10, status: "BURN" }),
      fighter(),
    ],
    foes: [fighter()],
    double: false,
  });
  const resting = battle.critter(mine(0));
  await battle.turn(switchTo(mine(1)));
  // A third of 100, rounded down, is 33, and 10 + 33 = 43. The burn is gone because the passive
  // acts on the same switch.
  expect([resting.hp, resting.status]).toEqual([43, null]);
});

test("an odd remedy undoes the stat changes that its friends have, and tells of no others", async () => {
  const [patient, healthy, healer]: Fighter[] = [
    ["SHELLIP", 50],
    ["WIMBLE", 50],
    ["EBBIN", 50, { ability: "ODD_REMEDY" }],
  ];
  // The second round is the counter-check: with nothing changed the healer must come in without a
  // word.
  for (const changed of [true, false]) {
    const battle = await fight({
      mine: [patient, healthy, healer],
      foes: [
        ["WIMBLE", 50],
        ["WIMBLE", 50],
      ],
    });
    battle.critter(mine(0)).setStatStage(Stat.ATK, changed ? -2 : 0);
    // The patient stays at place 0 while the healer replaces the healthy one beside it, so the
    // stages are undone by an ally's arrival and not by leaving the field.
    await battle.turn(wait(), switchTo(mine(2)));
    expect(battle.texts.filter((text) => text.includes("undone"))).toHaveLength(changed ? 1 : 0);
    expect(battle.critter(mine(0)).getStatStage(Stat.ATK)).toBe(0);
  }
});

test("the faint-hearted make room once half of their HP are gone", async () => {
  const battle = await fight({
    mine: [fighter({ ability: "FAINT_HEART" }), fighter()],
    foes: [fighter()],
    double: false,
  });
  const coward = battle.critter(mine(0));
  // One HP above half, so that the smallest loss crosses the line: of 120 HP it has 61, and losing
  // 1 leaves 60.
  coward.hp = Math.floor(coward.getMaxHp() / 2) + 1;
  await battle.turn(wait(), use("TACKLE"));
  // The first is the coward itself, fetched before it left; the second is whoever holds the place
  // now.
  expect([coward.isOnField(), battle.critter(mine(0)).isOnField()]).toEqual([false, true]);
});

// Its speed lets the holder strike first, so the bell brings 136 HP to 142 before the foe's move
// takes 40. The 102 left are above half of 200, but without the bell's 6 they would be 96, and by
// that count it leaves.
test("the faint-hearted don't count on what their shell bell gave back this turn", async () => {
  const battle = await fight({
    mine: [
      fighter({ ability: "FAINT_HEART", items: ["SHELL_BELL"], stats: { HP: 200, SPD: 200 }, hp: 136 }),
      fighter(),
    ],
    foes: [fighter({ stats: { HP: 500, SPD: 1 } })],
    double: false,
  });
  await battle.turn(use("OVER_THE_HIP"), use("ANCESTRAL_WRATH"));
  // 102 of 200 HP are left, 6 of them from the bell.
  expect(battle.scene.getPlayerField()[0]!.getAbility().id).not.toBe(AbilityId.FAINT_HEART);
});

test("a fortune teller who comes in when the last enemy has fallen warns of nothing", async () => {
  // Both fighters have 1 HP: the blow fells the foe, its recoil fells the user, and the fortune
  // teller comes in facing nobody.
  const battle = await fight({
    mine: [fighter({ hp: 1 }), fighter({ ability: "FORTUNE_TELLER" })],
    foes: [fighter({ hp: 1 })],
    double: false,
  });
  await battle.turn(use("BRAVE_BIRD"));
  // Shows that the replacement did come in; otherwise the missing warning would prove nothing.
  expect(battle.texts.join()).toContain("Go!");
  expect(battle.texts.join()).not.toContain("warned");
});

test("a copied ability acts at once", async () => {
  const battle = await enter("WIMBLE", { ability: "TRACE" }, { ability: "INTIMIDATE" });
  // The copy is made on entering and lowers the foe's stat in that same turn, without waiting for
  // another entrance.
  expect(stages(battle)[0]).toBe(-1);
});

test("a one-track mind attacks half as hard again, not more", async () => {
  const battle = await duel({ ability: "GORILLA_TACTICS", stats: { ATK: 100 } });
  await battle.turn(use("TACKLE"));
  // 100 × 1.5 = 150. A boost counted twice would give 225.
  expect(battle.critter(mine(0)).getEffectiveStat(Stat.ATK)).toBe(150);
});

test("the last word is had against who has just come in, too", async () => {
  // Measures the foe's blow against whoever stands at `mine(0)` after the order, which after a
  // switch is the newcomer.
  const play = async (ability: Traits["ability"], order: Order): Promise<number> => {
    const battle = await fight({ mine: [fighter(), fighter()], foes: [fighter({ ability })], double: false });
    await battle.turn(order, use("TACKLE"));
    return battle.damageTaken(mine(0));
  };
  for (const [order, isLast] of [
    [switchTo(mine(1)), true],
    [use("TACKLE"), true],
    [use("TRICK_ROOM"), false],
  ] as const) {
    // The same fight without the ability is the yardstick, so only the gain is judged and not the
    // amount. TRICK_ROOM is the case in which the foe doesn't act last and gains nothing.
    const gain = (await play("LAST_WORD", order)) / (await play("NONE", order));
    expect(gain > 1.2).toBe(isLast);
  }
});

test("whoever has fallen before its turn does not take away the last word", async () => {
  // With speed 10, the striker has one slower opponent, the foe with speed 5 and 1 HP. Its partner
  // fells that one first, so the striker ends up last although someone was still due after it.
  const strike = async (ability: Traits["ability"]): Promise<number> => {
    const battle = await fight({
      mine: [fighter(), fighter({ ability, stats: { SPD: 10 } })],
      foes: [fighter(), fighter({ hp: 1, stats: { SPD: 5 } })],
    });
    await battle.turn(use("TACKLE", foe(1)), use("TACKLE", foe(0)), use("SPLASH"), use("SPLASH"));
    return battle.damageTaken(foe(0));
  };
  expect((await strike("LAST_WORD")) / (await strike("NONE"))).toBeGreaterThan(1.2);
});

test("who is immune to a move does not keep it off the field", async () => {
  // Each side has one who answers a move laid on the field: the ally is lifted by the wind, the
  // first foe is immune to what the spikes' user throws. Both moves must take hold all the same.
  const battle = await fight({
    mine: [fighter(), fighter({ ability: "WIND_RIDER" })],
    foes: [fighter({ ability: "PURE_GOLD" }), fighter()],
  });
  await battle.turn(use("TAILWIND"), use("SPIKES"));
  expect(battle.scene.arena.hasTag(ArenaTagType.SPIKES)).toBe(true);
  expect(stages(battle, mine(1))[0]).toBe(1);
});

test("spring cleaning takes the screens of both sides", async () => {
  const battle = await fight({
    mine: [fighter(), fighter({ ability: "SPRING_CLEANING" })],
    foes: [fighter()],
    double: false,
  });
  // Each side puts up its own screen, so an empty list afterwards shows that the newcomer cleared
  // more than the foe's.
  await battle.turn(use("REFLECT"), use("REFLECT"));
  await battle.turn(switchTo(mine(1)));
  expect(battle.scene.arena.tags).toEqual([]);
});

test.each<[string, Traits, Traits]>([
  ["its ability", { ability: "CSSW13" }, {}],
  ["its item", { items: ["SHELL_BELL"] }, {}],
  ["the target's ability", {}, { ability: "LAJIAO_PENFA" }],
])("a delayed attack strikes for a user on the bench, and %s stays quiet", async (_what, traits, foeTraits) => {
  const battle = await fight({
    mine: [fighter({ hp: 50, ...traits }), fighter()],
    foes: [fighter(foeTraits)],
    double: false,
  });
  const [user, target] = [battle.critter(mine(0)), battle.critter(foe(0))];
  // Cast in the first turn, benched in the second, struck in the third: the user is off the field
  // when the damage is done.
  await battle.turn(use("FUTURE_SIGHT"));
  await battle.turn(switchTo(mine(1)));
  await battle.turn();
  // The target is hurt, so the attack did land. The user's HP stay at exactly 50, which rules out
  // healing through its item, and neither side has caught a status.
  expect([target.isFullHp(), target.status, user.hp, user.status]).toEqual([false, null, 50, null]);
});

test("the second of a pair takes its weather along unannounced when a single battle has no place for it", async () => {
  const keeper: Fighter = ["WIMBLE", 50, { ability: "PRIMORDIAL_SEA" }];
  const { scene } = await fight({
    mine: [["SHELLIP", 50], keeper],
    foes: [
      ["TATTLET", 50],
      ["TATTLET", 50],
    ],
  });
  scene.arena.trySetWeather(WeatherType.HEAVY_RAIN, false);
  // Turning the pair into a single battle by hand leaves the keeper without a place on the field
  // just before it goes.
  scene.currentBattle!.double = false;
  scene.getPlayerParty()[1]!.leaveField();
  expect(scene.arena.weather).toBeFalsy();
  // No turn is run here, so the announcement is looked for among the phases waiting in the queue.
  expect(scene.phaseQueuePrepend.map(({ phaseName }) => phaseName)).not.toContain("ShowAbilityPhase");
});

test("an enemy that only thinks of blowing itself up calls no ability on stage", async () => {
  const battle = await duel({ ability: "SOGGY_FUSE" }, { moves: ["TACKLE", "EXPLOSION"] });
  // The enemy gets no order and picks between its two moves itself, which makes it weigh EXPLOSION
  // against the fuse.
  await battle.turnAgainstWill(wait());
  const beforeAnyMove = battle.phases.slice(0, battle.phases.indexOf("MovePhase"));
  // Makes sure that the enemy's choice lies within the part looked at; without it the next check
  // could pass for want of anything to find.
  expect(beforeAnyMove).toContain("EnemyCommandPhase");
  expect(beforeAnyMove).not.toContain("ShowAbilityPhase");
});

test("an ability that acts while it is only asked is caught", async () => {
  const battle = await duel({}, { ability: "ROUND_SHELL" });
  const [attr] = battle.critter(foe(0)).getAbilityAttrs("BlockCritAbAttr");
  // Puts in an answer that queues a message, an act that a mere question must not cause; the turn
  // has to reject instead of going on.
  vi.spyOn(attr!, "answer").mockImplementation(() => battle.scene.queueMessage("Ha!"));
  await expect(battle.turn(use("TACKLE"))).rejects.toThrow("only asked");
  // Takes the planted answer out again so that it doesn't outlast this test.
  vi.restoreAllMocks();
});

test("a knock-out that raises three stats shows the ability once", async () => {
  const battle = await fight({ mine: [["EBBIN", 50, { ability: "CSSW11" }]], foes: [["SHELLIP", 50, { hp: 1 }]] });
  await battle.turn(use("TACKLE"));
  // `toContain` on a list wants a whole text, so the three stats must share one message and not
  // get one each.
  expect(battle.texts).toContain("Ebbin's Attack/Defense/Speed rose!");
  expect(battle.phases.filter((name) => name === "ShowAbilityPhase")).toHaveLength(1);
});

test("an ability that does three things in a row is shown once", async () => {
  // Here the foe has the ability and my TACKLE sets it off, hence the "Wild" in the text.
  const battle = await fight({ mine: [["EBBIN", 50]], foes: [["SHELLIP", 50, { ability: "CSSW17" }]] });
  await battle.turn(use("TACKLE"));
  expect(battle.texts).toContain("Wild Shellip's Sp. Atk/Speed sharply rose!");
  expect(battle.phases.filter((name) => name === "ShowAbilityPhase")).toHaveLength(1);
});

test("a wind charges its victim once, and shows its ability only then", async () => {
  // With 900 HP the victim lives through both winds.
  const battle = await duel({}, { ability: "WIND_POWER", stats: { HP: 900 } });
  const strike = async (): Promise<string[]> => {
    await battle.turn(use("HOT_BREATH"));
    return battle.phases.filter((name) => name === "ShowAbilityPhase");
  };
  // `battle.phases` covers the latest turn alone, or the second list would still hold the first
  // turn's entry. Already charged, the victim shows nothing the second time.
  expect([await strike(), await strike()]).toEqual([["ShowAbilityPhase"], []]);
});

test.each([
  [WeatherType.NONE, ""],
  [WeatherType.RAIN, "rainy"],
])("who follows the weather shows it only when its form changes: weather %i", async (weather, form) => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["WESSEN", 50, { ability: "FORECAST" }],
    ],
    foes: [["TATTLET", 50]],
    double: false,
  });
  // The weather is there before its follower, so a change of form has to happen on entering.
  battle.scene.arena.trySetWeather(weather, false);
  await battle.turn(switchTo(mine(1)));
  expect(battle.critter(mine(0)).getFormKey()).toBe(form);
  // The expectation follows from the form: the row with rain changes it and shows the ability, the
  // row without weather does neither.
  expect(battle.phases.includes("ShowAbilityPhase")).toBe(form !== "");
});
