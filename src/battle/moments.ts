import type { CreatureMoments } from "./moments/creatures";
import type { DamageMoments } from "./moments/damage";
import type { MoveMoments } from "./moments/moves";
import type { RunMoments } from "./moments/runs";
import type { TurnMoments } from "./moments/turns";
import type { WaveMoments } from "./moments/waves";

// Where the PT mode, talents, constellations and Eryou have their say. The game asks all of them through `systems`, and
// knows none.

/** At every moment they take their turns in this order. It decides whose survival is used up first, for one. */
const SYSTEM_ORDER = [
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

/** All there is to be told and asked, by subject. */
interface Moments extends RunMoments, WaveMoments, TurnMoments, MoveMoments, DamageMoments, CreatureMoments {}

type MomentName = keyof Moments;
type Hooks = { [K in MomentName]: Moments[K]["hook"] };
type Named<Kind> = { [K in MomentName]: Moments[K] extends { kind: Kind } ? K : never }[MomentName];
type MomentOf<K extends MomentName> = Moments[K]["moment"];
type ValueOf<K extends MomentName> = Moments[K] extends { value: infer V } ? V : never;

interface Listener {
  rank: number;
  hook: (moment: never, value: never) => unknown;
  failure: string;
}

const listeners: Partial<Record<MomentName, Listener[]>> = {};
const NOBODY: Listener[] = [];

/**
 * A system may add several hooks for one moment by several calls. `failures` are the lines under which a hook's errors
 * are logged. The battle goes on as if it had not acted.
 */
export function addHooks(
  id: SystemId,
  hooks: Partial<Hooks>,
  failures: Partial<Record<MomentName, string>> = {},
): void {
  const rank = SYSTEM_ORDER.indexOf(id);
  for (const [name, hook] of Object.entries(hooks) as [MomentName, Listener["hook"]][]) {
    const added = { rank, hook, failure: failures[name] ?? `[${id}] ${name} failed:` };
    listeners[name] = [...(listeners[name] ?? []), added].sort((a, b) => a.rank - b.rank);
  }
}

function call({ hook, failure }: Listener, moment: unknown, value?: unknown): unknown {
  try {
    return hook(moment as never, value as never);
  } catch (error) {
    console.error(failure, error);
    return undefined;
  }
}

export const systems = {
  tell<K extends Named<"told">>(name: K, moment: MomentOf<K>): void {
    for (const listener of listeners[name] ?? NOBODY) {
      call(listener, moment);
    }
  },

  async tellAndWait<K extends Named<"halt">>(name: K, moment: MomentOf<K>): Promise<void> {
    for (const { hook } of listeners[name] ?? NOBODY) {
      await hook(moment as never, undefined as never);
    }
  },

  product<K extends Named<"factor">>(name: K, moment: MomentOf<K>): number {
    let product = 1;
    for (const listener of listeners[name] ?? NOBODY) {
      product *= (call(listener, moment) as number | undefined) ?? 1;
    }
    return product;
  },

  sum<K extends Named<"bonus">>(name: K, moment: MomentOf<K>): number {
    let sum = 0;
    for (const listener of listeners[name] ?? NOBODY) {
      sum += (call(listener, moment) as number | undefined) ?? 0;
    }
    return sum;
  },

  change<K extends Named<"change">>(name: K, moment: MomentOf<K>, value: ValueOf<K>): ValueOf<K> {
    let changed = value;
    for (const listener of listeners[name] ?? NOBODY) {
      changed = (call(listener, moment, changed) as ValueOf<K> | undefined) ?? changed;
    }
    return changed;
  },

  ask<K extends Named<"question">>(name: K, moment: MomentOf<K>): ValueOf<K> | undefined {
    for (const listener of listeners[name] ?? NOBODY) {
      const answer = call(listener, moment);
      if (answer !== undefined && answer !== false) {
        return answer as ValueOf<K>;
      }
    }
    return undefined;
  },
};
