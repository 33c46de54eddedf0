/** Milliseconds of a number of frames at 60 frames a second. */
export function getFrameMs(frames: number): number {
  return Math.floor((1000 / 60) * frames);
}

/** The time of day as a fraction of a day that begins at 7:48. The colours of the field follow it. */
export function getCurrentTime(): number {
  const now = new Date();
  return ((now.getHours() * 60 + now.getMinutes()) / 1440 + 0.675) % 1;
}
