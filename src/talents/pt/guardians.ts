import type { SpeciesId } from "../../core/enums/species-id";
import type { Critter } from "../../field/critter";

// No wave has a guardian yet, so every answer is the neutral one.

/** The boss that guards a wave of the PT mode. */
export interface GuardianBossConfig {
  waveIndex: number;
  speciesPool: SpeciesId[];
  segments: number;
  /** Items more than the best equipped creature of the player holds. */
  itemBonus: number;
  rewardPt: number;
}

export function getGuardianBossConfig(_waveIndex: number): GuardianBossConfig | undefined {
  return undefined;
}

export function buildGuardianTalentIds(_guardian: GuardianBossConfig, _species: SpeciesId): string[] {
  return [];
}

/** A line for each talent of a guardian. */
export function buildGuardianTalentLines(_critter: Critter): string[] {
  return [];
}
