import { MoveChargeAnim } from "../../../anims/battle-anim";
import { series } from "../../../constellations/hooks";
import { tickJiemingCooldownsByAllyAction } from "../../../constellations/jieming/cooldowns";
import type { BattlerIndex } from "../../../core/enums/battle";
import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveResult } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { BooleanHolder } from "../../../core/holders";
import type { Critter } from "../../../field/critter";
import type { CritterMove } from "../../../field/critter-move";
import { tryActivatePowerHerb } from "../../../items/hit-reactions";
import { allMoves } from "../../../moves/all-moves";
import { applyMoveAttrs, applyMoveChargeAttrs } from "../../../moves/apply";
import { phases } from "../../phase";
import { BattlePhase } from "../bases/battle-phase";
import { CritterPhase } from "../bases/critter-phase";

/** What a move does before anybody acts this turn. */
export class MoveHeaderPhase extends BattlePhase {
  readonly critter: Critter;
  readonly move: CritterMove;

  constructor(critter: Critter, move: CritterMove) {
    super();
    this.critter = critter;
    this.move = move;
  }

  canMove(): boolean {
    return this.critter.isActive(true) && this.move.isUsable(this.critter);
  }

  override start(): void {
    if (this.canMove()) {
      applyMoveAttrs("MoveHeaderAttr", this.critter, null, this.move.getMove());
    }
    this.end();
  }
}
phases.register("MoveHeaderPhase", MoveHeaderPhase);

/** The first half of a move that takes two turns, unless something lets it strike at once. */
export class MoveChargePhase extends CritterPhase {
  readonly #targets: BattlerIndex[];
  readonly move: CritterMove;

  constructor(battlerIndex: BattlerIndex, targets: BattlerIndex[], move: CritterMove) {
    super(battlerIndex);
    this.#targets = targets;
    this.move = move;
  }

  getUserCritter(): Critter | undefined {
    return (this.player ? globalScene.getPlayerField() : globalScene.getEnemyField())[this.fieldIndex];
  }

  getTargetCritter(): Critter | undefined {
    return globalScene.getField(true).find((critter) => this.#targets.includes(critter.getBattlerIndex()));
  }

  override start(): void {
    const user = this.getUserCritter();
    const target = this.getTargetCritter();
    const move = this.move.getMove();
    if (!user || !target || !move.isChargingMove()) {
      console.warn("Invalid parameters for MoveChargePhase");
      super.end();
      return;
    }
    new MoveChargeAnim(move.chargeAnim, move.id, user).play(false, () => {
      move.showChargeText(user, target);
      applyMoveChargeAttrs("MoveEffectAttr", user, target, move);
      user.addTag(BattlerTagType.CHARGING, 1, move.id, user.id);
      this.end();
    });
  }

  override end(): void {
    const user = this.getUserCritter()!;
    const targets = this.#targets;
    const move = this.move.moveId;
    if (this.#isInstant(user)) {
      globalScene.tryRemovePhase((phase) => phases.is(phase, "MoveEndPhase") && phase.getCritter() === user);
      globalScene.unshiftPhase(phases.create("MovePhase", user, targets, this.move));
    } else {
      user.getMoveQueue().push({ move, targets });
    }
    user.pushMoveHistory({ move, targets, result: MoveResult.OTHER });
    super.end();
  }

  #isInstant(user: Critter): boolean {
    const move = this.move.getMove();
    const isInstant = new BooleanHolder(false);
    applyMoveChargeAttrs("InstantChargeAttr", user, null, move, isInstant);
    return (
      isInstant.value || user.hasAbilityWithAttr("InstantChargeAbilityAbAttr") || tryActivatePowerHerb(user, move.id)
    );
  }
}
phases.register("MoveChargePhase", MoveChargePhase);

/** Closes a creature's own use of a move, whatever became of it. */
export class MoveEndPhase extends CritterPhase {
  override start(): void {
    const critter = this.getCritter();
    if (critter?.isActive(true)) {
      critter.lapseTags(BattlerTagLapseType.AFTER_MOVE);
    }
    if (critter?.isPlayer()) {
      const last = critter.getMoveHistory().at(-1);
      if (last) {
        series.tell("moveEnded", critter, allMoves[last.move]?.power ?? 0);
      }
      if (!globalScene.gameMode.isQorva) {
        tickJiemingCooldownsByAllyAction();
      }
    }
    globalScene.arena.setIgnoreAbilities(false);
    this.end();
  }
}
phases.register("MoveEndPhase", MoveEndPhase);

declare module "../../phase" {
  interface PhaseClasses {
    MoveHeaderPhase: typeof MoveHeaderPhase;
    MoveChargePhase: typeof MoveChargePhase;
    MoveEndPhase: typeof MoveEndPhase;
  }
}
