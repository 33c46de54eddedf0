import { i18n } from "./i18n";

// Figures as the player's language writes them.

/** With its digits in groups: "20,000", and "20.000" in German. */
export const groupDigits = (amount: number): string => write(amount);

/** With so many decimals: "3.5", and "3,5" in German. */
export const writeDecimals = (figure: number, decimals: number): string =>
  write(figure, { minimumFractionDigits: decimals, maximumFractionDigits: decimals });

/** 0.035 is "3.5%", and "3,5 %" in German. */
export const writePercent = (fraction: number, leastDecimals = 0): string =>
  write(fraction, { style: "percent", minimumFractionDigits: leastDecimals, maximumFractionDigits: 1 });

function write(figure: number, form?: Intl.NumberFormatOptions): string {
  // The narrow space of French is in no pixel font.
  return figure.toLocaleString(i18n.resolvedLanguage, form).replaceAll("\u202f", "\u00a0");
}
