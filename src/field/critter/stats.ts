import { ask, tell } from "../../battle/moments";
import type { Nature } from "../../core/enums/creature";
import { Stat } from "../../core/enums/creature";
import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { AbilityId } from "../../core/enums/ability-id";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { amount, rowOf } from "../../core/records/value-kinds";
import { getNatureStatMultiplier } from "../../core/rules/natures";
import { PERMANENT_STATS } from "../../core/rules/stats";
import { allAbilities } from "../../abilities/ability";
import type { Critter } from "../critter";
import { NOTHING_PUT_ON, stayState } from "../system-state";
import { calculateStat } from "./stat-formula";

// The six permanent stats, and what they are worked out from.

export function getStat(critter: Critter, stat: Stat, bypassSummonData: boolean): number {
  return (!bypassSummonData && critter.summonData?.stats[stat]) || critter.stats[stat]!;
}

export function getStats(critter: Critter, bypassSummonData: boolean): number[] {
  return bypassSummonData ? critter.stats : critter.stats.map((_, stat) => getStat(critter, stat, false));
}

export function setStat(critter: Critter, stat: Stat, value: number, bypassSummonData: boolean): void {
  if (value >= 0) {
    const stats = bypassSummonData ? critter.stats : (critter.summonData?.stats ?? critter.stats);
    stats[stat] = value;
  }
}

/** Flat bonuses by `Stat` that somebody lends the creature for its stay. */
const lent = stayState(
  "jiemingShare",
  { bonus: [] as readonly number[] },
  { bonus: rowOf(PERMANENT_STATS.length, amount) },
);

/** Asked many times for every hit, and mostly of somebody to whom nothing is lent. */
export const getLentStat = (critter: Critter, stat: Stat): number =>
  critter.putOn === NOTHING_PUT_ON ? 0 : (lent(critter).bonus[stat] ?? 0);

/** HP keep their part of the maximum, on the way up and on the way down: coming and going must not heal. */
export function lendStats(critter: Critter, bonus: readonly number[]): void {
  const before = critter.getMaxHp();
  lent(critter).bonus = bonus;
  const after = critter.getMaxHp();
  if (after === before) {
    return;
  }
  if (before > 0 && critter.hp > 0) {
    critter.hp = Math.min(Math.max(Math.round((critter.hp * after) / before), 1), after);
  }
  void critter.updateInfo();
}

export function getMaxHp(critter: Critter): number {
  return critter.stats[Stat.HP]! + getLentStat(critter, Stat.HP);
}

export function getDisplayStat(critter: Critter, stat: Stat): number {
  return stat === Stat.HP ? critter.getMaxHp() : critter.getStat(stat) + getLentStat(critter, stat);
}

export function getNature(critter: Critter): Nature {
  const custom = critter.customCritterData.nature;
  return custom === -1 ? critter.nature : custom;
}

export function setNature(critter: Critter, nature: Nature): void {
  critter.nature = nature;
  critter.calculateStats();
}

export function setCustomNature(critter: Critter, nature: Nature): void {
  critter.customCritterData.nature = nature;
  critter.calculateStats();
}

export function calculateStats(critter: Critter, hpRatio: number | undefined): void {
  const oldMaxHp = critter.stats.length > 0 ? critter.getMaxHp() : 0;
  const ratio = hpRatio ?? (critter.hp > 0 && oldMaxHp > 0 ? critter.hp / oldMaxHp : undefined);
  const baseStats = critter.calculateBaseStats();
  const factors = ask("permanentStatFactors", { critter }, [1, 1, 1, 1, 1, 1]);
  critter.stats = PERMANENT_STATS.map((stat) =>
    calculatePermanentStat(critter, stat, baseStats[stat]!, factors[stat]!),
  );
  tell("statsCalculated", { critter, hpRatio: ratio });

  // Only now, so that no maximum on the way cuts the HP.
  const maxHp = critter.getMaxHp();
  if (critter.hp === undefined) {
    critter.hp = maxHp;
  } else if (critter.hp > 0) {
    const hp = ratio === undefined ? critter.hp : Math.round(ratio * maxHp);
    critter.hp = Math.min(Math.max(hp, 1), maxHp);
  }
}

function calculatePermanentStat(critter: Critter, stat: Stat, base: number, factor: number): number {
  const nature = ask("natureFactor", { critter }, getNatureStatMultiplier(critter.getNature(), stat));
  const plain = calculateStat(stat, base, critter.ivs[stat]!, critter.level, nature);
  const value = ask("permanentStat", { critter, stat }, plain);
  // 100 * 1.15 comes out a hair under 115.
  return Math.max(Math.floor(value * factor + 1e-9), 1);
}

export function calculateBaseStats(critter: Critter): number[] {
  let baseStats = [...critter.getSpeciesForm(true).baseStats];
  if (globalScene.arena?.hasTag(ArenaTagType.KONGJIAN) && critter.species.speciesId !== SpeciesId.SPATHEON) {
    evenOut(baseStats, [Stat.ATK, Stat.SPATK]);
    evenOut(baseStats, [Stat.DEF, Stat.SPDEF, Stat.HP]);
  }
  baseStats = ask("speciesBaseStats", { critter }, baseStats);
  baseStats = ask("itemBaseStats", { critter }, baseStats);
  const partner = critter.getFusionSpeciesForm(true);
  if (partner) {
    const partnerStats = ask("speciesBaseStats", { critter }, [...partner.baseStats]);
    for (const stat of PERMANENT_STATS) {
      baseStats[stat] = Math.ceil((baseStats[stat]! + partnerStats[stat]!) / 2);
    }
  } else if (globalScene.gameMode.isSplicedOnly) {
    for (const stat of PERMANENT_STATS) {
      baseStats[stat] = Math.ceil(baseStats[stat]! / 2);
    }
  }
  baseStats = ask("trainedBaseStats", { critter }, baseStats);
  if (critter.hasAbility(AbilityId.FANZHUAN, { canApply: false, ignoreOverride: true })) {
    baseStats = flipByAbility(critter, baseStats);
  }
  return ask("baseStats", { critter }, baseStats);
}

/** Not by the usual way: stats must not depend on whether the creature has HP left. */
function flipByAbility(critter: Critter, baseStats: number[]): number[] {
  const question = { critter, passive: false, value: baseStats };
  for (const attr of allAbilities[AbilityId.FANZHUAN]!.getAttrs("FlipStatAbAttr")) {
    attr.answer(question);
  }
  return question.value;
}

function evenOut(baseStats: number[], stats: Stat[]): void {
  const least = Math.min(...stats.map((stat) => baseStats[stat]!));
  for (const stat of stats) {
    baseStats[stat] = least;
  }
}
