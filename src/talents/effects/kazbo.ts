import { CritterType } from "../../core/enums/creature";
import { HitResult } from "../../core/enums/move";
import { TalentId } from "../../core/enums/talent";
import type { Critter } from "../../field/critter";
import type { EnemyCritter } from "../../field/enemy-critter";
import { passingState } from "../../field/system-state";
import { figuresOf } from "../catalogue/figures";
import { getCurrentWave } from "./battle";
import { isPlayerSpeciesTalentActive } from "./release";
import { logTalent } from "./texts";

// Kazbo's two talents. Both are paid for with its HP.

const thisWave = passingState("wave", { fireStacks: 0, hasExchanged: false });

// Blaze? Blaze!

const blaze = figuresOf(TalentId.MENGHUO_MENGHUO);
const MOST_FIRE_STACKS = 8;
/** Below this share of its HP it pays no more. */
const LEAST_HP_TO_PAY = 0.06;

export const isMenghuoMenghuoActiveFor = (critter: Critter): boolean =>
  isPlayerSpeciesTalentActive(critter, blaze.species, TalentId.MENGHUO_MENGHUO);

export const getFireStacks = (critter: Critter): number => thisWave(critter).fireStacks;

export function getMenghuoMenghuoDamageMultiplier(attacker: Critter, moveType: CritterType): number {
  if (!isMenghuoMenghuoActiveFor(attacker)) {
    return 1;
  }
  const stacks = getFireStacks(attacker);
  return (attacker.getHpRatio(true) < 0.5 ? 4 : 2) * (moveType === CritterType.FIRE ? 1 + 0.5 * stacks : 1);
}

/** Paid before the move strikes, which so has the good of it already. */
export function applyMenghuoMenghuoPostMoveCost(user: Critter): void {
  if (isMenghuoMenghuoActiveFor(user) && user.getHpRatio(true) >= LEAST_HP_TO_PAY) {
    user.damageAndUpdate(Math.max(Math.floor(user.hp / 6), 1), {
      result: HitResult.OTHER,
      ignoresSegments: true,
      isCertain: true,
    });
    thisWave(user).fireStacks = Math.min(getFireStacks(user) + 1, MOST_FIRE_STACKS);
  }
}

// Fair Exchange

const exchange = figuresOf(TalentId.DENGJIAJIAOHUAN);
/** Just under the half, so that whatever waits for less than half its HP stays at work. */
const HEAL_LIMIT = 0.48;

const log = (line: string): void => logTalent("等价交换", line);

const isExchanging = (critter: Critter): boolean =>
  isPlayerSpeciesTalentActive(critter, exchange.species, TalentId.DENGJIAJIAOHUAN);

/** To half its HP, from above or from below. */
export function applyDengjijiaohuanWaveStart(critter: Critter): void {
  log(`检查灵兽: ${critter.name}, 是否玩家方: ${critter.isPlayer()}, 种族ID: ${critter.species.speciesId}`);
  if (!isExchanging(critter)) {
    log("不满足触发条件");
    return;
  }
  log("满足触发条件，准备设置血量");
  const { hp } = critter;
  critter.hp = Math.max(Math.floor(critter.getMaxHp() * 0.5), 1);
  thisWave(critter).hasExchanged = true;
  if (critter.isBoss()) {
    // The segments are given away, not broken: the next hit must not raise a stat for each.
    const boss = critter as EnemyCritter;
    boss.bossSegmentIndex = boss.getBossSegmentIndex();
    boss.getBattleInfo()?.updateBossSegments(boss);
  }
  void critter.updateInfo();
  log(`卡兹波波次${getCurrentWave()}开始，血量设为50%: ${hp} -> ${critter.hp}/${critter.getMaxHp()}`);
}

/** How much of a heal gets through. */
export function getDengjijiaohuanHealLimit(critter: Critter, amount: number): number {
  if (!isExchanging(critter)) {
    return amount;
  }
  const room = Math.max(Math.floor(critter.getMaxHp() * HEAL_LIMIT) - critter.hp, 0);
  return thisWave(critter).hasExchanged ? Math.min(amount, room) : amount;
}

export function getDengjijiaohuanStatMultiplier(critter: Critter, isHp: boolean): number {
  return isExchanging(critter) ? 1 + (isHp ? exchange.hpBoost : exchange.statBoost) / 100 : 1;
}
