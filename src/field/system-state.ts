import type { Battle } from "../battle/battle";
import { globalScene } from "../core/global-scene";
import { amount, flag, type ValueKind } from "../core/records/value-kinds";
import type { Critter } from "./critter";
import { isOfSameKind } from "./custom-critter-data";

// What a system remembers of a creature. It says beside its own rules what that is and how it begins; the creature and its
// save know nothing of it. Until a field is written it has its first value, so that asking changes nothing. Lists and records
// are replaced, never changed.

type StateOf<T> = (critter: Critter) => T;
type Field = Pick<PropertyDescriptor, "get" | "set"> & ThisType<{ critter: Critter }>;

function makeState<T extends object>(initial: T, describe: (field: string, first: unknown) => Field): StateOf<T> {
  class State {
    constructor(readonly critter: Critter) {}
  }
  for (const [field, first] of Object.entries(initial)) {
    Object.defineProperty(State.prototype, field, describe(field, first));
  }
  return (critter) => new State(critter) as T;
}

const recordOf = ({ customCritterData }: Critter): Record<string, unknown> =>
  customCritterData as unknown as Record<string, unknown>;

const nameOf = (system: string, field: string): string => `${system}${field[0]!.toUpperCase()}${field.slice(1)}`;

/**
 * Stays with the creature and is saved. In its record the system's name stands before the field's: "chiXinStacks". These names
 * must stay: all games so far have saved them, and older ones, on another device or in a page that has been open for long, go
 * on with them.
 */
export function savedState<T extends object>(system: string, initial: T): StateOf<T> {
  return makeState(initial, (field, first) => {
    const name = nameOf(system, field);
    return {
      get() {
        const value = recordOf(this.critter)[name];
        return value !== undefined && isOfSameKind(value, first) ? value : first;
      },
      set(value: unknown) {
        recordOf(this.critter)[name] = value;
      },
    };
  });
}

interface PutOn {
  /** What one out of a file may hold. */
  kind: ValueKind;
  outlastsStay: boolean;
}

const known: Record<string, PutOn> = {};

/** Of nearly everybody, so that asking costs next to nothing. */
export const NOTHING_PUT_ON: Readonly<Record<string, unknown>> = {};

type KindsOf<T> = { [K in keyof T]?: ValueKind };

function statePutOn<T extends object>(
  system: string,
  initial: T,
  kinds: KindsOf<T>,
  outlastsStay: boolean,
): StateOf<T> {
  return makeState(initial, (field, first) => {
    const name = nameOf(system, field);
    known[name] = { kind: kinds[field as keyof T] ?? (typeof first === "boolean" ? flag : amount), outlastsStay };
    return {
      get() {
        const { putOn } = this.critter;
        return putOn === NOTHING_PUT_ON ? first : (putOn[name] ?? first);
      },
      set(value: unknown) {
        this.critter.putOn = { ...this.critter.putOn, [name]: value };
      },
    };
  });
}

/**
 * What others put on a creature: a copy of the creature has none of it. It ends with its stay on the field, and is saved
 * until then, under names like those of `savedState`. For lists and records, `kinds` says what one out of a file may hold.
 */
export const stayState = <T extends object>(system: string, initial: T, kinds: KindsOf<T> = {}): StateOf<T> =>
  statePutOn(system, initial, kinds, false);

/** The same, but it outlasts the stay. */
export const lastingState = <T extends object>(system: string, initial: T, kinds: KindsOf<T> = {}): StateOf<T> =>
  statePutOn(system, initial, kinds, true);

function keep(critter: Critter, entries: [string, unknown][]): void {
  critter.putOn = entries.length > 0 ? Object.fromEntries(entries) : NOTHING_PUT_ON;
}

export function endStay(critter: Critter): void {
  keep(
    critter,
    Object.entries(critter.putOn).filter(([name]) => known[name]!.outlastsStay),
  );
}

/** Out of a save, which may hold anything. */
export function loadPutOn(critter: Critter, saved: Record<string, unknown>): void {
  const read = Object.entries(known).map(([name, { kind }]): [string, unknown] => [name, kind(saved[name])]);
  keep(
    critter,
    read.filter(([, value]) => value !== undefined),
  );
}

const MOST_IN_A_WAVE = 10_000;

/** Each has a number of its own within the run. Outside squad battles a whole turn counts as one action. */
const PERIODS = {
  wave: ({ waveIndex }: Battle) => waveIndex,
  round: ({ waveIndex, round }: Battle) => waveIndex * MOST_IN_A_WAVE + round,
  action: (battle: Battle) =>
    globalScene.gameMode.fightsInSquads
      ? battle.waveIndex * MOST_IN_A_WAVE + battle.qorvaActionCounter
      : PERIODS.round(battle),
};

/**
 * Begins anew with every wave, round or action: for what may happen so often in one. It is never saved, as a run is saved
 * only when a wave opens and nobody has acted.
 */
export function passingState<T extends object>(period: keyof typeof PERIODS, initial: T): StateOf<T> {
  const now = (): number | undefined => {
    const { currentBattle } = globalScene;
    return currentBattle ? PERIODS[period](currentBattle) : undefined;
  };
  return makeState(initial, (field, first) => ({
    get() {
      const kept = this.critter.passingStates.get(initial);
      return kept && field in kept.values && kept.since === now() ? kept.values[field] : first;
    },
    set(value: unknown) {
      const { passingStates } = this.critter;
      let kept = passingStates.get(initial);
      if (!kept || kept.since !== now()) {
        kept = { since: now(), values: {} };
        passingStates.set(initial, kept);
      }
      kept.values[field] = value;
    },
  }));
}
