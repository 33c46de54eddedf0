import type { EggSourceType, EggTier } from "../../core/enums/egg";
import type { SpeciesId } from "../../core/enums/species-id";
import type { VariantTier } from "../../core/enums/creature";

const IDS_PER_TIER = 2 ** 30;

interface StoredEgg extends Partial<EggData> {
  id: number;
  gachaType?: EggSourceType;
}

/** An egg as the save holds it. */
export class EggData {
  id: number;
  tier: EggTier;
  sourceType?: EggSourceType;
  hatchWaves: number;
  timestamp: number;
  variantTier: VariantTier;
  isShiny: boolean;
  /** 0 in early saves, which rolled the species only at the hatch. */
  species: SpeciesId | 0;
  eggMoveIndex: number;
  overrideHiddenAbility: boolean;

  constructor(source: StoredEgg) {
    this.id = source.id;
    this.tier = source.tier ?? (Math.floor(source.id / IDS_PER_TIER) as EggTier);
    this.sourceType = source.species === 0 ? (source.gachaType ?? source.sourceType) : source.sourceType;
    this.hatchWaves = source.hatchWaves!;
    this.timestamp = source.timestamp!;
    this.variantTier = source.variantTier!;
    this.isShiny = source.isShiny!;
    this.species = source.species!;
    this.eggMoveIndex = source.eggMoveIndex!;
    this.overrideHiddenAbility = source.overrideHiddenAbility!;
  }

  toEgg(): Egg {
    return new Egg(this);
  }
}

/** A creature that waits to hatch. Nobody lays any yet; those of a save are kept as they are. */
export class Egg extends EggData {}
