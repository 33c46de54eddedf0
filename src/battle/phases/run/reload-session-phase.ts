import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/holders";
import { Phase, phases } from "../../phase";

const SHOWN_AT_LEAST_MS = 1500;

/** Another open game owns the save: this one reads it anew. */
export class ReloadSessionPhase extends Phase {
  readonly #systemText: string | null;

  constructor(systemText: string | null = null) {
    super();
    this.#systemText = systemText;
  }

  override start(): void {
    void globalScene.ui.setMode(UiMode.SESSION_RELOAD);
    const { gameData } = globalScene;
    gameData.clearLocalData();
    const shown = new Promise<void>((resolve) => {
      globalScene.time.delayedCall(fixedInt(SHOWN_AT_LEAST_MS), () => resolve());
    });
    const loaded = this.#systemText ? gameData.initSystem(this.#systemText) : gameData.loadSystem();
    void Promise.all([shown, loaded]).then(() => {
      if (globalScene.currentBattle) {
        // The queue that would have led on from this wave is gone.
        globalScene.reset(true);
      } else {
        this.end();
      }
    });
  }
}
phases.register("ReloadSessionPhase", ReloadSessionPhase);

declare module "../../phase" {
  interface PhaseClasses {
    ReloadSessionPhase: typeof ReloadSessionPhase;
  }
}
