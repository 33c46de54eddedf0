import { expect, test, vi } from "vitest";
import { ArenaTagSide, ArenaTagType } from "../../../src/core/enums/arena-tag-type";
import { BattleType } from "../../../src/core/enums/battle";
import { Command } from "../../../src/core/enums/command";
import { MoveResult } from "../../../src/core/enums/move";
import { MoveId } from "../../../src/core/enums/move-id";
import { BiomeId } from "../../../src/core/enums/world";
import { phases } from "../../../src/core/phase";
import { RandomMoveAttr } from "../../../src/moves/attrs/flow/calling-moves";
import {
  changeMind,
  type Fight,
  fight,
  type Fighter,
  foe,
  lucaralizeAndUse,
  mine,
  type Order,
  run,
  switchTo,
  throwBall,
  type Traits,
  use,
  wait,
} from "../../headless/fight";

const one = (traits: Traits = {}): Fighter => ["SHELLIP", 50, traits];
const exhaust = ({ scene }: Fight): void => {
  for (const slot of scene.party[0]!.moveset) {
    slot!.ppUsed = 99;
  }
};
const againstTrainer = ({ battle }: Fight): void => void (battle.battleType = BattleType.TRAINER);
const lockField = ({ scene }: Fight): void =>
  void scene.arena.addTag(ArenaTagType.FAIRY_LOCK, 2, {
    sourceMove: MoveId.FAIRY_LOCK,
    sourceId: scene.party[0]!.id,
    side: ArenaTagSide.PLAYER,
  });

test.each<[string, Order, reason: RegExp, prepare?: (battle: Fight) => void, Traits?]>([
  ["a move without PP", use("TACKLE"), /no PP left/, ({ scene }) => (scene.party[0]!.moveset[0]!.ppUsed = 99)],
  ["a move that does nothing yet", use("ME_FIRST"), /isn't in the game yet/],
  ["a status move in a vest", use("GROWL"), /Vest/, undefined, { items: ["ASSAULT_VEST"] }],
  ["a ball for a trainer's creature", throwBall("SNAREBALL"), /another trainer's/, againstTrainer],
  [
    "a ball for a shielded one",
    throwBall("ULTRA_BALL"),
    /too strong/,
    ({ scene }) => scene.getEnemyField()[0]!.setBoss(true, 2),
  ],
  ["flight from a trainer", run(), /trainer battle/, againstTrainer],
  ["flight from the end", run(), /unseen force/, ({ scene }) => scene.newArena(BiomeId.END)],
  ["flight from a locked field", run(), /prevents fleeing/, lockField],
  ["a switch from a locked field", switchTo(mine(1)), /prevents switching/, lockField],
])("%s is refused", async (_what, order, reason, prepare, traits) => {
  const battle = await fight({
    mine: [one({ moves: ["TACKLE", "GROWL"], ...traits }), one()],
    foes: [one()],
    double: false,
  });
  prepare?.(battle);
  await expect(battle.turn(order)).rejects.toThrow(reason);
});

test("whoever has no PP left struggles", async () => {
  const battle = await fight({ mine: [one()], foes: [one()] });
  exhaust(battle);
  await battle.turn(use("TACKLE"));
  expect(battle.critter(mine(0)).getMoveHistory()).toMatchObject([
    { move: MoveId.STRUGGLE, result: MoveResult.SUCCESS },
  ]);
});

test("a choice item holds on to a move until it is exhausted", async () => {
  const start = async (): Promise<Fight> => {
    const battle = await fight({ mine: [one({ moves: ["TACKLE", "GROWL"], items: ["CHOICE_BAND"] })], foes: [one()] });
    await battle.turn(use("TACKLE"));
    return battle;
  };
  await expect((await start()).turn(use("GROWL"))).rejects.toThrow(/can only use/);
  const battle = await start();
  battle.scene.party[0]!.moveset[0]!.ppUsed = 99;
  await battle.turn(use("GROWL"));
});

test("a move once begun goes on unasked", async () => {
  const battle = await fight({ mine: [one()], foes: [one()] });
  await battle.turn(use("FLY"));
  await battle.turn(wait());
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
});

test.each([
  ["before its second turn", 99, 1],
  ["within that turn", 1, 99],
])("a move once begun goes on though its last PP is taken %s", async (_when, mySpeed, foeSpeed) => {
  const battle = await fight({
    mine: [one({ moves: ["SOLAR_BEAM"], stats: { SPD: mySpeed } })],
    foes: [one({ stats: { SPD: foeSpeed } })],
  });
  const slot = battle.critter(mine(0)).moveset[0]!;
  slot.ppUsed = slot.getMovePp() - 1;
  await battle.turn(use("SOLAR_BEAM"), mySpeed > foeSpeed ? use("FADING_SPITE") : wait());
  await battle.turn(wait(), mySpeed > foeSpeed ? wait() : use("FADING_SPITE"));
  expect([slot.hasPp(), battle.damageTaken(foe(0)) > 0]).toEqual([false, true]);
});

test.each([
  ["a charge", "GEOMANCY", "TAUNT", [/used\nTackle!/]],
  ["a charge that was called", "METRONOME", "TAUNT", [/used\nTackle!/]],
  ["a rampage", "OUTRAGE", "DISABLE", [/became confused!/, /came to its senses/, /used\nTackle!/]],
] as const)("after %s that can't go on, its user is asked what else to do", async (_what, begun, bar, told) => {
  const battle = await fight({ mine: [one()], foes: [one({ stats: { SPD: 1 } })] });
  vi.spyOn(RandomMoveAttr.prototype, "getMoveOverride").mockReturnValue(MoveId.GEOMANCY);
  vi.spyOn(battle.critter(mine(0)), "randSeedIntRange").mockReturnValue(1);
  await battle.turn(use(begun), use(bar));
  await battle.turn(use("TACKLE"));
  expect(battle.texts).toEqual(told.map((text) => expect.stringMatching(text)));
});

test("an enemy that can't go on with its move chooses another", async () => {
  const battle = await fight({ mine: [one({ stats: { SPD: 1 } })], foes: [one()] });
  await battle.turn(use("TAUNT"), use("GEOMANCY"));
  await battle.turnAgainstWill(wait());
  expect(battle.texts).toEqual([expect.stringMatching(/used\nTackle!/)]);
});

test.each<[string, first: Order, second: Order, phases: string[]]>([
  ["fights with its partner", use("TACKLE"), use("TACKLE"), ["MovePhase", "MovePhase"]],
  ["waits while the first one runs", run(), use("TACKLE"), ["AttemptRunPhase"]],
  ["runs for both", lucaralizeAndUse("TACKLE"), run(), ["AttemptRunPhase"]],
  ["keeps its target", changeMind(use("TACKLE"), use("GROWL")), use("TACKLE"), ["MovePhase", "MovePhase"]],
  ["forgets what it gave up", changeMind(lucaralizeAndUse("TACKLE"), switchTo(mine(2))), wait(), ["SwitchSummonPhase"]],
  ["lucaralizes first", use("TACKLE"), lucaralizeAndUse("TACKLE"), ["LucaraPhase", "MovePhase", "MovePhase"]],
])("of two the second one %s", async (_what, first, second, acts) => {
  const battle = await fight({ mine: [one(), one(), one()], foes: [one(), one()], double: true });
  for (const critter of battle.scene.party) {
    vi.spyOn(critter, "randSeedInt").mockReturnValue(99);
  }
  await battle.turn(first, second);
  expect(battle.phases.filter((name) => /^(AttemptRun|Lucara|Move|SwitchSummon)Phase$/.test(name))).toEqual(acts);
});

test("nobody goes where the partner's replacement is already", async () => {
  const battle = await fight({ mine: [one(), one(), one()], foes: [one(), one()], double: true });
  await expect(battle.turn(switchTo(mine(2)), switchTo(mine(2)))).rejects.toThrow(/already/);
});

test.each([
  ["equals", 100, 100, false, [28, 38, 48, 58, 68, 78, 88, 95]],
  ["equals, from a boss", 100, 100, true, [8, 10, 12, 14, 16, 18, 20, 22, 24, 25]],
  ["a third as fast", 50, 150, false, [13]],
  ["four times as fast", 400, 100, false, [95]],
  ["hardly moving", 1, 9999, false, [5, 15]],
])("chances of flight: %s", async (_who, mySpeed, foeSpeed, isBoss, expected) => {
  const battle = await fight({
    mine: [one({ stats: { SPD: mySpeed } })],
    foes: [one({ stats: { SPD: foeSpeed } })],
  });
  const foes = battle.scene.getEnemyField();
  vi.spyOn(foes[0]!, "isBoss").mockReturnValue(isBoss);
  const phase = phases.create("AttemptRunPhase", 0);
  const chances = expected.map(() => phase.attemptRunAway(battle.scene.getPlayerField(), foes));
  expect(chances).toEqual(expected);
});

test("going back to the first creature takes back its lucaralizing too", async () => {
  const { battle } = await fight({ mine: [one(), one(), one()], foes: [one()] });
  for (const order of [
    { command: Command.LUCARA, moveIndex: 0 },
    { command: Command.CRITTER, partyIndex: 2, isBatonPass: false },
  ] as const) {
    const phase = phases.create("CommandPhase", 0);
    vi.spyOn(phase, "end").mockImplementation(() => {});
    expect(phase.handleCommand(order)).toBe(true);
  }
  expect(battle.preTurnCommands[0]).toBeNull();
});
