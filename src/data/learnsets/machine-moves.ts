import type { ModifierTier } from "../../core/enums/item";
import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";

/** A species that learns the move, or only those of its forms whose keys follow it. */
export type MachineMoveEntry = SpeciesId | [SpeciesId, ...formKeys: string[]];

/** Who learns what from machines. */
export const tmSpecies: Partial<Record<MoveId, MachineMoveEntry[]>> = {};

/** The tier of the machine that offers a move. */
export const tmPoolTiers: Partial<Record<MoveId, ModifierTier>> = {};
