import { CritterType as Type, Stat } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import { TalentId } from "../../core/enums/talent";
import { PERMANENT_STATS } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import { savedState } from "../../field/system-state";
import { figuresOf } from "../catalogue/figures";

const { HP, ATK, DEF, SPATK, SPDEF, SPD } = Stat;
const ALL = PERMANENT_STATS;

/** A field counts percent upwards, also where they are taken off: the step's sign says which. */
export type Growth = [field: string, stats: readonly Stat[], step: number];

export interface Era {
  talent: TalentId;
  logTag: string;
  limits: { maxTriggersPerTurn: number; maxTriggersPerWave: number };
  /** Moves of this type sap the stat by so many stages. */
  type: Type;
  saps: [stat: Stat, stages: number];
  /** Who deals the blast, and so many times which of its stats. */
  species: SpeciesId;
  blast: [factor: number, ...stats: Stat[]];
  /** What a blast leaves to the one who dealt it, to those of the era's type, and to those of a second one. */
  own: Growth[];
  ofType: Growth[];
  secondType: Type;
  ofSecondType: Growth[];
}

const ice = figuresOf(TalentId.BINGHEQI);
const stone = figuresOf(TalentId.SHIQISHIDAI);
const industry = figuresOf(TalentId.GONGYEGEMING);
const info = figuresOf(TalentId.XINXIWENMING);
const totems = figuresOf(TalentId.TUTENGCHONGBAI);

// oxfmt-ignore
export const ICE_AGE: Era = {
  talent: TalentId.BINGHEQI, logTag: "IceAge", limits: ice,
  saps: [SPD, ice.speedReduction],
  blast: [ice.aoeDamageMultiplier, SPDEF],
  species: SpeciesId.OSTREL,  own:          [["spDefBoost", [SPDEF], ice.ostrelSpDefBoost]],
  type: Type.ICE,             ofType:       [["allStatsBoost", ALL, ice.iceTypeAllStatsBoost]],
  secondType: Type.WATER,     ofSecondType: [["atkBoost", [ATK], ice.waterTypeAtkBoost], ["defReduction", [DEF], -ice.waterTypeDefReduction]],
};

// oxfmt-ignore
export const STONE_AGE: Era = {
  talent: TalentId.SHIQISHIDAI, logTag: "StoneAge", limits: stone,
  saps: [ATK, stone.attackReduction],
  blast: [stone.aoeDamageMultiplier, DEF],
  species: SpeciesId.OSTRAND, own:          [["defBoost", [DEF], stone.ostrandDefBoost]],
  type: Type.ROCK,            ofType:       [["allStatsBoost", ALL, stone.rockTypeAllStatsBoost]],
  secondType: Type.GROUND,    ofSecondType: [["atkBoost", [ATK], stone.groundTypeAtkBoost], ["spDefReduction", [SPDEF], -stone.groundTypeSpDefReduction]],
};

// oxfmt-ignore
export const INDUSTRIAL_AGE: Era = {
  talent: TalentId.GONGYEGEMING, logTag: "IndustrialAge", limits: industry,
  saps: [SPATK, industry.spAtkReduction],
  blast: [industry.aoeDamageMultiplier, DEF, SPDEF],
  species: SpeciesId.OSTRUM,  own:          [["defBoost", [DEF], industry.ostrumDefBoost], ["spDefBoost", [SPDEF], industry.ostrumSpDefBoost]],
  type: Type.STEEL,           ofType:       [["allStatsBoost", ALL, industry.steelTypeAllStatsBoost]],
  secondType: Type.FIRE,      ofSecondType: [["spdBoost", [SPD], industry.fireTypeSpdBoost], ["spAtkReduction", [SPATK], -industry.fireTypeSpAtkReduction]],
};

// oxfmt-ignore
export const INFO_AGE: Era = {
  talent: TalentId.XINXIWENMING, logTag: "InfoAge", limits: info,
  saps: [DEF, info.defReduction],
  blast: [info.aoeDamageMultiplier, SPD],
  species: SpeciesId.OSTRIK,  own:          [["spdBoost", [SPD], info.ostrikSpdBoost]],
  type: Type.ELECTRIC,        ofType:       [["allStatsBoost", ALL, info.electricTypeAllStatsBoost]],
  secondType: Type.POISON,    ofSecondType: [["poisonSpdBoost", [SPD], info.poisonTypeSpdBoost], ["poisonSpDefReduction", [SPDEF], -info.poisonTypeSpDefReduction]],
};

// oxfmt-ignore
export const TOTEM_AGE: Era = {
  talent: TalentId.TUTENGCHONGBAI, logTag: "TotemAge", limits: totems,
  saps: [SPDEF, totems.spDefReduction],
  blast: [totems.aoeDamageMultiplier, HP],
  species: SpeciesId.OSTRADO, own:          [["hpBoost", [HP], totems.ostradoHpBoost]],
  type: Type.DRAGON,          ofType:       [["allStatsBoost", ALL, totems.dragonTypeAllStatsBoost]],
  secondType: Type.NORMAL,    ofSecondType: [["atkBoost", [ATK], totems.normalTypeAtkBoost], ["spdBoost", [SPD], totems.normalTypeSpdBoost], ["spDefReduction", [SPDEF], -totems.normalTypeSpDefReduction]],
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
