/*
 * Holds the encounter definitions by type and works out which types may occur in which biome. The
 * definitions register themselves, while the lists are built from three tables: local ones, groups
 * of biomes and those found everywhere. The lists contain types only, so an entry needs a
 * registered definition before it can be played.
 */
import { getEnumValues } from "../core/enumerations";
import { MysteryEncounterType as E } from "../core/enums/encounter";
import { BiomeId as B } from "../core/enums/world";
import type { MysteryEncounter } from "./mystery-encounter";

export const mysteryEncounterRegistry = new Map<E, MysteryEncounter>();

/**
 * What may be met where. The order counts, as the pick draws a place in the list. FIELD_TRIP and AN_OFFER_YOU_CANT_REFUSE
 * are in none: only a save that names them leads there.
 */
export const biomeEncounterLists = new Map<B, E[]>();

/** Each module of `definitions/` ends with this. */
export function registerEncounter(definition: MysteryEncounter): void {
  // A second definition of the same type replaces the first.
  mysteryEncounterRegistry.set(definition.encounterType, definition);
}

/**
 * The tables are constants further down, so this may run only once the module has been loaded; a
 * call during loading would throw.
 */
export function initMysteryEncounters(): void {
  for (const biome of getEnumValues(B).filter((other) => other !== B.END)) {
    // A biome may belong to several groups and gets the encounters of them all, in the order of
    // the table. Town is in all three, which makes 1 + 5 + 4 = 10.
    const groups = GROUPS.flatMap(([biomes, encounters]) => (biomes.includes(biome) ? encounters : []));
    // The set keeps the first of any duplicates, so being listed twice doesn't raise the chance of
    // a type. Space has one local encounter, no group and 13 from everywhere, 14 in all.
    biomeEncounterLists.set(biome, [...new Set([...(LOCAL_ENCOUNTERS[biome] ?? []), ...groups, ...EVERYWHERE])]);
  }
}

// oxfmt-ignore
const LOCAL_ENCOUNTERS: Partial<Record<B, E[]>> = {
  [B.PLAINS]:     [E.SLUMBERING_BARDUME, E.ABSOLUTE_AVARICE],
  [B.GRASS]:      [E.SLUMBERING_BARDUME, E.ABSOLUTE_AVARICE],
  [B.TALL_GRASS]: [E.ABSOLUTE_AVARICE],
  [B.FOREST]:     [E.SAFARI_ZONE, E.ABSOLUTE_AVARICE],
  [B.SEA]:        [E.LOST_AT_SEA],
  [B.SWAMP]:      [E.SAFARI_ZONE],
  [B.BADLANDS]:   [E.DANCING_LESSONS],
  [B.CAVE]:       [E.THE_STRONG_STUFF],
  [B.DESERT]:     [E.DANCING_LESSONS],
  [B.VOLCANO]:    [E.FIERY_FALLOUT, E.DANCING_LESSONS],
  [B.WASTELAND]:  [E.DANCING_LESSONS],
  [B.ABYSS]:      [E.DANCING_LESSONS],
  [B.SPACE]:      [E.THE_EXPERT_CRITTER_BREEDER],
  [B.JUNGLE]:     [E.SAFARI_ZONE],
};

// oxfmt-ignore
const EXTREME_BIOMES = [B.SEA, B.SEABED, B.BADLANDS, B.DESERT, B.ICE_CAVE, B.VOLCANO, B.WASTELAND, B.ABYSS, B.SPACE, B.END];
/**
 * A biome newly added to the enum counts as not extreme, and so as a human one too, until it is
 * listed above.
 */
const NON_EXTREME_BIOMES = getEnumValues(B).filter((biome) => !EXTREME_BIOMES.includes(biome));
const HUMAN_BIOMES = [...NON_EXTREME_BIOMES, B.BADLANDS, B.DESERT, B.ICE_CAVE];
// oxfmt-ignore
const CIVILIZATION_BIOMES = [
  B.TOWN, B.PLAINS, B.GRASS, B.TALL_GRASS, B.METROPOLIS, B.BEACH, B.LAKE, B.MEADOW, B.POWER_PLANT, B.GRAVEYARD, B.DOJO,
  B.FACTORY, B.CONSTRUCTION_SITE, B.SLUM, B.ISLAND,
];

// oxfmt-ignore
const GROUPS: [biomes: B[], encounters: E[]][] = [
  [NON_EXTREME_BIOMES,  [E.DANCING_LESSONS]],
  [HUMAN_BIOMES,        [E.MYSTERIOUS_CHALLENGERS, E.SHADY_VITAMIN_DEALER, E.THE_CRITTER_SALESMAN, E.THE_DUNMORE_CHALLENGE, E.THE_EXPERT_CRITTER_BREEDER]],
  [CIVILIZATION_BIOMES, [E.DEPARTMENT_STORE_SALE, E.PART_TIMER, E.FUN_AND_GAMES, E.GLOBAL_TRADE_SYSTEM]],
];

// oxfmt-ignore
const EVERYWHERE = [
  E.FIGHT_OR_FLIGHT, E.DARK_DEAL, E.MYSTERIOUS_CHEST, E.TRAINING_SESSION, E.RAVELLOY, E.A_TRAINERS_TEST,
  E.TRASH_TO_TREASURE, E.BERRIES_ABOUND, E.CLOWNING_AROUND, E.WEIRD_DREAM, E.TELEPORTING_HIJINKS, E.BUG_TYPE_SUPERFAN,
  E.UNCOMMON_BREED,
];
