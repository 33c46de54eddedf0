import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tell } from "../../moments";

/** Nobody of the player's may fight any more. */
export function endWipedOutWave(): void {
  if (!tell("wipedOut")) {
    globalScene.unshiftPhase(phases.create("GameOverPhase"));
  }
}
