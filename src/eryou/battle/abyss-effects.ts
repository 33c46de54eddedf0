import { applyQorvaEffect } from "../../constellations/qorva-effects";
import { Stat, StatusEffect } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { abyss, rollAbyssBuffs } from "../abyss/buffs";
import { getAbyssHiddenBalance } from "../abyss/floors";
import { currentAbyss } from "../run/current";

// What the abyss does for its enemies in a fight. Their stats are in enemy-stats.ts.

const abyssShortControlFromFloor = 11;
/** Both count the attempts to move, the one that succeeds included: the enemy loses one move at most. */
export const abyssShortSleepTurns = 2;
export const abyssShortFreezeTurns = 2;

const HIGHEST_STAGE = 6;
/** The most that an enemy with the guard loses to damage that goes by its maximum HP. */
const ERYOU_ABYSS_PERCENT_GUARD_RATIO = 0.02;

/** For a new enemy, after its summon data has been reset: the stages live there. */
export function applyEryouAbyssBuffs(enemy: Critter, slot = 0): void {
  const session = currentAbyss();
  const buffs = session ? rollAbyssBuffs(session.level, globalScene.currentBattle?.waveIndex ?? 0, slot) : [];
  if (buffs.length === 0) {
    return;
  }
  abyss(enemy).buffs = buffs;
  if (buffs.some(({ kind }) => kind === "crit")) {
    globalScene.queueMessage(t("battlerTags:critBoostOnAdd", { critterNameWithAffix: getCritterNameWithAffix(enemy) }));
  }
  enemy.calculateStats();
  restoreEryouAbyssSummonBuffs(enemy);
}

/** What an enemy's stored buffs give beside stats. A loaded wave needs no more than this. */
export function restoreEryouAbyssSummonBuffs(enemy: Critter): void {
  const stages = abyss(enemy).buffs.reduce((sum, { kind, tier }) => (kind === "evasion" ? sum + tier + 1 : sum), 0);
  if (stages > 0) {
    enemy.setStatStage(Stat.EVA, Math.min(stages, HIGHEST_STAGE));
  }
  syncEryouAbyssBuffBadges(enemy);
}

export function syncEryouAbyssBuffBadges(enemy: Critter): void {
  abyss(enemy).buffs.forEach(({ kind, tier }, i, buffs) => {
    // A second one of a kind stacks, and has a badge of its own; of "crit" it adds nothing.
    const isSecond = kind !== "crit" && buffs.findIndex((buff) => buff.kind === kind) < i;
    const addBadge = (): void => applyQorvaEffect(enemy, `eryou-abyss:${kind}:${tier}${isSecond ? ":2" : ""}`);
    guarded("[ERYOU] 深渊 buff 图标挂载失败:", addBadge, undefined);
  });
}

export function getEryouAbyssEnemyDamageMultiplier(attacker: Critter): number {
  const session = currentAbyss();
  return session && !attacker.isPlayer() ? getAbyssHiddenBalance(session.level).dmgMult : 1;
}

/** A second such buff adds nothing. */
export function getEryouAbyssCritStageBonus(attacker: Critter): number {
  const buff = attacker.isPlayer() ? undefined : abyss(attacker).buffs.find(({ kind }) => kind === "crit");
  return buff ? buff.tier + 1 : 0;
}

/** Whether sleep and frost hold it for one move only. */
export function isEryouAbyssShortControlTarget(critter: Critter): boolean {
  return (currentAbyss()?.level ?? 0) >= abyssShortControlFromFloor && !critter.isPlayer();
}

export function clampEryouAbyssSleepTurns(critter: Critter): void {
  const { status } = critter;
  if (status?.effect === StatusEffect.SLEEP && isEryouAbyssShortControlTarget(critter)) {
    status.sleepTurnsRemaining = Math.min(status.sleepTurnsRemaining ?? Infinity, abyssShortSleepTurns);
  }
}

export const hasEryouAbyssPercentGuard = (critter: Critter): boolean =>
  abyss(critter).buffs.some(({ kind }) => kind === "percentGuard");

export function capEryouAbyssPercentDamage(critter: Critter, damage: number): number {
  return hasEryouAbyssPercentGuard(critter)
    ? Math.min(damage, Math.max(1, Math.floor(critter.getMaxHp() * ERYOU_ABYSS_PERCENT_GUARD_RATIO)))
    : damage;
}
