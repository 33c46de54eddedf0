import type { Told } from "./kinds";

/** A wave, from its beginning to the way out. */
export interface WaveMoments {
  /** A wave is there, be it new or out of a save, and its enemies are not. */
  waveBegun: Told<{ wave: number }>;
  /** The battle against a wave opens. */
  waveOpened: Told;
  /** A wave is over, or the run. */
  battleLeft: Told;
}
