import { expect, test, vi } from "vitest";
import { getModifiedCatchRate, getShakeThreshold } from "../../../src/battle/phases/capture/capture-chances";
import { BattlerIndex, BattleType } from "../../../src/core/enums/battle";
import { Command } from "../../../src/core/enums/command";
import { Stat } from "../../../src/core/enums/creature";
import { SnareballType } from "../../../src/core/enums/item";
import { GameModes } from "../../../src/core/enums/run";
import { TrainerSlot } from "../../../src/core/enums/trainer";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { WeatherType } from "../../../src/core/enums/world";
import { phases } from "../../../src/core/phase";
import { t } from "../../../src/core/text/i18n";
import { getSessionSaveData } from "../../../src/save/game-data/session-record";
import type { Opening } from "../../../src/ui/screens";
import { fight, type Fighter, foe, mine, squad, switchTo, throwBall, use, wait } from "../../headless/fight";

test.each([
  [100, 100, 45, 1, 1, 15, 38_527],
  [120, 30, 45, 2, 1, 75, 52_099],
  [100, 1, 45, 2, 2.5, 224, 63_962],
])("of %i HP %i left, catch rate %i, ball x%f, status x%f", (maxHp, hp, catchRate, ball, status, rate, threshold) => {
  expect(getModifiedCatchRate(maxHp, hp, catchRate, ball, status)).toBe(rate);
  expect(getShakeThreshold(rate)).toBe(threshold);
});

test("a weak creature that is easy to catch never gets away", () => {
  expect(getModifiedCatchRate(100, 50, 190, 1.5, 1.5)).toBe(285);
});

test.each<[ball: "SNAREBALL" | "MASTER_BALL", draws: number[], shaken: number, isCaught: boolean]>([
  ["MASTER_BALL", [255], 3, true],
  ["SNAREBALL", [255, 0, 0, 0], 3, true],
  ["SNAREBALL", [255, 0, 65_535], 1, false],
  // The first of these draws makes the capture a critical one.
  ["SNAREBALL", [-1, 0], 1, true],
  ["SNAREBALL", [-1, 65_535], 1, false],
])("a %s with luck %j shakes %i times; caught: %s", async (ball, draws, shaken, isCaught) => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50, { items: ["LEFTOVERS"] }]] });
  const { scene } = battle;
  const enemy = battle.critter(foe(0));
  for (const draw of draws) {
    vi.spyOn(enemy, "randSeedInt").mockReturnValueOnce(draw);
  }
  const playSound = vi.spyOn(scene, "playSound").mockClear();
  scene.snareballCounts[SnareballType[ball]] = 2;
  await battle.turn(throwBall(ball));
  expect(playSound.mock.calls.flat<unknown[]>().filter((key) => key === "se/snb_move")).toHaveLength(shaken);
  expect(scene.snareballCounts[SnareballType[ball]]).toBe(1);
  expect(enemy.isOnField()).toBe(!isCaught);
  expect(battle.left).toEqual(isCaught ? ["NewBattlePhase"] : []);
  const member = scene.party[1];
  expect([member?.id, member?.getHeldItems().length]).toEqual(isCaught ? [enemy.id, 1] : [undefined, undefined]);
});

test("a creature that breaks out of its ball underground is not seen before it strikes", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  const enemy = battle.critter(foe(0));
  await battle.turn(wait(), use("DIG"));
  vi.spyOn(enemy, "randSeedInt").mockReturnValue(65_535);
  battle.scene.snareballCounts[SnareballType.SNAREBALL] = 1;
  await battle.turn(throwBall("SNAREBALL"), wait());
  expect([enemy.isOnField(), enemy.visible]).toEqual([true, false]);
});

test.each(["REVIVAL_BLESSING", "FY"] as const)("%s revives no trainer's creature that was caught", async (move) => {
  const battle = await fight({
    mine: [["SHELLIP", 50]],
    foes: [
      ["WIMBLE", 50],
      ["WIMBLE", 50],
    ],
    double: false,
    mode: GameModes.DAILY,
  });
  battle.battle.battleType = BattleType.TRAINER;
  battle.battle.enemyParty.forEach((enemy) => (enemy.trainerSlot = TrainerSlot.TRAINER));
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.turn(throwBall("MASTER_BALL"));
  await battle.turn(wait(), use(move));
  expect(battle.texts).toContain(t("battle:attackFailed"));
});

test("an attack that a creature has foreseen strikes nobody on the side that it was caught for", async () => {
  const foes: Fighter[] = [
    ["WIMBLE", 50],
    ["WIMBLE", 50],
  ];
  const battle = await fight({ mine: [["SHELLIP", 50]], foes, double: false, mode: GameModes.DAILY });
  battle.battle.battleType = BattleType.TRAINER;
  battle.battle.enemyParty.forEach((enemy) => (enemy.trainerSlot = TrainerSlot.TRAINER));
  await battle.turn(wait(), use("FUTURE_SIGHT"));
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.turn(throwBall("MASTER_BALL"));
  await battle.turn();
  expect([battle.scene.party.length, battle.damageTaken(mine(0))]).toEqual([2, 0]);
});

test("a caught creature joins beside a guest, in the place of the one that was released for it", async () => {
  const battle = await fight({
    mine: Array.from({ length: 6 }, (): Fighter => ["SHELLIP", 50]),
    foes: [["WIMBLE", 50, { items: ["LEFTOVERS"] }]],
    double: false,
  });
  const { party } = battle.scene;
  await battle.turn(use("JIEHU"));
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  battle.chosenMember = 5;
  const caught = battle.critter(foe(0));
  await battle.turn(wait(), throwBall("MASTER_BALL"));
  expect(party.filter((member) => !member.customCritterData.isGuest)).toHaveLength(6);
  expect(party.find(({ id }) => id === caught.id)?.getHeldItems()).toHaveLength(1);
});

test("a legend that a trainer had called is the player's for good once it is caught", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]], mode: GameModes.KEWA });
  battle.critter(foe(0)).customCritterData.jiehuReleaseOnExit = true;
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.turn(throwBall("MASTER_BALL"));
  expect(getSessionSaveData().party).toHaveLength(2);
});

test("when a trainer has nobody left, the partner's creature comes in for one that was caught", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50]],
    foes: [
      ["WIMBLE", 50],
      ["EBBIN", 50],
    ],
    double: false,
    mode: GameModes.DAILY,
  });
  battle.battle.battleType = BattleType.TRAINER;
  const [caught, next] = battle.battle.enemyParty;
  caught!.trainerSlot = TrainerSlot.TRAINER_PARTNER;
  next!.trainerSlot = TrainerSlot.TRAINER;
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.turn(throwBall("MASTER_BALL"));
  expect(next!.isOnField()).toBe(true);
});

test("a trainer's creature is caught for its own worth, with its own items, and takes the place of one released", async () => {
  const holder = (level: number): Fighter => ["WIMBLE", level, { items: ["LEFTOVERS"] }];
  const battle = await fight({
    mine: Array.from({ length: 6 }, (): Fighter => ["SHELLIP", 50]),
    foes: [holder(10), holder(50)],
    double: false,
    mode: GameModes.DAILY,
  });
  battle.battle.battleType = BattleType.TRAINER;
  const { scene } = battle;
  const [caught, next] = scene.getEnemyParty();
  const worth = caught!.getExpValue();
  // The player gives up the one who is fighting.
  const setMode = scene.screen.setMode.bind(scene.screen);
  const answering = vi
    .spyOn(scene.screen, "setMode")
    .mockImplementation(async <M extends UiMode>(mode: M, ...request: Opening<M>) => {
      await setMode(mode, ...request);
      const { question } = scene.screen;
      if (question?.mode === UiMode.CONFIRM) {
        scene.screen.question = null;
        question.request.yes();
      } else if (question?.mode === UiMode.PARTY) {
        scene.screen.question = null;
        scene.removeCritterFromPlayerParty(scene.party[0]!);
        question.request.choose!(0, 0);
      }
    });
  const create = vi.spyOn(phases, "create");
  scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.turn(throwBall("MASTER_BALL"));
  const defeat = (create.mock.calls as unknown[][]).find(([name]) => name === "DefeatPhase");
  answering.mockRestore();
  create.mockRestore();

  expect(defeat?.at(-1)).toMatchObject({ expValue: worth });
  const standing = scene.getField(true).filter((critter) => critter.isOnField());
  expect(standing.map((critter) => [critter.id, critter.getHeldItems().length])).toEqual([
    [caught!.id, 1],
    [next!.id, 1],
  ]);
  expect(scene.modifiers).toHaveLength(1);
});

test("who follows a caught creature comes in once, also when that one was to make way for it", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { stats: { SPD: 500 } }]],
    foes: [
      ["WIMBLE", 50],
      ["WIMBLE", 50, { ability: "INTIMIDATE" }],
    ],
    double: false,
    mode: GameModes.DAILY,
  });
  battle.battle.battleType = BattleType.TRAINER;
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.turn(throwBall("MASTER_BALL"), switchTo(foe(1)));
  expect(battle.critter(mine(0)).getStatStage(Stat.ATK)).toBe(-1);
});

test.each([1, 0])("one caught for a supporter takes no fighter's place (HP of the last: %i)", async (hp) => {
  const one: Fighter = ["SHELLIP", 50];
  const battle = await squad({
    mine: [one, ["TIDRIN", 50], one, one, one],
    foes: [["WIMBLE", 50], one],
    lit: { TIDRIN: 1 },
  });
  const last = battle.critter(mine(4));
  last.hp = hp;
  if (last.isFainted()) {
    last.leaveField();
  }
  const getFighters = (): number[] => battle.scene.getPlayerField().map(({ id }) => id);
  const before = getFighters();
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  battle.chosenMember = 1;
  await battle.turn(throwBall("MASTER_BALL"));
  expect(battle.scene.party).toHaveLength(5);
  expect(getFighters()).toEqual(before);
});

test.each<[reserve: string, last: Fighter, behind: Fighter]>([
  ["a reserve", ["SHELLIP", 50], ["EBBIN", 50]],
  ["nobody", ["SHELLIP", 50, { hp: 0 }], ["TIDRIN", 50]],
])(
  "with %s behind it a squad keeps its places when one makes room for somebody barred",
  async (_name, last, behind) => {
    const one: Fighter = ["SHELLIP", 50];
    const battle = await squad({
      mine: [one, one, one, last, behind],
      foes: [["BLADWOLF", 50], one],
      lit: { TIDRIN: 1 },
    });
    const [, second, third, fourth, reserve] = battle.scene.party;
    if (fourth!.isFainted()) {
      fourth!.leaveField();
    }
    battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
    battle.chosenMember = 0;
    await battle.turn(throwBall("MASTER_BALL"));
    expect(battle.scene.getPlayerField().slice(1, 3)).toEqual([second, third]);
    expect(reserve!.isOnField()).toBe(behind[0] === "EBBIN");
  },
);

test("whoever steps into the place of a released thrower still has its turn", async () => {
  const [fast, slow] = [200, 10].map((SPD): Fighter => ["SHELLIP", 50, { stats: { SPD } }]);
  const battle = await squad({
    mine: [fast!, slow!, slow!, slow!, ["TIDRIN", 50]],
    foes: [["BLADWOLF", 50], slow!],
    lit: { TIDRIN: 1 },
  });
  const [thrower, , , last] = battle.scene.party;
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  battle.chosenMember = 0;
  await battle.play((critter) => (critter === thrower ? throwBall("MASTER_BALL") : use("HARDEN")));
  expect([last!.getFieldIndex(), last!.getStatStage(Stat.DEF)]).toEqual([0, 1]);
});

test("no ball is spent on one who has left before it flies", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  battle.critter(foe(0)).leaveField();
  battle.scene.unshiftPhase(phases.create("AttemptCapturePhase", 0, SnareballType.MASTER_BALL));
  await battle.turn();
  expect(battle.scene.snareballCounts[SnareballType.MASTER_BALL]).toBe(1);
});

test("a catch in the first turn scores no more than the enemy is worth", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  const { scene } = battle;
  scene.score = 0;
  scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.turn(throwBall("MASTER_BALL"));
  expect(scene.score).toBe(battle.battle.battleScore);
});

test("the weather leaves alone who was caught last and takes a released fighter's place", async () => {
  const battle = await fight({
    mine: Array(6).fill(["SHELLIP", 50]),
    foes: [["WIMBLE", 50, { hp: 1 }]],
    double: false,
  });
  battle.scene.arena.trySetWeather(WeatherType.SANDSTORM, false);
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  battle.chosenMember = 0;
  await battle.turn(throwBall("MASTER_BALL"));
  expect([battle.critter(mine(0)).name, battle.hp(mine(0))]).toEqual(["Wimble", 1]);
});

test("whoever is caught takes on no Lucara type any more", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.play((critter) => {
    if (critter.isPlayer()) {
      return throwBall("MASTER_BALL");
    }
    battle.battle.preTurnCommands[BattlerIndex.ENEMY] = { command: Command.LUCARA };
    return use("TACKLE");
  });
  expect(battle.phases).toContain("LucaraPhase");
  expect(battle.texts.join()).not.toContain("lucaralized");
});
