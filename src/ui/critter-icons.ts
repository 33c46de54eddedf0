import type Phaser from "phaser";
import { fixedInt } from "../core/fixed-int";
import { globalScene } from "../core/global-scene";

/** How high an icon bobs, in units of the layout. */
export enum CritterIconAnimMode {
  NONE = 0,
  PASSIVE = 1,
  ACTIVE = 2,
}

type Icon = Phaser.GameObjects.Components.Transform;

/** Lets the icons of a list bob in step with each other. */
export class CritterIconAnimHandler {
  readonly #icons = new Map<Icon, CritterIconAnimMode>();
  /** The icons are at the top. */
  #toggled = false;
  #bob?: Phaser.Tweens.Tween;

  setup(): void {
    this.#bob = globalScene.tweens.addCounter({
      duration: fixedInt(200),
      yoyo: true,
      repeat: -1,
      onYoyo: () => this.#toggle(true),
      onRepeat: () => this.#toggle(false),
    });
  }

  #toggle(toggled: boolean): void {
    this.#toggled = toggled;
    for (const [icon, lift] of this.#icons) {
      icon.y += toggled ? -lift : lift;
    }
  }

  addOrUpdate(icons: Icon | Icon[], mode: CritterIconAnimMode): void {
    for (const icon of [icons].flat()) {
      if (this.#toggled) {
        icon.y -= mode - (this.#icons.get(icon) ?? CritterIconAnimMode.NONE);
      }
      this.#icons.set(icon, mode);
    }
  }

  /** Leaves the icons at rest height. */
  remove(icons: Icon | Icon[]): void {
    for (const icon of [icons].flat()) {
      if (this.#toggled) {
        icon.y += this.#icons.get(icon) ?? CritterIconAnimMode.NONE;
      }
      this.#icons.delete(icon);
    }
  }

  removeAll(): void {
    this.remove([...this.#icons.keys()]);
  }

  destroy(): void {
    this.#bob?.remove();
  }
}
