import type Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { addTextObject } from "../text/text";

/** Who is speaking, in a box on the message's upper edge. */
export class NameBox {
  readonly #container: Phaser.GameObjects.Container;
  readonly #box: Phaser.GameObjects.NineSlice;
  readonly #text: Phaser.GameObjects.Text;

  constructor(parent: Phaser.GameObjects.Container) {
    this.#container = globalScene.add.container(0, -16).setVisible(false);
    this.#box = globalScene.add
      .nineslice(0, 0, "namebox", String(globalScene.windowType), 72, 16, 8, 8, 5, 5)
      .setOrigin(0);
    this.#text = addTextObject(8, 0, "", TextStyle.MESSAGE, { maxLines: 1 });
    this.#container.add([this.#box, this.#text]);
    parent.add(this.#container);
  }

  show(name: string): void {
    this.#container.setVisible(true);
    this.#text.setText(name);
    this.#box.width = this.#text.displayWidth + 16;
  }

  hide(): void {
    this.#container.setVisible(false);
  }
}
