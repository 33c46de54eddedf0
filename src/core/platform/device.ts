/** Touch controls and vibration are offered only where this is true. */
export function isTouchCapable(): boolean {
  return window.matchMedia("(hover: none), (pointer: coarse)").matches || navigator.maxTouchPoints >= 1;
}

export function isMobileDevice(): boolean {
  return /Android|webOS|iPhone|iPad|iPod|BlackBerry|IEMobile|Opera Mini/i.test(navigator.userAgent);
}
