import { i18n } from "./i18n";
import { isLanguage } from "./languages";

/** Whether a language has its own pictures of the words for types and statuses. English ones carry no language's name. */
export function hasAllLocalizedSprites(language = i18n.resolvedLanguage): boolean {
  return language !== "en" && isLanguage(language);
}

/** The key of an atlas of words, "types" or "statuses", in the player's language. */
export function getLocalizedAtlasKey(baseKey: string): string {
  return hasAllLocalizedSprites() ? `${baseKey}_${i18n.resolvedLanguage}` : baseKey;
}
