/*
 * Draws a move's random power, or its chance to double, from a roll fixed by the turn and the
 * wave's seed. Nothing is stored: the power attributes and the message functions each roll again
 * and get the same number, as long as they ask within the same turn.
 */
import { globalScene } from "../../../core/global-scene";
import { randSeedInt } from "../../../core/random";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { moveAttrs, type Question } from "../../move-attr";
import { PowerByRuleAttr, VariablePowerAttr } from "./power-basics";

/** The same for everybody who asks in one turn, so that text, power and the enemy's thoughts agree. */
function rollForTurn(): number {
  const { currentBattle, waveSeed } = globalScene;
  let roll = 0;
  // The draw runs under its own seed offset, 64 times the turn (turn 3 gives 192), or 0 without a
  // battle. The callback hands its number out through the outer variable.
  globalScene.executeWithSeedOffset(
    () => {
      roll = randSeedInt(100);
    },
    (currentBattle?.turn ?? 0) << 6,
    waveSeed,
  );
  return roll;
}

const MAGNITUDE_LIMITS = [5, 15, 35, 65, 75, 95];
/**
 * One entry more than the limits, for rolls of 95 and above.
 */
const MAGNITUDE_POWERS = [10, 30, 50, 70, 90, 100, 110];

function rollMagnitude(): number {
  const roll = rollForTurn();
  // A roll of 40 first falls below 65, so index 3: power 70 and magnitude 7. A roll of 97 is below
  // no limit and takes index 6: power 110 and magnitude 10.
  const index = MAGNITUDE_LIMITS.findIndex((limit) => roll < limit);
  return index < 0 ? MAGNITUDE_LIMITS.length : index;
}

/** The turn decides how hard the ground shakes. */
export class MagnitudePowerAttr extends PowerByRuleAttr {
  override getPower(): number {
    return MAGNITUDE_POWERS[rollMagnitude()];
  }
}

export function magnitudeMessageFunc(): string {
  // Indexes 0 to 6 are shown as magnitudes 4 to 10.
  return t("moveTriggers:magnitudeMessage", { magnitude: rollMagnitude() + 4 });
}

/** Now and then hits twice as hard. */
export class DoublePowerChanceAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    question.value *= isAllOut(question.move) ? 2 : 1;
  }
}

function isAllOut(move: Move): boolean {
  // The move's chance is read as a percentage: with 30, rolls 0 to 29 double the power.
  return rollForTurn() < move.chance;
}

/**
 * Repeats the test that the power uses, so the text appears in just those turns in which the power
 * doubles.
 */
export function doublePowerChanceMessageFunc(user: Critter, _target: unknown, move: Move): string {
  return isAllOut(move) ? t("moveTriggers:goingAllOutForAttack", { critterName: getCritterNameWithAffix(user) }) : "";
}

moveAttrs.register("MagnitudePowerAttr", MagnitudePowerAttr);
moveAttrs.register("DoublePowerChanceAttr", DoublePowerChanceAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    MagnitudePowerAttr: typeof MagnitudePowerAttr;
    DoublePowerChanceAttr: typeof DoublePowerChanceAttr;
  }
}
