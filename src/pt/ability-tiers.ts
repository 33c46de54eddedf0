/*
 * Grades abilities for the PT shop by tier and price, and judges whether one would serve a species
 * line as a passive. Grading asks its sources in turn and the first that knows the ability
 * decides: the legendary list, the set of what species with a high base total have, then the epic,
 * rare and common lists. That set is built at the first call that gets past the legendary list,
 * and kept. The functions read lists declared further down, so nothing may call them until the
 * module has loaded.
 */
import { AbilityId } from "../core/enums/ability-id";
import type { SpeciesId } from "../core/enums/species-id";
import { allSpecies, getCritterSpecies } from "../data/species/all-species";
import type { CritterSpecies } from "../data/species/critter-species";

/**
 * The shop looks up its chances by the text of `tier`, so a label changed here must change there
 * too: one that has no entry there counts as offered without a draw.
 */
export interface AbilityTier {
  tier: "UP传说" | "传说" | "史诗" | "稀有" | "普通" | "白板";
  price: number;
  rare: boolean;
}

/**
 * These objects are handed out as they are, not copied, so a caller that changed one would change
 * the grade of its whole tier.
 */
const LEGENDARY: AbilityTier = { tier: "传说", price: 1300, rare: true };
const EPIC: AbilityTier = { tier: "史诗", price: 1000, rare: true };
const RARE: AbilityTier = { tier: "稀有", price: 750, rare: true };
const COMMON: AbilityTier = { tier: "普通", price: 500, rare: false };
const PLAIN: AbilityTier = { tier: "白板", price: 500, rare: false };

const HIGH_BASE_TOTAL = 640;

/** `isUp`: it is the day's featured one. */
export function getAbilityTierAndPrice(ability: AbilityId, isUp = false): AbilityTier {
  if (ptShopLegendaryAbilities.includes(ability)) {
    // The copy keeps the shared object's own label intact. The featured one differs in label, not
    // in price: both cost 1300.
    return isUp ? { ...LEGENDARY, tier: "UP传说" } : LEGENDARY;
  }
  highBstAbilities ??= initHighBstAbilitySets();
  // This goes before the lists, so an ability from the common list costs 750 instead of 500 once a
  // mighty species has it.
  if (highBstAbilities.has(ability)) {
    return isEpicAbility(ability) ? EPIC : RARE;
  }
  return LISTED.find(([abilities]) => abilities.includes(ability))?.[1] ?? PLAIN;
}

/**
 * Passing on a single argument matters where this serves as a callback: in `map`, the index would
 * otherwise arrive as `isUp`.
 */
export const getAbilityTierInfo = (ability: AbilityId): AbilityTier => getAbilityTierAndPrice(ability);

/** What the mightiest species have is at least rare. Gathered when first asked for: the species come late. */
let highBstAbilities: Set<AbilityId> | undefined;

function initHighBstAbilitySets(): Set<AbilityId> {
  const mighty = allSpecies.filter(({ baseTotal }) => baseTotal >= HIGH_BASE_TOTAL);
  // The filter drops slots that are missing or 0, which would otherwise get into the set as
  // abilities.
  return new Set(
    mighty.flatMap((species) => [species.ability1, species.ability2, species.abilityHidden]).filter(Boolean),
  );
}

const isEpicAbility = (ability: AbilityId): boolean => OF_LEGENDS.includes(ability);

/**
 * Typing the names as keys of the enum makes the compiler refuse a misspelled one. It must stay
 * above the lists, which call it while the module loads.
 */
const list = (...names: (keyof typeof AbilityId)[]): AbilityId[] => names.map((name) => AbilityId[name]);

// oxfmt-ignore
export const ptShopExcludedAbilities = list(
  "SHENWEI", "KJX", "KJY", "SJZQ", "ZCM", "GYZQ", "FW", "FW1", "WTB", "ZXG",
  "MM", "BPZB", "CCGZ", "KBTX1", "MM1", "BINGDUN", "BINGMAO", "FANZHUAN", "YIXIN", "FIREFIGHTER",
);

/** They do nothing, and nobody should pay for that. */
// oxfmt-ignore
export const blankAbilities = list("FW1", "CSSL1", "KBTX3", "KBTX4", "KBTX5", "KBTX6", "KBTX7", "KBTX8", "KBTX9", "KBTX10", "KBTX11");

/** They change the form of those whose own they are, or act when it changes, and do nothing for anybody else. */
// oxfmt-ignore
const formAbilities = list(
  "FORECAST", "MULTITYPE", "MEDITATION", "SWORD_OR_SHELL", "BATTLE_BOND", "RKS_SYSTEM", "CRUMBLING_SHELL",
  "SHOAL_CALL", "GATHERED_CELLS", "GULP_MISSILE", "APPETITE", "HIDDEN_HERO", "FIRST_FACET",
  "SPRING_MASK", "TIDE_MASK", "EMBER_MASK", "STONE_MASK", "LUCARAFORM_ZERO",
);

/** Whether the ability, as a passive, can do anything for the line that begins with this species. */
export function isOfUseTo(root: SpeciesId, ability: AbilityId): boolean {
  // A passive that repeats the one ability a species has adds nothing: with own abilities A, A, A
  // the answer for A is no, with A, B the next checks decide. A species without abilities also
  // gets a no, because `every` is true of an empty list. The root must be a known species.
  const isOnlyOne = abilitiesOf(getCritterSpecies(root)!).every((own) => own === ability);
  // The scan of all species comes last and runs just for form abilities: such a one passes if a
  // species with the same root has it, in a slot of its own or of a form.
  return (
    !isOnlyOne &&
    !blankAbilities.includes(ability) &&
    (!formAbilities.includes(ability) ||
      allSpecies.some((species) => species.getRootSpeciesId() === root && abilitiesOf(species).includes(ability)))
  );
}

/**
 * Empty slots vanish, because an empty array flattens to nothing. Duplicates stay, which does no
 * harm to the `every` and `includes` of `isOfUseTo`.
 */
const abilitiesOf = (species: CritterSpecies): AbilityId[] =>
  [species, ...species.forms].flatMap((shape) => [0, 1, 2].flatMap((index) => shape.getAbility(index) || []));

/** The order counts: the day's featured ability is drawn along it. */
// oxfmt-ignore
export const ptShopLegendaryAbilities = list(
  "CSSW", "CSSW1", "CSSW2", "CSSW3", "CSSW4", "CSSW5", "CSSW6", "CSSW7", "CSSW8", "CSSW9",
  "CSSW10", "CSSW11", "CSSW12", "CSSW13", "CSSW14", "CSSW15", "CSSW16", "CSSW17", "CSSW18",
  "CSSL1", "CSSL2", "CSSL3", "CSSL4", "CSSL5", "CSSL6", "CSSL7", "CSSL8", "CSSL9",
  "CSSL10", "CSSL11", "CSSL12", "CSSL13", "CSSL14", "CSSL15", "CSSL16", "CSSL17", "CSSL18",
  "WONDER_GUARD", "DESOLATE_LAND", "PRIMORDIAL_SEA", "DELTA_STREAM", "RISHENG", "YUESHENG", "INTIMIDATE",
  "DRIZZLE", "DROUGHT", "SAND_STREAM", "SNOW_WARNING", "ELECTRIC_SURGE", "GRASSY_SURGE", "MISTY_SURGE", "PSYCHIC_SURGE",
  "RAW_MUSCLE", "INNER_STRENGTH", "SPEED_BOOST", "MAGIC_GUARD", "PROTEAN", "SHORT_BREAK", "FRESH_SCALES",
  "TWIN_SPIRIT", "BEAST_BOOST", "PURE_GOLD", "ORICHALCUM_PULSE", "HADRON_ENGINE", "SUPREME_OVERLORD",
);

/** They thrive in weather, turn or strengthen moves, pile up boosts or change forms. */
// oxfmt-ignore
export const ptShopEpicAbilities = list(
  "RAINRUNNER", "SUNCHASER", "DUNE_RUNNER", "SLUSH_RUSH", "CURRENT_RIDER", "SOLAR_FEVER", "SANDBLAST", "FLOWER_GIFT",
  "PROTOSYNTHESIS", "QUARK_DRIVE", "REFRIGERATE", "FAIRY_DUSTING", "FEATHERTOUCH", "SPARKTOUCH", "GURGLE_VOICE", "SWIFT_GUISE",
  "OLD_HABITS", "FINE_TOUCH", "HEAVY_FISTS", "DAREDEVIL", "FIVE_FOLD", "HEARTSEEKER", "SHEER_FORCE", "TOUGH_CLAWS",
  "CRUSHING_JAWS", "FOCUSED_PULSE", "KEEN_BLADES", "STEELSMITH", "WATER_BUBBLE", "LOUD_MOUTH", "FORGE_SONG", "LIVE_WIRE",
  "WYRM_BLOOD", "GORILLA_TACTICS", "GUTS", "TOXIC_BOOST", "STUBBORN_BLOWS", "NO_GUARD", "PRANKSTER", "CONTRARY",
  "SIMPLE", "VICTORY_ROAR", "SOUL_LANTERN", "MOOD_SWINGS", "DAWN_TRIUMPH", "DUSK_TRIUMPH", "SPITEFUL_PRIDE", "COLD_ENVY",
  "SECOND_WIND", "QUICK_STUDY", "DISGUISE", "ICE_FACE", "BATTLE_BOND", "SWORD_OR_SHELL", "SHOAL_CALL", "GATHERED_CELLS",
  "HIDDEN_HERO", "MEDITATION",
);

/** They guard, make immune, heal or help. */
// oxfmt-ignore
export const ptShopRareAbilities = list(
  "STURDY", "LEVITATE", "THICK_FAT", "FLASH_FIRE", "MARVEL_SCALE", "SOUNDPROOF", "FLAME_BODY", "TINGLE_FUR",
  "VENOM_SPINES", "SPORE_CLOUD", "THORNY_HIDE", "DRINK_DEEP", "SPARK_MEAL", "ANTENNA", "ROUND_SHELL", "PADDED_HIDE",
  "UNSHAKEN", "STILL_WATERS", "DUSTY_SCALES", "FATES_FAVOR", "EAGLE_AIM", "RAIN_SIPPER", "GOOD_REST", "SHEDDING",
  "HARD_SKULL", "TRACE", "UNBURDEN", "HEATPROOF", "POISON_HEAL", "QUICK_CHARGE", "RAIN_CATCHER", "PARCHED_HIDE",
  "RAIN_WASH", "SNOW_NAP", "CALM_SURFACE", "STONE_CORE", "SPIRIT_BOXER", "RULE_BREAKER", "INFILTRATOR", "OVERCOAT",
  "SAP_SIPPER", "RIGHTEOUS", "SHARED_SHELL", "HEX_SKIN", "BOUNCE_BACK", "BERRY_PATCH", "DENSE_PELT", "SPRINGY_HIDE",
  "EARLY_WIND", "STUFFED_CHEEKS", "BRACED", "FIRST_AID", "ROYAL_HUSH", "COTTON_COAT", "GLASS_SCALES", "THROWBACK",
  "RIPE_TASTE", "STEAM_ENGINE", "GUARD_DOG", "THERMAL_EXCHANGE", "WELL_BAKED_BODY", "WIND_RIDER", "SALT_CIRCLE", "SOIL_BORN",
  "PARADE_TAIL", "COMATOSE", "NEUTRALIZING_GAS",
);

// oxfmt-ignore
export const ptShopCommonAbilities = list(
  "STENCH", "BLAZE", "LAST_BLOOM", "HIGH_TIDE", "HIVE_RAGE", "RUN_AWAY", "PICKUP", "INSOMNIA",
  "SUCTION_CUPS", "STICKY_HOLD", "WATER_VEIL", "PYRELLE_ARMOR", "PLUS", "MINUS", "SWEET_FACE", "FIRM_GRIP",
  "STEADY_GAZE", "LOOSE_LIMBS", "CLEAN_BLOOD", "WIDE_AWAKE", "LEVEL_HEAD", "FIRM_STANCE", "ALOOF", "MIRAGE",
  "LIGHT_SLEEPER", "BITTER_SAP", "SOGGY_FUSE", "LUCKY_LURE", "QUICK_FEET", "SNOW_CLOAK", "SUN_SHIELD", "TIPSY_STEPS",
  "BAD_FEELING", "FORTUNE_TELLER", "NOSY", "EARLY_SNACK", "COIN_NOSE", "JUMPY", "KIND_NURSE", "PROUD_CHEST",
);

// oxfmt-ignore
const OF_LEGENDS = list(
  "NIGHT_PRESENCE", "DAWN_PRESENCE", "STILL_PRESENCE", "SHADOW_TAG", "ARENA_TRAP", "IRON_TUG",
  "ORICHALCUM_PULSE", "HADRON_ENGINE", "DRAWN_SWORD", "RAISED_SHIELD", "SCORCHED_PATH", "STORMED_PATH",
  "PERFECT_ALLOY", "TWILIGHT_COAT", "CRYSTAL_HIDE", "DAWN_COMPANY", "DUSK_COMPANY", "MULTITYPE",
);

/**
 * Must stay below the lists it names, as they are read while the module loads.
 */
const LISTED: [AbilityId[], AbilityTier][] = [
  [ptShopEpicAbilities, EPIC],
  [ptShopRareAbilities, RARE],
  [ptShopCommonAbilities, COMMON],
];
