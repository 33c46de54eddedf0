import { DRAGONS } from "./dragons";
import type { Figure } from "./figure";
import { GREAT_BEASTS } from "./great-beasts";
import { GREAT_SPIRITS } from "./great-spirits";
import { GIANTS } from "./giants";
import { EARLY_MEGAS } from "./megas-early";
import { LATE_MEGAS } from "./megas-late";
import { MIDDLE_MEGAS } from "./megas-middle";
import { STARTERS } from "./starters";
import { STRANGERS } from "./strangers";
import { MYTHS } from "./myths";
import { SIBLINGS } from "./siblings";

/** Every body that one creature has to itself, by the word that its description uses. */
export const FIGURES = {
  ...DRAGONS,
  ...GREAT_BEASTS,
  ...GREAT_SPIRITS,
  ...SIBLINGS,
  ...MYTHS,
  ...STRANGERS,
  ...STARTERS,
  ...EARLY_MEGAS,
  ...MIDDLE_MEGAS,
  ...LATE_MEGAS,
  ...GIANTS,
};

export const figureOf = (body: string): Figure | undefined => (FIGURES as Record<string, Figure>)[body];
