export function updateFieldScale(..._: any[]): any {
  throw new Error("overlays.updateFieldScale is not there yet");
}
export function setFieldScale(..._: any[]): any {
  throw new Error("overlays.setFieldScale is not there yet");
}
export function showFieldOverlay(..._: any[]): any {
  throw new Error("overlays.showFieldOverlay is not there yet");
}
export function hideFieldOverlay(..._: any[]): any {
  throw new Error("overlays.hideFieldOverlay is not there yet");
}
export function showShopOverlay(..._: any[]): any {
  throw new Error("overlays.showShopOverlay is not there yet");
}
export function hideShopOverlay(..._: any[]): any {
  throw new Error("overlays.hideShopOverlay is not there yet");
}
export function updateShopOverlayOpacity(..._: any[]): any {
  throw new Error("overlays.updateShopOverlayOpacity is not there yet");
}
export function toggleInvert(..._: any[]): any {
  throw new Error("overlays.toggleInvert is not there yet");
}
