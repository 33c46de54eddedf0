import { TalentId } from "../../core/enums/talent";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import { passingState } from "../../field/system-state";
import { figuresOf } from "../catalogue/figures";
import { readHpLimit } from "../definition";
import { getPlayerTalentStacks, getTalentStacksFor, hasTalentFor } from "../sides";
import { healAndShow, riseAgain } from "./battle";
import { logTalent } from "./texts";

// Talents of HP, lost and won. Only life drain and the undying body also act for a guardian: the others read the
// player's talents, and are asked about the player's creatures alone.

const lastStand = figuresOf(TalentId.BEISHUIYIZHAN);
const deathsDoor = figuresOf(TalentId.BINSIFANJI);
const { counterPercentage } = figuresOf(TalentId.JINGJIZHJIA);
const { deathDamagePercentage } = figuresOf(TalentId.TONGGUIYUJIN);
const { fieldDamagePercentage } = figuresOf(TalentId.JINGJILNGYU);
const { healOnKo } = figuresOf(TalentId.SHIXUEKUANGBAO);
const { lifestealPercentage } = figuresOf(TalentId.SHENGMINGJIQU);
const { survivalHeal } = figuresOf(TalentId.BUSIZISHEN);

const thisWave = passingState("wave", { hasRisen: false });

const owns = (talent: TalentId): boolean => getPlayerTalentStacks(talent) > 0;
const isBelow = (critter: Critter, condition: string): boolean => critter.getHpRatio(true) < readHpLimit(condition);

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

export function getLastStandBonus(critter: Critter, stat: "atk" | "spatk"): number {
  const stacks = getPlayerTalentStacks(TalentId.BEISHUIYIZHAN);
  if (stacks === 0 || !isBelow(critter, lastStand.condition)) {
    return 1;
  }
  logTalent("背水一战", `${critter.name} ×${stacks}`);
  return 1 + (stacks * lastStand[stat]) / 100;
}

const isAtDeathsDoor = (critter: Critter): boolean =>
  owns(TalentId.BINSIFANJI) && isBelow(critter, deathsDoor.condition);

export const shouldDeathDoorCrit = (critter: Critter): boolean => deathsDoor.critGuaranteed && isAtDeathsDoor(critter);

export function getLifeDrainPercentage(critter?: Critter): number {
  const talent = TalentId.SHENGMINGJIQU;
  return lifestealPercentage * (critter ? getTalentStacksFor(critter, talent) : getPlayerTalentStacks(talent));
}

export function applyLifeDrain(attacker: Critter, damage: number): void {
  restore("生命汲取", attacker, Math.round((damage * getLifeDrainPercentage(attacker)) / 100));
}

export function applyBloodlustHeal(victor: Critter): void {
  if (owns(TalentId.SHIXUEKUANGBAO)) {
    restore("嗜血狂暴", victor, Math.round(victor.getMaxHp() * healOnKo));
  }
}

// Thorns

/** By the HP that the hit has left. */
export function getThornArmorCounterPercentage(defender: Critter): number {
  const isDoubled = deathsDoor.counterDouble && isAtDeathsDoor(defender);
  return getPlayerTalentStacks(TalentId.JINGJIZHJIA) * counterPercentage * (isDoubled ? 2 : 1);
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
    hurt("荆棘领域", enemy, Math.round(lost * fieldDamagePercentage));
  }
}

// At the end of one's strength

export function applyMutualDestruction(fainted: Critter, lastAttacker: Critter): void {
  if (owns(TalentId.TONGGUIYUJIN)) {
    hurt("同归于尽", lastAttacker, Math.round(fainted.getMaxHp() * deathDamagePercentage));
  }
}

export function tryUndyingBodyProtection(critter: Critter): boolean {
  if (thisWave(critter).hasRisen || !hasTalentFor(critter, TalentId.BUSIZISHEN)) {
    return false;
  }
  thisWave(critter).hasRisen = true;
  riseAgain(critter, survivalHeal);
  logTalent("不死之身", `${critter.name} HP 1 -> ${critter.hp}`);
  return true;
}
