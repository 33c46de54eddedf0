import { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { asList } from "../../core/records/stored-values";
import { getCritterSpecies, getCritterSpeciesForm } from "../../data/species/all-species";
import { allMoves } from "../../moves/all-moves";
import { eryouDisplayFormOf } from "../items/tickets";
import type { EryouData } from "../save/eryou-data";
import { isEryouBannedMove, isEryouReplacedMove } from "./bans";
import { eryouFormOf } from "./fielded";
import { FIRST_LEVEL, getOrCreateProgress } from "./progress";

const MOVESET_SIZE = 4;

/** In the learnset's order. Level 0 is learnt from the start, a negative one never. */
type LevelMoves = readonly (readonly [level: number, move: MoveId])[];

export interface MovesetSources {
  size?: number;
  /** The level that every line has. */
  minLevel: number;
  level: number;
  levelMoves: LevelMoves;
  unlockedEggMoves?: readonly MoveId[];
  savedMoveset?: readonly MoveId[] | null;
}

export interface SanitizedMoveset {
  moveset: MoveId[];
  replaced: { from: MoveId; to: MoveId }[];
}

/** What the player has chosen for the line, if anything. */
export function getEryouMoveset(data: EryouData, rootId: SpeciesId): MoveId[] | null {
  const moves = asList(data.critter[rootId]?.moveset).filter(isMove);
  return moves.length > 0 ? moves : null;
}

export function setEryouMoveset(data: EryouData, rootId: SpeciesId, moves: readonly MoveId[]): void {
  getOrCreateProgress(data, rootId).moveset = moves.filter((move) => typeof move === "number");
}

/** What a line takes on a run, before sanitizing. The team's screen shows the same. */
export function eryouLineMoveset(rootId: SpeciesId): MoveId[] {
  const { gameData } = globalScene;
  const data = gameData.getEryouData();
  const level = Math.max(getOrCreateProgress(data, rootId).level, FIRST_LEVEL);
  const { moveset: ofStarter, eggMoves } = gameData.starterData[rootId] ?? { moveset: null, eggMoves: 0 };
  const stage = eryouFormOf(rootId) ?? getCritterSpecies(rootId)!;
  const learnt = getCritterSpeciesForm(stage.speciesId, eryouDisplayFormOf(rootId, stage)?.formIndex ?? 0)
    .getLevelMoves()
    .filter(([from]) => from <= level)
    .toSorted(([a], [b]) => a - b);
  return buildEryouMoveset({
    minLevel: FIRST_LEVEL,
    level,
    levelMoves: learnt.filter(([, move], i) => learnt.findIndex((entry) => entry[1] === move) === i),
    unlockedEggMoves: gameData.getEffectiveEggMoves(rootId).filter((_, i) => eggMoves & (1 << i)),
    savedMoveset: getEryouMoveset(data, rootId) ?? (Array.isArray(ofStarter) ? ofStarter : null),
  });
}

/** The moves with which a creature enters a run, before they are sanitized. */
export function buildEryouMoveset(sources: MovesetSources): MoveId[] {
  const { size = MOVESET_SIZE, minLevel, level, levelMoves, unlockedEggMoves = [], savedMoveset } = sources;
  const usable = levelMoves.filter(([, move]) => isUsable(move));
  const byPreference = [
    ...(savedMoveset ?? []).filter(isUsable),
    ...unlockedEggMoves.filter(isUsable),
    ...learnableBy(usable, level).slice(-size),
    ...learnableBy(usable, minLevel),
    // Rather moves that it can't know yet than a short set.
    ...learnableBy(usable, Infinity),
  ];
  return [...new Set(byPreference)].slice(0, size);
}

/** Draws level moves for those that aren't allowed. One for which nothing is left to draw stays. */
export function sanitizeEryouMoveset(
  moveset: readonly MoveId[],
  levelMoves: LevelMoves,
  level: number,
): SanitizedMoveset {
  const candidates = [...new Set(learnableBy(levelMoves, level))].filter(
    (move) => isMove(move) && !isEryouReplacedMove(move) && !moveset.includes(move),
  );
  const result: SanitizedMoveset = { moveset: [...moveset], replaced: [] };
  for (const [slot, from] of moveset.entries()) {
    if (isEryouReplacedMove(from) && candidates.length > 0) {
      const to = candidates.splice(globalScene.randBattleSeedInt(candidates.length), 1)[0]!;
      result.moveset[slot] = to;
      result.replaced.push({ from, to });
    }
  }
  return result;
}

function learnableBy(levelMoves: LevelMoves, level: number): MoveId[] {
  return levelMoves.filter(([from]) => from >= 0 && from <= level).map(([, move]) => move);
}

const isMove = (move: unknown): boolean => typeof move === "number" && move > MoveId.NONE;
const isUsable = (move: MoveId): boolean => isMove(move) && !!allMoves[move] && !isEryouBannedMove(move);
