import Phaser from "phaser";
import { randInt, randSeedInt, shiftCharCodes } from "../../core/random";
import type { BattleScene } from "../battle-scene";

export function setSeed(scene: BattleScene, seed: string): void {
  scene.seed = seed;
  scene.waveCycleOffset = scene.getGeneratedWaveCycleOffset();
  scene.offsetGym = !!scene.gameMode?.daoguan && scene.getGeneratedOffsetGym();
}

export function getGeneratedOffsetGym(scene: BattleScene): boolean {
  return drawFromRunSeed(scene, 2) === 0;
}

export function getGeneratedWaveCycleOffset(scene: BattleScene): number {
  return drawFromRunSeed(scene, 8) * 5;
}

function drawFromRunSeed(scene: BattleScene, range: number): number {
  let drawn = 0;
  scene.executeWithSeedOffset(() => (drawn = randSeedInt(range)), 0);
  return drawn;
}

export function resetSeed(scene: BattleScene, waveIndex: number | undefined): void {
  const wave = waveIndex ?? scene.currentBattle?.waveIndex ?? 0;
  if (scene.gameMode.isDaily) {
    scene.seed = freshDailySeed(wave);
  }
  scene.waveSeed = shiftCharCodes(scene.seed, wave);
  Phaser.Math.RND.sow([scene.waveSeed]);
  console.log("Wave Seed:", scene.waveSeed, wave);
  scene.rngCounter = 0;
}

/** Never the same twice: every wave of a daily run, and every reload of it, draws anew. */
function freshDailySeed(wave: number): string {
  const now = new Date();
  const two = (value: number): string => String(value).padStart(2, "0");
  const date = `${now.getFullYear()}${two(now.getMonth() + 1)}${two(now.getDate())}`;
  const time = `${two(now.getHours())}${two(now.getMinutes())}${two(now.getSeconds())}${String(now.getMilliseconds()).padStart(3, "0")}`;
  const digits = Array.from({ length: 16 }, () => randInt(36).toString(36)).join("");
  return btoa(encodeURIComponent(`${date}-${time}-${digits}-wave-${wave}-${Math.random()}`));
}

export function executeWithSeedOffset(
  scene: BattleScene,
  callback: () => void,
  offset: number,
  seedOverride: string | undefined,
): void {
  if (!callback) {
    return;
  }
  withOwnSequence(scene, () => {
    Phaser.Math.RND.sow([shiftCharCodes(seedOverride || scene.seed, offset)]);
    scene.rngCounter = 0;
    scene.rngOffset = offset;
    scene.rngSeedOverride = seedOverride ?? "";
    callback();
  });
}

/** Whatever `action` sows and draws, the shared sequence goes on afterwards as if nothing had been, even after an error. */
function withOwnSequence(scene: BattleScene, action: () => void): void {
  const state = Phaser.Math.RND.state();
  const { rngCounter, rngOffset, rngSeedOverride } = scene;
  try {
    action();
  } finally {
    Phaser.Math.RND.state(state);
    Object.assign(scene, { rngCounter, rngOffset, rngSeedOverride });
  }
}

export function randBattleSeedInt(scene: BattleScene, range: number, min: number): number {
  return scene.currentBattle?.randSeedInt(range, min) ?? min;
}
