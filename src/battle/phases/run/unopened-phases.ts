import type { EryouRun } from "../../../run/pending-eryou-run";
import { globalScene } from "../../../core/global-scene";
import { Phase, phases } from "../../phase";

// Where a run would turn off into an Eryou lobby or a retreat. None is open yet, so the way leads past.

export class EryouStartPhase extends Phase {
  constructor(
    readonly run: EryouRun,
    readonly slot?: number,
  ) {
    super();
  }

  override start(): void {
    globalScene.unshiftPhase(phases.create("TitlePhase"));
    this.end();
  }
}
phases.register("EryouStartPhase", EryouStartPhase);

class PassingPhase extends Phase {
  override start(): void {
    this.end();
  }
}

export class EryouRewardPhase extends PassingPhase {}
phases.register("EryouRewardPhase", EryouRewardPhase);

export class PtSoudacheRetreatPhase extends PassingPhase {}
phases.register("PtSoudacheRetreatPhase", PtSoudacheRetreatPhase);

declare module "../../phase" {
  interface PhaseClasses {
    EryouStartPhase: typeof EryouStartPhase;
    EryouRewardPhase: typeof EryouRewardPhase;
    PtSoudacheRetreatPhase: typeof PtSoudacheRetreatPhase;
  }
}
