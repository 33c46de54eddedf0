import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { getRandomSpeciesByStarterCost } from "./species";
import { SpeciesId as S } from "../../core/enums/species-id";

/** Never found in the safari, sold or traded. */
// oxfmt-ignore
export const EXCLUDED_PARADOX_SPECIES = [
  S.ZENOTOISE, S.LIARADDER, S.BURIDONK, S.THESEAGULL, S.RAVENOT, S.GRANDPOWL, S.SORITOAD, S.CROCODILEMMA, S.SURPRIZARD,
  S.RUSSACK, S.QUANTABBY, S.HILBEEHIVE, S.MOBIWORM, S.TWINSWIFT, S.FERMINK, S.COASTLINGER, S.MONTIGOAT, S.BOOTSTRAPTOR,
  S.LIFTNOT, S.NONWHALE,
];

/** Starters of the costs 6 to 9 are left in most types, or the deal would fall back on cheap ones. */
// oxfmt-ignore
export const DARK_DEAL_EXCLUDED_SPECIES = [
  ...EXCLUDED_PARADOX_SPECIES,
  S.QUINDLE, S.ARBOFAUX, S.BOVIFAUX, S.PLUVIFAUX, S.DOMIFAUX, S.AVIFAUX, S.PISCIFAUX, S.TUESDAFAUX, S.BABIFAUX,
  S.ADULTIFAUX, S.CHIMERIX, S.TOLLCUB, S.BEARLOW, S.MASKELLE, S.VOTUNA, S.VOTDUA, S.VOTRIA,
  S.CELLARCH, S.HALVORN, S.NOLLABY, S.LUMNAR, S.DOMESHELL, S.VORLAXIS,
  S.KERNELLE, S.AMULISSE, S.NAVIETTE, S.TIDRIN, S.TULLOW, S.CLAVIMONT, S.VEYRITH, S.SORENNE, S.LOGONYMPH, S.INGREDIA,
  S.OLKA, S.CELWYN, S.PRIMAPRINT, S.SKIPHOUR, S.CLOVIRELLE, S.GILDAYE, S.BEGINELLE, S.GREENERSIDE, S.EVERAFTRA,
];

/** A starter of a cost up to 5 that is no legend, myth or paradox. */
export function getRandomOrdinaryStarter(): CritterSpecies {
  return getCritterSpecies(
    getRandomSpeciesByStarterCost([0, 5], EXCLUDED_PARADOX_SPECIES, {
      allowSubLegendary: false,
      allowLegendary: false,
      allowMythical: false,
    }),
  )!;
}

/** Nobody turns into one of these in the weird dream. */
// oxfmt-ignore
export const DREAM_EXCLUDED_SPECIES = [
  ...EXCLUDED_PARADOX_SPECIES,
  S.VORLAXIS, S.QUINDLE, S.HALVORN, S.NOLLABY, S.DOMESHELL, S.BEARLOW, S.MASKELLE, S.TOLLCUB, S.LUMNAR, S.CELLARCH,
  S.ARBOFAUX, S.BOVIFAUX, S.PLUVIFAUX, S.DOMIFAUX, S.AVIFAUX, S.PISCIFAUX, S.MADAMFAUX, S.TUESDAFAUX, S.BABIFAUX,
  S.ADULTIFAUX, S.CHIMERIX, S.REXOMNUS, S.BLADWOLF, S.SHIELDWOLF, S.INEXORYX, S.IMMOVYX,
];

/** What the trading machine offers for a rare creature, from generation 1 on. */
// oxfmt-ignore
export const LEGENDARY_TRADE_OFFERS = [
  [S.SOWENNA,   S.REAPERIS,   S.GARNERTH],
  [S.VELUMIR,   S.SURDAMAR,   S.TACETUR],
  [S.CORALINDE, S.WRACKLINDE, S.GALELINDE],
  [S.NOMENARA,  S.ANNUARA,    S.VISAGARA],
  [S.TEMPESTRA, S.SIROCCRA,   S.KHAMSTRA],
  [S.PROLOGIRA, S.INTRIGARA,  S.EPILOGARA],
  [S.ARBOFAUX,  S.BOVIFAUX,   S.PLUVIFAUX],
  [S.TOLLCUB,   S.ARGENTLINE, S.CLOVIRELLE],
  [S.VOTUNA,    S.VOTDUA,     S.VOTRIA],
];
