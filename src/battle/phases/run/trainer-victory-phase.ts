import { phases } from "../../phase";
import { BattlePhase } from "../bases/battle-phase";

/** A trainer is beaten and pays. Nobody meets one yet. */
export class TrainerVictoryPhase extends BattlePhase {
  override start(): void {
    this.end();
  }
}
phases.register("TrainerVictoryPhase", TrainerVictoryPhase);

declare module "../../phase" {
  interface PhaseClasses {
    TrainerVictoryPhase: typeof TrainerVictoryPhase;
  }
}
