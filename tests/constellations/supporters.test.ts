/*
 * Plays the skills of supporters in whole rounds and compares the cooldowns, shields, stat
 * factors, stages and records that follow. supportedBy builds the battle for each test: fighters
 * with 1000 HP who outrun a single enemy, and one supporter with the given number of nodes. A
 * skill is attached to a fighter's order, so the supporter gets no order of its own. The enemy's
 * order comes after the fighters', which makes it the fifth in a squad and the second in an
 * ordinary battle. Many tables pair two node counts to show what the higher one adds.
 */
import { describe, expect, test } from "vitest";
import { ask } from "../../src/battle/moments";
import { clearJiemingCooldowns } from "../../src/constellations/jieming/cooldowns";
import { effectiveCooldown, getJiemingSkillsFor } from "../../src/constellations/jieming/modules";
import { addSeaGuard } from "../../src/constellations/series/sea-guard/layers";
import { BattlerIndex } from "../../src/core/enums/battle";
import { CritterType, Stat } from "../../src/core/enums/creature";
import { ChallengeId, GameModes } from "../../src/core/enums/run";
import type { EffectiveStat } from "../../src/core/rules/stats";
import { copyChallenge } from "../../src/run/challenges/copy-challenge";
import { getEryouCritDamage, getEryouCritRate, getEryouPenetration } from "../../src/eryou/battle/card-effects";
import type { Critter } from "../../src/field/critter";
import { fight, type Fighter, foe, mine, recordOf, skill, type Traits, use, wait } from "../headless/fight";
import { seaGuard } from "../../src/constellations/series/sea-guard/layers";
import { controlBlocks } from "../../src/field/critter/control-blocks";
import { hasQorvaEffect } from "../../src/constellations/qorva-effects";
import { seriesFactor } from "./dummies";

type Supporter = "SORENNE" | "OLKA" | "TIDRIN" | "TULLOW";

/**
 * Traits from the caller replace these defaults whole: stats passed in are not merged with the
 * ones given here.
 */
const fighter = (SPD: number, traits?: Traits): Fighter => [
  "WIMBLE",
  50,
  { types: ["NORMAL"], stats: { HP: 1000, ATK: 200, DEF: 100, SPD }, ...traits },
];

/** The allies act in the order of their places, and before the one enemy. */
async function supportedBy(species: Supporter, level: number, mode = GameModes.QORVA) {
  const allies = mode === GameModes.QORVA ? [90, 80, 70, 60] : [90];
  const battle = await fight({
    mine: [...allies.map((speed) => fighter(speed)), [species, 50, { stats: { HP: 300, DEF: 100 } }]],
    foes: [fighter(10)],
    double: false,
    lit: { [species]: level },
    mode,
  });
  // The supporter stands right behind the fighters, at place 4 in a squad and at place 1
  // otherwise.
  const [ally, enemy, supporter] = [mine(0), foe(0), mine(allies.length)].map((place) => battle.critter(place));
  return { battle, ally: ally!, enemy: enemy!, supporter: supporter!, data: recordOf(supporter!) };
}

/**
 * Dividing by the bare stat leaves what stages and effects do to it. With one decimal kept, small
 * differences vanish: 0.68 reads as 0.7.
 */
const factorOf = (critter: Critter, stat: EffectiveStat): number =>
  Number((critter.getEffectiveStat(stat) / critter.getStat(stat, false)).toFixed(1));
const stagesOf = (critter: Critter): number[] => critter.getStatStages().slice(0, 5);

// The numbers follow the order in which getJiemingSkillsFor lists the skills. For Sorenne the
// second node shortens the first two, from 6 and 8 to 4 and 6, and by the fifth the last has gone
// from 12 to 8.
test.each<[Supporter, number, number[]]>([
  ["SORENNE", 1, [6, 8, 12]],
  ["SORENNE", 2, [4, 6, 12]],
  ["SORENNE", 5, [4, 6, 8]],
  ["OLKA", 1, [8, 8, 12]],
  ["OLKA", 2, [4, 4, 12]],
  ["OLKA", 5, [4, 4, 8]],
  ["TULLOW", 1, [8, 8, 12]],
  ["TULLOW", 2, [6, 6, 12]],
  ["TIDRIN", 4, [6, 6, 9]],
])("%s with %i nodes cools down in %j, and every skill has its texts", async (species, level, cooldowns) => {
  const { supporter } = await supportedBy(species, level);
  const skills = getJiemingSkillsFor(supporter);
  expect(skills.map((one) => effectiveCooldown(supporter, one))).toEqual(cooldowns);
  expect(skills.map(({ name, description }) => name + description).join()).not.toContain("skills.");
});

describe("Sorenne", () => {
  test.each([
    [2, GameModes.QORVA],
    [3, GameModes.QORVA],
    [3, GameModes.CLASSIC],
  ])(
    "sings an ally stronger for one move, and tops its beats up once a wave: %i nodes in mode %i",
    async (level, mode) => {
      const { battle, ally, data } = await supportedBy("SORENNE", level, mode);
      await battle.turn(skill("sorenne-song", 0, use("SPLASH")));
      expect([seriesFactor(ally, Stat.SPATK), data.sorenneBeats, seaGuard(ally).layers]).toEqual([1.32, 4, 0]);
      // Two nodes raise no stage and three raise one. The sum is compared so that it does not
      // matter which stat has risen.
      expect(stagesOf(ally).reduce((sum, stage) => sum + stage)).toBe(level - 2);
      // Emptying the beats makes a second refill visible. They stay at 0 because this wave has had
      // its refill, and the factor is back at 1 because the song covered one move.
      data.sorenneBeats = 0;
      await battle.turn(use("SPLASH"));
      expect([seriesFactor(ally, Stat.SPATK), data.sorenneBeats]).toEqual([1, 0]);
    },
  );

  test.each([
    { level: 5, mode: GameModes.CLASSIC, beats: 6, echo: false },
    { level: 6, mode: GameModes.CLASSIC, beats: 8, echo: true },
  ])(
    "two melodies lower a defence once, and the echo lasts for the strike: %o",
    async ({ level, mode, beats, echo }) => {
      const { battle, enemy, data } = await supportedBy("SORENNE", level, mode);
      await battle.turn(skill("sorenne-melody", BattlerIndex.ENEMY), use("SPLASH"));
      // The first melody would otherwise still be cooling down in the second round.
      clearJiemingCooldowns();
      await battle.turn(skill("sorenne-melody", BattlerIndex.ENEMY), use("SPLASH"));
      // A defence lowered twice would be 0.7 × 0.7 = 0.49 and read as 0.5, so 0.7 proves that the
      // second melody adds no further cut.
      expect([factorOf(enemy, Stat.DEF), data.sorenneBeats, hasQorvaEffect(enemy, "vuln:0.12")]).toEqual([
        0.7,
        beats,
        echo,
      ]);
    },
  );

  test.each([3, 4])("dances its beats into everybody's attacks, and sharpens one ally: %i nodes", async (level) => {
    const { battle, ally, data } = await supportedBy("SORENNE", level);
    const sharpness = (critter: Critter) =>
      [getEryouPenetration, getEryouCritRate, getEryouCritDamage].map((of) => of(critter));
    const other = battle.critter(mine(1));
    // Each beat is worth 8%, so six give 48% and a factor of 1.48, even to an ally the dance was
    // not aimed at. All six are spent.
    data.sorenneBeats = 6;
    await battle.turn(skill("sorenne-dance", 0, use("SPLASH")), use("SPLASH"));
    expect([seriesFactor(other, Stat.ATK), data.sorenneBeats]).toEqual([1.48, 0]);
    expect(battle.texts.join()).toContain("6 Beats: all allies' attacks rise by 48%");
    // Three nodes give the chosen ally 0.12 penetration. The fourth adds 0.18 to its critical rate
    // and 0.32 to the plain critical damage of 1.5, while the other ally keeps the plain values.
    expect([sharpness(ally), sharpness(other)]).toEqual([
      level === 4 ? [0.12, 0.18, 1.82] : [0.12, 0, 1.5],
      [0, 0, 1.5],
    ]);
    await battle.turn(use("SPLASH"), use("SPLASH"));
    expect([recordOf(other).sorenneDanceBonus, sharpness(ally)]).toEqual([0, [0, 0, 1.5]]);
  });
});

describe("Olka", () => {
  test("weaves twice a round from hits, and beyond that from skills", async () => {
    const { battle, data } = await supportedBy("OLKA", 1);
    const smash = use("MACH_PUNCH", foe(0));
    // All three hits strike a weakness of the normal type, yet they count as 2.
    await battle.turn(smash, smash, smash);
    expect(data.olkaWeave).toBe(2);
    await battle.turn(skill("olka-insight", undefined, smash), smash, use("TACKLE", foe(0)));
    // The 2 from before, 2 more from this round's hits and 2 from the skill make 6, so the limit
    // on hits does not hold back what a skill weaves.
    expect(data.olkaWeave).toBe(6);
  });

  test.each([2, 3])("its awareness shields the weakest from the HP it has left: %i nodes", async (level) => {
    const { battle, ally, enemy, supporter } = await supportedBy("OLKA", level);
    // The shield is a fifth of these 50 HP, which gives 10; a fifth of the full 300 would be 60.
    // It goes to place 2, whose 300 of 1000 HP are the least among the fighters.
    supporter.hp = 50;
    battle.critter(mine(2)).hp = 300;
    await battle.turn(skill("olka-awareness"), skill("olka-insight"));
    expect(battle.scene.getPlayerField().map((critter) => critter.getJiemingShield())).toEqual([0, 0, 10, 0]);
    expect([ask("critDamageBonus", { user: ally, target: enemy }), ask("critChance", { user: ally })]).toEqual([
      1,
      level === 3 ? 0.32 : 0,
    ]);
  });

  test.each([
    [3, 1.47],
    [4, 1.84],
  ])("with %i nodes its insight makes a weakness hurt %f times as much", async (level, factor) => {
    const { battle } = await supportedBy("OLKA", level, GameModes.CLASSIC);
    // The same move is estimated before and after the skill, so the quotient shows the skill's
    // part alone. The comparison to one decimal allows a deviation of just under 0.05.
    const before = battle.estimate(mine(0), "BRICK_BREAK", [foe(0)]);
    await battle.turn(skill("olka-insight"));
    expect(battle.estimate(mine(0), "BRICK_BREAK", [foe(0)]) / before).toBeCloseTo(factor, 1);
  });

  // Seven weaves are too few and stay unspent; eight pay for an implant. It takes FIRE, the first
  // type of the chosen ally, and leaves out WATER. With six nodes NORMAL, the first type of the
  // others, comes along.
  test.each([
    { level: 1, weave: 7, types: [] },
    { level: 1, weave: 8, types: [CritterType.FIRE] },
    { level: 6, weave: 8, types: [CritterType.NORMAL, CritterType.FIRE] },
  ])("implants the allies' first types: %o", async ({ level, weave, types }) => {
    const { battle, enemy, data } = await supportedBy("OLKA", level);
    battle.critter(mine(1)).customCritterData.types = [CritterType.FIRE, CritterType.WATER];
    data.olkaWeave = weave;
    await battle.turn(skill("olka-implant", 1), use("FLAMETHROWER", foe(0)), wait(), wait(), use("SPLASH"));
    // The record still names the types after the round, although the effectiveness read below is
    // already back at 1. It tells what was implanted, not what is still in force.
    expect(recordOf(enemy).olkaImplantTypes ?? []).toEqual(types);
    // The hit on the new weakness has begun the next weave, and the enemy's turn has ended the implant.
    expect([data.olkaWeave, enemy.getAttackTypeEffectiveness(CritterType.FIRE)]).toEqual([types.length > 0 ? 1 : 7, 1]);
  });

  test("an implant lasts for the coming turn of an ordinary battle, and breaks an immunity", async () => {
    const { battle, enemy, data } = await supportedBy("OLKA", 1, GameModes.CLASSIC);
    // A ghost takes nothing from a normal move, so damage in the first round must come from the
    // implant, and 0 in the second shows that it has ended.
    enemy.customCritterData.types = [CritterType.GHOST];
    data.olkaWeave = 8;
    await battle.turn(skill("olka-implant", 0, use("TACKLE")), use("SPLASH"));
    expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
    await battle.turn(use("TACKLE"), use("SPLASH"));
    expect(battle.damageTaken(foe(0))).toBe(0);
  });

  // The implant doubles what the inverse chart says. Normal against FIGHTING is 1 there and
  // becomes 2; against ROCK the usual half is turned into 2 and becomes 4.
  test.each([
    ["FIGHTING", 2],
    ["ROCK", 4],
  ] as const)(
    "in an inverse battle, too, an implant makes a weakness: a normal type against %s",
    async (type, times) => {
      const { battle, enemy, data } = await supportedBy("OLKA", 1, GameModes.CHALLENGE);
      battle.scene.gameMode.challenges = [copyChallenge({ id: ChallengeId.INVERSE_BATTLE, value: 1, severity: 0 })];
      enemy.customCritterData.types = [CritterType[type]];
      data.olkaWeave = 8;
      await battle.turn(skill("olka-implant", 0, wait()));
      expect(enemy.getAttackTypeEffectiveness(CritterType.NORMAL)).toBe(times);
    },
  );
});

describe("the sea guard", () => {
  test.each([
    [5, 3],
    [6, 5],
  ])("with %i nodes a shield given at four layers leaves %i when it runs out", async (level, left) => {
    const { battle, ally } = await supportedBy("TIDRIN", level);
    addSeaGuard(ally, 3);
    ally.getMoveset()[0]!.ppUsed = 5;
    await battle.turn(skill("soothing-song"));
    // The song brings the layers from 3 to 5 and gives back three uses of the move, from 5 down to
    // 2.
    expect([seaGuard(ally).layers, ally.getJiemingShield(), ally.getMoveset()[0]!.ppUsed]).toEqual([5, 30, 2]);
    expect([seriesFactor(ally, Stat.SPDEF), seriesFactor(ally, Stat.ATK)]).toEqual([1.2, 1.15]);
    await battle.turn();
    // When the shield runs out, five nodes lose two layers with it, 5 to 3, while six keep all 5.
    expect([seaGuard(ally).layers, ally.getJiemingShield()]).toEqual([left, 0]);
  });

  test("its barrier lifts one control effect and blocks the next", async () => {
    const { battle, ally } = await supportedBy("TULLOW", 1, GameModes.CLASSIC);
    await battle.turn(wait(), use("GLARE"));
    // The first GLARE has paralysed the ally. The dance lifts that and leaves one charge, which
    // the second GLARE uses up: no status remains, and neither does a charge.
    await battle.turn(skill("intersecting-dance", 0), use("GLARE"));
    expect(battle.texts.join()).toContain("from 1 effect!");
    expect([!!ally.status, controlBlocks(ally).charges, seaGuard(ally).layers, ally.getJiemingShield()]).toEqual([
      false,
      0,
      3,
      100,
    ]);
  });

  test("its bubbles do more for an ally with four layers", async () => {
    const { battle, ally } = await supportedBy("TIDRIN", 1);
    const other = battle.critter(mine(1));
    // Three layers beforehand let this ally reach four with the skill, while the other stays
    // below. That is the difference between a shield of 200 and one of 80, and between four raised
    // stages and two.
    addSeaGuard(ally, 3);
    await battle.turn(skill("dawn-bubble"));
    expect([ally.getJiemingShield(), ...stagesOf(ally)]).toEqual([200, 1, 1, 1, 1, 0]);
    expect([other.getJiemingShield(), ...stagesOf(other)]).toEqual([80, 0, 1, 0, 1, 0]);
  });

  test.each([
    { level: 2, shields: [0, 0, 0, 0] },
    { level: 3, shields: [0, 0, 28, 0] },
    { level: 5, shields: [16, 0, 28, 0] },
  ])("shields the first who is badly hurt, and whoever strikes hard: %o", async ({ level, shields }) => {
    const { battle } = await supportedBy("TIDRIN", level);
    // Both start at 300 of 1000 HP, but the enemy hits place 2 a round earlier. The shield of 28
    // goes to it, and place 3 gets none when its turn to be hit comes.
    [2, 3].forEach((place) => (battle.critter(mine(place)).hp = 300));
    await battle.turn(wait(), wait(), wait(), wait(), use("TACKLE", mine(2)));
    // Of the two who strike here, the one with SEED_BOMB ends with a shield, of 16 and from five
    // nodes on; BRICK_BREAK earns none.
    await battle.turn(use("SEED_BOMB", foe(0)), use("BRICK_BREAK", foe(0)), wait(), wait(), use("TACKLE", mine(3)));
    expect(battle.scene.getPlayerField().map((critter) => critter.getJiemingShield())).toEqual(shields);
  });

  test("its last node adds a fifth to the power of an ally with all layers", async () => {
    // Each level gets a battle of its own with the same layers, so the quotient of the two
    // estimates is the sixth node's share.
    const damageAt = async (level: number): Promise<number> => {
      const { battle, ally } = await supportedBy("TIDRIN", level);
      addSeaGuard(ally, 9);
      return battle.estimate(mine(0), "SEED_BOMB", [foe(0)]);
    };
    expect((await damageAt(6)) / (await damageAt(5))).toBeCloseTo(1.2, 1);
  });
});
