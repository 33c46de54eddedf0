/*
 * Builds a fresh list of generation 6 abilities each time generation6 is called. A row makes an
 * Ability and chains calls on it: attributes are given by name with their arguments, followed by
 * markers such as ignorable or bypassFaint. The chain's last call has to hand back the Ability,
 * since that result is what lands in the list. Tests such as touching and plainNormal go in as
 * functions and are not run while the list is built; they answer later, for a particular move.
 * Factories such as withFlag, isOfType and announces run at once and return the function to keep.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveFlags } from "../../core/enums/move";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { Ability } from "../ability";
import { getTerrainCondition } from "../conditions";
import { isOfType, isPresenceTurned, isPresenceWhole } from "./creatures";
import { announces } from "./messages";
import { aimedBySomebodyElse, physical, plainNormal, touched, touching, withFlag } from "./moves";

/**
 * Puts the 6 in one place for the rows below. Contact has two tests that can't be swapped:
 * touching takes user, target, move for attacking rows, while touched takes owner, attacker, move
 * for defending ones, and both hand checkFlag the move's user first. EARLY_WIND asks the user for
 * the move's type, whereas plainNormal reads the move's own type and refuses moves with
 * VariableMoveTypeAttr. SPRINGY_HIDE wraps its flag test in aimedBySomebodyElse, so the owner's
 * own moves and moves aimed at a side don't match. The two presence factors undo each other: 4/3
 * times 3/4 is 1.
 */
const row = (id: AbilityId): Ability => new Ability(id, 6);

// oxfmt-ignore
export const generation6 = (): Ability[] => [
  row(AbilityId.PROTEAN)        .attr("CritterTypeChangeAbAttr"),
  row(AbilityId.REFRIGERATE)    .attr("MoveTypeChangeAbAttr", CritterType.ICE, 1.2, plainNormal),
  row(AbilityId.MAGICIAN)       .attr("PostAttackStealHeldItemAbAttr"),
  row(AbilityId.TOUGH_CLAWS)    .attr("MovePowerBoostAbAttr", touching, 1.3),
  row(AbilityId.SWEET_VEIL)     .attr("UserFieldStatusEffectImmunityAbAttr", StatusEffect.SLEEP).attr("UserFieldBattlerTagImmunityAbAttr", BattlerTagType.DROWSY).partial().ignorable(),
  row(AbilityId.SYMBIOSIS)      .unimplemented(),
  row(AbilityId.DESOLATE_LAND)  .attr("PostSummonWeatherChangeAbAttr", WeatherType.HARSH_SUN).attr("PostBiomeChangeWeatherChangeAbAttr", WeatherType.HARSH_SUN).attr("PreLeaveFieldClearWeatherAbAttr").bypassFaint(),
  row(AbilityId.PRIMORDIAL_SEA) .attr("PostSummonWeatherChangeAbAttr", WeatherType.HEAVY_RAIN).attr("PostBiomeChangeWeatherChangeAbAttr", WeatherType.HEAVY_RAIN).attr("PreLeaveFieldClearWeatherAbAttr").bypassFaint(),
  row(AbilityId.DELTA_STREAM)   .attr("PostSummonWeatherChangeAbAttr", WeatherType.STRONG_WINDS).attr("PostBiomeChangeWeatherChangeAbAttr", WeatherType.STRONG_WINDS).attr("PreLeaveFieldClearWeatherAbAttr").bypassFaint(),
  row(AbilityId.STORMED_PATH)   .attr("PostSummonMessageAbAttr", announces("postSummonLucaravolt")).attr("MoveAbilityBypassAbAttr"),
  row(AbilityId.CALMING_SCENT)  .attr("UserFieldBattlerTagImmunityAbAttr", [BattlerTagType.INFATUATED, BattlerTagType.TAUNT, BattlerTagType.DISABLED, BattlerTagType.TORMENT, BattlerTagType.ENCORE, BattlerTagType.HEAL_BLOCK]).ignorable(),
  row(AbilityId.GARDEN_GUARD)   .attr("ConditionalUserFieldStatusEffectImmunityAbAttr", isOfType(CritterType.GRASS)).attr("ConditionalUserFieldBattlerTagImmunityAbAttr", isOfType(CritterType.GRASS), BattlerTagType.DROWSY).attr("ConditionalUserFieldProtectStatAbAttr", isOfType(CritterType.GRASS)).ignorable(),
  row(AbilityId.STUFFED_CHEEKS) .attr("HealFromBerryUseAbAttr", 1 / 3),
  row(AbilityId.DENSE_PELT)     .attr("ReceivedMoveDamageMultiplierAbAttr", physical, 0.5).ignorable(),
  row(AbilityId.SPRINGY_HIDE)   .attr("MoveImmunityAbAttr", aimedBySomebodyElse(withFlag(MoveFlags.BALLBOMB_MOVE))).ignorable(),
  row(AbilityId.CRUSHING_JAWS)  .attr("MovePowerBoostAbAttr", withFlag(MoveFlags.BITING_MOVE), 1.5),
  row(AbilityId.FOCUSED_PULSE)  .attr("MovePowerBoostAbAttr", withFlag(MoveFlags.PULSE_MOVE), 1.5),
  row(AbilityId.EARLY_WIND)     .attr("ChangeMovePriorityAbAttr", (user, move) => user.isFullHp() && user.getMoveType(move) === CritterType.FLYING, 1),
  row(AbilityId.TURF_GUARD)     .attr("StatMultiplierAbAttr", Stat.DEF, 1.5).condition(getTerrainCondition(TerrainType.GRASSY)).ignorable(),
  row(AbilityId.FAIRY_DUSTING)  .attr("MoveTypeChangeAbAttr", CritterType.FAIRY, 1.2, plainNormal),
  row(AbilityId.FEATHERTOUCH)   .attr("MoveTypeChangeAbAttr", CritterType.FLYING, 1.2, plainNormal),
  row(AbilityId.SLIMY_COAT)     .attr("PostDefendStatStageChangeAbAttr", touched, Stat.SPD, -1, { selfTarget: false }).bypassFaint(),
  row(AbilityId.TWIN_SPIRIT)    .attr("AddSecondStrikeAbAttr", 0.25),
  row(AbilityId.NIGHT_PRESENCE) .attr("PostSummonMessageAbAttr", announces("postSummonDarkAura")).conditionalAttr(isPresenceWhole, "FieldMoveTypePowerBoostAbAttr", CritterType.DARK, 4 / 3).conditionalAttr(isPresenceTurned, "FieldMoveTypePowerBoostAbAttr", CritterType.DARK, 3 / 4),
  row(AbilityId.DAWN_PRESENCE)  .attr("PostSummonMessageAbAttr", announces("postSummonFairyAura")).conditionalAttr(isPresenceWhole, "FieldMoveTypePowerBoostAbAttr", CritterType.FAIRY, 4 / 3).conditionalAttr(isPresenceTurned, "FieldMoveTypePowerBoostAbAttr", CritterType.FAIRY, 3 / 4),
  row(AbilityId.STILL_PRESENCE) .attr("PostSummonMessageAbAttr", announces("postSummonStillPresence")).ignorable(),
  row(AbilityId.SWORD_OR_SHELL) .attr("UncopiableAbilityAbAttr").attr("UnswappableAbilityAbAttr").attr("UnsuppressableAbilityAbAttr").attr("NoFusionAbilityAbAttr"),
];
