import { Button } from "../../core/enums/button";
import { globalScene } from "../../core/global-scene";
import { AwaitableUiHandler } from "../awaitable-ui-handler";
import type { UI } from "../ui";

/**
 * Lies over all screens, and is there for the pointer only while they must not be tapped: during a fade, which drops the
 * tap, and while a text waits, which the tap answers.
 */
export function createPointerShield(ui: UI): Phaser.GameObjects.Zone {
  const { width, height } = globalScene.scaledCanvas;
  const isUp = (): boolean => {
    const handler = ui.builtHandlers.get(ui.mode);
    return ui.overlayActive || (handler instanceof AwaitableUiHandler && handler.isWaitingForAction);
  };
  return globalScene.add
    .zone(0, 0, width, height)
    .setName("pointer-shield")
    .setOrigin(0)
    .setInteractive({ hitArea: {}, hitAreaCallback: isUp })
    .on("pointerdown", () => ui.processInput(Button.ACTION));
}
