/*
 * Ranks a creature's moves against one target and answers with a place in its move set. The
 * situation is assessed once, then each slot is scored on its own: exclusions and type immunity
 * come first, then a sum of independent bonuses, then a little noise. A rejected slot keeps its
 * place with a very low score, because the position in the list is what ties a score to its move.
 */
import { debugLog } from "../../../core/debug-log";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt } from "../../../core/random";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import { calculateMoveEffectiveness } from "../estimates";
import { joined, moveList, RECOVERIES } from "../move-lists";
import { isStatusMove } from "../reckoning";
import { evaluateBossPreferences } from "./boss-preferences";
import { findExclusion } from "./exclusions";
import { evaluateField } from "./field";
import { assessSituation, getOutlook, pointsBelow, type Situation } from "./situation";
import { evaluateBattleSituation, weighStatusMove } from "./status-moves";

/**
 * A finite number rather than a missing entry, so that sorting and the log's toFixed still work
 * when every slot is rejected.
 */
const EXCLUDED = -999_999;
const BEST_MOVE_PERCENT = 80;

const HEALING = joined(
  RECOVERIES,
  moveList("HEAL_ORDER", "GIGA_DRAIN", "DRAIN_PUNCH", "HORN_LEECH", "PARABOLIC_CHARGE"),
);

/** The place in the move set of the move that scores best; one time in five the second best, however poor it is. */
export function selectBestMoveForTrainer(user: Critter, target: Critter): number {
  const moveset = user.getMoveset();
  if (moveset.length === 0) {
    return 0;
  }
  // The index is attached before sorting, since afterwards the position no longer tells the slot.
  // The sort is stable, so equal scores stay in move set order.
  const ranked = scoreMoves(user, target)
    .map((score, index) => ({ score, index }))
    .toSorted((a, b) => b.score - a.score);
  // The roll stands before the length check, so it is drawn from the seeded source even when there
  // is a single move to pick.
  const { score, index } = ranked[randSeedInt(100) < BEST_MOVE_PERCENT || ranked.length === 1 ? 0 : 1]!;
  debugLog("ai", `[PT高级AI] ${user.name} 选择招式: ${moveset[index]?.getName()}, 评分: ${score.toFixed(1)}`);
  return index;
}

/** In the order of the move set. */
export function scoreMoves(user: Critter, target: Critter): number[] {
  const seed = randSeedInt(1000);
  const situation = assessSituation(user, target);
  return user.getMoveset().map((slot, index) => {
    // An empty slot or one without PP yields undefined here and becomes EXCLUDED below.
    const move = slot && slot.getPpRatio() > 0 ? slot.getMove() : undefined;
    const score = move && scoreMove(situation, move);
    return score === undefined ? EXCLUDED : score + noise(situation, seed, index);
  });
}

/** Nothing for a move that it holds to be of no use. */
function scoreMove(situation: Situation, move: Move): number | undefined {
  const { user, target, boss } = situation;
  const exclusion = findExclusion(user, target, move);
  if (exclusion) {
    debugLog("ai", `[PT高级AI] ${exclusion}`);
    return undefined;
  }
  const effectiveness = calculateMoveEffectiveness(target, move);
  // Status moves count as 1 in this estimate, so it is attacks that drop out here.
  if (effectiveness === 0) {
    return undefined;
  }
  const outlook = getOutlook(situation, move);
  const { isSureKill, isPossibleKill, isTwoHitKill } = outlook;
  // The kill bonuses exclude each other and the best one counts. A sure kill with power 90, the
  // user's own type and accuracy 90 starts at 100 + 1200 + 180 + 80 - 20 = 1540 before the
  // weighing functions add their share.
  return (
    100 +
    (isSureKill ? 1200 : isPossibleKill ? 650 : isTwoHitKill ? 240 : 0) +
    2 * move.power +
    (user.isOfType(move.type) ? 80 : 0) +
    (move.accuracy > 0 && move.accuracy < 100 ? -2 * (100 - move.accuracy) : 0) +
    (isStatusMove(move) ? weighStatusMove(situation, move) : weighAttack(target, effectiveness)) +
    (HEALING.has(move.id) ? weighHealing(user) : 0) +
    evaluateField(user, target, move) +
    evaluateBattleSituation(user, target, move) +
    (boss ? evaluateBossPreferences(situation, move, outlook) : 0)
  );
}

function weighAttack(target: Critter, effectiveness: number): number {
  const [last, before] = target.getLastXMoves(2);
  // With fewer than two past moves, `before` is undefined and the test stops before `last` is
  // read.
  const isPredictable = !!before && last!.move === before.move;
  // prettier-ignore
  const byType = pointsBelow(effectiveness, [[0.5, -500], [1, -200], [2, 100], [4, 300]], 500);
  return byType + (target.getHpRatio() < 0.3 ? 200 : 0) + (isPredictable ? 100 : 0);
}

/**
 * Draining attacks receive these points on top of those from weighAttack, so near full health they
 * are marked down as well.
 */
function weighHealing(user: Critter): number {
  // prettier-ignore
  return pointsBelow(user.getHpRatio(), [[0.2, 900], [0.35, 700], [0.5, 500], [0.7, 200]], -200);
}

/** By the wall clock, so that reloading a wave does not tell what the enemy will do. Bosses waver less. */
function noise({ boss }: Situation, seed: number, index: number): number {
  const turn = globalScene.currentBattle?.turn ?? 0;
  // Runs from -50 to 49. With 250 ms on the clock, turn 3 and index 1: 250 + 21 + 13 = 284, which
  // leaves 84 and gives 34. A boss keeps 0.35 of that, 11.9.
  const ofClock = (((Date.now() % 1000) + 7 * turn + 13 * index) % 100) - 50;
  const ofSeed = (seed % 20) - 10;
  return boss ? 0.35 * ofClock + 0.3 * ofSeed : ofClock + ofSeed;
}
