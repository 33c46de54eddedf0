import { BattleSpec } from "../../core/enums/battle";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { phases } from "../../core/phase";
import { randSeedInt } from "../../core/random";
import { EFFECTIVE_STATS, type EffectiveStat } from "../../core/rules/stats";
import type { EnemyCritter } from "../enemy-critter";
import * as hp from "./hp";

// A boss has its HP in segments. Each stops the hit that breaks it, and makes the boss stronger.

export function setBoss(enemy: EnemyCritter, isBoss: boolean, segments: number): void {
  const { currentBattle } = globalScene;
  const waveIndex = currentBattle?.waveIndex ?? 0;
  enemy.bossSegments = isBoss
    ? segments || globalScene.getEncounterBossSegments(waveIndex, enemy.level, enemy.species, true)
    : 0;
  enemy.bossSegmentIndex = Math.max(enemy.bossSegments - 1, 0);
}

export function getBossSegmentIndex(enemy: EnemyCritter): number {
  const size = getSegmentSize(enemy);
  for (let index = enemy.bossSegments - 1; index > 0; index--) {
    if (enemy.hp > Math.round(size * index)) {
      return index;
    }
  }
  return 0;
}

const getSegmentSize = (enemy: EnemyCritter): number => enemy.getMaxHp() / enemy.bossSegments;

/** In its first form the final boss keeps its last segment. */
export function canBypassBossSegments(enemy: EnemyCritter, count: number): boolean {
  return !isFirstFinalForm(enemy) || enemy.bossSegmentIndex - count >= 1;
}

const isFirstFinalForm = (enemy: EnemyCritter): boolean =>
  globalScene.currentBattle?.battleSpec === BattleSpec.FINAL_BOSS && enemy.formIndex === 0;

export function damage(enemy: EnemyCritter, amount: number, details: hp.Damage): number {
  const ignoresSegments = details.ignoresSegments || details.isInevitable;
  if (enemy.isFainted() || amount <= 0) {
    return 0;
  }
  let [cut, clearedSegment] =
    enemy.isBoss() && !ignoresSegments ? cutAtSegments(enemy, amount) : [amount, enemy.bossSegmentIndex + 1];
  if (isFirstFinalForm(enemy) && enemy.bossSegmentIndex < 1) {
    cut = Math.min(cut, enemy.hp - 1);
  }
  const taken = hp.damage(enemy, cut, details);
  if (enemy.isBoss()) {
    if (ignoresSegments) {
      clearedSegment = Math.ceil(enemy.hp / getSegmentSize(enemy));
    }
    if (clearedSegment <= enemy.bossSegmentIndex) {
      enemy.handleBossSegmentCleared(clearedSegment);
    }
    enemy.battleInfo?.updateBossSegments(enemy);
  }
  return taken;
}

/** The damage that gets through, and the lowest segment that it breaks. Each further one takes twice as much. */
function cutAtSegments(enemy: EnemyCritter, amount: number): [amount: number, clearedSegment: number] {
  const size = getSegmentSize(enemy);
  for (let index = enemy.bossSegmentIndex; index > 0; index--) {
    const boundary = size * index;
    const reach = enemy.hp - Math.round(boundary);
    if (reach < 0) {
      continue;
    }
    if (amount < reach) {
      break;
    }
    let extra = 0;
    while (
      extra < enemy.bossSegmentIndex &&
      enemy.canBypassBossSegments(extra + 1) &&
      amount - reach >= Math.round(size * 2 ** (extra + 1))
    ) {
      extra++;
    }
    return [toDamageValue(enemy.hp - boundary + size * extra), index - extra];
  }
  return [amount, enemy.bossSegmentIndex + 1];
}

export function handleBossSegmentCleared(enemy: EnemyCritter, segmentIndex: number): void {
  while (enemy.bossSegmentIndex > 0 && segmentIndex - 1 < enemy.bossSegmentIndex) {
    const stat = drawStatToRaise(enemy);
    if (stat !== undefined) {
      const { bossSegments, bossSegmentIndex } = enemy;
      const isNearEnd = (bossSegments >= 3 && bossSegmentIndex === 1) || (bossSegments >= 5 && bossSegmentIndex === 2);
      globalScene.unshiftPhase(
        phases.create("StatStageChangePhase", enemy.getBattlerIndex(), true, [stat], isNearEnd ? 2 : 1, {
          ignoreAbilities: true,
        }),
      );
    }
    enemy.bossSegmentIndex--;
  }
}

/** The higher a stat is, the likelier. None when all are at their height. */
function drawStatToRaise(enemy: EnemyCritter): EffectiveStat | undefined {
  const candidates = EFFECTIVE_STATS.filter((stat) => enemy.getStatStage(stat) < 6);
  const weights = candidates.map((stat) => enemy.getStat(stat, false));
  if (candidates.length === 0) {
    return undefined;
  }
  let drawn = randSeedInt(weights.reduce((total, weight) => total + weight, 0));
  return candidates.find((_, i) => (drawn -= weights[i]!) < 0);
}
