/*
 * Maps item ids to factories, and leads from an id to its factory and from a factory to a kind
 * that knows its id. Entries run in two stages: calling a factory makes the kind, and the maker
 * function stored in many kinds runs later, when newModifier is called on them. The helpers for
 * plain items name the item's class by a string, which modifierClasses resolves, so the classes
 * themselves are not imported here. Once the table exists, a loop enters each factory in
 * idsOfFactories, and getModifierType depends on that map. A factory called directly may therefore
 * return a kind whose id is still empty.
 */
import { Stat } from "../core/enums/creature";
import { ModifierTier, SnareballType, VoucherType } from "../core/enums/item";
import { SpeciesId } from "../core/enums/species-id";
import type { CritterHeldItemModifier } from "./held-item";
import { CritterHeldItemModifierType } from "./kinds/bases";
import * as forms from "./kinds/forms";
import * as generators from "./kinds/generators";
import * as held from "./kinds/held";
import * as medicine from "./kinds/medicine";
import * as runWide from "./kinds/run-wide";
import * as training from "./kinds/training";
import { modifierClasses, type ModifierClasses, type PersistentModifier } from "./modifier";
import { idsOfFactories, type MakeModifier, ModifierType, type ModifierTypeFactory } from "./modifier-type";

/**
 * A tuple rather than an array of strings, because the calls below spread it into the first two
 * parameters of a constructor, and TypeScript accepts such a spread only when the length is known.
 */
type Look = [localeKey: string, iconImage: string];
/**
 * ModifierType appends ".name" and ".description" to the first part. The default icon also applies
 * when undefined is passed, which lets runItem and heldItem hand on an icon they were not given.
 * So look("MAP") gives "modifierType:ModifierType.MAP" and "map", while look("JIHUO",
 * "ability_charm") keeps the icon it was told.
 */
const look = (key: string, iconImage = key.toLowerCase()): Look => [`modifierType:ModifierType.${key}`, iconImage];

/** The names of the classes that can be made from these arguments alone. */
type MadeFrom<Args extends unknown[], Item> = {
  /**
   * A class keeps its name here if it can be constructed with Args and yields an Item; otherwise
   * its entry becomes never, which the lookup by keyof then drops from the union. Optional further
   * parameters do no harm, but a further required one rules a class out, and so does being
   * abstract.
   */
  [K in keyof ModifierClasses]: ModifierClasses[K] extends new (...args: Args) => Item ? K : never;
}[keyof ModifierClasses];
/**
 * runItem casts the name to one fixed class to satisfy create, so this type is what stops an
 * unsuitable class at compile time. A class that also requires a creature's id does not qualify.
 */
type RunWideName = MadeFrom<[ModifierType], PersistentModifier>;
/**
 * The same guard for heldItem: the class must be content with the type and the holder's id.
 * LapsingCritterHeldItemModifier, for one, fails it, as it is abstract and also requires
 * battlesLeft.
 */
type HeldName = MadeFrom<[ModifierType, number], CritterHeldItemModifier>;

/** An item for the whole run. */
const runItem = (key: string, name: RunWideName, icon?: string, soundName?: string): ModifierType =>
  new ModifierType(
    ...look(key, icon),
    (type) => modifierClasses.create(name as "MapModifier", type),
    undefined,
    soundName,
  );

/** An item that one creature holds. */
const heldItem = (key: string, name: HeldName, icon?: string): CritterHeldItemModifierType =>
  new CritterHeldItemModifierType(
    ...look(key, icon),
    holding((type, id) => modifierClasses.create(name as "LifeOrbModifier", type, id)),
  );

/**
 * Adapts a function that wants a creature's id to the form that newModifier calls, which passes
 * the creature itself. The player's further choice is dropped. A creature is required: newModifier
 * lets a missing one through, and reading its id here would then throw.
 */
const holding =
  (make: (type: ModifierType, critterId: number) => CritterHeldItemModifier): MakeModifier =>
  (type, critter) =>
    make(type, critter.id);

/** Every kind of item by its id. Saves hold the ids; each call makes a kind of its own. */
export const modifierTypes = {
  SNAREBALL: () => new runWide.AddSnareballModifierType("snb", SnareballType.SNAREBALL, 5),
  GREAT_BALL: () => new runWide.AddSnareballModifierType("gb", SnareballType.GREAT_BALL, 5),
  ULTRA_BALL: () => new runWide.AddSnareballModifierType("ub", SnareballType.ULTRA_BALL, 5),
  OUTLAW_BALL: () => new runWide.AddSnareballModifierType("ozb", SnareballType.OUTLAW_BALL, 5),
  MASTER_BALL: () => new runWide.AddSnareballModifierType("mb", SnareballType.MASTER_BALL, 1),

  RARE_CANDY: () => new training.CritterLevelIncrementModifierType(...look("RARE_CANDY")),
  RARER_CANDY: () => new runWide.AllCritterLevelIncrementModifierType(...look("RARER_CANDY")),
  EVOLUTION_ITEM: () => new generators.EvolutionItemModifierTypeGenerator(false),
  RARE_EVOLUTION_ITEM: () => new generators.EvolutionItemModifierTypeGenerator(true),
  FORM_CHANGE_ITEM: () => new generators.FormChangeItemModifierTypeGenerator(false),
  RARE_FORM_CHANGE_ITEM: () => new generators.FormChangeItemModifierTypeGenerator(true),
  SMART_FORM_CHANGE_ITEM: () => new forms.SmartFormChangeItemModifierType(),
  // Written out because the class is given a species and a number besides the type and the
  // holder's id, and heldItem has no way to pass them.
  EVOLUTION_TRACKER_COFFREY: () =>
    new CritterHeldItemModifierType(
      ...look("EVOLUTION_TRACKER_COFFREY", "relic_gold"),
      holding((type, id) => modifierClasses.create("EvoTrackerModifier", type, id, SpeciesId.COFFREY, 10)),
    ),
  // With neither icon nor sound given, the defaults fill in: the frame is "mega_bracelet" and the
  // sound "se/restore".
  MEGA_BRACELET: () => runItem("MEGA_BRACELET", "MegaEvolutionAccessModifier"),
  TOWERIZE_BAND: () => runItem("TOWERIZE_BAND", "ColossizeAccessModifier"),
  LUCARA_ORB: () => runItem("LUCARA_ORB", "LucaralizeAccessModifier"),
  MAP: () => runItem("MAP", "MapModifier"),

  POTION: () => new medicine.CritterHpRestoreModifierType(...look("POTION"), { restorePoints: 20, restorePercent: 10 }),
  SUPER_POTION: () =>
    new medicine.CritterHpRestoreModifierType(...look("SUPER_POTION"), { restorePoints: 50, restorePercent: 25 }),
  HYPER_POTION: () =>
    new medicine.CritterHpRestoreModifierType(...look("HYPER_POTION"), { restorePoints: 200, restorePercent: 50 }),
  MAX_POTION: () => new medicine.CritterHpRestoreModifierType(...look("MAX_POTION"), { restorePercent: 100 }),
  FULL_RESTORE: () =>
    new medicine.CritterHpRestoreModifierType(...look("FULL_RESTORE"), { restorePercent: 100, healStatus: true }),
  REVIVE: () => new medicine.CritterReviveModifierType(...look("REVIVE"), 50),
  MAX_REVIVE: () => new medicine.CritterReviveModifierType(...look("MAX_REVIVE"), 100),
  FULL_HEAL: () => new medicine.CritterStatusHealModifierType(...look("FULL_HEAL")),
  BEIDONG: () => new training.PassiveCapsuleModifierType(...look("BEIDONG")),
  SACRED_ASH: () => new runWide.AllCritterFullReviveModifierType(...look("SACRED_ASH")),
  // When this kind's maker runs for a creature with id 7, holding turns the creature into that 7,
  // and create receives "CritterInstantReviveModifier", the kind and 7.
  REVIVER_SEED: () => heldItem("REVIVER_SEED", "CritterInstantReviveModifier"),
  WHITE_HERB: () => heldItem("WHITE_HERB", "ResetNegativeStatStageModifier"),
  ETHER: () => new medicine.CritterPpRestoreModifierType(...look("ETHER"), 10),
  MAX_ETHER: () => new medicine.CritterPpRestoreModifierType(...look("MAX_ETHER"), -1),
  ELIXIR: () => new medicine.CritterAllMovePpRestoreModifierType(...look("ELIXIR"), 10),
  MAX_ELIXIR: () => new medicine.CritterAllMovePpRestoreModifierType(...look("MAX_ELIXIR"), -1),
  PP_UP: () => new medicine.CritterPpUpModifierType(...look("PP_UP"), 1),
  PP_MAX: () => new medicine.CritterPpUpModifierType(...look("PP_MAX"), 3),
  LURE: () => new runWide.DoubleBattleChanceBoosterModifierType(...look("LURE"), 10),
  SUPER_LURE: () => new runWide.DoubleBattleChanceBoosterModifierType(...look("SUPER_LURE"), 15),
  MAX_LURE: () => new runWide.DoubleBattleChanceBoosterModifierType(...look("MAX_LURE"), 30),

  SPECIES_STAT_BOOSTER: () => new generators.SpeciesStatBoosterModifierTypeGenerator(),
  // The locale key is spelled out since look would put it under "modifierType:ModifierType.",
  // whereas this text lies under "modifierType:SpeciesBoosterItem.".
  STACKABLE_THICK_CLUB: () =>
    new CritterHeldItemModifierType(
      "modifierType:SpeciesBoosterItem.THICK_CLUB",
      "thick_club",
      holding((type, id) => modifierClasses.create("StackableThickClubModifier", type, id)),
    ),
  TEMP_STAT_STAGE_BOOSTER: () => new generators.TempStatStageBoosterModifierTypeGenerator(),
  DIRE_HIT: () => new runWide.DireHitModifierType(),
  BASE_STAT_BOOSTER: () => new generators.BaseStatBoosterModifierTypeGenerator(),
  ATTACK_TYPE_BOOSTER: () => new generators.AttackTypeBoosterModifierTypeGenerator(),
  MINT: generators.mints,

  MYSTICAL_ROCK: () => heldItem("MYSTICAL_ROCK", "FieldEffectModifier"),
  DAMP_ROCK: () => heldItem("DAMP_ROCK", "DampRockModifier"),
  HEAT_ROCK: () => heldItem("HEAT_ROCK", "HeatRockModifier"),
  SMOOTH_ROCK: () => heldItem("SMOOTH_ROCK", "SmoothRockModifier"),
  ICY_ROCK: () => heldItem("ICY_ROCK", "IcyRockModifier"),
  TERRAIN_EXTENDER: () => heldItem("TERRAIN_EXTENDER", "TerrainExtenderModifier"),
  LIGHT_CLAY: () => heldItem("LIGHT_CLAY", "LightClayModifier"),
  FOCUS_SASH: () => heldItem("FOCUS_SASH", "FocusSashModifier"),
  BLACK_SLUDGE: () => new held.BlackSludgeModifierType(),
  AIR_BALLOON: () => heldItem("AIR_BALLOON", "AirBalloonModifier"),
  HEAVY_DUTY_BOOTS: () => heldItem("HEAVY_DUTY_BOOTS", "HeavyDutyBootsModifier"),
  LIFE_ORB: () => heldItem("LIFE_ORB", "LifeOrbModifier"),
  SAFETY_GOGGLES: () => heldItem("SAFETY_GOGGLES", "SafetyGogglesModifier"),
  ROCKY_HELMET: () => heldItem("ROCKY_HELMET", "RockyHelmetModifier"),
  LOADED_DICE: () => heldItem("LOADED_DICE", "LoadedDiceModifier"),
  MENTAL_HERB: () => heldItem("MENTAL_HERB", "MentalHerbModifier"),
  MIRROR_HERB: () => heldItem("MIRROR_HERB", "MirrorHerbModifier"),
  POWER_HERB: () => heldItem("POWER_HERB", "PowerHerbModifier"),
  METRONOME: () => heldItem("METRONOME", "MetronomeModifier"),
  ASSAULT_VEST: () => heldItem("ASSAULT_VEST", "AssaultVestModifier"),
  CHOICE_BAND: () => heldItem("CHOICE_BAND", "ChoiceBandModifier"),
  CHOICE_SCARF: () => heldItem("CHOICE_SCARF", "ChoiceScarfModifier"),
  CHOICE_SPECS: () => heldItem("CHOICE_SPECS", "ChoiceSpecsModifier"),
  BLUNDER_POLICY: () => heldItem("BLUNDER_POLICY", "BlunderPolicyModifier"),
  THROAT_SPRAY: () => heldItem("THROAT_SPRAY", "ThroatSprayModifier"),
  WEAKNESS_POLICY: () => heldItem("WEAKNESS_POLICY", "WeaknessPolicyModifier"),
  // Names the same frame that ABILITY_CHARM gets by default, so changing that picture changes both
  // items.
  JIHUO: () => new held.TalentReleaseModifierType(...look("JIHUO", "ability_charm")),
  BOOSTER_ENERGY: () => heldItem("BOOSTER_ENERGY", "BoosterEnergyModifier"),
  ELECTRIC_SEED: () => heldItem("ELECTRIC_SEED", "ElectricSeedModifier"),
  GRASSY_SEED: () => heldItem("GRASSY_SEED", "GrassySeedModifier"),
  MISTY_SEED: () => heldItem("MISTY_SEED", "MistySeedModifier"),
  PSYCHIC_SEED: () => heldItem("PSYCHIC_SEED", "PsychicSeedModifier"),
  RED_CARD: () => heldItem("RED_CARD", "RedCardModifier"),

  LUCARA_SHARD: generators.lucaraShards,
  BERRY: generators.berries,
  TM_COMMON: () => new generators.TmModifierTypeGenerator(ModifierTier.COMMON),
  TM_GREAT: () => new generators.TmModifierTypeGenerator(ModifierTier.GREAT),
  TM_ULTRA: () => new generators.TmModifierTypeGenerator(ModifierTier.ULTRA),
  TM_OUTLAW: () => new generators.TmModifierTypeGenerator(ModifierTier.OUTLAW),
  MEMORY_MUSHROOM: () => new training.RememberMoveModifierType(...look("MEMORY_MUSHROOM", "big_mushroom")),

  EXP_SHARE: () => runItem("EXP_SHARE", "ExpShareModifier"),
  EXP_BALANCE: () => runItem("EXP_BALANCE", "ExpBalanceModifier"),
  OVAL_CHARM: () => runItem("OVAL_CHARM", "MultipleParticipantExpBonusModifier"),
  EXP_CHARM: () => new runWide.ExpBoosterModifierType(...look("EXP_CHARM"), 25),
  SUPER_EXP_CHARM: () => new runWide.ExpBoosterModifierType(...look("SUPER_EXP_CHARM"), 60),
  GOLDEN_EXP_CHARM: () => new runWide.ExpBoosterModifierType(...look("GOLDEN_EXP_CHARM"), 100),
  LUCKY_EGG: () => new held.CritterExpBoosterModifierType(...look("LUCKY_EGG"), 40),
  GOLDEN_EGG: () => new held.CritterExpBoosterModifierType(...look("GOLDEN_EGG"), 100),
  SOOTHE_BELL: () => new held.CritterFriendshipBoosterModifierType(...look("SOOTHE_BELL")),
  SCOPE_LENS: () =>
    new CritterHeldItemModifierType(
      ...look("SCOPE_LENS"),
      holding((type, id) => modifierClasses.create("CritBoosterModifier", type, id, 1)),
    ),
  // LEEK_FENCERS is declared below the table. That works because it is read only when an item is
  // made, long after the module has been evaluated; reading it while the table is being built
  // would throw.
  LEEK: () =>
    new CritterHeldItemModifierType(
      ...look("LEEK"),
      holding((type, id) => modifierClasses.create("SpeciesCritBoosterModifier", type, id, 2, LEEK_FENCERS)),
    ),
  // The list of stats is created inside the maker, so each item made gets an array of its own.
  EVIOLITE: () =>
    new CritterHeldItemModifierType(
      ...look("EVIOLITE"),
      holding((type, id) =>
        modifierClasses.create("EvolutionStatBoosterModifier", type, id, [Stat.DEF, Stat.SPDEF], 1.5),
      ),
    ),
  SOUL_DEW: () => heldItem("SOUL_DEW", "CritterNatureWeightModifier"),

  // sizeOfMoney is also declared further down, and can be used here because the factory body does
  // not run while the table is being built.
  NUGGET: () => new runWide.MoneyRewardModifierType(...look("NUGGET"), 1, sizeOfMoney("small")),
  BIG_NUGGET: () => new runWide.MoneyRewardModifierType(...look("BIG_NUGGET"), 2.5, sizeOfMoney("moderate")),
  RELIC_GOLD: () => new runWide.MoneyRewardModifierType(...look("RELIC_GOLD"), 10, sizeOfMoney("large")),
  AMULET_COIN: () => runItem("AMULET_COIN", "MoneyMultiplierModifier"),
  GOLDEN_PUNCH: () => heldItem("GOLDEN_PUNCH", "DamageMoneyRewardModifier"),
  COIN_CASE: () => runItem("COIN_CASE", "MoneyInterestModifier"),
  LOCK_CAPSULE: () => runItem("LOCK_CAPSULE", "LockModifierTiersModifier"),
  GRIP_CLAW: () => new held.ContactHeldItemTransferChanceModifierType(...look("GRIP_CLAW"), 10),
  WIDE_LENS: () => new held.CritterMoveAccuracyBoosterModifierType(...look("WIDE_LENS"), 5),
  MULTI_LENS: () => new held.CritterMultiHitModifierType(...look("MULTI_LENS", "zoom_lens")),
  // For the whole run, like the items of runItem, but built directly because the class is given
  // 1.1 as well as the type. The maker ignores the creature it is passed.
  HEALING_CHARM: () =>
    new ModifierType(...look("HEALING_CHARM"), (type) => modifierClasses.create("HealingBoosterModifier", type, 1.1)),
  CANDY_JAR: () => runItem("CANDY_JAR", "LevelIncrementBoosterModifier"),
  BERRY_POUCH: () => runItem("BERRY_POUCH", "PreserveBerryModifier"),

  FOCUS_BAND: () => heldItem("FOCUS_BAND", "SurviveDamageModifier"),
  QUICK_CLAW: () => heldItem("QUICK_CLAW", "BypassSpeedChanceModifier"),
  KINGS_ROCK: () => heldItem("KINGS_ROCK", "FlinchChanceModifier"),
  LEFTOVERS: () => heldItem("LEFTOVERS", "TurnHealModifier"),
  SHELL_BELL: () => heldItem("SHELL_BELL", "HitHealModifier"),
  // This and FLAME_ORB make the same class from the same sort of arguments. Only the type handed
  // to the constructor tells the two items apart.
  TOXIC_ORB: () => heldItem("TOXIC_ORB", "TurnStatusEffectModifier"),
  FLAME_ORB: () => heldItem("FLAME_ORB", "TurnStatusEffectModifier"),
  BATON: () => heldItem("BATON", "SwitchEffectTransferModifier"),
  SHINY_CHARM: () => runItem("SHINY_CHARM", "ShinyRateBoosterModifier"),
  ABILITY_CHARM: () => runItem("ABILITY_CHARM", "HiddenAbilityRateBoosterModifier"),
  CATCHING_CHARM: () => runItem("CATCHING_CHARM", "CriticalCatchChanceBoosterModifier"),
  IV_SCANNER: () => runItem("IV_SCANNER", "IvScannerModifier", "scanner"),
  DNA_SPLICERS: () => new training.FuseCritterModifierType(...look("DNA_SPLICERS")),
  MINI_BLACK_HOLE: () => new held.TurnHeldItemTransferModifierType(...look("MINI_BLACK_HOLE")),
  BAOXIAN: () => heldItem("BAOXIAN", "InsuranceLockModifier"),
  JUEXING: () => runItem("JUEXING", "AwakeningStoneModifier"),

  VOUCHER: () => new runWide.AddVoucherModifierType(VoucherType.REGULAR, 1),
  VOUCHER_PLUS: () => new runWide.AddVoucherModifierType(VoucherType.PLUS, 1),
  VOUCHER_PREMIUM: () => new runWide.AddVoucherModifierType(VoucherType.PREMIUM, 1),
  GOLDEN_SNAREBALL: () => runItem("GOLDEN_SNAREBALL", "ExtraModifierModifier", "snb_gold", "se/snb_bounce_1"),
  // Built directly because runItem cannot pass the 100. The undefined stands in the place of the
  // group, so that the sound reaches the parameter after it and replaces "se/restore".
  SILVER_SNAREBALL: () =>
    new ModifierType(
      ...look("SILVER_SNAREBALL", "snb_silver"),
      (type) => modifierClasses.create("TempExtraModifierModifier", type, 100),
      undefined,
      "se/snb_bounce_1",
    ),
  ENEMY_DAMAGE_BOOSTER: () =>
    new ModifierType(...look("ENEMY_DAMAGE_BOOSTER", "wl_item_drop"), (type) =>
      modifierClasses.create("EnemyDamageBoosterModifier", type, 2),
    ),
  ENEMY_DAMAGE_REDUCTION: () =>
    new ModifierType(...look("ENEMY_DAMAGE_REDUCTION", "wl_guard_spec"), (type) =>
      modifierClasses.create("EnemyDamageReducerModifier", type, 2),
    ),
  MYSTERY_ENCOUNTER_FENNOCK_JUICE: generators.fennockJuices,
  MYSTERY_ENCOUNTER_OLD_GATEAU: generators.oldGateaus,
  MYSTERY_ENCOUNTER_BLACK_SLUDGE: generators.encounterSludges,
  // The icon has to be named, since the default would be the whole key in lower case,
  // "mystery_encounter_macho_brace".
  MYSTERY_ENCOUNTER_MACHO_BRACE: () =>
    heldItem("MYSTERY_ENCOUNTER_MACHO_BRACE", "CritterIncrementingStatModifier", "macho_brace"),
  MYSTERY_ENCOUNTER_GOLDEN_BUG_NET: () =>
    runItem("MYSTERY_ENCOUNTER_GOLDEN_BUG_NET", "BoostBugSpawnModifier", "golden_net"),
} satisfies Record<string, ModifierTypeFactory>;

/**
 * The union of the exact keys. It stays exact because the table is checked with satisfies;
 * annotating it as a Record with string keys would widen this to string.
 */
export type ModifierTypeId = keyof typeof modifierTypes;

/**
 * Shared by all items that LEEK makes, which receive this very array and no copy, so it must not
 * be changed in place.
 */
const LEEK_FENCERS = [SpeciesId.QUILLET, SpeciesId.WENDMOOR_QUILLET, SpeciesId.KNIGHTLE];
/**
 * Gives a locale key, not a finished text: "small" becomes
 * "modifierType:ModifierType.MoneyRewardModifierType.extra.small".
 */
const sizeOfMoney = (size: string): string => `modifierType:ModifierType.MoneyRewardModifierType.extra.${size}`;

// Must come after the table and before the first call of getModifierType. The map is keyed by the
// function itself, so every id needs a function of its own: if two ids shared one, the later would
// replace the earlier, and kinds made by it would carry the later id.
for (const [id, factory] of Object.entries(modifierTypes)) {
  idsOfFactories.set(factory, id);
}

/** For ids from outside, as saves hold them. */
export function getModifierTypeFuncById(id: string): ModifierTypeFactory | undefined {
  // Checking for an own key keeps out names that every object inherits, such as "toString", which
  // a plain lookup would answer with a function that is no factory. An unknown id gives undefined,
  // which callers must handle.
  return Object.hasOwn(modifierTypes, id) ? modifierTypes[id as ModifierTypeId] : undefined;
}

/** A new kind that knows its id. */
export function getModifierType(factory: ModifierTypeFactory): ModifierType {
  // An id that the factory has set itself is kept; otherwise it is looked up by the function's
  // identity. Wrapping a factory in a new function therefore loses the id: it stays empty, and the
  // kind then finds no entries in the pools to take a tier from. For a ModifierTypeGenerator the
  // id matters twice, as generateType copies it to whatever it generates.
  const type = factory();
  return type.id ? type : type.withIdFromFunc(factory);
}
