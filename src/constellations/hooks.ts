import type { CritterType, Stat } from "../core/enums/creature";
import type { Critter } from "../field/critter";
import type { Move } from "../moves/move";
import type { MoveUse } from "../moves/move-use";

// Where the series have their say in a battle. The game asks all of them through `series`, and knows none.

/** At every hook they take their turns in this order. It decides whose survival is used up first, for one. */
const SERIES_ORDER = [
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
] as const;
export type SeriesId = (typeof SERIES_ORDER)[number];

/** Every series is told. */
interface Events {
  /** In a squad battle once a round. */
  turnStart(): void;
  /** The first strike of a move has just been queued. */
  moveLaunched(use: MoveUse, firstTarget: Critter | undefined): void;
  /** The number of strikes is set and none has landed. A user that faints here strikes no more. */
  useStarted(use: MoveUse): void;
  /** A creature of the player's hits a weakness. Estimates don't count. */
  superEffectiveHit(attacker: Critter): void;
  /** A creature of the player's has taken HP from an enemy that stood, mostly by using a move. */
  enemyHurt(attacker: Critter, target: Critter, use: MoveUse | undefined): void;
  /** A creature of the player's has lost HP and still stands. */
  allyHurt(critter: Critter): void;
  /** After the last strike, before held items answer. */
  moveUsed(use: MoveUse, targets: Critter[]): void;
  /** The very end of a use. */
  useClosed(use: MoveUse): void;
  /** A creature of the player's is done with its own move, whose power in the table is given. */
  moveEnded(user: Critter, power: number): void;
  /** What a heal had to spare; may be 0. */
  healOverflow(critter: Critter, overflow: number): void;
  panelRefreshing(critter: Critter): void;
}

/** Multiplied. Enemies ask for estimates all the time, so these and the bonuses must draw nothing. */
interface Factors {
  statFactor(critter: Critter, stat: Stat): number;
  /** Of the speed that orders a squad's round. */
  orderSpeedFactor(critter: Critter): number;
  /** Of every change of stat stages. */
  stageFactor(): number;
  /** Asked once in every calculation of damage, before the stats are read. */
  powerFactor(attacker: Critter, target: Critter, move: Move): number;
  /** `moveType` is the type as the attacker uses it. */
  damageFactor(attacker: Critter, target: Critter, move: Move, moveType: CritterType): number;
}

/** Added up. */
interface Bonuses {
  /** Points, before factors and stages. */
  statBonus(critter: Critter, stat: Stat): number;
  /** To an effectiveness above 1. */
  weaknessBonus(target: Critter): number;
  /** From 0 to 1, rolled before the chance by stage. */
  critChance(attacker: Critter): number;
  /** To the 1.5 of a critical hit, before abilities multiply it. */
  critDamageBonus(attacker: Critter, target: Critter): number;
  /** The same, after them. */
  lateCritDamageBonus(attacker: Critter, target: Critter, moveType: CritterType): number;
}

/** The first answer holds, and nobody behind it is asked. False is no answer. */
interface Questions {
  alwaysCrits(attacker: Critter, move: Move): boolean;
  /** It takes no damage at all. */
  isGuarded(critter: Critter): boolean;
  /** It keeps 1 HP of a lethal hit that no tag or item has stopped. */
  endures(critter: Critter): boolean;
  /** The series has done something else in place of the move's damage and effects. */
  replacesStrike(use: MoveUse, targets: Critter[]): boolean;
  /** Abilities and items add no strikes. */
  barsExtraStrikes(use: MoveUse): boolean;
  /** In place of what the type chart says for one of the defender's types. */
  chartEntry(defender: Critter, moveType: CritterType, multiplier: number): number | undefined;
}

export type SeriesHooks = Events & Factors & Bonuses & Questions;
type HookName = keyof SeriesHooks;
type Arguments<K extends HookName> = Parameters<SeriesHooks[K]>;

interface Listener {
  rank: number;
  hook: (...args: never[]) => unknown;
  failure: string;
}

const listeners: Partial<Record<HookName, Listener[]>> = {};
const NOBODY: Listener[] = [];

/** `failures` are the lines under which a hook's errors are logged. The battle goes on as if it had not acted. */
export function addSeriesHooks(
  id: SeriesId,
  hooks: Partial<SeriesHooks>,
  failures: Partial<Record<HookName, string>> = {},
): void {
  const rank = SERIES_ORDER.indexOf(id);
  for (const [name, hook] of Object.entries(hooks) as [HookName, Listener["hook"]][]) {
    const added = { rank, hook, failure: failures[name] ?? `[${id}] ${name} failed:` };
    listeners[name] = [...(listeners[name] ?? []), added].sort((a, b) => a.rank - b.rank);
  }
}

function call({ hook, failure }: Listener, args: unknown[]): unknown {
  try {
    return hook(...(args as never[]));
  } catch (error) {
    console.error(failure, error);
    return undefined;
  }
}

export const series = {
  tell<K extends keyof Events>(name: K, ...args: Arguments<K>): void {
    for (const listener of listeners[name] ?? NOBODY) {
      call(listener, args);
    }
  },

  product<K extends keyof Factors>(name: K, ...args: Arguments<K>): number {
    let product = 1;
    for (const listener of listeners[name] ?? NOBODY) {
      product *= (call(listener, args) as number | undefined) ?? 1;
    }
    return product;
  },

  sum<K extends keyof Bonuses>(name: K, ...args: Arguments<K>): number {
    let sum = 0;
    for (const listener of listeners[name] ?? NOBODY) {
      sum += (call(listener, args) as number | undefined) ?? 0;
    }
    return sum;
  },

  ask<K extends keyof Questions>(name: K, ...args: Arguments<K>): ReturnType<Questions[K]> | undefined {
    for (const listener of listeners[name] ?? NOBODY) {
      const answer = call(listener, args);
      if (answer !== undefined && answer !== false) {
        return answer as ReturnType<Questions[K]>;
      }
    }
    return undefined;
  },
};
