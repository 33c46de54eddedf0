/*
 * Builds the list of abilities that `generation5` returns, chaining named attributes onto a new
 * `Ability` for each row. Many rows differ only in the predicate they pass: those for defence look
 * at the owner, the attacker and the move, those for power at the user, the target and the move.
 * Predicates used by several rows come from the neighbouring modules, and the rest are written
 * inline or, for ALLY_SENSE, kept in a constant above the table. MEDITATION combines three
 * moments: the start of a battle asks for the plain form, while the summon and the end of a turn
 * choose by remaining health.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveCategory, MoveFlags } from "../../core/enums/move";
import { WeatherType } from "../../core/enums/world";
import { Ability } from "../ability";
import type { DefenceCondition } from "../hooks";
import { actsLast, eitherForm, hasStatus, hpAtMost, lowered, oneTimeIn } from "./creatures";
import { announces } from "./messages";
import { aimedBySomebodyElse, hitAtFullHp, hitByType, physical, touched, withFlag } from "./moves";
import { inSandstorm, inSun } from "./weathers";

/**
 * Starts a row with a fresh `Ability`. `lowered` wants negative stages and at least one stat, so
 * SPITEFUL_PRIDE answers a drop of 1 with a rise of 2, and that rise cannot set it off again.
 * `hpAtMost(0.5)` includes exactly half: MEDITATION takes the "trance" form at 0.5 and goes back
 * at 0.6. TOXIC_BOOST builds its status check and calls it on the user at once, after the category
 * has matched. AMBUSHER compares with `true` because a missing target yields undefined. SANDBLAST
 * asks the user for the type of the move, so a type changed by the user can count.
 */
const row = (id: AbilityId): Ability => new Ability(id, 5);

/**
 * Holds for a damaging move that comes from an ally of the owner; ALLY_SENSE passes it as the
 * condition of its move immunity. Both halves are needed: without the first, attacks of opponents
 * would match as well, and without the second, so would the status moves with which an ally helps.
 * A physical move from a partner gives true, a status move from the same partner false, and an
 * opponent's move false before its category is read. `includes` compares by identity, so the
 * attacker has to be the very object that `getAllies` lists. An owner without allies never
 * matches.
 */
const ALLY_ATTACKS: DefenceCondition = (owner, attacker, move) =>
  owner.getAllies().includes(attacker) && move.category !== MoveCategory.STATUS;

// oxfmt-ignore
export const generation5 = (): Ability[] => [
  row(AbilityId.SHEER_FORCE)    .attr("MovePowerBoostAbAttr", (_user, _target, move) => move.chance >= 1, 1.3).attr("MoveEffectChanceMultiplierAbAttr", 0),
  row(AbilityId.PRANKSTER)      .attr("ChangeMovePriorityAbAttr", (_user, move) => move.category === MoveCategory.STATUS, 1),
  row(AbilityId.CONTRARY)       .attr("StatStageChangeMultiplierAbAttr", -1).ignorable(),
  row(AbilityId.INFILTRATOR)    .attr("InfiltratorAbAttr").partial(),
  row(AbilityId.ILLUSION)       .attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").unimplemented(),
  row(AbilityId.OVERCOAT)       .attr("BlockWeatherDamageAttr").attr("MoveImmunityAbAttr", aimedBySomebodyElse(withFlag(MoveFlags.POWDER_MOVE))).ignorable(),
  row(AbilityId.TOXIC_BOOST)    .attr("MovePowerBoostAbAttr", (user, _target, move) => move.category === MoveCategory.PHYSICAL && hasStatus(StatusEffect.POISON, StatusEffect.TOXIC)(user), 1.5),
  row(AbilityId.BLAZERAN_BOOST) .attr("MovePowerBoostAbAttr", (user, _target, move) => move.category === MoveCategory.SPECIAL && hasStatus(StatusEffect.BURN)(user), 1.5),
  row(AbilityId.SAP_SIPPER)     .attr("TypeImmunityStatStageChangeAbAttr", CritterType.GRASS, Stat.ATK, 1).ignorable(),
  row(AbilityId.RIGHTEOUS)      .attr("PostDefendStatStageChangeAbAttr", hitByType(CritterType.DARK), Stat.ATK, 1),
  row(AbilityId.JUMPY)          .attr("PostDefendStatStageChangeAbAttr", hitByType(CritterType.DARK, CritterType.BUG, CritterType.GHOST), Stat.SPD, 1).attr("PostIntimidateStatStageChangeAbAttr", [Stat.SPD], 1, false),
  row(AbilityId.LIGHT_PLATES)   .attr("PostDefendStatStageChangeAbAttr", physical, Stat.DEF, -1).attr("PostDefendStatStageChangeAbAttr", physical, Stat.SPD, 2),
  row(AbilityId.SPITEFUL_PRIDE) .attr("PostStatStageChangeStatStageChangeAbAttr", lowered, [Stat.ATK], 2),
  row(AbilityId.COLD_ENVY)      .attr("PostStatStageChangeStatStageChangeAbAttr", lowered, [Stat.SPATK], 2),
  row(AbilityId.FRAGILE_PRIDE)  .attr("StatMultiplierAbAttr", Stat.ATK, 0.5).attr("StatMultiplierAbAttr", Stat.SPATK, 0.5).condition(hpAtMost(0.5)),
  row(AbilityId.VICTORY_ROAR)   .attr("PostVictoryStatStageChangeAbAttr", Stat.ATK, 1),
  row(AbilityId.FRESH_SCALES)   .attr("ReceivedMoveDamageMultiplierAbAttr", hitAtFullHp, 0.5).ignorable(),
  row(AbilityId.SHARED_SHELL)   .attr("AlliedFieldDamageReductionAbAttr", 0.75).ignorable(),
  row(AbilityId.KIND_NURSE)     .conditionalAttr(oneTimeIn(2), "PostTurnResetStatusAbAttr", true),
  row(AbilityId.HEX_SKIN)       .attr("PostDefendMoveDisableAbAttr", 30).bypassFaint(),
  row(AbilityId.CREEPING_MOSS)  .attr("PostDefendAbilityGiveAbAttr", AbilityId.CREEPING_MOSS).bypassFaint(),
  row(AbilityId.LEAD_BONES)     .attr("WeightMultiplierAbAttr", 2).ignorable(),
  row(AbilityId.HOLLOW_BONES)   .attr("WeightMultiplierAbAttr", 0.5).ignorable(),
  row(AbilityId.STICKY_FINGERS) .attr("PostDefendStealHeldItemAbAttr", touched),
  row(AbilityId.TOXIC_PAWS)     .attr("PostAttackContactApplyStatusEffectAbAttr", 30, StatusEffect.POISON).edgeCase(),
  row(AbilityId.SHORT_BREAK)    .attr("PreSwitchOutHealAbAttr"),
  row(AbilityId.PROUD_CHEST)    .attr("ProtectStatAbAttr", Stat.DEF).ignorable(),
  row(AbilityId.DUNE_RUNNER)    .attr("BlockWeatherDamageAttr", WeatherType.SANDSTORM).conditionalAttr(inSandstorm, "StatMultiplierAbAttr", Stat.SPD, 2),
  row(AbilityId.SANDBLAST)      .attr("BlockWeatherDamageAttr", WeatherType.SANDSTORM).attr("MovePowerBoostAbAttr", (user, _target, move) => [CritterType.ROCK, CritterType.GROUND, CritterType.STEEL].includes(user.getMoveType(move)), 1.3).condition(inSandstorm),
  row(AbilityId.MARBLED_SKIN)   .attr("WonderSkinAbAttr").ignorable(),
  row(AbilityId.LAST_WORD)      .attr("MovePowerBoostAbAttr", actsLast, 1.3),
  row(AbilityId.AMBUSHER)       .attr("MovePowerBoostAbAttr", (_user, target) => target?.turnData.switchedInThisTurn === true, 2),
  row(AbilityId.SHAPE_THIEF)    .attr("PostSummonTransformAbAttr").attr("UncopiableAbilityAbAttr").attr("NoFusionAbilityAbAttr"),
  row(AbilityId.BOUNCE_BACK)    .attr("ReflectStatusMoveAbAttr").ignorable(),
  row(AbilityId.BERRY_PATCH)    .attr("PostTurnLootAbAttr", "EATEN_BERRIES", (critter) => (inSun(critter) ? 1 : 0.5)).edgeCase(),
  row(AbilityId.MOOD_SWINGS)    .attr("MoodyAbAttr"),
  row(AbilityId.UNEASY_STARE)   .attr("PostSummonMessageAbAttr", announces("postSummonUneasyStare")).attr("PreventBerryUseAbAttr"),
  row(AbilityId.ALLY_SENSE)     .attr("MoveImmunityAbAttr", ALLY_ATTACKS).ignorable(),
  row(AbilityId.GUIDING_STAR)   .attr("StatMultiplierAbAttr", Stat.ACC, 1.1).attr("AllyStatMultiplierAbAttr", Stat.ACC, 1.1, false),
  row(AbilityId.MEDITATION)     .attr("PostBattleInitFormChangeAbAttr", eitherForm("", "trance", () => false)).attr("PostSummonFormChangeAbAttr", eitherForm("", "trance", hpAtMost(0.5))).attr("PostTurnFormChangeAbAttr", eitherForm("", "trance", hpAtMost(0.5))).attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("NoFusionAbilityAbAttr").bypassFaint(),
  row(AbilityId.SCORCHED_PATH)  .attr("PostSummonMessageAbAttr", announces("postSummonTurboblaze")).attr("MoveAbilityBypassAbAttr"),
];
