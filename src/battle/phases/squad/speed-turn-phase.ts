import { BattlerIndex } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tell } from "../../moments";
import { nextTurn } from "../../round/speed";
import { getRemainingOrder } from "../../round/squad-round";
import { FieldPhase } from "../bases/field-phase";
import { queueTurnEnd } from "../turn/queueing";

const SLOWEST = 0.1;

/**
 * One step of a squad battle's round: lets the next by speed choose and act, or closes the round. It runs before the
 * last actor's move, and so knows nothing of what that will change.
 */
export class SpeedTurnPhase extends FieldPhase {
  getRemainingOrder(): BattlerIndex[] {
    return getRemainingOrder();
  }

  override start(): void {
    const order = this.getRemainingOrder();
    tell("orderChanged", { order });
    if (order[0] === undefined || !globalScene.getEnemyField().some((enemy) => enemy.isActive(true))) {
      this.#closeRound();
    } else {
      callUp(order[0]);
    }
    this.end();
  }

  foldPriorityIntoNextTurnSpeed(): void {
    for (const critter of globalScene.getField(true)) {
      nextTurn(critter).speedMultiplier = Math.max(1 + (critter.turnData?.prioritySpeedDelta ?? 0), SLOWEST);
    }
  }

  #closeRound(): void {
    const battle = globalScene.currentBattle!;
    this.foldPriorityIntoNextTurnSpeed();
    battle.qorvaDelayedToLast = battle.qorvaNextRoundDelayed.splice(0);
    battle.qorvaToFirst = battle.qorvaNextRoundToFirst.splice(0);
    tell("roundEnded");
    // Whoever had acted and came back to another place was passed over there.
    const places = globalScene.getField(true).map((critter) => critter.getBattlerIndex());
    battle.qorvaActedOrder = [...new Set([...battle.qorvaActedOrder, ...places])];
    queueTurnEnd([...battle.qorvaActedOrder]);
  }
}
phases.register("SpeedTurnPhase", SpeedTurnPhase);

function callUp(actor: BattlerIndex): void {
  globalScene.getField().forEach((critter, slot) => critter?.setBattleInfoVisible(slot === actor));
  globalScene.pushPhase(
    actor < BattlerIndex.ENEMY
      ? phases.create("CommandPhase", actor)
      : phases.create("EnemyCommandPhase", actor - BattlerIndex.ENEMY),
  );
  globalScene.pushPhase(phases.create("ResolveCommandPhase", actor));
  globalScene.pushPhase(phases.create("SpeedTurnPhase"));
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    SpeedTurnPhase: typeof SpeedTurnPhase;
  }
}
