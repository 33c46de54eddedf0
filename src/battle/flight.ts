import { globalScene } from "../core/global-scene";
import { phases } from "../core/phase";
import { getCritterNameWithAffix } from "../core/text/critter-names";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";
import { settleWave } from "../run/settlement/wave-outcome";
import { skipTurn } from "./phases/turn/queueing";
import { createMessage } from "./scene/phase-queue";

/** A wild creature leaves the battle for good, and the last one ends the wave. */
export function flee(fugitive: Critter): void {
  const isStanding = fugitive.hp > 0;
  const partner = fugitive.getAllies().find((ally) => ally.isActive(true));
  if (isStanding) {
    fugitive.leaveField({ clearEffects: false });
    const message = t("moveTriggers:fled", { critterName: getCritterNameWithAffix(fugitive) });
    // What the strike has done is told first.
    globalScene.prependToPhase(createMessage(message, { prompt: true, promptDelay: 500 }), "MoveEndPhase");
  }
  if (partner) {
    globalScene.redirectCritterMoves(fugitive, partner);
    return;
  }
  globalScene.clearEnemyHeldItemModifiers();
  if (!isStanding) {
    return;
  }
  if (globalScene.gameMode.settlesAtEnd) {
    // An Eryou wave counts as won: after its third there is no other.
    skipTurn();
    globalScene.unshiftPhase(phases.create("DefeatPhase", { battlerIndex: fugitive.getBattlerIndex() }));
  } else {
    endInFlight();
  }
}

/** The wave is over, and pays nothing. */
export function endInFlight(): void {
  if (!settleWave("fled")) {
    return;
  }
  skipTurn();
  globalScene.pushPhase(phases.create("BattleEndPhase", false));
  globalScene.pushPhase(phases.create("NewBattlePhase"));
}
