import Phaser from "phaser";
import { getEnumValues } from "../../core/enumerations";
import { SpeciesId } from "../../core/enums/species-id";
import { BiomeId } from "../../core/enums/world";
import { randSeedInt, randSeedItem } from "../../core/random";
import { allSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { GameMode } from "../game-mode";

const WEIGHTS: Record<number, BiomeId[]> = {
  0: [BiomeId.TOWN, BiomeId.END],
  2: [
    BiomeId.GRAVEYARD,
    BiomeId.ICE_CAVE,
    BiomeId.ISLAND,
    BiomeId.JUNGLE,
    BiomeId.LABORATORY,
    BiomeId.METROPOLIS,
    BiomeId.POWER_PLANT,
    BiomeId.SPACE,
    BiomeId.WASTELAND,
  ],
  4: [BiomeId.CAVE, BiomeId.LAKE, BiomeId.PLAINS, BiomeId.SNOWY_FOREST, BiomeId.SWAMP, BiomeId.TALL_GRASS],
};

const weightOf = (biome: BiomeId): number =>
  Number(Object.entries(WEIGHTS).find(([, biomes]) => biomes.includes(biome))?.[0] ?? 3);

export function getDailyStartingBiome(): BiomeId {
  const biomes = getEnumValues(BiomeId);
  let left = randSeedInt(biomes.reduce((sum, biome) => sum + weightOf(biome), 0));
  return biomes.find((biome) => (left -= weightOf(biome)) < 0)!;
}

/** Some waves bring only the strong: all of the hard mode's, and now and then one of a daily run. */
export function getOverrideSpecies(mode: GameMode, waveIndex: number): CritterSpecies | null {
  if (mode.hasHighTierFilter && mode.bossStages?.includes(waveIndex)) {
    return randSeedItem(
      allSpecies.filter((species) => species.baseTotal >= 580 && species.speciesId !== SpeciesId.VORLAXIS),
    );
  }
  if (!mode.isDaily) {
    return null;
  }
  const moment = waveIndex + Math.floor(Date.now() / 1000);
  if (waveIndex % 10 !== (moment % 8) + 2) {
    return null;
  }
  const generator = new Phaser.Math.RandomDataGenerator([String(moment)]);
  const wantsLegend = generator.frac() >= 0.5;
  const pool = allSpecies.filter(
    (species) => species.baseTotal >= 600 && (species.legendary || species.mythical) === wantsLegend,
  );
  return pool[Math.floor(generator.frac() * pool.length)]!;
}
