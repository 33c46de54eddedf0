import { GameModes } from "../core/enums/run";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { t } from "../core/text/i18n";
import type { EryouRun } from "../run/eryou-run";
import type { TitlePhase } from "./title-phase";

/** Where the lobby's entries lead. */
export interface EryouLobbyController {
  openTraining(teamIndex: number): void;
  openGuide(): void;
  openHeldItemSynthesis(): void;
  openRevelationUpgrade(): void;
  openRevelationSynthesis(): void;
  openShop(): void;
  startRun(run: EryouRun): void;
  startTrial(): void;
  openLanRoom(): void;
  back(): void;
}

export function eryouLobbyController(title: TitlePhase): EryouLobbyController {
  const { ui } = globalScene;
  const backTo = (focus: string) => (): void => title.openEryouLobby(focus);
  return {
    openTraining: (teamIndex) =>
      void ui.setMode(UiMode.STARTER_SELECT, { eryou: { teamIndex, onClose: backTo(`team${teamIndex}`) } }),
    openGuide: () => void ui.setOverlayMode(UiMode.ERYOU_GUIDE),
    openHeldItemSynthesis: () => void ui.setMode(UiMode.ERYOU_HELD_SYNTHESIS, { onBack: backTo("synthesis") }),
    openRevelationUpgrade: () =>
      void ui.setMode(UiMode.ERYOU_REVELATION_UPGRADE, { rootId: 1, onClosed: backTo("revelationUpgrade") }),
    openRevelationSynthesis: () =>
      void ui.setMode(UiMode.ERYOU_REVELATION_SYNTHESIS, { onBack: backTo("revelationSynthesis") }),
    openShop: () => void ui.setMode(UiMode.ERYOU_SHOP, { onBack: backTo("shop") }),
    startRun: (run) => title.launchEryouRun(run),
    startTrial: () => title.startSelectedMode(GameModes.QORVA),
    openLanRoom: () => {
      void ui.setMode(UiMode.MESSAGE);
      ui.showText(t("eryou/lobby:lan.notice"), { callback: backTo("lan"), prompt: true });
    },
    back: () => title.backToTitleMenu(),
  };
}
