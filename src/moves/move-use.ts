import type { BattlerIndex } from "../core/enums/battle";
import { BattlerTagLapseType, BattlerTagType } from "../core/enums/battler-tag-type";
import type { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { CritterMove } from "../field/critter-move";
import type { TurnMove } from "../field/critter/records";
import type { Move } from "./move";
import type { Intent } from "./move-attr";

interface CauseRules {
  /** It has its place in the round's order. Anything else follows at once what has set it off. */
  waitsItsTurn: boolean;
  /** What the user does with its turn: its state may keep it from it, others answer, and the turn is closed with it. */
  takesTurn: boolean;
  costsPp: boolean;
  /** Choice items and vests hold it back, and a choice item holds on to it. */
  isLocked: boolean;
  /** A move of two turns begins with the first. */
  charges: boolean;
  /** The user has to rest afterwards if the move is of that kind. */
  tires: boolean;
}

const rules = (...[waitsItsTurn, takesTurn, costsPp, isLocked, charges, tires]: (0 | 1)[]): CauseRules => ({
  waitsItsTurn: !!waitsItsTurn,
  takesTurn: !!takesTurn,
  costsPp: !!costsPp,
  isLocked: !!isLocked,
  charges: !!charges,
  tires: !!tires,
});

/** Why a creature uses a move, and what follows from it. */
// prettier-ignore
const CAUSES = {
  //               waits turn  PP  lock  charge  rest
  /** Chosen for this turn. */
  commanded: rules(1,    1,    1,  1,    1,      1),
  /** Goes on with what began in an earlier turn. */
  continued: rules(1,    1,    1,  0,    0,      1),
  /** Another creature has it do the same again. */
  repeated:  rules(0,    1,    1,  0,    1,      1),
  /** An ability or an encounter has it act as if it had been told to. */
  prompted:  rules(0,    1,    0,  0,    1,      1),
  /** A move of its own calls this one. */
  called:    rules(0,    0,    0,  0,    1,      1),
  /** A status move goes back to where it came from. */
  reflected: rules(0,    0,    0,  0,    0,      0),
  /** It joins in a dance, or has an answer to every move. */
  joined:    rules(0,    0,    0,  0,    0,      0),
  /** A series adds it to what the creature does. */
  added:     rules(0,    0,    0,  0,    0,      0),
  /** An attack foreseen earlier arrives. */
  landing:   rules(0,    0,    0,  0,    0,      0),
} satisfies Record<string, CauseRules>;
export type UseCause = keyof typeof CAUSES;

export const isUseCause = (name: string): name is UseCause => Object.hasOwn(CAUSES, name);

/** Whether a creature used a move for itself, and not because something else set it off. */
export function isOwnUse({ cause = "commanded" }: TurnMove): boolean {
  return CAUSES[cause].takesTurn;
}

interface UseDetails {
  /** The entry among the user's plans that this carries out. */
  plan?: TurnMove;
  ignoresVest?: boolean;
  neverMisses?: boolean;
  /** Its priority changes nothing about the user's speed in the next round. */
  keepsPace?: boolean;
}

/**
 * One use of a move, from its first phase to the last. Its phases hand it on, and whatever answers a hit is told of it.
 */
export class MoveUse {
  readonly user: Critter;
  readonly slot: CritterMove;
  /** May hold `ATTACKER` until the use begins; whoever is struck no more is taken out. */
  targets: BattlerIndex[];
  readonly cause: UseCause;
  readonly rules: CauseRules;
  readonly plan?: TurnMove;
  readonly isFree: boolean;
  readonly ignoresVest: boolean;
  readonly neverMisses: boolean;
  readonly keepsPace: boolean;

  /** Its user has been asked whether it can act. */
  hasBegun = false;
  /** The first of two turns is over, or was skipped. */
  isCharged: boolean;
  /** An ally's ROUND brings this one forward. */
  isCued = false;
  /** An ally's pledge that this one combines with. */
  joinedPledge?: MoveId;
  /** Other creatures' abilities don't stand in its way. */
  ignoresAbilities = false;

  /** It strikes later, or as a part of an ally's move. */
  isPostponed = false;

  /** How many strikes there are; 0 before the first. */
  strikes = 0;
  /** Strikes still to come, the present one included. */
  strikesLeft = 0;
  /** An attack has landed on somebody. */
  hasConnected = false;
  damageDealt = 0;
  /** By the latest hit alone. */
  lastDamage = 0;
  /** What the move's attributes have settled before the present strike, by chance most often. */
  settled?: number;
  /** Targets whose ability has settled the effectiveness of all strikes. */
  readonly effectiveness = new Map<Critter, number>();

  constructor(user: Critter, slot: CritterMove, targets: BattlerIndex[], cause: UseCause, details: UseDetails = {}) {
    this.user = user;
    this.slot = slot;
    this.targets = targets;
    this.cause = cause;
    this.rules = CAUSES[cause];
    this.plan = details.plan;
    this.isFree = !this.rules.costsPp || !!details.plan?.ignorePP;
    this.ignoresVest = !this.rules.isLocked || !!details.ignoresVest;
    this.neverMisses = !!details.neverMisses;
    this.keepsPace = !!details.keepsPace;
    this.isCharged = !this.rules.charges;
  }

  get move(): Move {
    return this.slot.getMove();
  }

  /** Whether neither the move nor what holds the user to others stands in the way. */
  isPossible(ignoresRestrictions: boolean, ignoresPp = this.isFree || this.plan !== undefined): boolean {
    const { user, slot, rules } = this;
    if (rules.isLocked) {
      return slot.isUsable(user, ignoresPp, ignoresRestrictions, this.ignoresVest);
    }
    const isRestricted = !!slot.moveId && !ignoresRestrictions && user.isMoveRestricted(slot.moveId, user);
    return !isRestricted && !slot.getMove().isUnimplemented() && (ignoresPp || slot.hasPp());
  }

  /** Why the user came to the move in the first place. */
  get origin(): UseCause {
    return this.plan?.cause ?? this.cause;
  }

  get isFirstStrike(): boolean {
    return this.strikesLeft === this.strikes;
  }

  get isLastStrike(): boolean {
    return this.strikesLeft <= 1;
  }

  /** Strikes that are over. */
  get struck(): number {
    return this.strikes - this.strikesLeft;
  }

  /** The user is no longer in the middle of this. */
  leavePlans(): void {
    const { user, plan } = this;
    if (plan) {
      const queue = user.getMoveQueue();
      const index = queue.indexOf(plan);
      queue.splice(index, index < 0 ? 0 : 1);
    }
    if (plan || (this.isCharged && this.rules.charges)) {
      user.removeTag(BattlerTagType.CHARGING);
    }
  }

  /** Whoever hides for the first half of a move is back for the second, also when that fails. */
  comeOut(): void {
    if (this.rules.takesTurn || this.rules.charges) {
      this.user.lapseTags(BattlerTagLapseType.MOVE_EFFECT);
    }
  }

  /** No further strikes at one target, or at anybody. */
  stop(target?: Critter): void {
    if (target) {
      const slot = target.getBattlerIndex();
      this.targets = this.targets.filter((other) => other !== slot);
      // What comes after the last strike no longer reaches it.
      this.effectiveness.delete(target);
    }
    if (!target || this.targets.length === 0) {
      this.strikes = 1;
      this.strikesLeft = 1;
    }
  }
}

/** What a creature is in the middle of using; nothing while others only weigh its moves. */
export function getUse(user: Critter): MoveUse | undefined {
  const use = globalScene.getCurrentPhase()?.use;
  return use?.user === user ? use : undefined;
}

/** What a move has settled for the strike under way; nothing while others only weigh it. */
export function getSettled({ user, move }: Intent): number | undefined {
  const use = getUse(user);
  return use?.move === move ? use.settled : undefined;
}
