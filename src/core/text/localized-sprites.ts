import { i18n } from "./i18n";

const languages = new Set(["es-ES", "fr", "de", "it", "zh-CN", "zh-TW", "pt-BR", "ko", "ja"]);

/** Whether a language has its own pictures of the words for types and statuses. */
export function hasAllLocalizedSprites(language = i18n.resolvedLanguage): boolean {
  return language !== undefined && languages.has(language);
}

/** The key of an atlas of words, "types" or "statuses", in the player's language. */
export function getLocalizedAtlasKey(baseKey: string): string {
  return hasAllLocalizedSprites() ? `${baseKey}_${i18n.resolvedLanguage}` : baseKey;
}
