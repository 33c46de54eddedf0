import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { BINDING_TAGS } from "../attrs/changes/battler-tags";

/** The charging tags that keep a creature in the air. */
export const ALOFT_TAGS = [BattlerTagType.FLYING, BattlerTagType.FLOATING, BattlerTagType.TELEKINESIS];

/** What a creature shakes off by spinning. */
export const SPUN_OFF_TAGS = [...BINDING_TAGS, BattlerTagType.SEEDED];

export const SIDE_GUARDS = [
  ArenaTagType.QUICK_GUARD,
  ArenaTagType.WIDE_GUARD,
  ArenaTagType.MAT_BLOCK,
  ArenaTagType.CRAFTY_SHIELD,
];

/** Wards that a strong wind carries off. */
export const AIRY_WARDS = [ArenaTagType.MIST, ArenaTagType.SAFEGUARD];

/** Effects that change sides when the court does. */
export const COURT_TAGS = [
  ArenaTagType.AURORA_VEIL,
  ArenaTagType.LIGHT_SCREEN,
  ArenaTagType.MIST,
  ArenaTagType.REFLECT,
  ArenaTagType.SPIKES,
  ArenaTagType.STEALTH_ROCK,
  ArenaTagType.STICKY_WEB,
  ArenaTagType.TAILWIND,
  ArenaTagType.TOXIC_SPIKES,
];
