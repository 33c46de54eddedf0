import { beforeAll, expect, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { BattleType } from "../../src/core/enums/battle";
import { GameModes } from "../../src/core/enums/run";
import { BiomeId } from "../../src/core/enums/world";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { getGameMode } from "../../src/run/game-mode/modes";
import { openRoad } from "./stage";

let scene: BattleScene;

beforeAll(async () => {
  scene = await openRoad();
});

test("somebody wants to battle now and then, wherever the road leads", () => {
  scene.gameMode = getGameMode(GameModes.CLASSIC);
  const met = new Set<string>();
  let [battles, pairs, tooFew, waves] = [0, 0, 0, 0];
  for (const biome of [BiomeId.PLAINS, BiomeId.METROPOLIS, BiomeId.SEA, BiomeId.MOUNTAIN, BiomeId.DOJO]) {
    for (const seed of ["a", "b", "c", "d", "e", "f"]) {
      scene.setSeed(seed);
      scene.newArena(biome);
      for (let wave = 71; wave <= 90; wave++) {
        waves++;
        const { battleType, trainer, double, enemyLevels } = scene.newBattle(wave);
        if (battleType === BattleType.TRAINER) {
          battles++;
          pairs += Number(double);
          met.add(TrainerType[trainer!.config.trainerType]);
          tooFew += Number(enemyLevels!.length < (double ? 2 : 1));
        }
      }
    }
  }
  expect(battles / waves).toBeLessThan(0.3);
  expect(pairs).toBeGreaterThan(0);
  expect(tooFew).toBe(0);
  expect(met.size).toBeGreaterThan(10);
});
