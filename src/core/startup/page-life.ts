import { globalScene } from "../global-scene";

let isSoundPaused = false;

/** Silence while the player is elsewhere. Both may come before there is a game. */
export function handleAppBackground(): void {
  if (globalScene) {
    globalScene.systemAudioPaused = true;
    globalScene.sound?.pauseAll();
    isSoundPaused = true;
  }
}

export function handleAppForeground(): void {
  if (!globalScene) {
    return;
  }
  globalScene.systemAudioPaused = false;
  if (isSoundPaused) {
    globalScene.sound?.resumeAll();
    isSoundPaused = false;
  }
}

/** Keeps the screen on where the browser can. It lets go whenever the page is hidden. */
export async function requestWakeLock(): Promise<void> {
  await navigator.wakeLock?.request("screen").catch(() => {});
}

export function followVisibility(): void {
  document.addEventListener("visibilitychange", () => {
    if (document.hidden) {
      handleAppBackground();
    } else {
      void requestWakeLock();
      handleAppForeground();
    }
  });
}
