import { BattlerIndex } from "../../../core/enums/battle";
import { Command } from "../../../core/enums/command";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { breakOffBarred } from "../../../field/critter/moveset/begun-moves";
import type { TurnMove } from "../../../field/critter/records";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { chooseSwitch } from "../../../trainers/ai/switching";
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
    const { actedThisTurn, double } = globalScene.currentBattle!;
    if (enemy && !enemy.isFainted() && !actedThisTurn.has(enemy)) {
      this.#skipTurn ||= double && enemy.isCommandingAlly();
      breakOffBarred(enemy);
      this.#command(enemy, this.decide(enemy));
    }
    this.end();
  }

  /** A move, or the party index of whoever comes in. Thinking draws numbers and changes nothing. */
  decide(enemy: EnemyCritter): TurnMove | number {
    const { trainer } = globalScene.currentBattle!;
    const mayLeave = trainer && enemy.getMoveQueue().length === 0 && !enemy.isTrapped();
    const cursor = mayLeave ? chooseSwitch(enemy, trainer) : -1;
    return cursor === -1 ? enemy.getNextMove() : cursor;
  }

  #command(enemy: EnemyCritter, choice: TurnMove | number): void {
    const battle = globalScene.currentBattle!;
    const { trainer, turnCommands, preTurnCommands } = battle;
    const slot = BattlerIndex.ENEMY + this.#fieldIndex;
    const skip = this.#skipTurn;
    if (typeof choice === "number") {
      turnCommands[slot] = { command: Command.CRITTER, cursor: choice, skip };
      battle.enemySwitchCounter++;
      return;
    }
    if (trainer?.shouldLucara(enemy)) {
      preTurnCommands[slot] = { command: Command.LUCARA };
    }
    turnCommands[slot] = { command: Command.FIGHT, move: choice, skip };
    enemy.turnData.selectedMoveIgnoresAssaultVest = choice.ignoreAssaultVest ? choice.move : undefined;
    battle.enemySwitchCounter = Math.max(battle.enemySwitchCounter - 1, 0);
  }
}
phases.register("EnemyCommandPhase", EnemyCommandPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    EnemyCommandPhase: typeof EnemyCommandPhase;
  }
}
