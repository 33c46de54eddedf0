/** The frames of an atlas, as the engine reads them. */
export interface FrameList {
  frames: Record<string, { frame: { x: number; y: number; w: number; h: number } }>;
}

/**
 * An idle movement in a sixteenth of the letters, as there are thousands: drawings of one size lie side by side, and
 * `shown` tells which of them the frames "0001.png" and on are.
 */
export interface Reel {
  reel: { w: number; h: number; shown: readonly number[] };
}

export function toFrameList(file: FrameList | Reel): FrameList {
  if (!("reel" in file)) {
    return file;
  }
  const { w, h, shown } = file.reel;
  const frames = shown.map((i, n) => [`${String(n + 1).padStart(4, "0")}.png`, { frame: { x: i * w, y: 0, w, h } }]);
  return { frames: Object.fromEntries(frames) };
}
