/*
 * Plays short headless fights and checks talents by exact numbers: stats, HP, damage estimates and
 * message texts. Talents sit in managers that outlive a fight, so the set-up clears them, builds
 * the fight and then grants the new ones, and they are cleared again after each test. Many
 * expectations rest on a move that takes 50 HP when its user is at level 50; others compare an
 * estimate from before a talent with one from after it. Critical hits are switched off throughout,
 * except for one turn of one test.
 */
import type { GuardianBossConfig } from "../../src/battle/battle";
import { applyMoneyTalentsAfterWave } from "../../src/talents/effects/money";
import { afterEach, beforeAll, describe, expect, test, vi } from "vitest";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { CritterType, Gender, Stat, StatusEffect } from "../../src/core/enums/creature";
import { BerryType } from "../../src/core/enums/item";
import { HitResult } from "../../src/core/enums/move";
import { TalentEffectType } from "../../src/core/enums/talent";
import { Overrides } from "../../src/core/overrides";
import type { Critter } from "../../src/field/critter";
import type { EnemyCritter } from "../../src/field/enemy-critter";
import type { PlayerCritter } from "../../src/field/player-critter";
import { getBerryPredicate } from "../../src/items/berries";
import type { CritterHpRestoreModifierType } from "../../src/items/kinds/medicine";
import { getModifierType, modifierTypes } from "../../src/items/modifier-types";
import { countHurt } from "../../src/items/pools/needs";
import "../../src/talents/all";
import { resetEraWaveData } from "../../src/talents/effects/eras";
import { getBattleTalentRuntimeLines } from "../../src/talents/effects/runtime-lines";
import { advanceXingxiangOnWaveChange, getXingxiangIndex, StarSign } from "../../src/talents/effects/star-signs";
import { loadTalents } from "../../src/talents/initialize";
import { getTalentManager } from "../../src/talents/manager";
import { getTalentRegistry } from "../../src/talents/registry";
import { getEnemyTalentManager } from "../../src/talents/sides";
import { getBattlefield } from "../headless/battlefield";
import {
  type Fight,
  fight,
  type Fighter,
  foe,
  mine,
  recordOf,
  run,
  switchTo,
  type Traits,
  use,
  wait,
} from "../headless/fight";

const ME = mine(0);
const FOE = foe(0);
type MoveName = Parameters<typeof use>[0];

/** Of level 50, whose fixed-damage moves take 50. */
const plain = (traits?: Traits): Fighter => ["SHELLIP", 50, { types: ["NORMAL"], ...traits }];
/**
 * Traits passed in are spread last, so a stats record among them replaces this one whole, maximum
 * HP included.
 */
const withHp = (hp: number, max: number, traits?: Traits): Traits => ({ stats: { HP: max }, hp, ...traits });
const WALL = plain(withHp(90_000, 90_000));

/**
 * Repeating an id adds another stack of the same talent, which is how the tests below reach higher
 * strengths.
 */
function take(...ids: string[]): void {
  ids.forEach((id) => getTalentManager().acquireTalent(getTalentRegistry().getTalent(id)!, 10));
}

/**
 * My talents, the enemy's and the era counters are three separate stores. Leaving one out would
 * carry its state into the next test.
 */
function forget(): void {
  getTalentManager().reset();
  getEnemyTalentManager().reset();
  resetEraWaveData();
}

/**
 * With an empty talent list the party keeps its plain stats, so a test can note them as a base and
 * call take itself afterwards.
 */
async function duel(talents: string[], party: Fighter[], enemy = WALL): Promise<Fight> {
  forget();
  const game = await fight({ mine: party, foes: [enemy], double: false });
  take(...talents);
  return game;
}

function guard(game: Fight, ...talents: string[]): void {
  game.battle.guardianBoss = {} as GuardianBossConfig;
  getEnemyTalentManager().setTalents(talents);
  // The foe was built before it had these talents, so its stats must be worked out again to
  // include them.
  game.critter(FOE).calculateStats();
}

/**
 * Percents follow the order HP, attack, defence, special attack, special defence, speed. A missing
 * one falls back to the first, so [109] raises all six by 9%. Results are rounded down: 57 at 115%
 * is 65.55 and becomes 65.
 */
const scaled = (stats: number[], percents: number[]): number[] =>
  stats.map((value, stat) => Math.floor((value * (percents[stat] ?? percents[0]!)) / 100));

const forbidCrits = (isOn: boolean): void => void Object.assign(Overrides, { NEVER_CRIT_OVERRIDE: isOn });
/**
 * The index is raised with no new battle behind it, so effects that last one wave have to notice
 * the changed number themselves.
 */
const nextWave = ({ battle }: Fight): void => void Object.assign(battle, { waveIndex: battle.waveIndex + 1 });

beforeAll(async () => {
  await getBattlefield();
  await loadTalents();
  forbidCrits(true);
  // Vitest runs a function returned from beforeAll once the tests are over, which puts the
  // override back.
  return () => forbidCrits(false);
});
afterEach(forget);

describe("stats", () => {
  test("every boost moves its stats by what it says, a type's only in those of the type", async () => {
    const game = await duel([], [plain(), plain()]);
    const [typed, other] = game.scene.party as Critter[] as [Critter, Critter];
    // A copy, so that the base stays as it was whatever recalculation does to the live array.
    const base = [...typed.stats];
    const boosts = getTalentRegistry()
      .getAllTalents()
      .filter(({ effectType }) => effectType === TalentEffectType.STAT_BOOST);
    expect(boosts.length).toBeGreaterThan(0);
    for (const { id, effectValue, conditions, maxStacks } of boosts) {
      const type = /_(gongji|fangyu)$/.test(id) ? (conditions[0]!.value as CritterType) : undefined;
      typed.customCritterData.types = [type ?? CritterType.FIRE];
      // The second critter gets a type that the boost is not for: Fire if it is a Water boost,
      // Water otherwise. Its stats must then stay at the base, while a boost without a type moves
      // both critters alike.
      other.customCritterData.types = [type === CritterType.WATER ? CritterType.FIRE : CritterType.WATER];
      forget();
      take(...Array<string>(maxStacks).fill(id));
      // Stacks add up instead of multiplying: 5% taken three times is expected to give 115%. A
      // stat that the talent doesn't mention counts as 0 and stays at 100%.
      const percents = ["hp", "atk", "def", "spatk", "spdef", "spd"].map(
        (key) => 100 + Number(effectValue[key] ?? 0) * maxStacks,
      );
      expect([id, typed.stats, other.stats]).toEqual([
        id,
        scaled(base, percents),
        type === undefined ? typed.stats : base,
      ]);
    }
  });

  // oxfmt-ignore
  test.each<[talents: string[], species: Fighter[0], percents: number[]]>([
    [["liliang_dashi", "liliang_zhizun"],                 "SHELLIP", [100, 156, 100, 100, 100, 100]],
    [["xuezqiyue", "fouji_tailai"],                       "SHELLIP", [130, 200, 100, 200, 100, 100]],
    [["shengming_liushi", "sudu_dashi", "fouji_tailai"],  "SHELLIP", [150, 100, 100, 100, 100, 120]],
    [["dengjiajiaohuan"],                                 "KAZBO",   [150, 115, 115, 115, 115, 115]],
    [["dengjiajiaohuan", "gutou_shouji", "gutou_dashi"],  "SHELLIP", [100]],
    [["gutou_shouji", "gutou_shouji", "gutou_dashi"],     "ORVESK",  [120]],
  ])("%j on a %s", async (talents, species, percents) => {
    const game = await duel([], [[species, 50]]);
    const [own, foes] = [ME, FOE].map((place) => [...game.critter(place).stats]);
    take(...talents);
    // Taking a talent already brings the party's stats up to date. The foe is recalculated by
    // hand, to show that my talents leave it alone even then.
    game.critter(FOE).calculateStats();
    expect([game.critter(ME).stats, game.critter(FOE).stats]).toEqual([scaled(own!, percents), foes]);
  });

  test("a guardian's crowns are its own", async () => {
    const game = await duel([], [plain()], plain());
    // Both sides are built from the same plain fighter, so the foe's stats serve as the base for
    // mine too.
    const base = [...game.critter(FOE).stats];
    guard(game, "tili_zhizun", "tili_zhizun", "chihuan_zhizhou");
    game.critter(ME).calculateStats();
    expect([game.critter(ME).stats, game.critter(FOE).stats]).toEqual([
      base,
      scaled(base, [160, 100, 100, 100, 100, 50]),
    ]);
  });

  test("Tamblin's stats follow the money, which the money talents move", async () => {
    const game = await duel(["jinqian_gongshi", "tanbulin_jubaogong", "sanbaogong"], [["TAMBLIN", 50]]);
    const { scene } = game;
    const base = [...game.critter(ME).stats];
    scene.money = 199_990;
    expect(game.critter(ME).stats).toEqual(scaled(base, [109]));
    await game.turn(use("OVER_THE_HIP"));
    // The hit for 50 earns half its damage, 25, and 199,990 becomes 200,015. That passes 200,000,
    // and the bonus goes from 9% to 10%.
    expect([scene.money, game.critter(ME).stats]).toEqual([200_015, scaled(base, [110])]);
    await game.turn(use("PAY_DAY"));
    // The price is a tenth of the money held, 20,001.5 rounded up to 20,002, and half the damage
    // dealt comes back as income.
    expect(scene.money).toBe(200_015 - 20_002 + Math.round(game.damageTaken(FOE) / 2));
    scene.money = 200_000;
    take("tanbulin_cunqianguan", "qian_yue_duo_qian_yue_shao");
    applyMoneyTalentsAfterWave(20);
    // The 101,000 left are worth 5%, and the second talent's own bonus of 5% multiplies with it:
    // 1.05 times 1.05 is 110.25%.
    expect([scene.money, game.critter(ME).stats]).toEqual([101_000, scaled(base, [110.25])]);
    // Neither the money nor this bonus is cleared by forget, so both are reset by hand.
    scene.money = 0;
    scene.run.moreMoneyLessMoneyBonus = 0;
  });
});

test("a big spender pays once for a move, however often it strikes", async () => {
  const game = await duel(["sanbaogong"], [["TAMBLIN", 50, { items: ["MULTI_LENS"] }]]);
  game.scene.money = 200_000;
  await game.turn(use("PAY_DAY"));
  expect(game.texts).toContain("Hit 2 times!");
  // A tenth of 200,000 is charged once for both strikes; charging the second as well would leave
  // less than 180,000.
  expect(game.scene.money).toBe(180_000);
});

describe("blows", () => {
  // Three stacks send back 30 of a hit for 50. The doubling looks at the HP left after the hit: 99
  // falls to 49, below a quarter of 200, and 60 goes back, while 100 falls to exactly 50 and it
  // stays at 30.
  const thorns = Array<string>(3).fill("jingjizhjia");
  const asleep: Traits = { status: "SLEEP" };

  // Both have 200 HP at most.
  // oxfmt-ignore
  test.each<[what: string, talents: string[], before: number[], who: "I" | "foe" | "both" | "nobody", after: number[], me?: Traits, it?: Traits]>([
    ["thorns reflect",                    thorns,                                     [100, 200], "foe",    [50, 170]],
    ["twice as much below a quarter",     [...thorns, "binsifanji", "shengmingjiqu"], [99, 200],  "foe",    [49, 140]],
    ["but not at a quarter",              [...thorns, "binsifanji"],                  [100, 200], "foe",    [50, 170]],
    ["life is drained, by my side only",  Array<string>(5).fill("shengmingjiqu"),     [100, 200], "both",   [75, 150]],
    ["a knock-out heals",                 ["shixuekuangbao"],                         [100, 50],  "I",      [130, 0]],
    ["the thorn field strikes",           ["jingjilngyu"],                            [100, 200], "nobody", [100, 190]],
    ["its knock-out heals nothing",       ["jingjilngyu", "shixuekuangbao"],          [100, 10],  "both",   [100, 0]],
    ["the fallen strike back",            ["tongguiyujin"],                           [50, 200],  "foe",    [0, 100]],
    ["mine is undying",                   ["busizishen"],                             [50, 200],  "foe",    [101, 200]],
    ["a wild one is not",                 ["busizishen"],                             [200, 50],  "I",      [200, 0]],
    ["a sleeper does nothing",            [],                                         [100, 200], "I",      [100, 200], asleep],
    ["a sleepwalker strikes",             ["mengxing"],                               [100, 200], "both",   [100, 150], asleep, asleep],
    ["two dream walls halve and heal",    ["mengjing_hubi", "mengjing_hubi"],         [100, 200], "nobody", [133, 200], asleep],
    ["only the foe's dreams are eaten",   ["shimeng"],                                [100, 200], "nobody", [100, 175], asleep, asleep],
  ])("%s", async (_what, talents, [hp, foeHp], who, after, me, it) => {
    const game = await duel(talents, [plain(withHp(200, 200, me)), plain()], plain(withHp(foeHp!, 200, it)));
    game.critter(ME).hp = hp!;
    // The critters are looked up before the turn, because after a knock-out the reserve may stand
    // in the same place, and the rows ask for the HP of the one that fell.
    const fighters = [ME, FOE].map((place) => game.critter(place));
    // Whoever the row doesn't name waits, so with "nobody" any change in HP comes from the talents
    // or the sleep.
    const order = (side: string) => (who === side || who === "both" ? use("OVER_THE_HIP") : wait());
    await game.turn(order("I"), order("foe"));
    expect(fighters.map((critter) => critter.hp)).toEqual(after);
  });

  // Three stacks add 45%, but below half HP: 99 of 200 qualifies and exactly 100 does not.
  const lasts = Array<string>(3).fill("beishuiyizhan");
  // Holding this item isn't enough for Kazbo's bonus: the row that gives it to a Shellip expects a
  // factor of 1.
  const released: Traits = { items: ["JIHUO"] };

  // oxfmt-ignore
  test.each<[what: string, talents: string[], me: Fighter, move: MoveName, factor: number]>([
    ["a last stand",          lasts,               ["SHELLIP", 100, withHp(99, 200)],  "BODY_SLAM",  1.45],
    ["none at half",          lasts,               ["SHELLIP", 100, withHp(100, 200)], "BODY_SLAM",  1],
    ["the pact, once",        ["xuezqiyue"],       ["SHELLIP", 100],                   "BODY_SLAM",  1.5],
    ["Kazbo ablaze",          ["menghuo_menghuo"], ["KAZBO", 100],                     "BODY_SLAM",  2],
    ["and below half",        ["menghuo_menghuo"], ["KAZBO", 100, withHp(99, 200)],    "BODY_SLAM",  4],
    ["nobody else",           ["menghuo_menghuo"], ["SHELLIP", 100, released],         "BODY_SLAM",  1],
    ["the sign of fire",      ["xingxiang"],       ["CELWYN", 100],                    "BODY_SLAM",  14],
    ["the way of the bone",   ["gu_zhi_jiyi"],     ["ORVESK", 100, { items: ["STACKABLE_THICK_CLUB"] }], "RETURNING_BONE", 2],
    ["not without a club",    ["gu_zhi_jiyi"],     ["ORVESK", 100],                    "RETURNING_BONE", 1],
  ])("damage: %s", async (_what, talents, me, move, factor) => {
    const game = await duel([], [me]);
    const before = game.estimate(ME, move, [FOE]);
    take(...talents);
    // Dividing by the factor brings each row to about 1, so one tolerance fits all: one digit lets
    // a deviation under 0.05 pass, which leaves room for rounding.
    expect(game.estimate(ME, move, [FOE]) / before / factor).toBeCloseTo(1, 1);
  });

  test("a dream wall softens hits, and death's door makes them critical", async () => {
    const game = await duel([], [plain(withHp(49, 200, asleep))]);
    const before = game.estimate(FOE, "BODY_SLAM", [ME]);
    take("mengjing_hubi", "binsifanji", "mengxing");
    expect(game.estimate(FOE, "BODY_SLAM", [ME])).toBe(Math.floor(before * 0.75));
    forbidCrits(false);
    await game.turn(use("TACKLE"));
    forbidCrits(true);
    expect(game.texts.join()).toMatch(/critical/i);
  });

  test("a guardian is undying once, and drains no life when thorns have felled it", async () => {
    const game = await duel(thorns, [plain(withHp(200, 200))], plain(withHp(20, 40)));
    guard(game, "busizishen", "shengmingjiqu");
    await game.turn(wait(), use("OVER_THE_HIP"));
    // Thorns send 30 back at a foe with 20 HP. It holds on at 21, half its maximum of 40 plus 1,
    // and then drains 5, a tenth of the 50 it dealt.
    expect([game.hp(FOE), game.texts.join()]).toEqual([21 + 5, expect.stringContaining("held on")]);
    await game.turn(wait(), use("OVER_THE_HIP"));
    // Another 30 comes back against 26 HP. The one rescue is used up, and the drain must not lift
    // the foe off 0.
    expect(game.hp(FOE)).toBe(0);
  });

  test("an attacker that thorns fell faints once its strike has been told", async () => {
    const game = await duel(thorns, [plain(withHp(900, 900, { types: ["WATER"] }))], plain({ hp: 1 }));
    await game.turn(wait(), use("SEED_BOMB", ME));
    // Keeping just these two kinds of text turns the check into one of order: the strike's
    // effectiveness is told before the faint, though the thorns fell the attacker during that very
    // strike.
    const told = game.texts.filter((text) => /effective|fainted/.test(text));
    expect(told).toEqual(["It's super effective!", "Wild Shellip fainted!"]);
  });

  test("neither thorns nor a parting blow hurt a partner whose move strikes its own side", async () => {
    const game = await fight({ mine: [WALL, plain()], foes: [WALL, WALL] });
    take(...thorns, "tongguiyujin");
    await game.turn(use("EARTHQUAKE"));
    // At 1 HP the partner falls to the second quake, the moment when a parting blow would hit me
    // if partners counted as attackers.
    game.critter(mine(1)).hp = 1;
    await game.turn(use("EARTHQUAKE"));
    expect([game.critter(ME).isFullHp(), game.hp(mine(1))]).toEqual([true, 0]);
  });

  test("thorns don't reach an attacker who has left", async () => {
    const game = await fight({ mine: [WALL], foes: [plain(), plain()], double: false });
    take(...thorns);
    // The damage is credited to the foe in reserve, as if it had struck and then left. The turn
    // that follows gives any late thorns the chance to show.
    game.critter(ME).damageAndUpdate(50, { source: game.critter(foe(1)) });
    await game.turn();
    expect(game.critter(foe(1)).isFullHp()).toBe(true);
  });

  test("nobody runs from a wave that the thorn field has won", async () => {
    const game = await duel(["jingjilngyu"], [plain(withHp(10, 200))], plain({ hp: 5 }));
    await game.turn(run());
    expect(game.phases).toContain("FaintPhase");
    expect(game.texts.join()).not.toContain("away");
  });

  test("a status is shared with all who can have it, and no berry cures the copy", async () => {
    const berry: Traits["items"] = [["BERRY", 1]];
    const game = await fight({
      mine: [plain(), plain()],
      foes: [plain({ items: berry }), plain({ types: ["ELECTRIC"] })],
    });
    take("tongxing");
    await game.turn(wait(), wait(), wait(), use("GLARE", ME));
    const statuses = () => game.scene.getField(true).map((critter) => critter.status?.effect);
    // The field lists my two first, then the foes. My partner stays free, the foe with the berry
    // gets the copy and keeps it, and the Electric foe can't be paralysed.
    expect(statuses()).toEqual([StatusEffect.PARALYSIS, undefined, StatusEffect.PARALYSIS, undefined]);
    expect(game.texts.join()).toContain("Fellow Sufferers");
    game.critter(FOE).resetStatus();
    await game.turn(wait(), use("GLARE", FOE));
    // Paralysed directly, the same foe does lose the status, so it was not for want of a working
    // berry that the copy stayed.
    expect(statuses()[2]).toBeUndefined();
  });
});

describe("species", () => {
  test("Kazbo pays a sixth for each move and stokes its fire, until little is left or the wave is over", async () => {
    const game = await duel([], [["KAZBO", 100, withHp(100, 100, { items: ["JIHUO"] })]]);
    const fire = (): number => game.estimate(ME, "FLAMETHROWER", [FOE]);
    const before = fire();
    await game.turn(use("GROWL"));
    await game.turn(use("GROWL"));
    // Each payment is a sixth of the HP held at the time, rounded down: 100 - 16 = 84, then 84 -
    // 14 = 70.
    expect([game.hp(ME), fire(), getBattleTalentRuntimeLines(game.critter(ME))]).toEqual([
      70,
      before * 2,
      ["Blaze ×2"],
    ]);
    game.critter(ME).hp = 6;
    await game.turn(use("GROWL"));
    await game.turn(use("GROWL"));
    // The first Growl pays 1 of 6 HP; for the second a sixth of 5 rounds down to 0, so it neither
    // costs nor stokes. Three stokes at 0.5 each make 2.5, and being below half HP doubles that to
    // 5.
    expect([game.hp(ME), fire()]).toEqual([5, before * 5]);
    nextWave(game);
    // The new wave clears the stokes, while the doubling for low HP remains.
    expect(fire()).toBe(before * 2);
  });

  test("the exchange halves Kazbo and lets nothing heal it over 48%; a boss gives its segments away", async () => {
    const game = await duel(["dengjiajiaohuan"], [["KAZBO", 50, withHp(200, 200)]], ["KAZBO", 50, withHp(1200, 1200)]);
    const boss = game.critter(FOE) as EnemyCritter;
    guard(game, "dengjiajiaohuan");
    boss.setBoss(true, 12);
    game.critter(ME).hp = 200;
    await game.turn(use("OVER_THE_HIP"), use("OVER_THE_HIP"));
    // Both are halved first and then struck for 50: 200 to 100 to 50, and 1200 to 600 to 550. The
    // boss gains no stat stages on the way down.
    expect([game.hp(ME), boss.hp, boss.getStatStages().some(Boolean)]).toEqual([50, 550, false]);
    await game.turn(use("RECOVER"));
    const potion = getModifierType(modifierTypes.MAX_POTION) as CritterHpRestoreModifierType;
    game.scene.addModifier(potion.newModifier(game.critter(ME)));
    // Recover and a full potion together still stop at 96, which is 48% of 200. From here on Kazbo
    // counts as unhurt: potions refuse it, and so does the item pool's count of the needy.
    expect(game.hp(ME)).toBe(96);
    expect(potion.selectFilter!(game.critter(ME) as PlayerCritter)).toMatch("any effect");
    expect(countHurt(game.scene.party, 100, 0.5)).toBe(0);
    await game.turn(use("RECOVER"));
    expect(game.texts).toContain("Kazbo was prevented from healing!");
    // A super effective hit is faked for the Enigma berry, so that the ceiling on healing is what
    // keeps it uneaten, not a missing trigger.
    game.critter(ME).turnData.attacksReceived.unshift({ result: HitResult.SUPER_EFFECTIVE } as never);
    const berries = [BerryType.SITRUS, BerryType.ENIGMA];
    expect(berries.map((berry) => getBerryPredicate(berry)(game.critter(ME)))).toEqual([false, false]);
  });

  test("Tirrel rises three times a wave, and keeps what it gains", async () => {
    const game = await duel([], [["TIRREL", 10, { items: ["JIHUO"], types: ["NORMAL"] }], plain()]);
    const tirrel = game.critter(ME);
    const base = [...tirrel.stats];
    for (let i = 0; i < 3; i++) {
      await game.turn(wait(), use("OVER_THE_HIP"));
      // At level 10 a hit for 50 fells Tirrel each time, and it comes back with half its HP plus
      // 1.
      expect(tirrel.hp).toBe(1 + Math.round(tirrel.getMaxHp() / 2));
    }
    await game.turn(wait(), use("OVER_THE_HIP"));
    nextWave(game);
    // The fourth hit finds no rise left. The three before it gave 5% each to attack and speed,
    // which stay in the next wave, while the lives are back at 3.
    expect([tirrel.hp, tirrel.stats]).toEqual([0, scaled(base, [100, 115, 100, 100, 100, 115])]);
    expect(getBattleTalentRuntimeLines(tirrel)).toEqual(["Glitch Bird ×3, lives: 3"]);
  });

  test.each([
    [undefined, 0.5, "can't get going yet!"],
    [["JIHUO"], 1.5, "went into overdrive!"],
  ] as [Traits["items"], number, string][])(
    "Ostrugan with %j starts at %f times its strength, and is said to",
    async (items, factor, told) => {
      const game = await duel([], [plain(), ["OSTRUGAN", 50, { ability: "SLOW_START", items }]]);
      await game.turn(switchTo(mine(1)));
      const ostrugan = game.critter(ME);
      // Dividing by the plain attack leaves just the factor that applies on entering the field.
      expect(ostrugan.getEffectiveStat(Stat.ATK) / ostrugan.getStat(Stat.ATK)).toBeCloseTo(factor, 1);
      expect(game.texts.join()).toContain(told);
    },
  );

  test("love strikes whatever the gender, and makes its holder grow twice a wave", async () => {
    const game = await duel(
      ["zican"],
      [
        ["AMOREL", 50, { items: ["JIHUO"] }],
        ["LUNELLE", 50],
      ],
    );
    const [amorel, lunelle, target] = [ME, mine(1), FOE].map((place) => game.critter(place)) as [
      Critter,
      Critter,
      Critter,
    ];
    const base = [[...amorel.stats], [...lunelle.stats]];
    amorel.gender = Gender.MALE;
    // The last pass leaves the target male like Amorel, so the love tested below takes hold within
    // one gender.
    const [female, none, male] = [Gender.FEMALE, Gender.GENDERLESS, Gender.MALE].map((gender) => {
      target.gender = gender;
      return game.estimate(ME, "BODY_SLAM", [FOE]);
    });
    expect([female, none]).toEqual(Array(2).fill(Math.floor(male! * 5.2)));
    await game.turn(use("TACKLE"));
    for (let i = 0; i < 3; i++) {
      await game.turn(wait(), use("OVER_THE_HIP"));
    }
    // Full HP after three turns of ordered hits shows that a lovestruck foe never got to act.
    // Lunelle's stats stay put, as the growth goes to the holder alone.
    expect([amorel.isFullHp(), amorel.stats, lunelle.stats]).toEqual([true, scaled(base[0]!, [115.4]), base[1]]);
    expect(getBattleTalentRuntimeLines(amorel)).toEqual(["Love ×2 (+15.4%), wave: 2/2"]);
    target.removeTag(BattlerTagType.INFATUATED);
    await game.turn(use("TACKLE"));
    // Both gains of this wave are spent, so another Tackle causes no new infatuation.
    expect(target.getTag(BattlerTagType.INFATUATED)).toBeUndefined();
  });

  test.each([
    [1, "act at last"],
    [2, "wait for the player to switch"],
  ])("of a party of %i, those whom love never lets act %s where all are lovestruck", async (size) => {
    const game = await duel(["zican"], Array(size).fill(plain(withHp(900, 900))));
    const [me, target] = [ME, FOE].map((place) => game.critter(place)) as [Critter, Critter];
    for (const [lover, beloved] of [
      [me, target],
      [target, me],
    ] as const) {
      lover.gender = lover === me ? Gender.MALE : Gender.FEMALE;
      beloved.gender = lover === me ? Gender.FEMALE : Gender.MALE;
      lover.addTag(BattlerTagType.INFATUATED, 0, { sourceId: beloved.id });
    }
    for (let turn = 0; turn < 9; turn++) {
      await game.turn(use("TACKLE"), use("TACKLE"));
    }
    // With a single critter nobody can switch to end the deadlock, so within nine turns both must
    // have been hurt. With a second one in reserve the player has a way out, and both stay at full
    // HP.
    expect([me.isFullHp(), target.isFullHp()]).toEqual(Array(2).fill(size > 1));
  });

  test("Celwyn goes through its signs as each acts", async () => {
    const game = await duel(["xingxiang"], [["CELWYN", 100], plain(withHp(10, 100, { status: "BURN" }))]);
    const celwyn = game.critter(ME);
    const sign = (): number => getXingxiangIndex(celwyn);
    const base = [...celwyn.stats];
    const open = game.estimate(FOE, "BODY_SLAM", [ME]);
    await game.turn(use("TACKLE"), use("PROTECT"));
    // The Tackle was blocked by Protect, and a blocked move doesn't turn the sign.
    expect(sign()).toBe(StarSign.FIRE);
    await game.turn(use("TWIN_BEAM"));
    // Two strikes of one move turn the sign by a single step. Water then halves what the same hit
    // was estimated at under Fire.
    expect([sign(), game.estimate(FOE, "BODY_SLAM", [ME])]).toEqual([StarSign.WATER, Math.floor(open / 2)]);
    await game.turn(wait(), use("TACKLE"));
    expect([sign(), celwyn.getStatStages().slice(0, 5)]).toEqual([StarSign.EARTH, [1, 1, 1, 1, 0]]);
    await game.turn(wait(), use("TWIN_BEAM"));
    // Under Earth each of the beam's two strikes takes 1 HP. The sign has turned to Wind after
    // them, so the next hit costs the full 50.
    expect([sign(), game.damageTaken(ME)]).toEqual([StarSign.WIND, 2]);
    await game.turn(wait(), use("OVER_THE_HIP"));
    expect(game.damageTaken(ME)).toBe(50);
    await game.turn(use("GROWL"));
    // Acting under Wind heals the benched partner by half its 100 HP, from 10 to 60, cures its
    // burn and raises Celwyn's speed. It also closes the first cycle, worth 6% on all stats.
    expect([game.hp(mine(1)), game.critter(mine(1)).status, celwyn.getStatStage(Stat.SPD)]).toEqual([60, null, 1]);
    expect([sign(), celwyn.stats]).toEqual([StarSign.FIRE, scaled(base, [106])]);

    // Six different waves turn the sign six times, from Fire once around and on to Earth. The
    // repeated 6 must do nothing, or it would be Wind.
    [1, 2, 3, 4, 5, 6, 6].forEach(advanceXingxiangOnWaveChange);
    expect(getBattleTalentRuntimeLines(celwyn)).toEqual(["Sign of Earth, cycles: 2 (+12%)"]);

    // Down when the wave begins, healed before it is saved, and loaded.
    for (const hp of [0, 1]) {
      celwyn.hp = hp;
      // The call at 0 HP uses up wave 7 without turning the sign, so the second call for that wave
      // can't turn it either, though Celwyn has HP again.
      advanceXingxiangOnWaveChange(7);
    }
    expect(sign()).toBe(StarSign.EARTH);
  });

  test("whoever is asked for a command has its own lines in the corner", async () => {
    const game = await fight({
      mine: [
        ["KAZBO", 50],
        ["CELWYN", 50],
      ],
      foes: [WALL, WALL],
    });
    take("menghuo_menghuo", "xingxiang");
    const show = vi.spyOn(game.scene, "setTalentRuntimeHudText");
    const seen: string[] = [];
    await game.play(() => {
      // The callback runs when a command is asked for, so the latest text shown should belong to
      // the member being asked.
      seen.push(show.mock.lastCall![0]);
      return wait();
    });
    show.mockRestore();
    expect(seen.slice(0, 2)).toEqual([expect.stringMatching("Blaze"), expect.stringMatching("Sign of Fire")]);
  });

  test("under the sign of earth neither poison nor a curse takes more than a hit", async () => {
    const game = await duel(["xingxiang"], [["CELWYN", 100, { status: "POISON" }]]);
    const celwyn = game.critter(ME);
    celwyn.addTag(BattlerTagType.CURSED);
    // Two waves take the sign from Fire through Water to Earth.
    [1, 2].forEach(advanceXingxiangOnWaveChange);
    const { hp } = celwyn;
    await game.turn(wait(), use("OVER_THE_HIP"));
    // The hit, the poison and the curse cost 1 HP each, although the sign has already moved on to
    // Wind by the end of the turn.
    expect([hp - celwyn.hp, getXingxiangIndex(celwyn)]).toEqual([3, StarSign.WIND]);
  });
});

describe("eras", () => {
  type Type = NonNullable<Traits["types"]>[number];
  // Wonder Guard lets only super effective hits through, and Ice Shard is not one against a Normal
  // type, so the damage counted below is the blast's.
  const ONLY_HURT_BY_BLASTS = plain(withHp(9000, 9000, { ability: "WONDER_GUARD" }));

  // oxfmt-ignore
  test.each<[talent: string, elder: Fighter[0], move: MoveName, types: Type[], sapped: Stat, blast: (stats: number[]) => number, own: number[], others: number[]]>([
    ["bingheqi",       "OSTREL",  "ICE_SHARD",    ["ICE", "WATER"],       Stat.SPD,   (s) => 3 * s[4]!,           [100, 100, 100, 100, 102, 100], [101, 103, 99, 101, 101, 101]],
    ["shiqishidai",    "OSTRAND", "ROCK_POLISH",  ["ROCK", "GROUND"],     Stat.ATK,   (s) => 3 * s[2]!,           [100, 100, 102, 100, 100, 100], [101, 103, 101, 101, 99, 101]],
    ["gongyegeming",   "OSTRUM",  "IRON_DEFENSE", ["STEEL", "FIRE"],      Stat.SPATK, (s) => 3 * (s[2]! + s[4]!), [100, 100, 101, 100, 101, 100], [101, 101, 101, 99, 101, 103]],
    ["xinxiwenming",   "OSTRIK",  "CHARGE",       ["ELECTRIC", "POISON"], Stat.DEF,   (s) => 3 * s[5]!,           [100, 100, 100, 100, 100, 102], [101, 101, 101, 101, 99, 103]],
    ["tutengchongbai", "OSTRADO", "DRAGON_DANCE", ["DRAGON", "NORMAL"],   Stat.SPDEF, (s) => 2 * s[0]!,           [102, 100, 100, 100, 100, 100], [101, 103, 101, 101, 99, 103]],
  ])("%s, released by a %s on the bench, blasts on the third turn", async (_talent, elder, move, types, sapped, blast, own, others) => {
    // The elder is made a Bug, outside both types of its row, so the gains by type show on the
    // user and the elder's own gain stands apart.
    const game = await duel([], [["SHELLIP", 100, { types }], [elder, 100, { types: ["BUG"], items: ["JIHUO"] }]], ONLY_HURT_BY_BLASTS);
    const [userStats, elderStats] = game.scene.party.map(({ stats }) => [...stats]);
    for (const stage of [-2, -4, -6]) {
      await game.turn(use(move));
      // Each use saps two stages, and the third reaches -6, the lowest there is, and sets off the
      // blast. Its size comes from the elder's stats as noted before the fight: for the first row,
      // three times its special defence.
      expect([game.critter(FOE).getStatStage(sapped), game.damageTaken(FOE)]).toEqual([stage, stage === -6 ? blast(elderStats!) : 0]);
    }
    expect(game.scene.party.map(({ stats }) => stats)).toEqual([scaled(userStats!, others), scaled(elderStats!, own)]);
    // The elder never left the bench, so the blast must not be recorded as an attack by anyone.
    expect(game.critter(FOE).lastAttacker).toBeFalsy();
  });

  test("an era acts once a turn for both sides, ten times a wave, and never takes a stat below 1", async () => {
    const game = await duel(["shiqishidai"], [plain({ types: ["GROUND"], stats: { SPD: 999 } }), ["OSTRAND", 50]]);
    guard(game, "shiqishidai");
    await game.turn(use("ROCK_POLISH"), use("ROCK_POLISH"));
    // Both sides hold the era and both use its move, yet the two stages may be lost just once. The
    // sum covers whichever side triggered it.
    expect(game.critter(FOE).getStatStage(Stat.ATK) + game.critter(ME).getStatStage(Stat.ATK)).toBe(-2);
    // With the turn above this makes twelve uses, two past the limit of ten.
    for (let i = 0; i < 11; i++) {
      await game.turn(use("ROCK_POLISH"));
    }
    expect(game.scene.party.flatMap(getBattleTalentRuntimeLines)).toEqual([
      "Stone Age Ground +16%-16%",
      "Stone Age (used 10/10)",
      "Stone Age Rock +8%",
      "Stone Age Ostrand +16% (used 10/10)",
    ]);
    // Taking off 120% would push the stat below zero, so this checks the floor of 1.
    recordOf(game.critter(ME)).stoneAgeSpDefReduction = 120;
    game.critter(ME).calculateStats();
    expect(game.critter(ME).getStat(Stat.SPDEF)).toBe(1);
  });
});
