import type { Critter } from "../../../field/critter";
import { globalScene } from "../../../core/global-scene";
import Phaser from "phaser";

/** Shows how many of a party can still fight. Its picture is still to come. */
export class SnareballTray extends Phaser.GameObjects.Container {
  readonly player: boolean;

  constructor(player: boolean) {
    super(globalScene, player ? 320 : 0, -72);
    this.player = player;
  }

  setup(): void {
    this.setVisible(false);
  }

  showSnbTray(_party: Critter[]): Promise<void> {
    return Promise.resolve();
  }

  hide(): Promise<void> {
    return Promise.resolve();
  }
}
