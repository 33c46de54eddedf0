import { expect, test, vi } from "vitest";
import { queueEnemyReplacement } from "../../../src/battle/phases/damage/replacements";
import { BattleType } from "../../../src/core/enums/battle";
import { Stat } from "../../../src/core/enums/creature";
import { loadLateTexts } from "../../../src/core/text/i18n";
import { GameModes } from "../../../src/core/enums/run";
import { TrainerSlot } from "../../../src/core/enums/trainer";
import { phases } from "../../../src/core/phase";
import { t } from "../../../src/core/text/i18n";
import { fight, type Fighter, foe, mine, squad, type Traits, use, wait } from "../../headless/fight";

const one = (traits: Traits = {}): Fighter => ["SHELLIP", 50, traits];
const strong: Fighter = ["SHELLIP", 100, { stats: { ATK: 999, SPD: 999 } }];

test("the next of the party comes in before the attacker's move ends", async () => {
  const battle = await fight({ mine: [one(), one({ types: ["FIRE"] })], foes: [strong], double: false });
  const [, reserve] = battle.scene.party;
  await battle.turn(use("TACKLE"), use("TACKLE"));
  const order = battle.phases.filter((name) => /^(Faint|Switch|SwitchSummon|MoveEnd|TurnEnd)Phase$/.test(name));
  expect(order).toEqual(["FaintPhase", "SwitchPhase", "SwitchSummonPhase", "MoveEndPhase", "TurnEndPhase"]);
  expect(reserve!.isOnField()).toBe(true);
});

test.each([
  ["an attack", "TACKLE", true],
  ["a knock-out", "OPEN_CHASM", false],
] as const)("after %s a seed may bring its holder back", async (_blow, move, isBack) => {
  const battle = await fight({ mine: [one({ items: ["REVIVER_SEED"], hp: 1 })], foes: [strong] });
  vi.spyOn(battle.critter(foe(0)), "randSeedInt").mockReturnValue(0);
  await battle.turn(use("TACKLE"), use(move));
  const critter = battle.critter(mine(0));
  expect([critter.hp, critter.getHeldItems().length]).toEqual(
    isBack ? [Math.floor(critter.getMaxHp() / 2), 0] : [0, 1],
  );
  expect(battle.left).toEqual(isBack ? [] : ["GameOverPhase"]);
  expect(battle.texts.includes(t("battle:fainted", { critterNameWithAffix: critter.name }))).toBe(!isBack);
});

test.each([
  ["poison, later in that turn", "TACKLE"],
  ["the same strike", "EXPLOSION"],
  ["the same storm", "SANDSTORM"],
] as const)("a run is won when its last enemy falls, though the last of the party falls to %s", async (_what, move) => {
  const battle = await fight({
    mine: [["SHELLIP", 100, { hp: 1, status: "POISON", stats: { SPD: 999 } }]],
    foes: [one({ hp: 1 })],
    mode: GameModes.PT_SOUDACHE,
    wave: 200,
  });
  await battle.turn(use(move));
  expect([battle.hp(mine(0)), battle.left]).toEqual([0, ["GameOverPhase"]]);
  expect(battle.phases).toContain("BattleEndPhase");
});

test.each([
  ["poison, later in that turn", "TACKLE"],
  ["the same strike", "EXPLOSION"],
] as const)("one that has fled takes no victory from a party whose last falls to %s", async (_what, move) => {
  const battle = await squad({
    mine: [["SHELLIP", 100, { hp: 1, status: "POISON", stats: { SPD: 1 } }]],
    foes: [one({ hp: 1 }), one()],
    mode: GameModes.ERYOU,
    wave: 3,
  });
  await battle.turn(use(move, foe(0)), wait(), use("TELEPORT"));
  expect([battle.hp(mine(0)), battle.phases.includes("EryouRewardPhase")]).toEqual([0, true]);
});

test("who aims at the fallen hits the one beside them", async () => {
  const battle = await fight({ mine: [strong, one()], foes: [one(), one()] });
  await battle.turn(use("TACKLE", foe(0)), use("TACKLE", foe(0)));
  expect(battle.hp(foe(0))).toBe(0);
  expect(battle.damageTaken(foe(1))).toBeGreaterThan(0);
});

test("the fallen take no revenge on whoever has left", async () => {
  const battle = await fight({
    mine: [strong, one()],
    foes: [one({ ability: "EQUAL_SHARE", hp: 9 })],
    double: false,
  });
  const attacker = battle.critter(mine(0));
  await battle.turn(use("U_TURN"));
  expect([battle.hp(foe(0)), attacker.isOnField(), attacker.isFullHp()]).toEqual([0, false, true]);
});

test.each<[move: Parameters<typeof use>[0], answer: Parameters<typeof use>[0], why: RegExp, traits?: Traits]>([
  ["STRUGGLE", "SPLASH", /recoil/],
  ["JUMP_KICK", "DETECT", /crashed/],
  ["MIND_BLOWN", "SPLASH", /power up/],
  ["CURSE", "SPLASH", /cursed/, { types: ["GHOST"] }],
  ["CINDER", "SPLASH", /Orb/, { items: ["LIFE_ORB"] }],
  ["CINDER", "POWDER", /exploded/],
  ["SPLASH", "LEECH_SEED", /saps/],
  ["SPLASH", "CURSE", /gnaws/],
  ["SPLASH", "SALT_CURE", /is hurt by/, { hp: 9 }],
])("whoever uses %s against %s falls after the reason is told", async (move, answer, why, traits) => {
  const stats = { HP: 999, DEF: 9999, SPD: 1 };
  const battle = await fight({
    mine: [one({ types: ["NORMAL"], stats, hp: 1, ...traits }), one()],
    foes: [one({ types: ["GHOST"], stats: { HP: 9999, SPD: 99, ATK: 1 } })],
    double: false,
  });
  await battle.turn(use(move), use(answer));
  const told = battle.texts.filter((text) => why.test(text) || text.includes("fainted"));
  expect(told.map((text) => why.test(text))).toEqual([true, false]);
});

test("the last of two stands alone, once all is done that the strike does to it", async () => {
  const battle = await fight({ mine: [one({ hp: 1 }), one()], foes: [one()] });
  const second = battle.critter(mine(1));
  await battle.turn(wait(), wait(), use("ICY_WIND"));
  await battle.turn();
  expect([battle.scene.party[0], second.getStatStage(Stat.SPD)]).toEqual([second, -1]);
});

test.each([0, 1])("the last of two is hit by what was meant for place %i", async (place) => {
  const battle = await fight({ mine: [one({ hp: 1 }), one()], foes: [one({ stats: { SPD: 999 } }), one()] });
  const second = battle.critter(mine(1));
  await battle.turn(wait(), wait(), use("TACKLE", mine(0)), use("TACKLE", mine(place)));
  expect(second.getInverseHp()).toBeGreaterThan(0);
});

test.each([
  ["a doll of its own stands", false, use("SUBSTITUTE"), wait()],
  ["its blow at the fallen fails", true, use("TACKLE", mine(0)), wait()],
  ["it is struck by who lies in wait for its blow", false, use("TACKLE", foe(0)), use("SUCKER_PUNCH", mine(1))],
])("when one of two falls before the other has moved, %s", async (_, fails, order, answer) => {
  const battle = await fight({ mine: [one({ hp: 1 }), one()], foes: [one(), one()] });
  await battle.turn(wait(), order, use("FEINT", mine(0)), answer);
  expect(battle.texts.includes(t("battle:attackFailed"))).toBe(fails);
});

test("the last of two goes on with what it does to itself, and with what wears it down", async () => {
  const battle = await fight({
    mine: [one({ hp: 1, status: "POISON" }), one({ status: "POISON" })],
    foes: [one({ stats: { ATK: 1, SPD: 1 } })],
  });
  const second = battle.critter(mine(1));
  await battle.turn(wait(), use("GEOMANCY"));
  expect(second.getInverseHp()).toBeGreaterThan(0);
  await battle.turn();
  expect(second.getStatStage(Stat.SPATK)).toBe(2);
});

test("whoever is revived before it goes down stays", async () => {
  const battle = await fight({ mine: [one(), one()], foes: [one()] });
  const critter = battle.critter(mine(0));
  critter.damageAndUpdate(critter.hp);
  critter.heal(9);
  await battle.turn();
  expect([critter.hp, critter.isOnField(), critter.status]).toEqual([9, true, null]);
});

test("the last of two takes along what is bound to its place", async () => {
  const battle = await fight({ mine: [one({ hp: 1 }), one({ hp: 1 })], foes: [one()] });
  await battle.turn(wait(), use("LEECH_SEED"));
  await battle.turn(wait(), use("WISH"), use("TACKLE", mine(0)));
  expect(battle.texts.join()).toContain("The seed saps");
  await battle.turn();
  expect(battle.texts.join()).toContain("wish\ncame true");
});

test("whoever falls to a guardian goes on with all strength", async () => {
  const battle = await fight({ mine: [one({ hp: 1 })], foes: [strong], mode: GameModes.PT_SOUDACHE });
  await loadLateTexts("talents");
  battle.battle.guardianBoss = battle.critter(foe(0)) as never;
  await battle.turn(use("TACKLE"), use("TACKLE"));
  const critter = battle.critter(mine(0));
  expect([critter.hp, critter.status?.effect, battle.left]).toEqual([
    critter.getMaxHp(),
    undefined,
    ["NewBattlePhase"],
  ]);
});

const { TRAINER, TRAINER_PARTNER } = TrainerSlot;
/** The first two stand on the field, and the first one falls. */
test.each<[string, owners: TrainerSlot[], fallen: number[], slotIndex: number | null]>([
  ["one of the same trainer, of their choice", [TRAINER, TRAINER_PARTNER, TRAINER, TRAINER_PARTNER], [0], -1],
  ["nobody of the partner's", [TRAINER, TRAINER_PARTNER, TRAINER_PARTNER], [0], null],
  ["the partner's when nobody else stands", [TRAINER, TRAINER_PARTNER, TRAINER_PARTNER], [0, 1], 2],
  ["nobody when all have fallen", [TRAINER, TRAINER, TRAINER], [0, 1, 2], null],
])("for a trainer's fallen creature comes %s", async (_who, owners, fallen, slotIndex) => {
  const { scene, battle } = await fight({ mine: [one(), one()], foes: owners.map(() => one()) });
  battle.battleType = BattleType.TRAINER;
  battle.enemyParty.forEach((enemy, i) => {
    enemy.trainerSlot = owners[i]!;
    enemy.hp = fallen.includes(i) ? 0 : 1;
  });
  const create = vi.spyOn(phases, "create");
  queueEnemyReplacement(scene.getEnemyField()[0]!, 4);
  const [switched] = (create.mock.calls as unknown[][]).filter(([name]) => name === "SwitchSummonPhase");
  create.mockRestore();
  expect(switched?.[3] ?? null).toBe(slotIndex);
});

test("of two that fall at once one is replaced by the last reserve, for whom the next turn is the first", async () => {
  const battle = await fight({ mine: [strong, one()], foes: [one({ hp: 1 }), one({ hp: 1 }), one()] });
  battle.battle.battleType = BattleType.TRAINER;
  const reserve = battle.critter(foe(2));
  await battle.turn(use("DAZZLING_GLEAM"));
  expect(battle.scene.getEnemyParty().filter((enemy) => enemy.isOnField())).toEqual([reserve]);
  expect(battle.phases.filter((name) => name === "PostSummonPhase")).toHaveLength(1);

  await battle.turn(wait(), wait(), use("FAKE_OUT", mine(1)));
  expect(battle.damageTaken(mine(1))).toBeGreaterThan(0);
});

test("whoever comes in for the second of two is not taken for the first, who falls only then", async () => {
  const battle = await fight({ mine: [one(), one(), one()], foes: [strong, strong] });
  const [first, second, reserve] = battle.scene.party;
  for (const critter of [second!, first!]) {
    critter.damageAndUpdate(critter.hp);
  }
  await battle.turn();
  expect([first, second, reserve].map((critter) => critter!.isOnField())).toEqual([false, false, true]);
});
