import { Phase, phases } from "../../phase";

// Where a run would turn off into a retreat. That is not open yet, so the way leads past.

class PassingPhase extends Phase {
  override start(): void {
    this.end();
  }
}

export class PtSoudacheRetreatPhase extends PassingPhase {}
phases.register("PtSoudacheRetreatPhase", PtSoudacheRetreatPhase);

declare module "../../phase" {
  interface PhaseClasses {
    PtSoudacheRetreatPhase: typeof PtSoudacheRetreatPhase;
  }
}
