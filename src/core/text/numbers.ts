import { i18n } from "./i18n";

/** A number with its digits in groups, as the player's language writes it. */
export function groupDigits(amount: number): string {
  // The narrow space of French is in no pixel font.
  return amount.toLocaleString(i18n.resolvedLanguage).replaceAll("\u202f", "\u00a0");
}
