import { Button } from "../../core/enums/button";
import { globalScene } from "../../core/global-scene";
import { AwaitableUiHandler } from "../awaitable-ui-handler";
import type { UI } from "../ui";

/**
 * Lies over all screens, and is there for the pointer only while they must not be tapped: during a fade, and for the other
 * half of a double tap, which it drops, and while a text waits, which the tap answers.
 */
export function createPointerShield(ui: UI): Phaser.GameObjects.Zone {
  const { width, height } = globalScene.scaledCanvas;
  const isWaiting = (): boolean => {
    const handler = ui.builtHandlers.get(ui.mode);
    return handler instanceof AwaitableUiHandler && handler.isWaitingForAction;
  };
  const isEcho = (): boolean => globalScene.input.activePointer.isDown && ui.gate.isEcho;
  return globalScene.add
    .zone(0, 0, width, height)
    .setName("pointer-shield")
    .setOrigin(0)
    .setInteractive({ hitArea: {}, hitAreaCallback: () => ui.overlayActive || isWaiting() || isEcho() })
    .on("pointerdown", () => (isWaiting() ? ui.processInput(Button.ACTION) : ui.gate.dropTap()));
}
