import { CritterType as Type, Stat } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import { TalentId } from "../../core/enums/talent";
import { PERMANENT_STATS } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import type { CustomCritterData } from "../../field/custom-critter-data";

const { HP, ATK, DEF, SPATK, SPDEF, SPD } = Stat;
const ALL = PERMANENT_STATS;

type EraField = Extract<keyof CustomCritterData, `${string}Age${string}`>;

/** A field counts percent upwards, also where they are taken off: the step's sign says which. */
export type Growth = [field: EraField, stats: readonly Stat[], step: number];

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
  species: SpeciesId.OSTREL,  own:          [["iceAgeSpDefBoost", [SPDEF], 2]],
  type: Type.ICE,             ofType:       [["iceAgeAllStatsBoost", ALL, 1]],
  secondType: Type.WATER,     ofSecondType: [["iceAgeAtkBoost", [ATK], 2], ["iceAgeDefReduction", [DEF], -2]],
};

// oxfmt-ignore
export const STONE_AGE: Era = {
  talent: TalentId.SHIQISHIDAI, logTag: "StoneAge", saps: ATK, blast: [3, DEF],
  species: SpeciesId.OSTRAND, own:          [["stoneAgeDefBoost", [DEF], 2]],
  type: Type.ROCK,            ofType:       [["stoneAgeAllStatsBoost", ALL, 1]],
  secondType: Type.GROUND,    ofSecondType: [["stoneAgeAtkBoost", [ATK], 2], ["stoneAgeSpDefReduction", [SPDEF], -2]],
};

// oxfmt-ignore
export const INDUSTRIAL_AGE: Era = {
  talent: TalentId.GONGYEGEMING, logTag: "IndustrialAge", saps: SPATK, blast: [3, DEF, SPDEF],
  species: SpeciesId.OSTRUM,  own:          [["industrialAgeDefBoost", [DEF], 1], ["industrialAgeSpDefBoost", [SPDEF], 1]],
  type: Type.STEEL,           ofType:       [["industrialAgeAllStatsBoost", ALL, 1]],
  secondType: Type.FIRE,      ofSecondType: [["industrialAgeSpdBoost", [SPD], 2], ["industrialAgeSpAtkReduction", [SPATK], -2]],
};

// oxfmt-ignore
export const INFO_AGE: Era = {
  talent: TalentId.XINXIWENMING, logTag: "InfoAge", saps: DEF, blast: [3, SPD],
  species: SpeciesId.OSTRIK,  own:          [["infoAgeSpdBoost", [SPD], 2]],
  type: Type.ELECTRIC,        ofType:       [["infoAgeAllStatsBoost", ALL, 1]],
  secondType: Type.POISON,    ofSecondType: [["infoAgePoisonSpdBoost", [SPD], 2], ["infoAgePoisonSpDefReduction", [SPDEF], -2]],
};

// oxfmt-ignore
export const TOTEM_AGE: Era = {
  talent: TalentId.TUTENGCHONGBAI, logTag: "TotemAge", saps: SPDEF, blast: [2, HP],
  species: SpeciesId.OSTRADO, own:          [["totemAgeHpBoost", [HP], 2]],
  type: Type.DRAGON,          ofType:       [["totemAgeAllStatsBoost", ALL, 1]],
  secondType: Type.NORMAL,    ofSecondType: [["totemAgeAtkBoost", [ATK], 2], ["totemAgeSpdBoost", [SPD], 2], ["totemAgeSpDefReduction", [SPDEF], -2]],
};

export const ERAS = [ICE_AGE, STONE_AGE, INDUSTRIAL_AGE, INFO_AGE, TOTEM_AGE];

const GROWTHS = ERAS.flatMap(({ own, ofType, ofSecondType }) => [...own, ...ofType, ...ofSecondType]);
const GROWTHS_BY_STAT = PERMANENT_STATS.map((stat) => GROWTHS.filter(([, stats]) => stats.includes(stat)));

/** What all eras together have left in a creature. It stays when the talent is gone, and can fall below 0. */
export function getEraStatMultiplier({ customCritterData: data }: Critter, stat: Stat): number {
  return 1 + GROWTHS_BY_STAT[stat]!.reduce((sum, [field, , step]) => sum + Math.sign(step) * data[field], 0) / 100;
}
