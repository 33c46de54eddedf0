import { queueCallingCardAction } from "../squad/calling-card-phases";
import { Command } from "../../../core/enums/command";
import { MoveId } from "../../../core/enums/move-id";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { TurnMove } from "../../../field/critter/records";
import type { PlayerCritter } from "../../../field/player-critter";
import { allMoves } from "../../../moves/all-moves";
import { getMoveTargets } from "../../../moves/targets";
import type { TurnCommand } from "../../battle";
import { refuse } from "./accepting";

export interface FightOrder {
  /** A move, or to take on the Lucara type before it. */
  command: Command.FIGHT | Command.LUCARA;
  /** Among the creature's moves. */
  moveIndex: number;
}

/** Whoever is in the middle of a move is not asked. */
export function goOn(fieldIndex: number, begun: TurnMove): void {
  accept(fieldIndex, Command.FIGHT, { command: Command.FIGHT, cursor: -1, move: begun });
}

/** Takes the order to use a move, and asks for a target where there is a choice. */
export function fight(critter: PlayerCritter, fieldIndex: number, order: FightOrder): boolean {
  const { command, moveIndex: cursor } = order;
  const moveset = critter.getMoveset();
  let moveId = moveset[cursor]?.moveId ?? MoveId.NONE;
  if (!critter.trySelectMove(cursor)) {
    if (moveset.some((slot) => slot?.isUsable(critter))) {
      return refuseMove(critter, fieldIndex, order);
    }
    moveId = MoveId.STRUGGLE;
  }

  const ignoreAssaultVest = !critter.hasActiveAssaultVest() || critter.shouldIgnoreAssaultVestForQueuedMove(moveId);
  const { targets, multiple, primaryTargetSelect } = getMoveTargets(critter, moveId);
  const needsChoice = targets.length > 1;
  const move: TurnMove = { move: moveId, targets: needsChoice && !multiple ? [] : targets, ignoreAssaultVest };
  const turnCommand: TurnCommand = { command: Command.FIGHT, cursor, move };
  if (primaryTargetSelect) {
    turnCommand.picksFirstTarget = true;
  }
  if (needsChoice) {
    globalScene.unshiftPhase(phases.create("SelectTargetPhase", fieldIndex));
  }
  critter.turnData.selectedMoveIgnoresAssaultVest = ignoreAssaultVest ? moveId : undefined;
  accept(fieldIndex, command, turnCommand);
  return true;
}

function accept(fieldIndex: number, command: FightOrder["command"], turnCommand: TurnCommand): void {
  const battle = globalScene.currentBattle!;
  battle.preTurnCommands[fieldIndex] = { command, targets: [fieldIndex], skip: command === Command.FIGHT };
  battle.turnCommands[fieldIndex] = turnCommand;
  queueCallingCardAction(fieldIndex);
}

function refuseMove(critter: PlayerCritter, fieldIndex: number, { command, moveIndex }: FightOrder): false {
  const slot = critter.getMoveset()[moveIndex];
  const askAgain = (): unknown => globalScene.ui.setMode(UiMode.FIGHT, { fieldIndex, command });
  return slot ? refuse(getDenial(critter, slot.moveId), askAgain) : false;
}

const UNIMPLEMENTED = " (N)";

function getDenial(critter: PlayerCritter, moveId: MoveId): string {
  const restriction = critter.getRestrictingTag(moveId, critter);
  if (restriction) {
    return restriction.selectionDeniedText(critter, moveId);
  }
  const locked = critter.getChoiceLockedMoveId();
  const isLocked = critter.isMoveBlockedByChoiceItem(moveId);
  const move = allMoves[moveId]!;
  const key = isLocked
    ? "canOnlyUseMove"
    : critter.isMoveBlockedByAssaultVest(moveId)
      ? "moveDisabledAssaultVest"
      : move.isUnimplemented()
        ? "moveNotImplemented"
        : "moveNoPP";
  const named = isLocked && locked ? allMoves[locked]!.name : move.name;
  return t(`battle:${key}`, {
    moveName: named.replace(UNIMPLEMENTED, ""),
    critterName: critter.getNameToRender(),
    critterNameWithAffix: getCritterNameWithAffix(critter),
  });
}
