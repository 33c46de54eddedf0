import type { EryouSession } from "./save/session";

/** What the list of slots calls the dungeon or abyss; empty for none. */
export function eryouSessionLabel(_session: EryouSession | undefined): string {
  return "";
}

export const eryouWaveLabel = (wave: number): string => `第${Math.max(wave, 1)}波`;
