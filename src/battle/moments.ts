import { Witness } from "../abilities/apply";
import { creatureMoments } from "./moments/creatures";
import { damageMoments } from "./moments/damage";
import { fieldMoments } from "./moments/field";
import { growthMoments } from "./moments/growth";
import { hitMoments } from "./moments/hits";
import type { First, Halt, Hook, Kind, Row } from "./moments/kinds";
import { moveMoments } from "./moments/moves";
import { reactionMoments } from "./moments/reactions";
import { runMoments } from "./moments/runs";
import { statMoments } from "./moments/stats";
import { turnMoments } from "./moments/turns";
import { waveMoments } from "./moments/waves";

// Whatever has a say in a battle or a run is told and asked here, and the game knows none of it: abilities, items, the
// attributes of moves, and the systems, which are the run's challenges, the PT mode, talents, constellations and Eryou.
// The lists beside this file say by subject, in the order in which things happen, what each moment is called, what it
// brings and who answers.
// A new item or a new kind of attribute gets its place in the row of its moment; a system adds a hook:
//
//     const gain = ask("moneyGain", {}, 100);
//     addHooks("talents", { moneyGain: (_, amount) => amount * 2 });

/** At every moment the systems take their turns in this order. It decides whose survival is used up first, for one. */
const SYSTEM_ORDER = [
  "challenges",
  "pt",
  "talents",
  "nodes",
  "callingCard",
  "seaGuard",
  "nianLi",
  "chiXin",
  "dianXin",
  "sorenne",
  "olka",
  "healer",
  "ling",
  "sweetShield",
  "supporter",
  "eryou",
] as const;
export type SystemId = (typeof SYSTEM_ORDER)[number];

const lists = [
  runMoments,
  waveMoments,
  fieldMoments,
  turnMoments,
  moveMoments,
  hitMoments,
  reactionMoments,
  damageMoments,
  statMoments,
  creatureMoments,
  growthMoments,
] as const;
type All<Lists> = Lists extends readonly [infer One, ...infer Others] ? One & All<Others> : unknown;
type Moments = All<typeof lists>;

/** A name means one moment. */
function join(): Record<string, Row> {
  const joined: Record<string, Row> = {};
  for (const [name, row] of lists.flatMap((list) => Object.entries<Row>(list))) {
    if (name in joined) {
      throw new Error(`There are two moments named ${name}`);
    }
    joined[name] = row;
  }
  return joined;
}
const moments = new Map(Object.entries(join())) as unknown as Map<MomentName, Row>;

export type MomentName = keyof Moments;
type Named<Kind> = { [K in MomentName]: Moments[K] extends { kind: Kind } ? K : never }[MomentName];
export type ToldName = Named<"told" | "first" | "halt">;
export type QuestionName = Exclude<MomentName, ToldName>;
export type RecordOf<K extends MomentName> = Moments[K] extends { types?: [infer R, unknown, unknown] } ? R : never;
export type ValueOf<K extends MomentName> = Moments[K] extends { types?: [unknown, infer V, unknown] } ? V : never;
type HookOf<K extends MomentName> = Moments[K] extends { types?: [unknown, unknown, infer Act] } ? Act : never;
/** What a system does at the moments that it has a say in. */
export type Hooks = { [K in MomentName]?: HookOf<K> };
/** What these begin with is understood. */
type SimpleName = Named<"factor" | "bonus" | "yesOrNo">;

type Reply<K extends ToldName> =
  Moments[K] extends Halt<infer _>
    ? Promise<void>
    : Moments[K] extends First<infer _, infer A>
      ? A | undefined
      : readonly ValueOf<K>[];

/**
 * A system may add several hooks for one moment by several calls. `failures` are the lines under which a hook's errors
 * are logged. The battle goes on as if it had not acted.
 */
export function addHooks(id: SystemId, hooks: Hooks, failures: Partial<Record<MomentName, string>> = {}): void {
  const rank = SYSTEM_ORDER.indexOf(id);
  for (const [name, act] of Object.entries(hooks) as [MomentName, Hook["act"]][]) {
    const row = moments.get(name)!;
    const added = { rank, act, failure: failures[name] ?? `[${id}] ${name} failed:` };
    // Another list in place of the old: what is being waited for may load a system.
    row.hooks = [...row.hooks, added].sort((a, b) => a.rank - b.rank);
  }
}

function call({ act, failure }: Hook, record: unknown, value?: unknown): unknown {
  try {
    return act(record as never, value as never);
  } catch (error) {
    console.error(failure, error);
    return undefined;
  }
}

/** Tests hear what is told, and may have their say around it. */
export const tellingWatch: { around: ((name: ToldName, act: () => unknown) => unknown) | null } = { around: null };

/** Everybody whom a moment concerns acts, queues and shows whatever they do. */
export function tell<K extends ToldName>(
  name: K,
  ...[facts]: object extends RecordOf<K> ? [facts?: RecordOf<K>] : [facts: RecordOf<K>]
): Reply<K> {
  const row = moments.get(name)!;
  const { around } = tellingWatch;
  return (around ? around(name, () => tellAll(row, facts ?? {})) : tellAll(row, facts ?? {})) as Reply<K>;
}

function tellAll({ kind, listeners, hooks }: Row, facts: object): unknown {
  if (kind === "halt") {
    return tellAndWait(hooks, facts);
  }
  const actors: object[] = [];
  for (const listener of listeners) {
    for (const actor of listener.tell(facts, kind === "first")) {
      actors.push(actor);
    }
    if (kind === "first" && actors.length > 0) {
      return actors[0];
    }
  }
  for (const hook of hooks) {
    const answer = call(hook, facts);
    if (kind === "first" && answer) {
      return answer;
    }
  }
  return kind === "first" ? undefined : actors;
}

async function tellAndWait(hooks: readonly Hook[], facts: object): Promise<void> {
  for (const { act } of hooks) {
    await act(facts as never, undefined as never);
  }
}

/**
 * What everybody whom a question concerns makes of a value. It changes nothing in the game. Whoever acts upon the answer
 * brings a witness, and lets it speak afterwards.
 */
export function ask<K extends SimpleName>(name: K, matter: RecordOf<K>): ValueOf<K>;
export function ask<K extends Named<"question">>(name: K, matter: RecordOf<K>): ValueOf<K> | undefined;
export function ask<K extends QuestionName>(
  name: K,
  matter: RecordOf<K>,
  value: ValueOf<K>,
  witness?: Witness,
): ValueOf<K>;
export function ask(name: QuestionName, matter: unknown, value?: unknown, witness?: Witness): unknown {
  const row = moments.get(name)!;
  const { listeners } = row;
  let answer = value === undefined ? row.start : value;
  for (let i = 0; i < listeners.length; i++) {
    answer = listeners[i]!.ask(matter as object, answer, witness);
  }
  return row.hooks.length === 0 ? answer : askSystems(row.kind, row.hooks, matter, answer);
}

function askSystems(kind: Kind, hooks: readonly Hook[], matter: unknown, value: unknown): unknown {
  switch (kind) {
    case "factor":
      return (value as number) * multiply(hooks, matter);
    case "bonus":
      return (value as number) + add(hooks, matter);
    case "yesOrNo":
      return value || hooks.some((hook) => call(hook, matter));
    case "question":
      return value ?? findAnswer(hooks, matter);
    default:
      return hooks.reduce((changed, hook) => call(hook, matter, changed) ?? changed, value);
  }
}

function multiply(hooks: readonly Hook[], matter: unknown): number {
  let product = 1;
  for (const hook of hooks) {
    product *= (call(hook, matter) as number | undefined) ?? 1;
  }
  return product;
}

function add(hooks: readonly Hook[], matter: unknown): number {
  let sum = 0;
  for (const hook of hooks) {
    sum += (call(hook, matter) as number | undefined) ?? 0;
  }
  return sum;
}

/** The first one holds, and nobody behind it is asked. */
function findAnswer(hooks: readonly Hook[], matter: unknown): unknown {
  for (const hook of hooks) {
    const answer = call(hook, matter);
    if (answer !== undefined) {
      return answer;
    }
  }
  return undefined;
}

/** Asks for whoever acts upon the answer at once: the abilities that had a say show themselves and act. */
export function decide<K extends SimpleName>(name: K, matter: RecordOf<K>): ValueOf<K>;
export function decide<K extends QuestionName>(name: K, matter: RecordOf<K>, value: ValueOf<K>): ValueOf<K>;
export function decide<K extends QuestionName>(name: K, matter: RecordOf<K>, value?: ValueOf<K>): ValueOf<K> {
  const witness = new Witness();
  const answer = ask(name, matter, value as ValueOf<K>, witness);
  witness.speak();
  return answer;
}
