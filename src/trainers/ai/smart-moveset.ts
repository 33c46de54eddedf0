/*
 * Replaces the moveset of a trainer's creature or a boss with up to four moves picked greedily
 * from what it can learn. Each round takes one move out of the shrinking candidate list, and what
 * has been chosen so far decides which types still count as new. The creature is changed just
 * once, at the end.
 */
import { Stat } from "../../core/enums/creature";
import { MoveCategory } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { randSeedItem } from "../../core/random";
import type { Critter } from "../../field/critter";
import { CritterMove } from "../../field/critter-move";
import { allMoves } from "../../moves/all-moves";
import type { Move } from "../../moves/move";
import { highest, isStatusMove } from "./reckoning";

const MOST_MOVES = 4;

/**
 * For a trainer's creature or a boss: the strongest attack of its own type, then the best moves of further types, then
 * whatever chance gives. One that learns nothing keeps the moves it has.
 */
export function generateSmartMoveset(critter: Critter): void {
  if (!critter.hasTrainer() && !critter.isBoss()) {
    return;
  }
  // Entries without a move, or with an id that allMoves doesn't know, are dropped here, so the
  // later steps can read each move's fields.
  let left = critter
    .getLevelMoves(1, {
      includeEvolutionMoves: true,
      simulateEvolutionChain: true,
      includeRelearnerMoves: critter.hasTrainer(),
    })
    .flatMap(([, move]) => (move === MoveId.NONE ? [] : (allMoves[move] ?? [])));
  if (left.length === 0) {
    return;
  }
  const chosen: Move[] = [];
  while (chosen.length < MOST_MOVES && left.length > 0) {
    // The loop condition guarantees that the random pick has something to draw from. It is reached
    // when the remaining moves are unimplemented or of covered types.
    const next =
      (chosen.length === 0 ? findBestStabMove(critter, left) : undefined) ??
      findBestMove(critter, left, chosen) ??
      randSeedItem(left);
    chosen.push(next);
    // Comparing by identity also removes repeated entries of the same move, so none is chosen
    // twice and the loop must end.
    left = left.filter((move) => move !== next);
  }
  critter.moveset = chosen.map(({ id }) => new CritterMove(id));
}

function findBestStabMove(critter: Critter, candidates: Move[]): Move | undefined {
  const own = candidates.filter(
    (move) => !move.isUnimplemented() && !isStatusMove(move) && critter.isOfType(move.type),
  );
  return highest(own, ({ power }) => power, 0);
}

/** Never one of a type with which it can attack already. */
function findBestMove(critter: Critter, candidates: Move[], chosen: Move[]): Move | undefined {
  // Status moves cover no type, but they are themselves passed over when an attack already covers
  // theirs.
  const covered = chosen.filter((move) => !isStatusMove(move)).map(({ type }) => type);
  const isPhysical = critter.getStat(Stat.ATK) > critter.getStat(Stat.SPATK);
  // A physical move of the creature's own type with 80 power and 100 accuracy scores 160 + 50 + 30
  // + 50 = 290 if ATK is the higher stat. An accuracy of 0 or less earns the same 50 as an
  // accuracy of 100.
  return highest(
    candidates.filter((move) => !move.isUnimplemented() && !covered.includes(move.type)),
    (move) =>
      2 * move.power +
      (critter.isOfType(move.type) ? 50 : 0) +
      (move.category === (isPhysical ? MoveCategory.PHYSICAL : MoveCategory.SPECIAL) ? 30 : 0) +
      (move.accuracy > 0 ? move.accuracy / 2 : 50) +
      (isStatusMove(move) && chosen.length < 3 ? 20 : 0),
  );
}
