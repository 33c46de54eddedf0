import { globalScene } from "../../../core/global-scene";
import Phaser from "phaser";

/** Lists what lies on the field. Its picture is still to come. */
export class ArenaFlyout extends Phaser.GameObjects.Container {
  constructor() {
    super(globalScene, 0, 0);
  }

  toggleFlyout(_visible: boolean): void {}
}
