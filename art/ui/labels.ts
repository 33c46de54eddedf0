import { languageCodes } from "../../src/core/text/languages";

/** The words within pictures: a language's short names of types, statuses and a panel's values, and of the events on its banners. */
export type Labels = Readonly<Record<"type" | "status" | "panel" | "event", Readonly<Record<string, string>>>>;

const files = import.meta.glob<Labels>("../../locales/*/pictures.json", { eager: true, import: "default" });

/** English stands in for what a language lacks. */
export function labelsOf(language: string): Labels {
  const english = files["../../locales/en/pictures.json"]!;
  const own = files[`../../locales/${language}/pictures.json`];
  return {
    type: { ...english.type, ...own?.type },
    status: { ...english.status, ...own?.status },
    panel: { ...english.panel, ...own?.panel },
    event: { ...english.event, ...own?.event },
  };
}

/** Every language but English, whose pictures carry no language's name. */
export const translatedLanguages = languageCodes.filter((language) => language !== "en");
