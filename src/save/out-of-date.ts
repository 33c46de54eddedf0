import { type Phase, phases } from "../battle/phase";
import { GameDataType } from "../core/enums/save";
import { globalScene } from "../core/global-scene";
import { fixedInt } from "../core/holders";
import { clientSessionId, isStillSignedIn } from "./account";
import type { GameData } from "./game-data";
import type { Player } from "./player";
import { changeNote } from "./server-copies";
import { tryToStore, userKey } from "./storage";

// Of all pages in which a player has the game open, the one that loaded the save last may write. The server sees to
// that for its own copy. The tabs of one browser share a storage as well, and settle it there.

const LOOK_AGAIN_MS = 100;

const ownerKey = ({ name }: Player): string => `openPage_${name}`;

/** From now on this page writes. */
export function takeSavesOver(gameData: GameData): void {
  gameData.isOutOfDate = false;
  tryToStore(ownerKey(gameData.player), clientSessionId);
}

/** Then what is stored on the device is that tab's, and newer than anything this one knows. */
export function isOpenInAnotherTab(player: Player): boolean {
  return (localStorage.getItem(ownerKey(player)) ?? clientSessionId) !== clientSessionId;
}

/** To be asked before every change to a save. A no has already queued the reload, or comes too late to need one. */
export function mayWrite(gameData: GameData): boolean {
  if (gameData !== globalScene.gameData) {
    // Somebody has signed in since, perhaps the same player, who may have got further.
    return false;
  }
  if (isOpenInAnotherTab(gameData.player)) {
    reloadSaves(gameData);
  }
  return !gameData.isOutOfDate;
}

/**
 * To be asked after every save. It has gone where it belongs, under the name and the session of the page's player; but when
 * somebody has signed out or in on another page since, this one begins again at the login.
 */
export function followSignIns(gameData: GameData): void {
  if (!isStillSignedIn(gameData.player)) {
    reloadSaves(gameData);
  }
}

export const saysOutOfDate = (answer: string): boolean => answer.startsWith("session out of date");

/** Deals with an error text of the server. */
export function noteRefusal(gameData: GameData, answer: string): void {
  console.error(answer);
  if (saysOutOfDate(answer)) {
    reloadSaves(gameData);
  }
}

/** The save or the page belongs to somebody else now: what is in memory is worth nothing more, and all is read anew. */
export function reloadSaves(gameData: GameData): void {
  if (gameData.isOutOfDate) {
    return;
  }
  gameData.isOutOfDate = true;
  const { player } = gameData;
  if (player !== globalScene.player) {
    return;
  }
  if (isStillSignedIn(player) && !isOpenInAnotherTab(player)) {
    // At once, should the page be closed before the reload: what it has just saved would pass for the newest.
    changeNote(player, userKey(player, GameDataType.SYSTEM), (note) => ({ ...note, isOvertaken: true }));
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
