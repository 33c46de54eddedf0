import { TalentId } from "../../core/enums/talent";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import { passingState } from "../../field/system-state";
import { getPlayerTalentStacks, getTalentStacksFor, hasTalentFor } from "../sides";
import { healAndShow, riseAgain } from "./battle";
import { logTalent } from "./texts";

// Talents of HP, lost and won. Only life drain and the undying body also act for a guardian: the others read the
// player's talents, and are asked about the player's creatures alone.

const thisWave = passingState("wave", { hasRisen: false });

const owns = (talent: TalentId): boolean => getPlayerTalentStacks(talent) > 0;

/** The damage has no source, so nothing answers it. Whoever sent an attack ahead and has left is out of reach. */
function hurt(tag: string, target: Critter, amount: number): void {
  const { hp } = target;
  if (amount > 0 && !target.isFainted() && target.isOnField()) {
    target.damageAndUpdate(amount);
    logTalent(tag, `${target.name} -${amount}: HP ${hp} -> ${target.hp}`);
  }
}

function restore(tag: string, critter: Critter, amount: number): void {
  const { hp } = critter;
  if (healAndShow(critter, amount) > 0) {
    logTalent(tag, `${critter.name} +${amount}: HP ${hp} -> ${critter.hp}`);
  }
}

// Attacking

/** For both attacks. */
export function getLastStandBonus(critter: Critter): number {
  const stacks = getPlayerTalentStacks(TalentId.BEISHUIYIZHAN);
  if (stacks === 0 || critter.getHpRatio(true) >= 0.5) {
    return 1;
  }
  logTalent("背水一战", `${critter.name} ×${stacks}`);
  return 1 + (stacks * 15) / 100;
}

export function shouldDeathDoorCrit(critter: Critter): boolean {
  return owns(TalentId.BINSIFANJI) && critter.getHpRatio(true) < 0.25;
}

export function getLifeDrainPercentage(critter?: Critter): number {
  const talent = TalentId.SHENGMINGJIQU;
  return 10 * (critter ? getTalentStacksFor(critter, talent) : getPlayerTalentStacks(talent));
}

export function applyLifeDrain(attacker: Critter, damage: number): void {
  restore("生命汲取", attacker, Math.round((damage * getLifeDrainPercentage(attacker)) / 100));
}

export function applyBloodlustHeal(victor: Critter): void {
  if (owns(TalentId.SHIXUEKUANGBAO)) {
    restore("嗜血狂暴", victor, Math.round((victor.getMaxHp() * 15) / 100));
  }
}

// Thorns

/** By the HP that the hit has left. */
export function getThornArmorCounterPercentage(defender: Critter): number {
  return getPlayerTalentStacks(TalentId.JINGJIZHJIA) * (shouldDeathDoorCrit(defender) ? 40 : 20);
}

export function applyThornArmorCounter(defender: Critter, attacker: Critter, damage: number): void {
  hurt("荆棘之甲", attacker, Math.round((damage * getThornArmorCounterPercentage(defender)) / 100));
}

export function applyThornFieldDamage(): void {
  if (!owns(TalentId.JINGJILNGYU)) {
    return;
  }
  const standing = globalScene.getPlayerField().filter((critter) => !critter.isFainted());
  const lost = standing.reduce((sum, critter) => sum + critter.getInverseHp(), 0);
  for (const enemy of globalScene.getEnemyField()) {
    hurt("荆棘领域", enemy, Math.round(lost / 10));
  }
}

// At the end of one's strength

export function applyMutualDestruction(fainted: Critter, lastAttacker: Critter): void {
  if (owns(TalentId.TONGGUIYUJIN)) {
    hurt("同归于尽", lastAttacker, Math.round(fainted.getMaxHp() * 0.5));
  }
}

export function tryUndyingBodyProtection(critter: Critter): boolean {
  if (thisWave(critter).hasRisen || !hasTalentFor(critter, TalentId.BUSIZISHEN)) {
    return false;
  }
  thisWave(critter).hasRisen = true;
  riseAgain(critter);
  logTalent("不死之身", `${critter.name} HP 1 -> ${critter.hp}`);
  return true;
}
