import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { t } from "../../../core/text/i18n";
import { handlePtSoudacheStart } from "../../../pt-mode/screens/ticket";
import { closeEryouProgression, hasUnsavedMembers, saveEryouPresetTeam } from "./preset-team";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

/** Puts the answers right above the screen's own message box. */
const ANSWERS_Y_OFFSET = 19;

/** False only for an empty party. */
export function tryStart(screen: Screen): boolean {
  const { party } = screen;
  if (party.members.length === 0) {
    return false;
  }
  if (party.isEryouTeam) {
    saveEryouPresetTeam(screen);
    return true;
  }
  const objection = getObjection(screen);
  const start = (): void => {
    globalScene.money = globalScene.gameMode.getStartingMoney();
    screen.handOver(party.toRecords(screen.preferences, screen.mirevaxSpecies));
  };
  if (objection) {
    screen.showNotice(objection);
  } else if (globalScene.gameMode.earnsPt) {
    void handlePtSoudacheStart(screen);
  } else {
    ask(screen, t("starterSelectUiHandler:confirmStartTeam"), start);
  }
  return true;
}

function getObjection(screen: Screen): string | null | undefined {
  const { gameData, gameMode } = globalScene;
  if (!screen.party.isValid()) {
    return t("starterSelectUiHandler:invalidParty");
  }
  if (!screen.party.hasFighter()) {
    return t("starterSelectUiHandler:noFighter");
  }
  return (gameMode.earnsPt ? screen.party.species : [])
    .map((species) =>
      gameData.checkPtSoudacheAbnormalCritter(species.getRootSpeciesId(), screen.preferencesOf(species).customIvs),
    )
    .find(Boolean);
}

export function tryExit(screen: Screen): void {
  if (screen.party.isEryouTeam) {
    const close = (): void => closeEryouProgression(screen);
    if (hasUnsavedMembers(screen)) {
      ask(screen, t("eryou/teams:leaveUnsaved"), close, { startsOnNo: true });
    } else {
      close();
    }
    return;
  }
  ask(screen, t("starterSelectUiHandler:confirmExit"), () => {
    const { currentPhase } = globalScene;
    if (phases.is(currentPhase, "SelectStarterPhase")) {
      // The screen stays in sight until the next one is ready.
      screen.blockInput = true;
      currentPhase.backOut();
    }
  });
}

/** No press reaches the screen meanwhile: it could change the party that is asked about. */
function ask(screen: Screen, question: string, onYes: () => void, look?: { startsOnNo: boolean }): void {
  const no = (): void => screen.comeBack();
  const yes = (): void => {
    screen.comeBack();
    onYes();
  };
  screen.blockInput = true;
  screen.showText(question, { delay: 0 });
  void globalScene.ui.setModeWithoutClear(UiMode.CONFIRM, { yes, no, yOffset: ANSWERS_Y_OFFSET, ...look });
}
