export function addFieldSprite(..._: any[]): any {
  throw new Error("sprites.addFieldSprite is not there yet");
}
export function addCritterSprite(..._: any[]): any {
  throw new Error("sprites.addCritterSprite is not there yet");
}
export function initCritterSprite(..._: any[]): any {
  throw new Error("sprites.initCritterSprite is not there yet");
}
export function addCritterIcon(..._: any[]): any {
  throw new Error("sprites.addCritterIcon is not there yet");
}
