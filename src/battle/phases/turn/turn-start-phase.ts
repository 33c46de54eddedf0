import { debugLog } from "../../../core/debug-log";
import type { BattlerIndex } from "../../../core/enums/battle";
import { Command } from "../../../core/enums/command";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tell } from "../../moments";
import { getCommandOrder, getSpeedOrder, rollLuck } from "../../round/command-order";
import { FieldPhase } from "../bases/field-phase";
import { queueCommand, queueTurnEnd } from "./queueing";

/**
 * Turns the commands into phases. Those put in front run first: captures, switches and flight, then what moves do
 * before the turn. Behind them come lucaralizing, the moves, and the end of the turn.
 */
export class TurnStartPhase extends FieldPhase {
  getSpeedOrder(): BattlerIndex[] {
    return getSpeedOrder();
  }

  getCommandOrder(): BattlerIndex[] {
    return getCommandOrder();
  }

  override start(): void {
    const { turn, waveIndex, preTurnCommands, turnCommands } = globalScene.currentBattle!;
    debugLog("pt", `[TurnStartPhase] 回合: ${turn}, 波次: ${waveIndex}`);
    tell("turnBeginning", { turn });
    // Thorns can fell an enemy before anybody has acted. Its fall comes before the first orders.
    globalScene.clearPhaseQueueSplice();
    tell("turnStart");
    rollLuck();
    if (globalScene.gameMode.fightsInSquads) {
      globalScene.pushPhase(phases.create("SpeedTurnPhase"));
      this.end();
      return;
    }

    const speedOrder = this.getSpeedOrder();
    const commandOrder = getCommandOrder(speedOrder);
    const field = globalScene.getField();
    for (const slot of speedOrder) {
      const command = preTurnCommands[slot];
      if (command?.command === Command.LUCARA && !command.skip) {
        globalScene.pushPhase(phases.create("LucaraPhase", field[slot]!));
      }
    }
    let order = 0;
    for (const slot of commandOrder) {
      const command = turnCommands[slot];
      const critter = field[slot]!;
      if (command?.skip) {
        continue;
      }
      tell("ownTurnStart", { critter });
      if (command?.command === Command.FIGHT) {
        critter.turnData.order = order++;
      }
      if (command) {
        queueCommand(critter, command);
      }
    }
    queueTurnEnd(commandOrder);
    this.end();
  }
}
phases.register("TurnStartPhase", TurnStartPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    TurnStartPhase: typeof TurnStartPhase;
  }
}
