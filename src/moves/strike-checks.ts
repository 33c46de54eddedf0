import { ArenaTagSide } from "../core/enums/arena-tag-type";
import { BattlerTagType } from "../core/enums/battler-tag-type";
import { CritterType } from "../core/enums/creature";
import { MoveCategory, MoveFlags, MoveTarget } from "../core/enums/move";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import { shouldLoadedDiceUseSingleAccuracyCheck } from "./attrs/damage/multi-hit";
import type { Move } from "./move";
import type { MoveUse } from "./move-use";

// Whether one strike reaches one target.

const SIDES = [MoveTarget.USER_SIDE, MoveTarget.ENEMY_SIDE, MoveTarget.BOTH_SIDES];

/** Such a move is meant for the place, not for whoever stands there: nobody can avoid it. */
export function changesField(move: Move): boolean {
  return move.category === MoveCategory.STATUS && SIDES.includes(move.moveTarget);
}

/** Rolls the accuracy, unless something decides beforehand. */
export function hits(use: MoveUse, target: Critter): boolean {
  const { user, move } = use;
  if (use.neverMisses || move.moveTarget === MoveTarget.USER || changesField(move)) {
    return true;
  }
  if (!use.isFirstStrike && !mustHitEachTime(user, move)) {
    return true;
  }
  if (bypassesAccuracyAndInvulnerability(user, target, move) || target.getTag(BattlerTagType.ALWAYS_GET_HIT)) {
    return true;
  }
  const hideout = target.getTag("SemiInvulnerableTag");
  if (target.getTag(BattlerTagType.TELEKINESIS) && !hideout && !move.hasAttr("OneHitKOAttr")) {
    return true;
  }
  if (hideout && !reachesHideout(move, hideout.tagType)) {
    return false;
  }
  const accuracy = move.calculateBattleAccuracy(user, target);
  return accuracy === -1 || user.randSeedInt(100) < accuracy * user.getAccuracyMultiplier(target, move);
}

function mustHitEachTime(user: Critter, move: Move): boolean {
  return (
    move.hasFlag(MoveFlags.CHECK_ALL_HITS) &&
    !user.hasAbilityWithAttr("MaxMultiHitAbAttr") &&
    !(user.hasActiveLoadedDice() && shouldLoadedDiceUseSingleAccuracyCheck(move.id))
  );
}

function bypassesAccuracyAndInvulnerability(user: Critter, target: Critter, move: Move): boolean {
  return (
    user.hasAbilityWithAttr("AlwaysHitAbAttr") ||
    target.hasAbilityWithAttr("AlwaysHitAbAttr") ||
    (move.hasAttr("ToxicAccuracyAttr") && user.isOfType(CritterType.POISON)) ||
    (!!user.getTag(BattlerTagType.IGNORE_ACCURACY) &&
      !!user.getLastXMoves()[0]?.targets.includes(target.getBattlerIndex()))
  );
}

function reachesHideout(move: Move, hideout: BattlerTagType): boolean {
  return move.getAttrs("HitsTagAttr").some((attr) => attr.tagType === hideout);
}

/** Away in the middle of its own move, where this one cannot follow. */
export function isOutOfReach(target: Critter, move: Move): boolean {
  const hideout = target.getTag("SemiInvulnerableTag");
  return !!hideout && !reachesHideout(move, hideout.tagType);
}

/** An ability that shrugs off the whole type says so itself: there is no miss to report. */
export function isImmuneByAbility(user: Critter, target: Critter, move: Move): boolean {
  const [immunity] = target.canApplyAbility() ? target.getAbility().getAttrs("TypeImmunityAbAttr") : [];
  return immunity?.getImmuneType() === user.getMoveType(move) && !target.getTag("SemiInvulnerableTag");
}

/** Throws status moves back, by a coat or by its nature. */
export function canReflect(target: Critter): boolean {
  return !!target.getTag(BattlerTagType.MAGIC_COAT) || target.hasAbilityWithAttr("ReflectStatusMoveAbAttr");
}

/** Asks the guards of the whole side first, then the target's own. Whoever protects it shows itself, and nobody else. */
export function isProtected(use: MoveUse, target: Critter): boolean {
  const { user, move } = use;
  if (SIDES.includes(move.moveTarget)) {
    return false;
  }
  const getsPast = move.checkFlag(MoveFlags.IGNORE_PROTECT, user, target);
  const side = target.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
  const isGuarded =
    !move.isAllyTarget() &&
    globalScene.arena.getTags("ConditionalProtectTag", side).some((guard) => guard.guard(target, use, getsPast));
  return isGuarded || (!getsPast && shieldsItself(target, move));
}

function shieldsItself(target: Critter, move: Move): boolean {
  const damageShield = target.getTag("DamageProtectedTag");
  // It lets status moves through, whatever else protects the target.
  if (damageShield && move.category === MoveCategory.STATUS) {
    return false;
  }
  const shield = damageShield ?? target.getTag("ProtectedTag");
  return !!shield && target.lapseTag(shield.tagType);
}
