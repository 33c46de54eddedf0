/*
 * Lays, describes and hatches eggs. The constructor settles everything in #roll(), where later
 * steps build on earlier ones, and a pulled egg is then counted and added to those held.
 * generatePlayerCritter() later turns the settled values into a creature, with further draws
 * seeded by the id. Waves, names and pictures differ for a Tullow egg, which isTullowEgg() tells
 * by tier and id until a species is set, and by the species from then on.
 */
import { VariantTier } from "../core/enums/creature";
import { EggSourceType, EggTier } from "../core/enums/egg";
import { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import { Overrides } from "../core/overrides";
import { randInt, randSeedInt } from "../core/random";
import { getIvsFromId } from "../core/rules/stats";
import { variantData } from "../core/rules/variants";
import { t } from "../core/text/i18n";
import { getCritterSpecies } from "../data/species/all-species";
import { speciesEggTiers } from "../data/starters/egg-tiers";
import type { PlayerCritter } from "../field/player-critter";
import * as rolls from "./egg-rolls";
import { getLegendaryGachaSpeciesForTimestamp, isTullowKind, rollSpecies } from "./egg-species";

/** Nothing is pulled or bought beyond it. */
export const MAX_EGGS = 99;
export const HIDDEN_ABILITY_INDEX = 2;

const TULLOW_EVERY = 204;
const TULLOW_WAVES = 5;

/**
 * `pulls` names the statistic that a pulled egg of the tier raises besides the total; common ones
 * have none.
 */
const TIERS = {
  [EggTier.COMMON]: { waves: 1, name: "egg:defaultTier", pulls: null },
  [EggTier.RARE]: { waves: 2, name: "egg:greatTier", pulls: "rareEggsPulled" },
  [EggTier.EPIC]: { waves: 5, name: "egg:ultraTier", pulls: "epicEggsPulled" },
  [EggTier.LEGENDARY]: { waves: 5, name: "egg:masterTier", pulls: "legendaryEggsPulled" },
} as const;

const HATCH_HINTS: [mostWaves: number, key: string][] = [
  [5, "egg:hatchWavesMessageSoon"],
  [15, "egg:hatchWavesMessageClose"],
  [50, "egg:hatchWavesMessageNotClose"],
  [Infinity, "egg:hatchWavesMessageLongTime"],
];

/** What is left out is rolled. */
export interface EggCreateOptions {
  /** From a machine: it counts for pity and statistics, and adds itself to the held eggs. */
  pulled?: boolean;
  sourceType?: EggSourceType;
  tier?: EggTier;
  id?: number;
  hatchWaves?: number;
  timestamp?: number;
  isShiny?: boolean;
  variantTier?: VariantTier;
  /** Its tier holds over the one given. */
  species?: SpeciesId;
  overrideHiddenAbility?: boolean;
  eggMoveIndex?: number;
  /** Where it comes from, in place of the usual words. Not saved. */
  eggDescriptor?: string;
}

/** A creature that waits to hatch. Only `hatchWaves` changes once it is laid. */
export class Egg {
  id = 0;
  tier = EggTier.COMMON;
  readonly sourceType?: EggSourceType;
  hatchWaves = 0;
  readonly timestamp: number;
  /** 0 only while it is being laid. */
  species = 0 as SpeciesId;
  isShiny = false;
  variantTier = VariantTier.STANDARD;
  eggMoveIndex = 0;
  readonly overrideHiddenAbility: boolean;
  readonly eggDescriptor?: string;

  constructor(options: EggCreateOptions = {}) {
    this.sourceType = options.sourceType;
    this.timestamp = options.timestamp ?? Date.now();
    this.overrideHiddenAbility = options.overrideHiddenAbility ?? false;
    this.eggDescriptor = options.eggDescriptor;
    // The source and the timestamp have to be set by now, since the rolls read them from the egg.
    rolls.withFreshDraws(() => this.#roll(options));
    if (options.pulled) {
      this.#increasePullStatistic();
      this.addEggToGameData();
    }
  }

  #roll(options: EggCreateOptions): void {
    this.tier = options.tier ?? Overrides.EGG_TIER_OVERRIDE ?? rolls.rollEggTier(this.sourceType);
    if (options.pulled) {
      this.tier = rolls.checkForPityTierOverrides(this.tier, this.sourceType);
    }
    // The id starts at tier * 2 ** 30, so it has to be drawn after pity has had its say. A given
    // species may still change the tier below, but not the id.
    this.id = options.id ?? randInt(rolls.IDS_PER_TIER, rolls.IDS_PER_TIER * this.tier);
    this.hatchWaves = options.hatchWaves ?? this.getEggTierDefaultHatchWaves();
    this.isShiny = options.isShiny ?? (Overrides.EGG_SHINY_OVERRIDE || rolls.rollShiny(this.sourceType));
    this.variantTier = options.variantTier ?? Overrides.EGG_VARIANT_OVERRIDE ?? rolls.rollVariant(this.isShiny);
    // rollSpecies() asks isTullowEgg(), which must still see a species of 0 here and go by the id.
    this.species = options.species ?? rollSpecies(this);
    if (options.species) {
      // A given species brings its own tier, so the waves set above for the earlier tier are
      // worked out again.
      this.tier = this.getEggTier() ?? this.tier;
      this.hatchWaves = options.hatchWaves ?? this.getEggTierDefaultHatchWaves();
    }
    // A save may be read before the list of variants is there, and must not lose its rare eggs by that.
    const areVariantsKnown = Object.keys(variantData).length > 0;
    if (areVariantsKnown && !getCritterSpecies(this.species)?.hasVariants()) {
      this.variantTier = VariantTier.STANDARD;
    }
    // Comes last because the odds of the rare move depend on the final tier and species.
    this.eggMoveIndex = options.eggMoveIndex ?? rolls.rollEggMoveIndex(this);
  }

  #increasePullStatistic(): void {
    const { gameStats } = globalScene.gameData;
    const { pulls } = TIERS[this.tier];
    gameStats.eggsPulled++;
    if (this.isTullowEgg()) {
      gameStats.tullowEggsPulled++;
      // The waves were settled before the species was drawn, when only the tier counted.
      this.hatchWaves = TULLOW_WAVES;
    } else if (pulls) {
      gameStats[pulls]++;
    }
  }

  addEggToGameData(): void {
    globalScene.gameData.eggs.push(this);
  }

  /** The same egg always makes the same draws. The creature joins no party: whoever asks for it destroys it. */
  generatePlayerCritter(): PlayerCritter {
    let critter!: PlayerCritter;
    // The id as offset to a fixed seed makes the hatch repeatable. A draw added, dropped or moved
    // in #hatch() would change what the eggs in existing saves turn into.
    globalScene.executeWithSeedOffset(() => (critter = this.#hatch()), this.id, rolls.EGG_SEED);
    return critter;
  }

  #hatch(): PlayerCritter {
    const isBought = this.sourceType === EggSourceType.SAME_SPECIES_EGG;
    const isTullow = isBought && this.species === SpeciesId.TIDRIN && randSeedInt(8) === 0;
    const species = getCritterSpecies(isTullow ? SpeciesId.TULLOW : this.species)!;
    // The draw stands before the override so that it is taken either way; the other way round, an
    // egg with the override would shift the draw for the IVs.
    const isHidden = randSeedInt(isBought ? 8 : 192) === 0 || this.overrideHiddenAbility;
    const abilityIndex = isHidden && species.abilityHidden ? HIDDEN_ABILITY_INDEX : undefined;
    const critter = globalScene.addPlayerCritter(species, 1, { abilityIndex, shiny: false });
    // The creature is made without shine and then gets what was settled when the egg was laid.
    critter.shiny = this.isShiny;
    critter.variant = this.variantTier;
    const second = getIvsFromId(randSeedInt(2 ** 32 - 1));
    // Each stat keeps the higher of two values: 12 and 27 give 27.
    critter.ivs = critter.ivs.map((iv, stat) => Math.max(iv, second[stat]!));
    return critter;
  }

  isTullowEgg(): boolean {
    // While no species is set, a common egg is one if its id is divisible by 204: 408 is, 409
    // isn't. Afterwards the species alone decides.
    return this.species ? isTullowKind(this.species) : this.tier === EggTier.COMMON && this.id % TULLOW_EVERY === 0;
  }

  /** Names its pictures. */
  getKey(): string {
    return this.isTullowEgg() ? "tullow" : String(this.tier);
  }

  /** The tier that its species belongs to. */
  getEggTier(): EggTier | undefined {
    return speciesEggTiers[this.species];
  }

  getEggTierDefaultHatchWaves(tier = this.tier): number {
    return isTullowKind(this.species) ? TULLOW_WAVES : TIERS[tier].waves;
  }

  /** The name of its tier. */
  getEggDescriptor(): string {
    return this.isTullowEgg() ? getCritterSpecies(SpeciesId.TULLOW)!.name : t(TIERS[this.tier].name);
  }

  /** Where it comes from. */
  getEggTypeDescriptor(): string {
    if (this.eggDescriptor) {
      // Not kept in the save, so an egg that was loaded goes by its source instead.
      return this.eggDescriptor;
    }
    switch (this.sourceType) {
      case EggSourceType.SAME_SPECIES_EGG:
        return t("egg:sameSpeciesEgg", { species: getCritterSpecies(this.species)!.name });
      case EggSourceType.GACHA_LEGENDARY: {
        // Goes by the egg's own timestamp, so the name doesn't change with today's creature.
        const featured = getCritterSpecies(getLegendaryGachaSpeciesForTimestamp(this.timestamp))!;
        return `${t("egg:gachaTypeLegendary")} (${featured.name})`;
      }
      case EggSourceType.GACHA_SHINY:
        return t("egg:gachaTypeShiny");
      case EggSourceType.GACHA_MOVE:
        return t("egg:gachaTypeMove");
      case EggSourceType.EVENT:
        return t("egg:eventType");
      default:
        console.warn("getEggTypeDescriptor case not defined. Returning default empty string");
        return "";
    }
  }

  getEggHatchWavesMessage(): string {
    // The first bound that isn't exceeded counts: 5 waves still give the first message, 6 the
    // second. Infinity makes sure that one is found.
    return t(HATCH_HINTS.find(([mostWaves]) => this.hatchWaves <= mostWaves)![1]);
  }
}
