import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tween } from "../../../core/rendering/tween";
import { trainerBackKey } from "../../scene/sprites";
import { BattlePhase } from "../bases/battle-phase";

/** The player steps back into view. */
export class ShowTrainerPhase extends BattlePhase {
  override start(): void {
    const { trainer } = globalScene;
    trainer.setTexture(trainerBackKey(globalScene)).setVisible(true);
    this.endAfter(tween({ targets: trainer, x: 106, duration: 1000 }));
  }
}
phases.register("ShowTrainerPhase", ShowTrainerPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    ShowTrainerPhase: typeof ShowTrainerPhase;
  }
}
