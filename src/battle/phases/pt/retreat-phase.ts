import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { keepInHistory } from "../../../run/history-entry";
import { settlePtSoudacheInventory } from "../../../save/pt/settlement";
import { setDynamicBalance } from "../../../talents/pt/balance";
import { getPayout, payOut, withCoinBonus } from "../../../talents/pt/end";
import { settlePendingChallengeReward } from "../../../talents/pt/interval-challenges";
import { askYesNo, tell } from "../../../talents/pt/questions";
import { askSaveUsage, undoUsageSave } from "../../../talents/pt/usage-save";
import { Phase, phases } from "../../phase";
import { fadeAway } from "../run/game-over-phase";

const THINKING_MS = 3000;
const SUCCESS_MS = 2000;
const FADE_MS = 1500;

/** A PT run may be left here, alive and with what it has earned. */
export class PtSoudacheRetreatPhase extends Phase {
  override start(): void {
    // Whoever left through the menu now would keep both the saved uses and the run.
    globalScene.disableMenu = true;
    this.endAfter(offerRetreat().finally(() => (globalScene.disableMenu = false)));
  }
}
phases.register("PtSoudacheRetreatPhase", PtSoudacheRetreatPhase);

async function offerRetreat(): Promise<void> {
  const { gameData, ui, ptSoudacheEarned: earned } = globalScene;
  if (!gameData.ptSoudacheData) {
    gameData.applyDailyStarters();
  }
  await ui.setMode(UiMode.MESSAGE);
  if (await askRetreat(earned, await askSaveUsage("retreat"))) {
    await handleRetreat(earned);
    await returnToTitle();
  } else {
    undoUsageSave();
  }
}

function askRetreat(earned: number, areUsesSaved: boolean): Promise<boolean> {
  const notes = t("ptMode:retreat.notes", { shown: withCoinBonus(earned) });
  return askYesNo(t(areUsesSaved ? "ptMode:retreat.askSaved" : "ptMode:retreat.ask"), { notes, delay: THINKING_MS });
}

async function handleRetreat(earned: number): Promise<void> {
  const { gameData, sessionSlotId } = globalScene;
  const total = getPayout(earned + settlePendingChallengeReward());
  await keepInHistory(true, { ptSoudacheEarned: total, ptSoudacheRetreated: true });
  // In one step, or closing the page in between would keep both the PT and the run.
  settlePtSoudacheInventory(gameData, globalScene.getPlayerParty(), true);
  payOut(total);
  const cleared = gameData
    .tryClearSession(sessionSlotId)
    .catch((error: unknown) => console.error("The run's slot can't be cleared:", error));
  await tell(t("partyUiHandler:ptSoudacheRetreatSuccess", { earned: total }), SUCCESS_MS);
  await cleared;
}

async function returnToTitle(): Promise<void> {
  await fadeAway(FADE_MS);
  globalScene.ptSoudacheRetreatFloors = [];
  setDynamicBalance(false);
  globalScene.reset();
  globalScene.ui.resetModeChain();
  globalScene.pushPhase(phases.create("TitlePhase"));
}

declare module "../../phase" {
  interface PhaseClasses {
    PtSoudacheRetreatPhase: typeof PtSoudacheRetreatPhase;
  }
}
