import { CommonBattleAnim } from "../../../anims/battle-anim";
import { fetchAhead, isFetchedAhead } from "../../../anims/first-animations";
import type { BattlerIndex } from "../../../core/enums/battle";
import type { CommonAnim } from "../../../core/enums/battle-anim";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { CritterPhase } from "../bases/critter-phase";

interface Shown {
  battlerIndex?: BattlerIndex;
  targetIndex?: BattlerIndex;
  anim?: CommonAnim | null;
  playOnEmptyField?: boolean;
}

/** Plays one of the animations that many effects share, on a creature or from it to another. */
export class CommonAnimPhase extends CritterPhase {
  #anim: CommonAnim | null;
  readonly #targetIndex?: BattlerIndex;
  readonly playOnEmptyField: boolean;

  constructor({ battlerIndex, targetIndex, anim = null, playOnEmptyField = false }: Shown = {}) {
    super(battlerIndex);
    this.#targetIndex = targetIndex;
    this.#anim = anim;
    this.playOnEmptyField = playOnEmptyField;
  }

  setAnimation(anim: CommonAnim | null): void {
    this.#anim = anim;
  }

  override start(): void {
    if (isFetchedAhead(this.#anim)) {
      void fetchAhead(this.#anim).then(() => this.#play());
    } else {
      this.#play();
    }
  }

  #play(): void {
    const user = this.getCritter() ?? null;
    const target = this.#targetIndex === undefined ? undefined : globalScene.getField()[this.#targetIndex];
    new CommonBattleAnim(this.#anim, user, target ?? user).play(false, () => this.end());
  }
}
phases.register("CommonAnimPhase", CommonAnimPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    CommonAnimPhase: typeof CommonAnimPhase;
  }
}
