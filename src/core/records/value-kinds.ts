import { isRecord, wholeWithin } from "./stored-values";

// Says in few words what a stored record may hold.

/** Gives the value as the game can use it, or nothing where it is of another kind. */
export type ValueKind<T = unknown> = (value: unknown) => T | undefined;

export const text: ValueKind<string> = (value) => (typeof value === "string" ? value : undefined);
export const flag: ValueKind<boolean> = (value) => (typeof value === "boolean" ? value : undefined);

export const whole =
  (min = 0, max = Number.MAX_SAFE_INTEGER): ValueKind<number> =>
  (value) =>
    typeof value === "number" ? wholeWithin(value, min, max) : undefined;

/** Only a value for which it holds, as it stands. */
export const when =
  <T = unknown>(holds: (value: unknown) => boolean): ValueKind<T> =>
  (value) =>
    holds(value) ? (value as T) : undefined;

/** Refuses what lies outside, where `whole` brings it in. */
export const strictlyWhole = (min = 0, max = Number.MAX_SAFE_INTEGER): ValueKind<number> =>
  when((value) => Number.isInteger(value) && (value as number) >= min && (value as number) <= max);

/** From 0 up, and finite. */
export const amount: ValueKind<number> = when((value) => Number.isFinite(value) && (value as number) >= 0);

export const memberOf =
  (enumeration: object): ValueKind<number> =>
  (value) =>
    typeof value === "number" && value in enumeration ? value : undefined;

export const either =
  (...kinds: ValueKind[]): ValueKind =>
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
  <T>(kind: ValueKind<T>, fallback: T): ValueKind<T> =>
  (value) =>
    kind(value) ?? fallback;

/** Entries that are unsound are left out. */
export const listOf =
  <T>(kind: ValueKind<T>): ValueKind<T[]> =>
  (value) =>
    Array.isArray(value) ? value.map(kind).filter((entry) => entry !== undefined) : undefined;

/** So many entries at most. */
export const first =
  (count: number, kind: ValueKind<unknown[]>): ValueKind<unknown[]> =>
  (value) =>
    kind(value)?.slice(0, count);

/** A list that counts only when all of it is sound. */
export const rowOf =
  <T>(length: number, kind: ValueKind<T>): ValueKind<T[]> =>
  (value) => {
    const sound = listOf(kind)(value);
    return sound?.length === length ? sound : undefined;
  };

/** A record under any keys, or under numbers alone. What is unsound is removed, in place. */
export const tableOf =
  (kind: ValueKind, keys = /^\d+$/): ValueKind<Record<string, unknown>> =>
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
  (members: Record<string, ValueKind>): ValueKind<Record<string, unknown>> =>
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
  <T extends object = Record<string, unknown>>(
    members: Record<string, ValueKind>,
    ...required: string[]
  ): ValueKind<T> =>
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
