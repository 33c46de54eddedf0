import type { BattleScene } from "../battle-scene";
import { ask, tell } from "../moments";

export function getWaveMoneyAmount(scene: BattleScene, multiplier: number): number {
  const wave = scene.currentBattle!.waveIndex;
  const decade = Math.ceil(wave / 10) - 1;
  const amount = ((decade + 1 + 0.75 + (((wave - 1) % 10) + 1) / 10) * 100) ** (1 + 0.005 * decade) * multiplier;
  return Math.floor(amount / 10) * 10;
}

export function setMoney(scene: BattleScene, amount: number): void {
  const before = scene.money;
  scene.run.money = amount;
  const { gameStats } = scene.gameData;
  gameStats.highestMoney = Math.max(gameStats.highestMoney, amount);
  tell("moneyChanged", { before });
}

/** Answers what the player gets, which may be more. */
export function addMoney(scene: BattleScene, amount: number): number {
  const gain = amount > 0 ? ask("moneyGain", {}, amount) : amount;
  scene.money = Math.min(scene.money + gain, Number.MAX_SAFE_INTEGER);
  scene.updateMoneyText();
  scene.animateMoneyChanged(true);
  scene.validateAchvs("MoneyAchv");
  return gain;
}
