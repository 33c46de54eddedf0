import { AbilityId } from "../../core/enums/ability-id";
import { SpeciesId } from "../../core/enums/species-id";
import { TrainerType } from "../../core/enums/trainer-type";
import { BiomeId, BiomePoolTier, TimeOfDay } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import { biomeCritterPools, type CritterPoolEntry } from "../../data/biomes/pools";
import { allSpecies, getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { showLegendaryPopup } from "../../overlays/legendary-popup";
import type { Arena } from "../arena";

export function updatePoolsForTimeOfDay(arena: Arena): void {
  const time = arena.getTimeOfDay();
  if (time === arena.lastTimeOfDay) {
    return;
  }
  arena.critterPool = {};
  for (const [tier, pools] of Object.entries(biomeCritterPools[arena.biomeType])) {
    arena.critterPool[Number(tier) as BiomePoolTier] = [...(pools[TimeOfDay.ALL] ?? []), ...(pools[time] ?? [])];
  }
  arena.lastTimeOfDay = time;
}

/** Lowest draw of each tier, from the common to the rare. */
const TIER_DRAWS = {
  ordinary: [156, 32, 6, 1, 0],
  generous: [320, 128, 20, 5, 0],
  boss: [20, 6, 1, 0],
};

const tierOf = (draws: number[], first: BiomePoolTier, drawn: number): BiomePoolTier =>
  first + draws.findIndex((lowest) => drawn >= lowest);

/** The tier itself, or the next lower one that has anything. */
function stepDown(pools: Partial<Record<BiomePoolTier, unknown[]>>, tier: BiomePoolTier): BiomePoolTier {
  while (tier > BiomePoolTier.COMMON && !pools[tier]?.length) {
    console.log(`Downgraded rarity tier from ${BiomePoolTier[tier]} to ${BiomePoolTier[tier - 1]}`);
    tier--;
  }
  return tier;
}

export interface PoolRoll {
  attempt?: number;
  luck?: number;
  forceBoss?: boolean;
}

export function randomSpecies(
  arena: Arena,
  waveIndex: number,
  level: number,
  { attempt = 0, luck, forceBoss }: PoolRoll = {},
): CritterSpecies {
  const { gameMode } = globalScene;
  const override = gameMode.getOverrideSpecies(waveIndex);
  if (override) {
    return override;
  }
  const isBoss = isBossRoll(arena, waveIndex, level);
  const isGenerous = gameMode.hasKeenEnemies && !isBoss;
  const rare = isGenerous && arena.biomeType !== BiomeId.END ? rollRareSpecies() : null;
  if (rare) {
    return rare;
  }
  const species = rollFromPool(arena, waveIndex, level, isBoss, luck);
  if (species.isFromPool && isTooEarly(species.rolled, level) && attempt < 10) {
    console.log("Incompatible level: regenerating...");
    return randomSpecies(arena, waveIndex, level, { attempt: attempt + 1 });
  }
  const grown = species.rolled.getWildSpeciesForLevel(level, {
    allowEvolving: true,
    isBoss: forceBoss ?? isBoss,
    gameMode,
  });
  if (grown === species.rolled.speciesId) {
    return species.rolled;
  }
  console.log("Replaced", SpeciesId[species.rolled.speciesId], "with", SpeciesId[grown]);
  return getCritterSpecies(grown)!;
}

function isBossRoll(arena: Arena, waveIndex: number, level: number): boolean {
  const { gameMode } = globalScene;
  return (
    globalScene.getEncounterBossSegments(waveIndex, level) > 0 &&
    !!arena.critterPool[BiomePoolTier.BOSS]?.length &&
    (arena.biomeType !== BiomeId.END || !!gameMode.leadsToSummit || gameMode.isWaveFinal(waveIndex))
  );
}

function rollFromPool(
  arena: Arena,
  waveIndex: number,
  level: number,
  isBoss: boolean,
  luck = 0,
): { rolled: CritterSpecies; isFromPool: boolean } {
  const drawn = isBoss ? randSeedInt(64 - luck * 0.5) : randSeedInt(512 - luck * 2);
  const ordinary = globalScene.gameMode.hasKeenEnemies ? TIER_DRAWS.generous : TIER_DRAWS.ordinary;
  const rolledTier = isBoss
    ? tierOf(TIER_DRAWS.boss, BiomePoolTier.BOSS, drawn)
    : tierOf(ordinary, BiomePoolTier.COMMON, drawn);
  const pool = arena.critterPool[stepDown(arena.critterPool, rolledTier)] ?? [];
  if (pool.length === 0) {
    return { rolled: globalScene.randomSpecies(waveIndex, level), isFromPool: false };
  }
  const entry = pool[randSeedInt(pool.length)]!;
  return { rolled: getCritterSpecies(speciesOfEntry(entry, level))!, isFromPool: true };
}

/** A line stands in the pool as a map from the level at which each stage comes to its species. */
function speciesOfEntry(entry: CritterPoolEntry, level: number): SpeciesId {
  if (typeof entry === "number") {
    return entry;
  }
  const reached = Math.max(
    ...Object.keys(entry)
      .map(Number)
      .filter((minimum) => minimum <= level),
  );
  const list = entry[reached]!;
  return list.length > 1 ? list[randSeedInt(list.length)]! : list[0]!;
}

function isTooEarly(species: CritterSpecies, level: number): boolean {
  if (!species.isLegend()) {
    return false;
  }
  const { baseTotal } = species;
  return level < (baseTotal >= 720 ? 90 : baseTotal >= 670 ? 70 : baseTotal >= 580 ? 50 : 30);
}

const isUltraBeast = (species: CritterSpecies): boolean =>
  species.subLegendary && [species.ability1, species.ability2, species.abilityHidden].includes(AbilityId.BEAST_BOOST);

const PARADOX_CATEGORY = "Paradox Critter";

/** Those who are announced: the legends, or else the ultra beasts and paradoxes. */
export function rareCandidates(legends: boolean): CritterSpecies[] {
  return legends
    ? allSpecies.filter((species) => (species.legendary || species.mythical) && !species.subLegendary)
    : allSpecies.filter((species) => isUltraBeast(species) || species.species === PARADOX_CATEGORY);
}

/** Twelve in a thousand: one of the greatest, announced across the whole screen. */
function rollRareSpecies(): CritterSpecies | null {
  const drawn = randSeedInt(1000);
  if (drawn >= 12) {
    return null;
  }
  const candidates = rareCandidates(drawn < 4);
  if (candidates.length === 0) {
    return null;
  }
  const species = candidates[randSeedInt(candidates.length)]!;
  const kind = drawn < 4 ? "legendary" : isUltraBeast(species) ? "ultra_beast" : "paradox";
  setTimeout(() => void showLegendaryPopup(species.name, kind, species.speciesId), 50);
  return species;
}

const BIOME_FORMS: Partial<Record<SpeciesId, Partial<Record<BiomeId, number>>>> = {
  [SpeciesId.PODDLE]: { [BiomeId.BEACH]: 1, [BiomeId.SLUM]: 2 },
  [SpeciesId.CLOAKWYRM]: { [BiomeId.BEACH]: 1, [BiomeId.SLUM]: 2 },
  [SpeciesId.FLICKETT]: {
    [BiomeId.VOLCANO]: 1,
    [BiomeId.SEA]: 2,
    [BiomeId.ICE_CAVE]: 3,
    [BiomeId.MOUNTAIN]: 4,
    [BiomeId.TALL_GRASS]: 5,
  },
};

export function getSpeciesFormIndex(arena: Arena, { speciesId }: CritterSpecies): number {
  if (speciesId === SpeciesId.ROLVANE) {
    return { [TimeOfDay.DUSK]: 2, [TimeOfDay.NIGHT]: 1 }[arena.getTimeOfDay() as number] ?? 0;
  }
  return BIOME_FORMS[speciesId]?.[arena.biomeType] ?? 0;
}

export function randomTrainerType(arena: Arena, waveIndex: number, forceBoss: boolean): TrainerType {
  const isBoss =
    !!arena.trainerPool[BiomePoolTier.BOSS]?.length &&
    (forceBoss || globalScene.gameMode.isTrainerBoss(waveIndex, arena.biomeType, globalScene.offsetGym));
  const drawn = randSeedInt(isBoss ? 64 : 512);
  const rolledTier = isBoss
    ? tierOf(TIER_DRAWS.boss, BiomePoolTier.BOSS, drawn)
    : tierOf(TIER_DRAWS.ordinary, BiomePoolTier.COMMON, drawn);
  const tier = stepDown(arena.trainerPool, rolledTier);
  if (tier === BiomePoolTier.ULTRA_RARE || tier === BiomePoolTier.BOSS_ULTRA_RARE) {
    globalScene.gameData.gameStats.customStats.metUltraRareTrainer = true;
  }
  const pool = arena.trainerPool[tier] ?? [];
  return pool.length > 0 ? pool[randSeedInt(pool.length)]! : TrainerType.BREEDER;
}

const TRAINER_CHANCES: Record<number, BiomeId[]> = {
  0: [BiomeId.TOWN, BiomeId.ISLAND, BiomeId.LABORATORY, BiomeId.END],
  2: [BiomeId.METROPOLIS],
  4: [BiomeId.SLUM, BiomeId.BEACH, BiomeId.DOJO, BiomeId.CONSTRUCTION_SITE],
  6: [BiomeId.PLAINS, BiomeId.GRASS, BiomeId.LAKE, BiomeId.CAVE],
  12: [BiomeId.ICE_CAVE, BiomeId.VOLCANO, BiomeId.RUINS, BiomeId.WASTELAND, BiomeId.JUNGLE, BiomeId.FAIRY_CAVE],
  16: [BiomeId.SEABED, BiomeId.ABYSS, BiomeId.SPACE, BiomeId.TEMPLE],
};

export function getTrainerChance({ biomeType }: Arena): number {
  const row = Object.entries(TRAINER_CHANCES).find(([, biomes]) => biomes.includes(biomeType));
  return row ? Number(row[0]) : 8;
}
