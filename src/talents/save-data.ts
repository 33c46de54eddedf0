/** The talents of a run as its save holds them. Nobody can take one yet; those of a save are left alone. */
export interface TalentSaveData {
  acquiredTalents: unknown[];
  history: TalentHistoryEntry[];
  refreshCount: number;
  pityCounter: number;
  superBackpack?: object;
}

export interface TalentHistoryEntry {
  talentId: string;
  talentName: string;
  wave: number;
}

export function getTalentSaveData(): TalentSaveData | undefined {
  return undefined;
}

export function restoreTalents(_data: TalentSaveData): void {}

export function refreshTalentHud(): void {}

/** Forces trainer waves where the game mode balances a run as it goes. */
export function setDynamicBalance(_isEnabled: boolean): void {}
