import { MoveChargeAnim } from "../../../anims/battle-anim";
import { tell } from "../../moments";
import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveResult } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { allMoves } from "../../../moves/all-moves";
import { act } from "../../../moves/apply";
import type { MoveUse } from "../../../moves/move-use";
import { BattlePhase } from "../bases/battle-phase";
import { CritterPhase } from "../bases/critter-phase";

/** What a move does before anybody acts this turn. */
export class MoveHeaderPhase extends BattlePhase {
  override readonly use: MoveUse;

  constructor(use: MoveUse) {
    super();
    this.use = use;
  }

  override start(): void {
    const { user, move } = this.use;
    if (user.isActive(true) && this.use.isPossible(false)) {
      tell("moveHeralded", { user, move });
    }
    this.end();
  }
}
phases.register("MoveHeaderPhase", MoveHeaderPhase);

/** The first half of a move that takes two turns, unless something lets it strike at once. */
export class MoveChargePhase extends BattlePhase {
  override readonly use: MoveUse;

  constructor(use: MoveUse) {
    super();
    this.use = use;
  }

  override start(): void {
    const { user, move, targets } = this.use;
    const target = globalScene.getField(true).find((critter) => targets.includes(critter.getBattlerIndex()));
    if (!user.isOnField() || !target || !move.isChargingMove()) {
      console.warn("Invalid parameters for MoveChargePhase");
      super.end();
      return;
    }
    new MoveChargeAnim(move.chargeAnim, move.id, user).play(false, () => {
      move.showChargeText(user, target);
      for (const attr of move.getChargeAttrs("MoveEffectAttr")) {
        act(attr, { use: this.use, user, target, move });
      }
      user.addTag(BattlerTagType.CHARGING, 1, { sourceMove: move.id, sourceId: user.id });
      this.#goOn();
      this.end();
    });
  }

  #goOn(): void {
    const { use } = this;
    const { user, move, targets, isFree, cause } = use;
    if (this.#isInstant(user)) {
      use.isCharged = true;
      globalScene.unshiftPhase(phases.create("MovePhase", use));
    } else {
      user.getMoveQueue().push({ move: move.id, targets, cause, ignorePP: isFree });
    }
    user.pushMoveHistory({ move: move.id, targets, result: MoveResult.OTHER, cause });
  }

  #isInstant(user: Critter): boolean {
    const { move } = this.use;
    return (
      (move.isChargingMove() &&
        move.getChargeAttrs("InstantChargeAttr").some((attr) => attr.isInstant({ user, move }))) ||
      user.hasAbilityWithAttr("InstantChargeAbilityAbAttr") ||
      !!tell("chargeBegins", { critter: user, move })
    );
  }
}
phases.register("MoveChargePhase", MoveChargePhase);

/** Closes a creature's own use of a move, whatever became of it. */
export class MoveEndPhase extends CritterPhase {
  override start(): void {
    const critter = this.getCritter();
    if (critter?.isActive(true)) {
      if (critter.getMoveQueue().length === 0) {
        // The last move of a rampage may find nobody to hit.
        critter.removeTag(BattlerTagType.FRENZY);
      }
      critter.lapseTags(BattlerTagLapseType.AFTER_MOVE);
    }
    if (critter?.isPlayer()) {
      const last = critter.getMoveHistory().at(-1);
      if (last) {
        tell("moveEnded", { user: critter, power: allMoves[last.move]?.power ?? 0 });
      }
      if (!globalScene.gameMode.fightsInSquads) {
        tell("allyActed");
      }
    }
    this.end();
  }
}
phases.register("MoveEndPhase", MoveEndPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    MoveHeaderPhase: typeof MoveHeaderPhase;
    MoveChargePhase: typeof MoveChargePhase;
    MoveEndPhase: typeof MoveEndPhase;
  }
}
