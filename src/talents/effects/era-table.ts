import { CritterType as Type, Stat } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import { TalentId } from "../../core/enums/talent";
import { PERMANENT_STATS } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import { savedState } from "../../field/system-state";

const { HP, ATK, DEF, SPATK, SPDEF, SPD } = Stat;
const ALL = PERMANENT_STATS;

/** A field counts percent upwards, also where they are taken off: the step's sign says which. */
export type Growth = [field: string, stats: readonly Stat[], step: number];

export interface Era {
  talent: TalentId;
  logTag: string;
  /** Moves of this type sap the stat. */
  type: Type;
  saps: Stat;
  /** Who deals the blast, and so many times which of its stats. */
  species: SpeciesId;
  blast: [factor: number, ...stats: Stat[]];
  /** What a blast leaves to the one who dealt it, to those of the era's type, and to those of a second one. */
  own: Growth[];
  ofType: Growth[];
  secondType: Type;
  ofSecondType: Growth[];
}

// oxfmt-ignore
export const ICE_AGE: Era = {
  talent: TalentId.BINGHEQI, logTag: "IceAge", saps: SPD, blast: [3, SPDEF],
  species: SpeciesId.OSTREL,  own:          [["spDefBoost", [SPDEF], 2]],
  type: Type.ICE,             ofType:       [["allStatsBoost", ALL, 1]],
  secondType: Type.WATER,     ofSecondType: [["atkBoost", [ATK], 2], ["defReduction", [DEF], -2]],
};

// oxfmt-ignore
export const STONE_AGE: Era = {
  talent: TalentId.SHIQISHIDAI, logTag: "StoneAge", saps: ATK, blast: [3, DEF],
  species: SpeciesId.OSTRAND, own:          [["defBoost", [DEF], 2]],
  type: Type.ROCK,            ofType:       [["allStatsBoost", ALL, 1]],
  secondType: Type.GROUND,    ofSecondType: [["atkBoost", [ATK], 2], ["spDefReduction", [SPDEF], -2]],
};

// oxfmt-ignore
export const INDUSTRIAL_AGE: Era = {
  talent: TalentId.GONGYEGEMING, logTag: "IndustrialAge", saps: SPATK, blast: [3, DEF, SPDEF],
  species: SpeciesId.OSTRUM,  own:          [["defBoost", [DEF], 1], ["spDefBoost", [SPDEF], 1]],
  type: Type.STEEL,           ofType:       [["allStatsBoost", ALL, 1]],
  secondType: Type.FIRE,      ofSecondType: [["spdBoost", [SPD], 2], ["spAtkReduction", [SPATK], -2]],
};

// oxfmt-ignore
export const INFO_AGE: Era = {
  talent: TalentId.XINXIWENMING, logTag: "InfoAge", saps: DEF, blast: [3, SPD],
  species: SpeciesId.OSTRIK,  own:          [["spdBoost", [SPD], 2]],
  type: Type.ELECTRIC,        ofType:       [["allStatsBoost", ALL, 1]],
  secondType: Type.POISON,    ofSecondType: [["poisonSpdBoost", [SPD], 2], ["poisonSpDefReduction", [SPDEF], -2]],
};

// oxfmt-ignore
export const TOTEM_AGE: Era = {
  talent: TalentId.TUTENGCHONGBAI, logTag: "TotemAge", saps: SPDEF, blast: [2, HP],
  species: SpeciesId.OSTRADO, own:          [["hpBoost", [HP], 2]],
  type: Type.DRAGON,          ofType:       [["allStatsBoost", ALL, 1]],
  secondType: Type.NORMAL,    ofSecondType: [["atkBoost", [ATK], 2], ["spdBoost", [SPD], 2], ["spDefReduction", [SPDEF], -2]],
};

export const ERAS = [ICE_AGE, STONE_AGE, INDUSTRIAL_AGE, INFO_AGE, TOTEM_AGE];

const GROWTHS = new Map(ERAS.map((era) => [era, [...era.own, ...era.ofType, ...era.ofSecondType]]));

const STATES = new Map(
  ERAS.map((era) => {
    const name = era.logTag[0]!.toLowerCase() + era.logTag.slice(1);
    return [era, savedState(name, Object.fromEntries(GROWTHS.get(era)!.map(([field]) => [field, 0])))];
  }),
);

/** What an era has left in a creature, by field. */
export const grownIn = (era: Era, critter: Critter): Record<string, number> => STATES.get(era)!(critter);

/** What all of them together have, by stat. It stays when the talent is gone, and can fall below 0. */
export function getEraStatMultipliers(critter: Critter): number[] {
  const percents = PERMANENT_STATS.map(() => 0);
  for (const [era, growths] of GROWTHS) {
    const grown = grownIn(era, critter);
    for (const [field, stats, step] of growths) {
      const change = Math.sign(step) * grown[field]!;
      if (change !== 0) {
        stats.forEach((stat) => (percents[stat]! += change));
      }
    }
  }
  return percents.map((percent) => 1 + percent / 100);
}
