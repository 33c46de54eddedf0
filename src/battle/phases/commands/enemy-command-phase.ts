import { BattlerIndex } from "../../../core/enums/battle";
import { Command } from "../../../core/enums/command";
import { globalScene } from "../../../core/global-scene";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { chooseSwitch } from "../../../trainers/ai/enemy-command";
import { phases } from "../../phase";
import { FieldPhase } from "../bases/field-phase";

/** Decides what an enemy does this turn. The player's commands are there already. */
export class EnemyCommandPhase extends FieldPhase {
  readonly #fieldIndex: number;
  #skipTurn: boolean;

  constructor(fieldIndex: number) {
    super();
    this.#fieldIndex = fieldIndex;
    this.#skipTurn = !!globalScene.currentBattle!.mysteryEncounter?.skipEnemyBattleTurns;
  }

  getFieldIndex(): number {
    return this.#fieldIndex;
  }

  override start(): void {
    if (globalScene.callingCardExtraTurn) {
      globalScene.callingCardExtraTurn = false;
      console.warn("[夜隼窃客] 额外回合标志未按预期清除，已在此处兜底重置");
    }
    const enemy = globalScene.getEnemyField()[this.#fieldIndex];
    if (enemy && !enemy.isFainted()) {
      this.#decide(enemy);
    }
    this.end();
  }

  #decide(enemy: EnemyCritter): void {
    const battle = globalScene.currentBattle!;
    const { trainer, turnCommands, preTurnCommands } = battle;
    const slot = BattlerIndex.ENEMY + this.#fieldIndex;
    this.#skipTurn ||= battle.double && enemy.isCommandingAlly();
    const mayLeave = trainer && enemy.getMoveQueue().length === 0 && !enemy.isTrapped();
    const cursor = mayLeave ? chooseSwitch(enemy, trainer) : -1;
    if (cursor !== -1) {
      turnCommands[slot] = { command: Command.CRITTER, cursor, args: [false], skip: this.#skipTurn };
      battle.enemySwitchCounter++;
      return;
    }
    const move = enemy.getNextMove();
    if (trainer?.shouldLucara(enemy)) {
      preTurnCommands[slot] = { command: Command.LUCARA };
    }
    turnCommands[slot] = { command: Command.FIGHT, move, skip: this.#skipTurn };
    enemy.turnData.selectedMoveIgnoresAssaultVest = move.ignoreAssaultVest ? move.move : undefined;
    battle.enemySwitchCounter = Math.max(battle.enemySwitchCounter - 1, 0);
  }
}
phases.register("EnemyCommandPhase", EnemyCommandPhase);

declare module "../../phase" {
  interface PhaseClasses {
    EnemyCommandPhase: typeof EnemyCommandPhase;
  }
}
