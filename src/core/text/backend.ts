import type { ReadCallback, ResourceKey } from "i18next";
import HttpBackend from "i18next-http-backend";
import { appVersion } from "../version";
import { fileOf } from "./namespaces";

/** A language's texts by file name, without the ending. */
type Pack = Record<string, ResourceKey>;

/** Reads all texts of a language from one file where the build has packed them, else one namespace after the other. */
export class TextBackend extends HttpBackend {
  readonly #packs = new Map<string, Promise<Pack | undefined>>();

  override read(language: string, namespace: string, callback: ReadCallback): void {
    if (!this.#packs.has(language)) {
      this.#packs.set(language, fetchPack(language));
    }
    void this.#packs.get(language)!.then((pack) => {
      if (pack) {
        callback(null, pack[fileOf(namespace)] ?? {});
        return;
      }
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

async function fetchPack(language: string): Promise<Pack | undefined> {
  try {
    const response = await fetch(`./locales/${language}.json?v=${appVersion}`);
    return response.ok ? ((await response.json()) as Pack) : undefined;
  } catch {
    return undefined;
  }
}
