import type { Battle } from "../battle/battle";
import { globalScene } from "../core/global-scene";
import type { Critter } from "./critter";
import { isOfSameKind } from "./custom-critter-data";

// What a system remembers of a creature. It says beside its own rules what that is and how it begins; the creature and its
// save know nothing of it. Lists and records in a state are replaced, never changed.

type StateOf<T> = (critter: Critter) => T;

/**
 * Stays with the creature and is saved, as far as anything has been written. In the record the system's name stands before
 * the field's: "chiXinStacks". All games so far have saved it so, and older ones, on another device or in a page that has
 * been open for long, go on with it.
 */
export function savedState<T extends object>(system: string, initial: T): StateOf<T> {
  class State {
    constructor(readonly record: Record<string, unknown>) {}
  }
  for (const [field, first] of Object.entries(initial) as [string, unknown][]) {
    const name = `${system}${field[0]!.toUpperCase()}${field.slice(1)}`;
    Object.defineProperty(State.prototype, field, {
      get(this: State) {
        const value = this.record[name];
        return value !== undefined && isOfSameKind(value, first) ? value : first;
      },
      set(this: State, value: unknown) {
        this.record[name] = value;
      },
    });
  }
  return ({ customCritterData }) => new State(customCritterData as unknown as Record<string, unknown>) as T;
}

const MOST_IN_A_WAVE = 10_000;

/** Each has a number of its own within the run. Outside squad battles a whole turn counts as one action. */
const PERIODS = {
  wave: ({ waveIndex }: Battle) => waveIndex,
  round: ({ waveIndex, turn }: Battle) => waveIndex * MOST_IN_A_WAVE + turn,
  action: (battle: Battle) =>
    globalScene.gameMode.isQorva
      ? battle.waveIndex * MOST_IN_A_WAVE + battle.qorvaActionCounter
      : PERIODS.round(battle),
};

/**
 * Begins anew with every wave, round or action: for what may happen so often in one. It is never saved, as a run is saved
 * only when a wave opens and nobody has acted.
 */
export function passingState<T extends object>(period: keyof typeof PERIODS, initial: T): StateOf<T> {
  const states = new WeakMap<Critter, { since: number | undefined; state: T }>();
  return (critter) => {
    const { currentBattle } = globalScene;
    const now = currentBattle ? PERIODS[period](currentBattle) : undefined;
    let kept = states.get(critter);
    if (!kept || kept.since !== now) {
      kept = { since: now, state: { ...initial } };
      states.set(critter, kept);
    }
    return kept.state;
  };
}
