export function cachedFetch(..._: any[]): any {
  throw new Error("assets.cachedFetch is not there yet");
}
export function initVariantData(..._: any[]): any {
  throw new Error("assets.initVariantData is not there yet");
}
export function initExpSprites(..._: any[]): any {
  throw new Error("assets.initExpSprites is not there yet");
}
export function hasExpSprite(..._: any[]): any {
  throw new Error("assets.hasExpSprite is not there yet");
}
export function loadCritterAtlas(..._: any[]): any {
  throw new Error("assets.loadCritterAtlas is not there yet");
}
export function loadCritterVariantAssets(..._: any[]): any {
  throw new Error("assets.loadCritterVariantAssets is not there yet");
}
export function initStarterColors(..._: any[]): any {
  throw new Error("assets.initStarterColors is not there yet");
}
export function getActiveKeys(..._: any[]): any {
  throw new Error("assets.getActiveKeys is not there yet");
}
