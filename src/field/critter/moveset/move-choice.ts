import { ask } from "../../../battle/moments";
import { BattlerIndex } from "../../../core/enums/battle";
import { AiType } from "../../../core/enums/creature";
import { MoveCategory, MoveTarget } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { debugLog } from "../../../core/debug-log";
import { globalScene } from "../../../core/global-scene";
import { allMoves } from "../../../moves/all-moves";
import type { Move } from "../../../moves/move";
import { getMoveTargets } from "../../../moves/targets";
import { selectMoveWithDecisionTree } from "../../../trainers/ai/decision-tree";
import { getAttacksDue } from "../../../trainers/ai/named-bosses";
import {
  foreseeDamage,
  isAbilityUnknown,
  isAdvancedTrainer,
  isStatusMove,
  mayWork,
  usableSlotsOf,
} from "../../../trainers/ai/reckoning";
import { selectBestMoveForTrainer } from "../../../trainers/ai/scoring/best-move";
import { dropHarmfulAllyCandidates } from "../../../trainers/ai/target-candidates";
import type { Critter } from "../../critter";
import type { CritterMove } from "../../critter-move";
import type { EnemyCritter } from "../../enemy-critter";
import type { TurnMove } from "../records";

/** What the enemy does this turn: what it has begun, else what the most cunning adviser says that has an opinion. */
export function getNextMove(enemy: EnemyCritter): TurnMove {
  const [begun] = enemy.getMoveQueue();
  if (begun) {
    return begun;
  }
  const choice =
    ask("enemyHabit", { enemy }) ?? askTrainer(enemy) ?? ask("enemyChoice", { enemy }, enemy.getDefaultNextMove());
  const due = isStatusMove(allMoves[choice.move]) ? getAttacksDue(enemy) : [];
  return due.length > 0 ? chooseAmong(enemy, due) : choice;
}

/** Keen enemies fight like good trainers, wild ones included. */
function askTrainer(enemy: EnemyCritter): TurnMove | null {
  const [opponent] = enemy.getOpponents();
  if (!globalScene.gameMode.hasKeenEnemies || !opponent) {
    return null;
  }
  try {
    if (!isAdvancedTrainer()) {
      return null;
    }
    const isLastFloor = globalScene.currentBattle?.waveIndex === 250;
    const index = isLastFloor ? selectMoveWithDecisionTree(enemy, opponent) : selectBestMoveForTrainer(enemy, opponent);
    const slot = enemy.getMoveset()[index];
    if (slot?.isUsable(enemy)) {
      const trace = isLastFloor ? "[决策树AI] {} 最终选择:" : "[PT高级AI] {} 智能选择:";
      debugLog("battle", trace.replace("{}", enemy.name), slot.getName());
      return { move: slot.moveId, targets: enemy.getNextTargets(slot.moveId) };
    }
  } catch (error) {
    console.warn("[PT高级AI] 执行失败，使用默认AI", error);
  }
  return null;
}

export function getDefaultNextMove(enemy: EnemyCritter): TurnMove {
  return chooseAmong(enemy, usableSlotsOf(enemy));
}

function chooseAmong(enemy: EnemyCritter, usable: CritterMove[]): TurnMove {
  const use = (move: MoveId): TurnMove => ({ move, targets: enemy.getNextTargets(move) });
  if (usable.length <= 1) {
    return use(usable[0]?.moveId ?? MoveId.STRUGGLE);
  }
  const encored = enemy.getTag("EncoreTag")?.moveId;
  if (usable.some(({ moveId }) => moveId === encored)) {
    return use(encored!);
  }
  if (enemy.aiType === AiType.RANDOM) {
    return use(usable[globalScene.randBattleSeedInt(usable.length)]!.moveId);
  }

  const deadly = usable.filter((slot) => canKnockOut(enemy, slot.getMove()));
  const choices = (deadly.length > 0 ? deadly : usable).map((slot) => {
    const choice = use(slot.moveId);
    return { choice, score: scoreMove(enemy, slot.getMove(), choice.targets) };
  });
  debugLog("battle", enemy.name, ...choices.map(({ choice, score }) => `${MoveId[choice.move]}: ${score}`));
  const ranked = choices.toSorted((a, b) => b.score - a.score);
  const scores = ranked.map(({ score }) => score);
  return ranked[pickRank(enemy, scores)]!.choice;
}

/** Nobody always takes the best move; the less clever settle for a lower one whatever it is worth. */
function pickRank(enemy: EnemyCritter, scores: number[]): number {
  let rank = 0;
  const settlesForNext = (): boolean => {
    if (enemy.aiType === AiType.SMART_RANDOM) {
      return globalScene.randBattleSeedInt(8) >= 5;
    }
    const ratio = scores[rank + 1]! / scores[rank]!;
    return ratio >= 0 && globalScene.randBattleSeedInt(100) < Math.round(ratio * 50);
  };
  while (rank < scores.length - 1 && settlesForNext()) {
    rank++;
  }
  return rank;
}

/** The score of a move that does nothing. */
const USELESS = -20;

function canKnockOut(enemy: EnemyCritter, move: Move): boolean {
  if (move.category === MoveCategory.STATUS || move.moveTarget === MoveTarget.ATTACKER) {
    return false;
  }
  const field = globalScene.getField();
  return getMoveTargets(enemy, move.id).targets.some((slot) => {
    const target = field[slot];
    return target?.isPlayer() && mayWork(enemy, target, move) && foreseeDamage(enemy, target, move) >= target.hp;
  });
}

function scoreMove(enemy: EnemyCritter, move: Move, targets: BattlerIndex[]): number {
  const field = globalScene.getField();
  const end = targets.indexOf(BattlerIndex.ATTACKER);
  const scores = (end === -1 ? targets : targets.slice(0, end)).flatMap((slot) => {
    const target = field[slot];
    return target ? scoreOnTarget(enemy, move, target) : [];
  });
  return scores.length > 0 ? Math.max(...scores) : USELESS;
}

function scoreOnTarget(enemy: EnemyCritter, move: Move, target: Critter): number {
  if (move.isUnimplemented() || !mayWork(enemy, target, move)) {
    return USELESS;
  }
  const isAlly = !target.isPlayer();
  const benefit = move.getTargetBenefitScore(enemy, target, move);
  let score = move.getUserBenefitScore(enemy, target, move) + (isAlly ? benefit : -benefit);
  if (Number.isNaN(score)) {
    console.error(`Move ${move.name} returned score of NaN`);
    score = 0;
  }
  if (move.category === MoveCategory.STATUS) {
    return score;
  }
  const effectiveness = target.getMoveEffectiveness(enemy, move, isAbilityUnknown(target));
  const sameType = enemy.isOfType(move.type) ? 1.5 : 1;
  if (!isAlly) {
    score *= effectiveness * sameType;
  } else if (effectiveness !== 0) {
    score /= effectiveness * sameType;
  }
  return score || USELESS;
}

export function getNextTargets(enemy: EnemyCritter, moveId: MoveId): BattlerIndex[] {
  const move = allMoves[moveId];
  const field = globalScene.getField();
  const { targets, multiple } = getMoveTargets(enemy, moveId);
  const present = targets.filter((slot) => field[slot]?.isActive(true));
  if (multiple) {
    return present;
  }
  const scored = present.map((slot) => {
    const target = field[slot]!;
    const benefit = move.getTargetBenefitScore(enemy, target, move);
    return { battlerIndex: slot, isAlly: !target.isPlayer(), score: target.isPlayer() ? -benefit : benefit };
  });
  const isStatusMove = move.category === MoveCategory.STATUS;
  const candidates = dropHarmfulAllyCandidates(scored, isStatusMove).toSorted((a, b) => b.score - a.score);
  if (candidates.length === 0) {
    return move.hasAttr("CounterDamageAttr") ? [BattlerIndex.ATTACKER] : [];
  }

  // The lowest counts 1 at least; whoever is worth less than half the best is out.
  const lift = Math.max(1 - candidates.at(-1)!.score, 0);
  const weights = candidates.map(({ score }) => score + lift);
  const cut = weights.findIndex((weight) => weight < weights[0]! / 2);
  const kept = cut === -1 ? weights : weights.slice(0, cut);
  let drawn = globalScene.randBattleSeedInt(kept.reduce((total, weight) => total + weight, 0));
  const index = kept.findIndex((weight) => (drawn -= weight) < 0);
  return [candidates[Math.max(index, 0)]!.battlerIndex];
}
