import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tell } from "../../moments";

/** Nobody of the player's may fight any more. */
export function endWipedOutWave(): void {
  if (!isRunWon() && !tell("wipedOut")) {
    globalScene.unshiftPhase(phases.create("GameOverPhase"));
  }
}

/** Its last enemy has fallen, be it together with the last of the party: nobody has to go on. */
function isRunWon(): boolean {
  const { gameMode, currentBattle } = globalScene;
  const isLastWave = !gameMode.isEndless && gameMode.isWaveFinal(currentBattle!.waveIndex);
  return isLastWave && globalScene.getEnemyParty().every((enemy) => enemy.isFainted());
}
