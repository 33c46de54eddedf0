import { Phase, phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";

/** Waits for the pictures of a creature that joins in the middle of a battle. */
export class CritterAssetsPhase extends Phase {
  readonly #critter: Critter;

  constructor(critter: Critter) {
    super();
    this.#critter = critter;
  }

  override start(): void {
    this.endAfter(this.#critter.loadAssets());
  }
}
phases.register("CritterAssetsPhase", CritterAssetsPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    CritterAssetsPhase: typeof CritterAssetsPhase;
  }
}
