import { TalentId } from "../../core/enums/talent";
import type { Critter } from "../../field/critter";
import { passingState, savedState } from "../../field/system-state";
import { figuresOf } from "../catalogue/figures";
import { riseAgain } from "./battle";
import { isPlayerSpeciesTalentActive } from "./release";

// Glitch Bird: what should have knocked Tirrel out makes it stronger.

const { species } = figuresOf(TalentId.BUG_YAN);
const SURVIVALS_A_WAVE = 3;
const HEALED_SHARE = 0.5;

const bugYan = savedState("bugYan", { permanentStacks: 0 });
const thisWave = passingState("wave", { survivals: 0 });

export const isBugYanActiveFor = (critter: Critter): boolean =>
  isPlayerSpeciesTalentActive(critter, species, TalentId.BUG_YAN);

export const getBugYanStacks = (critter: Critter): number => bugYan(critter).permanentStacks;

export const getSurvivalsLeft = (critter: Critter): number => SURVIVALS_A_WAVE - thisWave(critter).survivals;

export function tryBugYanProtection(critter: Critter): boolean {
  if (!isBugYanActiveFor(critter) || getSurvivalsLeft(critter) === 0) {
    return false;
  }
  thisWave(critter).survivals++;
  bugYan(critter).permanentStacks++;
  riseAgain(critter, HEALED_SHARE);
  critter.calculateStats();
  void critter.updateInfo();
  return true;
}

/** Of Attack and Speed. */
export function getBugYanPermanentStatMultiplier(critter: Critter): number {
  return isBugYanActiveFor(critter) ? 1 + 0.05 * bugYan(critter).permanentStacks : 1;
}
