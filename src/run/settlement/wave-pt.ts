import { createMessage } from "../../battle/scene/phase-queue";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { awardPtForMilestone, onBattleWonUpdateDaily } from "../../pt/quests";

/** For each battle won, of which an encounter may have several. One without any pays for having come so far all the same. */
export function awardPt(isBattleWon: boolean): void {
  const { gameData } = globalScene;
  const battle = globalScene.currentBattle!;
  const { waveIndex: wave } = battle;
  const forWave = isBattleWon || !battle.hasPaidPt ? awardPtForMilestone(gameData, wave) : 0;
  battle.hasPaidPt = true;
  const count = forWave + (isBattleWon ? onBattleWonUpdateDaily(gameData, wave) : 0);
  if (count > 0) {
    globalScene.updatePtText();
    globalScene.animatePtChanged(true);
    // A beaten trainer speaks and pays first.
    const text = createMessage(t("battle:ptMilestone", { count, wave }), { prompt: true });
    globalScene.appendToPhase(text, "TrainerVictoryPhase");
  }
}
