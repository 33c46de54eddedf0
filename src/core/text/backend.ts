import type { ReadCallback, ResourceKey } from "i18next";
import HttpBackend from "i18next-http-backend";
import { appVersion } from "../version";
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

async function fetchPack(name: string): Promise<Pack | undefined> {
  try {
    const response = await fetch(`./locales/${name}.json?v=${appVersion}`);
    return response.ok ? ((await response.json()) as Pack) : undefined;
  } catch {
    return undefined;
  }
}
