import type { BattlerIndex } from "../../../core/enums/battle";
import { Command } from "../../../core/enums/command";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { tell } from "../../moments";
import { FieldPhase } from "../bases/field-phase";
import { queueCommand } from "../turn/queueing";

/** Turns the command of one actor of a squad battle into phases. Its place has had its turn, whatever comes of it. */
export class ResolveCommandPhase extends FieldPhase {
  readonly battlerIndex: BattlerIndex;

  constructor(battlerIndex: BattlerIndex) {
    super();
    this.battlerIndex = battlerIndex;
  }

  override start(): void {
    const battle = globalScene.currentBattle!;
    const critter = globalScene.getField()[this.battlerIndex];
    battle.qorvaActedOrder.push(this.battlerIndex);
    // Whoever has acted elsewhere may have come here since the place was called up.
    const hasActed = !critter || battle.actedThisTurn.has(critter);
    if (!hasActed) {
      battle.actedThisTurn.add(critter);
      if (critter.isActive(true) && !battle.turnCommands[this.battlerIndex]?.skip) {
        this.#act(critter);
      }
    }
    this.end();
  }

  #act(critter: Critter): void {
    const battle = globalScene.currentBattle!;
    tell("ownTurnStart", { critter });
    if (critter.isPlayer()) {
      tell("allyActed");
    }
    critter.turnData.order = battle.qorvaActionCounter++;
    battle.recordQorvaActor(this.battlerIndex);
    if (battle.preTurnCommands[this.battlerIndex]?.command === Command.LUCARA) {
      globalScene.unshiftPhase(phases.create("LucaraPhase", critter));
    }
    // A wish that has revived somebody leaves none.
    const command = battle.turnCommands[this.battlerIndex];
    if (command) {
      queueCommand(critter, command);
    }
    tell("commandCarriedOut");
  }
}
phases.register("ResolveCommandPhase", ResolveCommandPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    ResolveCommandPhase: typeof ResolveCommandPhase;
  }
}
