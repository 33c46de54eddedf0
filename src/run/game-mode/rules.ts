export function getModeName(..._: any[]): any {
  throw new Error("rules.getModeName is not there yet");
}
export function getStartingLevel(..._: any[]): any {
  throw new Error("rules.getStartingLevel is not there yet");
}
export function getStartingMoney(..._: any[]): any {
  throw new Error("rules.getStartingMoney is not there yet");
}
export function getStartingBiome(..._: any[]): any {
  throw new Error("rules.getStartingBiome is not there yet");
}
export function getClearScoreBonus(..._: any[]): any {
  throw new Error("rules.getClearScoreBonus is not there yet");
}
export function getEnemyModifierChance(..._: any[]): any {
  throw new Error("rules.getEnemyModifierChance is not there yet");
}
export function getShopStatus(..._: any[]): any {
  throw new Error("rules.getShopStatus is not there yet");
}
export function getWaveForDifficulty(..._: any[]): any {
  throw new Error("rules.getWaveForDifficulty is not there yet");
}
export function getMaxWaves(..._: any[]): any {
  throw new Error("rules.getMaxWaves is not there yet");
}
export function isWaveFinal(..._: any[]): any {
  throw new Error("rules.isWaveFinal is not there yet");
}
export function isEryouAbyssBossWave(..._: any[]): any {
  throw new Error("rules.isEryouAbyssBossWave is not there yet");
}
export function isBattleClassicFinalBoss(..._: any[]): any {
  throw new Error("rules.isBattleClassicFinalBoss is not there yet");
}
export function isEndlessWave(..._: any[]): any {
  throw new Error("rules.isEndlessWave is not there yet");
}
export function getMysteryEncounterLegalWaves(..._: any[]): any {
  throw new Error("rules.getMysteryEncounterLegalWaves is not there yet");
}
export function getFixedBattle(..._: any[]): any {
  throw new Error("rules.getFixedBattle is not there yet");
}
