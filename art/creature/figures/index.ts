import { DRAGONS } from "./dragons";
import type { Figure } from "./figure";
import { GREAT_BEASTS } from "./great-beasts";
import { GREAT_SPIRITS } from "./great-spirits";
import { MYTHS } from "./myths";
import { SIBLINGS } from "./siblings";

/** Every body that one creature has to itself, by the word that its description uses. */
export const FIGURES = { ...DRAGONS, ...GREAT_BEASTS, ...GREAT_SPIRITS, ...SIBLINGS, ...MYTHS };

export const figureOf = (body: string): Figure | undefined => (FIGURES as Record<string, Figure>)[body];
