/** The Eryou mode's own part of the system save. Kept as it was stored until the mode can be played. */
export type EryouData = Record<string, unknown>;

export const defaultEryouData = (): EryouData => ({});

export function normalizeEryouData(data: EryouData): EryouData {
  return data;
}
