import { BattlerIndex } from "../core/enums/battle";
import type { ChargeAnim, CommonAnim, EncounterAnim } from "../core/enums/battle-anim";
import { MoveFlags } from "../core/enums/move";
import type { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import { allMoves } from "../moves/all-moves";
import type { AnimConfig } from "./anim-config";
import { BattleAnim } from "./anim-player";
import { type AnimPair, chargeAnims, commonAnims, encounterAnims, moveAnims } from "./anim-records";

/** A status, the weather, an item, a shield. */
export class CommonBattleAnim extends BattleAnim {
  readonly commonAnim: CommonAnim | null;

  constructor(commonAnim: CommonAnim | null, user: Critter | null, target = user, playRegardlessOfIssues = false) {
    super(user, target, playRegardlessOfIssues);
    this.commonAnim = commonAnim;
  }

  protected override getAnim(): AnimConfig | null {
    return (this.commonAnim !== null && commonAnims.get(this.commonAnim)) || null;
  }
}

export class MoveAnim extends BattleAnim {
  readonly move: MoveId;

  constructor(move: MoveId, user: Critter, targetIndex: BattlerIndex, playRegardlessOfIssues = false) {
    super(user, globalScene.getField()[targetIndex] ?? null, playRegardlessOfIssues);
    this.move = move;
  }

  protected getAnims(): AnimPair | undefined {
    return moveAnims.get(this.move);
  }

  protected override getAnim(): AnimConfig | null {
    const anims = this.getAnims();
    return (this.isOppAnim() ? anims?.[1] : anims?.[0]) ?? null;
  }

  protected override isOppAnim(): boolean {
    return !this.user!.isPlayer() && !!this.getAnims()?.[1];
  }

  protected override isHideUser(): boolean {
    return allMoves[this.move]!.hasFlag(MoveFlags.HIDE_USER);
  }

  protected override isHideTarget(): boolean {
    return allMoves[this.move]!.hasFlag(MoveFlags.HIDE_TARGET);
  }
}

/** The turn before a move strikes. */
export class MoveChargeAnim extends MoveAnim {
  readonly chargeAnim: ChargeAnim | null;

  constructor(chargeAnim: ChargeAnim | null, move: MoveId, user: Critter) {
    // The right one of the player's pair is its own target: its partner has no part in this, and may be gone.
    super(move, user, user.isPlayer() ? user.getBattlerIndex() : BattlerIndex.PLAYER);
    this.chargeAnim = chargeAnim;
  }

  protected override getAnims(): AnimPair | undefined {
    return this.chargeAnim === null ? undefined : chargeAnims.get(this.chargeAnim);
  }
}

export class EncounterBattleAnim extends BattleAnim {
  readonly encounterAnim: EncounterAnim;
  readonly #oppAnim: boolean;

  constructor(encounterAnim: EncounterAnim, user: Critter | null, target = user, oppAnim = false) {
    super(user, target, true);
    this.encounterAnim = encounterAnim;
    this.#oppAnim = oppAnim;
  }

  protected override getAnim(): AnimConfig | null {
    return encounterAnims.get(this.encounterAnim) ?? null;
  }

  protected override isOppAnim(): boolean {
    return this.#oppAnim;
  }
}
