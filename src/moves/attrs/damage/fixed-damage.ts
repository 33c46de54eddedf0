import { toDamageValue } from "../../../core/numbers";
import type { Critter } from "../../../field/critter";
import type { AttackMoveResult } from "../../../field/critter/records";
import { allMoves } from "../../all-moves";
import type { MovePredicate } from "../../conditions";
import type { Move } from "../../move";
import { type Aim, type Effect, MoveAttr, moveAttrs, type Question } from "../../move-attr";
import { getSettled, getUse } from "../../move-use";

/** Deals an amount of its own; at 0 the ordinary formula runs. Type immunity still counts. */
export class FixedDamageAttr extends MoveAttr {
  readonly #damage: number;

  constructor(damage = 0) {
    super();
    this.#damage = damage;
  }

  override answer(question: Question<number>): void {
    question.value = this.getDamage(question);
  }

  getDamage(_aim: Aim): number {
    return this.#damage;
  }
}

/** Deals as much damage as the user has HP left. */
export class UserHpDamageAttr extends FixedDamageAttr {
  override getDamage({ user }: Aim): number {
    return user.hp;
  }
}

/** Halves the target's HP. Extra strikes from an item share the HP that the target had before the first one. */
export class TargetHalfHpDamageAttr extends FixedDamageAttr {
  protected readonly divisor: number = 2;

  override settle({ use, target }: Effect): void {
    if (use.isFirstStrike) {
      use.settled = target.hp;
    }
  }

  override getDamage(aim: Aim): number {
    const { user, target } = aim;
    const extraStrikes = getExtraStrikes(user);
    const isOwnStrike = extraStrikes === 0 || getUse(user)?.struck === extraStrikes + 1;
    const hp = isOwnStrike ? undefined : getSettled(aim);
    return toDamageValue((hp ?? target.hp) / this.divisor);
  }

  override getTargetBenefitScore(_user: Critter, target: Critter): number {
    const hpRatio = target.getHpRatio();
    return hpRatio > 0.5 ? Math.floor((hpRatio - 0.5) * -24 + 4) : -20;
  }
}

/** Takes about three quarters of the target's HP. */
export class TargetHalfHpDamageAttr1 extends TargetHalfHpDamageAttr {
  protected override readonly divisor = 1.3;
}

const getExtraStrikes = (user: Critter): number => user.getActiveItem("CritterMultiHitModifier")?.getStackCount() ?? 0;

/** Brings the target down to the user's HP. */
export class MatchHpAttr extends FixedDamageAttr {
  override getDamage({ user, target }: Aim): number {
    return target.hp - user.hp;
  }

  override getCondition(): MovePredicate {
    return (user, target) => user.hp <= target.hp;
  }
}

/** Pays back the damage that moves of one kind did to the user this turn. */
export class CounterDamageAttr extends FixedDamageAttr {
  readonly #moveFilter: (move: Move) => boolean;
  readonly #multiplier: number;

  constructor(moveFilter: (move: Move) => boolean, multiplier: number) {
    super();
    this.#moveFilter = moveFilter;
    this.#multiplier = multiplier;
  }

  override getDamage({ user }: Aim): number {
    const taken = this.#getHits(user).reduce((total, hit) => total + hit.damage, 0);
    return toDamageValue(taken * this.#multiplier);
  }

  override getCondition(): MovePredicate {
    return (user) => this.#getHits(user).length > 0;
  }

  #getHits(user: Critter): AttackMoveResult[] {
    return user.turnData.attacksReceived.filter((hit) => this.#moveFilter(allMoves[hit.move]));
  }
}

/** Deals as much damage as the user has levels. */
export class LevelDamageAttr extends FixedDamageAttr {
  override getDamage({ user }: Aim): number {
    return user.level;
  }
}

/** Deals between half and one and a half times the user's level. */
export class RandomLevelDamageAttr extends FixedDamageAttr {
  override settle({ use, user }: Effect): void {
    use.settled = user.randSeedIntRange(50, 150);
  }

  override getDamage(aim: Aim): number {
    // Whoever only weighs the move reckons with the middle.
    const percent = getSettled(aim) ?? 100;
    return toDamageValue(aim.user.level * percent * 0.01);
  }
}

moveAttrs.register("FixedDamageAttr", FixedDamageAttr);
moveAttrs.register("UserHpDamageAttr", UserHpDamageAttr);
moveAttrs.register("TargetHalfHpDamageAttr", TargetHalfHpDamageAttr);
moveAttrs.register("TargetHalfHpDamageAttr1", TargetHalfHpDamageAttr1);
moveAttrs.register("MatchHpAttr", MatchHpAttr);
moveAttrs.register("CounterDamageAttr", CounterDamageAttr);
moveAttrs.register("LevelDamageAttr", LevelDamageAttr);
moveAttrs.register("RandomLevelDamageAttr", RandomLevelDamageAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    FixedDamageAttr: typeof FixedDamageAttr;
    UserHpDamageAttr: typeof UserHpDamageAttr;
    TargetHalfHpDamageAttr: typeof TargetHalfHpDamageAttr;
    TargetHalfHpDamageAttr1: typeof TargetHalfHpDamageAttr1;
    MatchHpAttr: typeof MatchHpAttr;
    CounterDamageAttr: typeof CounterDamageAttr;
    LevelDamageAttr: typeof LevelDamageAttr;
    RandomLevelDamageAttr: typeof RandomLevelDamageAttr;
  }
}
