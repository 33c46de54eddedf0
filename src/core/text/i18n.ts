import { createInstance, type TOptions } from "i18next";
import LanguageDetector from "i18next-browser-languagedetector";
import { KoreanPostpositionProcessor } from "i18next-korean-postposition-processor";
import { fetchFile } from "../platform/requests";
import { appVersion } from "../version";
import { parseTexts, TextBackend } from "./backend";
import { elision } from "./elision";
import { initFonts } from "./fonts";
import { languageCodes } from "./languages";
import { fileOf, type LateFolder, lateFolderOf, namespaces } from "./namespaces";

/** The player's language, as the settings store it. */
export const LANGUAGE_KEY = "vnLang";

export const i18n = createInstance();

/** The text of a key such as "common:money", or of the first key that has one. A key without any text comes back itself. */
export function t(key: string | string[], options?: TOptions): string {
  return i18n.t(key, options) as string;
}

const translateFully = i18n.t.bind(i18n) as typeof t;
i18n.t = ((key, options) =>
  (!options && typeof key === "string" && findPlainText(key)) ||
  translateFully(key, options)) satisfies typeof t as typeof i18n.t;

/** What makes a text more than it reads: values, other texts, particles. */
const MARKS = /\{\{|\$t\(|\[\[/;

/** The tables ask for thousands of plain names, and the catalogue's full way takes ten times as long for each. */
function findPlainText(key: string): string | undefined {
  const colon = key.indexOf(":");
  let found: unknown = i18n.store?.data[i18n.resolvedLanguage ?? ""]?.[key.slice(0, colon)];
  for (const step of key.slice(colon + 1).split(".")) {
    found = (found as Record<string, unknown> | undefined)?.[step];
  }
  return colon > 0 && typeof found === "string" && !MARKS.test(found) ? found : undefined;
}

/** Behind an ㄹ "으로" is "로", as it is behind a vowel: "불로". The package doesn't know that. */
class KoreanParticles extends KoreanPostpositionProcessor {
  override process(text: string): string {
    return super.process(
      text.replace(/([가-힣])\[\[으로\]\]/g, (all, syllable: string) =>
        endsInRieul(syllable) ? `${syllable}로` : all,
      ),
    );
  }
}

/** Syllables are sorted by their last sound: none, then 27 consonants, of which ㄹ is the eighth. */
const endsInRieul = (syllable: string): boolean => (syllable.charCodeAt(0) - "가".charCodeAt(0)) % 28 === 8;

const koreanParticles = new KoreanParticles();

let initialized = false;

/** Loads the texts and fonts of the player's language. Nothing may look up a text before. */
export async function initI18n(): Promise<void> {
  if (initialized) {
    return;
  }
  initialized = true;

  await i18n
    .use(TextBackend)
    .use(LanguageDetector)
    .use(koreanParticles)
    .use(elision)
    .init({
      fallbackLng: "en",
      supportedLngs: languageCodes,
      ns: namespacesIn(undefined),
      defaultNS: "menu",
      initAsync: false,
      backend: {
        loadPath: ([language]: string[], [namespace]: string[]) => textPath(language!, namespace!),
        parse: parseTexts,
        alternateFetch: (address: string) => fetchFile(address),
      },
      // What is detected is stored too: the fonts go by the stored language.
      detection: { order: ["localStorage", "navigator"], caches: ["localStorage"], lookupLocalStorage: LANGUAGE_KEY },
      // Right for the canvas. In the page's own elements, set a text as text and never as markup.
      interpolation: { escapeValue: false },
      postProcess: [koreanParticles.name, elision.name],
    });
  document.documentElement.lang = i18n.language;
  i18n.services.formatter?.add("money", i18nMoneyFormatter);
  i18n.services.formatter?.add("inside", insideSentence);
  await initFonts(localStorage.getItem(LANGUAGE_KEY) ?? undefined);
}

/** Whoever is about to show texts of the folder waits for this. What could not be fetched before is tried again. */
export async function loadLateTexts(folder: LateFolder): Promise<void> {
  const wanted = namespacesIn(folder);
  const isLost = (namespace: string): boolean =>
    i18n.hasResourceBundle("en", namespace) && Object.keys(i18n.getResourceBundle("en", namespace)).length === 0;
  await (wanted.some(isLost) ? i18n.reloadResources([...i18n.languages], wanted) : i18n.loadNamespaces(wanted));
}

/** False when not one of them has come, in whatever language. */
export const hasLateTexts = (folder: LateFolder): boolean =>
  i18n.languages.some((language) =>
    namespacesIn(folder).some((namespace) => Object.keys(i18n.getResourceBundle(language, namespace) ?? {}).length > 0),
  );

const namespacesIn = (folder: LateFolder | undefined): string[] =>
  namespaces.filter((namespace) => lateFolderOf(fileOf(namespace)) === folder);

export function textPath(language: string, namespace: string): string {
  return `./locales/${language}/${fileOf(namespace)}.json?v=${appVersion}`;
}

/** A creature's name as it stands within a sentence: "wild Ebbin", and not "Wild Ebbin" as at the beginning. */
function insideSentence(name: unknown): string {
  const text = String(name);
  const affixes = ["wild", "foe"].map((kind) => t(`battle:${kind}CritterWithAffix`, { critterName: "" }));
  return affixes.some((affix) => text.startsWith(affix)) ? text.charAt(0).toLowerCase() + text.slice(1) : text;
}

/** An amount as texts show it: the markup gives it the colours of money. */
export function i18nMoneyFormatter(amount: unknown): string {
  if (Number.isNaN(Number(amount))) {
    console.warn(`i18nMoneyFormatter: value "${amount}" is not a number!`);
  }
  return `@[MONEY]{${t("common:money", { amount })}}`;
}
