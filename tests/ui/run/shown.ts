/*
 * Reads from a tree of display objects what a player could see: a hidden object is left out with
 * all it holds, and texts come in list order.
 */
import Phaser from "phaser";

/** All that can be seen in a container, however deep. */
export function visibleIn(object: Phaser.GameObjects.GameObject): Phaser.GameObjects.GameObject[] {
  if ((object as Partial<Phaser.GameObjects.Container>).visible === false) {
    return [];
  }
  return object instanceof Phaser.GameObjects.Container ? object.list.flatMap(visibleIn) : [object];
}

export const textsIn = (object: Phaser.GameObjects.GameObject): string[] =>
  visibleIn(object).flatMap((shown) =>
    shown instanceof Phaser.GameObjects.Text && shown.text ? [shown.text.replaceAll("\n", " ")] : [],
  );
