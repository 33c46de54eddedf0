import type { Intent } from "../../battle/moments/kinds";
import { debugLog } from "../../core/debug-log";
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { TalentId } from "../../core/enums/talent";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import { getUse, type MoveUse } from "../../moves/move-use";
import { figuresOf } from "../catalogue/figures";
import { getTalentManager } from "../manager";
import { recalcStatsPreservingHp } from "../recalculate";
import { hasActiveTalentForCritter } from "./release";

// Talents that make something of the run's money. They move it directly: no item raises what they bring.

const TAMBLIN_LINE = new Set([
  SpeciesId.TAMBLIN,
  SpeciesId.BUSKARD,
  SpeciesId.PALUMI_TAMBLIN,
  SpeciesId.PALUMI_BUSKARD,
  SpeciesId.WENDMOOR_TAMBLIN,
  SpeciesId.PANDEMONE,
]);
const PAY_DAY_MOVES = new Set([MoveId.PAY_DAY, MoveId.COLOSS_GOLD_RUSH]);

const piggyBank = figuresOf(TalentId.TANBULIN_CUNQIANGUAN);
const payDay = figuresOf(TalentId.TANBULIN_JUBAOGONG);
const offensive = figuresOf(TalentId.JINQIAN_GONGSHI);
const emergency = figuresOf(TalentId.JIUJIQIAN);
const purchase = figuresOf(TalentId.QIAN_YUE_DUO_QIAN_YUE_SHAO);
const scatter = figuresOf(TalentId.SANBAOGONG);

export const isTamblinLine = ({ species }: Critter): boolean => TAMBLIN_LINE.has(species.speciesId);
export const isPayDayMove = (move: MoveId): boolean => PAY_DAY_MOVES.has(move);

/** 0 while there is no scene: then nothing can be gained or spent either. */
const savings = (): number => globalScene?.money ?? 0;

function owns(talent: string): boolean {
  const isOwned = getTalentManager().hasTalent(talent);
  debugLog("talent", `${talent}: ${isOwned ? "owned" : "not owned"}`);
  return isOwned;
}

function moveMoney(amount: number, talent: string): void {
  if (globalScene && amount !== 0) {
    globalScene.money += amount;
    globalScene.updateMoneyText();
    debugLog("talent", `${talent}: ${amount > 0 ? "+" : ""}${amount} G`);
  }
}

/** For each piggy bank some percent of the savings. */
export function applyTamblinPiggyBank(): void {
  const percent = piggyBank.percentage * getTalentManager().getTalentStacks(TalentId.TANBULIN_CUNQIANGUAN);
  moveMoney(Math.max(Math.round((savings() * percent) / 100), 0), TalentId.TANBULIN_CUNQIANGUAN);
}

export function applyTamblinPayDayGain(attacker: Critter, damage: number): void {
  if (isTamblinLine(attacker) && owns(TalentId.TANBULIN_JUBAOGONG)) {
    moveMoney(Math.max(Math.round((damage * payDay.percentage) / 100), 0), TalentId.TANBULIN_JUBAOGONG);
  }
}

/** A percent on all stats for so much money, up to a limit. */
export function getMoneyOffensiveBonus(critter: Critter): number {
  if (!isTamblinLine(critter) || !owns(TalentId.JINQIAN_GONGSHI)) {
    return 1;
  }
  return 1 + getOffensivePercent(savings()) / 100;
}

const getOffensivePercent = (money: number): number =>
  Math.min(Math.floor(money / offensive.moneyPerPercent), offensive.maxBonus);

/** After every change of the money: the stats that hang on it are worked out anew. */
export function followMoney(before: number): void {
  if (getOffensivePercent(before) !== getOffensivePercent(savings()) && owns(TalentId.JINQIAN_GONGSHI)) {
    globalScene.getPlayerParty().filter(isTamblinLine).forEach(recalcStatsPreservingHp);
  }
}

/** Whenever the talent is taken. */
export function applyEmergencyFunds(): void {
  moveMoney(Math.max(Math.round(savings() * (emergency.percentage / 100)), 0), TalentId.JIUJIQIAN);
}

/** Every ten waves a part of the money goes into stats. Answers how many percent it buys. */
export function applyMoreMoneyLessMoney(waveIndex: number): number {
  const talent = TalentId.QIAN_YUE_DUO_QIAN_YUE_SHAO;
  if (!owns(talent) || waveIndex % 10 !== 0) {
    return 0;
  }
  const spent = Math.round(savings() * (purchase.consumePercentage / 100));
  moveMoney(-spent, talent);
  return Math.round(spent / purchase.moneyPerPercent);
}

/** A factor for the damage; paid for at once, so only real hits may ask. */
export function getScatterCoinsBonus(attacker: Critter, move: MoveId): number {
  const talent = TalentId.SANBAOGONG;
  if (!isTamblinLine(attacker) || !isPayDayMove(move) || !hasActiveTalentForCritter(attacker, talent)) {
    return 1;
  }
  const cost = Math.round(savings() * (scatter.consumePercentage / 100));
  moveMoney(-cost, talent);
  return 1 + Math.min(Math.floor(cost / scatter.moneyPerPercent), scatter.maxBonus) / 100;
}

/** By use, the factor that its first strike has paid for. */
const paidFor = new WeakMap<MoveUse, number>();

/** However often a move strikes, it pays once. */
export function payForStrike({ user, move }: Intent): number {
  const use = getUse(user);
  const factor = (use && paidFor.get(use)) ?? getScatterCoinsBonus(user, move.id);
  if (use) {
    paidFor.set(use, factor);
  }
  return factor;
}

// What the run has bought: percent on all stats of the player's creatures.

export const getMoreMoneyLessMoneyAccumulatedBonus = (): number => globalScene?.run.moreMoneyLessMoneyBonus || 0;

export function setMoreMoneyLessMoneyAccumulatedBonus(value: number): void {
  if (globalScene) {
    globalScene.run.moreMoneyLessMoneyBonus = value;
    void globalScene.updatePartyForModifiers(globalScene.getPlayerParty(), true);
  }
}

export function addMoreMoneyLessMoneyAccumulatedBonus(delta: number): void {
  setMoreMoneyLessMoneyAccumulatedBonus(getMoreMoneyLessMoneyAccumulatedBonus() + delta);
}

/** What money makes of all stats of a creature. */
export function getMoneyStatMultiplier(critter: Critter): number {
  return critter.isPlayer() ? (1 + getMoreMoneyLessMoneyAccumulatedBonus() / 100) * getMoneyOffensiveBonus(critter) : 1;
}

export function applyMoneyTalentsAfterWave(waveIndex: number): void {
  applyTamblinPiggyBank();
  const bonus = applyMoreMoneyLessMoney(waveIndex);
  if (bonus > 0) {
    addMoreMoneyLessMoneyAccumulatedBonus(bonus);
  }
}
