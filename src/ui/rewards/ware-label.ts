import Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { type Choice, offerToPointer } from "../battle/pointing";
import { addTextObject } from "../text/text";
import type { ModifierOption } from "./modifier-option";

const GAP = 3;

/** Name and price of the ware under the cursor, once more: a shelf's letters are too small for a phone. A tap on it buys. */
export class WareLabel extends Phaser.GameObjects.Container {
  readonly #plate = globalScene.add.rectangle(0, 0, 1, 1, 0x14101c).setOrigin(0);
  readonly #name = addTextObject(GAP, 0, "", TextStyle.PARTY, { fontSize: "56px" });
  readonly #price = addTextObject(0, 0, "", TextStyle.PARTY, { fontSize: "56px" });

  constructor(choice: Choice) {
    super(globalScene);
    this.add([this.#plate, this.#name, this.#price]).setVisible(false);
    offerToPointer(this.#plate.setInteractive({ useHandCursor: true }), choice);
  }

  /** `right`: how far it may reach. */
  show(ware: ModifierOption, right: number): void {
    // A mouse points at what lies under it.
    this.#plate.input!.enabled = globalScene.inputMethod === "touch";
    this.#name.setText(ware.option!.type.name);
    ware.writeCost(this.#price.setX(this.#name.displayWidth + 2 * GAP));
    const width = this.#price.x + this.#price.displayWidth + GAP;
    this.#plate.setScale(width, this.#name.displayHeight + 1);
    const left = Phaser.Math.Clamp(ware.x - width / 2, 0, right - width);
    this.setX(left).setVisible(true);
  }
}
