import { globalScene } from "../../../core/global-scene";
import Phaser from "phaser";

/** Names an ability that acts. Its picture is still to come. */
export class AbilityBar extends Phaser.GameObjects.Container {
  constructor() {
    super(globalScene, -118, -116);
  }

  setup(): void {
    this.setVisible(false);
  }

  showAbility(_critterName: string, _abilityName: string, _passive = false, _player = true): Promise<void> {
    return Promise.resolve();
  }

  hide(): Promise<void> {
    return Promise.resolve();
  }

  isVisible(): boolean {
    return false;
  }
}
