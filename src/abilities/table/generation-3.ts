/*
 * Builds the list of abilities that `generation3` returns, each row starting from `row` and
 * growing by chained calls that attach behaviour. Attributes are named by strings, followed by the
 * arguments they need, so a row holds data and small functions rather than game logic. Conditions
 * such as `hasStatus()`, `floats` or `inRain` are handed over as functions of a creature, which
 * leaves the answer to the moment somebody asks. The rows share no state with one another. As the
 * table is a function, nothing is built when the module loads, and calling it twice yields two
 * separate sets of `Ability` objects.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveCategory, MoveFlags } from "../../core/enums/move";
import { WeatherType } from "../../core/enums/world";
import { RAIN } from "../../core/rules/weather-families";
import { Ability } from "../ability";
import { isOfDeepType } from "../attrs/trapping";
import { getSheerForceHitDisableAbCondition } from "../conditions";
import { floats, hasAllyWith, hasStatus, oneTimeIn } from "./creatures";
import { announces } from "./messages";
import { aimedBySomebodyElse, withFlag } from "./moves";
import { inRain, inSandstorm, inSun } from "./weathers";

/**
 * Starts a row with a fresh `Ability`, so chained calls change that row alone. `hasStatus()`
 * without arguments accepts whatever status is set except FAINT: for GUTS a burned creature passes
 * and gets the factor 1.5 on attack, a healthy one does not. `oneTimeIn(3)` draws 0, 1 or 2 and
 * passes on 0, so SHEDDING has one chance in three at each asking. `floats` fails as soon as
 * either the tag or gravity is there, which takes LEVITATE's immunity away. In HEADLONG
 * `move?.category` is undefined without a move, so the 0.8 on accuracy needs a known physical
 * move.
 */
const row = (id: AbilityId): Ability => new Ability(id, 3);

// oxfmt-ignore
export const generation3 = (): Ability[] => [
  row(AbilityId.STENCH)         .attr("PostAttackApplyBattlerTagAbAttr", false, () => 10, BattlerTagType.FLINCHED),
  row(AbilityId.BLAZE)          .attr("LowHpMoveTypePowerBoostAbAttr", CritterType.FIRE),
  row(AbilityId.LAST_BLOOM)     .attr("LowHpMoveTypePowerBoostAbAttr", CritterType.GRASS),
  row(AbilityId.HIGH_TIDE)      .attr("LowHpMoveTypePowerBoostAbAttr", CritterType.WATER),
  row(AbilityId.HIVE_RAGE)      .attr("LowHpMoveTypePowerBoostAbAttr", CritterType.BUG),
  row(AbilityId.RUN_AWAY)       .attr("RunSuccessAbAttr"),
  row(AbilityId.INTIMIDATE)     .attr("PostSummonStatStageChangeAbAttr", [Stat.ATK], -1, { intimidate: true }).edgeCase(),
  row(AbilityId.SPEED_BOOST)    .attr("SpeedBoostAbAttr"),
  row(AbilityId.STURDY)         .attr("PreDefendFullHpEndureAbAttr").attr("BlockOneHitKOAbAttr").ignorable(),
  row(AbilityId.TRUANT)         .attr("PostSummonAddBattlerTagAbAttr", BattlerTagType.TRUANT, 1, false),
  row(AbilityId.PICKUP)         .attr("PostBattleLootAbAttr"),
  row(AbilityId.GUTS)           .attr("BypassBurnDamageReductionAbAttr").conditionalAttr(hasStatus(), "StatMultiplierAbAttr", Stat.ATK, 1.5),
  row(AbilityId.LEVITATE)       .attr("AttackTypeImmunityAbAttr", CritterType.GROUND, floats).ignorable(),
  row(AbilityId.INSOMNIA)       .attr("StatusEffectImmunityAbAttr", StatusEffect.SLEEP).attr("BattlerTagImmunityAbAttr", BattlerTagType.DROWSY).ignorable(),
  row(AbilityId.SOUNDPROOF)     .attr("MoveImmunityAbAttr", aimedBySomebodyElse(withFlag(MoveFlags.SOUND_BASED))).ignorable(),
  row(AbilityId.SUCTION_CUPS)   .attr("ForceSwitchOutImmunityAbAttr").ignorable(),
  row(AbilityId.STICKY_HOLD)    .attr("BlockItemTheftAbAttr").ignorable(),
  row(AbilityId.SHADOW_TAG)     .attr("ArenaTrapAbAttr", (_owner, other) => !other.hasAbility(AbilityId.SHADOW_TAG)),
  row(AbilityId.ARENA_TRAP)     .attr("ArenaTrapAbAttr", (_owner, other) => other.isGrounded()).attr("DoubleBattleChanceAbAttr"),
  row(AbilityId.THICK_FAT)      .attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.FIRE, 0.5).attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.ICE, 0.5).ignorable(),
  row(AbilityId.WATER_VEIL)     .attr("StatusEffectImmunityAbAttr", StatusEffect.BURN).attr("PostSummonUserFieldRemoveStatusEffectAbAttr", StatusEffect.BURN).ignorable(),
  row(AbilityId.PYRELLE_ARMOR)  .attr("StatusEffectImmunityAbAttr", StatusEffect.FREEZE).attr("PostSummonUserFieldRemoveStatusEffectAbAttr", StatusEffect.FREEZE).ignorable(),
  row(AbilityId.FLAME_BODY)     .attr("PostDefendContactApplyStatusEffectAbAttr", 30, StatusEffect.BURN).bypassFaint(),
  row(AbilityId.FLASH_FIRE)     .attr("TypeImmunityAddBattlerTagAbAttr", CritterType.FIRE, BattlerTagType.FIRE_BOOST, 1).ignorable(),
  row(AbilityId.MARVEL_SCALE)   .conditionalAttr(hasStatus(), "StatMultiplierAbAttr", Stat.DEF, 1.5).ignorable(),
  row(AbilityId.PLUS)           .conditionalAttr(hasAllyWith(AbilityId.PLUS, AbilityId.MINUS), "StatMultiplierAbAttr", Stat.SPATK, 1.5),
  row(AbilityId.MINUS)          .conditionalAttr(hasAllyWith(AbilityId.PLUS, AbilityId.MINUS), "StatMultiplierAbAttr", Stat.SPATK, 1.5),
  row(AbilityId.TRACE)          .attr("PostSummonCopyAbilityAbAttr").attr("UncopiableAbilityAbAttr").attr("NoTransformAbilityAbAttr"),
  row(AbilityId.FORECAST)       .attr("UncopiableAbilityAbAttr").attr("NoFusionAbilityAbAttr").attr("PostSummonFormChangeByWeatherAbAttr", AbilityId.FORECAST).attr("PostWeatherChangeFormChangeAbAttr", AbilityId.FORECAST, [WeatherType.SANDSTORM, WeatherType.STRONG_WINDS, WeatherType.FOG]),
  row(AbilityId.WONDER_GUARD)   .attr("NonSuperEffectiveImmunityAbAttr").attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").ignorable(),
  row(AbilityId.CLOUD_NINE)     .attr("SuppressWeatherEffectAbAttr", true).attr("PostSummonUnnamedMessageAbAttr", "abilityTriggers:weatherEffectDisappeared").attr("PostSummonWeatherSuppressedFormChangeAbAttr").attr("PostFaintUnsuppressedWeatherFormChangeAbAttr").edgeCase().bypassFaint(),
  row(AbilityId.AIR_LOCK)       .attr("SuppressWeatherEffectAbAttr", true).attr("PostSummonUnnamedMessageAbAttr", "abilityTriggers:weatherEffectDisappeared").attr("PostSummonWeatherSuppressedFormChangeAbAttr").attr("PostFaintUnsuppressedWeatherFormChangeAbAttr").edgeCase().bypassFaint(),
  row(AbilityId.DROUGHT)        .attr("PostSummonWeatherChangeAbAttr", WeatherType.SUNNY).attr("PostBiomeChangeWeatherChangeAbAttr", WeatherType.SUNNY),
  row(AbilityId.DRIZZLE)        .attr("PostSummonWeatherChangeAbAttr", WeatherType.RAIN).attr("PostBiomeChangeWeatherChangeAbAttr", WeatherType.RAIN),
  row(AbilityId.SAND_STREAM)    .attr("PostSummonWeatherChangeAbAttr", WeatherType.SANDSTORM).attr("PostBiomeChangeWeatherChangeAbAttr", WeatherType.SANDSTORM),
  row(AbilityId.TINGLE_FUR)     .attr("PostDefendContactApplyStatusEffectAbAttr", 30, StatusEffect.PARALYSIS).bypassFaint(),
  row(AbilityId.VENOM_SPINES)   .attr("PostDefendContactApplyStatusEffectAbAttr", 30, StatusEffect.POISON).bypassFaint(),
  row(AbilityId.SPORE_CLOUD)    .attr("EffectSporeAbAttr").edgeCase().bypassFaint(),
  row(AbilityId.SWEET_FACE)     .attr("PostDefendContactApplyTagChanceAbAttr", 30, BattlerTagType.INFATUATED),
  row(AbilityId.THORNY_HIDE)    .attr("PostDefendContactDamageAbAttr", 8).bypassFaint(),
  row(AbilityId.DRINK_DEEP)     .attr("TypeImmunityHealAbAttr", CritterType.WATER).ignorable(),
  row(AbilityId.SPARK_MEAL)     .attr("TypeImmunityHealAbAttr", CritterType.ELECTRIC).ignorable(),
  row(AbilityId.ANTENNA)        .attr("RedirectTypeMoveAbAttr", CritterType.ELECTRIC).attr("TypeImmunityStatStageChangeAbAttr", CritterType.ELECTRIC, Stat.SPATK, 1).ignorable(),
  row(AbilityId.ROUND_SHELL)    .attr("BlockCritAbAttr").ignorable(),
  row(AbilityId.PADDED_HIDE)    .attr("ReceivedMoveDamageMultiplierAbAttr", withFlag(MoveFlags.PUNCHING_MOVE), 0.5).ignorable(),
  row(AbilityId.UNSHAKEN)       .attr("ProtectStatAbAttr").ignorable(),
  row(AbilityId.STILL_WATERS)   .attr("ConditionalUserFieldProtectStatAbAttr", () => true).ignorable(),
  row(AbilityId.FIRM_GRIP)      .attr("ProtectStatAbAttr", Stat.ATK).ignorable(),
  row(AbilityId.STEADY_GAZE)    .attr("ProtectStatAbAttr", Stat.ACC).attr("IgnoreOpponentStatStagesAbAttr", [Stat.EVA]).ignorable(),
  row(AbilityId.LOOSE_LIMBS)    .attr("StatusEffectImmunityAbAttr", StatusEffect.PARALYSIS).attr("PostSummonUserFieldRemoveStatusEffectAbAttr", StatusEffect.PARALYSIS).ignorable(),
  row(AbilityId.CLEAN_BLOOD)    .attr("StatusEffectImmunityAbAttr", StatusEffect.POISON, StatusEffect.TOXIC).attr("PostSummonUserFieldRemoveStatusEffectAbAttr", StatusEffect.POISON, StatusEffect.TOXIC).ignorable(),
  row(AbilityId.WIDE_AWAKE)     .attr("StatusEffectImmunityAbAttr", StatusEffect.SLEEP).attr("ProtectStatAbAttr", Stat.ACC).ignorable(),
  row(AbilityId.LEVEL_HEAD)     .attr("BattlerTagImmunityAbAttr", BattlerTagType.CONFUSED).attr("IntimidateImmunityAbAttr").ignorable(),
  row(AbilityId.FIRM_STANCE)    .attr("BattlerTagImmunityAbAttr", BattlerTagType.FLINCHED).attr("IntimidateImmunityAbAttr").ignorable(),
  row(AbilityId.ALOOF)          .attr("BattlerTagImmunityAbAttr", [BattlerTagType.INFATUATED, BattlerTagType.TAUNT]).attr("IntimidateImmunityAbAttr").ignorable(),
  row(AbilityId.DUSTY_SCALES)   .attr("IgnoreMoveEffectsAbAttr").ignorable(),
  row(AbilityId.FATES_FAVOR)    .attr("MoveEffectChanceMultiplierAbAttr", 2),
  row(AbilityId.RAW_MUSCLE)     .attr("StatMultiplierAbAttr", Stat.ATK, 2),
  row(AbilityId.INNER_STRENGTH) .attr("StatMultiplierAbAttr", Stat.ATK, 2),
  row(AbilityId.HEADLONG)       .attr("StatMultiplierAbAttr", Stat.ATK, 1.5).attr("StatMultiplierAbAttr", Stat.ACC, 0.8, (_owner, _target, move) => move?.category === MoveCategory.PHYSICAL),
  row(AbilityId.EAGLE_AIM)      .attr("StatMultiplierAbAttr", Stat.ACC, 1.3),
  row(AbilityId.MIRAGE)         .attr("BlockWeatherDamageAttr", WeatherType.SANDSTORM).conditionalAttr(inSandstorm, "StatMultiplierAbAttr", Stat.EVA, 1.2).ignorable(),
  row(AbilityId.RAINRUNNER)     .conditionalAttr(inRain, "StatMultiplierAbAttr", Stat.SPD, 2),
  row(AbilityId.SUNCHASER)      .conditionalAttr(inSun, "StatMultiplierAbAttr", Stat.SPD, 2),
  row(AbilityId.RAIN_SIPPER)    .attr("PostWeatherLapseHealAbAttr", 1, ...RAIN),
  row(AbilityId.GOOD_REST)      .attr("PreSwitchOutResetStatusAbAttr"),
  row(AbilityId.SHEDDING)       .conditionalAttr(oneTimeIn(3), "PostTurnResetStatusAbAttr"),
  row(AbilityId.LIGHT_SLEEPER)  .attr("ReduceStatusEffectDurationAbAttr", StatusEffect.SLEEP),
  row(AbilityId.HARD_SKULL)     .attr("BlockRecoilDamageAttr"),
  row(AbilityId.HEAVY_GAZE)     .attr("IncreasePpAbAttr").attr("PostSummonMessageAbAttr", announces("postSummonHeavyGaze")),
  row(AbilityId.SHARED_PAIN)    .attr("SyncEncounterNatureAbAttr").attr("SynchronizeStatusAbAttr"),
  row(AbilityId.CHAMELEON)      .attr("PostDefendTypeChangeAbAttr").condition(getSheerForceHitDisableAbCondition()),
  row(AbilityId.BITTER_SAP)     .attr("ReverseDrainAbAttr").bypassFaint(),
  row(AbilityId.SOGGY_FUSE)     .attr("FieldPreventExplosiveMovesAbAttr").ignorable(),
  row(AbilityId.IRON_TUG)       .attr("ArenaTrapAbAttr", (_owner, other) => isOfDeepType(other, CritterType.STEEL)),
  row(AbilityId.LUCKY_LURE)     .attr("DoubleBattleChanceAbAttr"),
];
