import { SpeciesId } from "../../core/enums/species-id";

/** What every new player owns: a grass, a fire and a water line of each generation. */
// oxfmt-ignore
export const defaultStarterSpecies: SpeciesId[] = [
  SpeciesId.HEDLIN, SpeciesId.SOOTKIN, SpeciesId.SHELLIP,
  SpeciesId.CULMIT, SpeciesId.LAMPUP, SpeciesId.CLEPSIT,
  SpeciesId.ACORSAIR, SpeciesId.BRAZIET, SpeciesId.PETRILL,
  SpeciesId.WHISTMOT, SpeciesId.PITNARY, SpeciesId.PADDOLIN,
  SpeciesId.FEATHERWORT, SpeciesId.WOKKIT, SpeciesId.DRANTLE,
  SpeciesId.BUDDLET, SpeciesId.WICKFAWN, SpeciesId.GONDOLET,
  SpeciesId.TAROPIR, SpeciesId.HATCHINDER, SpeciesId.LAPPLE,
  SpeciesId.THISTLIN, SpeciesId.STOKEMOLE, SpeciesId.PUDDLEEN,
  SpeciesId.TUMBLET, SpeciesId.FUMELLA, SpeciesId.MIRAGILL,
];
