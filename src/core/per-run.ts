import type { Run } from "../run/run";
import { globalScene } from "./global-scene";

/** What a system keeps for the length of a run, under a name of its own: made at the first use, and gone with the run. */
export function perRun<T extends object>(name: string, begin: () => T): () => T {
  let kept: T | undefined;
  let run: Run | undefined;
  return () => {
    // Rules ask thousands of times a turn; without a scene there is but one run.
    const present = globalScene?.run as Run | undefined;
    if (kept === undefined || run !== present) {
      run = present;
      kept = (present?.kept.get(name) as T | undefined) ?? begin();
      present?.kept.set(name, kept);
    }
    return kept;
  };
}
