import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerIndex, SwitchType } from "../../../core/enums/battle";
import { Command } from "../../../core/enums/command";
import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { type PhaseName, phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { CritterMove } from "../../../field/critter-move";
import type { TurnMove } from "../../../field/critter/records";
import { MoveUse } from "../../../moves/move-use";
import type { TurnCommand } from "../../battle";
import { tell } from "../../moments";
import { removePhases } from "../../scene/phase-queue";

/** A move waits behind what is queued; everything else comes next. */
export function queueCommand(critter: Critter, command: TurnCommand): void {
  const cursor = command.cursor ?? -1;
  switch (command.command) {
    case Command.FIGHT:
      queueMove(critter, command);
      break;
    case Command.BALL:
      globalScene.unshiftPhase(phases.create("AttemptCapturePhase", command.targets![0]! - BattlerIndex.ENEMY, cursor));
      break;
    case Command.CRITTER: {
      const switchType = command.isBatonPass ? SwitchType.BATON_PASS : SwitchType.SWITCH;
      const fieldIndex = critter.getFieldIndex();
      globalScene.unshiftPhase(
        phases.create("SwitchSummonPhase", switchType, fieldIndex, cursor, {
          doReturn: true,
          player: critter.isPlayer(),
        }),
      );
      break;
    }
    case Command.RUN:
      globalScene.unshiftPhase(phases.create("AttemptRunPhase", findRunner(critter).getFieldIndex()));
      break;
  }
}

function queueMove(critter: Critter, command: TurnCommand): void {
  if (!command.move) {
    return;
  }
  const { cursor = -1 } = command;
  const chosen = cursor >= 0 ? critter.getMoveset()[cursor]?.moveId : undefined;
  const freed = chosen !== undefined && chosen === critter.turnData.selectedMoveIgnoresAssaultVest;
  const turnMove = freed ? { ...command.move, move: chosen, ignoreAssaultVest: true } : command.move;
  const use = createUse(critter, command.targets ?? turnMove.targets, turnMove);
  globalScene.pushPhase(phases.create("MovePhase", use));
}

/** Queues what the move does beforehand, too. Whoever is in the middle of a move goes on with that one. */
export function createUse(critter: Critter, targets: BattlerIndex[], command: TurnMove): MoveUse {
  const [plan] = critter.getMoveQueue();
  const { move, ignoreAssaultVest } = plan ?? command;
  const slot = critter.getMoveset().find((known) => known?.moveId === move && known.hasPp()) ?? new CritterMove(move);
  if (plan) {
    // A rest is aimed at nobody.
    const places = move ? findStanding(critter, plan.targets) : [critter.getBattlerIndex()];
    return new MoveUse(critter, slot, places, "continued", { plan });
  }
  const use = new MoveUse(critter, slot, targets, "commanded", { ignoresVest: ignoreAssaultVest });
  if (use.move.hasAttr("MoveHeaderAttr")) {
    globalScene.unshiftPhase(phases.create("MoveHeaderPhase", use));
  }
  return use;
}

const isEnemySlot = (slot: BattlerIndex): boolean => slot >= BattlerIndex.ENEMY;

/** Where the one opponent that a move was begun against has fallen and nobody followed, it goes on against another. */
function findStanding(critter: Critter, targets: BattlerIndex[]): BattlerIndex[] {
  const standing = critter.getOpponents().map((opponent) => opponent.getBattlerIndex());
  const [target, ...others] = targets;
  const isOnOtherSide = standing.some((slot) => isEnemySlot(slot) === isEnemySlot(target!));
  const isGone = others.length === 0 && target! >= 0 && isOnOtherSide && !standing.includes(target!);
  return isGone ? standing.slice(0, 1) : targets;
}

/** Of several creatures the one that is sure to get away, or the fastest, leads the flight. */
function findRunner(critter: Critter): Critter {
  const standing = globalScene.getPlayerField().filter((member) => member.isActive());
  if (!globalScene.currentBattle!.double || standing.length < 2) {
    return critter;
  }
  return (
    standing.find((member) => member.hasAbility(AbilityId.RUN_AWAY)) ??
    standing.reduce((best, member) => (best.getStat(Stat.SPD) > member.getStat(Stat.SPD) ? best : member))
  );
}

/** Status conditions hurt in the order given. */
export function queueTurnEnd(order: BattlerIndex[]): void {
  globalScene.pushPhase(phases.create("WeatherEffectPhase"));
  globalScene.pushPhase(phases.create("BerryPhase"));
  globalScene.pushPhase(phases.create("CheckStatusEffectPhase", order));
  globalScene.pushPhase(phases.create("TurnEndPhase"));
}

const ACTIONS: PhaseName[] = [
  "TurnStartPhase",
  "SpeedTurnPhase",
  "ResolveCommandPhase",
  "CommandPhase",
  "EnemyCommandPhase",
];
const TURN_END: PhaseName[] = [
  "WeatherEffectPhase",
  "BerryPhase",
  "CheckStatusEffectPhase",
  "PostTurnStatusEffectPhase",
  "TurnEndPhase",
];

/** Nobody is asked any more what to do: with the last enemy the rest of a squad's round falls away. */
export const skipActions = (): void => skip(ACTIONS);

/** Where somebody has fled, the turn wears nobody down any more either. */
export const skipTurn = (): void => skip([...ACTIONS, ...TURN_END]);

/** The round counts all the same. Its end is told here only in place of a phase that would have told it. */
function skip(names: PhaseName[]): void {
  const last = globalScene.gameMode.fightsInSquads ? "SpeedTurnPhase" : "TurnEndPhase";
  const skipped = removePhases(globalScene, names);
  if (skipped.some((phase) => phases.is(phase, "TurnStartPhase") || phases.is(phase, last))) {
    tell("roundEnded");
  }
}
