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

/** How much stronger a late trainer of the talent mode is than others. */
export interface TrainerScaling {
  levelBonus: number;
  statsMultiplier: number;
  itemCount: number;
}

interface DynamicBalanceManager {
  isEnabled(): boolean;
  isTrainerWave(waveIndex: number): boolean;
  isRetreatPoint(waveIndex: number): boolean;
  calculateTrainerScaling(waveIndex: number): TrainerScaling;
}

const UNBALANCED: DynamicBalanceManager = {
  isEnabled: () => false,
  isTrainerWave: () => false,
  isRetreatPoint: () => false,
  calculateTrainerScaling: () => ({ levelBonus: 0, statsMultiplier: 1, itemCount: 0 }),
};

export const getDynamicBalanceManager = (): DynamicBalanceManager => UNBALANCED;

export function buildGuardianTalentIds(_guardian: GuardianBossConfig, _species: SpeciesId): string[] {
  return [];
}

export function getEnemyTalentManager(): { setTalents(talentIds: string[]): void } {
  return { setTalents: () => {} };
}

/** The PT of a stretch's challenge that was met and not paid yet. */
export function settlePendingChallengeReward(): number {
  return 0;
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
