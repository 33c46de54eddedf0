import { BiomeId } from "../../core/enums/world";
import { t } from "../../core/text/i18n";

/** -1 stands for a creature that was met nowhere. */
export function getBiomeName(biome: BiomeId | -1): string {
  return t(biome === -1 ? "biome:unknownLocation" : `biome:${BiomeId[biome]}`);
}
