import { Stat } from "../../../core/enums/creature";
import { MoveResult } from "../../../core/enums/move";
import type { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import { getParty } from "../../effects";
import { type Aim, type Intent, moveAttrs, type Question } from "../../move-attr";
import { getUse } from "../../move-use";
import { canJoinBeatUp, getBeatUpMembers } from "./multi-hit";
import { MovePowerMultiplierAttr, PowerByRuleAttr, VariablePowerAttr } from "./power-basics";

/** Hits harder the fewer uses are left. */
export class LessPPMorePowerAttr extends PowerByRuleAttr {
  override getPower({ user, move }: Aim): number {
    const slot = user.getMoveset().find((candidate) => candidate?.moveId === move.id);
    const left = slot ? Math.max(move.pp - slot.ppUsed, 0) : move.pp;
    return [200, 80, 60, 50][left] ?? 40;
  }
}

interface StreakOptions {
  resetOnFail?: boolean;
  resetOnLimit?: boolean;
  /** Other moves that count as well. */
  comboMoves?: readonly MoveId[];
}

/** Grows while the user keeps using the move, up to a limit. */
abstract class ConsecutiveUsePowerMultiplierAttr extends MovePowerMultiplierAttr {
  constructor(limit: number, { resetOnFail = false, resetOnLimit = false, comboMoves = [] }: StreakOptions = {}) {
    super((user, _target, move) => {
      const [, ...earlier] = user.getLastXMoves(limit + 1);
      let count = 0;
      for (const entry of earlier) {
        const continues =
          (entry.move === move.id || comboMoves.includes(entry.move)) &&
          (!resetOnFail || entry.result === MoveResult.SUCCESS);
        if (!continues || (count === limit - 1 && !resetOnLimit)) {
          break;
        }
        count = count < limit - 1 ? count + 1 : 0;
      }
      return this.getMultiplier(count);
    });
  }

  abstract getMultiplier(count: number): number;
}

/** Doubles with each use in a row. */
export class ConsecutiveUseDoublePowerAttr extends ConsecutiveUsePowerMultiplierAttr {
  override getMultiplier(count: number): number {
    return 2 ** count;
  }
}

/** Adds its own power with each use in a row. */
export class ConsecutiveUseMultiBasePowerAttr extends ConsecutiveUsePowerMultiplierAttr {
  override getMultiplier(count: number): number {
    return count + 1;
  }
}

/** Hits twice as hard before the target has moved. */
export class FirstAttackDoublePowerAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    question.value *= question.target.turnData.acted ? 1 : 2;
  }
}

/** Hits twice as hard after the target has hurt the user this turn. */
export class TurnDamagedDoublePowerAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    const { user, target } = question;
    if (user.turnData.attacksReceived.some((hit) => hit.damage > 0 && hit.sourceId === target.id)) {
      question.value *= 2;
    }
  }
}

/** Grows with every hit the user has taken. */
export class RageFistPowerAttr extends PowerByRuleAttr {
  override getPower({ user }: Aim): number {
    return 50 + 50 * Math.min(user.customCritterData.hitsRecCount, 6);
  }
}

/** Grows with each strike of one use. */
export class MultiHitPowerIncrementAttr extends PowerByRuleAttr {
  readonly #maxHits: number;

  constructor(maxHits: number) {
    super();
    this.#maxHits = maxHits;
  }

  override getPower({ user, move }: Aim): number {
    const strike = getUse(user)?.struck ?? 0;
    return move.power * (1 + (strike % this.#maxHits));
  }
}

/** Hits twice as hard right after another creature's partner move. */
export class LastMoveDoublePowerAttr extends VariablePowerAttr {
  readonly #partner: MoveId;

  constructor(partner: MoveId) {
    super();
    this.#partner = partner;
  }

  override answer(question: Question<number>): void {
    const acted = globalScene
      .getField()
      .filter((critter) => critter !== question.user && critter?.turnData.acted)
      .sort((a, b) => (b!.turnData.order ?? 0) - (a!.turnData.order ?? 0));
    const last = acted.map((critter) => critter!.getLastXMoves()[0]).find((entry) => entry?.result !== MoveResult.FAIL);
    if (last?.result === MoveResult.SUCCESS && last.move === this.#partner) {
      question.value *= 2;
    }
  }
}

/** Each friend in the party strikes with its own strength. */
export class BeatUpAttr extends PowerByRuleAttr {
  override getPower({ user }: Aim): number {
    const strike = getUse(user)?.struck ?? 0;
    return beatUpFunc(user, strike % getBeatUpMembers(user).length);
  }
}

/** Counts places in the party, so whoever stands behind one who can't join may strike twice. */
function beatUpFunc(user: Critter, position: number): number {
  const member = getParty(user)
    .slice(position)
    .find((candidate) => canJoinBeatUp(user, candidate));
  return member ? member.species.getBaseStat(Stat.ATK) / 10 + 5 : 0;
}

/** Hits twice as hard when an ally's ROUND brought it forward. */
export class RoundPowerAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    question.value *= getUse(question.user)?.isCued ? 2 : 1;
  }
}

/** Combined pledges hit far harder than each alone. */
export class CombinedPledgePowerAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    question.value *= isCombiningPledge(question) ? 150 / 80 : 1;
  }
}

export function isCombiningPledge({ user, move }: Intent): boolean {
  const joined = getUse(user)?.joinedPledge;
  return joined !== undefined && joined !== move.id;
}

/** Releases what the user has stockpiled. */
export class SpitUpPowerAttr extends VariablePowerAttr {
  readonly #multiplier: number;

  constructor(multiplier: number) {
    super();
    this.#multiplier = multiplier;
  }

  override answer(question: Question<number>): void {
    const stockpiled = question.user.getTag("StockpilingTag")?.stockpiledCount ?? 0;
    if (stockpiled > 0) {
      question.value = this.#multiplier * stockpiled;
    }
  }
}

moveAttrs.register("LessPPMorePowerAttr", LessPPMorePowerAttr);
moveAttrs.register("ConsecutiveUseDoublePowerAttr", ConsecutiveUseDoublePowerAttr);
moveAttrs.register("ConsecutiveUseMultiBasePowerAttr", ConsecutiveUseMultiBasePowerAttr);
moveAttrs.register("FirstAttackDoublePowerAttr", FirstAttackDoublePowerAttr);
moveAttrs.register("TurnDamagedDoublePowerAttr", TurnDamagedDoublePowerAttr);
moveAttrs.register("RageFistPowerAttr", RageFistPowerAttr);
moveAttrs.register("MultiHitPowerIncrementAttr", MultiHitPowerIncrementAttr);
moveAttrs.register("LastMoveDoublePowerAttr", LastMoveDoublePowerAttr);
moveAttrs.register("BeatUpAttr", BeatUpAttr);
moveAttrs.register("RoundPowerAttr", RoundPowerAttr);
moveAttrs.register("CombinedPledgePowerAttr", CombinedPledgePowerAttr);
moveAttrs.register("SpitUpPowerAttr", SpitUpPowerAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    LessPPMorePowerAttr: typeof LessPPMorePowerAttr;
    ConsecutiveUseDoublePowerAttr: typeof ConsecutiveUseDoublePowerAttr;
    ConsecutiveUseMultiBasePowerAttr: typeof ConsecutiveUseMultiBasePowerAttr;
    FirstAttackDoublePowerAttr: typeof FirstAttackDoublePowerAttr;
    TurnDamagedDoublePowerAttr: typeof TurnDamagedDoublePowerAttr;
    RageFistPowerAttr: typeof RageFistPowerAttr;
    MultiHitPowerIncrementAttr: typeof MultiHitPowerIncrementAttr;
    LastMoveDoublePowerAttr: typeof LastMoveDoublePowerAttr;
    BeatUpAttr: typeof BeatUpAttr;
    RoundPowerAttr: typeof RoundPowerAttr;
    CombinedPledgePowerAttr: typeof CombinedPledgePowerAttr;
    SpitUpPowerAttr: typeof SpitUpPowerAttr;
  }
}
