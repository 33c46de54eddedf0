import { MoveCategory } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { randSeedItem } from "../../core/random";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import { CritterMove } from "../../field/critter-move";
import { allMoves } from "../../moves/all-moves";
import { SelfStatusMove } from "../../moves/move";
import { abAttrs } from "../ab-attr";
import { isSemiInvulnerable } from "../effects";
import { type HitLanded, type MoveUsed, PostAttackAbAttr, PostMoveUsedAbAttr } from "../hooks";
import { MoveUse } from "../../moves/move-use";

/** Joins in every dance. */
export class PostDancingMoveAbAttr extends PostMoveUsedAbAttr {
  override canApply({ critter, use: { user } }: MoveUsed): boolean {
    return user.getBattlerIndex() !== critter.getBattlerIndex() && !isSemiInvulnerable(critter);
  }

  override apply({ critter, use: { user, move, targets } }: MoveUsed): void {
    const copyTargets = critter.isOpponent(user) ? [user.getBattlerIndex()] : targets;
    const ownTargets = move instanceof SelfStatusMove ? [critter.getBattlerIndex()] : copyTargets;
    globalScene.unshiftPhase(
      phases.create("MovePhase", new MoveUse(critter, new CritterMove(move.id), ownTargets, "joined")),
    );
  }
}
abAttrs.register("PostDancingMoveAbAttr", PostDancingMoveAbAttr);

/** Answers every move: an attack with the sword, anything else with the shield. */
export class PostYixinMoveAbAttr extends PostMoveUsedAbAttr {
  override canApply({ critter, use: { user } }: MoveUsed): boolean {
    return user.getBattlerIndex() !== critter.getBattlerIndex() && !isSemiInvulnerable(critter);
  }

  override apply({ critter, use }: MoveUsed): void {
    if (use.move.category === MoveCategory.STATUS) {
      this.#use(critter, MoveId.DUNWANG, critter);
      return;
    }
    const opponents = critter.getOpponents().filter((opponent) => opponent.isActive(true));
    if (opponents.length > 0) {
      this.#use(critter, MoveId.JIANWANG, opponents[critter.randSeedInt(opponents.length)]!);
    }
  }

  #use(critter: Critter, moveId: MoveId, target: Critter): void {
    const use = new MoveUse(critter, new CritterMove(moveId), [target.getBattlerIndex()], "joined");
    globalScene.unshiftPhase(phases.create("MovePhase", use));
  }
}
abAttrs.register("PostYixinMoveAbAttr", PostYixinMoveAbAttr);

/** Follows GEOMANCY up with a charging move drawn from all there are. */
export class PostEarthPowerRandomChargeMoveAbAttr extends PostAttackAbAttr {
  override canApply({ move }: HitLanded): boolean {
    return move.id === MoveId.GEOMANCY;
  }

  override apply({ critter }: HitLanded): void {
    const candidates = allMoves.filter(
      (move) => move.isChargingMove() && move.id !== MoveId.GEOMANCY && !move.isUnimplemented(),
    );
    if (candidates.length === 0) {
      return;
    }
    const move = randSeedItem(candidates);
    globalScene.queueMessage(
      this.text("postEarthPowerRandomChargeMove", critter, {
        critterName: getCritterNameWithAffix(critter),
        moveName: move.name,
      }),
    );
    const target = critter.getOpponents().find((opponent) => opponent.isActive(true));
    if (target) {
      const use = new MoveUse(critter, new CritterMove(move.id), [target.getBattlerIndex()], "prompted");
      globalScene.unshiftPhase(phases.create("MovePhase", use));
    }
  }
}
abAttrs.register("PostEarthPowerRandomChargeMoveAbAttr", PostEarthPowerRandomChargeMoveAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    PostDancingMoveAbAttr: typeof PostDancingMoveAbAttr;
    PostYixinMoveAbAttr: typeof PostYixinMoveAbAttr;
    PostEarthPowerRandomChargeMoveAbAttr: typeof PostEarthPowerRandomChargeMoveAbAttr;
  }
}
