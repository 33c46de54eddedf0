import type { Critter } from "../../../field/critter";
import { globalScene } from "../../../core/global-scene";
import Phaser from "phaser";

/** Tells what a benched member has gained. Its picture is still to come. */
export class PartyExpBar extends Phaser.GameObjects.Container {
  constructor() {
    super(globalScene, 320, 0);
  }

  setup(): void {
    this.setVisible(false);
  }

  showCritterExp(_critter: Critter, _exp: number, _onlyLevelUp: boolean, _newLevel: number): Promise<void> {
    return Promise.resolve();
  }

  hide(): Promise<void> {
    return Promise.resolve();
  }
}
