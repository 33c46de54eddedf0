import type Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";

type Container = Phaser.GameObjects.Container;
type Pointer = Phaser.Input.Pointer;

type PointerListeners = Partial<Record<"down" | "move" | "up", (pointer: Pointer) => void>>;

/** Hears the pointer wherever it is, for as long as the owner exists. */
export function followPointer(owner: Container, { down, move, up }: PointerListeners): void {
  const { input } = globalScene;
  const listeners = { pointerdown: down, pointermove: move, pointerup: up, pointerupoutside: up };
  for (const [event, listener] of Object.entries(listeners)) {
    if (listener) {
      input.on(event, listener);
      owner.once("destroy", () => input.off(event, listener));
    }
  }
}

export function localPoint(container: Container, { worldX, worldY }: Pointer): Phaser.Types.Math.Vector2Like {
  return container.getWorldTransformMatrix().applyInverse(worldX, worldY);
}

/** Lets a finger or the mouse pull something up and down in whole rows. */
export class RowDrag {
  readonly #rowHeight: number;
  #held?: { pointerId: number; y: number };

  constructor(rowHeight: number) {
    this.#rowHeight = rowHeight;
  }

  start(pointer: Pointer, y: number): void {
    this.#held ??= { pointerId: pointer.id, y };
  }

  /** The rows by which it has been pulled down since this was last asked. */
  pull(pointer: Pointer, y: number): number {
    if (this.#held?.pointerId !== pointer.id) {
      return 0;
    }
    const rows = Math.trunc((y - this.#held.y) / this.#rowHeight);
    this.#held.y += rows * this.#rowHeight;
    return rows;
  }

  /** Without a pointer, whichever holds it. */
  end(pointer?: Pointer): void {
    if (!pointer || this.#held?.pointerId === pointer.id) {
      this.#held = undefined;
    }
  }
}
