/*
 * Lets a critter switch out once damage has carried it from at or above a share of its maximum HP
 * to below that share. canApply adds the damage back onto the current HP, so it has to run after
 * the HP has been reduced. apply then hands the switch to the same helper that judged whether it
 * was possible.
 */
import { AbilityId } from "../../../core/enums/ability-id";
import { SwitchType } from "../../../core/enums/battle";
import { MoveResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { TurnMove } from "../../../field/critter/records";
import { allMoves } from "../../../moves/all-moves";
import { abAttrs } from "../../ab-attr";
import { calculateShellBellRecovery, ForceSwitchOutHelper } from "../../force-switch-out";
import { type DamageTaken, PostDamageAbAttr } from "../../hooks";
import { getUse } from "../../../moves/move-use";

/** Moves that cost or divide HP on purpose. */
const OWN_CHOICE = [MoveId.BELLY_DRUM, MoveId.SUBSTITUTE, MoveId.CURSE, MoveId.PAIN_SPLIT];
/** Moves that take the owner off the field themselves. */
const FORCING_MOVES = [MoveId.DRAGON_TAIL, MoveId.CIRCLE_THROW];

/** Leaves the battle when damage brings it below a share of its HP. */
export class PostDamageForceSwitchAbAttr extends PostDamageAbAttr {
  readonly #helper = new ForceSwitchOutHelper(SwitchType.SWITCH);
  readonly #hpRatio: number;

  constructor(hpRatio = 0.5) {
    super();
    this.#hpRatio = hpRatio;
  }

  override canApply({ critter, damage, source }: DamageTaken): boolean {
    const lastOwnMove = critter.getMoveHistory().at(-1)?.move;
    if (globalScene.gameMode.hasNoReserves || (lastOwnMove !== undefined && OWN_CHOICE.includes(lastOwnMove))) {
      return false;
    }
    const hit = source?.getMoveHistory().at(-1);
    // Without a source, or when the source has no move on record, hit is undefined and this test
    // is skipped.
    if (hit && !this.#countsAsHit(source!, hit)) {
      return false;
    }
    const threshold = critter.getMaxHp() * this.#hpRatio;
    // A multi-strike move is judged by the turn's total: after three strikes of 20 and no other
    // damage, taken is 60, not 20.
    const taken = hit && (getUse(source!)?.strikes ?? 1) > 1 ? critter.turnData.damageTaken : damage;
    // With 200 max HP and a ratio of 0.5, 80 HP left after 40 damage passes: 120 >= 100 and 80 <
    // 100. Recovery is subtracted first, so 110 HP that includes 20 recovered still counts as 90.
    return (
      critter.hp + taken >= threshold &&
      critter.hp - calculateShellBellRecovery(critter) < threshold &&
      critter.getOpponents().every((opponent) => this.#helper.getSwitchOutCondition(critter, opponent))
    );
  }

  override apply({ critter }: DamageTaken): void {
    this.#helper.switchOutLogic(critter);
  }

  /**
   * Only an explicit false in isLastStrike rejects a strike, so a source with no current use still
   * counts.
   */
  #countsAsHit(source: Critter, { move, result }: TurnMove): boolean {
    return !(
      FORCING_MOVES.includes(move) ||
      (move === MoveId.SKY_DROP && result === MoveResult.OTHER) ||
      (allMoves[move]!.chance >= 0 && source.hasAbility(AbilityId.SHEER_FORCE)) ||
      getUse(source)?.isLastStrike === false
    );
  }
}
abAttrs.register("PostDamageForceSwitchAbAttr", PostDamageForceSwitchAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    PostDamageForceSwitchAbAttr: typeof PostDamageForceSwitchAbAttr;
  }
}
