import { readFileSync } from "node:fs";
import { i18n, initI18n, LANGUAGE_KEY, loadLateTexts } from "../../src/core/text/i18n";

/** Lets the game read its own texts from the disk, in the given language. */
export async function loadTexts(language: string): Promise<void> {
  globalThis.fetch = async (input) => {
    const path = String(input).replace(/\?.*/, "");
    try {
      // From the project's root, where every program starts: this file may have been bundled into another folder.
      // At once: while the disk took its time, the virtual clock would run on, further on a busy machine.
      return new Response(readFileSync(path));
    } catch {
      return new Response(null, { status: 404 });
    }
  };
  localStorage.setItem(LANGUAGE_KEY, language);
  await initI18n();
  await i18n.changeLanguage(language);
  await loadLateTexts("run");
}
