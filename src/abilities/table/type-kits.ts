import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { RAIN, SUN } from "../../core/rules/weather-families";
import type { Ability } from "../ability";
import { getTerrainCondition, getWeatherCondition } from "../conditions";
import { announces } from "./messages";
import { physical, statusMove } from "./moves";
import { inSnowNotHail } from "./weathers";

// What the lord and the legend of a type have in common.

export type Kit = (ability: Ability) => Ability;

export const setWeather = (ability: Ability, weather: WeatherType): Ability =>
  ability.attr("PostSummonWeatherChangeAbAttr", weather).attr("PostBiomeChangeWeatherChangeAbAttr", weather);

export const setTerrain = (ability: Ability, terrain: TerrainType): Ability =>
  ability.attr("PostSummonTerrainChangeAbAttr", terrain).attr("PostBiomeChangeTerrainChangeAbAttr", terrain);

const terrainKit =
  (terrain: TerrainType): Kit =>
  (ability) =>
    setTerrain(ability, terrain).conditionalAttr(
      getTerrainCondition(terrain),
      "StatMultiplierAbAttr",
      Stat.SPATK,
      4 / 3,
    );

const primalKit =
  (weather: WeatherType, ...counting: WeatherType[]): Kit =>
  (ability) =>
    setWeather(ability, weather)
      .attr("PreSwitchOutClearWeatherAbAttr")
      .conditionalAttr(getWeatherCondition(...counting), "StatMultiplierAbAttr", Stat.ATK, 4 / 3);

export const fire = primalKit(WeatherType.HARSH_SUN, ...SUN);
export const water = primalKit(WeatherType.HEAVY_RAIN, ...RAIN);
export const grass = terrainKit(TerrainType.GRASSY);
export const electric = terrainKit(TerrainType.ELECTRIC);
export const psychic = terrainKit(TerrainType.PSYCHIC);
export const fairy = terrainKit(TerrainType.MISTY);

export const ice: Kit = (ability) =>
  ability
    .conditionalAttr(inSnowNotHail, "StatMultiplierAbAttr", Stat.SPD, 1.5)
    .attr("PostSummonStatStageChangeAbAttr", [Stat.SPD], -1);

export const dragon: Kit = (ability) =>
  ability
    .attr("MoveTypePowerBoostAbAttr", CritterType.DRAGON)
    .attr("PostSummonStatStageChangeAbAttr", [Stat.ATK, Stat.SPATK], -1);

export const dark: Kit = (ability) =>
  ability
    .attr("PostSummonMessageAbAttr", announces("postSummonDarkAura"))
    .attr("FieldMoveTypePowerBoostAbAttr", CritterType.DARK, 4 / 3)
    .attr("PostSummonStatStageChangeAbAttr", [Stat.DEF, Stat.SPDEF], -1);

export const fighting: Kit = (ability) =>
  ability
    .attr("PostSummonMessageAbAttr", announces("postSummonMoldBreaker"))
    .attr("MoveAbilityBypassAbAttr")
    .attr("IgnoreTypeImmunityAbAttr", CritterType.GHOST, [CritterType.NORMAL, CritterType.FIGHTING])
    .attr("IntimidateImmunityAbAttr")
    .attr("PostKnockOutStatStageChangeAbAttr", Stat.ATK, 1)
    .attr("PostKnockOutStatStageChangeAbAttr", Stat.DEF, 1)
    .attr("PostKnockOutStatStageChangeAbAttr", Stat.SPD, 1);

export const flying: Kit = (ability) =>
  primalKit(
    WeatherType.STRONG_WINDS,
    WeatherType.STRONG_WINDS,
  )(ability).attr("ChangeMovePriorityAbAttr", (user, move) => user.getMoveType(move) === CritterType.FLYING, 1);

export const poison: Kit = (ability) =>
  ability
    .attr("PostAttackApplyStatusEffectAbAttr", false, 100, StatusEffect.TOXIC)
    .attr(
      "IgnoreTypeStatusEffectImmunityAbAttr",
      [StatusEffect.POISON, StatusEffect.TOXIC],
      [CritterType.STEEL, CritterType.POISON],
    )
    .attr("UncopiableAbilityAbAttr")
    .attr("UnswappableAbilityAbAttr")
    .conditionalAttr(
      (critter) => critter.hasSpecies(SpeciesId.TOXILOOM),
      "ConfusionOnStatusEffectAbAttr",
      StatusEffect.POISON,
      StatusEffect.TOXIC,
    );

export const ground: Kit = (ability) =>
  ability
    .attr("PreSwitchOutHealAbAttr")
    .attr("PostDefendStatStageChangeAbAttr", statusMove, Stat.DEF, 2)
    .attr("PostDefendStatStageChangeAbAttr", statusMove, Stat.SPDEF, 2);

export const rock: Kit = (ability) => setWeather(ability, WeatherType.SANDSTORM).attr("CSSW15");

export const bug: Kit = (ability) => ability.attr("StatStageChangeCopyAbAttr").attr("CSSW16");

export const ghost: Kit = (ability) =>
  ability
    .attr("PostDefendStatStageChangeAbAttr", physical, Stat.DEF, -1)
    .attr("PostDefendStatStageChangeAbAttr", physical, Stat.SPATK, 2)
    .attr("PostDefendStatStageChangeAbAttr", physical, Stat.SPD, 2)
    .attr("PostDefendMoveDisableAbAttr", 70)
    .bypassFaint();

export const steel: Kit = (ability) =>
  ability
    .attr("UserFieldMoveTypePowerBoostAbAttr", CritterType.STEEL)
    .attr("ProtectStatAbAttr")
    .attr("PreDefendFullHpEndureAbAttr")
    .attr("BlockOneHitKOAbAttr")
    .ignorable();
