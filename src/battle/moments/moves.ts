import type { BattlerIndex } from "../../core/enums/battle";
import type { MoveId } from "../../core/enums/move-id";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import type { MoveUse } from "../../moves/move-use";
import type { MoveTargetSet } from "../../moves/targets";
import type { Attacker, Change, Holder, Question, Strike, Told } from "./kinds";

/** The use of a move, from its opening to its very end. What a strike does is in damage.ts. */
export interface MoveMoments {
  /** It aims at others than the move says. */
  targetsInstead: Question<{ user: Critter; move: MoveId }, MoveTargetSet>;
  /** At whom a called move goes, where that isn't left to chance. */
  calledTarget: Question<{ user: Critter; move: MoveId }, BattlerIndex>;
  /** What a move mostly does for its user, it does for the ally it was used on. */
  servesAlly: Question<{ user: Critter; target: Critter; move: MoveId }>;
  /** It doesn't matter to the move who has acted before. */
  worksLate: Question<{ user: Critter; move: MoveId }>;
  /** How many protections have succeeded in a row, where not only its user's own count. */
  protectionStreak: Question<{ user: Critter }, number>;
  protectionRaised: Told<{ user: Critter }>;
  /** A move that would draw everybody's moves has drawn those of its target alone. */
  drawsOne: Question<{ user: Critter; target: Critter; move: MoveId }>;
  /** A pledge has found its partner, or strikes alone: it waits for nobody. */
  joinsPledge: Question<{ use: MoveUse }>;
  /** Sleep doesn't keep it from moving. */
  actsAsleep: Question<Holder>;
  /** Whoever is infatuated never gets to move. */
  isLoveBlind: Question;
  /** Infatuation has kept it from moving. */
  heldByLove: Told<Holder>;
  /** The use costs no PP. */
  sparesPp: Question<{ use: MoveUse; targets: Critter[] }>;
  /** PP are spent, and everybody who answers has; nothing has struck. */
  moveOpened: Told<{ user: Critter }>;
  /** The first strike of a move has just been queued. */
  moveLaunched: Told<{ use: MoveUse; firstTarget: Critter | undefined }>;
  /** Something else has been done in place of the move's damage and effects. */
  replacesStrike: Question<{ use: MoveUse; targets: Critter[] }>;
  /** Abilities and items add no strikes. */
  barsExtraStrikes: Question<{ use: MoveUse }>;
  /** The number of strikes is set and none has landed. A user that faints here strikes no more. */
  useStarted: Told<{ use: MoveUse }>;
  /** A strike has taken HP, and the items that answer it have been asked. */
  hitLanded: Told<Strike & { damage: number }>;
  /** A creature of the player's has taken HP from an enemy that stood, mostly by using a move. */
  enemyHurt: Told<Attacker & { target: Critter; use: MoveUse | undefined }>;
  /** By which a move changes its target's stats, or its user's. */
  stagesGiven: Change<{ user: Critter; target: Critter; move: Move }, number>;
  /** A strike and all that follows from it is over. */
  strikeEnded: Told<{ use: MoveUse }>;
  /** After the last strike, before held items answer. */
  moveUsed: Told<{ use: MoveUse; targets: Critter[] }>;
  /** The very end of a use. */
  useClosed: Told<{ use: MoveUse }>;
  /** A creature of the player's is done with its own move, whose power in the table is given. */
  moveEnded: Told<{ user: Critter; power: number }>;
  /** A supporter's skill is about to do more than it usually does. */
  skillBonus: Question<{ user: Critter; skill: string; targets: Critter[] }>;
  /** A creature of the player's has knocked an enemy out. */
  enemyFelled: Told<Attacker>;
}
