/*
 * Builds the generation 8 abilities, one chained row each, every time generation8 is called. Much
 * of the table reacts to being hit: those rows pair a test from the moves module, such as damaging
 * or hitByType, with the change that follows. Others act on summon, and some of these carry a
 * once-per-battle condition made from an ability id. The tests are stored as functions and get the
 * creatures and the move later, so building the list needs no battle. Form, tag and message rows
 * take their helpers from the neighbouring modules in the same way.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveCategory, MoveFlags } from "../../core/enums/move";
import { WeatherType } from "../../core/enums/world";
import { SNOW } from "../../core/rules/weather-families";
import { Ability } from "../ability";
import { getOncePerBattleCondition } from "../conditions";
import { eitherForm, hasTag } from "./creatures";
import { announces } from "./messages";
import { damaging, hitByType, special, withFlag } from "./moves";

/**
 * Gives the rows their shared 8. An id passed to getOncePerBattleCondition repeats the id of its
 * own row, so both must change together when a row is copied. ICE_FACE gets its tag on summon and
 * again on a change to a SNOW weather; SNOW is spread because the weathers are separate arguments.
 * Its block needs that tag and a physical move. LOUD_MOUTH can use one flag test for attack (1.3)
 * and defence (0.5) because withFlag looks at the move alone. STEAM_ENGINE ignores status moves,
 * as hitByType rules them out before it asks the attacker for the type.
 */
const row = (id: AbilityId): Ability => new Ability(id, 8);

// oxfmt-ignore
export const generation8 = (): Ability[] => [
  row(AbilityId.GORILLA_TACTICS)   .attr("GorillaTacticsAbAttr"),
  row(AbilityId.GULP_MISSILE)      .attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoTransformAbilityAbAttr").attr("NoFusionAbilityAbAttr"),
  row(AbilityId.ICE_FACE)          .attr("PostSummonAddBattlerTagAbAttr", BattlerTagType.ICE_FACE, 0, false).attr("PostWeatherChangeAddBattlerTagAttr", BattlerTagType.ICE_FACE, 0, ...SNOW).attr("FormBlockDamageAbAttr", (owner, _attacker, move) => move.category === MoveCategory.PHYSICAL && hasTag(BattlerTagType.ICE_FACE)(owner), 0, BattlerTagType.ICE_FACE, "iceFaceAvoidedDamage").attr("PostBattleInitFormChangeAbAttr", eitherForm("", "no-ice", () => false)).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoTransformAbilityAbAttr").attr("NoFusionAbilityAbAttr").bypassFaint().ignorable(),
  row(AbilityId.NEUTRALIZING_GAS)  .attr("PostSummonAddArenaTagAbAttr", true, ArenaTagType.NEUTRALIZING_GAS, 0, ArenaTagSide.BOTH).attr("PreLeaveFieldRemoveSuppressAbilitiesSourceAbAttr").attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("NoTransformAbilityAbAttr").bypassFaint(),
  row(AbilityId.SAND_SPIT)         .attr("PostDefendWeatherChangeAbAttr", WeatherType.SANDSTORM, damaging).bypassFaint(),
  row(AbilityId.STEAM_ENGINE)      .attr("PostDefendStatStageChangeAbAttr", hitByType(CritterType.FIRE, CritterType.WATER), Stat.SPD, 6),
  row(AbilityId.DRAWN_SWORD)       .attr("PostSummonStatStageChangeAbAttr", [Stat.ATK], 1, { selfTarget: true }).condition(getOncePerBattleCondition(AbilityId.DRAWN_SWORD)),
  row(AbilityId.RAISED_SHIELD)     .attr("PostSummonStatStageChangeAbAttr", [Stat.DEF], 1, { selfTarget: true }).condition(getOncePerBattleCondition(AbilityId.RAISED_SHIELD)),
  row(AbilityId.SWIFT_GUISE)       .attr("PostSummonStatStageChangeAbAttr", [Stat.EVA], 1, { selfTarget: true }),
  row(AbilityId.GOOD_FETCH)        .attr("FetchBallAbAttr").condition(getOncePerBattleCondition(AbilityId.GOOD_FETCH)),
  row(AbilityId.COTTON_BURST)      .attr("PostDefendStatStageChangeAbAttr", damaging, Stat.SPD, -1, { selfTarget: false, allOthers: true }).bypassFaint(),
  row(AbilityId.STRAIGHT_LINE)     .attr("BlockRedirectAbAttr"),
  row(AbilityId.TRUE_COURSE)       .attr("IgnoreOpponentStatStagesAbAttr", [Stat.DEF, Stat.SPDEF, Stat.EVA]),
  row(AbilityId.THROWBACK)         .attr("ReflectStatStageChangeAbAttr").ignorable(),
  row(AbilityId.LOUD_MOUTH)        .attr("MovePowerBoostAbAttr", withFlag(MoveFlags.SOUND_BASED), 1.3).attr("ReceivedMoveDamageMultiplierAbAttr", withFlag(MoveFlags.SOUND_BASED), 0.5).ignorable(),
  row(AbilityId.GLASS_SCALES)      .attr("ReceivedMoveDamageMultiplierAbAttr", special, 0.5).ignorable(),
  row(AbilityId.RIPE_TASTE)        .attr("DoubleBerryEffectAbAttr"),
  row(AbilityId.CHEERING_PRESENCE) .attr("AllyMoveCategoryPowerBoostAbAttr", [MoveCategory.PHYSICAL, MoveCategory.SPECIAL], 1.3),
  row(AbilityId.LANDSCAPE_COAT)    .attr("TerrainEventTypeChangeAbAttr").attr("UncopiableAbilityAbAttr").attr("NoFusionAbilityAbAttr"),
  row(AbilityId.SPRING_CLEANING)   .attr("PostSummonRemoveArenaTagAbAttr", [ArenaTagType.REFLECT, ArenaTagType.LIGHT_SCREEN, ArenaTagType.AURORA_VEIL]),
  row(AbilityId.FORGE_SONG)        .attr("UserFieldMoveTypePowerBoostAbAttr", CritterType.STEEL),
  row(AbilityId.DEATH_KNELL)       .attr("PostDefendPerishSongAbAttr", 4),
  row(AbilityId.BODY_SWAP)         .attr("PostDefendAbilitySwapAbAttr").bypassFaint(),
  row(AbilityId.CLEAN_AIR)         .attr("UserFieldStatusEffectImmunityAbAttr", StatusEffect.POISON, StatusEffect.TOXIC).attr("PostSummonUserFieldRemoveStatusEffectAbAttr", StatusEffect.POISON, StatusEffect.TOXIC).ignorable(),
  row(AbilityId.APPETITE)          .attr("PostTurnFormChangeAbAttr", eitherForm("", "hangry", (critter) => critter.getFormKey() === "")).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("NoTransformAbilityAbAttr").attr("NoFusionAbilityAbAttr"),
  row(AbilityId.FAST_HANDS)        .attr("BypassSpeedChanceAbAttr", 30),
  row(AbilityId.PIERCING_FIST)     .attr("IgnoreProtectOnContactAbAttr"),
  row(AbilityId.ODD_REMEDY)        .attr("PostSummonClearAllyStatStagesAbAttr"),
  row(AbilityId.LIVE_WIRE)         .attr("MoveTypePowerBoostAbAttr", CritterType.ELECTRIC, 1.3),
  row(AbilityId.WYRM_BLOOD)        .attr("MoveTypePowerBoostAbAttr", CritterType.DRAGON),
  row(AbilityId.DAWN_TRIUMPH)      .attr("PostVictoryStatStageChangeAbAttr", Stat.SPD, 1),
  row(AbilityId.DUSK_TRIUMPH)      .attr("PostVictoryStatStageChangeAbAttr", Stat.SPATK, 1),
  row(AbilityId.DAWN_COMPANY)      .attr("PostSummonMessageAbAttr", announces("postSummonCompany")).attr("PreventBerryUseAbAttr").attr("PostVictoryStatStageChangeAbAttr", Stat.ATK, 1).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr"),
  row(AbilityId.DUSK_COMPANY)      .attr("PostSummonMessageAbAttr", announces("postSummonCompany")).attr("PreventBerryUseAbAttr").attr("PostVictoryStatStageChangeAbAttr", Stat.SPATK, 1).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr"),
];
