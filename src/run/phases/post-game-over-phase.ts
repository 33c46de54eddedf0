import { UiMode } from "../../core/enums/ui-mode";
import type { Unlockables } from "../../core/enums/save";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { type PhaseOf, Phase, phases } from "../../core/phase";
import { beforeTimeout, BRIEF_WAIT_MS } from "../../core/platform/timeout";
import { wait } from "../../core/rendering/tween";
import { t } from "../../core/text/i18n";
import { getCritterSpecies } from "../../data/species/all-species";
import { RunEndRewardPhase } from "../../rewards/reward-phases";
import { leaveAfterFailedSave } from "../../save/notices";
import { getUnlockableName } from "../../save/unlockables";

/** Puts a finished run away and leads on, as a rule to the title. */
export class PostGameOverPhase extends Phase {
  readonly #endCard: PhaseOf<"EndCardPhase"> | null;
  readonly #nextPhase?: Phase;

  constructor(endCard: PhaseOf<"EndCardPhase"> | null = null, nextPhase?: Phase) {
    super();
    this.#endCard = endCard;
    this.#nextPhase = nextPhase;
  }

  override start(): void {
    void this.#putAway();
  }

  async #putAway(): Promise<void> {
    const { ui, gameData } = globalScene;
    // Prizes may have been told since it went dark.
    await ui.fadeOut(500);
    ui.clearText();
    if (this.#endCard) {
      ui.getMessageHandler().bg.setVisible(true);
      this.#endCard.endCard.destroy();
      this.#endCard.text.destroy();
      globalScene.setModifiersVisible(true);
    }
    // The device has the save at once, and the screen is black: a slow server is not waited for.
    const saved = gameData.saveSystem().catch(() => false);
    const isSaved = (await beforeTimeout(saved, BRIEF_WAIT_MS)) ?? true;
    const { nextEryouRun, slot } = globalScene.run;
    const next = nextEryouRun ? phases.create("EryouStartPhase", nextEryouRun, slot) : this.#nextPhase;
    if (!isSaved && (!next || gameData.isOutOfDate)) {
      return leaveAfterFailedSave();
    }
    globalScene.reset();
    globalScene.unshiftPhase(next ?? phases.create("TitlePhase"));
    this.end();
  }
}
phases.register("PostGameOverPhase", PostGameOverPhase);

/** A species has won its first run. */
export class RibbonModifierRewardPhase extends RunEndRewardPhase {
  readonly #species: SpeciesId;

  constructor(itemId: string, species: SpeciesId) {
    super(itemId);
    this.#species = species;
  }

  protected override getMessage(newModifierName: string): string {
    return t("battle:beatModeFirstTime", {
      speciesName: getCritterSpecies(this.#species)!.name,
      gameMode: globalScene.gameMode.getName(),
      newModifier: newModifierName,
    });
  }
}
phases.register("RibbonModifierRewardPhase", RibbonModifierRewardPhase);

/** Tells of something new in the game that is open from now on. */
export class UnlockPhase extends Phase {
  readonly #unlockable: Unlockables;

  constructor(unlockable: Unlockables) {
    super();
    this.#unlockable = unlockable;
  }

  override start(): void {
    void this.#unlock().then(() => this.end());
  }

  async #unlock(): Promise<void> {
    const { ui } = globalScene;
    await wait(2000);
    globalScene.playSound("level_up_fanfare");
    await ui.setMode(UiMode.MESSAGE);
    ui.getMessageHandler().setBackgroundVisible(true);
    const unlockedThing = getUnlockableName(this.#unlockable);
    await ui.showTextPromise(t("battle:unlockedSomething", { unlockedThing }), 0, true, 1500);
    globalScene.time.delayedCall(1500, () => globalScene.arenaBg.setVisible(true));
  }
}
phases.register("UnlockPhase", UnlockPhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    PostGameOverPhase: typeof PostGameOverPhase;
    RibbonModifierRewardPhase: typeof RibbonModifierRewardPhase;
    UnlockPhase: typeof UnlockPhase;
  }
}
