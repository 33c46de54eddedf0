import Phaser from "phaser";
import { CritterType } from "../../core/enums/creature";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { squeezeToFit } from "../text/fit";
import { addTextObject } from "../text/text";

const [WIDTH, HEIGHT] = [92, 14];

/** A move's name on the colour of its type, at half size, from its upper left corner. */
export class MovePlate extends Phaser.GameObjects.Container {
  readonly #plate = globalScene.add.nineslice(0, 0, "type_bgs", "unknown", WIDTH, HEIGHT, 2, 2, 2, 2).setOrigin(0);
  readonly label = addTextObject(WIDTH / 2, HEIGHT / 2, "-", TextStyle.PARTY).setOrigin(0.5);

  constructor(x: number, y: number) {
    super(globalScene, x, y);
    this.add([this.#plate, this.label]).setScale(0.5);
  }

  write(name: string, type = CritterType.UNKNOWN): this {
    this.#plate.setFrame(CritterType[type].toLowerCase());
    squeezeToFit(this.label.setText(name), WIDTH - 4);
    return this;
  }
}
