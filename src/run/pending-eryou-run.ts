import type { CritterType } from "../core/enums/creature";

/** An Eryou run that begins as soon as the present one is put away. */
export interface EryouRun {
  kind: "dungeon" | "abyss";
  level: number;
  dungeonType?: string;
  attribute?: CritterType;
}

let pending: EryouRun | null = null;

export function setPendingEryouRun(run: EryouRun | null): void {
  pending = run;
}

export function takePendingEryouRun(): EryouRun | null {
  const run = pending;
  pending = null;
  return run;
}
