import type Phaser from "phaser";
import type { BattleScene } from "../../src/battle/battle-scene";
import { getEnumValues } from "../../src/core/enumerations";
import { Button } from "../../src/core/enums/button";

const { UP, DOWN, LEFT, RIGHT, ACTION, CANCEL, MENU } = Button;

/** Every button, and those that lead somewhere more often. */
const BUTTONS = [
  ...getEnumValues(Button),
  ...[UP, DOWN, LEFT, RIGHT, CANCEL].flatMap((button) => [button, button, button]),
  ...Array<Button>(14).fill(ACTION),
  MENU,
];

/** Presses a button or taps on the screen by chance, whether the game waits for it or not. Answers what it did. */
export function pressAnything(scene: BattleScene, random: Phaser.Math.RandomDataGenerator): string {
  if (random.frac() < 0.15) {
    const [x, y] = [random.between(0, 319), random.between(0, 179)];
    tap(scene, x * 6, y * 6);
    return `tap ${x}, ${y}`;
  }
  const button = random.pick(BUTTONS);
  scene.game.events.emit("input_down", { controller_type: "keyboard", button });
  scene.game.events.emit("input_up", { controller_type: "keyboard", button });
  return Button[button];
}

type Shown = Phaser.GameObjects.Container;

/** The engine finds what lies under a pointer only where it draws. */
function tap(scene: BattleScene, x: number, y: number): void {
  const shown = (objects: Phaser.GameObjects.GameObject[]): Shown[] =>
    (objects as Shown[])
      .filter(({ visible, alpha }) => visible && alpha !== 0)
      .flatMap((object) => [object, ...shown(object.list ?? [])]);
  for (const object of shown(scene.children.list).toReversed()) {
    // What takes its size from a picture has none here.
    if (object.input?.enabled && object.input.hitArea) {
      const point = object.getWorldTransformMatrix().applyInverse(x, y);
      const local = [point.x + object.displayOriginX, point.y + object.displayOriginY] as const;
      if (object.input.hitAreaCallback(object.input.hitArea, ...local, object)) {
        const pointer = { id: 1, x, y, worldX: x, worldY: y, button: 0, wasTouch: true };
        for (const event of ["pointerdown", "pointerup"]) {
          object.emit(event, pointer, ...local, { stopPropagation() {} });
        }
        scene.input.emit("pointerup", pointer);
        return;
      }
    }
  }
}
