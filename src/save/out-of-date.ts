import { globalScene } from "../core/global-scene";
import { fixedInt } from "../core/fixed-int";
import { type Phase, phases } from "../core/phase";
import { beforeTimeout, BRIEF_WAIT_MS } from "../core/platform/timeout";
import { clientSessionId, isStillSignedIn } from "./account";
import type { GameData } from "./game-data";
import type { Player } from "./player";
import { changeNote } from "./server-copies";
import { systemKey, tryToStore } from "./storage";

// A player may have the game open in several pages. Any may look at the saves, and play on from what it has read until
// another page has changed them: then it has to read them anew. The server sees to that for its own copy. The tabs of one
// browser share a storage as well, and settle it there: whoever writes leaves a new stamp.

const LOOK_AGAIN_MS = 100;

const stampKey = ({ name }: Player): string => `openPage_${name}`;
let stamps = 0;

/** What this page knows from now on is what is stored. */
export function beginReading(gameData: GameData): void {
  const { player } = gameData;
  gameData.isOutOfDate = false;
  player.stamp = localStorage.getItem(stampKey(player));
  if (player.stamp && !player.stamp.includes(" ")) {
    // Of a page with an older game: it writes unseen, under the one stamp it has, until it finds another.
    stampSaves(player);
  }
}

/** Tells the other tabs that what they know is out of date. */
export function stampSaves(player: Player): void {
  const stamp = `${clientSessionId} ${++stamps}`;
  if (tryToStore(stampKey(player), stamp)) {
    player.stamp = stamp;
  }
}

/** Then what is stored on the device is that tab's, and newer than anything this one knows. */
export function isOpenInAnotherTab(player: Player): boolean {
  return (localStorage.getItem(stampKey(player)) ?? player.stamp) !== player.stamp;
}

/** To be asked before every change to a save. From a yes on this is the page that plays. */
export function mayWrite(gameData: GameData): boolean {
  const isAllowed = isUpToDate(gameData);
  if (isAllowed) {
    stampSaves(gameData.player);
  }
  return isAllowed;
}

/** For what disturbs nobody who plays in another page. A no has already queued the reload, or comes too late to need one. */
export function isUpToDate(gameData: GameData): boolean {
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

/**
 * To be asked before a run goes on or ends. After a no the present phase only has to end: the saves are read anew. A slow
 * server is not waited for, and tells its no while the game goes on.
 */
export const mayPlayOn = async (): Promise<boolean> =>
  (await beforeTimeout(globalScene.gameData.verify(), BRIEF_WAIT_MS)) ?? true;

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
    changeNote(player, systemKey(player), (note) => ({ ...note, isOvertaken: true }));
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
