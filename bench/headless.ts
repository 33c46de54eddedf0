import Phaser from "phaser";
import { playRun } from "../tests/headless/play-run";

export interface HeadlessFigures {
  /** The bare engine: steps that each end one delayed call and start the next, as the plainest phase would. */
  barePhases: number;
  phases?: number;
  turns?: number;
}

/** Measures play without a screen, each figure a second. Needs the stand-in for a browser. */
export async function measureHeadless(): Promise<HeadlessFigures> {
  const figures: HeadlessFigures = { barePhases: await measureBarePhases() };
  try {
    const options = { mode: "classic", sturdy: true, reload: false };
    await playRun({ ...options, seed: "warm up" });
    const from = performance.now();
    const { phases, turns } = await playRun({ ...options, seed: "bench" });
    const seconds = (performance.now() - from) / 1000;
    return { ...figures, phases: phases / seconds, turns: turns / seconds };
  } catch (error) {
    console.error("No run could be played:", error);
    return figures;
  }
}

async function measureBarePhases(): Promise<number> {
  const scene = new Phaser.Scene("bare");
  const game = new Phaser.Game({
    type: Phaser.HEADLESS,
    banner: false,
    audio: { noAudio: true },
    callbacks: { postBoot: ({ loop }) => loop.stop() },
    scene,
  });
  await new Promise<void>((resolve) => (game.isRunning ? resolve() : game.events.once("ready", resolve)));
  let now = 0;
  game.headlessStep(now, 16);
  scene.add.sprite(0, 0, "none");
  let phases = 0;
  const phase = (): void => {
    phases++;
    scene.time.delayedCall(300, phase);
  };
  phase();
  const from = performance.now();
  while (performance.now() - from < 1000) {
    game.headlessStep((now += 300), 300);
  }
  game.destroy(true);
  return phases;
}
