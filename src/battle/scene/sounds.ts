export function playSound(..._: any[]): any {
  throw new Error("sounds.playSound is not there yet");
}
export function updateSoundVolume(..._: any[]): any {
  throw new Error("sounds.updateSoundVolume is not there yet");
}
