import { ability, usersAbility } from "../../abilities/apply";
import type { MoveBegins, MoveUsed, Redirection, StatusQuestion } from "../../abilities/hooks";
import type { BattlerIndex } from "../../core/enums/battle";
import type { MoveTarget, MultiHitType } from "../../core/enums/move";
import type { MoveId } from "../../core/enums/move-id";
import type { Critter } from "../../field/critter";
import { items } from "../../items/apply";
import { attributes } from "../../moves/apply";
import type { MoveUse } from "../../moves/move-use";
import type { MoveTargetSet } from "../../moves/targets";
import { change, type Facts, first, type Holder, type Intent, question, type Strike, told, yesOrNo } from "./kinds";

interface Use {
  use: MoveUse;
}

/** The use of a move, from its choice to its very end. What a strike does to each target stands in hits.ts. */
export const moveMoments = {
  // Choosing
  /** In place of the target kind that stands in the table. */
  reach: change<Intent, MoveTarget | undefined>(attributes("VariableTargetAttr")),
  /** It aims at others than the move says. */
  targetsInstead: question<{ user: Critter; move: MoveId }, MoveTargetSet>(),
  /** At whom a called move goes, where that isn't left to chance. */
  calledTarget: question<{ user: Critter; move: MoveId }, BattlerIndex>(),
  /** What a move mostly does for its user, it does for the ally it was used on. */
  servesAlly: yesOrNo<{ user: Critter; target: Critter; move: MoveId }>(),
  /** It doesn't matter to the move who has acted before. */
  worksLate: yesOrNo<{ user: Critter; move: MoveId }>(),
  priority: change<Intent, number>(attributes("IncrementMovePriorityAttr"), usersAbility("ChangeMovePriorityAbAttr")),

  // Whether the user gets to move
  /** Whoever stands on the other side of the use may draw it to itself. */
  target: change<Facts<Redirection>, BattlerIndex>(ability("RedirectMoveAbAttr")),
  triedAsleep: told<Intent>(attributes("BypassSleepAttr")),
  /** How many more attempts to move it sleeps. */
  statusTurns: change<Facts<StatusQuestion<number>>, number>(ability("ReduceStatusEffectDurationAbAttr")),
  /** Sleep doesn't keep it from moving. */
  actsAsleep: yesOrNo<Holder>(),
  /** At which attempt to move it thaws, where that isn't left to chance. */
  freezeTurns: question<Holder, number>(),
  /** Whoever is infatuated never gets to move. */
  isLoveBlind: yesOrNo(),
  /** Infatuation has kept it from moving. */
  heldByLove: told<Holder>(),
  flinched: told<Holder>(ability("FlinchEffectAbAttr")),

  // It does
  isCalledOff: yesOrNo<Strike>(attributes("PreUseInterruptAttr")),
  announced: told<Intent & { target: Critter | null }>(attributes("PreMoveMessageAttr")),
  /** The use costs no PP. */
  sparesPp: yesOrNo<{ use: MoveUse; targets: Critter[] }>(),
  /** It works, or its charging has begun. */
  moveBegins: told<Facts<MoveBegins>>(ability("CritterTypeChangeAbAttr")),
  /** A move is to be charged. Whoever takes effect lets it strike at once. */
  chargeBegins: first<Holder & { move: Intent["move"] }>(items("PowerHerbModifier")),
  /** The first strike of a move has just been queued. */
  moveLaunched: told<{ use: MoveUse; firstTarget: Critter | undefined }>(),
  /** Of each on the field, when anybody dances. */
  danced: told<Facts<MoveUsed>>(ability("PostMoveUsedAbAttr")),
  /** Of each on the field, when anybody uses a move. Nothing has struck. */
  moveSeen: told<Facts<MoveUsed>>(ability("PostYixinMoveAbAttr")),
  /** PP are spent, and everybody who answers has; nothing has struck. */
  moveOpened: told<{ user: Critter }>(),

  // Each strike
  /** Before anything else of a strike. */
  strikeOpened: told<Use & Intent & { target: Critter | null }>(attributes("OverrideMoveEffectAttr")),
  multiHitType: change<Intent, MultiHitType>(attributes("ChangeMultiHitTypeAttr")),
  /** Of 20 equal chances, the lower the more strikes. */
  strikeDraw: change<Holder, number>(ability("MaxMultiHitAbAttr")),
  /** Abilities and items add no strikes. */
  barsExtraStrikes: yesOrNo<Use>(),
  /** The number of strikes is set and none has landed. A user that faints here strikes no more. */
  useStarted: told<Use>(),
  /** Something else is done in place of the move's damage and effects. */
  strikeReplaced: first<{ use: MoveUse; targets: Critter[] }>(),
  /** The very first strike misses. */
  moveMissed: told<Holder & { target: Critter; move: Intent["move"] }>(items("BlunderPolicyModifier")),
  /** Any strike has missed. */
  missed: told<Intent>(attributes("MissEffectAttr")),
  /** A strike and all that follows from it is over. */
  strikeEnded: told<Use>(),

  // What some moves do
  /** How many protections have succeeded in a row, where not only its user's own count. */
  protectionStreak: question<{ user: Critter }, number>(),
  protectionRaised: told<{ user: Critter }>(),
  /** A move is about to draw everybody's moves. Whoever acts has drawn those of its target alone. */
  movesDrawn: first<{ user: Critter; target: Critter; move: MoveId }>(),
  /** Whoever acts has found it a partner, or lets it strike alone: it waits for nobody. */
  pledgeMade: first<Use>(),

  // After the last strike
  strikesOver: told<{ use: MoveUse; targets: Critter[] }>(),
  moveUsed: told<Holder & Use>(items("ThroatSprayModifier", "LifeOrbModifier", "HitHealModifier")),
  /** The very end of a use. */
  useClosed: told<Use>(),
  /** A creature of the player's is done with its own move, whose power in the table is given. */
  moveEnded: told<{ user: Critter; power: number }>(),
  /** A supporter's skill is about to do more than it usually does. */
  skillBonus: yesOrNo<{ user: Critter; skill: string; targets: Critter[] }>(),
};
