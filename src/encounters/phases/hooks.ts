import { globalScene } from "../../core/global-scene";
import { leaveEncounterWithoutBattle } from "../battle/flow";
import { getEncounter } from "../current";
import { returnSetAsideMembers } from "../tools/set-aside-members";

export const FAILED = Symbol("failed");

/** Runs a hook of the encounter, seeded until it first waits. A failure is logged and answered with `FAILED`. */
export async function runHook(hook: (() => unknown) | undefined, seedOffset?: number): Promise<unknown> {
  try {
    let result: unknown;
    const run = (): unknown => (result = hook?.());
    if (seedOffset === undefined) {
      run();
    } else {
      globalScene.executeWithSeedOffset(run, seedOffset);
    }
    return await result;
  } catch (error) {
    console.error("The encounter failed:", error);
    return FAILED;
  }
}

/** After a hook that failed. With nothing queued a turn without enemies would begin, and nothing could end the wave. */
export function leaveIfStranded(): void {
  if (globalScene.phaseQueue.length > 0 || globalScene.phaseQueuePrepend.length > 0) {
    return;
  }
  returnSetAsideMembers();
  Object.assign(getEncounter(), { continuousEncounter: false, doContinueEncounter: undefined, onTurnStart: undefined });
  leaveEncounterWithoutBattle(true);
}
