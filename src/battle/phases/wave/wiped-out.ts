import { BattleType } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tell } from "../../moments";

/** Nobody of the player's may fight any more. A run whose last enemy has fallen before is won all the same. */
export function endWipedOutWave(): void {
  if (globalScene.currentBattle!.battleType !== BattleType.CLEAR && !tell("wipedOut")) {
    globalScene.unshiftPhase(phases.create("GameOverPhase"));
  }
}
