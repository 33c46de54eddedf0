import type { EryouSession } from "./enemies";

/** The Eryou mode's own part of the system save. Kept as it was stored until the mode can be played. */
export type EryouData = Record<string, unknown>;

export const defaultEryouData = (): EryouData => ({});

/** Fills the gaps of a stored block, and brings its form-change items up to date. */
export function normalizeEryouData(data: EryouData): EryouData {
  return data;
}

export function normalizeEryouSession(session: EryouSession | undefined): EryouSession | null {
  return session ?? null;
}

/** Whether the rewards of this run are booked already. */
export function isRunRewarded(_data: EryouData, _session: EryouSession | null): boolean {
  return false;
}

/** What the list of slots calls the dungeon or abyss; empty for none. */
export function eryouSessionLabel(_session: EryouSession | undefined): string {
  return "";
}

export const eryouWaveLabel = (wave: number): string => `第${Math.max(wave, 1)}波`;
