import { playProgram } from "./core/play-program";
import { loadLateTexts } from "./core/text/i18n";
import { lateFolders } from "./core/text/namespaces";
import { loadEryou } from "./eryou/load";

/**
 * Fetches all that a browser's page gets only when it is needed. The phone's app can't wait for that: with an update that
 * the player removes, the files of the program that is running are gone.
 */
export async function loadLateProgram(): Promise<void> {
  const parts = await Promise.allSettled([
    playProgram(),
    loadEryou(),
    import("./anims/cut-ins/constellation-anims"),
    import("./anims/cut-ins/jieming-anims"),
    import("./overlays/legendary/manager"),
    ...lateFolders.map(loadLateTexts),
  ]);
  for (const part of parts) {
    if (part.status === "rejected") {
      console.warn("A part of the program has not come, and may be missing later:", part.reason);
    }
  }
}
