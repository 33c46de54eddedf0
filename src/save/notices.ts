import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { phases } from "../core/phase";

/** Tells the player what has gone wrong with the saves since the last time. */
export async function tellSaveNotices(): Promise<void> {
  const { ui, gameData } = globalScene;
  for (const notice of gameData.notices) {
    gameData.notices.delete(notice);
    await ui.setMode(UiMode.MESSAGE);
    await ui.fadeIn(250);
    await ui.showTextPromise(notice);
    ui.clearText();
  }
}

/** Play can't go on after a save has failed: says why, and begins again at the login with what is stored. */
export async function leaveAfterFailedSave(): Promise<void> {
  if (phases.is(globalScene.currentPhase, "ReloadSessionPhase")) {
    return;
  }
  if (globalScene.gameData.isOutOfDate && globalScene.overridePhase(phases.create("ReloadSessionPhase"))) {
    return;
  }
  await tellSaveNotices();
  globalScene.reset({ rebuildDisplay: true });
}
