import type { ChargeAnim, CommonAnim } from "../core/enums/battle-anim";
import type { BattlerIndex } from "../core/enums/battle";
import type { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";

// Animations on the battlefield. Nothing is drawn yet: each is over as soon as it is played.

export abstract class BattleAnim {
  readonly user: Critter | null;
  readonly target: Critter | null;
  /** Also with animations switched off or without a target on the field. */
  readonly playRegardlessOfIssues: boolean;

  constructor(user: Critter | null, target: Critter | null, playRegardlessOfIssues = false) {
    this.user = user;
    this.target = target;
    this.playRegardlessOfIssues = playRegardlessOfIssues;
  }

  play(_onSubstitute?: boolean, callback?: () => void): void {
    callback?.();
  }
}

export class CommonBattleAnim extends BattleAnim {
  readonly commonAnim: CommonAnim | null;

  constructor(commonAnim: CommonAnim | null, user: Critter | null, target = user, playRegardlessOfIssues = false) {
    super(user, target, playRegardlessOfIssues);
    this.commonAnim = commonAnim;
  }
}

export class MoveAnim extends BattleAnim {
  readonly move: MoveId;

  constructor(move: MoveId, user: Critter, targetIndex: BattlerIndex, playRegardlessOfIssues = false) {
    super(user, globalScene.getField()[targetIndex] ?? null, playRegardlessOfIssues);
    this.move = move;
  }
}

export class MoveChargeAnim extends MoveAnim {
  readonly chargeAnim: ChargeAnim | null;

  constructor(chargeAnim: ChargeAnim | null, move: MoveId, user: Critter) {
    super(move, user, 0);
    this.chargeAnim = chargeAnim;
  }
}

/** Fetches the record of a move's animation. */
export function initMoveAnim(_move: MoveId): Promise<void> {
  return Promise.resolve();
}

/** Fetches the pictures and sounds that the animations of these moves need. */
export function loadMoveAnimAssets(_moves: MoveId[], _startLoad = false): Promise<void> {
  return Promise.resolve();
}
