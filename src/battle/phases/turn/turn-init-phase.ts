import { debugLog } from "../../../core/debug-log";
import { BattlerIndex, SwitchType } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { type Phase, phases } from "../../../core/phase";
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
    const battle = globalScene.currentBattle!;
    battle.round = battle.turn;
    tell("turnPrepared");
    if (!dismissBarred() || fillPlaces() || handleMysteryEncounterBattleStartEffects()) {
      this.end();
      return;
    }
    globalScene.eventTarget.dispatchEvent(new TurnInitEvent());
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

/** However the last turn has left the player's side. Answers whether the turn has to begin anew, with everybody in place. */
function fillPlaces(): boolean {
  const steps = findMissingSteps();
  if (steps.length > 0) {
    globalScene.unshiftPhase(...steps, phases.create("TurnInitPhase"));
  }
  return steps.length > 0;
}

/** Whoever has a place and can fight stands there, a reserve comes for whoever can't, and one alone stands in the middle. */
function findMissingSteps(): Phase[] {
  const { gameMode, currentBattle } = globalScene;
  const field = globalScene.getPlayerField();
  const missing = field.filter((critter) => canFight(critter) && !critter.isOnField());
  if (missing.length > 0) {
    return missing.map((critter) => phases.create("SummonPhase", critter.getFieldIndex()));
  }
  if (gameMode.fightsInSquads) {
    return [];
  }
  const fallen = field.find((critter) => !canFight(critter));
  if (fallen && getBench().length > 0) {
    return [phases.create("SwitchPhase", SwitchType.SWITCH, fallen.getFieldIndex(), { isModal: true })];
  }
  return isOutOfPosition() ? [phases.create("ToggleDoublePositionPhase", currentBattle!.double)] : [];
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
