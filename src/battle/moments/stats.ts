import { ability } from "../../abilities/apply";
import type { StatQuestion, StatsChanged, StatsRaised, StatDrop } from "../../abilities/hooks";
import type { AllyStatQuery, FieldStatQuery, StatQuery } from "../../abilities/attrs/stat-multipliers";
import type { Stat } from "../../core/enums/creature";
import { items } from "../../items/apply";
import { attributes } from "../../moves/apply";
import { bonus, change, factor, type Facts, type Holder, type Strike, told, yesOrNo } from "./kinds";

interface OneStat extends Holder {
  stat: Stat;
}

/** A creature's stats, for good and in battle, each in the order in which they are worked out. */
export const statMoments = {
  // For good
  /** Of its species by stat, and again of the other half of a fusion. */
  speciesBaseStats: change<Holder, number[]>(),
  /** By stat, before those of a fusion's other half come in. */
  itemBaseStats: change<Holder, number[]>(items("CritterBaseStatTotalModifier", "CritterBaseStatFlatModifier")),
  trainedBaseStats: change<Holder, number[]>(items("BaseStatModifier")),
  baseStats: change<Holder, number[]>(),
  /** Of the permanent stats, by stat. */
  permanentStatFactors: change<Holder, number[]>(),
  /** What a nature makes of a stat. */
  natureFactor: change<Holder, number>(items("CritterNatureWeightModifier")),
  permanentStat: change<OneStat, number>(items("CritterIncrementingStatModifier")),
  /** The permanent stats are fresh from the formula, and HP not yet adapted to them. */
  statsCalculated: told<Holder & { hpRatio: number | undefined }>(),

  // In battle
  itemStat: change<OneStat, number>(items("StatBoosterModifier")),
  /** What each creature's presence does to the stats of others. */
  fieldStat: change<Facts<FieldStatQuery>, number>(ability("FieldMultiplyStatAbAttr")),
  stat: change<Facts<StatQuery>, number>(ability("StatMultiplierAbAttr")),
  /** Of each ally. */
  allyStat: change<Facts<AllyStatQuery>, number>(ability("AllyStatMultiplierAbAttr")),
  statFactor: factor<OneStat>(),
  /** Its slow start is a quick one. */
  startsQuickly: yesOrNo<Holder>(),
  /** Points, before factors and stages. */
  statBonus: bonus<OneStat>(),
  /** The stages of its opponent count for nothing. */
  ignoresStages: yesOrNo<Facts<StatQuestion<boolean>>>(ability("IgnoreOpponentStatStagesAbAttr")),
  /** The same, for one move. */
  passesStages: yesOrNo<Strike>(attributes("IgnoreOpponentStatStagesAttr")),
  /** Of accuracy it is the stage, of any other stat the factor that the stage stands for. */
  statStage: change<OneStat, number>(items("TempStatStageBoosterModifier")),

  // Stages come and go
  withstandsIntimidation: yesOrNo<Holder>(ability("IntimidateImmunityAbAttr")),
  answersIntimidation: yesOrNo<Holder>(ability("PostIntimidateStatStageChangeAbAttr")),
  /** Of every change of stages. */
  stageFactor: factor(),
  stageChange: change<Holder, number>(ability("StatStageChangeMultiplierAbAttr")),
  protectsStat: yesOrNo<Facts<StatDrop>>(ability("ProtectStatAbAttr")),
  protectsSideStat: yesOrNo<Facts<StatDrop>>(ability("ConditionalUserFieldProtectStatAbAttr")),
  reflectsStatDrop: yesOrNo<Facts<StatDrop>>(ability("ReflectStatStageChangeAbAttr")),
  opponentRaisedStats: told<Facts<StatsRaised>>(ability("StatStageChangeCopyAbAttr")),
  statsChanged: told<Facts<StatsChanged>>(ability("PostStatStageChangeAbAttr")),
  /** And nothing more is coming. */
  statsLowered: told<Holder>(items("ResetNegativeStatStageModifier")),
  /** Opponents have raised stats, and no more of that is waiting. */
  raisesSettled: told<Holder>(items("MirrorHerbModifier")),
};
