import type { MoveId } from "../../core/enums/move-id";
import { critterFormLevelMoves, critterSpeciesLevelMoves, type LevelMoves } from "../learnsets/level-moves";
import { speciesEggMoves } from "../starters/egg-moves";
import type { CritterSpeciesForm } from "./critter-species";

/** A starter may begin with what it learns up to this level. */
export const STARTER_MOVE_LEVEL = 5;

export function getLevelMoves({ speciesId, formIndex }: CritterSpeciesForm): LevelMoves {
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
  const levelMoves = getLevelMoves(species);
  const isUnlockedEggMove = (move: MoveId): boolean => {
    const position = eggMoves.indexOf(move);
    return position !== -1 && (eggMoveBits & (1 << position)) !== 0;
  };
  return moveset.every(
    (move) =>
      isUnlockedEggMove(move) || levelMoves.some(([level, known]) => known === move && level <= STARTER_MOVE_LEVEL),
  );
}
