/** Touch controls and vibration are offered only where this is true. */
export function isTouchCapable(): boolean {
  return window.matchMedia("(hover: none), (pointer: coarse)").matches || navigator.maxTouchPoints >= 1;
}

export function isMobileBrowser(): boolean {
  return /android|iphone|ipad|ipod|mobile/i.test(navigator.userAgent);
}
