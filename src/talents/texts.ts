import type { TOptions } from "i18next";
import { i18n, t } from "../core/text/i18n";
import { groupDigits } from "../core/text/numbers";
import { type Figures, readHpLimit } from "./definition";

export type TalentText = "name" | "shortDescription" | "fullDescription";

export const keyOfTalentText = (id: string, text: TalentText): string => `talent:talents.${id}.${text}`;

/** Never a bare key: the talents' texts are fetched late, and may not have come. */
export function safeT(key: string, fallback: string, values?: TOptions): string {
  return (i18n.exists(key) && t(key, values)) || fallback;
}

/** A row's figures as its texts name them: without a sign, a share in percent, and a fraction by its lower number. */
export function writeFigures(figures: Figures): Record<string, string> {
  const written: Record<string, string> = {};
  for (const [name, value] of Object.entries(figures)) {
    const figure = name === "condition" ? readHpLimit(value as string) : value;
    if (typeof figure === "number") {
      const size = Math.abs(figure);
      written[name] = groupDigits(name.endsWith("Fraction") ? 1 / size : size < 1 ? 100 * size : size);
    }
  }
  return written;
}
