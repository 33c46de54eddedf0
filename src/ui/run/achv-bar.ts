import Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import type { Achv } from "../../save/achvs";
import type { Voucher } from "../../save/vouchers";

/** Tells of an unlocked achievement. There are none yet, so it never comes out. */
export class AchvBar extends Phaser.GameObjects.Container {
  constructor() {
    super(globalScene, 320, 0);
  }

  setup(): void {
    this.setVisible(false);
  }

  showAchv(_achv: Achv | Voucher): void {}
}
