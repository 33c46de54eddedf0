import type { ReadCallback, ResourceKey } from "i18next";
import HttpBackend from "i18next-http-backend";
import { fetchFile } from "../platform/requests";
import { appVersion } from "../version";
import { withHash } from "./file-hashes";
import { fileOf, lateFolderOf, packOf } from "./namespaces";

/** A language's texts by file name, without the ending. */
type Pack = Record<string, ResourceKey>;

/** Reads all texts of a language from one file where the build has packed them, else one namespace after the other. */
export class TextBackend extends HttpBackend {
  readonly #packs = new Map<string, Promise<Pack | undefined>>();

  override read(language: string, namespace: string, callback: ReadCallback): void {
    const name = packOf(language, lateFolderOf(fileOf(namespace)));
    if (!this.#packs.has(name)) {
      this.#packs.set(name, fetchPack(name));
    }
    void this.#packs.get(name)!.then((pack) => {
      if (pack) {
        callback(null, pack[fileOf(namespace)] ?? {});
        return;
      }
      // It may be within reach the next time.
      this.#packs.delete(name);
      super.read(language, namespace, (error, texts) => {
        // Every language has these; others may be left out.
        if (error && namespace === "menu") {
          console.warn(`Could not load the texts of "${language}"; others stand in for them.`);
        }
        // An error would have the start wait for further tries.
        callback(null, error ? {} : texts);
      });
    });
  }
}

/** In milliseconds, before each further try. */
const WAITS_MS = [300, 1000, 3000];

/** Nothing where there is no such file. One that a bad line keeps back is asked for again before others stand in. */
async function fetchPack(name: string): Promise<Pack | undefined> {
  const address = withHash(`locales/${name}.json`, `?v=${appVersion}`);
  const response = await fetchFile(address, WAITS_MS).catch(() => undefined);
  return response?.ok ? parse(await response.text()) : undefined;
}

/** Writers stress words with `**`. The game's letters have no bold, so players see the words alone. */
export const parseTexts = (text: string): Pack => JSON.parse(text.replaceAll("**", "")) as Pack;

/** A host without the file may answer with a page. */
function parse(text: string): Pack | undefined {
  try {
    return parseTexts(text);
  } catch {
    return undefined;
  }
}
