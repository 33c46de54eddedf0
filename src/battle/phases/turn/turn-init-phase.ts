import { debugLog } from "../../../core/debug-log";
import { BattlerIndex, SwitchType } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { TurnInitEvent } from "../../../core/scene-events";
import { t } from "../../../core/text/i18n";
import {
  handleMysteryEncounterBattleStartEffects,
  handleMysteryEncounterTurnStartEffects,
} from "../../../encounters/battle/flow";
import type { PlayerCritter } from "../../../field/player-critter";
import { canFight, getBench, getPartyIndex, getReserves, isWipedOut } from "../../line-up";
import { tell } from "../../moments";
import { FieldPhase } from "../bases/field-phase";
import { releaseGuest } from "../field/guests";
import { isOutOfPosition } from "../field/return-phases";
import { endWipedOutWave } from "../wave/wiped-out";

/** Begins a turn: whoever may not fight leaves, and everybody else is asked for a command. */
export class TurnInitPhase extends FieldPhase {
  override start(): void {
    tell("turnPrepared");
    if (!dismissBarred() || fillPlaces()) {
      this.end();
      return;
    }
    globalScene.eventTarget.dispatchEvent(new TurnInitEvent());
    handleMysteryEncounterBattleStartEffects();
    if (handleMysteryEncounterTurnStartEffects()) {
      this.end();
      return;
    }
    repairEnemies();
    askForCommands();
    globalScene.pushPhase(phases.create("TurnStartPhase"));
    this.end();
  }
}
phases.register("TurnInitPhase", TurnInitPhase);

/** An evolution may have led out of what a challenge allows. Answers whether the turn can go on. */
function dismissBarred(): boolean {
  for (const critter of globalScene.getPlayerField()) {
    if (!critter.isOnField() || critter.isAllowedInBattle()) {
      continue;
    }
    globalScene.queueMessage(t("challenges:illegalEvolution", { critter: critter.name }), { prompt: true });
    if (isWipedOut()) {
      break;
    }
    if (getReserves(critter).length > 0) {
      // The newcomer needs a command too, so the turn begins anew.
      globalScene.unshiftPhase(
        phases.create("SwitchPhase", SwitchType.SWITCH, critter.getFieldIndex(), { isModal: true, doReturn: true }),
        phases.create("TurnInitPhase"),
      );
      return false;
    }
    critter.leaveField();
    releaseGuest(critter);
  }
  if (isWipedOut()) {
    globalScene.clearPhaseQueue();
    endWipedOutWave();
    return false;
  }
  return true;
}

/**
 * Whoever holds a place and can fight stands there when a turn begins, however it came to be away, a reserve has come for
 * whoever can't, and who is alone has stepped to the middle. Answers whether the turn has to begin anew.
 */
function fillPlaces(): boolean {
  const field = globalScene.getPlayerField();
  const missing = field.filter((critter) => canFight(critter) && !critter.isOnField());
  const [fallen] = globalScene.gameMode.fightsInSquads ? [] : field.filter((critter) => !canFight(critter));
  const steps =
    missing.length > 0
      ? missing.map((critter) => phases.create("SummonPhase", critter.getFieldIndex()))
      : fallen && getBench().length > 0
        ? [phases.create("SwitchPhase", SwitchType.SWITCH, fallen.getFieldIndex(), { isModal: true })]
        : isOutOfPosition()
          ? [phases.create("ToggleDoublePositionPhase", globalScene.currentBattle!.double)]
          : [];
  if (steps.length > 0) {
    globalScene.unshiftPhase(...steps, phases.create("TurnInitPhase"));
  }
  return steps.length > 0;
}

/** Where trainers' creatures can be caught, a place may be left half empty: then a reserve fills it. */
function repairEnemies(): void {
  if (!globalScene.gameMode.kewadui) {
    return;
  }
  for (const enemy of globalScene.getEnemyField()) {
    const isHiding = enemy.isCommandingAlly() || !!enemy.getTag("SemiInvulnerableTag");
    if (enemy.isFainted() || enemy.isOnField() === enemy.visible || isHiding) {
      continue;
    }
    debugLog(
      "pt",
      `[TurnInitPhase] 检测到异常状态: ${enemy.name}, isOnField=${enemy.isOnField()}, isVisible=${enemy.visible}`,
    );
    const [reserve] = getReserves(enemy);
    if (reserve) {
      const index = getPartyIndex(reserve);
      debugLog("pt", `[TurnInitPhase] 派出后备灵兽: index=${index}`);
      const fieldIndex = enemy.getFieldIndex();
      enemy.leaveField({ clearEffects: false, hideInfo: false });
      globalScene.unshiftPhase(
        phases.create("SwitchSummonPhase", SwitchType.SWITCH, fieldIndex, index, { player: false }),
      );
    }
  }
}

function askForCommands(): void {
  globalScene.getField().forEach((critter, slot) => {
    if (!critter || !canFight(critter)) {
      return;
    }
    if (critter.isPlayer()) {
      globalScene.currentBattle!.addParticipant(critter as PlayerCritter);
    }
    critter.resetTurnData();
    // In squad battles each is asked when its turn has come.
    if (!globalScene.gameMode.fightsInSquads) {
      globalScene.pushPhase(
        critter.isPlayer()
          ? phases.create("CommandPhase", slot)
          : phases.create("EnemyCommandPhase", slot - BattlerIndex.ENEMY),
      );
    }
  });
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    TurnInitPhase: typeof TurnInitPhase;
  }
}
