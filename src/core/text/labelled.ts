import { t } from "./i18n";

/** "Mode: Classic", with the marks of the player's language. */
export const labelled = (label: string, value: string | number): string => t("common:labelled", { label, value });

/** "Lv.5", or "Lv.5/30" where the level comes with its cap. */
export const levelText = (level: number | string): string => t("common:level", { level });
