import Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";

/** What is known of a creature that was just met or caught. Its picture is still to come. */
export class CritterInfoContainer extends Phaser.GameObjects.Container {
  constructor(x = 372, y = 66) {
    super(globalScene, x, y);
  }

  setup(): void {
    this.setVisible(false);
  }

  show(_critter: Critter, _showMoves = false, _speedMultiplier = 1): Promise<void> {
    return Promise.resolve();
  }

  hide(_speedMultiplier = 1): Promise<void> {
    return Promise.resolve();
  }

  makeRoomForConfirmUi(_speedMultiplier = 1, _fromCatch = false): Promise<void> {
    return Promise.resolve();
  }
}
