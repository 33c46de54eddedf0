import { Phase, phases } from "../../phase";

/** Eggs come one wave nearer to hatching. Nobody has any yet. */
export class EggLapsePhase extends Phase {
  override start(): void {
    this.end();
  }
}
phases.register("EggLapsePhase", EggLapsePhase);

declare module "../../phase" {
  interface PhaseClasses {
    EggLapsePhase: typeof EggLapsePhase;
  }
}
