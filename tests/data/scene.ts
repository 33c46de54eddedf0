import Phaser from "phaser";
import type { BattleScene } from "../../src/battle/battle-scene";
import { initGlobalScene } from "../../src/core/global-scene";

/** As much of a scene as the tables ask for: the present wave, and the seeded generator. */
export function setScene(scene: object = {}, seed = "run"): void {
  Phaser.Math.RND = new Phaser.Math.RandomDataGenerator([seed]);
  const executeWithSeedOffset = (callback: () => void, offset: number): void => {
    const outer = Phaser.Math.RND.state();
    Phaser.Math.RND.sow([`${seed}${offset}`]);
    callback();
    Phaser.Math.RND.state(outer);
  };
  initGlobalScene({ currentBattle: null, gameMode: {}, executeWithSeedOffset, ...scene } as unknown as BattleScene);
}
