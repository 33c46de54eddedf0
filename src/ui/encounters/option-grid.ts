import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { addBBCodeTextObject } from "../text/text";

// An encounter's options stand in two columns, with the party button to their upper right.

const LABEL_WIDTH = 90;
const PAUSE_MS = 2000;
const MS_PER_UNIT = 2000 / 15;

export function getOptionPlace(count: number, index: number): [x: number, y: number] {
  return [(index % 2) * 100, count <= 2 ? 8 : index < 2 ? 0 : 16];
}

/** By the number of options: where each direction leads from each place. The last place is the party button. */
const NEIGHBOURS: Record<number, Partial<Record<Button, number[]>>> = {
  2: { [Button.UP]: [2, 2, 2], [Button.DOWN]: [0, 1, 1], [Button.LEFT]: [0, 0, 1], [Button.RIGHT]: [1, 2, 2] },
  3: {
    [Button.UP]: [3, 3, 0, 3],
    [Button.DOWN]: [2, 2, 2, 1],
    [Button.LEFT]: [0, 0, 2, 1],
    [Button.RIGHT]: [1, 3, 2, 3],
  },
  4: {
    [Button.UP]: [4, 4, 0, 1, 4],
    [Button.DOWN]: [2, 3, 2, 3, 1],
    [Button.LEFT]: [0, 0, 2, 2, 1],
    [Button.RIGHT]: [1, 4, 3, 3, 4],
  },
};

export function getNeighbour(count: number, cursor: number, button: Button): number {
  return NEIGHBOURS[count]?.[button]?.[cursor] ?? cursor;
}

/** One that is too wide for its column moves through it, again and again. */
export function addOptionLabel(x: number, y: number, content: string): Phaser.GameObjects.Text {
  const label = addBBCodeTextObject(x, y, content, TextStyle.WINDOW, { fontSize: "80px", lineSpacing: -8 });
  const hidden = label.displayWidth - LABEL_WIDTH;
  if (hidden <= 0) {
    return label;
  }
  const view = { left: 0 };
  const moveTo = (left: number): void => {
    label.setCrop(left / label.scaleX, 0, LABEL_WIDTH / label.scaleX, label.height).setX(x - left);
  };
  moveTo(0);
  const scroll = globalScene.tweens.add({
    targets: view,
    left: { from: 0, to: hidden },
    delay: fixedInt(PAUSE_MS),
    duration: fixedInt(hidden * MS_PER_UNIT),
    hold: fixedInt(PAUSE_MS),
    loop: -1,
    onLoop: () => moveTo(0),
    onUpdate: () => moveTo(view.left),
  });
  return label.once("destroy", () => scroll.remove());
}
