import type { Rgb } from "../../core/colors";
import { BiomeId, TimeOfDay } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { Overrides } from "../../core/overrides";
import { BIOME_LOOP_POINTS } from "../../data/music/loop-points";
import type { Arena } from "../arena";
import { getBiomeKey } from "../arena-base";

export function getBgmLoopPoint({ biomeType }: Arena): number {
  const loopPoint = BIOME_LOOP_POINTS[getBiomeKey(biomeType)];
  if (loopPoint === undefined) {
    console.warn(`missing bgm loop-point for biome "${BiomeId[biomeType]}" (=${biomeType})`);
  }
  return loopPoint ?? 0;
}

/** Gives the platforms and the background the biome's pictures. */
export function init(arena: Arena): void {
  const { arenaPlayer, arenaPlayerTransition, arenaEnemy, arenaNextEnemy, arenaBg, arenaBgTransition } = globalScene;
  for (const platform of [arenaPlayer, arenaPlayerTransition, arenaEnemy, arenaNextEnemy]) {
    platform.setBiome(arena.biomeType);
  }
  for (const background of [arenaBg, arenaBgTransition]) {
    background.setTexture(`${getBiomeKey(arena.biomeType)}_bg`);
  }
  arena.updatePoolsForTimeOfDay();
}

export function getBgTerrainColorRatioForBiome({ biomeType }: Arena): number {
  return biomeType === BiomeId.SPACE ? 1 : biomeType === BiomeId.END ? 0 : 131 / 180;
}

const INDOORS = new Set([
  BiomeId.SEABED,
  BiomeId.CAVE,
  BiomeId.ICE_CAVE,
  BiomeId.POWER_PLANT,
  BiomeId.DOJO,
  BiomeId.FACTORY,
  BiomeId.ABYSS,
  BiomeId.FAIRY_CAVE,
  BiomeId.TEMPLE,
  BiomeId.LABORATORY,
]);

export function isOutside({ biomeType }: Arena): boolean {
  return !INDOORS.has(biomeType);
}

const DUSK: Rgb = [113, 88, 101];
/** Dawn counts as no override here: its number is 0. */
const hasTintOverride = (): boolean => !!Overrides.ARENA_TINT_OVERRIDE;

export function getDayTint({ biomeType }: Arena): Rgb {
  if (Overrides.ARENA_TINT_OVERRIDE !== null) {
    return overrideTint();
  }
  return biomeType === BiomeId.ABYSS ? [64, 64, 64] : [128, 128, 128];
}

export function getDuskTint(arena: Arena): Rgb {
  if (hasTintOverride()) {
    return overrideTint();
  }
  return arena.isOutside() ? DUSK : [0, 0, 0];
}

export function getNightTint(arena: Arena): Rgb {
  if (hasTintOverride()) {
    return overrideTint();
  }
  if ([BiomeId.ABYSS, BiomeId.SPACE, BiomeId.END].includes(arena.biomeType)) {
    return arena.getDayTint();
  }
  return arena.isOutside() ? [48, 48, 98] : [64, 64, 64];
}

export function overrideTint(): Rgb {
  switch (Overrides.ARENA_TINT_OVERRIDE) {
    case TimeOfDay.DUSK:
      return DUSK;
    case TimeOfDay.NIGHT:
      return [64, 64, 64];
    default:
      return [128, 128, 128];
  }
}
