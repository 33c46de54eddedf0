import { Stat } from "../enums/creature";

export type PermanentStat = Stat.HP | EffectiveStat;
export type EffectiveStat = Stat.ATK | Stat.DEF | Stat.SPATK | Stat.SPDEF | Stat.SPD;
export type BattleStat = EffectiveStat | Stat.ACC | Stat.EVA;

export const PERMANENT_STATS = [Stat.HP, Stat.ATK, Stat.DEF, Stat.SPATK, Stat.SPDEF, Stat.SPD] as const;
export const EFFECTIVE_STATS = [Stat.ATK, Stat.DEF, Stat.SPATK, Stat.SPDEF, Stat.SPD] as const;
/** The stats that rise and fall by stages in battle. */
export const BATTLE_STATS = [...EFFECTIVE_STATS, Stat.ACC, Stat.EVA] as const;
/** How far a stat can rise or fall. */
export const MOST_STAGES = 6;
/** The stats that items raise for a few waves. */
export const TEMP_BATTLE_STATS = [...EFFECTIVE_STATS, Stat.ACC] as const;

export const isAttackingStat = (stat: Stat): boolean => stat === Stat.ATK || stat === Stat.SPATK;
export const isDefendingStat = (stat: Stat): boolean => stat === Stat.DEF || stat === Stat.SPDEF;

export const BEST_IV = 31;

/** Everybody's IVs where nobody is born better than the others. */
export const EVEN_IV = 15;

/** A creature's id holds its six IVs, five bits each, HP in the highest. */
export function getIvsFromId(id: number): number[] {
  return [25, 20, 15, 10, 5, 0].map((shift) => (id >>> shift) & 31);
}

/** The key of a stat's name. */
export function getStatKey(stat: Stat): string {
  return `critterInfo:Stat.${Stat[stat]}`;
}

export function getShortenedStatKey(stat: Stat): string {
  return `${getStatKey(stat)}shortened`;
}

/** The key of the message for a stat that moved by `stages`. No stages at all mean that it stands at its limit. */
export function getStatStageChangeDescriptionKey(stages: number, isIncrease: boolean): string {
  switch (stages) {
    case 1:
      return isIncrease ? "battle:statRose" : "battle:statFell";
    case 2:
      return isIncrease ? "battle:statSharplyRose" : "battle:statHarshlyFell";
    case 3:
    case 4:
    case 5:
    case 6:
      return isIncrease ? "battle:statRoseDrastically" : "battle:statSeverelyFell";
    default:
      return isIncrease ? "battle:statWontGoAnyHigher" : "battle:statWontGoAnyLower";
  }
}
