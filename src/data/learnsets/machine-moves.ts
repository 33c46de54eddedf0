import type { ModifierTier } from "../../core/enums/item";
import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";

/** A species that learns the move, or only those of its forms whose keys follow it. */
export type MachineMoveEntry = SpeciesId | [SpeciesId, ...formKeys: string[]];

/** A move that every form of a species learns, or one form only. */
export type SpeciesMachineMove = MoveId | [formKey: string, move: MoveId];

/** Who learns what from machines. The place of a move, by ascending number, is the number of its machine. */
export const tmSpecies: Partial<Record<MoveId, MachineMoveEntry[]>> = {};

/** The tier of the machine that offers a move. */
export const tmPoolTiers: Partial<Record<MoveId, ModifierTier>> = {};

/** What each species learns from machines, in the order of their numbers. */
export const speciesTmMoves: Partial<Record<SpeciesId, SpeciesMachineMove[]>> = {};
