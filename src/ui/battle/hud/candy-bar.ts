import type { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import Phaser from "phaser";

/** Tells of candies that a line has earned. Its picture is still to come. */
export class CandyBar extends Phaser.GameObjects.Container {
  constructor() {
    super(globalScene, 320, 0);
  }

  setup(): void {
    this.setVisible(false);
  }

  showStarterSpeciesCandy(_species: SpeciesId, _gain: number): Promise<void> {
    return Promise.resolve();
  }

  hide(): Promise<void> {
    return Promise.resolve();
  }

  resetAutoHideTimer(): void {}
}
