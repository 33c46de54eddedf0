import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";

/** Pairs of level and move. */
export type LevelMoves = [level: number, move: MoveId][];

export const critterSpeciesLevelMoves: Partial<Record<SpeciesId, LevelMoves>> = {};

/** Lists of their own for some forms, by form index; they take the place of the species' list. */
export const critterFormLevelMoves: Partial<Record<SpeciesId, Record<number, LevelMoves>>> = {};
