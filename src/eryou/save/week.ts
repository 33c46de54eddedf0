// The Eryou week begins on Monday at 04:00 at UTC+8, wherever the device is.

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;

/** Added to a moment, it makes the Eryou day turn at midnight UTC. */
const DAY_SHIFT = (8 - 4) * HOUR;

/** The ISO week of a moment, as "2025-W07". */
export function getEryouWeekKey(date: Date | number = Date.now()): string {
  const monday = mondayOf(Number(date) + DAY_SHIFT);
  const year = new Date(monday + 3 * DAY).getUTCFullYear();
  const week = 1 + Math.round((monday - firstMondayOf(year)) / WEEK);
  return `${year}-W${String(week).padStart(2, "0")}`;
}

/** When the week of a moment began, in milliseconds since the epoch. */
export function getEryouWeekAnchor(date: Date | number = Date.now()): number {
  return mondayOf(Number(date) + DAY_SHIFT) - DAY_SHIFT;
}

export function parseEryouWeekKeyAnchor(key: string): number | null {
  const [, year, week = 0] = /^(\d{4})-W(\d{1,2})$/.exec(key)?.map(Number) ?? [];
  return week >= 1 && week <= 53 ? firstMondayOf(year!) + (week - 1) * WEEK - DAY_SHIFT : null;
}

function mondayOf(time: number): number {
  const weekday = (new Date(time).getUTCDay() + 6) % 7;
  return (Math.floor(time / DAY) - weekday) * DAY;
}

/** Week 1 is the one with 4 January in it. */
const firstMondayOf = (year: number): number => mondayOf(Date.UTC(year, 0, 4));
