import type { SpeciesId } from "../../../core/enums/species-id";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { EryouActionResult } from "../../result";
import { type EryouEvolutionOption, evolve } from "../../roster/evolutions";
import { getOrCreateProgress } from "../../roster/progress";

const STACKED_SCREENS = new Set([
  UiMode.ERYOU_EVOLVE,
  UiMode.ERYOU_LEVELUP,
  UiMode.ERYOU_HELD_ITEM,
  UiMode.ERYOU_SYNTHESIS,
  UiMode.ERYOU_TRAINING,
  UiMode.ERYOU_REVELATION,
  UiMode.ERYOU_SEARCH,
  UiMode.STARTER_SELECT,
]);

/**
 * Pays, and leaves the screens for the evolution's scene, which leads back to the roster.
 * The stage is unlocked in the save that holds the payment: closing the page meanwhile loses nothing.
 */
export function startEvolution(
  rootId: SpeciesId,
  option: EryouEvolutionOption,
  onPaid?: (message: string) => void,
): EryouActionResult {
  const { gameData, ui } = globalScene;
  const data = gameData.getEryouData();
  const result = evolve(data, rootId, option);
  if (!result.ok) {
    ui.playError();
    return result;
  }
  const progress = getOrCreateProgress(data, rootId);
  const from = progress.selectedForm;
  progress.unlockedForms = [...new Set([...progress.unlockedForms, option.evoSpeciesId])];
  progress.selectedForm = option.evoSpeciesId;
  void gameData.saveSystem();
  onPaid?.(result.message);

  clearStackedEryouScreens();
  void ui.setMode(UiMode.MESSAGE);
  try {
    globalScene.clearPhaseQueue();
    globalScene.pushPhase(phases.create("EryouEvolvePhase", rootId, option, from));
    globalScene.shiftPhase();
  } catch (error) {
    console.error("[ERYOU] 进化动画启动失败（进化结果已生效）：", error);
    returnToProgression();
  }
  return result;
}

function clearStackedEryouScreens(): void {
  const { ui } = globalScene;
  const open = [...ui.getModeChain(), ui.getMode()];
  open.filter((mode) => STACKED_SCREENS.has(mode)).forEach((mode) => ui.handlers[mode]!.clear());
  ui.resetModeChain();
}

function returnToProgression(): void {
  clearStackedEryouScreens();
  void globalScene.ui.setMode(UiMode.STARTER_SELECT, { eryou: {}, resumes: true });
}
