import { globalScene } from "../../../core/global-scene";
import { tell } from "../../moments";
import { phases } from "../../phase";

/** Nobody of the player's may fight any more. */
export function endWipedOutWave(): void {
  if (!tell("wipedOut")) {
    globalScene.unshiftPhase(phases.create("GameOverPhase"));
  }
}
