/*
 * Builds the generation 7 abilities as chained rows, with many that move a creature between two
 * forms. Such a row gives eitherForm or eitherOfForms the form names plus a test, and repeats this
 * for the moments at which the form is settled, such as battle start, summon and turn end. The
 * form pairs in SHELLS and CELLS are made once on import and shared by those attributes, while the
 * abilities are made anew on each call of generation7. HP tests such as hpAtMost(0.5) are prepared
 * when the row is built and read the creature's state later.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveCategory, MoveFlags } from "../../core/enums/move";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { toDamageValue } from "../../core/numbers";
import { Ability } from "../ability";
import { getSheerForceHitDisableAbCondition, getTerrainCondition } from "../conditions";
import { eitherForm, eitherOfForms, getHighestStat, hasStatus, hasTag, hpAtMost } from "./creatures";
import { damaging, hitAtFullHp, hitByType, hitHard, hitting, plainNormal, touched, withFlag } from "./moves";
import { inSnow } from "./weathers";

/**
 * Pairs each shell name with its bare counterpart: "striped" becomes ["striped", "striped-bare"].
 * The conditional handles the empty name, which is falsy and so gives plain "bare"; the template
 * alone would give "-bare". The return type on the arrow function is needed because TypeScript
 * would otherwise infer string[] instead of a pair. CRUMBLING_SHELL hands this one list to its
 * battle start, summon and turn end attributes, so a name added here reaches all three and they
 * can't drift apart.
 */
const SHELLS = ["", "striped", "dotted", "checked", "starry", "wavy", "golden"].map((shell): [string, string] => [
  shell,
  shell ? `${shell}-bare` : "bare",
]);
/**
 * Written out by hand, since the second name isn't the first with a suffix, as it is in SHELLS.
 * The "10-" prefix stands on both sides of its pair, so "10-pc" goes with "10-complete" and not
 * with "complete". The type annotation keeps the entries as pairs; without it they would widen to
 * string[]. GATHERED_CELLS uses the list three times: with a test that is constantly false at
 * battle start, and with hpAtMost(0.5) on summon and at turn end.
 */
const CELLS: [string, string][] = [
  ["pc", "complete"],
  ["10-pc", "10-complete"],
];

/**
 * Gives the rows their shared 7. DISGUISE blocks when the owner has the tag and the move's
 * effectiveness is above 0, so a move without effect doesn't meet the test; with 200 maximum HP
 * its last function passes 25 to toDamageValue. SHOAL_CALL negates hpAtMost(0.25) and adds a level
 * condition that 20 itself meets. FINISHER checks for a null target before reading its status, and
 * hitting does the same for SORE_TOOTH, whose bound includes an effectiveness of exactly 2. A Fire
 * move that makes contact fits both COTTON_COAT attributes, with factors 0.5 and 2.
 */
const row = (id: AbilityId): Ability => new Ability(id, 7);

// oxfmt-ignore
export const generation7 = (): Ability[] => [
  row(AbilityId.BATTLE_BOND)     .attr("PostVictoryFormChangeAbAttr", eitherForm("", "ash", () => true)).attr("PostBattleInitFormChangeAbAttr", eitherForm("", "ash", () => false)).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoFusionAbilityAbAttr").bypassFaint(),
  row(AbilityId.BEAST_BOOST)     .attr("PostVictoryStatStageChangeAbAttr", getHighestStat, 1),
  row(AbilityId.COMATOSE)        .attr("StatusEffectImmunityAbAttr").attr("BattlerTagImmunityAbAttr", BattlerTagType.DROWSY).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr"),
  row(AbilityId.DISGUISE)        .attr("PostSummonAddBattlerTagAbAttr", BattlerTagType.DISGUISE, 0, false).attr("FormBlockDamageAbAttr", (owner, attacker, move) => hasTag(BattlerTagType.DISGUISE)(owner) && owner.getMoveEffectiveness(attacker, move) > 0, 0, BattlerTagType.DISGUISE, "disguiseAvoidedDamage", (critter) => toDamageValue(critter.getMaxHp() / 8)).attr("PostBattleInitFormChangeAbAttr", eitherForm("", "busted", () => false)).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoTransformAbilityAbAttr").attr("NoFusionAbilityAbAttr").bypassFaint().ignorable(),
  row(AbilityId.ELECTRIC_SURGE)  .attr("PostSummonTerrainChangeAbAttr", TerrainType.ELECTRIC).attr("PostBiomeChangeTerrainChangeAbAttr", TerrainType.ELECTRIC),
  row(AbilityId.GRASSY_SURGE)    .attr("PostSummonTerrainChangeAbAttr", TerrainType.GRASSY).attr("PostBiomeChangeTerrainChangeAbAttr", TerrainType.GRASSY),
  row(AbilityId.MISTY_SURGE)     .attr("PostSummonTerrainChangeAbAttr", TerrainType.MISTY).attr("PostBiomeChangeTerrainChangeAbAttr", TerrainType.MISTY),
  row(AbilityId.PSYCHIC_SURGE)   .attr("PostSummonTerrainChangeAbAttr", TerrainType.PSYCHIC).attr("PostBiomeChangeTerrainChangeAbAttr", TerrainType.PSYCHIC),
  row(AbilityId.RKS_SYSTEM)      .attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoFusionAbilityAbAttr"),
  row(AbilityId.SLUSH_RUSH)      .attr("BlockWeatherDamageAttr", WeatherType.HAIL).conditionalAttr(inSnow, "StatMultiplierAbAttr", Stat.SPD, 2),
  row(AbilityId.WATER_BUBBLE)    .attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.FIRE, 0.5).attr("MoveTypePowerBoostAbAttr", CritterType.WATER, 2).attr("StatusEffectImmunityAbAttr", StatusEffect.BURN).ignorable(),
  row(AbilityId.BRACED)          .attr("PostDefendStatStageChangeAbAttr", damaging, Stat.DEF, 1),
  row(AbilityId.FAINT_HEART)     .attr("PostDamageForceSwitchAbAttr").condition(getSheerForceHitDisableAbCondition()),
  row(AbilityId.QUICK_EXIT)      .attr("PostDamageForceSwitchAbAttr").condition(getSheerForceHitDisableAbCondition()),
  row(AbilityId.CLAY_BODY)       .attr("PostDefendStatStageChangeAbAttr", hitByType(CritterType.WATER), Stat.DEF, 2),
  row(AbilityId.FINISHER)        .attr("ConditionalCritAbAttr", (_user, target) => target !== null && hasStatus(StatusEffect.POISON, StatusEffect.TOXIC)(target)),
  row(AbilityId.CRUMBLING_SHELL) .attr("PostBattleInitFormChangeAbAttr", eitherOfForms(SHELLS, () => false)).attr("PostSummonFormChangeAbAttr", eitherOfForms(SHELLS, hpAtMost(0.5))).attr("PostTurnFormChangeAbAttr", eitherOfForms(SHELLS, hpAtMost(0.5))).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoFusionAbilityAbAttr").bypassFaint(),
  row(AbilityId.SHOAL_CALL)      .attr("PostBattleInitFormChangeAbAttr", eitherForm("", "school", () => false)).attr("PostSummonFormChangeAbAttr", eitherForm("", "school", (critter) => !hpAtMost(0.25)(critter))).attr("PostTurnFormChangeAbAttr", eitherForm("", "school", (critter) => !hpAtMost(0.25)(critter))).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoFusionAbilityAbAttr").condition((critter) => critter.level >= 20).bypassFaint(),
  row(AbilityId.GATHERED_CELLS)  .attr("PostBattleInitFormChangeAbAttr", eitherOfForms(CELLS, () => false)).attr("PostSummonFormChangeAbAttr", eitherOfForms(CELLS, hpAtMost(0.5))).attr("PostTurnFormChangeAbAttr", eitherOfForms(CELLS, hpAtMost(0.5))).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoFusionAbilityAbAttr").bypassFaint(),
  row(AbilityId.STEELSMITH)      .attr("MoveTypePowerBoostAbAttr", CritterType.STEEL),
  row(AbilityId.SECOND_WIND)     .attr("PostDefendHpGatedStatStageChangeAbAttr", damaging, 0.5, [Stat.SPATK], 1).condition(getSheerForceHitDisableAbCondition()),
  row(AbilityId.FEATHER_STEP)    .attr("IgnoreContactAbAttr"),
  row(AbilityId.GURGLE_VOICE)    .attr("MoveTypeChangeAbAttr", CritterType.WATER, 1, withFlag(MoveFlags.SOUND_BASED)),
  row(AbilityId.FIRST_AID)       .attr("ChangeMovePriorityAbAttr", (_user, move) => move.hasFlag(MoveFlags.TRIAGE_MOVE), 3),
  row(AbilityId.SPARKTOUCH)      .attr("MoveTypeChangeAbAttr", CritterType.ELECTRIC, 1.2, plainNormal),
  row(AbilityId.CURRENT_RIDER)   .conditionalAttr(getTerrainCondition(TerrainType.ELECTRIC), "StatMultiplierAbAttr", Stat.SPD, 2),
  row(AbilityId.ACID_ETCH)       .attr("IgnoreTypeStatusEffectImmunityAbAttr", [StatusEffect.POISON, StatusEffect.TOXIC], [CritterType.STEEL, CritterType.POISON]),
  row(AbilityId.ROYAL_HUSH)      .attr("FieldPriorityMoveImmunityAbAttr").ignorable(),
  row(AbilityId.RAINBOW_FINS)    .attr("PostDefendStatStageChangeAbAttr", touched, Stat.ACC, -1, { selfTarget: false }).bypassFaint(),
  row(AbilityId.EQUAL_SHARE)     .attr("PostFaintHPDamageAbAttr").bypassFaint(),
  row(AbilityId.DANCE_PARTNER)   .attr("PostDancingMoveAbAttr"),
  row(AbilityId.BACKUP_CELL)     .attr("AllyMoveCategoryPowerBoostAbAttr", [MoveCategory.SPECIAL], 1.3),
  row(AbilityId.COTTON_COAT)     .attr("ReceivedMoveDamageMultiplierAbAttr", touched, 0.5).attr("ReceivedTypeDamageMultiplierAbAttr", CritterType.FIRE, 2).ignorable(),
  row(AbilityId.SOUL_LANTERN)    .attr("PostKnockOutStatStageChangeAbAttr", Stat.SPATK, 1),
  row(AbilityId.TANGLE_MANE)     .attr("PostDefendStatStageChangeAbAttr", touched, Stat.ATK, -1, { selfTarget: false }).bypassFaint(),
  row(AbilityId.INHERITOR)       .attr("CopyFaintedAllyAbilityAbAttr").attr("UncopiableAbilityAbAttr").attr("NoFusionAbilityAbAttr"),
  row(AbilityId.KEEPSAKE)        .attr("AllyStatMultiplierAbAttr", Stat.SPDEF, 1.2).ignorable(),
  row(AbilityId.PERFECT_ALLOY)   .attr("ProtectStatAbAttr"),
  row(AbilityId.TWILIGHT_COAT)   .attr("ReceivedMoveDamageMultiplierAbAttr", hitAtFullHp, 0.5),
  row(AbilityId.CRYSTAL_HIDE)    .attr("ReceivedMoveDamageMultiplierAbAttr", hitHard, 0.75),
  row(AbilityId.SORE_TOOTH)      .attr("MovePowerBoostAbAttr", hitting((effectiveness) => effectiveness >= 2), 1.25),
  row(AbilityId.WATCHFUL_HEART)  .attr("BlockCritAbAttr").attr("BlockOneHitKOAbAttr").ignorable(),
];
