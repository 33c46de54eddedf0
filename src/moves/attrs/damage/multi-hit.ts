/*
 * Decides how often one use of a move strikes, once as a seeded draw and once as an average for
 * estimates. The draw first lets the multi-hit type be changed through ask, then picks a fixed
 * number, a random one or the count of party members who can join. The estimate works from the
 * attribute's own type and the options it is given, and weighs in accuracy; its averages must be
 * kept in step with the odds of the draw.
 */
import { ask } from "../../../battle/moments";
import { AbilityId } from "../../../core/enums/ability-id";
import { StatusEffect } from "../../../core/enums/creature";
import { MoveFlags, MultiHitType } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import type { Critter } from "../../../field/critter";
import { getParty } from "../../effects";
import type { Move } from "../../move";
import { type Intent, MoveAttr, moveAttrs, type Question } from "../../move-attr";

/**
 * What the caller knows about the use; left out, it means no loaded dice, no ability for the most
 * strikes and a party of one. The party size matters only to BEAT_UP.
 */
interface ExpectedHitOptions {
  ignoreAcc?: boolean;
  maxMultiHit?: boolean;
  partySize?: number;
  loadedDice?: boolean;
}

/** With loaded dice these moves aim once for the whole use. */
const SINGLE_CHECK_MOVES = new Set([MoveId.POPULATION_BOMB, MoveId.TRIPLE_AXEL, MoveId.TRIPLE_KICK]);

/**
 * Looks at the move alone, so the caller has to check for loaded dice itself.
 */
export function shouldLoadedDiceUseSingleAccuracyCheck(move: MoveId): boolean {
  return SINGLE_CHECK_MOVES.has(move);
}

/** Strikes several times in one use. */
export class MultiHitAttr extends MoveAttr {
  readonly multiHitType: MultiHitType;

  constructor(multiHitType = MultiHitType._2_TO_5) {
    super();
    this.multiHitType = multiHitType;
  }

  /** Draws how often one use strikes. */
  getHitCount({ user, move }: Intent): number {
    const loadedDice = user.hasActiveLoadedDice();
    // A function, so that the ability is looked up only in the branches that need it.
    const hitsMost = () => user.hasAbilityWithAttr("MaxMultiHitAbAttr");
    switch (ask("multiHitType", { user, move }, this.multiHitType)) {
      case MultiHitType._2:
        return 2;
      case MultiHitType._3:
        return 3;
      case MultiHitType._10:
        // Loaded dice turn the fixed 10 into 4 plus a draw of 0 to 6, so 4 to 10 strikes, unless
        // the ability secures all 10.
        return loadedDice && move.id === MoveId.POPULATION_BOMB && !hitsMost() ? 4 + user.randSeedInt(7) : 10;
      case MultiHitType.BEAT_UP:
        return getBeatUpMembers(user).length;
      default:
        // Without loaded dice the ability isn't checked here; rollTwoToFive lets the draw itself
        // be changed instead.
        return loadedDice ? (hitsMost() ? 5 : 4 + user.randSeedInt(2)) : rollTwoToFive(user);
    }
  }

  override getTargetBenefitScore(): number {
    return -5;
  }

  calculateExpectedHitCount(
    move: Move,
    { ignoreAcc = false, maxMultiHit = false, partySize = 1, loadedDice = false }: ExpectedHitOptions = {},
  ): number {
    const strikes = this.#getExpectedStrikes(move, maxMultiHit, partySize, loadedDice);
    // An accuracy of -1 marks a move that has no accuracy to weigh in, so it must not reach the
    // division below.
    if (ignoreAcc || move.accuracy === -1) {
      return strikes;
    }
    const accuracy = move.accuracy / 100;
    const checksEach =
      move.hasFlag(MoveFlags.CHECK_ALL_HITS) &&
      !maxMultiHit &&
      !(loadedDice && shouldLoadedDiceUseSingleAccuracyCheck(move.id));
    // With a check for each strike, the first miss ends the use, so the sum is a + a² + … up to
    // the number of strikes. Three strikes at 90 accuracy give 0.9 + 0.81 + 0.729 = 2.439, against
    // 2.7 with a single check. The closed form would divide by zero at accuracy 1, hence the
    // guard.
    return checksEach && accuracy < 1 ? (accuracy * (1 - accuracy ** strikes)) / (1 - accuracy) : strikes * accuracy;
  }

  #getExpectedStrikes(move: Move, maxMultiHit: boolean, partySize: number, loadedDice: boolean): number {
    switch (this.multiHitType) {
      case MultiHitType._2:
        return 2;
      case MultiHitType._3:
        return 3;
      case MultiHitType._10:
        // 7 is the mean of 4 to 10.
        return loadedDice && move.id === MoveId.POPULATION_BOMB && !maxMultiHit ? 7 : 10;
      case MultiHitType.BEAT_UP:
        // Counts half the party as able to join, but at least the user: a party of 6 gives 3, a
        // party of 1 gives 1.
        return Math.max(partySize / 2, 1);
      default:
        // 4.5 is the mean of 4 and 5. 3.1 follows from rollTwoToFive: (7 × 2 + 7 × 3 + 3 × 4 + 3 ×
        // 5) / 20.
        return maxMultiHit ? 5 : loadedDice ? 4.5 : 3.1;
    }
  }
}

function rollTwoToFive(user: Critter): number {
  // The seeded number is drawn before ask runs, so it is used up even if the answer replaces it.
  // Lower draws mean more strikes: 13 gives 2, 6 gives 3, 3 gives 4 and 0 gives 5.
  const draw = ask("strikeDraw", { critter: user }, user.randSeedInt(20));
  return draw >= 13 ? 2 : draw >= 6 ? 3 : draw >= 3 ? 4 : 5;
}

/** The members of the user's party who join in: the user, and whoever is free of any status. */
export function getBeatUpMembers(user: Critter): Critter[] {
  return getParty(user).filter((member) => canJoinBeatUp(user, member));
}

export function canJoinBeatUp(user: Critter, member: Critter): boolean {
  // A status entry may be present with the effect NONE, which counts as having no status.
  return member === user || !member.status || member.status.effect === StatusEffect.NONE;
}

/** Strikes another number of times in some uses. */
export class ChangeMultiHitTypeAttr extends MoveAttr {}

/** Three strikes for SHURRIK in the form that its bond gives it. */
export class WaterShurikenMultiHitTypeAttr extends ChangeMultiHitTypeAttr {
  override answer(question: Question<MultiHitType, Intent>): void {
    if (isBondedShurrik(question.user)) {
      question.value = MultiHitType._3;
    }
  }
}

export function isBondedShurrik(user: Critter): boolean {
  // Reads the base species only, so a fusion that has SHURRIK as its second half doesn't count.
  return user.species.speciesId === SpeciesId.SHURRIK && user.formIndex === 1 && user.hasAbility(AbilityId.BATTLE_BOND);
}

moveAttrs.register("MultiHitAttr", MultiHitAttr);
moveAttrs.register("ChangeMultiHitTypeAttr", ChangeMultiHitTypeAttr);
moveAttrs.register("WaterShurikenMultiHitTypeAttr", WaterShurikenMultiHitTypeAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    MultiHitAttr: typeof MultiHitAttr;
    ChangeMultiHitTypeAttr: typeof ChangeMultiHitTypeAttr;
    WaterShurikenMultiHitTypeAttr: typeof WaterShurikenMultiHitTypeAttr;
  }
}
