import type { BattleAnim } from "../../../anims/anim-player";
import { Phase, phases } from "../../../core/phase";

/** Plays an animation that its sender has built. */
export class MoveAnimPhase extends Phase {
  readonly #anim: BattleAnim;
  readonly #onSubstitute: boolean;

  constructor(anim: BattleAnim, onSubstitute = false) {
    super();
    this.#anim = anim;
    this.#onSubstitute = onSubstitute;
  }

  override start(): void {
    this.#anim.play(this.#onSubstitute, () => this.end());
  }
}
phases.register("MoveAnimPhase", MoveAnimPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    MoveAnimPhase: typeof MoveAnimPhase;
  }
}
