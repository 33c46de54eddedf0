/*
 * Gathers the separate tables of creature figures into one lookup from word to figure. Each
 * imported table is a plain record; the list below puts them in a fixed order, and the map is
 * built from that list once, when the module loads. A table that is imported but not listed adds
 * nothing to the map.
 */
import type { Figure } from "./figure";
import { CHANGES } from "./forms/changes";
import { COSTUMES } from "./forms/costumes";
import { GIANTS } from "./forms/giants";
import { EARLY_MEGAS } from "./forms/megas-early";
import { LATE_MEGAS } from "./forms/megas-late";
import { MIDDLE_MEGAS } from "./forms/megas-middle";
import { TYPED_LEGENDS } from "./forms/types";
import { DRAGONS } from "./legends/dragons";
import { GREAT_BEASTS } from "./legends/great-beasts";
import { GREAT_SPIRITS } from "./legends/great-spirits";
import { LAKES } from "./legends/lakes";
import { KEEPERS } from "./legends/keepers";
import { MYTHS } from "./legends/myths";
import { SIBLINGS } from "./legends/siblings";
import { WANDERERS } from "./legends/wanderers";
import { RELICS } from "./legends/relics";
import { STRANGERS } from "./legends/strangers";
import { CRAWLERS } from "./ordinary/crawlers";
import { FAUNA } from "./ordinary/fauna";
import { GREENS } from "./ordinary/greens";
import { REGIONAL } from "./ordinary/regional";
import { SERPENTS } from "./ordinary/serpents";
import { SPOOKS } from "./ordinary/spooks";
import { EARLY_STARTERS } from "./ordinary/starters";
import { LATE_STARTERS } from "./ordinary/starters-late";
import { STONES } from "./ordinary/stones";
import { SWIMMERS } from "./ordinary/swimmers";
import { WARES } from "./ordinary/wares";

/**
 * Order matters only when two tables share a key: the map is filled from first to last, so the
 * later entry silently replaces the earlier one. If CHANGES also had a "lastpage", for example,
 * its figure would win over the one in DRAGONS. Keep keys unique across all the tables, since the
 * type checks each record alone and won't report a clash.
 */
export const FIGURE_TABLES: readonly Readonly<Record<string, Figure>>[] = [
  EARLY_STARTERS,
  LATE_STARTERS,
  CRAWLERS,
  FAUNA,
  GREENS,
  SERPENTS,
  SPOOKS,
  STONES,
  SWIMMERS,
  WARES,
  REGIONAL,
  DRAGONS,
  GREAT_BEASTS,
  GREAT_SPIRITS,
  SIBLINGS,
  MYTHS,
  STRANGERS,
  RELICS,
  WANDERERS,
  EARLY_MEGAS,
  MIDDLE_MEGAS,
  LATE_MEGAS,
  GIANTS,
  CHANGES,
  KEEPERS,
  LAKES,
  COSTUMES,
  TYPED_LEGENDS,
];

/** Every body that one creature has to itself, by the word that its description uses. */
export const FIGURES: ReadonlyMap<string, Figure> = new Map(FIGURE_TABLES.flatMap((table) => Object.entries(table)));
