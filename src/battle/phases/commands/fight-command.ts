import { queueCallingCardAction } from "../squad/calling-card-phases";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { Command } from "../../../core/enums/command";
import { MoveId } from "../../../core/enums/move-id";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { TurnMove } from "../../../field/critter/records";
import type { PlayerCritter } from "../../../field/player-critter";
import { allMoves } from "../../../moves/all-moves";
import { getMoveTargets, type MoveTargetSet } from "../../../moves/targets";
import type { TurnCommand } from "../../battle";
import { phases } from "../../phase";
import { refuse } from "./accepting";

type FightCommand = Command.FIGHT | Command.LUCARA;

/**
 * Takes the order to use a move, and asks for a target where there is a choice. `args` are whether PP is ignored, and
 * for a move that the creature has begun already, its queue entry.
 */
export function fight(
  critter: PlayerCritter,
  fieldIndex: number,
  command: FightCommand,
  cursor: number,
  args: unknown[],
): boolean {
  const [ignorePP = false, queued] = args as [boolean?, TurnMove?];
  const moveset = critter.getMoveset();
  let moveId = queued?.move ?? moveset[cursor]?.moveId ?? MoveId.NONE;
  if (cursor !== -1 && !queued && !critter.trySelectMove(cursor, ignorePP)) {
    if (moveset.some((slot) => slot?.isUsable(critter))) {
      return refuseMove(critter, fieldIndex, command, cursor);
    }
    moveId = MoveId.STRUGGLE;
  }

  const ignoreAssaultVest =
    queued?.ignoreAssaultVest ||
    !critter.hasActiveAssaultVest() ||
    critter.shouldIgnoreAssaultVestForQueuedMove(moveId);
  const move: TurnMove = { move: moveId, targets: [], ignorePP, ignoreAssaultVest };
  const turnCommand: TurnCommand = { command: Command.FIGHT, cursor, move, args };
  if (moveId === MoveId.NONE) {
    turnCommand.targets = [fieldIndex];
  }
  const candidates: MoveTargetSet = queued
    ? { targets: queued.targets, multiple: queued.targets.length > 1 }
    : getMoveTargets(critter, moveId);
  if (candidates.primaryTargetSelect) {
    turnCommand.eryouPrimaryTargetSelect = true;
  }
  move.targets = chooseTargets(critter, fieldIndex, candidates, queued !== undefined);

  const battle = globalScene.currentBattle!;
  battle.preTurnCommands[fieldIndex] = { command, targets: [fieldIndex], skip: command === Command.FIGHT };
  battle.turnCommands[fieldIndex] = turnCommand;
  critter.turnData.selectedMoveIgnoresAssaultVest = ignoreAssaultVest ? moveId : undefined;
  queueCallingCardAction(fieldIndex);
  return true;
}

function chooseTargets(
  critter: PlayerCritter,
  fieldIndex: number,
  { targets, multiple }: MoveTargetSet,
  isQueued: boolean,
): TurnMove["targets"] {
  if (targets.length <= 1 || isQueued) {
    return targets;
  }
  const [begun] = critter.getMoveQueue();
  if (!multiple && begun && critter.getTag(BattlerTagType.CHARGING)) {
    return begun.targets;
  }
  globalScene.unshiftPhase(phases.create("SelectTargetPhase", fieldIndex));
  return multiple ? targets : [];
}

function refuseMove(critter: PlayerCritter, fieldIndex: number, command: FightCommand, cursor: number): false {
  const slot = critter.getMoveset()[cursor];
  return slot ? refuse(getDenial(critter, slot.moveId), UiMode.FIGHT, fieldIndex, command) : false;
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
