import Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import type { Battle } from "../battle";

/** The sooner the wave is won, the more of its score counts; the party's size and bosses allow for more turns. */
export function addBattleScore(battle: Battle): void {
  const partySize = battle.enemyParty.length;
  let patience = partySize / 2 + 0.5;
  if (battle.double) {
    patience /= 1.5;
  }
  for (const enemy of battle.enemyParty) {
    if (enemy.isBoss()) {
      patience *= enemy.bossSegments / 1.5 / partySize;
    }
  }
  const allowed = 10 * patience;
  const speed = 1 - Math.min(battle.turn - 2, allowed) / allowed;
  const factor = Phaser.Math.Easing.Sine.In(speed);
  const gain = Math.ceil(battle.battleScore * factor);
  globalScene.score += gain;
  console.log(`Battle Score: ${gain} (${battle.turn - 1} Turns x${Math.floor(factor * 100) / 100})`);
  console.log(`Total Score: ${globalScene.score}`);
  globalScene.updateScoreText();
}
