import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { loadTalents } from "../../talents/initialize";
import type { PtStartExit } from "../screens/pt-soudache-start-ui-handler";

/** Every PT run begins here: with its options, and as many visits to the shop as the player likes. */
export class PtSoudacheStartPhase extends Phase {
  override start(): void {
    globalScene.playBgm("menu");
    // The mode's own texts come with those of the talents.
    void loadTalents().then(() =>
      globalScene.ui.setMode(UiMode.PT_SOUDACHE_START, { leave: (exit) => this.#leave(exit) }),
    );
  }

  #leave(exit: PtStartExit): void {
    const scene = globalScene;
    const { ptStart } = scene.run;
    if (exit === "shop") {
      scene.unshiftPhase(phases.create("PtSoudacheShopPhase"));
      scene.unshiftPhase(phases.create("PtSoudacheStartPhase"));
    } else if (exit === "start") {
      ptStart.ptSoudachePreStartConfigured = true;
      scene.ptSoudacheNoRetreatMode = ptStart.ptSoudachePendingNoRetreatMode;
      scene.gameMode.hasDynamicBalance = ptStart.ptSoudachePendingTalentMode;
      scene.unshiftPhase(phases.create("SelectStarterPhase"));
    } else {
      // This drops the options and the purchases too.
      scene.reset();
      scene.clearPhaseQueue();
      scene.pushPhase(phases.create("TitlePhase"));
    }
    this.end();
  }
}
phases.register("PtSoudacheStartPhase", PtSoudacheStartPhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    PtSoudacheStartPhase: typeof PtSoudacheStartPhase;
  }
}
