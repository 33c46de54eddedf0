import type { BattlerIndex } from "../core/enums/battle";
import type { CritterType, Stat, StatusEffect } from "../core/enums/creature";
import type { Critter } from "../field/critter";
import type { Move } from "../moves/move";
import type { MoveUse } from "../moves/move-use";

// Where talents, constellations and Eryou have their say in a battle. The game asks all of them through `systems`, and
// knows none.

/** At every moment they take their turns in this order. It decides whose survival is used up first, for one. */
const SYSTEM_ORDER = [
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

type Nothing = Record<never, never>;
interface Holder {
  critter: Critter;
}
interface Attacker {
  attacker: Critter;
}
interface Strike extends Attacker {
  target: Critter;
  move: Move;
}
interface TypedStrike extends Strike {
  /** As the attacker uses it. */
  moveType: CritterType;
}

/** Everybody is told. */
interface Events {
  /** A wave is there, be it new or out of a save, and its enemies are not. */
  waveBegun: { wave: number };
  /** The battle against a wave opens. */
  waveOpened: Nothing;
  /** Nobody has been asked for a command yet. */
  turnPrepared: Nothing;
  /** Before anything else in a turn. An enemy that falls here does not act. */
  turnBeginning: { turn: number };
  /** In a squad battle once a round. */
  turnStart: Nothing;
  /** A creature's own turn begins, before it moves. Outside squads everybody's come before anybody moves. */
  ownTurnStart: Holder;
  /** PP are spent, and everybody who answers has; nothing has struck. */
  moveOpened: { user: Critter };
  /** The first strike of a move has just been queued. */
  moveLaunched: { use: MoveUse; firstTarget: Critter | undefined };
  /** The number of strikes is set and none has landed. A user that faints here strikes no more. */
  useStarted: { use: MoveUse };
  /** A creature of the player's hits a weakness. Estimates don't count. */
  superEffectiveHit: Attacker;
  /** A strike has taken HP, and the items that answer it have been asked. */
  hitLanded: Strike & { damage: number };
  /** A creature of the player's has taken HP from an enemy that stood, mostly by using a move. */
  enemyHurt: Attacker & { target: Critter; use: MoveUse | undefined };
  /** A creature of the player's has lost HP and still stands. */
  allyHurt: Holder;
  /** A creature of the player's has lost HP to another, and may have fainted. */
  allyStruck: Holder & Attacker & { damage: number };
  /** A creature of the player's has no HP left, and whoever struck it last is on the field. */
  allyFelled: Holder & Attacker;
  /** A strike and all that follows from it is over. */
  strikeEnded: { use: MoveUse };
  /** After the last strike, before held items answer. */
  moveUsed: { use: MoveUse; targets: Critter[] };
  /** The very end of a use. */
  useClosed: { use: MoveUse };
  /** A creature of the player's is done with its own move, whose power in the table is given. */
  moveEnded: { user: Critter; power: number };
  /** A creature of the player's has had its action. */
  allyActed: Nothing;
  /** Who of a squad battle has yet to act. */
  orderChanged: { order: readonly BattlerIndex[] };
  /** Each creature of a squad battle has acted, or the last enemy is gone; elsewhere a turn ends. May come twice. */
  roundEnded: Nothing;
  /** After items and abilities that act at the end of a turn. */
  turnEndedFor: Holder;
  /** The very end of a turn. */
  turnEnded: { wave: number };
  /** A creature of the player's has knocked an enemy out. */
  enemyFelled: Attacker;
  /** A creature has a condition, be it new or out of a save. */
  statusSet: Holder;
  /** A creature has got a condition in battle. */
  statusObtained: Holder & { effect: StatusEffect; sleepTurns: number | undefined };
  /** Infatuation has kept it from moving. */
  heldByLove: Holder;
  /** The permanent stats are fresh from the formula, and HP not yet adapted to them. */
  statsCalculated: Holder & { hpRatio: number | undefined };
  /** Somebody of the player's is about to come out. */
  allySummoned: Nothing;
  fieldLeft: Holder;
  /** A wave is over, or the run. */
  battleLeft: Nothing;
  /** What a heal had to spare; may be 0. */
  healOverflow: Holder & { overflow: number };
  panelRefreshing: Holder;
}

/** Multiplied. Enemies ask for estimates all the time, so these and the bonuses must draw nothing. */
interface Factors {
  statFactor: Holder & { stat: Stat };
  /** Of the speed that orders a squad's round. */
  orderSpeedFactor: Holder;
  /** Of every change of stat stages. */
  stageFactor: Nothing;
  /** Asked once in every calculation of damage, before the stats are read. */
  powerFactor: Strike;
  damageFactor: TypedStrike;
  /** Of a hit that is critical by `secondCritChance`. */
  secondCritFactor: Attacker;
  /** Asked for real hits of the player's alone, and may cost something. */
  paidFactor: Attacker & { move: Move };
}

/** Added up. */
interface Bonuses {
  /** Points, before factors and stages. */
  statBonus: Holder & { stat: Stat };
  /** To an effectiveness above 1. */
  weaknessBonus: { target: Critter };
  critStages: Attacker;
  /** From 0 to 1, rolled before the chance by stage. */
  critChance: Attacker;
  /** From 0 to 1, of a second kind of critical hit that is drawn apart from the ordinary one. */
  secondCritChance: Attacker;
  /** To the 1.5 of a critical hit, before abilities multiply it. */
  critDamageBonus: Attacker & { target: Critter };
  /** The same, after them. */
  lateCritDamageBonus: Attacker & { target: Critter; moveType: CritterType };
}

/** A value goes from one to the next, and each may return another in its place. */
interface Changes {
  /** The species' own, by stat. */
  baseStats: [moment: Holder, baseStats: number[]];
  /** Of the permanent stats, by stat. */
  permanentStatFactors: [moment: Holder, factors: number[]];
  /** What a hit's damage is divided by. */
  defense: [moment: Attacker, defense: number];
  /** Whole points, before abilities and items change them. */
  hitDamage: [moment: TypedStrike, damage: number];
  /** The same, after everything else. */
  finalHitDamage: [moment: Strike, damage: number];
  /** Of any source, before shields take their share. */
  damageTaken: [moment: Holder, damage: number];
  healing: [moment: Holder, hp: number];
}

/** The first answer holds, and nobody behind it is asked. False is no answer. */
interface Questions {
  alwaysCrits: [moment: Attacker & { move: Move }, answer: boolean];
  /** A squad leaves it behind. */
  isBarredFromField: [moment: Holder, answer: boolean];
  /** Why no snareball takes it. */
  refusesCapture: [moment: { target: Critter }, answer: string | undefined];
  /** Its slow start is a quick one. */
  startsQuickly: [moment: Holder, answer: boolean];
  /** Bone moves of its kind do more. */
  mastersBones: [moment: Holder, answer: boolean];
  /** No berry is eaten against its condition. */
  bearsStatus: [moment: Holder, answer: boolean];
  /** Sleep doesn't keep it from moving. */
  actsAsleep: [moment: Holder, answer: boolean];
  /** For how many attempts to move it sleeps, where that isn't left to chance. */
  sleepTurns: [moment: Holder, answer: number | undefined];
  /** At which attempt to move it thaws, where that isn't left to chance. */
  freezeTurns: [moment: Holder, answer: number | undefined];
  /** Whoever is infatuated never gets to move. */
  isLoveBlind: [moment: Nothing, answer: boolean];
  /** It takes no damage at all. */
  isGuarded: [moment: Holder, answer: boolean];
  /** It rises again from a lethal hit, before anything has tried to keep it standing. */
  risesAgain: [moment: Holder, answer: boolean];
  /** It keeps 1 HP of a lethal hit that no tag or item has stopped. */
  endures: [moment: Holder, answer: boolean];
  /** It rises again from a lethal hit that nothing has stopped. */
  risesAtLast: [moment: Holder, answer: boolean];
  /** Something else has been done in place of the move's damage and effects. */
  replacesStrike: [moment: { use: MoveUse; targets: Critter[] }, answer: boolean];
  /** Abilities and items add no strikes. */
  barsExtraStrikes: [moment: { use: MoveUse }, answer: boolean];
  /** In place of what the type chart says for one of the defender's types. */
  chartEntry: [moment: { defender: Critter; moveType: CritterType; multiplier: number }, answer: number | undefined];
}

type Hooks = { [K in keyof Events]: (moment: Events[K]) => void } & {
  [K in keyof Factors]: (moment: Factors[K]) => number;
} & { [K in keyof Bonuses]: (moment: Bonuses[K]) => number } & {
  [K in keyof Changes]: (moment: Changes[K][0], value: Changes[K][1]) => Changes[K][1];
} & { [K in keyof Questions]: (moment: Questions[K][0]) => Questions[K][1] };
type MomentName = keyof Hooks;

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
  tell<K extends keyof Events>(name: K, moment: Events[K]): void {
    for (const listener of listeners[name] ?? NOBODY) {
      call(listener, moment);
    }
  },

  product<K extends keyof Factors>(name: K, moment: Factors[K]): number {
    let product = 1;
    for (const listener of listeners[name] ?? NOBODY) {
      product *= (call(listener, moment) as number | undefined) ?? 1;
    }
    return product;
  },

  sum<K extends keyof Bonuses>(name: K, moment: Bonuses[K]): number {
    let sum = 0;
    for (const listener of listeners[name] ?? NOBODY) {
      sum += (call(listener, moment) as number | undefined) ?? 0;
    }
    return sum;
  },

  change<K extends keyof Changes>(name: K, moment: Changes[K][0], value: Changes[K][1]): Changes[K][1] {
    let changed = value;
    for (const listener of listeners[name] ?? NOBODY) {
      changed = (call(listener, moment, changed) as Changes[K][1] | undefined) ?? changed;
    }
    return changed;
  },

  ask<K extends keyof Questions>(name: K, moment: Questions[K][0]): Questions[K][1] | undefined {
    for (const listener of listeners[name] ?? NOBODY) {
      const answer = call(listener, moment);
      if (answer !== undefined && answer !== false) {
        return answer as Questions[K][1];
      }
    }
    return undefined;
  },
};
