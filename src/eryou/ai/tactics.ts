/*
 * Looks for something better than the attack an enemy has already chosen. If that move can fell
 * somebody, only its target may change. Otherwise the steps run in order until one answers: a kill
 * with another move, then from the tactical tier on a spread move or the shared focus, and last a
 * way round a target that takes no damage. Undefined means that the first choice stands. The steps
 * share one plan, which they only read.
 */
import { debugLog } from "../../core/debug-log";
import { BattlerIndex } from "../../core/enums/battle";
import { MoveId } from "../../core/enums/move-id";
import { effectiveHpOf, type Snapshot } from "./focus";
import { hittableTargets, killableTargets, maxDamageOn, minDamageOn, type Probe } from "./probes";
import type { Survey } from "./status-stage";
import type { TurnMove } from "../../field/critter/records";
import { moveList } from "../../trainers/ai/move-lists";
import { highest } from "../../trainers/ai/reckoning";
import { EryouAiTier } from "./tiers";

/** The enemy's first choice, with all that it could do instead. */
interface Plan extends Survey {
  tier: EryouAiTier;
  /**
   * The probe that belongs to the baseline's move.
   */
  chosen: Probe;
  /**
   * The first of the baseline's targets; missing when it names none.
   */
  chosenTarget?: BattlerIndex;
}

/**
 * One move against one opponent, the unit in which kills and other options are compared.
 */
interface Strike {
  probe: Probe;
  target: Snapshot;
}

/**
 * Moves that cost the user its life. The enemy is not switched to one for a kill, but a first
 * choice of this sort is left in place.
 */
const SACRIFICES = moveList(
  "EXPLOSION",
  "SELF_DESTRUCT",
  "MISTY_EXPLOSION",
  "FINAL_GAMBIT",
  "MEMENTO",
  "HEALING_WISH",
  "LUNAR_DANCE",
);
/**
 * The bound itself is enough: 0.9 counts as reliable, 0.85 does not.
 */
const RELIABLE_ACCURACY = 0.9;
/** How much more a move on all must deal than one on a single target. */
const SPREAD_FACTOR = 1.6;
/** The share of its damage that must be left when a move is turned on the focus. */
const FOCUS_RATIO = 0.8;
/**
 * A looser share than the usual one, for the highest tier against a focus that has yet to act this
 * round.
 */
const HUNT_RATIO = 0.6;

/** A better attack or target than the first choice, as far as the tier lets the enemy see one. */
export function chooseEryouRefinement(tier: EryouAiTier, baseline: TurnMove, survey: Survey): TurnMove | undefined {
  // Without a probe for the baseline's move there is nothing to compare with, so it stays.
  const chosen = survey.probes.find(({ move }) => move === baseline.move);
  if (tier === EryouAiTier.OFF || !chosen) {
    return undefined;
  }
  const plan: Plan = { ...survey, tier, chosen, chosenTarget: baseline.targets[0] };
  const killable = killableTargets(chosen, survey.snapshots);
  // The answer is final even when undefined: a first choice that already kills must not be traded
  // for a later step's idea.
  if (killable.length > 0) {
    return aimAtKill(plan, killable);
  }
  // The comparison needs the tiers to stay in rising order. Lower tiers than this still get the
  // kill and the immunity steps.
  const isOpenToTactics = tier >= EryouAiTier.TACTICAL && chosen.damaging && !chosen.spread;
  return takeKill(plan) ?? (isOpenToTactics ? (hitAll(plan) ?? joinFocus(plan)) : undefined) ?? avoidImmunity(plan);
}

function aimAtKill({ chosen, chosenTarget, focusTarget }: Plan, killable: Snapshot[]): TurnMove | undefined {
  // A spread move needs no new aim, and a target that falls anyway is kept even if the focus could
  // fall too.
  if (chosen.spread || killable.some(({ battlerIndex }) => battlerIndex === chosenTarget)) {
    return undefined;
  }
  const strike = bestKill(
    killable.map((target) => ({ probe: chosen, target })),
    focusTarget,
  )!;
  return order(strike, `击杀纠正：${MoveId[chosen.move]} 改打 ${BattlerIndex[strike.target.battlerIndex]}`);
}

function takeKill({ probes, snapshots, focusTarget }: Plan): TurnMove | undefined {
  // The chosen move can't turn up among these kills, as this step is reached only when it fells
  // nobody.
  const kills = probes
    .filter(({ accuracy, move }) => accuracy >= RELIABLE_ACCURACY && !SACRIFICES.has(move))
    .flatMap((probe) => killableTargets(probe, snapshots).map((target) => ({ probe, target })));
  const strike = bestKill(kills, focusTarget);
  return (
    strike && order(strike, `收人头：改出 ${MoveId[strike.probe.move]} 打 ${BattlerIndex[strike.target.battlerIndex]}`)
  );
}

/** The focus, or else whoever has least left. */
function bestKill(kills: Strike[], focusTarget?: BattlerIndex): Strike | undefined {
  // If several moves fell the focus, the first in probe order is taken, not the strongest. The HP
  // is negated so that the least comes out highest.
  return (
    kills.find(({ target }) => target.battlerIndex === focusTarget) ??
    highest(kills, ({ target }) => -effectiveHpOf(target))
  );
}

function hitAll({ probes, snapshots, chosen, chosenTarget }: Plan): TurnMove | undefined {
  // The least damage on each opponent within reach, added up and weighed by accuracy: 90 on each
  // of two at 0.9 makes 162.
  const totalOf = (probe: Probe): number =>
    probe.accuracy *
    hittableTargets(probe, snapshots).reduce((sum, { battlerIndex }) => sum + minDamageOn(probe, battlerIndex), 0);
  const single = minDamageOn(chosen, chosenTarget) * chosen.accuracy;
  const best = highest(
    probes.filter(({ spread }) => spread),
    totalOf,
    0,
  );
  // Against a sure 100 on a single target the total must reach 160, so 162 passes and 153 doesn't.
  // With one opponent left a spread move gains nothing from its reach.
  if (snapshots.length < 2 || !best || totalOf(best) < SPREAD_FACTOR * single) {
    return undefined;
  }
  log(`群攻补正：${MoveId[best.move]} 合计 ${Math.round(totalOf(best))} > ${Math.round(single)}（单体）`);
  return { move: best.move, targets: [...best.hitTargets] };
}

function joinFocus({ tier, snapshots, chosen, chosenTarget, focusTarget }: Plan): TurnMove | undefined {
  const target = snapshots.find(({ battlerIndex }) => battlerIndex === focusTarget);
  if (!target || focusTarget === chosenTarget) {
    return undefined;
  }
  const [onFocus, asChosen] = [minDamageOn(chosen, focusTarget), minDamageOn(chosen, chosenTarget)];
  // If the chosen target would take 100, 70 on the focus is enough at a ratio of 0.6 but not at
  // 0.8.
  const ratio = tier === EryouAiTier.HUNT && !target.actedThisRound ? HUNT_RATIO : FOCUS_RATIO;
  const reason = `集火：${MoveId[chosen.move]} 改打 ${BattlerIndex[target.battlerIndex]}（${onFocus} vs ${asChosen}）`;
  // The check for more than 0 matters when neither target takes damage, because 0 would then pass
  // the ratio.
  return onFocus > 0 && onFocus >= asChosen * ratio ? order({ probe: chosen, target }, reason) : undefined;
}

function avoidImmunity({ probes, snapshots, chosen, chosenTarget, focusTarget }: Plan): TurnMove | undefined {
  // Goes by the most damage, not the least, so only a target that the move can't hurt at all leads
  // to a switch.
  if (chosen.hitTargets.length === 0 || maxDamageOn(chosen, chosenTarget) > 0) {
    return undefined;
  }
  const valueOf = ({ probe, target }: Strike): number => minDamageOn(probe, target.battlerIndex) * probe.accuracy;
  // The chosen move may come back here with another target. Options with no expected damage are
  // dropped, so that the focus isn't preferred for a useless hit.
  const strikes = probes
    .flatMap((probe) => hittableTargets(probe, snapshots).map((target) => ({ probe, target })))
    .filter((strike) => valueOf(strike) > 0);
  const strike = strikes.find(({ target }) => target.battlerIndex === focusTarget) ?? highest(strikes, valueOf);
  return strike && order(strike, `免疫纠正：改出 ${MoveId[strike.probe.move]}`);
}

function order({ probe, target }: Strike, reason: string): TurnMove {
  log(reason);
  // A spread move keeps its whole list of targets whichever one the strike was about; the copy
  // keeps the turn move from sharing the probe's array.
  return { move: probe.move, targets: probe.spread ? [...probe.hitTargets] : [target.battlerIndex] };
}

const log = (line: string): void => debugLog("ai", `[二游战术AI] ${line}`);
