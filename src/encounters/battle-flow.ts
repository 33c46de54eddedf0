// How an encounter takes part in its battle. Nobody has written one yet, so none does.

/** Once an encounter, when its first turn begins. */
export function handleMysteryEncounterBattleStartEffects(): void {}

/** Whether the encounter takes the turn into its own hands. */
export function handleMysteryEncounterTurnStartEffects(): boolean {
  return false;
}

export function handleMysteryEncounterVictory(_addHealPhase: boolean, _isExpOnly: boolean): void {}
