import { globalScene } from "../../core/global-scene";

export type WaveOutcome = "won" | "lost" | "fled";

/** A wave ends in one way, and once: whoever comes later is told no. */
export function settleWave(outcome: WaveOutcome): boolean {
  const battle = globalScene.currentBattle!;
  const isFirst = !battle.outcome;
  battle.outcome ??= outcome;
  return isFirst;
}

export const isWaveSettled = (): boolean => !!globalScene.currentBattle?.outcome;
