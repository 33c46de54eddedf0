import { starterColors } from "../../battle/scene/assets";
import { PassiveAttr } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import type { CritterSpecies } from "../../data/species/critter-species";
import {
  getPassiveCandyCount,
  getSameSpeciesEggCandyCounts,
  getValueReductionCandyCounts,
  speciesStarterCosts,
} from "../../data/starters/starter-costs";

/** In candies. What is bought already has no price. */
export interface UpgradePrices {
  passive?: number;
  costReduction?: number;
  egg: number;
}

/** The setting that tells of upgrades. */
const [NO_NOTICE, PASSIVES_ONLY] = [0, 1];

export function getUpgradePrices(speciesId: SpeciesId): UpgradePrices {
  const cost = speciesStarterCosts[speciesId]!;
  const { passiveAttr, valueReduction } = globalScene.gameData.starterData[speciesId]!;
  return {
    passive: passiveAttr & PassiveAttr.UNLOCKED ? undefined : getPassiveCandyCount(cost),
    costReduction: getValueReductionCandyCounts(cost)[valueReduction],
    egg: getSameSpeciesEggCandyCounts(cost),
  };
}

const canPayFor = (upgrade: keyof UpgradePrices) => (speciesId: SpeciesId) =>
  globalScene.gameData.starterData[speciesId]!.candyCount >= (getUpgradePrices(speciesId)[upgrade] ?? Infinity);

export const isPassiveAvailable = canPayFor("passive");
export const isValueReductionAvailable = canPayFor("costReduction");
export const isSameSpeciesEggAvailable = canPayFor("egg");

/** Whether its cell tells that something can be bought. Only the first of a line has candies. */
export function hasUpgradeNotice(species: CritterSpecies): boolean {
  const { candyUpgradeNotification: setting } = globalScene;
  const id = species.speciesId;
  if (setting === NO_NOTICE || species.getRootSpeciesId() !== id) {
    return false;
  }
  return (
    isPassiveAvailable(id) ||
    (setting !== PASSIVES_ONLY && (isValueReductionAvailable(id) || isSameSpeciesEggAvailable(id)))
  );
}

export const getCandyColors = (speciesId: SpeciesId): [candy: string, overlay: string] =>
  starterColors[speciesId] ?? ["ffffff", "ffffff"];
