/*
 * Builds the generation 9 abilities as chained rows on each call of generation9. Several rows tie
 * an effect to weather or terrain: conditionalAttr puts a condition before a single attribute,
 * while condition is called on the ability itself. The weather families SUN, RAIN and SNOW are
 * spread into lists or arguments, so these rows follow a family when it gains a member. Where one
 * attribute can't carry the whole effect, a row attaches several, either for different moments or
 * for different amounts. Move tests are kept as functions and answer when an attribute asks them.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveCategory, MoveFlags } from "../../core/enums/move";
import { SpeciesId } from "../../core/enums/species-id";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { RAIN, SNOW, SUN } from "../../core/rules/weather-families";
import { Ability } from "../ability";
import { getOncePerBattleCondition, getSheerForceHitDisableAbCondition, getTerrainCondition } from "../conditions";
import { eitherForm, getFallenAlliesMultiplier } from "./creatures";
import { weakensOthers } from "./messages";
import { aimedBySomebodyElse, damaging, hitByType, physical, statusMove, withFlag } from "./moves";
import { inSun } from "./weathers";

/**
 * Gives the rows their shared 9. PROTOSYNTHESIS and QUARK_DRIVE name their tag twice, since
 * entering under the right conditions and a later change are separate moments. RAGING_SHELL needs
 * two attributes because each takes one amount: 1 for three stats, -1 for two. WIND_RIDER's
 * wrapped test refuses the owner's own moves and those aimed at a side, so TAILWIND has its own
 * attribute; WIND_POWER tests the bare flag. The stat in weakensOthers must match the one in
 * FieldMultiplyStatAbAttr, or the message names another. FIRST_FACET raises DOMESHELL's form index
 * 0 to 1, keeps 2, and leaves other species alone.
 */
const row = (id: AbilityId): Ability => new Ability(id, 9);

// oxfmt-ignore
export const generation9 = (): Ability[] => [
  row(AbilityId.COMMANDER)        .attr("CommanderAbAttr").attr("DoubleBattleChanceAbAttr").attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr"),
  row(AbilityId.CUD_CHEW)         .unimplemented(),
  row(AbilityId.GUARD_DOG)        .attr("PostIntimidateStatStageChangeAbAttr", [Stat.ATK], 1, true).attr("ForceSwitchOutImmunityAbAttr").ignorable(),
  row(AbilityId.HADRON_ENGINE)    .attr("PostSummonTerrainChangeAbAttr", TerrainType.ELECTRIC).attr("PostBiomeChangeTerrainChangeAbAttr", TerrainType.ELECTRIC).conditionalAttr(getTerrainCondition(TerrainType.ELECTRIC), "StatMultiplierAbAttr", Stat.SPATK, 4 / 3),
  row(AbilityId.LUCARAFORM_ZERO)  .attr("ClearWeatherAbAttr", [...SUN, ...RAIN, ...SNOW, WeatherType.SANDSTORM, WeatherType.FOG, WeatherType.STRONG_WINDS]).attr("ClearTerrainAbAttr", [TerrainType.MISTY, TerrainType.ELECTRIC, TerrainType.GRASSY, TerrainType.PSYCHIC]).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("NoTransformAbilityAbAttr"),
  row(AbilityId.ORICHALCUM_PULSE) .attr("PostSummonWeatherChangeAbAttr", WeatherType.SUNNY).attr("PostBiomeChangeWeatherChangeAbAttr", WeatherType.SUNNY).conditionalAttr(inSun, "StatMultiplierAbAttr", Stat.ATK, 4 / 3),
  row(AbilityId.PROTOSYNTHESIS)   .conditionalAttr(inSun, "PostSummonAddBattlerTagAbAttr", BattlerTagType.PROTOSYNTHESIS, 0, true).attr("PostWeatherChangeAddBattlerTagAttr", BattlerTagType.PROTOSYNTHESIS, 0, ...SUN).attr("UncopiableAbilityAbAttr").attr("NoTransformAbilityAbAttr"),
  row(AbilityId.QUARK_DRIVE)      .conditionalAttr(getTerrainCondition(TerrainType.ELECTRIC), "PostSummonAddBattlerTagAbAttr", BattlerTagType.QUARK_DRIVE, 0, true).attr("PostTerrainChangeAddBattlerTagAttr", BattlerTagType.QUARK_DRIVE, 0, TerrainType.ELECTRIC).attr("UncopiableAbilityAbAttr").attr("NoTransformAbilityAbAttr"),
  row(AbilityId.SEED_SOWER)       .attr("PostDefendTerrainChangeAbAttr", TerrainType.GRASSY).bypassFaint(),
  row(AbilityId.SUPREME_OVERLORD) .attr("VariableMovePowerBoostAbAttr", getFallenAlliesMultiplier).partial(),
  row(AbilityId.THERMAL_EXCHANGE) .attr("PostDefendStatStageChangeAbAttr", hitByType(CritterType.FIRE), Stat.ATK, 1).attr("StatusEffectImmunityAbAttr", StatusEffect.BURN).ignorable(),
  row(AbilityId.WELL_BAKED_BODY)  .attr("TypeImmunityStatStageChangeAbAttr", CritterType.FIRE, Stat.DEF, 2).ignorable(),
  row(AbilityId.WIND_POWER)       .attr("PostDefendApplyBattlerTagAbAttr", withFlag(MoveFlags.WIND_MOVE), BattlerTagType.CHARGED),
  row(AbilityId.WIND_RIDER)       .attr("MoveImmunityStatStageChangeAbAttr", aimedBySomebodyElse(withFlag(MoveFlags.WIND_MOVE)), Stat.ATK, 1).attr("PostSummonStatStageChangeOnArenaAbAttr", ArenaTagType.TAILWIND).ignorable(),
  row(AbilityId.CLINGING_SCENT)   .attr("PostDefendAbilityGiveAbAttr", AbilityId.CLINGING_SCENT).bypassFaint(),
  row(AbilityId.RAGING_SHELL)     .attr("PostDefendHpGatedStatStageChangeAbAttr", damaging, 0.5, [Stat.ATK, Stat.SPATK, Stat.SPD], 1).attr("PostDefendHpGatedStatStageChangeAbAttr", damaging, 0.5, [Stat.DEF, Stat.SPDEF], -1).condition(getSheerForceHitDisableAbCondition()),
  row(AbilityId.SALT_CIRCLE)      .attr("StatusEffectImmunityAbAttr").attr("BattlerTagImmunityAbAttr", BattlerTagType.DROWSY).attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.GHOST, 0.5).ignorable(),
  row(AbilityId.STONE_HEART)      .attr("MoveTypePowerBoostAbAttr", CritterType.ROCK),
  row(AbilityId.HIDDEN_HERO)      .attr("PostBattleInitFormChangeAbAttr", eitherForm("", "hero", () => false)).attr("PreSwitchOutFormChangeAbAttr", eitherForm("", "hero", () => true)).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoTransformAbilityAbAttr").attr("NoFusionAbilityAbAttr").bypassFaint(),
  row(AbilityId.DYNAMO_SKIN)      .attr("PostDefendApplyBattlerTagAbAttr", damaging, BattlerTagType.CHARGED),
  row(AbilityId.PURE_GOLD)        .attr("MoveImmunityAbAttr", aimedBySomebodyElse(statusMove)).ignorable(),
  row(AbilityId.DULL_BLADES)      .attr("PostSummonMessageAbAttr", weakensOthers(Stat.ATK)).attr("FieldMultiplyStatAbAttr", Stat.ATK, 0.75).ignorable(),
  row(AbilityId.BRITTLE_AIR)      .attr("PostSummonMessageAbAttr", weakensOthers(Stat.DEF)).attr("FieldMultiplyStatAbAttr", Stat.DEF, 0.75),
  row(AbilityId.DIM_LIGHTS)       .attr("PostSummonMessageAbAttr", weakensOthers(Stat.SPATK)).attr("FieldMultiplyStatAbAttr", Stat.SPATK, 0.75).ignorable(),
  row(AbilityId.THIN_VEIL)        .attr("PostSummonMessageAbAttr", weakensOthers(Stat.SPDEF)).attr("FieldMultiplyStatAbAttr", Stat.SPDEF, 0.75),
  row(AbilityId.ME_TOO)           .attr("StatStageChangeCopyAbAttr"),
  row(AbilityId.KEEN_BLADES)      .attr("MovePowerBoostAbAttr", withFlag(MoveFlags.SLICING_MOVE), 1.5),
  row(AbilityId.UNDERSTUDY)       .attr("PostSummonCopyAllyStatsAbAttr"),
  row(AbilityId.LOOSE_BARBS)      .attr("PostDefendApplyArenaTrapTagAbAttr", physical, ArenaTagType.TOXIC_SPIKES).bypassFaint(),
  row(AbilityId.PARADE_TAIL)      .attr("AllyStatMultiplierAbAttr", Stat.DEF, 1.2).ignorable(),
  row(AbilityId.SOIL_BORN)        .attr("TypeImmunityHealAbAttr", CritterType.GROUND).ignorable(),
  row(AbilityId.SLOW_ROOTS)       .attr("ChangeMovePriorityAbAttr", (_user, move) => move.category === MoveCategory.STATUS, -0.2).attr("PreventBypassSpeedChanceAbAttr", (_user, move) => move.category === MoveCategory.STATUS).attr("MoveAbilityBypassAbAttr", (_user, move) => move.category === MoveCategory.STATUS),
  row(AbilityId.MOONLIT_EYES)     .attr("IgnoreTypeImmunityAbAttr", CritterType.GHOST, [CritterType.NORMAL, CritterType.FIGHTING]).attr("ProtectStatAbAttr", Stat.ACC).attr("IgnoreOpponentStatStagesAbAttr", [Stat.EVA]).ignorable(),
  row(AbilityId.SYRUPY_AIR)       .attr("PostSummonStatStageChangeAbAttr", [Stat.EVA], -1).condition(getOncePerBattleCondition(AbilityId.SYRUPY_AIR)),
  row(AbilityId.HERB_BRINGER)     .attr("PostSummonAllyHealAbAttr", 4, true),
  row(AbilityId.RAZOR_TOXIN)      .attr("PostAttackApplyStatusEffectAbAttr", false, 30, StatusEffect.TOXIC).edgeCase(),
  row(AbilityId.SPRING_MASK)      .attr("PostLucaraFormChangeStatChangeAbAttr", [Stat.SPD], 1),
  row(AbilityId.TIDE_MASK)        .attr("PostLucaraFormChangeStatChangeAbAttr", [Stat.SPDEF], 1),
  row(AbilityId.EMBER_MASK)       .attr("PostLucaraFormChangeStatChangeAbAttr", [Stat.ATK], 1),
  row(AbilityId.STONE_MASK)       .attr("PostLucaraFormChangeStatChangeAbAttr", [Stat.DEF], 1),
  row(AbilityId.FIRST_FACET)      .attr("PostSummonFormChangeAbAttr", (critter) => critter.hasSpecies(SpeciesId.DOMESHELL) ? Math.max(critter.formIndex, 1) : critter.formIndex).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("NoTransformAbilityAbAttr").attr("NoFusionAbilityAbAttr"),
  row(AbilityId.FACETED_SHELL)    .attr("FullHpResistTypeAbAttr").attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("NoTransformAbilityAbAttr").edgeCase().ignorable(),
  row(AbilityId.POISON_PUPPETEER) .attr("ConfusionOnStatusEffectAbAttr", StatusEffect.POISON, StatusEffect.TOXIC).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr"),
];
