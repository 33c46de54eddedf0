import { SpeciesId } from "../../core/enums/species-id";
import { TalentId } from "../../core/enums/talent";
import type { Critter } from "../../field/critter";
import { getCurrentWave, riseAgain } from "./battle";
import { isPlayerSpeciesTalentActive } from "./release";

// Glitch Bird: what should have knocked Tirrel out makes it stronger.

const SPECIES = [SpeciesId.TIRREL];
const SURVIVALS_A_WAVE = 3;

export const isBugYanActiveFor = (critter: Critter): boolean =>
  isPlayerSpeciesTalentActive(critter, SPECIES, TalentId.BUG_YAN);

function syncBugYanWaveState({ customCritterData: data }: Critter): void {
  if (data.bugYanWave !== getCurrentWave()) {
    data.bugYanWave = getCurrentWave();
    data.bugYanTriggersThisWave = 0;
  }
}

export function getSurvivalsLeft(critter: Critter): number {
  syncBugYanWaveState(critter);
  return Math.max(SURVIVALS_A_WAVE - critter.customCritterData.bugYanTriggersThisWave, 0);
}

export function tryBugYanProtection(critter: Critter): boolean {
  if (!isBugYanActiveFor(critter) || getSurvivalsLeft(critter) === 0) {
    return false;
  }
  critter.customCritterData.bugYanTriggersThisWave++;
  critter.customCritterData.bugYanPermanentStacks++;
  riseAgain(critter);
  critter.calculateStats();
  void critter.updateInfo();
  return true;
}

/** Of Attack and Speed. */
export function getBugYanPermanentStatMultiplier(critter: Critter): number {
  return isBugYanActiveFor(critter) ? 1 + 0.05 * critter.customCritterData.bugYanPermanentStacks : 1;
}
