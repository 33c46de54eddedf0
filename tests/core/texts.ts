import { readFile } from "node:fs/promises";
import { i18n, initI18n, LANGUAGE_KEY } from "../../src/core/text/i18n";

/** Lets the game read its own texts from the disk, in the given language. Fonts are only noted. */
export async function loadTexts(language: string): Promise<void> {
  globalThis.fetch = async (input) => {
    const path = String(input).replace(/\?.*/, "");
    try {
      // From the project's root, where every program starts: this file may have been bundled into another folder.
      return new Response(await readFile(path));
    } catch {
      return new Response(null, { status: 404 });
    }
  };
  localStorage.setItem(LANGUAGE_KEY, language);
  await initI18n();
  await i18n.changeLanguage(language);
}

/** Stands in for the page's fonts, and keeps what was loaded. */
export const loadedFonts: { family: string; source: string }[] = [];

class NotedFont {
  constructor(
    readonly family: string,
    readonly source: string,
  ) {}
  load = async (): Promise<this> => this;
}
Object.assign(globalThis, { FontFace: NotedFont });
Object.assign(document, { fonts: { add: (font: NotedFont) => loadedFonts.push(font) } });
