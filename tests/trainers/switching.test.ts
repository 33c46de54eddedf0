import { expect, test, vi } from "vitest";
import { BattlerIndex } from "../../src/core/enums/battle";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { Command } from "../../src/core/enums/command";
import { MoveId } from "../../src/core/enums/move-id";
import { TrainerSlot } from "../../src/core/enums/trainer";
import { TerrainType, WeatherType } from "../../src/core/enums/world";
import { phases } from "../../src/core/phase";
import type { EnemyCritter } from "../../src/field/enemy-critter";
import { allMoves } from "../../src/moves/all-moves";
import { calculateAccurateDamage } from "../../src/trainers/ai/estimates";
import {
  shouldSwitchForWeatherTerrain,
  shouldSwitchToClearWeatherTerrain,
} from "../../src/trainers/ai/switching-for-weather";
import type { Trainer } from "../../src/trainers/trainer";
import { type Fight, fight, type Fighter, type Traits } from "../headless/fight";

const one = (traits: Traits = {}): Fighter => ["SHELLIP", 50, traits];

test("an estimate is rounded only in the end", async () => {
  const stats = { ATK: 100, DEF: 100 };
  const { scene } = await fight({
    mine: [["SHELLIP", 52, { stats, types: ["FIRE"] }]],
    foes: [one({ stats, types: ["FIRE"] })],
  });
  const estimate = calculateAccurateDamage(scene.party[0]!, scene.getEnemyField()[0]!, allMoves[MoveId.BODY_SLAM]!);
  expect(estimate).toEqual({ min: 32, max: 38 });
});

/** Somebody who thinks the first reserve worth `best`. */
const trainerWith = (best: number, isBoss: boolean): Trainer =>
  ({
    config: { isBoss },
    getPartyMemberMatchupScores: () => [[1, best]],
    getSortedPartyMemberMatchupScores: (scores: unknown) => scores,
    getNextSummonIndex: () => 1,
    shouldLucara: () => false,
  }) as unknown as Trainer;

function decide({ battle }: Fight): Command | undefined {
  const phase = phases.create("EnemyCommandPhase", 0);
  vi.spyOn(phase, "end").mockReturnValue();
  phase.start();
  return battle.turnCommands[BattlerIndex.ENEMY]?.command;
}

type Prepare = (enemy: EnemyCritter, fight: Fight) => unknown;
test.each<[string, trainer: Trainer | null, switches: number, Command, Prepare?]>([
  ["a boss for twice the worth", trainerWith(4, true), 0, Command.CRITTER],
  ["a boss not as easily again", trainerWith(4, true), 1, Command.FIGHT],
  ["others not for twice the worth", trainerWith(4, false), 0, Command.FIGHT],
  ["others for three times the worth", trainerWith(6, false), 0, Command.CRITTER],
  ["nobody in the wild", null, 0, Command.FIGHT],
  [
    "nobody whose move goes on",
    trainerWith(9, true),
    0,
    Command.FIGHT,
    (enemy) => enemy.getMoveQueue().push({ move: MoveId.FLY, targets: [0] }),
  ],
  ["nobody who is trapped", trainerWith(9, true), 0, Command.FIGHT, (enemy) => enemy.addTag(BattlerTagType.TRAPPED)],
  [
    "nobody for whom the partner calls",
    trainerWith(9, true),
    0,
    Command.FIGHT,
    (_enemy, { battle }) => (battle.turnCommands[5] = { command: Command.CRITTER, cursor: 1 }),
  ],
])("who changes creatures: %s", async (_who, trainer, switches, command, prepare) => {
  const game = await fight({ mine: [one()], foes: [one(), one(), one()], double: prepare !== undefined });
  const { battle } = game;
  battle.trainer = trainer;
  battle.enemySwitchCounter = switches;
  const [enemy] = battle.enemyParty;
  vi.spyOn(enemy!, "getMatchupScore").mockReturnValue(2);
  prepare?.(enemy!, game);
  expect(decide(game)).toBe(command);
  expect(battle.enemySwitchCounter).toBe(command === Command.CRITTER ? switches + 1 : 0);
});

const { SUNNY, RAIN, SNOW, FOG } = WeatherType;
type Advice = typeof shouldSwitchForWeatherTerrain;
test.each<[string, Advice, WeatherType, TerrainType, now: Traits, reserve: Traits, isAdvised: boolean]>([
  [
    "rain against the sun",
    shouldSwitchToClearWeatherTerrain,
    SUNNY,
    0,
    { types: ["WATER"] },
    { ability: "DRIZZLE" },
    true,
  ],
  [
    "calm against the sun",
    shouldSwitchToClearWeatherTerrain,
    SUNNY,
    0,
    { types: ["WATER"] },
    { ability: "AIR_LOCK" },
    true,
  ],
  ["more sun", shouldSwitchToClearWeatherTerrain, SUNNY, 0, { types: ["WATER"] }, { ability: "DROUGHT" }, false],
  ["rain in a sun that does no harm", shouldSwitchToClearWeatherTerrain, SUNNY, 0, {}, { ability: "DRIZZLE" }, false],
  [
    "sun for ice in the snow",
    shouldSwitchToClearWeatherTerrain,
    SNOW,
    0,
    { types: ["ICE"] },
    { ability: "DROUGHT" },
    false,
  ],
  ["sun in the fog", shouldSwitchToClearWeatherTerrain, FOG, 0, {}, { ability: "DROUGHT" }, false],
  [
    "grass on a charged field",
    shouldSwitchToClearWeatherTerrain,
    0,
    TerrainType.ELECTRIC,
    { types: ["GROUND"] },
    { ability: "GRASSY_SURGE" },
    true,
  ],
  ["water in the rain", shouldSwitchForWeatherTerrain, RAIN, 0, {}, { types: ["WATER"] }, true],
  [
    "water in the rain for lightning",
    shouldSwitchForWeatherTerrain,
    RAIN,
    0,
    { types: ["ELECTRIC"] },
    { types: ["WATER"] },
    false,
  ],
  [
    "both in the rain for lightning",
    shouldSwitchForWeatherTerrain,
    RAIN,
    0,
    { types: ["ELECTRIC"] },
    { types: ["WATER", "ELECTRIC"] },
    true,
  ],
])("an advanced trainer thinks of %s", async (_what, advise, weather, terrain, now, reserve, isAdvised) => {
  const types: Traits = { types: ["NORMAL"] };
  const { scene, battle } = await fight({
    mine: [one()],
    foes: [one({ ...types, ...now }), one({ ...types, ...reserve })],
    double: false,
  });
  scene.arena.trySetWeather(weather, false);
  scene.arena.trySetTerrain(terrain, false);
  const [current, other] = battle.enemyParty;
  expect(advise(current!)).toBe(isAdvised ? 1 : -1);
  other!.trainerSlot = TrainerSlot.TRAINER_PARTNER;
  expect(advise(current!)).toBe(-1);
});
