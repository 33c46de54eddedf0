import { expect, test, vi } from "vitest";
import { reorderMovePhases } from "../../../src/battle/round/commanded-round";
import { getCommandOrder, getSpeedOrder, rollLuck } from "../../../src/battle/round/command-order";
import { ArenaTagType } from "../../../src/core/enums/arena-tag-type";
import { Command } from "../../../src/core/enums/command";
import { MoveId } from "../../../src/core/enums/move-id";
import { phases } from "../../../src/core/phase";
import { CritterMove } from "../../../src/field/critter-move";
import { type Fight, fight, type Fighter, foe, mine, run, switchTo, use } from "../../headless/fight";
import { MoveUse } from "../../../src/moves/move-use";

const SPEEDS = [100, 80, 60, 40];
const SLOTS = [0, 1, 4, 5];

/** Four creatures, each slower than the one before. */
async function lineUp(abilities: NonNullable<NonNullable<Fighter[2]>["ability"]>[] = []): Promise<Fight> {
  const fighters = SPEEDS.map((SPD, i): Fighter => ["SHELLIP", 50, { stats: { SPD }, ability: abilities[i] }]);
  return fight({ mine: fighters.slice(0, 2), foes: fighters.slice(2) });
}

type MoveName = keyof typeof MoveId;
test.each<[string, (MoveName | Command)[], order: number[], abilities?: ("DAWDLER" | "FAST_HANDS" | "NONE")[]]>([
  ["the faster first", ["TACKLE", "TACKLE", "TACKLE", "TACKLE"], [0, 1, 4, 5]],
  ["priority before speed", ["TACKLE", "PROTECT", "TACKLE", "QUICK_ATTACK"], [1, 5, 0, 4]],
  ["anything but a fight before every move", ["PROTECT", "TACKLE", "TACKLE", Command.CRITTER], [5, 0, 1, 4]],
  [
    "a little less priority behind all of its bracket",
    ["TACKLE", "TACKLE", "TACKLE", "TACKLE"],
    [1, 4, 5, 0],
    ["DAWDLER"],
  ],
  ["luck before speed", ["TACKLE", "TACKLE", "TACKLE", "TACKLE"], [5, 0, 1, 4], ["NONE", "NONE", "NONE", "FAST_HANDS"]],
  [
    "priority before luck",
    ["QUICK_ATTACK", "TACKLE", "TACKLE", "TACKLE"],
    [0, 5, 1, 4],
    ["NONE", "NONE", "NONE", "FAST_HANDS"],
  ],
])("%s", async (_rule, commands, order, abilities) => {
  const { scene, battle } = await lineUp(abilities);
  for (const critter of scene.getField(true)) {
    vi.spyOn(critter, "randSeedInt").mockReturnValue(0);
  }
  commands.forEach((command, i) => {
    battle.turnCommands[SLOTS[i]!] =
      typeof command === "string"
        ? { command: Command.FIGHT, move: { move: MoveId[command], targets: [] } }
        : { command };
  });
  rollLuck();
  expect(getCommandOrder()).toEqual(order);
});

test("equals act as chance has it: the same within a turn, and another way in other turns", async () => {
  const equal = (): Fighter => ["SHELLIP", 50, { stats: { SPD: 50 } }];
  const { battle } = await fight({ mine: [equal(), equal()], foes: [equal(), equal()] });
  const orders = Array.from({ length: 8 }, () => {
    const order = getSpeedOrder();
    expect(getSpeedOrder()).toEqual(order);
    battle.incrementTurn();
    return order.join("");
  });
  expect(new Set(orders).size).toBeGreaterThan(1);
});

test("in a trick room the slowest go first, also when a speed changes", async () => {
  const { scene } = await lineUp();
  scene.arena.addTag(ArenaTagType.TRICK_ROOM, 5, { sourceMove: MoveId.TRICK_ROOM, sourceId: 1 });
  expect(getSpeedOrder()).toEqual([5, 4, 1, 0]);
  const slot = new CritterMove(MoveId.TACKLE);
  const waiting = scene
    .getField(true)
    .map((critter) => phases.create("MovePhase", new MoveUse(critter, slot, [4], "commanded")));
  scene.phaseQueue = [...waiting];
  reorderMovePhases();
  expect(scene.phaseQueue).toEqual(waiting.toReversed());
});

test("moves that wait are sorted anew by priority and speed, and nothing else moves", async () => {
  const { scene } = await lineUp();
  const [first, second, third, fourth] = scene.getField(true);
  const use = (critter = first!, move = MoveId.TACKLE) =>
    phases.create("MovePhase", new MoveUse(critter, new CritterMove(move), [4], "commanded"));
  const message = phases.create("MessagePhase", "");
  const queue = [use(third), message, use(first), use(fourth, MoveId.QUICK_ATTACK), use(second)];
  scene.phaseQueue = [...queue];
  reorderMovePhases();
  expect(scene.phaseQueue.map((phase) => queue.indexOf(phase as never))).toEqual([3, 1, 2, 4, 0]);
});

test.each([
  ["changes a speed", "ICY_WIND", ["Shellip", "Wimble", "Dowlet", "Ebbin"]],
  ["brings a turn forward", "AFTER_YOU", ["Shellip", "Wimble", "Ebbin", "Dowlet"]],
  ["puts a turn last", "QUASH", ["Shellip", "Wimble", "Dowlet", "Ebbin"]],
] as const)("an answer comes before all further turns, also to a move that %s", async (_effect, move, order) => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50, { stats: { SPD: 100 } }],
      ["DOWLET", 50, { stats: { SPD: 80 } }],
    ],
    foes: [
      ["EBBIN", 50, { stats: { SPD: 40 } }],
      ["WIMBLE", 50, { stats: { SPD: 20 }, ability: "YIXIN" }],
    ],
  });
  await battle.turn(use(move, foe(0)), use("SPLASH"), use("SPLASH"));
  const users = battle.texts.flatMap((text) => /(\w+) used/.exec(text)?.[1] ?? []);
  expect(users.filter((name, i) => users.indexOf(name) === i)).toEqual(order);
});

test.each([
  ["QUASH", "last", ["Shellip", "Dowlet", "Wimble", "Ebbin"]],
  ["ROUND", "next", ["Shellip", "Wimble", "Dowlet", "Ebbin"]],
] as const)("whoever %s has told to act %s does, though speeds change meanwhile", async (move, _place, order) => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50, { stats: { SPD: 100 } }],
      ["DOWLET", 50, { stats: { SPD: 80 } }],
      ["WIMBLE", 50],
    ],
    foes: [
      ["EBBIN", 50, { stats: { SPD: 60 }, ability: "KJX" }],
      ["WIMBLE", 50, { stats: { SPD: 20 } }],
    ],
  });
  await battle.turn(use(move, foe(0)), use("AGILITY"), use("SPLASH"), use(move === "ROUND" ? "ROUND" : "SPLASH"));
  expect(battle.texts.flatMap((text) => /(\w+) used/.exec(text)?.[1] ?? [])).toEqual(order);
});

test("whoever luck lets act first does, though speeds change meanwhile", async () => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50, { stats: { SPD: 10 }, items: ["QUICK_CLAW"] }],
      ["DOWLET", 50],
    ],
    foes: [["WIMBLE", 50, { stats: { SPD: 90, HP: 999 }, ability: "KJX" }]],
  });
  vi.spyOn(battle.critter(mine(0)), "randSeedInt").mockReturnValue(0);
  await battle.turn(use("SPLASH"), use("QUICK_ATTACK", foe(0)), use("SPLASH"));
  expect(battle.texts.flatMap((text) => /(\w+) used/.exec(text)?.[1] ?? [])).toEqual(["Dowlet", "Shellip", "Wimble"]);
});

test("a Round is joined by the next that still can", async () => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50, { stats: { SPD: 100 } }],
      ["DOWLET", 50, { stats: { SPD: 20 } }],
    ],
    foes: [
      ["EBBIN", 50, { stats: { SPD: 50 }, hp: 1 }],
      ["WIMBLE", 50, { stats: { SPD: 90 } }],
    ],
  });
  await battle.turn(use("ROUND", foe(0)), use("ROUND", foe(1)), use("ROUND", mine(0)), use("SPLASH"));
  expect(battle.texts.flatMap((text) => /(\w+) used/.exec(text)?.[1] ?? [])).toEqual(["Shellip", "Dowlet", "Wimble"]);
});

test("a turn has its order", async () => {
  const fighters: Fighter[] = [
    ["SHELLIP", 50],
    ["EBBIN", 50],
    ["SHELLIP", 50],
  ];
  const battle = await fight({ mine: fighters, foes: fighters.slice(0, 2) });
  await battle.turn(use("BEAK_BLAST", foe(0)), switchTo(mine(2)), use("PROTECT"), use("TACKLE", mine(0)));
  const steps = ["SwitchSummon", "MoveHeader", "Move", "WeatherEffect", "Berry", "CheckStatusEffect", "TurnEnd"];
  const seen = battle.phases.filter((name) => steps.includes(name.replace("Phase", "")));
  expect(seen).toEqual(steps.flatMap((step) => Array.from({ length: step === "Move" ? 3 : 1 }, () => `${step}Phase`)));
});

test.each([
  ["the faster one", 90, 10, "NONE", 0],
  ["the faster one", 10, 90, "NONE", 1],
  ["the second of equals", 50, 50, "NONE", 1],
  ["whoever always gets away", 90, 10, "RUN_AWAY", null],
] as const)("%s of two leads the flight (%i and %i)", async (_leader, first, second, ability, failed) => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50, { stats: { SPD: first } }],
      ["SHELLIP", 50, { stats: { SPD: second }, ability }],
    ],
    foes: [["SHELLIP", 50, { stats: { SPD: 9999 } }]],
  });
  for (const critter of battle.scene.party) {
    vi.spyOn(critter, "randSeedInt").mockReturnValue(99);
  }
  await battle.turn(run());
  expect(battle.scene.party.findIndex(({ turnData }) => turnData.failedRunAway)).toBe(failed ?? -1);
  expect(battle.left).toEqual(failed === null ? ["NewBattlePhase"] : []);
});
