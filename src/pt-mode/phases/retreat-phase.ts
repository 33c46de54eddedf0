import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { fadeAway } from "../../run/phases/game-over-phase";
import { mayPlayOn } from "../../save/out-of-date";
import { endPtRun, getPay, getPayout } from "../end";
import { askYesNo, tell } from "../questions";
import { askSaveUsage, undoUsageSave } from "../usage-save";

const THINKING_MS = 3000;
const SUCCESS_MS = 2000;
const FADE_MS = 1500;

/** A PT run may be left here, alive and with what it has earned. */
export class PtSoudacheRetreatPhase extends Phase {
  override start(): void {
    // A save from the menu would keep both the saved uses and the run.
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
  if (!(await mayPlayOn())) {
    return;
  }
  if (await askRetreat(earned, await askSaveUsage("retreat"))) {
    await handleRetreat(earned);
    await returnToTitle();
  } else {
    undoUsageSave();
  }
}

function askRetreat(earned: number, areUsesSaved: boolean): Promise<boolean> {
  const notes = t("ptMode:retreat.notes", { shown: getPay(getPayout(earned)) });
  return askYesNo(t(areUsesSaved ? "ptMode:retreat.askSaved" : "ptMode:retreat.ask"), {
    notes,
    waiting: t("ptMode:retreat.wait"),
    delay: THINKING_MS,
    startsOnNo: true,
    isNoFinal: true,
  });
}

async function handleRetreat(earned: number): Promise<void> {
  const total = getPayout(earned);
  const message = t("partyUiHandler:ptSoudacheRetreatSuccess", { earned: getPay(total) });
  await Promise.all([endPtRun("retreated", total), tell(message, SUCCESS_MS)]);
}

async function returnToTitle(): Promise<void> {
  await fadeAway(FADE_MS);
  globalScene.reset();
  globalScene.ui.resetModeChain();
  globalScene.pushPhase(phases.create("TitlePhase"));
}

declare module "../../core/phase" {
  interface PhaseClasses {
    PtSoudacheRetreatPhase: typeof PtSoudacheRetreatPhase;
  }
}
