import { globalScene } from "../../core/global-scene";
import { tween } from "../../core/rendering/tween";
import type { UI } from "../ui";

export function fadeOut(ui: UI, duration: number): Promise<void> {
  const { overlay } = ui;
  if (ui.overlayActive) {
    overlay.setAlpha(1).setVisible(true);
    return Promise.resolve();
  }
  ui.overlayActive = true;
  // A fade-in that is still under way would uncover the screen again.
  globalScene.tweens.getTweensOf(overlay).forEach((fade) => fade.complete());
  overlay.setAlpha(0).setVisible(true);
  return tween({ targets: overlay, alpha: 1, duration, ease: "Sine.easeOut" });
}

/** Presses count again from its first moment. */
export function fadeIn(ui: UI, duration: number): Promise<void> {
  const { overlay } = ui;
  if (!ui.overlayActive) {
    overlay.setAlpha(0).setVisible(false);
    return Promise.resolve();
  }
  ui.overlayActive = false;
  return new Promise((resolve) => {
    globalScene.tweens.add({
      targets: overlay,
      alpha: 0,
      duration,
      ease: "Sine.easeIn",
      onComplete: () => {
        // Another fade may have begun to cover the screen meanwhile.
        overlay.setVisible(ui.overlayActive);
        resolve();
      },
    });
  });
}
