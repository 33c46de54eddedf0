import type { SpeciesId } from "../core/enums/species-id";
import type { Critter } from "../field/critter";

// What talents and the PT mode change about a wave. None can be taken yet, so every answer is the neutral one.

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

/** A line for each talent of a guardian. */
export function buildGuardianTalentLines(_critter: Critter): string[] {
  return [];
}

export function getEnemyLevelBonus(): number {
  return 0;
}

export function getDynamicBalanceManager(): { isTrainerWave(waveIndex: number): boolean } {
  return { isTrainerWave: () => false };
}

export function startWaveOfTalents(_waveIndex: number): void {}

export function resetEnemyTalentManager(): void {}

export function resetTalentManager(): void {}

export function resetSuperBackpackManager(): void {}

export function getSuperBackpackManager(): {
  isActivated(): boolean;
  getItemCount(): number;
  onTurnEnd(waveIndex: number): void;
} {
  return { isActivated: () => false, getItemCount: () => 0, onTurnEnd: () => {} };
}

/** The challenge of the PT mode's present stretch. */
export function getActiveChallenge(): { name: string; shortDesc: string } | null {
  return null;
}
