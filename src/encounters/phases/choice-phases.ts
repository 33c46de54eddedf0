/*
 * Leads from the option screen to the deed of the chosen option. The first phase shows the
 * options, locks the choice, runs the hook that comes before it and shows the lines of the option;
 * only then does it queue the second phase, which runs the main hook. The selected option is kept
 * on the encounter, where both phases read it. A hook that fails brings the options back in the
 * first phase, and in the second leads out of the encounter if nothing else is queued.
 */
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { getEncounter } from "../current";
import { transitionMysteryEncounterIntroVisuals } from "../intro/appearance";
import type { MysteryEncounterOption, OptionSelectSettings } from "../option";
import { SeenEncounterData } from "../save-data";
import { showEncounterLines } from "../texts";
import { FAILED, leaveIfStranded, runHook } from "./hooks";

const FIRST_DIALOGUE_PROMPT_DELAY = 300;

/** The player chooses what to do about the encounter. With settings it is a further choice within it. */
export class MysteryEncounterPhase extends Phase {
  /** A choice has been made and not been taken back. */
  isDecided = false;

  constructor(readonly optionSelectSettings?: OptionSelectSettings) {
    super();
  }

  override start(): void {
    const encounter = getEncounter();
    // The wave has queued the summons of an ordinary battle.
    globalScene.clearPhaseQueue();
    globalScene.clearPhaseQueueSplice();
    // Needed for a further choice too, and before any hook is run with the offset.
    encounter.updateSeedOffset();
    // A further choice belongs to an encounter that has been recorded already, so it adds no
    // second entry.
    if (!this.optionSelectSettings) {
      const seen = new SeenEncounterData(
        encounter.encounterType,
        encounter.encounterTier,
        globalScene.currentBattle!.waveIndex,
      );
      globalScene.mysteryEncounterSaveData.encounteredEvents.push(seen);
    }
    void this.#showOptions();
  }

  /** Answers whether the choice is taken. */
  handleOptionSelect(option: MysteryEncounterOption, index: number): boolean {
    // While the hook of an earlier choice is still waiting, another one is refused.
    if (this.isDecided) {
      return false;
    }
    const encounter = getEncounter();
    encounter.selectedOption = option;
    const seen = globalScene.mysteryEncounterSaveData.encounteredEvents.at(-1);
    // The last entry is the one added in start. A further choice leaves it alone, so the save
    // keeps the index of the first choice; the type check spares an entry of another encounter.
    if (!this.optionSelectSettings && seen?.type === encounter.encounterType) {
      seen.selectedOption = index;
    }
    if (!option.onOptionPhase) {
      return false;
    }
    // Locked before the hook runs, because the hook may wait and the screen could report a second
    // choice meanwhile.
    this.isDecided = true;
    encounter.populateDialogueTokensFromRequirements();
    void this.#prepare(option);
    return true;
  }

  async continueEncounter(): Promise<void> {
    await showEncounterLines(getEncounter().selectedOption!.dialogue?.selected, FIRST_DIALOGUE_PROMPT_DELAY);
    globalScene.pushPhase(phases.create("MysteryEncounterOptionSelectedPhase"));
    this.end();
  }

  /**
   * The next phase begins only after the option screen has given way to the message mode.
   */
  override end(): void {
    void globalScene.ui.setMode(UiMode.MESSAGE).then(() => super.end());
  }

  async #prepare(option: MysteryEncounterOption): Promise<void> {
    // Three outcomes: false merely unlocks the choice, as the hook has left the screen open; a
    // failure shows the options again and then unlocks it; anything else, undefined included, goes
    // on.
    const result = await runHook(option.onPreOptionPhase, getEncounter().getSeedOffset());
    if (result === FAILED) {
      await this.#showOptions();
    }
    this.isDecided = result !== false && result !== FAILED;
    if (this.isDecided) {
      await this.continueEncounter();
    }
  }

  #showOptions(): Promise<void> {
    const { startsOnParty, options } = getEncounter();
    // With three options, numbered 0 to 2, the cursor starts at 3, just past the last one.
    // Settings of a further choice replace this altogether.
    const first = startsOnParty ? { startingCursorIndex: options.length } : {};
    return globalScene.ui.setMode(UiMode.MYSTERY_ENCOUNTER, this.optionSelectSettings ?? first);
  }
}
phases.register("MysteryEncounterPhase", MysteryEncounterPhase);

/** The chosen option does what it does. */
export class MysteryEncounterOptionSelectedPhase extends Phase {
  /**
   * Read when the phase is created, so the option must have been selected by then, and a later
   * selection doesn't change what this phase runs.
   */
  readonly onOptionSelect = getEncounter().selectedOption!.onOptionPhase;

  override start(): void {
    this.endAfter(this.#act());
  }

  async #act(): Promise<void> {
    const encounter = getEncounter();
    if (encounter.autoHideIntroVisuals) {
      await transitionMysteryEncounterIntroVisuals();
    }
    // The factor sets these draws apart from those of the earlier hook: with an offset of 7 that
    // one uses 7 and this one 3500.
    if ((await runHook(this.onOptionSelect, encounter.getSeedOffset() * 500)) === FAILED) {
      leaveIfStranded();
    }
  }
}
phases.register("MysteryEncounterOptionSelectedPhase", MysteryEncounterOptionSelectedPhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    MysteryEncounterPhase: typeof MysteryEncounterPhase;
    MysteryEncounterOptionSelectedPhase: typeof MysteryEncounterOptionSelectedPhase;
  }
}
