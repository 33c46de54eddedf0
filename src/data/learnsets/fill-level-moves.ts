/*
 * Copies the rows of the level-up tables into the two shared lookups, one by species and one by
 * species and form.
 */
import { critterFormLevelMoves, critterSpeciesLevelMoves } from "./level-moves";
import { formLevelMoves } from "./table/forms";
import { levelMoves1 } from "./table/generation-1";
import { levelMoves2 } from "./table/generation-2";
import { levelMoves3 } from "./table/generation-3";
import { levelMoves4 } from "./table/generation-4";
import { levelMoves5 } from "./table/generation-5";
import { levelMoves6 } from "./table/generation-6";
import { levelMoves7 } from "./table/generation-7";
import { levelMoves8 } from "./table/generation-8";
import { levelMoves9 } from "./table/generation-9";

for (const [species, ...moves] of [
  ...levelMoves1,
  ...levelMoves2,
  ...levelMoves3,
  ...levelMoves4,
  ...levelMoves5,
  ...levelMoves6,
  ...levelMoves7,
  ...levelMoves8,
  ...levelMoves9,
]) {
  // A later row for the same species would replace an earlier one, not add to it.
  critterSpeciesLevelMoves[species] = moves;
}
for (const [species, formIndex, ...moves] of formLevelMoves) {
  // The inner record is made once per species, so the lists of its other forms survive.
  (critterFormLevelMoves[species] ??= {})[formIndex] = moves;
}
