import * as series from "../../../constellations/battle-effects";
import { queueSquadRound } from "../../../constellations/squad-commands";
import { debugLog } from "../../../core/debug-log";
import { BattlerIndex, SwitchType } from "../../../core/enums/battle";
import { AbilityId } from "../../../core/enums/ability-id";
import { Command } from "../../../core/enums/command";
import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { guarded } from "../../../core/guarded";
import type { Critter } from "../../../field/critter";
import { CritterMove } from "../../../field/critter-move";
import { applyDengjijiaohuanWaveStart, applyThornFieldDamage } from "../../../talents/battle-effects";
import type { TurnCommand } from "../../battle";
import { phases } from "../../phase";
import { FieldPhase } from "../bases/field-phase";
import { getCommandOrder, getSpeedOrder } from "./turn-order";

/** What happens of itself before anybody acts. */
const TURN_STARTS: [tag: string, effect: () => void][] = [
  ["[荆棘领域] 触发失败:", applyThornFieldDamage],
  ["[海之守护] 开演之时铺层失败:", series.applySeaGuardOpening],
  ["[念力] 每轮开始加层失败:", series.onNianLiTurnStart],
  ["[索伦妮] 每波节拍下限失败:", series.onSorenneWaveStart],
  ["[号令] 开局补层失败:", series.onLingTurnStart],
  ["[甜蜜守护] 每轮结算失败:", series.onSweetShieldTurnStart],
];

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
    if (turn === 1) {
      guarded("[等价交换] 波次开始效果触发失败:", exchangeEquivalents, undefined);
    }
    for (const [tag, effect] of TURN_STARTS) {
      guarded(tag, effect, undefined);
    }
    if (globalScene.gameMode.isQorva) {
      series.refreshJiemingShare();
      queueSquadRound();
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
      series.tickQorvaEffectsByTurn(critter);
      if (command?.command === Command.FIGHT) {
        critter.turnData.order = order++;
      }
      if (command) {
        queueCommand(critter, command);
      }
    }
    globalScene.pushPhase(phases.create("WeatherEffectPhase"));
    globalScene.pushPhase(phases.create("BerryPhase"));
    globalScene.pushPhase(phases.create("CheckStatusEffectPhase", commandOrder));
    globalScene.pushPhase(phases.create("TurnEndPhase"));
    this.end();
  }
}
phases.register("TurnStartPhase", TurnStartPhase);

function exchangeEquivalents(): void {
  debugLog("pt", "[TurnStartPhase] 检测到第一回合，准备触发等价交换");
  const field = globalScene.getField(true);
  debugLog("pt", `[TurnStartPhase] 场上灵兽数量: ${field.length}`);
  for (const critter of field) {
    debugLog("pt", `[TurnStartPhase] 对 ${critter.name} 应用等价交换`);
    applyDengjijiaohuanWaveStart(critter);
  }
}

function queueCommand(critter: Critter, command: TurnCommand): void {
  const cursor = command.cursor ?? -1;
  switch (command.command) {
    case Command.FIGHT:
      queueMove(critter, command);
      break;
    case Command.BALL:
      globalScene.unshiftPhase(phases.create("AttemptCapturePhase", command.targets![0]! - BattlerIndex.ENEMY, cursor));
      break;
    case Command.CRITTER: {
      const switchType = command.args?.[0] ? SwitchType.BATON_PASS : SwitchType.SWITCH;
      const fieldIndex = critter.getFieldIndex();
      globalScene.unshiftPhase(
        phases.create("SwitchSummonPhase", switchType, fieldIndex, cursor, true, critter.isPlayer()),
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
  const moveset = critter.getMoveset();
  const chosen = cursor >= 0 ? moveset[cursor]?.moveId : undefined;
  const freed = chosen !== undefined && chosen === critter.turnData.selectedMoveIgnoresAssaultVest;
  const turnMove = freed ? { ...command.move, move: chosen, ignoreAssaultVest: true } : command.move;
  const slot =
    moveset.find((known) => known?.moveId === turnMove.move && known.ppUsed < known.getMovePp()) ??
    new CritterMove(turnMove.move);
  if (slot.getMove().hasAttr("MoveHeaderAttr")) {
    globalScene.unshiftPhase(phases.create("MoveHeaderPhase", critter, slot));
  }
  const targets = command.targets ?? turnMove.targets;
  const isQueuedMove = critter.isPlayer() && cursor === -1;
  globalScene.pushPhase(
    isQueuedMove
      ? phases.create("MovePhase", critter, targets, slot)
      : phases.create(
          "MovePhase",
          critter,
          targets,
          slot,
          false,
          turnMove.ignorePP,
          false,
          false,
          turnMove.ignoreAssaultVest,
        ),
  );
}

/** Of two creatures the one that is sure to get away, or the faster, leads the flight. */
function findRunner(critter: Critter): Critter {
  const [first, second, ...others] = globalScene.getPlayerField().filter((member) => member.isActive());
  if (!globalScene.currentBattle!.double || !first || !second) {
    return critter;
  }
  return (
    [first, second, ...others].find((member) => member.hasAbility(AbilityId.RUN_AWAY)) ??
    (first.getStat(Stat.SPD) > second.getStat(Stat.SPD) ? first : second)
  );
}

declare module "../../phase" {
  interface PhaseClasses {
    TurnStartPhase: typeof TurnStartPhase;
  }
}
