/*
 * Looks up the moves a species learns by level and checks a starter's chosen moves against them
 * and its unlocked egg moves.
 */
import type { MoveId } from "../../core/enums/move-id";
import { critterFormLevelMoves, critterSpeciesLevelMoves, type LevelMoves } from "../learnsets/level-moves";
import { speciesEggMoves } from "../starters/egg-moves";
import type { CritterSpeciesForm } from "./critter-species";

/** A starter may begin with what it learns up to this level. */
export const STARTER_MOVE_LEVEL = 5;

export function getLevelMoves({ speciesId, formIndex }: CritterSpeciesForm): LevelMoves {
  // A form's own list replaces the species' list; the two are not merged.
  return critterFormLevelMoves[speciesId]?.[formIndex] ?? critterSpeciesLevelMoves[speciesId] ?? [];
}

export function validateStarterMoveset(
  species: CritterSpeciesForm,
  moveset: MoveId[],
  eggMoveBits: number,
  eggMoveOverride?: MoveId[],
): boolean {
  const eggMoves =
    eggMoveOverride?.length === 4 ? eggMoveOverride : (speciesEggMoves[species.getRootSpeciesId()] ?? []);
  // Bit i unlocks egg move i, so bits of 5 (binary 101) allow the first and third. An empty
  // moveset passes.
  const levelMoves = getLevelMoves(species);
  // One that is bought may stand in two places.
  const unlocked = eggMoves.filter((_, i) => eggMoveBits & (1 << i));
  return moveset.every(
    (move) =>
      unlocked.includes(move) || levelMoves.some(([level, known]) => known === move && level <= STARTER_MOVE_LEVEL),
  );
}
