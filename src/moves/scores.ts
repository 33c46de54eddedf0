import { ask } from "../battle/moments";
import { Stat } from "../core/enums/creature";
import { MoveCategory } from "../core/enums/move";
import type { Critter } from "../field/critter";
import type { Move } from "./move";

/** Nobody aims at a creature that sits inside its ally. */
const COMMANDING_SCORE = 20;

export function getUserBenefitScore(self: Move, user: Critter, target: Critter, move: Move): number {
  return [...self.attrs, ...self.conditions].reduce(
    (score, part) => score + part.getUserBenefitScore(user, target, move),
    0,
  );
}

export function getTargetBenefitScore(self: Move, user: Critter, target: Critter, move: Move): number {
  if (target.isCommandingAlly()) {
    return target.isOpponent(user) ? COMMANDING_SCORE : -COMMANDING_SCORE;
  }
  return self.attrs.reduce((score, attr) => {
    const share = attr.getTargetBenefitScore(user, attr.selfTarget ? user : target, move);
    // What is good for the user is bad for anybody else.
    return score + (attr.selfTarget && target !== user ? -share : share);
  }, 0);
}

/** An attack is the worse for its target the harder it will hit. */
export function getAttackTargetBenefitScore(self: Move, user: Critter, target: Critter, move: Move): number {
  const score = getTargetBenefitScore(self, user, target, move);
  if (target.isCommandingAlly()) {
    return score;
  }
  const effectiveness = target.getAttackTypeEffectiveness(self.type, user, { move });
  let threat = (effectiveness - 1) ** 2 * (effectiveness < 1 ? -2 : 2);

  const [attackStat, otherStat] =
    self.category === MoveCategory.PHYSICAL ? [Stat.ATK, Stat.SPATK] : [Stat.SPATK, Stat.ATK];
  const attack = ask("attack", { user, target, move }, user.getEffectiveStat(attackStat, target));
  const ratio = user.getEffectiveStat(otherStat, target) / attack;
  threat *= ratio <= 0.75 ? 2 : ratio <= 0.875 ? 1.5 : 1;

  const power = ask("ownPower", { user, target, move }, self.calculateEffectivePower(user));
  return score - (threat + Math.floor(power / 5));
}
