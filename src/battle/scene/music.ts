export function playBgm(..._: any[]): any {
  throw new Error("music.playBgm is not there yet");
}
export function pauseBgm(..._: any[]): any {
  throw new Error("music.pauseBgm is not there yet");
}
export function resumeBgm(..._: any[]): any {
  throw new Error("music.resumeBgm is not there yet");
}
export function fadeOutBgm(..._: any[]): any {
  throw new Error("music.fadeOutBgm is not there yet");
}
export function fadeAndSwitchBgm(..._: any[]): any {
  throw new Error("music.fadeAndSwitchBgm is not there yet");
}
export function getBgmLoopPoint(..._: any[]): any {
  throw new Error("music.getBgmLoopPoint is not there yet");
}
export function playSoundWithoutBgm(..._: any[]): any {
  throw new Error("music.playSoundWithoutBgm is not there yet");
}
