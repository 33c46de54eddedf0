import { TalentId, TalentRarity, TalentTag } from "../../core/enums/talent";
import type { Figures } from "../definition";
import { mechanic, talent } from "./define";

const LIMITS = { maxTriggersPerTurn: 1, maxTriggersPerWave: 10 };

function era<Id extends TalentId, Own extends Figures>(id: Id, name: string, figures: Own) {
  const tags = [TalentTag.CRITTER, TalentTag.MECHANIC, TalentTag.ULTIMATE];
  return [talent(id, TalentRarity.ULTIMATE, tags, 1, mechanic(name, { ...figures, ...LIMITS }))];
}

export const iceAgeTalents = era(TalentId.BINGHEQI, "ice_age", {
  speedReduction: -2,
  aoeDamageMultiplier: 3,
  ostrelSpDefBoost: 2,
  iceTypeAllStatsBoost: 1,
  waterTypeAtkBoost: 2,
  waterTypeDefReduction: 2,
});

export const stoneAgeTalents = era(TalentId.SHIQISHIDAI, "stone_age", {
  attackReduction: -2,
  aoeDamageMultiplier: 3,
  ostrandDefBoost: 2,
  rockTypeAllStatsBoost: 1,
  groundTypeAtkBoost: 2,
  groundTypeSpDefReduction: 2,
});

export const industrialAgeTalents = era(TalentId.GONGYEGEMING, "industrial_age", {
  spAtkReduction: -2,
  aoeDamageMultiplier: 3,
  ostrumDefBoost: 1,
  ostrumSpDefBoost: 1,
  steelTypeAllStatsBoost: 1,
  fireTypeSpdBoost: 2,
  fireTypeSpAtkReduction: 2,
});

export const infoAgeTalents = era(TalentId.XINXIWENMING, "info_age", {
  defReduction: -2,
  aoeDamageMultiplier: 3,
  ostrikSpdBoost: 2,
  electricTypeAllStatsBoost: 1,
  poisonTypeSpdBoost: 2,
  poisonTypeSpDefReduction: 2,
});

export const totemAgeTalents = era(TalentId.TUTENGCHONGBAI, "totem_age", {
  spDefReduction: -2,
  aoeDamageMultiplier: 2,
  ostradoHpBoost: 2,
  dragonTypeAllStatsBoost: 1,
  normalTypeAtkBoost: 2,
  normalTypeSpdBoost: 2,
  normalTypeSpDefReduction: 2,
});
