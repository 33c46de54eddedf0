import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { fixedInt } from "../core/fixed-int";
import { Phase, phases } from "../core/phase";
import { wait } from "../core/rendering/tween";
import { isStillSignedIn } from "../save/account";

const SHOWN_AT_LEAST_MS = 1500;

/** Another open game owns the save: this one reads it anew. Where another player owns the page, it begins at the login. */
export class ReloadSessionPhase extends Phase {
  override start(): void {
    const { gameData, ui } = globalScene;
    void ui.setMode(UiMode.SESSION_RELOAD).then(() => ui.fadeIn(250));
    const isOwnPage = isStillSignedIn(globalScene.player);
    const loaded = isOwnPage && gameData.loadSystem();
    // The queue that would have led on from here is gone, be it to the next wave or to the title.
    void Promise.all([wait(fixedInt(SHOWN_AT_LEAST_MS)), loaded]).then(() =>
      globalScene.reset({ rebuildDisplay: true, newGameData: !isOwnPage }),
    );
  }
}
phases.register("ReloadSessionPhase", ReloadSessionPhase);

declare module "../core/phase" {
  interface PhaseClasses {
    ReloadSessionPhase: typeof ReloadSessionPhase;
  }
}
