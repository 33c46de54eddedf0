/*
 * Carries an egg between the save and the game. The constructor takes the stored fields over and
 * works out a missing tier and an old entry's source; toEgg() builds the living egg, which rolls
 * or defaults whatever is still undefined.
 */
import type { EggSourceType, EggTier } from "../core/enums/egg";
import type { SpeciesId } from "../core/enums/species-id";
import type { VariantTier } from "../core/enums/creature";
import { Egg } from "./egg";
import { IDS_PER_TIER } from "./egg-rolls";

/**
 * The reverse of how Egg draws its ids: those of tier 2 start at 2 * 2 ** 30, so dividing and
 * rounding down gives 2.
 */
const tierOfId = (id: number): EggTier => Math.floor(id / IDS_PER_TIER) as EggTier;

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
    this.tier = source.tier ?? tierOfId(source.id);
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
    const { id, hatchWaves, sourceType, timestamp, species } = this;
    if (!species) {
      // With no species stored, shine, variant and egg move are left to Egg as well; the tier is
      // read from the id, not from the stored field.
      return new Egg({ id, hatchWaves, sourceType, timestamp, tier: tierOfId(id) });
    }
    const { tier, variantTier, isShiny, eggMoveIndex, overrideHiddenAbility } = this;
    const settled = { species, tier, variantTier, isShiny, eggMoveIndex, overrideHiddenAbility };
    return new Egg({ id, hatchWaves, sourceType, timestamp, ...settled });
  }
}
