/**
 * Every language by its own name, as the settings offer them. A further one is a line here and a folder of texts in
 * locales/, which may grow text by text: what it lacks shows in English. `npm run texts` lists that, and the tests want it
 * of all languages that tests/core/locales.test.ts does not call growing.
 */
export const languages = {
  en: "English",
  "es-ES": "Español (ES)",
  it: "Italiano",
  fr: "Français",
  de: "Deutsch",
  "pt-BR": "Português (BR)",
  "zh-CN": "简体中文",
  "zh-TW": "繁體中文",
  ko: "한국어",
  ja: "日本語",
  "ca-ES": "Català",
} as const;

export type Language = keyof typeof languages;

export const languageCodes = Object.keys(languages) as Language[];

export const isLanguage = (code: string | undefined): code is Language => code !== undefined && code in languages;
