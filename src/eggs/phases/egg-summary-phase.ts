import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import type { EggHatchData } from "../egg-hatch-data";
import { leaveHatching } from "./leaving";

/** Records the creatures that have hatched unseen, and shows them all at once. */
export class EggSummaryPhase extends Phase {
  readonly eggHatchData: EggHatchData[];
  #isLeaving = false;

  constructor(eggHatchData: EggHatchData[]) {
    super();
    this.eggHatchData = eggHatchData;
  }

  override start(): void {
    this.#show().catch((error: unknown) => {
      console.error("The hatched creatures can't be shown:", error);
      this.end();
    });
  }

  async #show(): Promise<void> {
    for (const hatch of this.eggHatchData) {
      // Of two of a kind, the second is compared with what the first has brought.
      hatch.setBestiary();
      await hatch.updateCritter();
    }
    globalScene.fadeOutBgm(undefined, { destroy: false });
    await globalScene.ui.setModeForceTransition(UiMode.EGG_HATCH_SUMMARY, { hatched: this.eggHatchData });
  }

  /** The player has seen enough. */
  override end(): void {
    if (this.#isLeaving) {
      return;
    }
    this.#isLeaving = true;
    const critters = this.eggHatchData.map(({ critter }) => critter);
    void leaveHatching().finally(() => {
      critters.forEach((critter) => critter.destroy());
      super.end();
    });
  }
}
phases.register("EggSummaryPhase", EggSummaryPhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    EggSummaryPhase: typeof EggSummaryPhase;
  }
}
