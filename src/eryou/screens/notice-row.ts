import type { EryouSubScreenRow } from "./sub-screen";

/** Stands where a list would be empty, and says why. */
export function noticeRow(label: string, detail: string, state?: string): EryouSubScreenRow {
  return { label, state, detail, enabled: false, run: () => "" };
}
