import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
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

/** Instead of a level: taught right after evolving into the species. */
export const ON_EVOLUTION_LEVEL = 0;
/** Instead of a level: never taught, only remembered. */
export const RELEARN_ONLY_LEVEL = -1;

/** Pairs of level and move. */
export type LevelMoves = [level: number, move: MoveId][];
export type LevelMoveRow = [species: SpeciesId, ...moves: LevelMoves];
export type FormLevelMoveRow = [species: SpeciesId, formIndex: number, ...moves: LevelMoves];

/** What each species learns. What stands first at levels up to 5 is what a starter begins with. */
export const critterSpeciesLevelMoves: Partial<Record<SpeciesId, LevelMoves>> = {};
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
  critterSpeciesLevelMoves[species] = moves;
}

/** Lists of their own for some forms, by form index; they take the place of the species' list. */
export const critterFormLevelMoves: Partial<Record<SpeciesId, Record<number, LevelMoves>>> = {};
for (const [species, formIndex, ...moves] of formLevelMoves) {
  (critterFormLevelMoves[species] ??= {})[formIndex] = moves;
}
