// A save may hold anything in any place.

export const isFiniteNumber = (value: unknown): value is number => Number.isFinite(value);

export const isText = (value: unknown): value is string => typeof value === "string" && value !== "";

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

export const numberOr = (value: unknown, fallback: number): number => (isFiniteNumber(value) ? value : fallback);

/** Truncated and brought into the range; what is no finite number counts as the least. */
export const wholeWithin = (value: unknown, min: number, max: number): number =>
  Math.max(Math.min(Math.trunc(numberOr(value, min)), max), min);

/** How many a stock holds of something; digits in a text count too. */
export const countOf = (value: unknown): number => (typeof value === "object" ? 0 : numberOr(Number(value), 0));

/** A list in a map's place becomes one: named keys added to it would never be written. */
export const asMap = <T extends object>(value: T): T =>
  (isRecord(value) ? value : Array.isArray(value) ? { ...value } : {}) as T;

/** A sound list stays the same object, since a screen may be holding it. */
export function asList<T>(value: T[] | undefined, isSound: (entry: unknown) => boolean = () => true): T[] {
  if (!Array.isArray(value)) {
    return [];
  }
  return value.every(isSound) ? value : value.filter(isSound);
}
