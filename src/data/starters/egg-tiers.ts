/*
 * Sorts the starters into egg tiers by what they cost, with a list of exceptions on top. The table
 * is built once, when the module loads: the exceptions come after the rows, and since
 * Object.fromEntries() keeps the last value of a repeated key, they win. getEggTierForSpecies()
 * then looks a species up by its root.
 */
import { EggTier } from "../../core/enums/egg";
import { SpeciesId as S } from "../../core/enums/species-id";
import type { CritterSpeciesForm } from "../species/critter-species";
import { starterRows } from "./table";

/** The starter costs that each tier stands for. */
export const eggTierCosts: Record<EggTier, [lowest: number, highest: number]> = {
  [EggTier.COMMON]: [1, 3],
  [EggTier.RARE]: [4, 5],
  [EggTier.EPIC]: [6, 7],
  [EggTier.LEGENDARY]: [8, 9],
};

/** Those that are harder or easier to come by than their cost says. */
// oxfmt-ignore
const EXCEPTIONS: [EggTier, S[]][] = [
  [EggTier.RARE, [
    S.PALUMI_WELLIT, S.PALUMI_DOILIT, S.PALUMI_TAMBLIN, S.WENDMOOR_TAMBLIN, S.WENDMOOR_LODGIT, S.WENDMOOR_FORBRELLA,
    S.WENDMOOR_ROBLET, S.WENDMOOR_BINLAMB, S.WENDMOOR_DIALTON, S.KORVANNE_OCHRIT, S.KORVANNE_SULPHIT, S.SHYETI,
    S.SNANGEL, S.OSSICLE, S.STARLARV, S.MIRAGILL, S.KINDLORE, S.WICKFAWN, S.DRIFTFOAL, S.CROMLECK, S.HALFHORSE,
    S.NEONEWT, S.RESINET, S.LIMBORN, S.NITELING, S.PETALOST,

    S.FERMINK, S.COASTLINGER, S.MONTIGOAT, S.BOOTSTRAPTOR, S.LIFTNOT, S.NONWHALE, S.ARBOFAUX, S.BOVIFAUX, S.PLUVIFAUX,
    S.DOMIFAUX, S.AVIFAUX, S.PISCIFAUX,
  ]],
  [EggTier.EPIC, [
    S.TROLLKIN, S.SIROCCRA, S.GARLANDE, S.CHIMERIX, S.TOLLCUB, S.MAWLEN, S.ZENOTOISE, S.LIARADDER, S.BURIDONK,
    S.THESEAGULL, S.RAVENOT, S.GRANDPOWL, S.SORITOAD, S.CROCODILEMMA, S.SURPRIZARD, S.RUSSACK, S.QUANTABBY,
    S.HILBEEHIVE, S.MOBIWORM, S.TWINSWIFT, S.VOTUNA, S.MASKELLE, S.ETERNAL_LISETTE, S.BLOODMOON_GORVATH, S.OMBRIN,
    S.SHOESTONE, S.COFFREY, S.COMMADDER, S.SNEEZWYRM,

    S.TERRANOVA, S.MOORVENNA,
  ]],
];

/**
 * Only the upper bounds are compared, in rising order: a cost of 5 is too much for COMMON with its
 * 3 and fits RARE. Whatever is above 7 falls through to LEGENDARY, even beyond that tier's own 9.
 */
const tierOfCost = (cost: number): EggTier =>
  [EggTier.COMMON, EggTier.RARE, EggTier.EPIC].find((tier) => cost <= eggTierCosts[tier][1]) ?? EggTier.LEGENDARY;

/** Every starter has one, and nobody else. */
export const speciesEggTiers: Partial<Record<S, EggTier>> = Object.fromEntries([
  ...starterRows.map(([species, cost]) => [species, tierOfCost(cost)]),
  ...EXCEPTIONS.flatMap(([tier, list]) => list.map((species) => [species, tier])),
]);

/** The tier of the egg from which its line hatches. */
export function getEggTierForSpecies(species: CritterSpeciesForm): EggTier | undefined {
  // Later stages have no entry of their own, hence the root; a root that isn't in the table gives
  // undefined.
  return speciesEggTiers[species.getRootSpeciesId()];
}
