import { type Phase, phases } from "../../../src/core/phase";
import type { Complaint } from "./inspector";

/** What a wave brings is saved with the next one, together with the run: whoever plays it again would have it twice. */
export class Saves {
  #progress: string | null = null;
  #run: string | null = null;

  follow(ended: Phase): Complaint {
    const progress = localStorage.getItem("data_Player");
    const run = localStorage.getItem("sessionData_Player");
    const isApart = run !== null && run === this.#run && progress !== this.#progress;
    this.#progress = progress;
    this.#run = run;
    // A run that has paid its reward is put away when it is loaded.
    return isApart && !phases.is(ended, "EryouRewardPhase") && "the progress was saved without the run";
  }
}
