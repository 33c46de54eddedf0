import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";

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

/** Lists of their own for some forms, by form index; they take the place of the species' list. */
export const critterFormLevelMoves: Partial<Record<SpeciesId, Record<number, LevelMoves>>> = {};
