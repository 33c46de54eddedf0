/*
 * Creates the lasting effects that lie on one or both sides of the field. A table holds one plan
 * per kind, and `getArenaTag` merges that plan with what the caller asks for, where fixed entries
 * of the plan win over the caller's values. It then builds the tag through the `arenaTags`
 * registry and adds the fields that set the kind apart. `loadArenaTag` takes the same path for
 * saved tags and lets the tag read the rest of its record afterwards, so a new kind needs its plan
 * here for both uses.
 */
import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import type { BattlerIndex } from "../../core/enums/battle";
import { CritterType } from "../../core/enums/creature";
import { MoveCategory } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { type ArenaTag, type ArenaTagClasses, type ArenaTagName, arenaTags } from "./arena-tag";
import { readNumber, readSide } from "./records";
import type { Member } from "../../core/registry";

/** As whoever adds the tag asks. */
const GIVEN = "given";

/** Lies on both sides, whatever side was asked for. */
const FIELD_WIDE = 1;
/** Forgets which creature laid it. */
const NO_SOURCE = 2;

interface Plan {
  className: ArenaTagName;
  /**
   * A number overrides the caller: asking for 5 turns of QINGYUEHUO gives 4, while asking for 5 of
   * TRICK_ROOM, which is GIVEN, gives 5.
   */
  turnCount: number | typeof GIVEN;
  /**
   * GIVEN takes the caller's move. Undefined means the tag gets no move even if the caller names
   * one, as with CHENGFENG.
   */
  sourceMove: MoveId | typeof GIVEN | undefined;
  /**
   * Bit flags joined with `|`: FIELD_WIDE and NO_SOURCE together make 3, and each is tested on its
   * own with `&`. A further flag needs the next free bit, 4.
   */
  traits: number;
  /** What sets the kind apart from others of its class. */
  fields: object;
}

/**
 * The type parameter ties `fields` to the named class, so a field that the class lacks is a type
 * error in the table. Once stored, a plan knows its fields only as a plain object.
 */
function plan<K extends ArenaTagName>(
  className: K,
  turnCount: number | typeof GIVEN,
  sourceMove?: MoveId | typeof GIVEN,
  traits = 0,
  fields: Partial<Member<ArenaTagClasses, K>> = {},
): Plan {
  return { className, turnCount, sourceMove, traits, fields };
}

/** How each kind is made: its class, its turns (0 for good), the move it belongs to. */
// prettier-ignore
const plans: Partial<Record<ArenaTagType, Plan>> = {
  MIST:               plan("MistTag",              GIVEN, MoveId.MIST),
  QUICK_GUARD:        plan("QuickGuardTag",        1,     MoveId.QUICK_GUARD),
  WIDE_GUARD:         plan("WideGuardTag",         1,     MoveId.WIDE_GUARD),
  MAT_BLOCK:          plan("MatBlockTag",          1,     MoveId.MAT_BLOCK),
  CRAFTY_SHIELD:      plan("CraftyShieldTag",      1,     MoveId.CRAFTY_SHIELD, 0, { ignoresBypass: true }),
  NO_CRIT:            plan("NoCritTag",            GIVEN, GIVEN),
  MUD_SPORT:          plan("MudSportTag",          GIVEN, MoveId.MUD_SPORT, FIELD_WIDE, { weakenedType: CritterType.ELECTRIC }),
  WATER_SPORT:        plan("WaterSportTag",        GIVEN, MoveId.WATER_SPORT, FIELD_WIDE, { weakenedType: CritterType.FIRE }),
  ION_DELUGE:         plan("IonDelugeTag",         1,     GIVEN, FIELD_WIDE | NO_SOURCE),
  SPIKES:             plan("SpikesTag",            0,     MoveId.SPIKES, 0, { maxLayers: 3 }),
  TOXIC_SPIKES:       plan("ToxicSpikesTag",       0,     MoveId.TOXIC_SPIKES, 0, { maxLayers: 2 }),
  STEALTH_ROCK:       plan("StealthRockTag",       0,     MoveId.STEALTH_ROCK),
  STICKY_WEB:         plan("StickyWebTag",         0,     MoveId.STICKY_WEB),
  IMPRISON:           plan("ImprisonTag",          0,     MoveId.IMPRISON),
  FUTURE_SIGHT:       plan("DelayedAttackTag",     3,     GIVEN),
  DOOM_DESIRE:        plan("DelayedAttackTag",     3,     GIVEN),
  RAV:                plan("ravapp1",              1,     GIVEN),
  WISH:               plan("WishTag",              GIVEN, MoveId.WISH),
  TRICK_ROOM:         plan("TrickRoomTag",         GIVEN, MoveId.TRICK_ROOM, FIELD_WIDE),
  KONGJIAN:           plan("KONGJIANRoomTag",      GIVEN, MoveId.KONGJIAN, FIELD_WIDE),
  GRAVITY:            plan("GravityTag",           GIVEN, MoveId.GRAVITY, FIELD_WIDE | NO_SOURCE),
  REFLECT:            plan("ReflectTag",           GIVEN, MoveId.REFLECT, 0, { weakenedCategories: [MoveCategory.PHYSICAL] }),
  LIGHT_SCREEN:       plan("LightScreenTag",       GIVEN, MoveId.LIGHT_SCREEN, 0, { weakenedCategories: [MoveCategory.SPECIAL] }),
  AURORA_VEIL:        plan("AuroraVeilTag",        GIVEN, MoveId.AURORA_VEIL, 0, { weakenedCategories: [MoveCategory.SPECIAL, MoveCategory.PHYSICAL] }),
  TAILWIND:           plan("TailwindTag",          GIVEN, MoveId.TAILWIND),
  CHENGFENG:          plan("ChengfengTag",         GIVEN),
  HAPPY_HOUR:         plan("HappyHourTag",         GIVEN, MoveId.HAPPY_HOUR),
  SAFEGUARD:          plan("SafeguardTag",         GIVEN, MoveId.SAFEGUARD),
  FIRE_GRASS_PLEDGE:  plan("FireGrassPledgeTag",   4,     MoveId.FIRE_PLEDGE),
  WATER_FIRE_PLEDGE:  plan("WaterFirePledgeTag",   4,     MoveId.WATER_PLEDGE),
  GRASS_WATER_PLEDGE: plan("GrassWaterPledgeTag",  4,     MoveId.GRASS_PLEDGE),
  FAIRY_LOCK:         plan("FairyLockTag",         GIVEN, MoveId.FAIRY_LOCK, FIELD_WIDE),
  NEUTRALIZING_GAS:   plan("SuppressAbilitiesTag", 0,     undefined, FIELD_WIDE),
  QINGYUEHUO:         plan("qingyuehuo",           4,     MoveId.COLOSS_WILDFIRE),
  COLOSS_VINE_LASH:   plan("qingyuecao",           4,     MoveId.COLOSS_VINE_LASH),
  QINGYUEYAN:         plan("qingyueyan",           4,     MoveId.COLOSS_VOLCALITH),
  QINGYUESHUI:        plan("qingyueshui",          4,     MoveId.COLOSS_CANNONADE),
  QINGYUE_GANG:       plan("qingyuegang",          0,     MoveId.COLOSS_STEELSURGE),
};

/**
 * What the caller knows about the new tag. It is a request: the plan of the kind may replace or
 * drop the move, the source and the side.
 */
export interface ArenaTagOrigin {
  sourceMove?: MoveId;
  sourceId?: number;
  /** The slot that a delayed attack aims at. */
  targetIndex?: BattlerIndex;
  /**
   * BOTH if left out, and also for a FIELD_WIDE kind whatever is passed.
   */
  side?: ArenaTagSide;
}

/** A new tag of a kind, or none for a kind that does not exist. */
export function getArenaTag(
  tagType: ArenaTagType,
  turnCount: number,
  { sourceMove, sourceId, targetIndex, side = ArenaTagSide.BOTH }: ArenaTagOrigin = {},
): ArenaTag | null {
  // The own-key test matters because the kind may come from a save: a name such as "constructor"
  // would otherwise find a member inherited from Object and pass for a plan.
  const found = Object.hasOwn(plans, tagType) && plans[tagType];
  if (!found) {
    return null;
  }
  // Every class keeps the base's constructor.
  const tag = arenaTags.create(
    found.className as "NoneTag",
    tagType,
    found.turnCount === GIVEN ? turnCount : found.turnCount,
    found.sourceMove === GIVEN ? sourceMove : found.sourceMove,
    found.traits & NO_SOURCE ? undefined : sourceId,
    found.traits & FIELD_WIDE ? ArenaTagSide.BOTH : side,
  );
  // The shared constructor has no place for the slot, so it is set afterwards. This covers
  // FUTURE_SIGHT and DOOM_DESIRE, which share the class; for other kinds a given `targetIndex` is
  // ignored.
  if (arenaTags.is(tag, "DelayedAttackTag")) {
    tag.targetIndex = targetIndex;
  }
  // Runs after the constructor, so these fields replace values it set under the same names. The
  // copy is shallow: an array such as `weakenedCategories` is shared by the tags made from one
  // plan and must not be changed in place.
  return Object.assign(tag, found.fields);
}

/** Rebuilds a tag from a save. One of an unknown kind lies there without effect. */
export function loadArenaTag(record: ArenaTag & { targetIndex?: BattlerIndex }): ArenaTag {
  const { tagType, sourceMove, targetIndex } = record;
  const side = readSide(record.side, ArenaTagSide.BOTH);
  const turnCount = readNumber(record.turnCount, 0);
  const sourceId = readNumber(record.sourceId, undefined);
  // `getArenaTag` answers null for an unknown kind, and the NoneTag takes its place, so the caller
  // gets a tag in either case.
  const tag =
    getArenaTag(tagType, turnCount, { sourceMove, sourceId, targetIndex, side }) ??
    arenaTags.create("NoneTag", ArenaTagType.NONE, 0);
  // Has to come after creation, because fixed plan values have overruled the record by then: a
  // QINGYUEHUO saved with 2 turns left has just been built with 4. Whatever else the record holds
  // can reach the tag only through this call.
  tag.loadTag(record);
  return tag;
}
