import type { Move } from "./move";

/** Every move at the place of its `MoveId`; filled once, when the texts are ready. */
export const allMoves: Move[] = [];
