import type { CritterType } from "../core/enums/creature";
import type { EryouDungeonKind } from "../core/enums/eryou";

/** A dungeon or floor that is asked for. */
export interface EryouRun {
  kind: "dungeon" | "abyss";
  level: number;
  dungeonType?: EryouDungeonKind;
  attribute?: CritterType;
}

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
