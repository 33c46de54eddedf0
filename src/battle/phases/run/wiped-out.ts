import { globalScene } from "../../../core/global-scene";
import { systems } from "../../moments";
import { phases } from "../../phase";

/** Nobody of the player's may fight any more. */
export function endWipedOutWave(): void {
  if (!systems.ask("outlivesDefeat", {})) {
    globalScene.unshiftPhase(phases.create("GameOverPhase"));
  }
}
