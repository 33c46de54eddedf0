import { ask } from "../../battle/moments";
import { CritterType } from "../../core/enums/creature";
import { MoveCategory, MoveFlags, MoveTarget } from "../../core/enums/move";
import type { Move } from "../../moves/move";
import type { AttackCondition, DefenceCondition } from "../hooks";

// What the rows ask of a move. The first two creatures are its user and its target, or its target and its user: only
// the tests that look at the move alone fit both.

type MoveTest = (a: unknown, b: unknown, move: Move) => boolean;

export const withFlag =
  (flag: MoveFlags): MoveTest =>
  (_a, _b, move) =>
    move.hasFlag(flag);

export const ofCategory =
  (...categories: MoveCategory[]): MoveTest =>
  (_a, _b, move) =>
    categories.includes(move.category);

export const physical = ofCategory(MoveCategory.PHYSICAL);
export const special = ofCategory(MoveCategory.SPECIAL);
export const damaging = ofCategory(MoveCategory.PHYSICAL, MoveCategory.SPECIAL);
export const statusMove = ofCategory(MoveCategory.STATUS);

/** A normal move that is always normal. */
export const plainNormal: MoveTest = (_a, _b, move) =>
  move.type === CritterType.NORMAL && !move.hasAttr("VariableMoveTypeAttr");

// Being hit

export const hitByType =
  (...types: CritterType[]): DefenceCondition =>
  (_owner, attacker, move) =>
    move.category !== MoveCategory.STATUS && types.includes(attacker.getMoveType(move));

export const touched: DefenceCondition = (owner, attacker, move) =>
  move.checkFlag(MoveFlags.MAKES_CONTACT, attacker, owner);

export const hitHard: DefenceCondition = (owner, attacker, move) => owner.getMoveEffectiveness(attacker, move) >= 2;

export const hitAtFullHp: DefenceCondition = (owner) => owner.isFullHp();

const SIDES = [MoveTarget.USER_SIDE, MoveTarget.ENEMY_SIDE, MoveTarget.BOTH_SIDES];

/** From somebody else, whatever it does. Weather, screens and traps are meant for the field, not for who stands on it. */
export const aimedBySomebodyElse =
  (test: MoveTest): DefenceCondition =>
  (owner, attacker, move) =>
    owner !== attacker && !SIDES.includes(move.moveTarget) && test(owner, attacker, move);

// Hitting

export const touching: AttackCondition = (user, target, move) => move.checkFlag(MoveFlags.MAKES_CONTACT, user, target);

export const hitting =
  (isFitting: (effectiveness: number) => boolean): AttackCondition =>
  (user, target, move) =>
    target !== null && isFitting(target.getMoveEffectiveness(user, move));

const WEAK_POWER = 60;

/** By the power that the move has in this situation. */
export const weakMove: AttackCondition = (user, target, move) =>
  ask("ownPower", { user, target: target!, move }, move.power) <= WEAK_POWER;
