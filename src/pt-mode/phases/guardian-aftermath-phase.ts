import { recover } from "../../battle/phases/healing/party-heal-phase";
import { debugLog } from "../../core/debug-log";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { settleWave } from "../../run/settlement/wave-outcome";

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
    member.resetSummonData();
    recover(member);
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

declare module "../../core/phase" {
  interface PhaseClasses {
    GuardianAftermathPhase: typeof GuardianAftermathPhase;
  }
}
