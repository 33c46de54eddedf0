import { globalScene } from "../../core/global-scene";
import { beforeTimeout } from "../../core/platform/timeout";
import { playProgram } from "../../core/play-program";

/** As long as the program may take on a slow line. */
const PATIENCE_MS = 60_000;

/**
 * For a press at the title that came before the program it needs. Further ones are dropped meanwhile. Answers whether the
 * player still stands where he was: the page may have begun anew. Rejects when the program does not come.
 */
export async function waitForPlayProgram(): Promise<boolean> {
  const { ui, currentPhase } = globalScene;
  const isStillThere = (): boolean => globalScene.ui === ui && globalScene.currentPhase === currentPhase;
  ui.overlayActive = true;
  ui.savingIcon.show();
  try {
    if (
      !(await beforeTimeout(
        playProgram().then(() => true),
        PATIENCE_MS,
      ))
    ) {
      throw new Error("No answer");
    }
  } finally {
    if (isStillThere()) {
      ui.overlayActive = false;
      ui.savingIcon.hide();
    }
  }
  return isStillThere();
}
