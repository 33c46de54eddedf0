import { loadLateTexts } from "../core/text/i18n";

/** Fetches the mode's screens and texts, which no start of the game waits for. Every way into the mode does. */
export async function loadEryou(): Promise<void> {
  await Promise.all([import("./screens/all"), loadLateTexts("eryou"), loadLateTexts("constellations")]);
}
