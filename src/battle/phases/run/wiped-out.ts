import { debugLog } from "../../../core/debug-log";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { settleWave } from "../../../run/settlement/wave-outcome";
import { Phase, phases } from "../../phase";

/** Nobody of the player's may fight any more. The run is over, except at a guardian, where nobody's run ends. */
export function endWipedOutWave(): void {
  const { gameMode, currentBattle } = globalScene;
  if (gameMode.isPtSoudache && currentBattle!.guardianBoss) {
    // Where the guardian is about to fall as well, that comes first.
    globalScene.appendToPhase(phases.create("GuardianAftermathPhase"), "FaintPhase");
  } else {
    globalScene.unshiftPhase(phases.create("GameOverPhase"));
  }
}

/** The party recovers after a guardian has beaten it. One that has fallen together with it is won like any other. */
export class GuardianAftermathPhase extends Phase {
  override start(): void {
    recoverParty();
    if (settleWave("lost")) {
      passFloor();
    }
    this.end();
  }
}
phases.register("GuardianAftermathPhase", GuardianAftermathPhase);

function recoverParty(): void {
  for (const member of globalScene.getPlayerParty()) {
    member.resetStatus();
    member.hp = member.getMaxHp();
    member.resetSummonData();
    for (const slot of member.getMoveset()) {
      if (slot) {
        slot.ppUsed = 0;
      }
    }
    void member.updateInfo();
  }
}

function passFloor(): void {
  debugLog("pt", "[守门员] 守门员战失败：全队恢复，直接通过本层");
  for (const enemy of globalScene.getEnemyField()) {
    enemy.resetSummonData();
    enemy.setVisible(false);
    void enemy.hideInfo();
    try {
      enemy.destroyBattleUI();
    } catch {
      // It has gone already.
    }
    globalScene.field.remove(enemy);
  }
  globalScene.clearPhaseQueue();
  globalScene.queueMessage(t("ptMode:guardian.lost"), { prompt: true });
  globalScene.pushPhase(phases.create("NewBattlePhase"));
}

declare module "../../phase" {
  interface PhaseClasses {
    GuardianAftermathPhase: typeof GuardianAftermathPhase;
  }
}
