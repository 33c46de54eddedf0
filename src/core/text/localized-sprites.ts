import { i18n } from "./i18n";
import { isLanguage } from "./languages";

/** Whether a language has its own pictures of the words for types and statuses. English ones carry no language's name. */
export function hasAllLocalizedSprites(language = i18n.resolvedLanguage): boolean {
  return language !== "en" && isLanguage(language);
}

/** Languages whose panels in battle do not say "HP", "Lv", "ATK" as the English ones do. */
export const languagesWithOwnPanels: readonly (string | undefined)[] = ["es-ES", "it", "fr", "de", "pt-BR", "ca-ES"];

/** The file of a picture with words of the panels on it, which goes by one key in every language. */
export const getPanelFile = (key: string, language = i18n.resolvedLanguage): string =>
  languagesWithOwnPanels.includes(language) ? `${key}_${language}` : key;

/** The key of an atlas of words, "types" or "statuses", in the player's language. */
export function getLocalizedAtlasKey(baseKey: string): string {
  return hasAllLocalizedSprites() ? `${baseKey}_${i18n.resolvedLanguage}` : baseKey;
}
