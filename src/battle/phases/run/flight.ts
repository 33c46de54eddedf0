import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import { phases } from "../../phase";
import { discardPendingSpeedTurnPhases } from "../squad/speed-turn-phase";

/** The last wild enemy has fled, which pays nothing. An Eryou wave counts as won: after its third there is no other. */
export function endWaveByFlight(fugitive: Critter): void {
  const { fightsInSquads, settlesAtEnd } = globalScene.gameMode;
  if (fightsInSquads) {
    discardPendingSpeedTurnPhases();
  }
  if (settlesAtEnd) {
    globalScene.unshiftPhase(phases.create("VictoryPhase", fugitive.getBattlerIndex()));
  } else {
    globalScene.pushPhase(phases.create("BattleEndPhase", false));
    globalScene.pushPhase(phases.create("NewBattlePhase"));
  }
}
