import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import { eggMoveRows } from "./egg-move-table";

/** Four for each starter; the last one is the rare one. */
export const speciesEggMoves: Partial<Record<SpeciesId, MoveId[]>> = Object.fromEntries(
  eggMoveRows.map(([species, ...moves]) => [species, moves]),
);
