import { ask } from "../../../battle/moments";
import { Gender, Nature } from "../../../core/enums/creature";
import { BiomeId } from "../../../core/enums/world";
import { SpeciesId } from "../../../core/enums/species-id";
import { getEnumValues } from "../../../core/enumerations";
import { globalScene } from "../../../core/global-scene";
import { Overrides } from "../../../core/overrides";
import { randSeedInt } from "../../../core/random";
import { variantData, type Variant } from "../../../core/rules/variants";
import { critterEvolutions } from "../../../data/evolutions/critter-evolutions";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { hasPrevolution } from "../../../data/species/lineage";
import type { Critter } from "../../critter";

// What luck decides about a creature.

const SHINY_THRESHOLD = 64;
const HIDDEN_ABILITY_CHANCE = 256;
/** What thresholds are measured against. */
const THRESHOLD_RANGE = 65536;

/** Draws twice, whatever abilities there are, and answers the place of the ability for the species that is asked about. */
export function rollAbility(critter: Critter): (species: CritterSpecies) => number {
  const isHidden = randSeedInt(HIDDEN_ABILITY_CHANCE * getHiddenAbilityFactor(critter)) === 0;
  const index = randSeedInt(2);
  return ({ ability1, ability2, abilityHidden }) => (isHidden && abilityHidden ? 2 : ability1 === ability2 ? 0 : index);
}

/** The player's charms make hidden abilities likelier: they cut the number of which one is hidden. */
function getHiddenAbilityFactor(critter: Critter): number {
  return critter.hasTrainer() ? 1 : ask("hiddenAbilityOdds", {}, 1);
}

export function tryRerollHiddenAbilitySeed(
  critter: Critter,
  thresholdOverride: number | undefined,
  applyItemsToOverride: boolean,
): boolean {
  if (!critter.species.abilityHidden) {
    return false;
  }
  let threshold = thresholdOverride ?? HIDDEN_ABILITY_CHANCE;
  if (thresholdOverride === undefined || applyItemsToOverride) {
    threshold = Math.min(threshold / getHiddenAbilityFactor(critter), THRESHOLD_RANGE);
  }
  if (randSeedInt(THRESHOLD_RANGE) < threshold) {
    critter.abilityIndex = 2;
  }
  return critter.abilityIndex === 2;
}

/** Follows from the id, for both halves of a fused creature. */
export function generateGender(critter: Critter, species: CritterSpecies): Gender {
  if (species.malePercent === null) {
    return Gender.GENDERLESS;
  }
  return (critter.id % 256) * 0.390625 < species.malePercent ? Gender.MALE : Gender.FEMALE;
}

/** As another species it keeps its own where that has it. */
export function genderAs(critter: Critter, species: CritterSpecies): Gender {
  const { gender } = critter;
  const { malePercent } = species;
  const isKept =
    malePercent !== null && gender !== Gender.GENDERLESS && malePercent !== (gender === Gender.MALE ? 0 : 100);
  return isKept ? gender : generateGender(critter, species);
}

export function generateNature(critter: Critter, candidates: Nature[] = getEnumValues(Nature)): void {
  critter.setNature(candidates[randSeedInt(candidates.length)]!);
}

/** Draws nothing: the ids of player and creature decide. */
export function trySetShiny(critter: Critter, thresholdOverride: number | undefined): boolean {
  if (globalScene.gameMode.isEndless && globalScene.arena?.biomeType === BiomeId.END) {
    return false;
  }
  const { trainerId, secretId } = globalScene.gameData;
  const distance = trainerId ^ secretId ^ (critter.id >>> 16) ^ (critter.id & 0xffff);
  critter.shiny = distance < (thresholdOverride ?? getBoostedShinyThreshold(critter, SHINY_THRESHOLD));
  if (critter.shiny) {
    critter.initShinySparkle();
  }
  return critter.shiny;
}

export function trySetShinySeed(
  critter: Critter,
  thresholdOverride: number | undefined,
  applyItemsToOverride: boolean,
): boolean {
  let threshold = thresholdOverride ?? SHINY_THRESHOLD;
  if (thresholdOverride === undefined || applyItemsToOverride) {
    threshold = getBoostedShinyThreshold(critter, threshold);
  }
  critter.shiny = randSeedInt(THRESHOLD_RANGE) < threshold;
  if (critter.shiny) {
    critter.variant = critter.generateShinyVariant();
    critter.luck = critter.variant + 1 + (critter.fusionShiny ? critter.fusionVariant + 1 : 0);
    critter.initShinySparkle();
  }
  return critter.shiny;
}

function getBoostedShinyThreshold(critter: Critter, threshold: number): number {
  const { eventManager } = globalScene;
  const boosted = eventManager.isEventActive() ? threshold * eventManager.getShinyMultiplier() : threshold;
  return critter.hasTrainer() ? boosted : ask("shinyThreshold", {}, boosted);
}

/** The same for the same creature all through a wave. */
export function generateShinyVariant(critter: Critter): Variant {
  const { speciesId } = critter.species;
  const formKey = critter.getFormKey();
  if (!critter.shiny || !((formKey && `${speciesId}-${formKey}` in variantData) || speciesId in variantData)) {
    return 0;
  }
  let drawn = 0;
  globalScene.executeWithSeedOffset(() => (drawn = randSeedInt(10)), critter.id, globalScene.waveSeed);
  return drawn >= 4 ? 0 : drawn >= 1 ? 1 : 2;
}

export function generateFusionSpecies(critter: Critter, forStarter: boolean): void {
  const getAbilityIndex = rollAbility(critter);
  const override = critter.isPlayer()
    ? forStarter && Overrides.STARTER_FUSION_SPECIES_OVERRIDE
    : Overrides.OPP_FUSION_SPECIES_OVERRIDE;
  const filter = forStarter
    ? (other: CritterSpecies) => isStarterPartner(other) && other !== critter.species
    : critter.species.getCompatibleFusionSpeciesFilter();
  const partner = override
    ? getCritterSpecies(override)!
    : globalScene.randomSpecies(globalScene.currentBattle?.waveIndex ?? 0, critter.level, {
        speciesFilter: filter,
        keepsEvolved: true,
      });

  critter.fusionSpecies = partner;
  critter.fusionAbilityIndex = getAbilityIndex(partner);
  critter.fusionShiny = critter.shiny;
  critter.fusionVariant = critter.variant;
  critter.fusionGender = generateGender(critter, partner);
  critter.fusionFormIndex = globalScene.getSpeciesFormIndex(partner, critter.fusionGender, critter.getNature(), true);
  critter.fusionLuck = critter.luck;
  critter.generateName();
}

function isStarterPartner(species: CritterSpecies): boolean {
  return (
    species.speciesId in critterEvolutions &&
    !hasPrevolution(species.speciesId) &&
    !species.isLegend() &&
    !species.isTrainerForbidden() &&
    species.speciesId !== SpeciesId.PLIMM
  );
}
