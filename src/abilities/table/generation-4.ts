/*
 * Builds the list of abilities that `generation4` returns, chaining named attributes and their
 * arguments onto a new `Ability` for each row. A condition can be tied to a single attribute with
 * `conditionalAttr`, or be given by itself with `condition` after the attributes. FLOWER_GIFT
 * repeats `inSun` on its four stat attributes for that reason: its copy, fusion and form change
 * attributes carry no such condition. Weather families are spread into argument lists when the
 * table is built, so a weather added to `RAIN`, `SNOW` or `SUN` reaches those rows, while rows
 * that name a single `WeatherType` have to be changed by hand.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveFlags } from "../../core/enums/move";
import { WeatherType } from "../../core/enums/world";
import { RAIN, SNOW, SUN } from "../../core/rules/weather-families";
import { Ability } from "../ability";
import { getAnticipationCondition } from "../conditions";
import { hasStatus, hasTag } from "./creatures";
import { announces } from "./messages";
import { hitHard, hitting, special, weakMove, withFlag } from "./moves";
import { inRain, inSnow, inSun } from "./weathers";

/**
 * Starts a row with a fresh `Ability` that the chained calls then fill. In QUICK_FEET a paralysed
 * creature meets both conditions, since `hasStatus()` accepts paralysis too: the halved speed
 * times 2 times 1.5 comes to 1.5, the same as for a burned creature with 1.5 alone. Dropping the
 * first attribute would leave it at 0.75. STUBBORN_BLOWS takes an effectiveness of 0.5 or 0.25 but
 * not 1, because the limit itself counts. SHOW_OFF tests the target for null before it compares
 * genders. DAWDLER turns priority 0 into -0.2, which still stands above -1.
 */
const row = (id: AbilityId): Ability => new Ability(id, 4);

// oxfmt-ignore
export const generation4 = (): Ability[] => [
  row(AbilityId.SIMPLE)         .attr("StatStageChangeMultiplierAbAttr", 2).ignorable(),
  row(AbilityId.SLOW_START)     .attr("PostSummonAddBattlerTagAbAttr", BattlerTagType.SLOW_START, 5),
  row(AbilityId.UNBURDEN)       .attr("PostItemLostApplyBattlerTagAbAttr", BattlerTagType.UNBURDEN),
  // Paralysis halves the speed: the boost makes up for it.
  row(AbilityId.QUICK_FEET)     .conditionalAttr(hasStatus(StatusEffect.PARALYSIS), "StatMultiplierAbAttr", Stat.SPD, 2).conditionalAttr(hasStatus(), "StatMultiplierAbAttr", Stat.SPD, 1.5),
  row(AbilityId.KLUTZ)          .unimplemented(),
  row(AbilityId.HEATPROOF)      .attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.FIRE, 0.5).attr("ReduceBurnDamageAbAttr", 0.5).ignorable(),
  row(AbilityId.POISON_HEAL)    .attr("PostTurnStatusHealAbAttr", StatusEffect.POISON, StatusEffect.TOXIC).attr("BlockStatusDamageAbAttr", StatusEffect.POISON, StatusEffect.TOXIC),
  row(AbilityId.MAGIC_GUARD)    .attr("BlockNonDirectDamageAbAttr"),
  row(AbilityId.NO_GUARD)       .attr("AlwaysHitAbAttr").attr("DoubleBattleChanceAbAttr"),
  row(AbilityId.SNOW_CLOAK)     .attr("BlockWeatherDamageAttr", WeatherType.HAIL).conditionalAttr(inSnow, "StatMultiplierAbAttr", Stat.EVA, 1.2).ignorable(),
  row(AbilityId.SNOW_WARNING)   .attr("PostSummonWeatherChangeAbAttr", WeatherType.SNOW).attr("PostBiomeChangeWeatherChangeAbAttr", WeatherType.SNOW),
  row(AbilityId.FLOWER_GIFT)    .conditionalAttr(inSun, "StatMultiplierAbAttr", Stat.ATK, 1.5).conditionalAttr(inSun, "StatMultiplierAbAttr", Stat.SPDEF, 1.5).conditionalAttr(inSun, "AllyStatMultiplierAbAttr", Stat.ATK, 1.5).conditionalAttr(inSun, "AllyStatMultiplierAbAttr", Stat.SPDEF, 1.5).attr("UncopiableAbilityAbAttr").attr("NoFusionAbilityAbAttr").attr("PostSummonFormChangeByWeatherAbAttr", AbilityId.FLOWER_GIFT).attr("PostWeatherChangeFormChangeAbAttr", AbilityId.FLOWER_GIFT, [WeatherType.SANDSTORM, WeatherType.STRONG_WINDS, WeatherType.FOG, ...SNOW, ...RAIN]).ignorable(),
  row(AbilityId.MULTITYPE)      .attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoFusionAbilityAbAttr"),
  row(AbilityId.QUICK_CHARGE)   .attr("TypeImmunityStatStageChangeAbAttr", CritterType.ELECTRIC, Stat.SPD, 1).ignorable(),
  row(AbilityId.RAIN_CATCHER)   .attr("RedirectTypeMoveAbAttr", CritterType.WATER).attr("TypeImmunityStatStageChangeAbAttr", CritterType.WATER, Stat.SPATK, 1).ignorable(),
  row(AbilityId.PARCHED_HIDE)   .attr("PostWeatherLapseDamageAbAttr", 2, ...SUN).attr("PostWeatherLapseHealAbAttr", 2, ...RAIN).attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.FIRE, 1.25).attr("TypeImmunityHealAbAttr", CritterType.WATER).ignorable(),
  row(AbilityId.SOLAR_FEVER)    .attr("PostWeatherLapseDamageAbAttr", 2, ...SUN).attr("StatMultiplierAbAttr", Stat.SPATK, 1.5).condition(inSun),
  row(AbilityId.SUN_SHIELD)     .attr("StatusEffectImmunityAbAttr").attr("BattlerTagImmunityAbAttr", BattlerTagType.DROWSY).condition(inSun).ignorable(),
  row(AbilityId.RAIN_WASH)      .attr("PostTurnResetStatusAbAttr").condition(inRain),
  row(AbilityId.SNOW_NAP)       .attr("BlockWeatherDamageAttr", WeatherType.HAIL).attr("PostWeatherLapseHealAbAttr", 1, ...SNOW),
  row(AbilityId.OLD_HABITS)     .attr("StabBoostAbAttr"),
  row(AbilityId.FINE_TOUCH)     .attr("MovePowerBoostAbAttr", weakMove, 1.5),
  row(AbilityId.HEAVY_FISTS)    .attr("MovePowerBoostAbAttr", withFlag(MoveFlags.PUNCHING_MOVE), 1.2),
  row(AbilityId.DAREDEVIL)      .attr("MovePowerBoostAbAttr", withFlag(MoveFlags.RECKLESS_MOVE), 1.2),
  row(AbilityId.FIVE_FOLD)      .attr("MaxMultiHitAbAttr"),
  row(AbilityId.HEARTSEEKER)    .attr("MultCritAbAttr", 1.5),
  row(AbilityId.LUCKY_PAW)      .attr("BonusCritAbAttr"),
  row(AbilityId.SORE_SPOT)      .attr("PostDefendCritStatStageChangeAbAttr", Stat.ATK, 12),
  row(AbilityId.SHAKE_OFF)      .attr("FlinchStatStageChangeAbAttr", Stat.SPD, 1),
  row(AbilityId.TIPSY_STEPS)    .attr("StatMultiplierAbAttr", Stat.EVA, 2).condition(hasTag(BattlerTagType.CONFUSED)).ignorable(),
  row(AbilityId.SHOW_OFF)       .attr("MovePowerBoostAbAttr", (user, target) => target !== null && user.isOppositeGender(target), 1.25),
  row(AbilityId.STUBBORN_BLOWS) .attr("DamageBoostAbAttr", 2, hitting((effectiveness) => effectiveness <= 0.5)),
  row(AbilityId.CALM_SURFACE)   .attr("ReceivedMoveDamageMultiplierAbAttr", special, 0.8).ignorable(),
  row(AbilityId.STONE_CORE)     .attr("ReceivedMoveDamageMultiplierAbAttr", hitHard, 0.75).ignorable(),
  row(AbilityId.SPIRIT_BOXER)   .attr("IgnoreTypeImmunityAbAttr", CritterType.GHOST, [CritterType.NORMAL, CritterType.FIGHTING]).attr("IntimidateImmunityAbAttr"),
  row(AbilityId.RULE_BREAKER)   .attr("PostSummonMessageAbAttr", announces("postSummonMoldBreaker")).attr("MoveAbilityBypassAbAttr"),
  row(AbilityId.PLAIN_MANNERS)  .attr("MoveTypeChangeAbAttr", CritterType.NORMAL, 1.2, () => true),
  row(AbilityId.SINGLE_MINDED)  .attr("IgnoreOpponentStatStagesAbAttr").ignorable(),
  row(AbilityId.QUICK_STUDY)    .attr("DownloadAbAttr"),
  row(AbilityId.BAD_FEELING)    .attr("PostSummonMessageAbAttr", announces("postSummonBadFeeling")).condition(getAnticipationCondition()),
  row(AbilityId.FORTUNE_TELLER) .attr("ForewarnAbAttr"),
  row(AbilityId.NOSY)           .attr("FriskAbAttr"),
  row(AbilityId.EARLY_SNACK)    .attr("ReduceBerryUseThresholdAbAttr"),
  // Last among moves of the same priority, and first among slower ones.
  row(AbilityId.DAWDLER)        .attr("ChangeMovePriorityAbAttr", () => true, -0.2),
  row(AbilityId.LAST_SPITE)     .attr("PostFaintContactDamageAbAttr", 4).bypassFaint(),
  row(AbilityId.NIGHT_TERRORS)  .attr("PostTurnHurtIfSleepingAbAttr"),
  row(AbilityId.COIN_NOSE)      .attr("MoneyAbAttr"),
];
