import { isRecord, wholeWithin } from "./stored-values";

// Says in few words what a stored record may hold.

/** Gives the value as the game can use it, or nothing where it is of another kind. */
export type Sound<T = unknown> = (value: unknown) => T | undefined;

export const text: Sound<string> = (value) => (typeof value === "string" ? value : undefined);
export const flag: Sound<boolean> = (value) => (typeof value === "boolean" ? value : undefined);

export const whole =
  (min = 0, max = Number.MAX_SAFE_INTEGER): Sound<number> =>
  (value) =>
    typeof value === "number" ? wholeWithin(value, min, max) : undefined;

/** Only a value for which it holds, as it stands. */
export const when =
  <T = unknown>(holds: (value: unknown) => boolean): Sound<T> =>
  (value) =>
    holds(value) ? (value as T) : undefined;

/** Refuses what lies outside, where `whole` brings it in. */
export const strictlyWhole = (min = 0, max = Number.MAX_SAFE_INTEGER): Sound<number> =>
  when((value) => Number.isInteger(value) && (value as number) >= min && (value as number) <= max);

/** From 0 up, and finite. */
export const amount: Sound<number> = when((value) => Number.isFinite(value) && (value as number) >= 0);

export const memberOf =
  (enumeration: object): Sound<number> =>
  (value) =>
    typeof value === "number" && value in enumeration ? value : undefined;

export const either =
  (...kinds: Sound[]): Sound =>
  (value) => {
    for (const kind of kinds) {
      const sound = kind(value);
      if (sound !== undefined) {
        return sound;
      }
    }
    return undefined;
  };

/** For what may not be missing. */
export const or =
  <T>(kind: Sound<T>, fallback: T): Sound<T> =>
  (value) =>
    kind(value) ?? fallback;

/** Entries that are unsound are left out. */
export const listOf =
  <T>(kind: Sound<T>): Sound<T[]> =>
  (value) =>
    Array.isArray(value) ? value.map(kind).filter((entry) => entry !== undefined) : undefined;

/** So many entries at most. */
export const first =
  (count: number, kind: Sound<unknown[]>): Sound<unknown[]> =>
  (value) =>
    kind(value)?.slice(0, count);

/** A list that counts only when all of it is sound. */
export const rowOf =
  <T>(length: number, kind: Sound<T>): Sound<T[]> =>
  (value) => {
    const sound = listOf(kind)(value);
    return sound?.length === length ? sound : undefined;
  };

/** A record under any keys, or under numbers alone. What is unsound is removed, in place. */
export const tableOf =
  (kind: Sound, keys = /^\d+$/): Sound<Record<string, unknown>> =>
  (value) => {
    if (!isRecord(value)) {
      return undefined;
    }
    for (const key of Object.keys(value)) {
      put(value, key, keys.test(key) ? kind(value[key]) : undefined);
    }
    return value;
  };

/** A record with these members, in place. Others stay as they are. */
export const recordOf =
  (members: Record<string, Sound>): Sound<Record<string, unknown>> =>
  (value) => {
    if (!isRecord(value)) {
      return undefined;
    }
    for (const key in members) {
      put(value, key, members[key]!(value[key]));
    }
    return value;
  };

/** A new record of these members alone; nothing without the required ones. */
export const only =
  <T extends object = Record<string, unknown>>(members: Record<string, Sound>, ...required: string[]): Sound<T> =>
  (value) => {
    if (!isRecord(value)) {
      return undefined;
    }
    const read = Object.entries(members).map(([key, kind]) => [key, kind(value[key])]);
    const kept = Object.fromEntries(read.filter(([, member]) => member !== undefined)) as T;
    return required.every((key) => key in kept) ? kept : undefined;
  };

function put(record: Record<string, unknown>, key: string, value: unknown): void {
  if (value === undefined) {
    Reflect.deleteProperty(record, key);
  } else {
    record[key] = value;
  }
}
