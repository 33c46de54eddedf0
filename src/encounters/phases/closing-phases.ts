/*
 * Closes an encounter: settles the wave, hands out experience and rewards, then runs the option's
 * last hook, shows the outro and queues the next battle. If the encounter wants to continue, its
 * own hook runs instead and none of the closing steps are taken. The first phase queues the
 * second, and both read the current encounter.
 */
import { tell } from "../../battle/moments";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { settleWave } from "../../run/settlement/wave-outcome";
import { getEncounter } from "../current";
import { showEncounterLines } from "../texts";
import { FAILED, leaveIfStranded, runHook } from "./hooks";

const FIRST_DIALOGUE_PROMPT_DELAY = 750;

/** Hands out what every wave brings and what the encounter has promised, unless it has more to come. */
export class MysteryEncounterRewardsPhase extends Phase {
  /** `addHealPhase`: without rewards the shop opens by itself. */
  constructor(readonly addHealPhase = false) {
    super();
  }

  override start(): void {
    this.endAfter(getEncounter().doContinueEncounter ? this.#goOn() : this.doEncounterRewardsAndContinue());
  }

  async doEncounterRewardsAndContinue(): Promise<void> {
    const encounter = getEncounter();
    const { waveIndex: wave } = globalScene.currentBattle!;
    const seedOffset = wave * 1000;
    settleWave("won");
    tell("waveWon", { wave });
    // Awaited, so that it is done before experience and rewards are given. Its answer is ignored:
    // after a failure the steps below still run, and the encounter still reaches its end.
    await runHook(encounter.onRewards, seedOffset);
    // Experience comes before rewards. The encounter's own rewards take precedence over the plain
    // shop, which opens only if addHealPhase asks for it. If one of these calls throws, the rest
    // of the callback is skipped but the closing phase is still queued.
    await runHook(() => {
      encounter.doEncounterExp?.();
      if (encounter.doEncounterRewards) {
        encounter.doEncounterRewards();
      } else if (this.addHealPhase) {
        openShop();
      }
    }, seedOffset);
    globalScene.pushPhase(phases.create("PostMysteryEncounterPhase"));
    tell("rewardsQueued", { wave });
  }

  async #goOn(): Promise<void> {
    if ((await runHook(getEncounter().doContinueEncounter)) === FAILED) {
      leaveIfStranded();
    }
  }
}
phases.register("MysteryEncounterRewardsPhase", MysteryEncounterRewardsPhase);

function openShop(): void {
  // A shop already queued makes way for the one put in front here, which has its own settings.
  globalScene.tryRemovePhase((phase) => phases.is(phase, "SelectModifierPhase"));
  globalScene.unshiftPhase(
    phases.create("SelectModifierPhase", 0, { custom: { fillRemaining: false, rerollMultiplier: -1 } }),
  );
}

/** The option's last word, the outro, and on to the next wave. */
export class PostMysteryEncounterPhase extends Phase {
  /**
   * Without a selected option there is no hook, and the outro follows directly.
   */
  readonly onPostOptionSelect = getEncounter().selectedOption?.onPostOptionPhase;

  override start(): void {
    // Only false stops here, and then the phase doesn't end by itself: the hook has to see to
    // that. A failure goes on to the outro, so it can't hold up the run.
    void runHook(this.onPostOptionSelect, getEncounter().getSeedOffset() * 2000).then((result) =>
      result === false ? undefined : this.continueEncounter(),
    );
  }

  async continueEncounter(): Promise<void> {
    await showEncounterLines(getEncounter().dialogue.outro, FIRST_DIALOGUE_PROMPT_DELAY);
    globalScene.pushPhase(phases.create("NewBattlePhase"));
    this.end();
  }
}
phases.register("PostMysteryEncounterPhase", PostMysteryEncounterPhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    MysteryEncounterRewardsPhase: typeof MysteryEncounterRewardsPhase;
    PostMysteryEncounterPhase: typeof PostMysteryEncounterPhase;
  }
}
