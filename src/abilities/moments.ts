import type { AbAttrName, AbilityUse } from "./ab-attr";
import type {
  BattleEnded,
  DamageTaken,
  Faint,
  HitLanded,
  HitTaken,
  KnockOut,
  Meeting,
  MoveBegins,
  MoveUsed,
  StatsChanged,
  StatsRaised,
  StatusInflicted,
  StatusReceived,
  TerrainChanged,
  WeatherChanged,
  WeatherPassed,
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
