import { BattleType } from "../core/enums/battle";
import { globalScene } from "../core/global-scene";
import { getDynamicBalanceManager, type TrainerScaling } from "./waves";

/** What the trainer of the present wave has over others; nothing on all but the talent mode's last waves. */
export function getTrainerScaling(): TrainerScaling | undefined {
  const balance = getDynamicBalanceManager();
  const { gameMode, currentBattle: battle } = globalScene;
  if (!balance.isEnabled() || gameMode.isQorva || battle?.battleType !== BattleType.TRAINER) {
    return undefined;
  }
  return balance.isTrainerWave(battle.waveIndex) ? balance.calculateTrainerScaling(battle.waveIndex) : undefined;
}
