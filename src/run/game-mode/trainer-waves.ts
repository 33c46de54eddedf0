export function isWaveTrainer(..._: any[]): any {
  throw new Error("waveRules.isWaveTrainer is not there yet");
}
export function isTrainerBoss(..._: any[]): any {
  throw new Error("waveRules.isTrainerBoss is not there yet");
}
