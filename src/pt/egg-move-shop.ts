/*
 * Rolls the egg moves on offer, prices the rerolls and writes a choice into the starter's save
 * entry: a chosen move goes into `eggMoveOverride`, an unlock sets bits in `eggMoves`. A restore
 * deletes the override and leaves the unlocked bits alone. Nothing here takes PT or asks for a
 * save.
 */
import { MoveId } from "../core/enums/move-id";
import type { SpeciesId } from "../core/enums/species-id";
import { randSeedInt } from "../core/random";
import { allMoves } from "../moves/all-moves";
import type { GameData } from "../save/game-data";
import { createStarterEntry } from "../save/collection/starters";
import type { StarterDataEntry } from "../save/records/system-save-data";

export const EGG_MOVE_OFFERS = 3;
export const EGG_MOVE_SLOTS = [0, 1, 2, 3];
export const ALL_EGG_MOVES = 0b1111;

/** From here on moves belong to particular creatures and forms. */
const FIRST_UNSOLD_MOVE = MoveId.YJTL;

/** Neither ultimate moves nor unfinished ones, which their names mark. */
export function isEggMoveShopValidMove(id: MoveId): boolean {
  const move = allMoves[id];
  const isOrdinary = id !== MoveId.NONE && id < FIRST_UNSOLD_MOVE && !/__(PHYSICAL|SPECIAL)$/.test(MoveId[id]);
  return !!move && isOrdinary && !/^Ｚ| \([NP]\)$/.test(move.name);
}

export function rollEggMoveShopOffers(): MoveId[] {
  const pool = allMoves.map(({ id }) => id).filter(isEggMoveShopValidMove);
  // `splice` takes each drawn move out of the pool, so none is drawn twice; a pool of fewer than
  // three gives fewer offers.
  return Array.from({ length: EGG_MOVE_OFFERS }).flatMap(() => pool.splice(randSeedInt(pool.length), 1));
}

export function getEggMoveShopRefreshCost(refreshes: number): number {
  // After 0 refreshes it is 5000, after 3 it is 8000, from 5 on it stays at 10,000.
  return Math.min(5000 + 1000 * Math.max(refreshes, 0), 10_000);
}

export function applyEggMoveSlotOverride(gameData: GameData, species: SpeciesId, slot: number, move: MoveId): boolean {
  if (!EGG_MOVE_SLOTS.includes(slot) || !isEggMoveShopValidMove(move)) {
    return false;
  }
  const moves = gameData.getEffectiveEggMoves(species);
  // All four slots are written, the untouched ones with what was in effect before; a gap becomes
  // NONE.
  entryOf(gameData, species).eggMoveOverride = EGG_MOVE_SLOTS.map((i) =>
    i === slot ? move : (moves[i] ?? MoveId.NONE),
  );
  return true;
}

export function restoreEggMoveOverride(gameData: GameData, species: SpeciesId): void {
  delete gameData.starterData[species]?.eggMoveOverride;
}

/** False when there was nothing left to unlock. */
export function unlockAllEggMoves(gameData: GameData, species: SpeciesId): boolean {
  const entry = entryOf(gameData, species);
  const before = entry.eggMoves;
  // 0b0101 becomes 0b1111 and counts as a change; 0b1111 stays and does not.
  entry.eggMoves |= ALL_EGG_MOVES;
  return entry.eggMoves !== before;
}

const entryOf = ({ starterData }: GameData, species: SpeciesId): StarterDataEntry =>
  (starterData[species] ??= createStarterEntry());
