import { AbilityId } from "./enums/ability-id";
import type { EggTier } from "./enums/egg";
import type { MysteryEncounterTier, MysteryEncounterType } from "./enums/encounter";
import { StatusEffect, type Gender, type VariantTier } from "./enums/creature";
import { SnareballType } from "./enums/item";
import { MoveId } from "./enums/move-id";
import type { Unlockables } from "./enums/save";
import type { SpeciesId } from "./enums/species-id";
import { BiomeId, WeatherType, type TimeOfDay } from "./enums/world";
import type { Variant } from "./rules/variants";

/** The "single" sides of all four spare trainer battles. */
export type BattleTypeOverride = "double" | "single" | "even-doubles" | "odd-doubles";

/** An item to hand out: its key in the item registry, and for kinds that need it which of them. */
export interface ModifierOverride {
  name: string;
  type?: unknown;
  /** 1 when not given. */
  count?: number;
}

/**
 * Values that take the place of what the game would work out. Nothing, 0 and the empty list leave it alone. Four
 * defaults do not: they are how the shipped game plays.
 */
export class DefaultOverrides {
  // The run
  SEED_OVERRIDE = "";
  WEATHER_OVERRIDE: WeatherType = WeatherType.NONE;
  BATTLE_TYPE_OVERRIDE: BattleTypeOverride | null = null;
  /** For the mode in which all battles are double; the one above goes first. */
  AABATTLE_TYPE_OVERRIDE: BattleTypeOverride | null = "double";
  STARTING_WAVE_OVERRIDE = 0;
  STARTING_BIOME_OVERRIDE: BiomeId = BiomeId.TOWN;
  ARENA_TINT_OVERRIDE: TimeOfDay | null = null;
  /** Replaces each member's share of the experience. */
  XP_MULTIPLIER_OVERRIDE: number | null = null;
  /** Below 0 there is no cap. */
  LEVEL_CAP_OVERRIDE = 0;
  NEVER_CRIT_OVERRIDE = false;
  STARTING_MONEY_OVERRIDE = 0;
  /** Rerolls and purchases cost nothing. */
  WAIVE_ROLL_FEE_OVERRIDE = false;
  FREE_CANDY_UPGRADE_OVERRIDE = false;

  // PT mode
  PT_BALANCE_OVERRIDE = 0;
  PT_SESSION_POINTS_OVERRIDE = 0;
  PT_JUEXING_STONE_COUNT_OVERRIDE = 0;
  /** Waves from one talent shop to the next. */
  PT_TALENT_SHOP_INTERVAL_OVERRIDE = 0;
  PT_MODE_ALLOW_IMPORT_OVERRIDE = false;
  PT_TALENT_SHOP_FORCE_TALENTS_OVERRIDE: string[] = [];

  // Belongings and progress
  SNAREBALL_OVERRIDE = {
    active: false,
    snareballs: {
      [SnareballType.SNAREBALL]: 5,
      [SnareballType.GREAT_BALL]: 0,
      [SnareballType.ULTRA_BALL]: 0,
      [SnareballType.OUTLAW_BALL]: 0,
      [SnareballType.MASTER_BALL]: 0,
    },
  };
  ITEM_UNLOCK_OVERRIDE: Unlockables[] = [];
  BYPASS_TUTORIAL_SKIP_OVERRIDE = false;
  ACHIEVEMENTS_REUNLOCK_OVERRIDE = false;
  /** Whether paralysis always stops a move and ice never thaws, or the other way round. */
  STATUS_ACTIVATION_OVERRIDE: boolean | null = null;

  // The player's creatures
  /** By species. */
  STARTER_FORM_OVERRIDES: Partial<Record<SpeciesId, number>> = {};
  STARTING_LEVEL_OVERRIDE = 0;
  STARTER_SPECIES_OVERRIDE: SpeciesId | 0 = 0;
  STARTER_FUSION_OVERRIDE = false;
  STARTER_FUSION_SPECIES_OVERRIDE: SpeciesId | 0 = 0;
  ABILITY_OVERRIDE: AbilityId = AbilityId.NONE;
  PASSIVE_ABILITY_OVERRIDE: AbilityId = AbilityId.NONE;
  HAS_PASSIVE_ABILITY_OVERRIDE: boolean | null = null;
  STATUS_OVERRIDE: StatusEffect = StatusEffect.NONE;
  GENDER_OVERRIDE: Gender | null = null;
  MOVESET_OVERRIDE: MoveId | MoveId[] = [];
  SHINY_OVERRIDE: boolean | null = null;
  VARIANT_OVERRIDE: Variant | null = null;

  // Enemies
  OPP_SPECIES_OVERRIDE: SpeciesId | 0 = 0;
  GUARDIAN_SPECIES_OVERRIDE: SpeciesId | 0 = 0;
  /** How often each limited species can still be used in the PT mode. */
  PT_MODE_CRITTER_COUNT_OVERRIDE = 0;
  OPP_FUSION_OVERRIDE = false;
  OPP_FUSION_SPECIES_OVERRIDE: SpeciesId | 0 = 0;
  OPP_LEVEL_OVERRIDE = 0;
  OPP_ABILITY_OVERRIDE: AbilityId = AbilityId.NONE;
  OPP_PASSIVE_ABILITY_OVERRIDE: AbilityId = AbilityId.NONE;
  OPP_HAS_PASSIVE_ABILITY_OVERRIDE: boolean | null = null;
  OPP_STATUS_OVERRIDE: StatusEffect = StatusEffect.NONE;
  OPP_GENDER_OVERRIDE: Gender | null = null;
  OPP_MOVESET_OVERRIDE: MoveId | MoveId[] = [];
  OPP_SHINY_OVERRIDE: boolean | null = null;
  OPP_VARIANT_OVERRIDE: Variant | null = null;
  /** One for each stat, or one for all; above 31 leaves the stat alone. */
  OPP_IVS_OVERRIDE: number | number[] = [];
  OPP_FORM_OVERRIDES: Partial<Record<SpeciesId, number>> = {};
  /** 1 makes every boss an ordinary enemy. */
  OPP_HEALTH_SEGMENTS_OVERRIDE = 0;

  // Eggs
  EGG_IMMEDIATE_HATCH_OVERRIDE = false;
  EGG_TIER_OVERRIDE: EggTier | null = null;
  EGG_SHINY_OVERRIDE = false;
  EGG_VARIANT_OVERRIDE: VariantTier | null = null;
  EGG_FREE_GACHA_PULLS_OVERRIDE = false;
  EGG_GACHA_PULL_COUNT_OVERRIDE = 0;
  UNLIMITED_EGG_COUNT_OVERRIDE = false;

  // Mystery encounters
  /** In 256, on every wave that allows one. Without it the chance grows with the waves. */
  MYSTERY_ENCOUNTER_RATE_OVERRIDE: number | null = 20;
  MYSTERY_ENCOUNTER_TIER_OVERRIDE: MysteryEncounterTier | null = null;
  MYSTERY_ENCOUNTER_OVERRIDE: MysteryEncounterType | null = null;

  // Items
  STARTING_MODIFIER_OVERRIDE: ModifierOverride[] = [];
  OPP_MODIFIER_OVERRIDE: ModifierOverride[] = [];
  STARTING_HELD_ITEMS_OVERRIDE: ModifierOverride[] = [];
  OPP_HELD_ITEMS_OVERRIDE: ModifierOverride[] = [];
  /** The first rewards after each battle. */
  ITEM_REWARD_OVERRIDE: ModifierOverride[] = [];

  /** In this mode every creature of either side knows nothing else. */
  HUIZHI_MOVESET_OVERRIDE: MoveId[] = [MoveId.METRONOME, MoveId.METRONOME, MoveId.METRONOME, MoveId.METRONOME];
  HUIZHI_OPP_MOVESET_OVERRIDE: MoveId[] = [MoveId.METRONOME, MoveId.METRONOME, MoveId.METRONOME, MoveId.METRONOME];
}

/** Set values here while you try something out, and never commit them. */
class LocalOverrides extends DefaultOverrides {}

export const Overrides: Readonly<DefaultOverrides> = new LocalOverrides();
