import { BiomeId } from "../../core/enums/world";

/** A way to a biome that is open only one time in so many. */
export type RareLink = readonly [biome: BiomeId, oneIn: number];

/** Where a run can go from each biome, in the order in which the player sees the ways. At least one is always open. */
export const biomeLinks: Partial<Record<BiomeId, readonly (BiomeId | RareLink)[]>> = {
  [BiomeId.TOWN]: [BiomeId.PLAINS],
  [BiomeId.PLAINS]: [BiomeId.GRASS, BiomeId.METROPOLIS, BiomeId.LAKE],
  [BiomeId.GRASS]: [BiomeId.TALL_GRASS],
  [BiomeId.TALL_GRASS]: [BiomeId.FOREST, BiomeId.CAVE],
  [BiomeId.METROPOLIS]: [BiomeId.SLUM],
  [BiomeId.FOREST]: [BiomeId.JUNGLE, BiomeId.MEADOW],
  [BiomeId.SEA]: [BiomeId.SEABED, BiomeId.ICE_CAVE],
  [BiomeId.SWAMP]: [BiomeId.GRAVEYARD, BiomeId.TALL_GRASS],
  [BiomeId.BEACH]: [BiomeId.SEA, [BiomeId.ISLAND, 2]],
  [BiomeId.LAKE]: [BiomeId.BEACH, BiomeId.SWAMP, BiomeId.CONSTRUCTION_SITE],
  [BiomeId.SEABED]: [BiomeId.CAVE, [BiomeId.VOLCANO, 3]],
  [BiomeId.MOUNTAIN]: [BiomeId.VOLCANO, [BiomeId.WASTELAND, 2], [BiomeId.SPACE, 3]],
  [BiomeId.BADLANDS]: [BiomeId.DESERT, BiomeId.MOUNTAIN],
  [BiomeId.CAVE]: [BiomeId.BADLANDS, BiomeId.LAKE, [BiomeId.LABORATORY, 2]],
  [BiomeId.DESERT]: [BiomeId.RUINS, [BiomeId.CONSTRUCTION_SITE, 2]],
  [BiomeId.ICE_CAVE]: [BiomeId.SNOWY_FOREST],
  [BiomeId.MEADOW]: [BiomeId.PLAINS, BiomeId.FAIRY_CAVE],
  [BiomeId.POWER_PLANT]: [BiomeId.FACTORY],
  [BiomeId.VOLCANO]: [BiomeId.BEACH, [BiomeId.ICE_CAVE, 3]],
  [BiomeId.GRAVEYARD]: [BiomeId.ABYSS],
  [BiomeId.DOJO]: [BiomeId.PLAINS, [BiomeId.JUNGLE, 2], [BiomeId.TEMPLE, 2]],
  [BiomeId.FACTORY]: [BiomeId.PLAINS, [BiomeId.LABORATORY, 2]],
  [BiomeId.RUINS]: [BiomeId.MOUNTAIN, [BiomeId.FOREST, 2]],
  [BiomeId.WASTELAND]: [BiomeId.BADLANDS],
  [BiomeId.ABYSS]: [BiomeId.CAVE, [BiomeId.SPACE, 2], [BiomeId.WASTELAND, 2]],
  [BiomeId.SPACE]: [BiomeId.RUINS],
  [BiomeId.CONSTRUCTION_SITE]: [BiomeId.POWER_PLANT, [BiomeId.DOJO, 2]],
  [BiomeId.JUNGLE]: [BiomeId.TEMPLE],
  [BiomeId.FAIRY_CAVE]: [BiomeId.ICE_CAVE, [BiomeId.SPACE, 2]],
  [BiomeId.TEMPLE]: [BiomeId.DESERT, [BiomeId.SWAMP, 2], [BiomeId.RUINS, 2]],
  [BiomeId.SLUM]: [BiomeId.CONSTRUCTION_SITE, [BiomeId.SWAMP, 2]],
  [BiomeId.SNOWY_FOREST]: [BiomeId.FOREST, [BiomeId.MOUNTAIN, 2], [BiomeId.LAKE, 2]],
  [BiomeId.ISLAND]: [BiomeId.SEA],
  [BiomeId.LABORATORY]: [BiomeId.CONSTRUCTION_SITE],
};

export type BiomeDepth = [depth: number, linkWeight: number];

/** How far each biome lies from the first one, and how rare the last way there is. Filled at loading. */
export const biomeDepths = {} as Record<BiomeId, BiomeDepth>;

export function measureBiomeDepths(): void {
  // What an earlier measurement has left would lead the way astray.
  for (const biome of Object.keys(biomeDepths)) {
    Reflect.deleteProperty(biomeDepths, biome);
  }
  biomeDepths[BiomeId.TOWN] = [0, 1];
  measureFrom(BiomeId.TOWN, 0);
  biomeDepths[BiomeId.END] = [1 + Math.max(...Object.values(biomeDepths).map(([depth]) => depth)), 1];
}

/** An open way counts more than a short one. */
function measureFrom(biome: BiomeId, depth: number): void {
  for (const link of biomeLinks[biome] ?? []) {
    const [next, weight] = typeof link === "number" ? [link, 1] : link;
    const known = biomeDepths[next];
    if (!known || weight < known[1] || (weight === known[1] && depth < known[0])) {
      biomeDepths[next] = [depth + 1, weight];
      measureFrom(next, depth + 1);
    }
  }
}
