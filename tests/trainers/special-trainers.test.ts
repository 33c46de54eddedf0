import { afterEach, beforeAll, expect, test, vi } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { BattlerIndex } from "../../src/core/enums/battle";
import { ArenaTagSide, ArenaTagType } from "../../src/core/enums/arena-tag-type";
import { Command } from "../../src/core/enums/command";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { WeatherType } from "../../src/core/enums/world";
import { applySpecialTrainerAI } from "../../src/trainers/ai/special-trainers";
import { Trainer } from "../../src/trainers/trainer";
import { BattleType } from "../../src/core/enums/battle";
import { TrainerVariant } from "../../src/core/enums/trainer";
import { fight, type Fighter, mine, wait } from "../headless/fight";
import { openRoad } from "./stage";

beforeAll(openRoad);

let scene: BattleScene;

afterEach(() => {
  scene.taviAI = undefined;
  scene.dorrinAI = undefined;
});

async function stage(foes: Fighter[], { double = false, mine = "HEDLIN" as Fighter[0] } = {}): Promise<void> {
  const opponents: Fighter[] = [
    [mine, 50],
    [mine, 50],
  ];
  ({ scene } = await fight({ mine: opponents.slice(0, double ? 2 : 1), foes, double }));
}

function ask(type: "TAVI" | "DORRIN" | "HARROW", place = 0): number {
  const trainer = { name: "", config: { trainerType: TrainerType[type] } } as Trainer;
  return applySpecialTrainerAI(scene.getEnemyField()[place]!, trainer);
}

const layVeil = (): boolean =>
  scene.arena.addTag(ArenaTagType.AURORA_VEIL, 5, { sourceId: 0, side: ArenaTagSide.ENEMY });

const VEXMOOR: Fighter = ["VEXMOOR", 50, { moves: ["SLUDGE_BOMB"] }];

test("behind its veil Vexmoor stays for a turn, leaves, and comes back when the veil is gone", async () => {
  await stage([VEXMOOR, ["SHELLIP", 50], ["SHELLIP", 50]], { double: true, mine: "SHELLIP" });
  layVeil();
  expect(ask("TAVI")).toBe(-1);
  scene.getEnemyField()[0]!.battleSummonData!.turnCount = 2;
  expect(ask("TAVI", 1)).toBe(-1);
  expect(ask("TAVI")).toBe(2);
  expect(ask("HARROW")).toBe(-1);

  const party = scene.getEnemyParty();
  [party[0], party[2]] = [party[2]!, party[0]!];
  expect(ask("TAVI")).toBe(-1);
  scene.arena.removeTagOnSide(ArenaTagType.AURORA_VEIL, ArenaTagSide.ENEMY);
  scene.currentBattle!.turn++;
  expect(ask("TAVI")).toBe(2);
  expect(ask("TAVI")).toBe(-1);
});

test("Vexmoor leaves with a parting shot unless it would be knocked out first", async () => {
  await stage([
    ["VEXMOOR", 50, { moves: ["PARTING_SHOT"] }],
    ["SHELLIP", 50],
  ]);
  layVeil();
  const vexmoor = scene.getEnemyField()[0]!;
  vexmoor.battleSummonData!.turnCount = 2;
  expect(ask("TAVI")).toBe(-1);
  vexmoor.hp = 1;
  expect(ask("TAVI")).toBe(1);
});

test("Vexmoor comes for whom it can hurt, but into one place only", async () => {
  await stage([["SHELLIP", 50], ["SHELLIP", 50], VEXMOOR], { double: true });
  expect(ask("TAVI")).toBe(2);
  scene.currentBattle!.turnCommands[BattlerIndex.ENEMY] = { command: Command.CRITTER, cursor: 2 };
  expect(ask("TAVI", 1)).toBe(-1);
});

test("Dorrin sends for snow, and then for those who like it", async () => {
  await stage([
    ["PRUNK", 50],
    ["SHELLIP", 50],
    ["FLORALANCHE", 50, { ability: "SNOW_WARNING" }],
  ]);
  scene.arena.trySetWeather(WeatherType.HEAVY_RAIN, false);
  expect(ask("DORRIN")).toBe(-1);
  scene.arena.trySetWeather(WeatherType.NONE, false);
  expect(ask("DORRIN")).toBe(2);

  const party = scene.getEnemyParty();
  [party[0], party[2]] = [party[2]!, party[0]!];
  scene.arena.trySetWeather(WeatherType.SNOW, false);
  expect(ask("DORRIN")).toBe(2);
  expect(ask("DORRIN")).toBe(-1);
});

test("a boss that follows a script attacks at least every third turn", async () => {
  const foe: Fighter = ["SHELLIP", 50, { moves: ["GROWL", "TAIL_WHIP", "TACKLE"], stats: { SPD: 1 } }];
  const battle = await fight({
    mine: [["SHELLIP", 50, { hp: 9999, stats: { HP: 9999 } }]],
    foes: [foe, foe],
    double: false,
  });
  const trainer = new Trainer(TrainerType.DORRIN, TrainerVariant.DEFAULT);
  Object.assign(battle.battle, { battleType: BattleType.TRAINER, trainer });
  vi.spyOn(trainer, "getPartyMemberMatchupScores").mockReturnValue([[1, 99]]);
  let turns = "";
  for (let turn = 0; turn < 30; turn++) {
    await battle.turnAgainstWill(wait());
    turns += battle.damageTaken(mine(0)) > 0 ? "A" : battle.phases.includes("SwitchSummonPhase") ? "s" : "-";
  }
  expect(turns).not.toMatch(/[^A]{3}/);
});
