import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { BattlePhase } from "./battle-phase";

/** A step that concerns whoever is on the field. */
export class FieldPhase extends BattlePhase {
  /** Calls `action` for every active creature that has been sent out, the player's side first. */
  executeForAll(action: (critter: Critter) => void): void {
    for (const critter of globalScene.getField(true)) {
      if (critter.summonData) {
        action(critter);
      }
    }
  }
}
phases.register("FieldPhase", FieldPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    FieldPhase: typeof FieldPhase;
  }
}
