import { type AnySound, fadeSound } from "../../battle/scene/sounds";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";

const FADE_MS = 250;

/** Back to the road, with its items and its music. */
export async function leaveHatching(): Promise<void> {
  for (const fanfare of globalScene.sound.getAll<AnySound>("evolution_fanfare")) {
    fadeSound(globalScene, fanfare, 0, fixedInt(FADE_MS), () => fanfare.destroy());
  }
  await globalScene.ui.setModeForceTransition(UiMode.MESSAGE);
  globalScene.setModifiersVisible(true);
  globalScene.showEnemyModifierBar();
  globalScene.playBgm(globalScene.requestedBgm ?? undefined);
}
