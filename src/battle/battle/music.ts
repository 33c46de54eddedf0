export function getBgmOverride(..._: any[]): any {
  throw new Error("music.getBgmOverride is not there yet");
}
