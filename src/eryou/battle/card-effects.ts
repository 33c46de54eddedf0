import { ask } from "../../battle/moments";
import { debugLog } from "../../core/debug-log";
import { type CritterType, Stat } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { PERMANENT_STATS } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import {
  emptyRevelationBonus,
  type RevelationBonus,
  revelationBonusOf,
  withRevelationBonus,
} from "../revelations/bonus";

// What its own cards do for a creature in a fight.

const BASE_CRIT_DAMAGE = 1.5;
/** The share of a defence that no penetration gets through. */
const LEAST_DEFENSE = 0.05;

const NO_BONUS: Readonly<RevelationBonus> = emptyRevelationBonus();

/** Null for enemies, outside Eryou runs, and without any card. */
export function getEryouRevelationBonus(critter: Critter | null | undefined): RevelationBonus | null {
  return globalScene.gameMode?.isEryou && critter?.isPlayer()
    ? safeRevelationBonus(critter.species.getRootSpeciesId())
    : null;
}

/** Of a line. Null outside the mode, and without any card. */
export function safeRevelationBonus(rootId: SpeciesId): RevelationBonus | null {
  const sumUp = (): RevelationBonus => revelationBonusOf(globalScene.gameData.getEryouData(), rootId);
  const bonus = globalScene.gameMode?.isEryou ? guarded("[ERYOU] 启示卡汇总读取失败:", sumUp, null) : null;
  return bonus?.cards ? bonus : null;
}

export const bonusOrEmpty = (critter: Critter): Readonly<RevelationBonus> =>
  getEryouRevelationBonus(critter) ?? NO_BONUS;

/** The chance of a second kind of critical hit, which is drawn apart from the ordinary one. */
export function getEryouCritRate(attacker: Critter): number {
  return asShare(bonusOrEmpty(attacker).critRate + ask("secondCritChanceBonus", { user: attacker }));
}

export function getEryouCritDamage(attacker: Critter): number {
  return (
    BASE_CRIT_DAMAGE + Math.max(bonusOrEmpty(attacker).critDmg, 0) + ask("secondCritFactorBonus", { user: attacker })
  );
}

export const getEryouDamageBonus = (attacker: Critter): number => Math.max(bonusOrEmpty(attacker).dmgBonus, 0);

export function getEryouSetMoveDmg(attacker: Critter, moveType: CritterType): number {
  return bonusOrEmpty(attacker).set.moveDmg[moveType] ?? 0;
}

export function getEryouPenetration(attacker: Critter): number {
  return asShare(bonusOrEmpty(attacker).penetration + ask("penetrationBonus", { user: attacker }));
}

/** After the attacker's penetration. */
export function effectiveDefense(defense: number, attacker: Critter): number {
  return defense > 0 ? defense * Math.max(1 - getEryouPenetration(attacker), LEAST_DEFENSE) : defense;
}

/** The last step of the stat calculation: the stats must be fresh from the formula. Answers whether it wears any card. */
export function applyEryouRevelationPanelBuffs(critter: Critter, hpRatio?: number): boolean {
  const bonus = getEryouRevelationBonus(critter);
  return !!bonus && guarded("[ERYOU] 启示卡面板注入失败:", () => raiseStats(critter, bonus, hpRatio), false);
}

function raiseStats(critter: Critter, bonus: RevelationBonus, hpRatio: number | undefined): true {
  const { flat, pct } = bonus;
  const oldHpStat = critter.stats[Stat.HP]!;
  for (const stat of PERMANENT_STATS) {
    critter.stats[stat] = withRevelationBonus(critter.stats[stat]!, stat, bonus);
  }
  if (critter.stats[Stat.HP] !== oldHpStat) {
    followMaxHp(critter, oldHpStat, hpRatio);
  }
  const percent = (fraction: number): string => `${(fraction * 100).toFixed(1)}%`;
  debugLog(
    "battle",
    `[ERYOU] 启示卡面板：${bonus.cards} 张卡 · 物攻+${flat.atk}(${percent(pct.atk)}) · 暴击率 ${percent(bonus.critRate)}` +
      ` · 暴伤 ${percent(bonus.critDmg)} · 穿透 ${percent(bonus.penetration)} · 伤害加成 ${percent(bonus.dmgBonus)}`,
  );
  return true;
}

/** Without a ratio a creature at full health stays so, and any other keeps its points. None gets up from a faint. */
function followMaxHp(critter: Critter, oldHpStat: number, ratio = 0): void {
  const maxHp = critter.getMaxHp();
  if (critter.hp > 0) {
    const kept = critter.hp >= oldHpStat ? maxHp : critter.hp;
    const hp = Number.isFinite(ratio) && ratio > 0 ? Math.round(ratio * maxHp) : kept;
    critter.hp = Math.max(Math.min(hp, maxHp), 1);
  }
  const hpStat = critter.stats[Stat.HP];
  debugLog("battle", `[ERYOU] 启示卡 HP：${oldHpStat} → ${hpStat}（生效上限 ${maxHp}，当前 ${critter.hp}）`);
}

const asShare = (value: number): number => Math.min(Math.max(value, 0), 1);
