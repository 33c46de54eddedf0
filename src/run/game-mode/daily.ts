export function getOverrideSpecies(..._: any[]): any {
  throw new Error("daily.getOverrideSpecies is not there yet");
}
