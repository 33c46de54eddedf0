import { loadMoveAnimAssets } from "../../../anims/anim-assets";
import { initMoveAnim } from "../../../anims/anim-records";
import type { MoveId } from "../../../core/enums/move-id";
import { Phase, phases } from "../../../core/phase";

/** Fetches the pictures of a move that nobody on the field knows, before it is used. */
export class LoadMoveAnimPhase extends Phase {
  readonly #moveId: MoveId;

  constructor(moveId: MoveId) {
    super();
    this.#moveId = moveId;
  }

  override start(): void {
    this.endAfter(initMoveAnim(this.#moveId).then(() => loadMoveAnimAssets([this.#moveId], true)));
  }
}
phases.register("LoadMoveAnimPhase", LoadMoveAnimPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    LoadMoveAnimPhase: typeof LoadMoveAnimPhase;
  }
}
