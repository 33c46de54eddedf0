/*
 * Decides whether an enemy should spend its turn on a status move. Each probe's move is sorted
 * into a kind, given a target, and scored for the present moment; the best score wins if it is
 * high enough. The kinds and their scores come from status-timing, while the code here gathers
 * what those scores read: HP shares, stat stages, tags, arena state and turns on the field. The
 * result is a finished turn move, or undefined when the enemy should keep to its other plans.
 */
import { debugLog } from "../../core/debug-log";
import { ArenaTagSide } from "../../core/enums/arena-tag-type";
import type { BattlerIndex } from "../../core/enums/battle";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { Stat } from "../../core/enums/creature";
import { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import type { Snapshot } from "./focus";
import { killableTargets, type Probe } from "./probes";
import type { Critter } from "../../field/critter";
import type { TurnMove } from "../../field/critter/records";
import type { EnemyCritter } from "../../field/enemy-critter";
import { allMoves } from "../../moves/all-moves";
import type { Move } from "../../moves/move";
import { getMoveTargets } from "../../moves/targets";
import { hasStatus, highest, isStatusMove, mayWork, turnsOnField } from "../../trainers/ai/reckoning";
import {
  classifyEryouStatusMove,
  type EryouStatusMoveClass,
  scoreEryouStatusMove,
  type StatusContext,
  type StatusTargetInfo,
} from "./status-timing";

/** What an enemy has found out before it decides. */
export interface Survey {
  /**
   * One for each move the enemy weighs up; damaging moves are among them and serve here for the
   * check on kills.
   */
  probes: Probe[];
  snapshots: Snapshot[];
  focusTarget?: BattlerIndex;
}

/**
 * The first target is read without a check later on, so an aim must hold at least one.
 */
type Aim = [targets: BattlerIndex[], info: StatusTargetInfo];

/**
 * Scores such as the 45 for healing at 60% HP or the 40 for an early taunt without a recent status
 * move fall short of this.
 */
const LEAST_TIMING = 50;
/**
 * These score 0 in any case, so no target is sought for them. Damaging moves land here too, as
 * they are classified "unknown".
 */
const NEVER_TIMED: EryouStatusMoveClass[] = ["unknown", "protect", "hazard"];
/**
 * Kinds that need one opponent picked out; the others go to an ally or to the targets the move
 * itself names.
 */
const AT_OPPONENTS: EryouStatusMoveClass[] = ["debuff", "statusEffect", "taunt", "leechSeed"];
const WEAKENED_STATS = [Stat.ATK, Stat.SPATK, Stat.DEF, Stat.SPDEF, Stat.SPD];

/** A status move whose moment has come, unless somebody can be felled instead. */
export function selectEryouStatusDecision(critter: EnemyCritter, survey: Survey): TurnMove | undefined {
  const { probes, snapshots } = survey;
  // One possible kill by any move is enough to give up on status moves altogether, whatever their
  // timing.
  if (probes.some((probe) => killableTargets(probe, snapshots).length > 0)) {
    return undefined;
  }
  const options = probes.flatMap((probe) => {
    const move = allMoves[probe.move];
    const kind = classifyEryouStatusMove(move);
    const aim = NEVER_TIMED.includes(kind) ? undefined : takeAim(critter, move, kind, survey);
    // The trial looks at the first target only, even when the move has several. An empty list
    // makes flatMap drop the move.
    return aim && mayWork(critter, globalScene.getField()[aim[0][0]!]!, move)
      ? { move: move.id, targets: aim[0], kind, score: scoreEryouStatusMove(kind, contextOf(critter, move, aim[1])) }
      : [];
  });
  const best = highest(options, ({ score }) => score);
  if (!best || best.score < LEAST_TIMING) {
    return undefined;
  }
  debugLog("ai", `[二游战术AI] 改走变化招：${MoveId[best.move]}（${best.kind}，时机分 ${best.score}）`);
  return { move: best.move, targets: best.targets };
}

function takeAim(critter: EnemyCritter, move: Move, kind: EryouStatusMoveClass, survey: Survey): Aim | undefined {
  const reachable = getMoveTargets(critter, move.id).targets;
  if (AT_OPPONENTS.includes(kind)) {
    // The sorted copy leaves the survey's own order alone, which other code may rely on.
    const ranked = survey.snapshots.toSorted((a, b) => b.threat - a.threat).map(({ battlerIndex }) => battlerIndex);
    // The focus comes first if the move can reach it, then the opponents from the greatest threat
    // down. The rank passed on still goes by threat: a focus that is second in threat gets rank 1,
    // so a debuff on it scores 55 and not 70.
    const index = [survey.focusTarget, ...ranked].find((place) => place !== undefined && reachable.includes(place));
    return index === undefined
      ? undefined
      : [[index], statusTargetInfo(critter, globalScene.getField()[index]!, move, ranked.indexOf(index))];
  }
  if (kind === "allyHeal") {
    const allies = critter
      .getAlliedField()
      .filter((ally) => ally.isActive(true) && reachable.includes(ally.getBattlerIndex()));
    // The HP share is negated so that the lowest one comes out highest: of 0.4 and 0.7, -0.4 wins.
    const weakest = highest(allies, (ally) => -ally.getHpRatio());
    return weakest && [[weakest.getBattlerIndex()], friendInfo(weakest)];
  }
  // For the remaining kinds the user describes itself as the target; their timings read only its
  // own HP, its turns and the arena, so this is a filler.
  const targets = critter.getNextTargets(move.id);
  return targets.length > 0 ? [targets, friendInfo(critter)] : undefined;
}

/**
 * The rank of 99 can't be taken for 0, the most dangerous opponent. The optional fields stay out
 * and count as false.
 */
const friendInfo = (friend: Critter): StatusTargetInfo => ({
  hpRatio: friend.getHpRatio(),
  threatRank: 99,
  debuffStacks: 0,
});

/** Asks quietly: an ability that wards a condition off must not show itself while the enemy only thinks. */
function statusTargetInfo(critter: Critter, target: Critter, move: Move, threatRank: number): StatusTargetInfo {
  // Raised stats count as 0 and don't offset lowered ones: attack at -2 and speed at +1 make 2
  // stacks. One status effect that is barred, or that falls on the user, marks the whole move as
  // blocked; a move without such effects is not blocked. Empty turns are sorted out before the
  // move lookup.
  return {
    hpRatio: target.getHpRatio(),
    threatRank,
    debuffStacks: WEAKENED_STATS.reduce((sum, stat) => sum + Math.max(-target.getStatStage(stat), 0), 0),
    hasStatus: hasStatus(target),
    statusBlocked: move
      .getAttrs("StatusEffectAttr")
      .some(
        ({ selfTarget, effect }) =>
          selfTarget || !target.canSetStatus(effect, { quiet: true, sameEffectOnly: true, source: critter }),
      ),
    usedStatusRecently: target
      .getLastXMoves(2)
      .some((used) => used.move !== MoveId.NONE && isStatusMove(allMoves[used.move])),
    seeded: !!target.getTag(BattlerTagType.SEEDED),
    hasSubstitute: !!target.getTag(BattlerTagType.SUBSTITUTE),
  };
}

function contextOf(critter: Critter, move: Move, target: StatusTargetInfo): StatusContext {
  const { weather, terrain, tags } = globalScene.arena;
  // The first turn on the field counts as 0, and the lower bound keeps a count of 0 from turning
  // negative. Tags are kept unless they lie on the player's side, so this suits an enemy as the
  // user only.
  return {
    selfHpRatio: critter.getHpRatio(),
    turnInWave: Math.max(turnsOnField(critter) - 1, 0),
    selfCost: hasSelfCost(move),
    hasWeatherOrTerrain: !!weather || !!terrain,
    selfSideTags: tags.filter(({ side }) => side !== ArenaTagSide.PLAYER).map(({ tagType }) => tagType),
    target,
  };
}

/**
 * Either paying HP for a boost or lowering one of its own stats is a cost; it takes 15 points off
 * the timing of a self buff.
 */
const hasSelfCost = (move: Move): boolean =>
  move.hasAttr("CutHpStatStageBoostAttr") ||
  move.getAttrs("StatStageChangeAttr").some(({ selfTarget, stages }) => selfTarget && stages < 0);
