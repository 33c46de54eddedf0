import type { SpeciesId } from "../core/enums/species-id";

// What the save holds of a run just as it stands, and what each run begins with. A further field is one line here.

const inEveryRun = () => ({
  /** In seconds. */
  playTime: 0,
  score: 0,
  /** Percent on all stats that the run's money has bought. */
  moreMoneyLessMoneyBonus: 0,
});

/** Left out of the save for as long as they are empty. */
const inSomeRuns = () => ({
  /** Given by the player. */
  name: "",
  /** The root of the line that it began with, where a challenge lets no other fight. */
  firstLine: [] as SpeciesId[],
  /** What happens once in a run, and has. An Eryou run keeps them in its session. */
  onceFlags: {} as Record<string, true>,
});

const inPtRuns = () => ({
  ptSoudacheEarned: 0,
  ptSoudacheRetreatFloors: [] as number[],
  ptSoudachePassiveEnabled: false,
  ptSoudacheNoRetreatMode: false,
});

type Everywhere = ReturnType<typeof inEveryRun>;
type Elsewhere = ReturnType<typeof inSomeRuns> & ReturnType<typeof inPtRuns>;

export type SavedFields = Everywhere & Elsewhere;
/** As they stand in a save. */
export type StoredFields = Everywhere & Partial<Elsewhere>;

export const newSavedFields = (): SavedFields => ({ ...inEveryRun(), ...inSomeRuns(), ...inPtRuns() });

export function storeFields(run: SavedFields, isPtRun: boolean): StoredFields {
  const filled = Object.entries(pick(run, inSomeRuns())).filter(([, value]) => Object.keys(value).length > 0);
  return { ...pick(run, inEveryRun()), ...Object.fromEntries(filled), ...(isPtRun ? pick(run, inPtRuns()) : {}) };
}

/** Early saves lack some of them. */
export function restoreFields(run: SavedFields, stored: Partial<SavedFields>): void {
  const fresh = newSavedFields();
  Object.assign(run, structuredClone({ ...fresh, ...withoutGaps(pick(stored, fresh)) }));
}

/** A file may hold anything: of the wrong kind, a field begins as in a new run. */
export function dropUnsoundFields(stored: Partial<SavedFields>): void {
  for (const [key, fresh] of Object.entries(newSavedFields())) {
    const value: unknown = Reflect.get(stored, key);
    if (kindOf(value) !== kindOf(fresh)) {
      Reflect.deleteProperty(stored, key);
    }
  }
}

const kindOf = (value: unknown): string => (value === null ? "null" : Array.isArray(value) ? "list" : typeof value);

const pick = <T extends object>(source: Partial<T>, keys: T): T =>
  Object.fromEntries(Object.keys(keys).map((key) => [key, source[key as keyof T]])) as T;

const withoutGaps = <T extends object>(fields: T): Partial<T> =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined && value !== null)) as Partial<T>;
