import type { AbAttrName, AbilityUse, Question } from "./ab-attr";
import type { AllyStatQuery, FieldStatQuery, StatQuery } from "./attrs/stat-multipliers";
import type {
  Attack,
  BattleEnded,
  DamageTaken,
  Defence,
  Effectiveness,
  Faint,
  HitLanded,
  HitTaken,
  KnockOut,
  Meeting,
  MoveBegins,
  MoveQuestion,
  MoveUsed,
  Redirection,
  StatDrop,
  StatQuestion,
  StatsChanged,
  StatsRaised,
  StatusInflicted,
  StatusQuestion,
  StatusReceived,
  StatusThreat,
  StatusTypeQuestion,
  Strikes,
  TagThreat,
  TerrainChanged,
  TrapCheck,
  TypeChange,
  TypeQuestion,
  WeatherChanged,
  WeatherPassed,
  WeatherThreat,
} from "./hooks";

/** What a moment brings, and the attributes that answer to it. */
export interface Moment<Use extends AbilityUse> {
  attr: AbAttrName;
  /** The owner answers its own faint: the lack of HP silences nothing. */
  afterFaint?: boolean;
  /** Never there: it carries the type. */
  use?: Use;
}

const on = <Use extends AbilityUse = AbilityUse>(attr: AbAttrName, afterFaint?: boolean): Moment<Use> => ({
  attr,
  afterFaint,
});

/** Everything that abilities are told of. */
export const moments = {
  waveBegan: on("PostBattleInitAbAttr"),
  entered: on("PostSummonAbAttr"),
  /** Whoever commands an ally from within may climb in now. */
  alliesGathered: on("CommanderAbAttr"),
  metWild: on<Meeting>("SyncEncounterNatureAbAttr"),
  switchingOut: on("PreSwitchOutAbAttr"),
  leavingField: on("PreLeaveFieldAbAttr"),

  moveBegins: on<MoveBegins>("CritterTypeChangeAbAttr"),
  hitTaken: on<HitTaken>("PostDefendAbAttr"),
  hitLanded: on<HitLanded>("PostAttackAbAttr"),
  damageTaken: on<DamageTaken>("PostDamageAbAttr"),
  flinched: on("FlinchEffectAbAttr"),
  /** Any creature has danced. */
  danced: on<MoveUsed>("PostMoveUsedAbAttr"),
  moveUsed: on<MoveUsed>("PostYixinMoveAbAttr"),
  statusReceived: on<StatusReceived>("PostSetStatusAbAttr"),
  statusInflicted: on<StatusInflicted>("ConfusionOnStatusEffectAbAttr"),
  statsChanged: on<StatsChanged>("PostStatStageChangeAbAttr"),
  opponentRaisedStats: on<StatsRaised>("StatStageChangeCopyAbAttr"),
  berryEaten: on("HealFromBerryUseAbAttr"),
  itemLost: on("PostItemLostAbAttr"),
  fainted: on<Faint>("PostFaintAbAttr", true),
  anyKnockedOut: on<KnockOut>("PostKnockOutAbAttr"),
  knockedOut: on("PostVictoryAbAttr"),

  weatherChanged: on<WeatherChanged>("PostWeatherChangeAbAttr"),
  weatherPassed: on<WeatherPassed>("PostWeatherLapseAbAttr"),
  terrainChanged: on<TerrainChanged>("PostTerrainChangeAbAttr"),
  /** After `terrainChanged`, for those who take on its type. */
  terrainSettled: on<TerrainChanged>("TerrainEventTypeChangeAbAttr"),
  biomeChanged: on("PostBiomeChangeAbAttr"),
  turnEnded: on("PostTurnAbAttr"),
  battleEnded: on<BattleEnded>("PostBattleAbAttr"),

  lucaralized: on("PostLucaraFormChangeStatChangeAbAttr"),
  weatherLetGo: on("ClearWeatherAbAttr"),
  terrainLetGo: on("ClearTerrainAbAttr"),
} satisfies Record<string, Moment<AbilityUse>>;

export type MomentName = keyof typeof moments;
/** The facts that a moment brings, apart from whose ability it is. */
export type Facts<M extends MomentName> =
  (typeof moments)[M] extends Moment<infer Use> ? Omit<Use, keyof AbilityUse> : never;

/** The attributes that have a say in a question. */
interface Topic<Use extends Question> {
  attr: AbAttrName;
  /** Never there: it carries the type. */
  use?: Use;
}

const about = <Use extends Question>(attr: AbAttrName): Topic<Use> => ({ attr });
type YesOrNo = Question<boolean>;
type Amount = Question<number>;

/** Everything that abilities are asked. */
export const questions = {
  baseStats: about<Question<number[]>>("FlipStatAbAttr"),
  stat: about<StatQuery>("StatMultiplierAbAttr"),
  allyStat: about<AllyStatQuery>("AllyStatMultiplierAbAttr"),
  /** What the owner's presence does to the stats of others. */
  fieldStat: about<FieldStatQuery>("FieldMultiplyStatAbAttr"),
  weight: about<Amount>("WeightMultiplierAbAttr"),
  ignoresStages: about<StatQuestion<boolean>>("IgnoreOpponentStatStagesAbAttr"),
  stageChange: about<Amount>("StatStageChangeMultiplierAbAttr"),

  moveType: about<Attack<TypeChange>>("MoveTypeChangeAbAttr"),
  priority: about<MoveQuestion<number>>("ChangeMovePriorityAbAttr"),
  /** That an attack comes first, in percent. */
  chanceToMoveFirst: about<Amount>("BypassSpeedChanceAbAttr"),
  keepsItsTurn: about<YesOrNo>("PreventBypassSpeedChanceAbAttr"),
  movePower: about<Attack<number>>("VariableMovePowerAbAttr"),
  allyMovePower: about<Attack<number>>("AllyMoveCategoryPowerBoostAbAttr"),
  sideMovePower: about<Attack<number>>("UserFieldMoveTypePowerBoostAbAttr"),
  strikes: about<Attack<Strikes>>("AddSecondStrikeAbAttr"),
  /** Of 20 equal chances, the lower the more strikes. */
  strikeDraw: about<Amount>("MaxMultiHitAbAttr"),
  effectChance: about<MoveQuestion<number>>("MoveEffectChanceMultiplierAbAttr"),
  raisesCritStage: about<YesOrNo>("BonusCritAbAttr"),
  alwaysCrits: about<Attack<boolean>>("ConditionalCritAbAttr"),
  critFactor: about<Amount>("MultCritAbAttr"),
  sameTypeFactor: about<Amount>("StabBoostAbAttr"),
  damageDealt: about<Attack<number>>("DamageBoostAbAttr"),
  seenWeather: about<Amount>("MoveWeatherOverrideAbAttr"),
  ignoresAbilities: about<MoveQuestion<boolean>>("MoveAbilityBypassAbAttr"),
  ignoresBurn: about<YesOrNo>("BypassBurnDamageReductionAbAttr"),
  ignoresTypeImmunity: about<TypeQuestion>("IgnoreTypeImmunityAbAttr"),
  ignoresStatusImmunity: about<StatusTypeQuestion>("IgnoreTypeStatusEffectImmunityAbAttr"),
  getsPastBarriers: about<YesOrNo>("InfiltratorAbAttr"),

  target: about<Redirection>("RedirectMoveAbAttr"),
  accuracy: about<Defence<number>>("WonderSkinAbAttr"),
  typeImmunity: about<Defence<Effectiveness>>("TypeImmunityAbAttr"),
  moveImmunity: about<Defence<boolean>>("MoveImmunityAbAttr"),
  priorityImmunity: about<Defence<boolean>>("FieldPriorityMoveImmunityAbAttr"),
  fullHpResistance: about<Defence<number>>("FullHpResistTypeAbAttr"),
  damageReceived: about<Defence<number>>("ReceivedMoveDamageMultiplierAbAttr"),
  allyDamageReceived: about<Defence<number>>("AlliedFieldDamageReductionAbAttr"),
  hitBlocked: about<Defence<number>>("FormBlockDamageAbAttr"),
  hitEndured: about<Defence<number>>("PreDefendFullHpEndureAbAttr"),
  /** The chance that a move's extra effect reaches the owner. */
  effectChanceReceived: about<Amount>("IgnoreMoveEffectsAbAttr"),
  blocksCrits: about<YesOrNo>("BlockCritAbAttr"),
  blocksOneHitKo: about<YesOrNo>("BlockOneHitKOAbAttr"),
  blocksRecoil: about<YesOrNo>("BlockRecoilDamageAttr"),
  blocksIndirectDamage: about<YesOrNo>("BlockNonDirectDamageAbAttr"),
  blocksStatusDamage: about<YesOrNo>("BlockStatusDamageAbAttr"),
  blocksItemTheft: about<YesOrNo>("BlockItemTheftAbAttr"),
  blocksForcedSwitch: about<YesOrNo>("ForceSwitchOutImmunityAbAttr"),
  blocksExplosions: about<YesOrNo>("FieldPreventExplosiveMovesAbAttr"),
  blocksBerries: about<YesOrNo>("PreventBerryUseAbAttr"),
  withstandsIntimidation: about<YesOrNo>("IntimidateImmunityAbAttr"),
  answersIntimidation: about<YesOrNo>("PostIntimidateStatStageChangeAbAttr"),

  protectsStat: about<StatDrop>("ProtectStatAbAttr"),
  protectsSideStat: about<StatDrop>("ConditionalUserFieldProtectStatAbAttr"),
  reflectsStatDrop: about<StatDrop>("ReflectStatStageChangeAbAttr"),
  wardsOffStatus: about<StatusThreat>("StatusEffectImmunityAbAttr"),
  wardsOffSideStatus: about<StatusThreat>("UserFieldStatusEffectImmunityAbAttr"),
  wardsOffTag: about<TagThreat>("BattlerTagImmunityAbAttr"),
  wardsOffSideTag: about<TagThreat>("UserFieldBattlerTagImmunityAbAttr"),
  suppressesWeather: about<WeatherThreat>("SuppressWeatherEffectAbAttr"),
  blocksWeatherDamage: about<WeatherThreat>("PreWeatherDamageAbAttr"),
  traps: about<TrapCheck>("CheckTrappedAbAttr"),

  statusTurns: about<StatusQuestion<number>>("ReduceStatusEffectDurationAbAttr"),
  burnDamage: about<Amount>("ReduceBurnDamageAbAttr"),
  berryThreshold: about<Amount>("ReduceBerryUseThresholdAbAttr"),
  berryAmount: about<Amount>("DoubleBerryEffectAbAttr"),
  doubleBattleOdds: about<Amount>("DoubleBattleChanceAbAttr"),
  escapeChance: about<Amount>("RunSuccessAbAttr"),
} satisfies Record<string, { attr: AbAttrName }>;

export type QuestionName = keyof typeof questions;
type UseOf<Q extends QuestionName> = (typeof questions)[Q] extends Topic<infer Use> ? Use : never;
/** What must be known to answer, apart from whose ability it is. */
export type Matter<Q extends QuestionName> = Omit<UseOf<Q>, keyof Question>;
export type Answer<Q extends QuestionName> = UseOf<Q>["value"];
