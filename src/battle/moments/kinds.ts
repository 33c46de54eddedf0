import type { CritterType } from "../../core/enums/creature";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";

// What the systems can be told and asked. `hook` is what a system adds; nothing of the rest is ever there but its type.

/** A moment that brings nothing with it. */
export type Nothing = Record<never, never>;

/** Everybody is told. */
export interface Told<M = Nothing> {
  kind: "told";
  moment: M;
  hook: (moment: M) => void;
}

/** Everybody is told in turn, and the game waits for each. If one fails, so does what waits. */
export interface Halt<M = Nothing> {
  kind: "halt";
  moment: M;
  hook: (moment: M) => Promise<unknown>;
}

/** Everybody's answers are multiplied. Enemies ask for estimates all the time, so these and the bonuses draw nothing. */
export interface Factor<M = Nothing> {
  kind: "factor";
  moment: M;
  hook: (moment: M) => number;
}

/** Everybody's answers are added up. */
export interface Bonus<M = Nothing> {
  kind: "bonus";
  moment: M;
  hook: (moment: M) => number;
}

/** A value goes from one to the next, and each may return another in its place. */
export interface Change<M, V> {
  kind: "change";
  moment: M;
  value: V;
  hook: (moment: M, value: V) => V;
}

/** The first answer holds, and nobody behind it is asked. False is no answer. */
export interface Question<M = Nothing, A = boolean> {
  kind: "question";
  moment: M;
  value: A;
  hook: (moment: M) => A | undefined;
}

export interface Holder {
  critter: Critter;
}
export interface Attacker {
  attacker: Critter;
}
export interface Strike extends Attacker {
  target: Critter;
  move: Move;
}
export interface TypedStrike extends Strike {
  /** As the attacker uses it. */
  moveType: CritterType;
}
