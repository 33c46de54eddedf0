import type { Witness } from "../../abilities/apply";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import type { MoveUse } from "../../moves/move-use";

// What a row of the lists beside this file says: `kind<what it brings, the value>(who answers, in this order)`. Systems
// may answer every moment, after everybody else and in their own order.

/** A creature's abilities, the items of its side, or the attributes of a move. */
export interface Listener {
  /** The classes that it knows its members by. */
  readonly names: readonly string[];
  /** What they make of the value. Nothing else changes. */
  ask(matter: object, value: unknown, witness?: Witness): unknown;
  /** They act, all or until one has taken effect. Answers the items that have. */
  tell(facts: object, isFirstEnough: boolean): readonly object[];
}

/** All of them have one shape, as they are asked dozens of times for every hit. */
export const listener = <L extends Listener>(
  names: readonly string[],
  ask: Listener["ask"],
  tell: Listener["tell"],
): L => ({ names, ask, tell }) as L;

/** What a record must bring a listener. Neither of these is ever there: they carry the types. */
export interface Asked<Matter> extends Listener {
  asked?: (matter: Matter) => void;
}
export interface Moved<Facts> extends Listener {
  moved?: (facts: Facts) => void;
}

/** What a method of a listener takes. */
export type Taken<Member, Method extends string> =
  Member extends Record<Method, (record: infer Record) => unknown> ? Record : never;

/** What a system has added. */
export interface Hook {
  rank: number;
  act: (record: never, value: never) => unknown;
  /** Stands in the log in front of its errors. */
  failure: string;
}

export type Kind = "told" | "first" | "halt" | "change" | "factor" | "bonus" | "yesOrNo" | "question";

export interface Row {
  readonly kind: Kind;
  /** The value that a question begins with, where that is understood. */
  readonly start?: unknown;
  readonly listeners: readonly Listener[];
  hooks: Hook[];
}

/** Of all the following only what stands in `Row` is ever there. The rest are its types. */
export interface Moment<K extends Kind, Record, Value, Act> extends Row {
  readonly kind: K;
  types?: [Record, Value, Act];
}

export type Told<R, Item = never> = Moment<"told", R, Item, (facts: R) => void>;
export type First<R, A> = Moment<"first", R, A, (facts: R) => A | false | undefined>;
export type Halt<R> = Moment<"halt", R, never, (facts: R) => Promise<unknown>>;
export type Change<R, V> = Moment<"change", R, V, (matter: R, value: V) => V>;
export type Factor<R> = Moment<"factor", R, number, (matter: R) => number>;
export type Bonus<R> = Moment<"bonus", R, number, (matter: R) => number>;
export type YesOrNo<R> = Moment<"yesOrNo", R, boolean, (matter: R) => boolean | undefined>;
export type Question<R, V> = Moment<"question", R, V, (matter: R) => V | undefined>;

const row = (kind: Kind, listeners: readonly Listener[], start?: unknown): Row => ({
  kind,
  start,
  listeners,
  hooks: [],
});

/** Everybody acts, queues and shows whatever they do now. `Item` are the items whose effect the teller asks about. */
export const told = <R = Nothing, Item = never>(...listeners: Moved<R>[]): Told<R, Item> =>
  row("told", listeners) as Told<R, Item>;

/** They are told in turn until one has taken effect. That one is answered: an item, or whatever a system says. */
export const first = <R = Nothing, A = unknown>(...listeners: Moved<R>[]): First<R, A> =>
  row("first", listeners) as First<R, A>;

/** Systems are told one after the other, and the game waits for each. If one fails, so does what waits. */
export const halt = <R = Nothing>(): Halt<R> => row("halt", []) as Halt<R>;

/** A value goes from one to the next, and each may make something else of it. */
export const change = <R, V>(...listeners: Asked<R>[]): Change<R, V> => row("change", listeners) as Change<R, V>;

/** The same, but each system has a factor of its own. Enemies ask for estimates all the time, so nobody draws. */
export const factor = <R = Nothing>(...listeners: Asked<R>[]): Factor<R> => row("factor", listeners, 1) as Factor<R>;

/** The same, but each system adds its part. */
export const bonus = <R = Nothing>(...listeners: Asked<R>[]): Bonus<R> => row("bonus", listeners, 0) as Bonus<R>;

/** No, until somebody says yes. Systems are asked only while nobody has. */
export const yesOrNo = <R = Nothing>(...listeners: Asked<R>[]): YesOrNo<R> =>
  row("yesOrNo", listeners, false) as YesOrNo<R>;

/** What is to be, if anybody wants to say. The first system that does so is the last to be asked. */
export const question = <R, V>(): Question<R, V> => row("question", []) as Question<R, V>;

/** A moment that brings nothing with it. */
export type Nothing = Record<never, never>;

/** What a moment brings of all that an ability or an item is told. */
export type Facts<Use> = Omit<Use, "passive" | "value">;

// What most moments bring. `critter` is whom the moment is about.

export interface Holder {
  critter: Critter;
}
/** Somebody's move, whoever it goes at. */
export interface Intent {
  user: Critter;
  move: Move;
}
export interface Strike extends Intent {
  target: Critter;
}
/** A strike that is really made. */
export interface Hit extends Strike {
  use: MoveUse;
}
