import { countOf, numberOr, wholeWithin } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import type { EryouData } from "../save/eryou-data";
import { abyssFloorCount, dungeonDifficultyCount } from "../save/session";
import { getEryouWeekAnchor, getEryouWeekKey, parseEryouWeekKeyAnchor } from "../save/week";
import { abyssFloorTable } from "./floors";

/** The abyss opens with this difficulty of any dungeon. */
export const abyssEntryThreshold = 5;

const WEEK_MS = 7 * 24 * 60 * 60 * 1000;

export const abyssEntryUnlocked = (data: EryouData): boolean => abyssEntryProgress(data) >= abyssEntryThreshold;

/** The highest difficulty that is open in any dungeon. */
export function abyssEntryProgress(data: EryouData): number {
  return wholeWithin(Math.max(...Object.values(data.dungeonUnlocks).map(countOf)), 1, dungeonDifficultyCount);
}

/** The deepest floor that may be entered, once the abyss itself is open. */
export const abyssUnlockedLevel = (data: EryouData): number =>
  wholeWithin(countOf(data.abyssUnlocked), 1, abyssFloorCount);

/** How many floors have paid their first clear of the week. */
export function abyssWeeklyClaimed(data: EryouData): number {
  return abyssFloorTable.filter((_, i) => data.abyssFirstClear[i + 1]).length;
}

/** Answers whether it was the floor's first clear of the week. */
export function markAbyssFloorCleared(data: EryouData, floor: number): boolean {
  const isFirst = !data.abyssFirstClear[floor];
  data.abyssFirstClear[floor] = true;
  data.abyssUnlocked = Math.max(abyssUnlockedLevel(data), Math.min(floor + 1, abyssFloorCount));
  return isFirst;
}

/** To be called before the marks are read; answers whether a new week has begun. A clock that is set back wipes nothing. */
export function refreshAbyssWeeklyFirstClear(data: EryouData, now: Date | number = Date.now()): boolean {
  const anchor = getEryouWeekAnchor(now);
  if (anchor <= numberOr(data.abyssFirstClearAnchor, parseEryouWeekKeyAnchor(data.abyssFirstClearWeek) ?? anchor)) {
    return false;
  }
  data.abyssFirstClearAnchor = anchor;
  data.abyssFirstClearWeek = getEryouWeekKey(now);
  data.abyssFirstClear = {};
  return true;
}

export function msUntilWeeklyRefresh(now: Date | number = Date.now()): number {
  return getEryouWeekAnchor(now) + WEEK_MS - Number(now);
}

/** In its two largest units. */
export function formatRemaining(ms: number): string {
  const total = Math.max(Math.floor(ms / 60_000), 0);
  const [days, hours, minutes] = [Math.floor(total / 1440), Math.floor(total / 60) % 24, total % 60];
  const unit = days > 0 ? "days" : hours > 0 ? "hours" : "minutes";
  return t(`eryou/runs:remaining.${unit}`, { days, hours, minutes });
}
