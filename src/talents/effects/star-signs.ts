import { Stat } from "../../core/enums/creature";
import { MoveCategory } from "../../core/enums/move";
import { SpeciesId } from "../../core/enums/species-id";
import { TalentId } from "../../core/enums/talent";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import { passingState, savedState } from "../../field/system-state";
import type { Move } from "../../moves/move";
import type { MoveUse } from "../../moves/move-use";
import { figuresOf } from "../catalogue/figures";
import { recalcStatsPreservingHp } from "../recalculate";
import { getCurrentTurn, getCurrentWave, getLivingParty, healAndShow } from "./battle";
import { isPlayerSpeciesTalentActive } from "./release";
import { announce, battleText, logTalent } from "./texts";

// Star Signs: Celwyn stands under one sign until that has acted or a wave begins, and grows with every full round.

/** In the order in which they follow each other. Saves hold the numbers. */
export const StarSign = { FIRE: 0, WATER: 1, EARTH: 2, WIND: 3 } as const;
const SIGNS: number[] = Object.values(StarSign);

const SPECIES = [SpeciesId.CELWYN];
const FIRE_FACTOR = 14;
const WATER_FACTOR = 0.5;
const WATER_STATS = [Stat.ATK, Stat.SPATK, Stat.DEF, Stat.SPDEF];
export const { cycleStatBoost } = figuresOf(TalentId.XINGXIANG);

const xingxiang = savedState("xingxiang", {
  index: StarSign.FIRE as number,
  cycles: 0,
  /** The latest wave whose beginning has moved the sign on. */
  wave: -1,
});
const thisRound = passingState("round", { isEarthSpent: false });

const log = (line: string): void => logTalent("星象", line);
const asSign = (index: number): number => (SIGNS.includes(index) ? index : StarSign.FIRE);

export const isXingxiangActiveFor = (critter: Critter): boolean =>
  isPlayerSpeciesTalentActive(critter, SPECIES, TalentId.XINGXIANG);

export const getXingxiangIndex = (critter: Critter): number => asSign(xingxiang(critter).index);
export const getXingxiangCycles = (critter: Critter): number => xingxiang(critter).cycles;
export const getXingxiangName = (index: number): string => battleText(`signs.${asSign(index)}`);

const isUnder = (critter: Critter, sign: number): boolean =>
  isXingxiangActiveFor(critter) && getXingxiangIndex(critter) === sign;

export function switchXingxiang(critter: Critter, silent = false): void {
  const name = critter.getNameToRender();
  const state = xingxiang(critter);
  state.index = (getXingxiangIndex(critter) + 1) % SIGNS.length;
  if (state.index === StarSign.FIRE) {
    state.cycles++;
    recalcStatsPreservingHp(critter);
    log(`${name} 完成第${state.cycles}轮轮回，全属性+${cycleStatBoost}%`);
    if (!silent) {
      announce("cycleDone", { name });
    }
  }
  const sign = getXingxiangName(state.index);
  log(`${name} 星象切换为【${sign}】`);
  if (!silent) {
    announce("signChanged", { name, sign });
  }
  void critter.updateInfo();
}

/** Once for each wave, however often it is loaded. The fallen miss theirs, even if they are up when it is saved. */
export function advanceXingxiangOnWaveChange(wave: number): void {
  for (const member of globalScene.getPlayerParty()) {
    if (!isXingxiangActiveFor(member) || xingxiang(member).wave === wave) {
      continue;
    }
    xingxiang(member).wave = wave;
    if (!member.isFainted()) {
      log(`进入波次${wave}，${member.name} 切换星象`);
      switchXingxiang(member, true);
    }
  }
}

export function getXingxiangCycleStatMultiplier(critter: Critter): number {
  return isXingxiangActiveFor(critter) ? 1 + (cycleStatBoost * xingxiang(critter).cycles) / 100 : 1;
}

/** After each strike of a move. Fire is spent by the last one of an attack that hit, wind by any status move. */
export function handleXingxiangTalentEffect(user: Critter, move: Move, use: MoveUse): void {
  if (user.isFainted()) {
    return;
  }
  if (move.category === MoveCategory.STATUS) {
    if (isUnder(user, StarSign.WIND)) {
      applyXingxiangWindEffect(user);
      switchXingxiang(user);
    }
  } else if (isUnder(user, StarSign.FIRE) && use.isLastStrike && use.hasConnected) {
    log(`火象触发：${user.name} 的 ${move.name} 享受了威力+1300%加成`);
    announce("fire");
    switchXingxiang(user);
  }
}

// Fire

export function getXingxiangFirePowerMultiplier(attacker: Critter, category: MoveCategory): number {
  return category !== MoveCategory.STATUS && isUnder(attacker, StarSign.FIRE) ? FIRE_FACTOR : 1;
}

// Water, which covers the whole side

function getFieldCelwynWithConstellation(sign: number, isPlayer: boolean): Critter | undefined {
  // Every hit asks, and the field's list would have to be made first.
  const party: Critter[] = isPlayer ? globalScene.getPlayerParty() : globalScene.getEnemyParty();
  return party.find((critter) => isUnder(critter, sign) && critter.isActive(true));
}

export function getXingxiangWaterDamageMultiplier(target: Critter): number {
  return getFieldCelwynWithConstellation(StarSign.WATER, target.isPlayer()) ? WATER_FACTOR : 1;
}

export function applyXingxiangWaterTrigger(target: Critter, attacker: Critter, category: MoveCategory): void {
  const holder = getFieldCelwynWithConstellation(StarSign.WATER, target.isPlayer());
  if (holder && attacker.isOpponent(target) && category !== MoveCategory.STATUS) {
    WATER_STATS.forEach((stat) => raise(holder, stat));
    announce("water");
    log(`水象触发：${holder.name} 物攻/特攻/物防/特防+1`);
    switchXingxiang(holder);
  }
}

const raise = (critter: Critter, stat: Stat): void => critter.setStatStage(stat, critter.getStatStage(stat) + 1);

// Earth, which holds for the rest of the turn in which it is spent

export function applyXingxiangEarthDamageFix(critter: Critter, damage: number): number {
  if (damage <= 0 || critter.isFainted() || !isXingxiangActiveFor(critter)) {
    return damage;
  }
  const name = critter.getNameToRender();
  if (getXingxiangIndex(critter) === StarSign.EARTH) {
    thisRound(critter).isEarthSpent = true;
    log(`土象触发：${name} 波次${getCurrentWave()}回合${getCurrentTurn()}受到的伤害固定为1`);
    announce("earth", { name });
    switchXingxiang(critter);
  }
  return thisRound(critter).isEarthSpent ? 1 : damage;
}

// Wind

function applyXingxiangWindEffect(user: Critter): void {
  for (const member of getLivingParty(user)) {
    healAndShow(member, Math.max(Math.floor(member.getMaxHp() * 0.5), 1));
    if (member.status) {
      member.resetStatus();
      void member.updateInfo();
    }
  }
  announce("wind");
  raise(user, Stat.SPD);
  announce("speedRose", { name: user.getNameToRender() });
  log(`风象触发：${user.name} 全队回复50%并清除异常，速度+1`);
}
