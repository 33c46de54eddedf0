import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";

/** The player sets the rules of the run. The screen ends the phase. */
export class SelectChallengePhase extends Phase {
  override start(): void {
    globalScene.playBgm("menu");
    void globalScene.ui.setMode(UiMode.CHALLENGE_SELECT);
  }
}
phases.register("SelectChallengePhase", SelectChallengePhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    SelectChallengePhase: typeof SelectChallengePhase;
  }
}
