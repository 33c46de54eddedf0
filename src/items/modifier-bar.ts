import Phaser from "phaser";
import { globalScene } from "../core/global-scene";
import type { PersistentModifier } from "./modifier";

/** The icons of one side's items. They are still to be drawn. */
export class ModifierBar extends Phaser.GameObjects.Container {
  readonly isEnemy: boolean;

  constructor(isEnemy = false) {
    super(globalScene, 1 + (isEnemy ? 302 : 0), 2);
    this.isEnemy = isEnemy;
  }

  updateModifiers(_modifiers: PersistentModifier[], _hideHeldItems = false): void {}
}
