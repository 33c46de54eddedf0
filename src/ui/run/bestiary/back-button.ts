import type Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { WindowVariant } from "../../../core/enums/ui";
import type { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { addZone, takesPointer } from "../../battle/pointing";
import { addTextObject } from "../../text/text";
import { addWindow } from "../../window";
import { say } from "./catches";

const WIDTH = 46;
const HEIGHT = 14;

/** At the upper edge of a screen. It leads back from each of these. */
export function addBackButton(x: number, ...modes: UiMode[]): Phaser.GameObjects.Container {
  const zone = addZone(0, -1, WIDTH, HEIGHT + 2);
  zone.on("pointerdown", (pointer?: Phaser.Input.Pointer) => {
    if (!pointer?.button && modes.some(takesPointer)) {
      globalScene.ui.processInput(Button.CANCEL);
    }
  });
  return globalScene.add.container(x, 1, [
    addWindow(0, 0, WIDTH, HEIGHT, { variant: WindowVariant.XTHIN }),
    addTextObject(WIDTH / 2, HEIGHT / 2, say("back"), TextStyle.WINDOW, { fontSize: "54px" }).setOrigin(0.5),
    zone,
  ]);
}
