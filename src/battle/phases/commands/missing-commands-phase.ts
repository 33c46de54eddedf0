import { globalScene } from "../../../core/global-scene";
import { Phase, phases } from "../../../core/phase";

/** Asks those in the first places who have no order: whoever evolves or forgets a move may have lost it. */
export class MissingCommandsPhase extends Phase {
  readonly #places: number;

  constructor(places: number) {
    super();
    this.#places = places;
  }

  override start(): void {
    const { turnCommands } = globalScene.currentBattle!;
    for (let slot = 0; slot < this.#places; slot++) {
      if (!turnCommands[slot]) {
        globalScene.unshiftPhase(phases.create("CommandPhase", slot));
      }
    }
    this.end();
  }
}
phases.register("MissingCommandsPhase", MissingCommandsPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    MissingCommandsPhase: typeof MissingCommandsPhase;
  }
}
