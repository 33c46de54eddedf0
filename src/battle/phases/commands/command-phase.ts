import { type BattlerIndex, BattleType } from "../../../core/enums/battle";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { Command } from "../../../core/enums/command";
import type { SnareballType } from "../../../core/enums/item";
import { MoveId } from "../../../core/enums/move-id";
import { UiMode } from "../../../core/enums/ui-mode";
import { BiomeId } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { breakOffBarred } from "../../../field/critter/moveset/begun-moves";
import type { PlayerCritter } from "../../../field/player-critter";
import type { CommandUiHandler } from "../../../ui/battle/command/command-ui-handler";
import { tell } from "../../moments";
import { FieldPhase } from "../bases/field-phase";
import { throwBall } from "./ball-command";
import { fight, type FightOrder, goOn } from "./fight-command";
import { leave, type LeaveOrder } from "./leave-command";

export type SeriesCommand = Command.CALLING_CARD | Command.WISH | Command.ALL_OUT | Command.SWEET;

/** What a creature can be told to do. */
export type Order =
  | FightOrder
  | LeaveOrder
  | { command: Command.BALL; ball: SnareballType }
  | { command: SeriesCommand };

/** Asks the player what one creature shall do, and waits until an answer is allowed. */
export class CommandPhase extends FieldPhase {
  #fieldIndex: number;

  constructor(fieldIndex: number) {
    super();
    this.#fieldIndex = fieldIndex;
  }

  getFieldIndex(): number {
    return this.#fieldIndex;
  }

  getCritter(): PlayerCritter {
    return globalScene.getPlayerField()[this.#fieldIndex]!;
  }

  override start(): void {
    globalScene.updateGameInfo();
    this.#followSurvivor();
    this.#placeCursor();
    const critter: PlayerCritter | undefined = this.getCritter();
    const battle = globalScene.currentBattle!;
    if (!critter || critter.isFainted() || battle.actedThisTurn.has(critter)) {
      super.end();
      return;
    }
    this.#joinEarlierCommand();
    if (battle.double && critter.isCommandingAlly()) {
      const move = { move: MoveId.NONE, targets: [] };
      battle.turnCommands[this.#fieldIndex] = { command: Command.FIGHT, move, skip: true };
    }
    if (!critter.turnData.encoreLapsedThisTurn && critter.getTag(BattlerTagType.ENCORE)) {
      critter.turnData.encoreLapsedThisTurn = true;
      critter.lapseTag(BattlerTagType.ENCORE);
    }
    if (battle.turnCommands[this.#fieldIndex]?.skip) {
      this.end();
      return;
    }
    if (breakOffBarred(critter)) {
      // The end of a rampage has something to tell before the question.
      globalScene.unshiftPhase(phases.create("CommandPhase", this.#fieldIndex));
      super.end();
    } else if (!this.#replayQueuedMove(critter)) {
      this.#ask();
    }
  }

  /** A battle begins on the fight, unless the player wants the cursor remembered and nothing is at stake. */
  #placeCursor(): void {
    const { turn, battleType } = globalScene.currentBattle!;
    const forgets =
      !globalScene.commandCursorMemory ||
      battleType === BattleType.TRAINER ||
      battleType === BattleType.MYSTERY_ENCOUNTER ||
      globalScene.arena.biomeType === BiomeId.END;
    if (turn === 1 && forgets) {
      getScreen()?.forgetCursor(this.#fieldIndex);
    }
  }

  /** The last one standing may have moved to another place since the turn began. */
  #followSurvivor(): void {
    if (this.#fieldIndex === 0 || globalScene.gameMode.fightsInSquads) {
      return;
    }
    const standing = globalScene.getPlayerField().filter((critter) => critter.isActive());
    const slot = standing[0]?.getFieldIndex() ?? 0;
    // It has its order already where its partner fell to its own extra action.
    if (standing.length === 1 && !globalScene.currentBattle!.turnCommands[slot]) {
      this.#fieldIndex = slot;
    }
  }

  /** A side throws one ball a turn, and runs together. */
  #joinEarlierCommand(): void {
    const { turnCommands } = globalScene.currentBattle!;
    const earlier = turnCommands[this.#fieldIndex - 1];
    const takesAll = earlier?.command === Command.BALL || earlier?.command === Command.RUN;
    if (this.#fieldIndex > 0 && !globalScene.gameMode.fightsInSquads && takesAll) {
      turnCommands[this.#fieldIndex] = { command: earlier.command, skip: true };
    }
  }

  /** Whoever is in the middle of a move is not asked. */
  #replayQueuedMove(critter: PlayerCritter): boolean {
    const [begun] = critter.getMoveQueue();
    if (begun) {
      goOn(this.#fieldIndex, begun);
      this.end();
      return true;
    }
    const locked = critter.hasActiveChoiceItem() && critter.getChoiceLockedMoveId();
    if (locked && !critter.getMoveset().some((slot) => slot?.moveId === locked && slot.isUsable(critter))) {
      critter.clearChoiceItemState();
    }
    return false;
  }

  #ask(): void {
    const { battleType, mysteryEncounter } = globalScene.currentBattle!;
    tell("commandAwaited", { critter: this.getCritter() });
    if (battleType === BattleType.MYSTERY_ENCOUNTER && mysteryEncounter?.skipToFightInput) {
      globalScene.ui.clearText();
      void globalScene.ui.setMode(UiMode.FIGHT, { fieldIndex: this.#fieldIndex });
    } else {
      this.openCommandMenu();
    }
  }

  openCommandMenu(): void {
    void globalScene.ui
      .setMode(UiMode.COMMAND, { fieldIndex: this.#fieldIndex })
      .then(() => getScreen()?.refreshButtons());
  }

  /** Answers whether the command was accepted, which ends the phase. Otherwise it says why, and goes on waiting. */
  handleCommand(order: Order): boolean {
    const accepted = this.#apply(order);
    if (accepted) {
      this.end();
    }
    return accepted;
  }

  #apply(order: Order): boolean {
    const critter = this.getCritter();
    switch (order.command) {
      case Command.FIGHT:
      case Command.LUCARA:
        return fight(critter, this.#fieldIndex, order);
      case Command.BALL:
        return throwBall(this.#fieldIndex, order.ball);
      case Command.CRITTER:
      case Command.RUN:
        return leave(critter, this.#fieldIndex, order);
      default:
        return !!tell("seriesCommand", { critter, fieldIndex: this.#fieldIndex, command: order.command });
    }
  }

  /** The screen ends the phase itself. */
  handleJiemingCommand(skillId: string, targetIndex?: BattlerIndex): boolean {
    return !!tell("supporterSkill", { fieldIndex: this.#fieldIndex, skillId, targetIndex });
  }

  /** Back to the first creature's choice. */
  cancel(): void {
    const askAgain = (fieldIndex: number) => phases.create("CommandPhase", fieldIndex);
    if (globalScene.gameMode.fightsInSquads) {
      globalScene.unshiftPhase(askAgain(this.#fieldIndex));
    } else if (this.#fieldIndex > 0) {
      globalScene.unshiftPhase(askAgain(0), askAgain(1));
    } else {
      return;
    }
    this.end();
  }

  override end(): void {
    void globalScene.ui.setMode(UiMode.MESSAGE).then(() => super.end());
  }
}
phases.register("CommandPhase", CommandPhase);

function getScreen(): CommandUiHandler | undefined {
  return globalScene.ui.handlers[UiMode.COMMAND] as CommandUiHandler | undefined;
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    CommandPhase: typeof CommandPhase;
  }
}
