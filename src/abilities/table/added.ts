import { AbilityId } from "../../core/enums/ability-id";
import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveCategory } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { WeatherType } from "../../core/enums/world";
import { BATTLE_STATS } from "../../core/rules/stats";
import { SNOW } from "../../core/rules/weather-families";
import { Ability } from "../ability";
import { floats, getHighestStat } from "./creatures";
import { announces, weakensOthers } from "./messages";
import { damaging, hitByType, physical, plainNormal, special, statusMove, touched, weakMove } from "./moves";
import * as kits from "./type-kits";
import type { Kit } from "./type-kits";
import { inSnow, inSnowNotHail } from "./weathers";

/** A knock-out blow costs an attacker who touches the owner ten times its HP. */
const DEADLY_TOUCH = 0.1;

/** Moves that are meant to change their type. */
const OWN_TYPE_RULES = [
  MoveId.HIDDEN_POWER,
  MoveId.WEATHER_BALL,
  MoveId.NATURAL_GIFT,
  MoveId.JUDGMENT,
  MoveId.TECHNO_BLAST,
];

const row = (id: AbilityId): Ability => new Ability(id, 9);

/** Draws the moves of its type to itself and feeds on them. */
const lord = (id: AbilityId, type: CritterType, kit: Kit): Ability =>
  kit(row(id).attr("RedirectTypeMoveAbAttr", type).attr("TypeImmunityStatStageChangeAbAttr", type, Stat.SPATK, 1));

/** Gives its normal moves its type, and takes along whoever knocks it out by touch. */
const legend = (id: AbilityId, type: CritterType, kit: Kit): Ability =>
  kit(row(id)).attr("PostFaintContactDamageAbAttr", DEADLY_TOUCH).attr("MoveTypeChangeAbAttr", type, 1.2, plainNormal);

const growsInPsychicTerrain = (id: AbilityId): Ability =>
  kits
    .psychic(row(id))
    .attr("PostDefendStatStageChangeAbAttr", physical, Stat.SPD, 1)
    .attr("PostDefendStatStageChangeAbAttr", special, Stat.SPD, 1)
    .attr("PostDefendStatStageChangeAbAttr", statusMove, Stat.SPD, 1);

export const addedAbilities = (): Ability[] => [
  row(AbilityId.SHENWEI).attr("PostSummonStatStageChangeAbAttr", [...BATTLE_STATS], -1, { intimidate: true }),
  row(AbilityId.CSSW)
    .attr("PostSummonStatStageChangeAbAttr", [...BATTLE_STATS], -1, { intimidate: true })
    .attr("FieldMultiplyStatAbAttr", Stat.ATK, 0.75)
    .attr("FieldMultiplyStatAbAttr", Stat.DEF, 0.75)
    .attr("FieldMultiplyStatAbAttr", Stat.SPATK, 0.75)
    .attr("FieldMultiplyStatAbAttr", Stat.SPDEF, 0.75)
    .attr("FieldMultiplyStatAbAttr", Stat.SPD, 0.75)
    .attr("FieldMultiplyStatAbAttr", Stat.ACC, 0.75)
    .attr("FieldMultiplyStatAbAttr", Stat.EVA, 0.75)
    .attr("PostSummonMessageAbAttr", weakensOthers(Stat.SPD))
    .attr("StatusEffectImmunityAbAttr", StatusEffect.SLEEP)
    .attr("BattlerTagImmunityAbAttr", BattlerTagType.DROWSY)
    .attr("FlinchStatStageChangeAbAttr", Stat.SPD, 1)
    .attr("PostSummonMessageAbAttr", announces("postSummonMoldBreaker"))
    .attr("MoveAbilityBypassAbAttr")
    .ignorable(),

  lord(AbilityId.CSSW1, CritterType.NORMAL, (ability) =>
    ability
      .attr(
        "MoveTypeChangeAbAttr",
        CritterType.NORMAL,
        1.2,
        (_user, _target, move) => !OWN_TYPE_RULES.includes(move.id),
      )
      .attr("IgnoreTypeImmunityAbAttr", CritterType.GHOST, [CritterType.NORMAL, CritterType.FIGHTING])
      .attr("IntimidateImmunityAbAttr"),
  ),
  lord(AbilityId.CSSW2, CritterType.FIRE, kits.fire),
  lord(AbilityId.CSSW3, CritterType.WATER, kits.water),
  lord(AbilityId.CSSW4, CritterType.GRASS, kits.grass),
  lord(AbilityId.CSSW5, CritterType.ELECTRIC, kits.electric),
  lord(AbilityId.CSSW6, CritterType.PSYCHIC, kits.psychic),
  lord(AbilityId.CSSW7, CritterType.ICE, (ability) => kits.ice(kits.setWeather(ability, WeatherType.SNOW))),
  lord(AbilityId.CSSW8, CritterType.DRAGON, kits.dragon),
  lord(AbilityId.CSSW9, CritterType.DARK, kits.dark),
  lord(AbilityId.CSSW10, CritterType.FAIRY, kits.fairy),
  lord(AbilityId.CSSW11, CritterType.FIGHTING, kits.fighting),
  lord(AbilityId.CSSW12, CritterType.FLYING, kits.flying),
  lord(AbilityId.CSSW13, CritterType.POISON, kits.poison),
  lord(AbilityId.CSSW14, CritterType.GROUND, kits.ground),
  lord(AbilityId.CSSW15, CritterType.ROCK, kits.rock),
  lord(AbilityId.CSSW16, CritterType.BUG, kits.bug),
  lord(AbilityId.CSSW17, CritterType.GHOST, kits.ghost),
  lord(AbilityId.CSSW18, CritterType.STEEL, kits.steel),

  growsInPsychicTerrain(AbilityId.KJX).attr("KJX"),
  growsInPsychicTerrain(AbilityId.KJY).attr("KJY"),

  row(AbilityId.SJZQ)
    .attr("TypeImmunityHealAbAttr", CritterType.WATER)
    .attr("PostDefendStatStageChangeAbAttr", hitByType(CritterType.FIRE), Stat.DEF, 1)
    .attr("PostDefendStatStageChangeAbAttr", hitByType(CritterType.FIGHTING), Stat.SPD, 1)
    .attr("PostSummonAddBattlerTagAbAttr", BattlerTagType.SJZQ, 5),
  row(AbilityId.ZCM)
    .attr("RunSuccessAbAttr")
    .attr("PostBattleLootAbAttr")
    .attr("MoneyAbAttr")
    .attr("PostAttackStealHeldItemAbAttr"),
  row(AbilityId.GYZQ)
    .attr("PostDefendContactApplyTagChanceAbAttr", 100, BattlerTagType.INFATUATED)
    .attr("MoveTypeChangeAbAttr", CritterType.FAIRY, 1.2, plainNormal)
    .attr("ProtectStatAbAttr"),
  row(AbilityId.FW)
    .attr("AddSecondStrikeAbAttr", 0.25)
    .attr("StabBoostAbAttr")
    .attr("MovePowerBoostAbAttr", weakMove, 1.5)
    .attr("PreDefendFullHpEndureAbAttr")
    .attr("BlockOneHitKOAbAttr")
    .attr("PostSummonAddBattlerTagAbAttr", BattlerTagType.SJZQ, 5),
  row(AbilityId.FW1),
  row(AbilityId.WTB)
    .attr("PostSummonMessageAbAttr", announces("postSummonTurboblaze"))
    .attr("MoveAbilityBypassAbAttr")
    .attr("TypeImmunityHealAbAttr", CritterType.GROUND)
    .attr("ReceivedMoveDamageMultiplierAbAttr", special, 0.7)
    .attr("PostAttackAdditionalMoveAbAttr", MoveId.FUSION_FLARE, MoveId.FUSION_BOLT)
    .ignorable(),
  row(AbilityId.ZXG)
    .attr("PostSummonMessageAbAttr", announces("postSummonLucaravolt"))
    .attr("MoveAbilityBypassAbAttr")
    .attr("TypeImmunityHealAbAttr", CritterType.GROUND)
    .attr("ReceivedMoveDamageMultiplierAbAttr", physical, 0.7)
    .attr("PostAttackAdditionalMoveAbAttr", MoveId.FUSION_BOLT, MoveId.FUSION_FLARE)
    .ignorable(),
  row(AbilityId.MM)
    .attr("ReceivedMoveDamageMultiplierAbAttr", special, 0.4)
    .attr("ReceivedMoveDamageMultiplierAbAttr", physical, 0.4)
    .attr("PostSummonAddArenaTagAbAttr", true, ArenaTagType.AURORA_VEIL, 4)
    .ignorable(),
  row(AbilityId.BPZB)
    .attr("PostFaintContactDamageAbAttr", DEADLY_TOUCH)
    .attr("MoveTypeChangeAbAttr", CritterType.ICE, 1.2, plainNormal)
    .bypassFaint(),

  row(AbilityId.CSSL1),
  legend(AbilityId.CSSL2, CritterType.FIRE, kits.fire),
  legend(AbilityId.CSSL3, CritterType.WATER, kits.water),
  legend(AbilityId.CSSL4, CritterType.GRASS, kits.grass),
  legend(AbilityId.CSSL5, CritterType.ELECTRIC, kits.electric),
  legend(AbilityId.CSSL6, CritterType.PSYCHIC, kits.psychic),
  legend(AbilityId.CSSL7, CritterType.ICE, (ability) =>
    kits.ice(
      kits
        .setWeather(ability, WeatherType.SNOW)
        .conditionalAttr(inSnowNotHail, "StatMultiplierAbAttr", Stat.ATK, 4 / 3),
    ),
  ),
  // The only legend that is as hard to hit with its type as the lord.
  legend(AbilityId.CSSL8, CritterType.DRAGON, (ability) =>
    kits.dragon(
      ability
        .attr("RedirectTypeMoveAbAttr", CritterType.DRAGON)
        .attr("TypeImmunityStatStageChangeAbAttr", CritterType.DRAGON, Stat.SPATK, 1),
    ),
  ),
  legend(AbilityId.CSSL9, CritterType.DARK, kits.dark),
  legend(AbilityId.CSSL10, CritterType.FAIRY, kits.fairy),
  legend(AbilityId.CSSL11, CritterType.FIGHTING, kits.fighting),
  legend(AbilityId.CSSL12, CritterType.FLYING, kits.flying),
  legend(AbilityId.CSSL13, CritterType.POISON, kits.poison),
  legend(AbilityId.CSSL14, CritterType.GROUND, kits.ground),
  legend(AbilityId.CSSL15, CritterType.ROCK, kits.rock),
  legend(AbilityId.CSSL16, CritterType.BUG, kits.bug),
  legend(AbilityId.CSSL17, CritterType.GHOST, kits.ghost),
  legend(AbilityId.CSSL18, CritterType.STEEL, kits.steel),

  row(AbilityId.CCGZ)
    .attr("ChangeMovePriorityAbAttr", (_user, move) => move.category === MoveCategory.STATUS, 1)
    .attr("TypeImmunityStatStageChangeAbAttr", CritterType.GRASS, Stat.ATK, 0)
    .attr("TypeImmunityStatStageChangeAbAttr", CritterType.WATER, Stat.ATK, 0)
    .attr("TypeImmunityStatStageChangeAbAttr", CritterType.STEEL, Stat.ATK, 0)
    .attr("TypeImmunityStatStageChangeAbAttr", CritterType.GROUND, Stat.ATK, 0)
    .attr("TypeImmunityStatStageChangeAbAttr", CritterType.FIGHTING, Stat.ATK, 0)
    .attr(
      "IgnoreOpponentStatStagesAbAttr",
      BATTLE_STATS.filter((stat) => stat !== Stat.SPD),
    )
    .ignorable(),
  row(AbilityId.KBTX)
    .attr("InstantChargeAbilityAbAttr")
    .attr("NoRechargeAbilityAbAttr")
    .attr("UnsuppressableAbilityAbAttr")
    .ignorable(),
  row(AbilityId.KBTX1)
    .attr("InstantChargeAbilityAbAttr")
    .attr("PostSummonMessageAbAttr", announces("postSummonFairyAura"))
    .attr("FieldMoveTypePowerBoostAbAttr", CritterType.FAIRY, 4 / 3)
    .attr("PostEarthPowerRandomChargeMoveAbAttr")
    .ignorable(),
  row(AbilityId.KBTX2)
    .attr("PostSummonUseMoveAbAttr", MoveId.SPIKES)
    .attr("PostSummonUseMoveAbAttr", MoveId.SUNNY_DAY)
    .attr("PostSummonUseMoveAbAttr", MoveId.POWER_UP_PUNCH)
    .attr("PostSummonUseMoveAbAttr", MoveId.WHIRLWIND)
    .attr("PostSummonUseMoveAbAttr", MoveId.ROAR)
    .attr("PostSummonUseMoveAbAttr", MoveId.DRAGON_TAIL),
  row(AbilityId.KBTX3),
  row(AbilityId.KBTX4),
  row(AbilityId.KBTX5),
  row(AbilityId.KBTX6),
  row(AbilityId.KBTX7),
  row(AbilityId.KBTX8),
  row(AbilityId.KBTX9),
  row(AbilityId.KBTX10),
  row(AbilityId.KBTX11),

  row(AbilityId.MM1)
    .attr("ReceivedMoveDamageMultiplierAbAttr", special, 0.5)
    .attr("ReceivedMoveDamageMultiplierAbAttr", physical, 0.5)
    .ignorable(),
  kits
    .setWeather(row(AbilityId.BINGDUN), WeatherType.SNOW)
    .attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.FIRE, 0.5)
    .attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.ICE, 0.5)
    .attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.FLYING, 0.5)
    .attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.WATER, 0.5)
    .attr("PostDefendStatStageChangeAbAttr", damaging, Stat.DEF, 1)
    .attr("PostDefendStatStageChangeAbAttr", damaging, Stat.SPDEF, 1)
    .attr("BlockWeatherDamageAttr", WeatherType.HAIL)
    .attr("PostWeatherLapseHealAbAttr", 16 / 6, ...SNOW)
    .ignorable(),
  row(AbilityId.BINGMAO)
    .attr("StatMultiplierAbAttr", Stat.SPD, 2)
    .attr("StatMultiplierAbAttr", Stat.ATK, 2)
    .attr("StatMultiplierAbAttr", Stat.SPATK, 2)
    .attr("BlockWeatherDamageAttr", WeatherType.HAIL)
    .attr("PostSummonMessageAbAttr", announces("postSummonMoldBreaker"))
    .attr("MoveAbilityBypassAbAttr")
    .attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.FIRE, 0.5)
    .attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.PSYCHIC, 0.5)
    .attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.FLYING, 0.5)
    .attr("PostSummonAddBattlerTagAbAttr", BattlerTagType.SJZQ, 1)
    .condition(inSnow)
    .ignorable(),
  row(AbilityId.FANZHUAN).attr("FlipStatAbAttr").attr("StatStageChangeMultiplierAbAttr", -1).ignorable(),
  row(AbilityId.YIXIN).attr("PostYixinMoveAbAttr"),
  row(AbilityId.FIREFIGHTER).attr("FirefighterPostSummonAbAttr"),
  row(AbilityId.GUANCHUAN_ZUAN).attr("IgnoreProtectOnContactAbAttr"),
  row(AbilityId.CHAOJI_RIGUANG).attr("MoveWeatherOverrideAbAttr", WeatherType.SUNNY),
  row(AbilityId.LAJIAO_PENFA).attr("PostDefendApplyStatusEffectAbAttr", 100, StatusEffect.BURN),
  kits.setWeather(row(AbilityId.RISHENG), WeatherType.RIJING).attr("PreLeaveFieldClearWeatherAbAttr").bypassFaint(),
  kits.setWeather(row(AbilityId.YUESHENG), WeatherType.YUEHUA).attr("PreLeaveFieldClearWeatherAbAttr").bypassFaint(),
  row(AbilityId.ELEVATE)
    .attr("AttackTypeImmunityAbAttr", CritterType.GROUND, floats)
    .attr("PostVictoryStatStageChangeAbAttr", getHighestStat, 1)
    .ignorable(),
  row(AbilityId.FIRE_MANE).attr("MoveTypePowerBoostAbAttr", CritterType.FIRE),
  row(AbilityId.AURA_GUARD).attr("ReceivedMoveDamageMultiplierAbAttr", touched, 0.5),
  row(AbilityId.DRAGONIZE).attr("MoveTypeChangeAbAttr", CritterType.DRAGON, 1.2, plainNormal),
];
