import type { EryouRun } from "./eryou-run";

/** It begins as soon as the present run is put away. */
let pending: EryouRun | null = null;

export function setPendingEryouRun(run: EryouRun | null): void {
  pending = run;
}

export function takePendingEryouRun(): EryouRun | null {
  const run = pending;
  pending = null;
  return run;
}
