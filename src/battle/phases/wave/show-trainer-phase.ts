import { globalScene } from "../../../core/global-scene";
import { phases } from "../../phase";
import { trainerBackKey } from "../../scene/sprites";
import { tween } from "../animations/tween";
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

declare module "../../phase" {
  interface PhaseClasses {
    ShowTrainerPhase: typeof ShowTrainerPhase;
  }
}
