import { t } from "./i18n";

/** "Mode: Classic", with the marks of the player's language. */
export const labelled = (label: string, value: string | number): string => t("common:labelled", { label, value });
