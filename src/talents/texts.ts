import type { TOptions } from "i18next";
import { i18n, t } from "../core/text/i18n";

export type TalentText = "name" | "shortDescription" | "fullDescription";

export const keyOfTalentText = (id: string, text: TalentText): string => `talent:talents.${id}.${text}`;

/** Never a bare key: the talents' texts are fetched late, and may not have come. */
export function safeT(key: string, fallback: string, values?: TOptions): string {
  return (i18n.exists(key) && t(key, values)) || fallback;
}
