import { globalScene } from "../core/global-scene";
import { phases } from "../battle/phase";

/** Another open game owns the save now: what this one has in memory is worth nothing, and the save is read anew. */
export function reloadWhenOutOfDate(answer: string): void {
  if (answer.startsWith("session out of date")) {
    globalScene.clearPhaseQueue();
    globalScene.unshiftPhase(phases.create("ReloadSessionPhase"));
  }
}
