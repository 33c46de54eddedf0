import Phaser from "phaser";
import { BiomeId } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { randIntRange, randSeedInt } from "../../core/random";
import type { Arena } from "../../field/arena";
import type { GameMode } from "../game-mode";

const isGymWave = (waveIndex: number, offsetGym: boolean): boolean => waveIndex % 30 === (offsetGym ? 0 : 20);

/** A daily run begins the same for everybody, but whom it meets is left to the moment. */
const now = (): number => Math.floor(Date.now() / 1000);

export function isWaveTrainer(mode: GameMode, waveIndex: number, arena: Arena): boolean {
  const chance = arena.getTrainerChance();
  if (mode.isDaily) {
    const generator = new Phaser.Math.RandomDataGenerator([String(waveIndex + now())]);
    return chance !== 0 && generator.frac() < 5 / chance;
  }
  if (isGymWave(waveIndex, globalScene.offsetGym)) {
    return !mode.isWaveFinal(waveIndex);
  }
  if (waveIndex % 10 <= 1 || chance === 0 || hasTrainerNearby(mode, waveIndex, chance)) {
    return false;
  }
  return randSeedInt(chance) === 0;
}

/** Three waves to each side belong to no other trainer; the earlier ones are rolled again as they were. */
function hasTrainerNearby(mode: GameMode, waveIndex: number, chance: number): boolean {
  const base = Math.floor(waveIndex / 10) * 10;
  for (let wave = Math.max(waveIndex - 3, base + 2); wave <= Math.min(waveIndex + 3, base + 9); wave++) {
    if (wave === waveIndex) {
      continue;
    }
    if (isGymWave(wave, globalScene.offsetGym) || mode.isFixedBattle(wave)) {
      return true;
    }
    let wasTrainer = false;
    if (wave < waveIndex) {
      globalScene.executeWithSeedOffset(() => (wasTrainer = randSeedInt(chance) === 0), wave);
    }
    if (wasTrainer) {
      return true;
    }
  }
  return false;
}

export function isTrainerBoss(mode: GameMode, waveIndex: number, biome: BiomeId, offsetGym: boolean): boolean {
  if (biome === BiomeId.END) {
    return false;
  }
  if (mode.isDaily) {
    return waveIndex === 198 || waveIndex === 200 || waveIndex % 10 === randIntRange(2, 10);
  }
  return isGymWave(waveIndex, offsetGym);
}
