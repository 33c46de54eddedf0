import type { BattlerIndex } from "../core/enums/battle";
import type { ChargeAnim, CommonAnim } from "../core/enums/battle-anim";
import type { MoveId } from "../core/enums/move-id";
import type { Critter } from "../field/critter";

// No animation is drawn yet: each is over at once.

/** An animation between two creatures on the field. */
export abstract class BattleAnim {
  constructor(
    readonly user: Critter | null,
    readonly target: Critter | null,
    /** Plays also when animations are switched off or nobody stands where it is aimed. */
    readonly playRegardlessOfIssues = false,
  ) {}

  play(_onSubstitute = false, callback?: () => void): void {
    callback?.();
  }
}

/** An effect that no single move owns: a condition, the weather, a shield. */
export class CommonBattleAnim extends BattleAnim {
  constructor(
    readonly commonAnim: CommonAnim | null,
    user: Critter,
    target?: Critter,
    playRegardlessOfIssues?: boolean,
  ) {
    super(user, target ?? user, playRegardlessOfIssues);
  }
}

export class MoveAnim extends BattleAnim {
  constructor(
    readonly move: MoveId,
    user: Critter,
    readonly targetIndex: BattlerIndex,
    playRegardlessOfIssues?: boolean,
  ) {
    super(user, null, playRegardlessOfIssues);
  }
}

/** The first turn of a move that takes two. */
export class MoveChargeAnim extends MoveAnim {
  constructor(
    readonly chargeAnim: ChargeAnim,
    move: MoveId,
    user: Critter,
  ) {
    super(move, user, 0);
  }
}
