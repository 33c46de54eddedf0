import type { BattlerIndex } from "../../core/enums/battle";
import { AbilityId } from "../../core/enums/ability-id";
import { CommonAnim } from "../../core/enums/battle-anim";
import { BattlerTagLapseType, BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat } from "../../core/enums/creature";
import { MoveId } from "../../core/enums/move-id";
import { TerrainType } from "../../core/enums/world";
import { SUN } from "../../core/rules/weather-families";
import { BattlerTag, type BattlerTagName, type BattlerTagOf, battlerTags } from "./battler-tag";
import { readNumber } from "./records";

const { MOVE, PRE_MOVE, AFTER_MOVE, MOVE_EFFECT, TURN_END, HIT, AFTER_HIT, CUSTOM } = BattlerTagLapseType;

/** As whoever adds the tag asks. */
const GIVEN = "given";

/** Remembers which creature caused it. */
const SOURCE = 1;
/** Goes over to the next creature in a baton pass. */
const BATON = 2;

interface Plan {
  className: BattlerTagName;
  lapseTypes: BattlerTagLapseType[];
  turnCount: number | typeof GIVEN;
  sourceMove: MoveId | typeof GIVEN | undefined;
  traits: number;
  /** What sets the kind apart from others of its class. */
  fields: object;
}

// oxlint-disable-next-line max-params -- a row of the table below
function plan<K extends BattlerTagName>(
  className: K,
  lapseTypes: BattlerTagLapseType[],
  turnCount: number | typeof GIVEN,
  sourceMove?: MoveId | typeof GIVEN,
  traits = 0,
  fields: Partial<BattlerTagOf<K>> = {},
): Plan {
  return { className, lapseTypes, turnCount, sourceMove, traits, fields };
}

function bindingTrap(className: BattlerTagName, sourceMove: MoveId, commonAnim: CommonAnim): Plan {
  return {
    className,
    lapseTypes: [TURN_END],
    turnCount: GIVEN,
    sourceMove,
    traits: SOURCE | BATON,
    fields: { commonAnim },
  };
}

/** How each kind is made: its class, when it lapses, its turns (0: what is left of this one), the move it belongs to. Other kinds only stand there. */
// prettier-ignore
const plans: Partial<Record<BattlerTagType, Plan>> = {
  RECHARGING:           plan("RechargingTag",          [PRE_MOVE, TURN_END],            2,     GIVEN),
  BEAK_BLAST_CHARGING:  plan("BeakBlastChargingTag",   [PRE_MOVE, TURN_END, AFTER_HIT], 0,     MoveId.BEAK_BLAST),
  SHELL_TRAP:           plan("ShellTrapTag",           [TURN_END, AFTER_HIT],           0),
  FLINCHED:             plan("FlinchedTag",            [PRE_MOVE, TURN_END],            0,     GIVEN),
  INTERRUPTED:          plan("InterruptedTag",         [PRE_MOVE],                      0,     GIVEN),
  CONFUSED:             plan("ConfusedTag",            [MOVE],                          GIVEN, GIVEN, BATON),
  INFATUATED:           plan("InfatuatedTag",          [MOVE],                          1,     GIVEN, SOURCE),
  SEEDED:               plan("SeedTag",                [TURN_END],                      1,     MoveId.LEECH_SEED, SOURCE | BATON),
  POWDER:               plan("PowderTag",              [PRE_MOVE, TURN_END],            0),
  NIGHTMARE:            plan("NightmareTag",           [TURN_END],                      1,     MoveId.NIGHTMARE),
  FRENZY:               plan("FrenzyTag",              [CUSTOM],                        GIVEN, GIVEN, SOURCE),
  CHARGING:             plan("ChargingTag",            [CUSTOM],                        1,     GIVEN, SOURCE),
  ENCORE:               plan("EncoreTag",              [CUSTOM, AFTER_MOVE],            3,     MoveId.ENCORE, SOURCE),
  HELPING_HAND:         plan("HelpingHandTag",         [TURN_END],                      0,     MoveId.HELPING_HAND, SOURCE),
  INGRAIN:              plan("IngrainTag",             [TURN_END],                      1,     MoveId.INGRAIN, SOURCE | BATON),
  AQUA_RING:            plan("AquaRingTag",            [TURN_END],                      1,     MoveId.AQUA_RING, BATON),
  DROWSY:               plan("DrowsyTag",              [TURN_END],                      2,     MoveId.YAWN),
  TRAPPED:              plan("TrappedTag",             [CUSTOM],                        GIVEN, GIVEN, SOURCE | BATON),
  NO_RETREAT:           plan("NoRetreatTag",           [CUSTOM],                        0,     MoveId.NO_RETREAT, SOURCE | BATON),
  OCTOLOCK:             plan("OctolockTag",            [TURN_END],                      1,     MoveId.OCTOLOCK, SOURCE | BATON),
  BIND:                 bindingTrap("BindTag",         MoveId.BIND,         CommonAnim.BIND),
  WRAP:                 bindingTrap("WrapTag",         MoveId.WRAP,         CommonAnim.WRAP),
  FIRE_SPIN:            bindingTrap("FireSpinTag",     MoveId.FIRE_SPIN,    CommonAnim.FIRE_SPIN),
  WHIRLPOOL:            bindingTrap("WhirlpoolTag",    MoveId.WHIRLPOOL,    CommonAnim.WHIRLPOOL),
  CLAMP:                bindingTrap("ClampTag",        MoveId.CLAMP,        CommonAnim.CLAMP),
  SAND_TOMB:            bindingTrap("SandTombTag",     MoveId.SAND_TOMB,    CommonAnim.SAND_TOMB),
  MAGMA_STORM:          bindingTrap("MagmaStormTag",   MoveId.MAGMA_STORM,  CommonAnim.MAGMA_STORM),
  SNAP_TRAP:            bindingTrap("SnapTrapTag",     MoveId.SNAP_TRAP,    CommonAnim.SNAP_TRAP),
  THUNDER_CAGE:         bindingTrap("ThunderCageTag",  MoveId.THUNDER_CAGE, CommonAnim.THUNDER_CAGE),
  INFESTATION:          bindingTrap("InfestationTag",  MoveId.INFESTATION,  CommonAnim.INFESTATION),
  PROTECTED:            plan("ProtectedTag",                       [TURN_END],          0,     GIVEN),
  SPIKY_SHIELD:         plan("ContactDamageProtectedTag",          [TURN_END],          0,     GIVEN, 0, { damageRatio: 8 }),
  KINGS_SHIELD:         plan("ContactStatStageChangeProtectedTag", [TURN_END],          0,     GIVEN, 0, { stat: Stat.ATK, levels: -1 }),
  OBSTRUCT:             plan("ContactStatStageChangeProtectedTag", [TURN_END],          0,     GIVEN, 0, { stat: Stat.DEF, levels: -2 }),
  SILK_TRAP:            plan("ContactStatStageChangeProtectedTag", [TURN_END],          0,     GIVEN, 0, { stat: Stat.SPD, levels: -1 }),
  DUNWANG:              plan("ContactDoubleOffenseProtectedTag",   [TURN_END],          0,     GIVEN),
  BANEFUL_BUNKER:       plan("ContactPoisonProtectedTag",          [TURN_END],          0,     GIVEN),
  BURNING_BULWARK:      plan("ContactBurnProtectedTag",            [TURN_END],          0,     GIVEN),
  ENDURING:             plan("EnduringTag",            [TURN_END],                      0,     GIVEN),
  ENDURE_TOKEN:         plan("EnduringTag",            [AFTER_HIT],                     0,     GIVEN),
  STURDY:               plan("SturdyTag",              [TURN_END],                      0,     GIVEN),
  PERISH_SONG:          plan("PerishSongTag",          [TURN_END],                      GIVEN, MoveId.PERISH_SONG, BATON),
  CENTER_OF_ATTENTION:  plan("CenterOfAttentionTag",   [TURN_END],                      GIVEN, GIVEN),
  TRUANT:               plan("TruantTag",              [MOVE],                          1,     undefined, 0, { ability: AbilityId.TRUANT }),
  SLOW_START:           plan("SlowStartTag",           [TURN_END],                      5,     undefined, 0, { ability: AbilityId.SLOW_START }),
  SJZQ:                 plan("Sjzq",                   [TURN_END],                      5,     undefined, 0, { ability: AbilityId.SJZQ }),
  UNBURDEN:             plan("UnburdenTag",            [CUSTOM],                        1,     undefined, 0, { ability: AbilityId.UNBURDEN }),
  PROTOSYNTHESIS:       plan("WeatherHighestStatBoostTag", [CUSTOM],                    1,     undefined, 0, {
    ability: AbilityId.PROTOSYNTHESIS,
    weatherTypes: SUN,
  }),
  QUARK_DRIVE:          plan("TerrainHighestStatBoostTag", [CUSTOM],                    1,     undefined, 0, {
    ability: AbilityId.QUARK_DRIVE,
    terrainTypes: [TerrainType.ELECTRIC],
  }),
  FLYING:               plan("SemiInvulnerableTag",    [MOVE_EFFECT],                   GIVEN, GIVEN),
  UNDERGROUND:          plan("SemiInvulnerableTag",    [MOVE_EFFECT],                   GIVEN, GIVEN),
  UNDERWATER:           plan("SemiInvulnerableTag",    [MOVE_EFFECT],                   GIVEN, GIVEN),
  HIDDEN:               plan("SemiInvulnerableTag",    [MOVE_EFFECT],                   GIVEN, GIVEN),
  FIRE_BOOST:           plan("TypeBoostTag",           [TURN_END],                      1,     GIVEN, 0, { boostedType: CritterType.FIRE, boostValue: 1.5, oneUse: false }),
  CHARGED:              plan("TypeBoostTag",           [TURN_END],                      1,     GIVEN, 0, { boostedType: CritterType.ELECTRIC, boostValue: 2, oneUse: true }),
  CRIT_BOOST:           plan("CritBoostTag",           [TURN_END],                      1,     GIVEN, BATON),
  DRAGON_CHEER:         plan("DragonCheerTag",         [TURN_END],                      1,     MoveId.DRAGON_CHEER, BATON, { tagType: BattlerTagType.CRIT_BOOST }),
  ALWAYS_CRIT:          plan("BattlerTag",             [TURN_END],                      2,     GIVEN),
  IGNORE_ACCURACY:      plan("BattlerTag",             [TURN_END],                      2,     GIVEN),
  ALWAYS_GET_HIT:       plan("BattlerTag",             [PRE_MOVE],                      1,     GIVEN),
  RECEIVE_DOUBLE_DAMAGE: plan("BattlerTag",            [PRE_MOVE],                      1,     GIVEN),
  BYPASS_SLEEP:         plan("BattlerTag",             [TURN_END],                      GIVEN, GIVEN),
  IGNORE_FLYING:        plan("GroundedTag",            [CUSTOM],                        1,     GIVEN),
  ROOSTED:              plan("RoostedTag",             [TURN_END],                      0,     MoveId.ROOST),
  BURNED_UP:            plan("RemovedTypeTag",         [CUSTOM],                        1,     GIVEN),
  DOUBLE_SHOCKED:       plan("RemovedTypeTag",         [CUSTOM],                        1,     GIVEN),
  SALT_CURED:           plan("SaltCuredTag",           [TURN_END],                      1,     MoveId.SALT_CURE, SOURCE),
  CURSED:               plan("CursedTag",              [TURN_END],                      1,     MoveId.CURSE, SOURCE | BATON),
  FLOATING:             plan("FloatingTag",            [TURN_END],                      GIVEN, GIVEN, BATON, { immuneType: CritterType.GROUND }),
  MINIMIZED:            plan("MinimizeTag",            [TURN_END],                      1,     MoveId.MINIMIZE),
  DESTINY_BOND:         plan("DestinyBondTag",         [PRE_MOVE],                      1,     GIVEN, SOURCE | BATON),
  ICE_FACE:             plan("IceFaceBlockDamageTag",  [CUSTOM],                        1),
  DISGUISE:             plan("FormBlockDamageTag",     [CUSTOM],                        1),
  COMMANDED:            plan("CommandedTag",           [CUSTOM],                        0,     MoveId.NONE, SOURCE),
  STOCKPILING:          plan("StockpilingTag",         [CUSTOM],                        1,     GIVEN),
  DISABLED:             plan("DisabledTag",            [PRE_MOVE, TURN_END],            4,     MoveId.DISABLE, SOURCE),
  IGNORE_GHOST:         plan("ExposedTag",             [CUSTOM],                        1,     GIVEN, 0, { defenderType: CritterType.GHOST, allowedTypes: [CritterType.NORMAL, CritterType.FIGHTING] }),
  IGNORE_DARK:          plan("ExposedTag",             [CUSTOM],                        1,     GIVEN, 0, { defenderType: CritterType.DARK, allowedTypes: [CritterType.PSYCHIC] }),
  GULP_MISSILE_SENDRAC: plan("GulpMissileTag",         [HIT],                           0,     GIVEN),
  GULP_MISSILE_TOVEL:   plan("GulpMissileTag",         [HIT],                           0,     GIVEN),
  TAR_SHOT:             plan("TarShotTag",             [CUSTOM],                        0),
  TAR_BFSJ:             plan("bfsj",                   [CUSTOM],                        0),
  ELECTRIFIED:          plan("ElectrifiedTag",         [TURN_END],                      0,     MoveId.ELECTRIFY),
  THROAT_CHOPPED:       plan("ThroatChoppedTag",       [TURN_END, PRE_MOVE],            2,     MoveId.THROAT_CHOP),
  GORILLA_TACTICS:      plan("GorillaTacticsTag",      [CUSTOM],                        0),
  CHOICE_LOCK:          plan("ChoiceLockTag",          [CUSTOM],                        0),
  SUBSTITUTE:           plan("SubstituteTag",          [PRE_MOVE, AFTER_MOVE, HIT],     0,     GIVEN, SOURCE | BATON),
  AUTOTOMIZED:          plan("AutotomizedTag",         [CUSTOM],                        1,     MoveId.AUTOTOMIZE),
  MYSTERY_ENCOUNTER_POST_SUMMON: plan("MysteryEncounterPostSummonTag", [CUSTOM],         1),
  HEAL_BLOCK:           plan("HealBlockTag",           [PRE_MOVE, TURN_END],            GIVEN, GIVEN),
  TORMENT:              plan("TormentTag",             [AFTER_MOVE],                    1,     MoveId.TORMENT, SOURCE),
  TAUNT:                plan("TauntTag",               [PRE_MOVE, AFTER_MOVE],          4,     MoveId.TAUNT),
  IMPRISON:             plan("ImprisonTag",            [PRE_MOVE, AFTER_MOVE],          1,     MoveId.IMPRISON, SOURCE),
  SYRUP_BOMB:           plan("SyrupBombTag",           [TURN_END],                      3,     MoveId.SYRUP_BOMB, SOURCE),
  TELEKINESIS:          plan("TelekinesisTag",         [PRE_MOVE, AFTER_MOVE],          3,     GIVEN, BATON),
  POWER_TRICK:          plan("PowerTrickTag",          [CUSTOM],                        0,     GIVEN, SOURCE | BATON),
  GRUDGE:               plan("GrudgeTag",              [CUSTOM, PRE_MOVE],              1,     MoveId.GRUDGE),
  PSYCHO_SHIFT:         plan("PsychoShiftTag",         [AFTER_MOVE],                    1,     MoveId.PSYCHO_SHIFT),
  MAGIC_COAT:           plan("MagicCoatTag",           [TURN_END],                      0,     MoveId.MAGIC_COAT),
};

/** A new tag of a kind. `extra` is the slot whose attacks a centre of attention draws. */
export function getBattlerTag(
  tagType: BattlerTagType,
  turnCount: number,
  sourceMove?: MoveId,
  sourceId?: number,
  extra: unknown = null,
): BattlerTag {
  const found = Object.hasOwn(plans, tagType) && plans[tagType];
  if (!found) {
    return new BattlerTag(tagType, CUSTOM, turnCount, { sourceMove, sourceId });
  }
  // Every class keeps the base's constructor.
  const tag = battlerTags.create(
    found.className as "BattlerTag",
    tagType,
    [...found.lapseTypes],
    found.turnCount === GIVEN ? turnCount : found.turnCount,
    {
      sourceMove: found.sourceMove === GIVEN ? sourceMove : found.sourceMove,
      sourceId: found.traits & SOURCE ? sourceId : undefined,
      isBatonPassable: !!(found.traits & BATON),
    },
  );
  Object.assign(tag, found.fields);
  if (battlerTags.is(tag, "CenterOfAttentionTag")) {
    tag.tauntBattlerIndex = extra as BattlerIndex | null;
  }
  return tag;
}

/** Rebuilds a tag from a save. */
export function loadBattlerTag(record: BattlerTag): BattlerTag {
  // A cheer goes by the kind of every boost of critical hits.
  const isCheer = record.tagType === BattlerTagType.CRIT_BOOST && record.sourceMove === MoveId.DRAGON_CHEER;
  const tag = getBattlerTag(
    isCheer ? BattlerTagType.DRAGON_CHEER : record.tagType,
    readNumber(record.turnCount, 0),
    record.sourceMove,
    record.sourceId,
  );
  tag.loadTag(record);
  return tag;
}
