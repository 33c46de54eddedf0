import { SpeciesId as S } from "../../core/enums/species-id";
import { randSeedInt } from "../../core/random";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";

// oxfmt-ignore
const COMMON_BUGS = [
  S.WIMBLE, S.SNIPPIK, S.DOILIT, S.SKEPLIN, S.LODGIT, S.HORNIT, S.SERICOT, S.GLOWLET, S.PLUCKIT, S.SPINDELLA, S.FENNOCK,
  S.NETMEND, S.DELVIT, S.WAKELING, S.STEPIPED, S.WHIRLNAIL, S.BEEBONNE, S.ESCAPOD, S.CROQUILOP, S.FRINGEANT, S.STARLARV,
  S.QUEUEP, S.LEVERANT, S.PILLROLL, S.MOBIWORM,
];

export const GOLDEN_BUG_NET_SPECIES_POOL: [species: S, weight: number][] = [
  ...COMMON_BUGS.map((species): [S, number] => [species, 40]),
  [S.VEKTRIS, 1],
  [S.MADAMFAUX, 1],
];

/** What the net draws near, as far evolved as it would be at that level. */
export function getGoldenBugNetSpecies(level: number): CritterSpecies {
  let drawn = randSeedInt(GOLDEN_BUG_NET_SPECIES_POOL.reduce((sum, [, weight]) => sum + weight, 0));
  const [species] = GOLDEN_BUG_NET_SPECIES_POOL.find(([, weight]) => (drawn -= weight) < 0)!;
  return getCritterSpecies(getCritterSpecies(species)!.getSpeciesForLevel(level, { allowEvolving: true }))!;
}
