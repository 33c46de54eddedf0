import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";

export type WaveOutcome = "won" | "lost" | "fled";

/** A wave ends in one way, and once: whoever comes later is told no. */
export function settleWave(outcome: WaveOutcome): boolean {
  const battle = globalScene.currentBattle!;
  const isFirst = !battle.outcome;
  battle.outcome ??= outcome;
  return isFirst;
}

export const isWaveSettled = (): boolean => !!globalScene.currentBattle?.outcome;

/** The wave has brought what it brings, and the next one has yet to save it. */
export const hasUnsavedGains = (): boolean =>
  isWaveSettled() || phases.is(globalScene.currentPhase, "SelectModifierPhase");
