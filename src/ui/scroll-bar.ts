import Phaser from "phaser";
import { globalScene } from "../core/global-scene";

const CAP_HEIGHT = 2;
const IDLE = 0xaaaaaa;
const DRAGGED = 0xffffff;

interface Drag {
  pointerId: number;
  y: number;
  row: number;
}

/** Shows which part of a longer list is in sight; hidden while all of it is. */
export class ScrollBar extends Phaser.GameObjects.Container {
  readonly #barWidth: number;
  readonly #barHeight: number;
  #maxRows: number;
  #totalRows: number;
  #row = 0;
  #onDragTo?: (row: number) => void;
  #drag?: Drag;
  readonly #handle: Phaser.GameObjects.Rectangle;
  readonly #cap: Phaser.GameObjects.NineSlice;

  /** `maxRows` are in sight at once. */
  constructor(x: number, y: number, width: number, height: number, maxRows: number) {
    super(globalScene, x, y);
    this.#barWidth = Math.max(width, 4);
    this.#barHeight = height;
    this.#maxRows = maxRows;
    this.#totalRows = maxRows;
    const inside = this.#barWidth - 2;
    const trough = globalScene.add.nineslice(0, 0, "scroll_bar", undefined, this.#barWidth, height, 2, 2, 2, 2);
    this.#handle = globalScene.add.rectangle(1, 1, inside, 1, IDLE).setOrigin(0);
    this.#cap = globalScene.add
      .nineslice(1, 1, "scroll_bar_handle", undefined, inside, CAP_HEIGHT, 2, 0, 0, 0)
      .setOrigin(0);
    this.add([trough.setOrigin(0), this.#handle, this.#cap]);
    this.setTotalRows(maxRows);
  }

  get #track(): number {
    return this.#barHeight - 1 - CAP_HEIGHT;
  }

  setScrollCursor(row: number): void {
    this.#row = row;
    this.#handle.y = 1 + (this.#track / this.#totalRows) * row;
    this.#cap.y = this.#handle.y + this.#handle.height;
  }

  /** Where rows differ in height, as many are `inSight` as happen to fit. */
  setTotalRows(total: number, inSight = this.#maxRows): void {
    this.#totalRows = total;
    this.#maxRows = inSight;
    this.#handle.setSize(this.#barWidth - 2, (this.#track * this.#maxRows) / total);
    this.setScrollCursor(this.#row);
    this.setVisible(total > this.#maxRows);
  }

  /** The owner answers with `setScrollCursor`; the row it is asked for may lie outside the list. */
  setDraggable(onDragTo: (row: number) => void): this {
    if (!this.#onDragTo) {
      this.#listen();
    }
    this.#onDragTo = onDragTo;
    return this;
  }

  #listen(): void {
    const zone = globalScene.add
      .zone(-5, -3, Math.max(this.#barWidth + 10, 14), this.#barHeight + 6)
      .setOrigin(0)
      .setInteractive();
    this.add(zone);
    zone.on("pointerdown", (pointer: Phaser.Input.Pointer) => {
      if (this.visible && this.parentContainer?.visible !== false) {
        this.#drag = { pointerId: pointer.id, y: this.#localY(pointer), row: this.#row };
        this.#handle.setFillStyle(DRAGGED);
      }
    });
    const { input } = globalScene;
    const move = (pointer: Phaser.Input.Pointer): void => {
      const drag = this.#drag;
      if (drag?.pointerId === pointer.id) {
        const rows = ((this.#localY(pointer) - drag.y) * this.#totalRows) / Math.max(1, this.#track);
        this.#onDragTo!(Math.round(drag.row + rows));
      }
    };
    const release = (pointer: Phaser.Input.Pointer): void => {
      if (this.#drag?.pointerId === pointer.id) {
        this.#drag = undefined;
        this.#handle.setFillStyle(IDLE);
      }
    };
    input.on("pointermove", move).on("pointerup", release).on("pointerupoutside", release);
    this.once("destroy", () =>
      input.off("pointermove", move).off("pointerup", release).off("pointerupoutside", release),
    );
  }

  #localY({ worldX, worldY }: Phaser.Input.Pointer): number {
    return this.getWorldTransformMatrix().applyInverse(worldX, worldY).y;
  }
}
