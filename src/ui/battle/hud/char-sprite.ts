import { globalScene } from "../../../core/global-scene";
import Phaser from "phaser";

/** The portrait of whoever speaks. Its picture is still to come. */
export class CharSprite extends Phaser.GameObjects.Container {
  shown = false;

  constructor() {
    super(globalScene, 392, -42);
  }

  setup(): void {
    this.setVisible(false);
  }

  showCharacter(_key: string, _variant: string): Promise<void> {
    return Promise.resolve();
  }

  setVariant(_variant: string): Promise<void> {
    return Promise.resolve();
  }

  hide(): Promise<void> {
    return Promise.resolve();
  }
}
