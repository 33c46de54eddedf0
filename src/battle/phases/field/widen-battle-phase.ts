import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getReserves } from "../../line-up";
import { BattlePhase } from "../bases/battle-phase";

/** Pixels by which the foe rises: the panels of two fighters would cover its claws. */
const RISE = 14;

/**
 * Makes a single battle a double one, and sends the player's second creature in. It belongs between two turns: from
 * here on the second of the party counts as fighting, so that it can be hit and cannot replace one who falls.
 */
export class WidenBattlePhase extends BattlePhase {
  override start(): void {
    const battle = globalScene.currentBattle!;
    if (battle.double) {
      // The mode, or the other boss of a pair, has seen to it.
      this.end();
      return;
    }
    battle.double = true;
    const [lead] = globalScene.getPlayerField();
    if (getReserves(lead!).length > 0) {
      globalScene.unshiftPhase(phases.create("ToggleDoublePositionPhase", true), phases.create("SummonPhase", 1));
    }
    globalScene.tweens.add({
      targets: globalScene.getEnemyField(),
      y: `-=${RISE}`,
      duration: 500,
      ease: "Sine.easeInOut",
    });
    this.end();
  }
}
phases.register("WidenBattlePhase", WidenBattlePhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    WidenBattlePhase: typeof WidenBattlePhase;
  }
}
