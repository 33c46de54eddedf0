import Phaser from "phaser";
import type { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { drawText } from "../../core/rendering/late-text-drawing";
import { getTextColor } from "../text/styles";
import { addTextObject } from "../text/text";

const drawn = new Set<string>();

/** The number on a cell. A grid has some eighty and only a dozen different ones, so equal ones share one picture. */
export class CellLabel extends Phaser.GameObjects.Image {
  text = "";

  constructor(x: number, y: number) {
    super(globalScene, x, y, "__DEFAULT");
    this.setOrigin(0).setScale(1 / 6);
  }

  write(text: string, style: TextStyle): void {
    const key = `cell-label ${text} ${style}`;
    if (!drawn.has(key)) {
      drawn.add(key);
      // Inside its dark outline it is light in every theme.
      const color = getTextColor(style);
      const written = addTextObject(0, 0, text, style, {
        color,
        fontSize: "48px",
        stroke: "#181420",
        strokeThickness: 12,
      });
      const picture = drawText(written.setShadow());
      const canvas = Object.assign(document.createElement("canvas"), { width: picture.width, height: picture.height });
      canvas.getContext("2d")!.drawImage(picture, 0, 0);
      globalScene.textures.addCanvas(key, canvas);
      written.destroy();
    }
    this.text = text;
    this.setTexture(key);
  }
}
