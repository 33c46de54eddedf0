import { BattleType } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { canFight } from "../../line-up";
import { tell } from "../../moments";

/** Nobody of the player's may fight any more. */
export function endWipedOutWave(): void {
  if (!isRunWon() && !tell("wipedOut")) {
    globalScene.unshiftPhase(phases.create("GameOverPhase"));
  }
}

/** Its last enemy is gone, or goes together with the last of the party: nobody has to go on. */
function isRunWon(): boolean {
  const { gameMode } = globalScene;
  const { battleType, waveIndex } = globalScene.currentBattle!;
  const isLastWave = !gameMode.isEndless && gameMode.isWaveFinal(waveIndex);
  return battleType === BattleType.CLEAR || (isLastWave && !globalScene.getEnemyParty().some(canFight));
}
