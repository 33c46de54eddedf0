import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { beforeTimeout } from "../../core/platform/timeout";
import { t } from "../../core/text/i18n";
import { savesAnswered } from "../../save/server-copies";
import type { MenuUiHandler } from "./menu-ui-handler";

/** The device has the save already. A slower server gets it while the title comes up. */
const SERVER_PATIENCE_MS = 2000;

/** Until the first order of a wave has been given, all is as it was saved. */
const BEFORE_FIRST_ORDER = ["EncounterPhase", "LevelCapPhase", "MysteryEncounterPhase", "CommandPhase"] as const;

/** Whether whoever leaves the run now loses something: it goes on from where its wave began. */
export function losesWave(): boolean {
  const { currentBattle: battle, currentPhase } = globalScene;
  if (!battle) {
    return false;
  }
  // A squad is asked again after each member's action, and a safari after each catch.
  const hasActed =
    battle.turn > 1 ||
    [...battle.actedThisTurn].some((critter) => critter.isPlayer()) ||
    !!battle.mysteryEncounter?.continuousEncounter;
  return hasActed || !BEFORE_FIRST_ORDER.some((phase) => phases.is(currentPhase, phase));
}

export function saveAndQuit(menu: MenuUiHandler): true {
  return leave(menu, losesWave(), async () => {
    try {
      await beforeTimeout(
        globalScene.gameData.saveAll({ skipAccountCheck: true, sync: true, storedSession: true, storedSystem: true }),
        SERVER_PATIENCE_MS,
      );
    } finally {
      globalScene.reset({ rebuildDisplay: true });
    }
  });
}

export function logOut(menu: MenuUiHandler): true {
  return leave(menu, !!globalScene.currentBattle, async () => {
    const { player } = globalScene;
    // A request that overtakes the last save would close the door on it.
    await beforeTimeout(savesAnswered(player), SERVER_PATIENCE_MS);
    await player.api.account.logout();
    globalScene.reset({ rebuildDisplay: true, newGameData: true });
  });
}

/** What has happened since the wave began is not saved: the player should know. */
function leave(menu: MenuUiHandler, losesProgress: boolean, act: () => Promise<void>): true {
  const go = (): void => {
    void globalScene.ui.setMode(UiMode.LOADING, { fadeOut: () => void act() });
  };
  if (losesProgress) {
    menu.ask(t("menuUiHandler:losingProgressionWarning"), go);
  } else {
    go();
  }
  return true;
}
