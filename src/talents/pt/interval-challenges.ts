// Challenges for a stretch of waves are switched off in the PT mode: none is ever active, so none changes anything.

export const isIntervalChallengeEnabled = (): boolean => false;

export const getActiveChallenge = (): { name: string; shortDesc: string } | null => null;

export const getEnemyLevelBonus = (): number => 0;

export const getExpMultiplier = (): number => 1;

/** The PT of a challenge that was met and not paid yet. */
export const settlePendingChallengeReward = (): number => 0;
