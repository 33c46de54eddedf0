const HOUR_MS = 60 * 60 * 1000;

/** The day on which the PT economy turns, at 4 in the morning of UTC+8: "2025-01-31". */
export function getBeijingBusinessDayString(now = Date.now()): string {
  return new Date(now + (8 - 4) * HOUR_MS).toISOString().slice(0, 10);
}
