import { type Phase, phases } from "../battle/phase";
import { GameDataType } from "../core/enums/save";
import { globalScene } from "../core/global-scene";
import { fixedInt } from "../core/holders";
import { clientSessionId, loggedInUser } from "./account";
import type { GameData } from "./game-data";
import { changeNote } from "./server-copies";
import { tryToStore, userKey } from "./storage";

// Of all pages in which a player has the game open, the one that loaded the save last may write. The server sees to
// that for its own copy. The tabs of one browser share a storage as well, and settle it there.

const LOOK_AGAIN_MS = 100;

const ownerKey = (): string => `openPage_${loggedInUser?.username}`;

/** From now on this page writes. */
export function takeSavesOver(gameData: GameData): void {
  gameData.isOutOfDate = false;
  tryToStore(ownerKey(), clientSessionId);
}

/** Then what is stored on the device is that tab's, and newer than anything this one knows. */
export function isOpenInAnotherTab(): boolean {
  return (localStorage.getItem(ownerKey()) ?? clientSessionId) !== clientSessionId;
}

/** To be asked before every change to a save. A no has already queued the reload. */
export function mayWrite(gameData: GameData): boolean {
  if (isOpenInAnotherTab()) {
    reloadSaves(gameData);
  }
  return !gameData.isOutOfDate;
}

export const saysOutOfDate = (answer: string): boolean => answer.startsWith("session out of date");

/** Deals with an error text of the server. */
export function noteRefusal(gameData: GameData, answer: string): void {
  console.error(answer);
  if (saysOutOfDate(answer)) {
    reloadSaves(gameData);
  }
}

/** Another page owns the save now: what this one has in memory is worth nothing, and the save is read anew. */
export function reloadSaves(gameData: GameData): void {
  if (gameData.isOutOfDate) {
    return;
  }
  gameData.isOutOfDate = true;
  if (!isOpenInAnotherTab()) {
    // At once, should the page be closed before the reload: what it has just saved would pass for the newest.
    changeNote(userKey(GameDataType.SYSTEM), (note) => ({ ...note, isOvertaken: true }));
  }
  globalScene.clearPhaseQueue();
  const reload = phases.create("ReloadSessionPhase");
  globalScene.unshiftPhase(reload);
  cutMenusShort(reload);
}

/**
 * In a run the next phase is never far. Outside of one a single phase lasts for as long as the player looks around, and all
 * he did meanwhile would be lost. Not at once: the save may come from a screen that is just being changed.
 */
function cutMenusShort(reload: Phase): void {
  globalScene.time.delayedCall(fixedInt(LOOK_AGAIN_MS), () => {
    const { currentBattle, currentPhase, phaseQueuePrepend, ui } = globalScene;
    if (currentBattle || !phaseQueuePrepend.includes(reload) || phases.is(currentPhase, "ReloadSessionPhase")) {
      return;
    }
    if (ui.overlayActive) {
      cutMenusShort(reload);
    } else {
      globalScene.currentPhase?.abandon();
    }
  });
}
