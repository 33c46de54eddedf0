import { Gender } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { beforeTimeout } from "../../core/platform/timeout";
import { t } from "../../core/text/i18n";
import { getCritterSpecies } from "../../data/species/all-species";
import type { PlayerCritter } from "../../field/player-critter";
import type { EryouEvolutionOption } from "../roster/evolutions";
import { getOrCreateProgress } from "../roster/progress";

/** In real milliseconds: a faster game makes no download faster. */
const LOADING_PATIENCE = 1200;

/** Lets a creature of the roster evolve before the player's eyes. */
export class EryouEvolvePhase extends Phase {
  readonly #rootId: SpeciesId;
  readonly #option: EryouEvolutionOption;
  readonly #fromSpeciesId?: SpeciesId;

  constructor(rootId: SpeciesId, option: EryouEvolutionOption, fromSpeciesId?: SpeciesId) {
    super();
    this.#rootId = rootId;
    this.#option = option;
    this.#fromSpeciesId = fromSpeciesId;
  }

  override start(): void {
    this.endAfter(this.#prepare());
  }

  async #prepare(): Promise<void> {
    const progress = getOrCreateProgress(globalScene.gameData.getEryouData(), this.#rootId);
    const critter = createActor(this.#fromSpeciesId ?? progress.selectedForm, Math.max(progress.level, 1));
    const loading = critter.loadAssets().catch((error: unknown) => {
      console.error("[ERYOU] 进化资源加载失败，照常播放动画：", error);
    });
    await beforeTimeout(loading, LOADING_PATIENCE);
    console.log("[ERYOU] 开始播放进化动画:", this.#option.evoName);
    globalScene.pushPhase(phases.create("EvolutionPhase", critter, this.#option.entry, progress.level));
    globalScene.pushPhase(phases.create("EryouEvolveDonePhase", this.#rootId, this.#option));
  }
}
phases.register("EryouEvolvePhase", EryouEvolvePhase);

/** Only lives for the scene, which shows members of the party. */
function createActor(speciesId: SpeciesId, level: number): PlayerCritter {
  const species = getCritterSpecies(speciesId)!;
  const { malePercent } = species;
  const isMale = malePercent !== null && Math.random() * 100 < malePercent;
  const gender = malePercent === null ? Gender.GENDERLESS : isMale ? Gender.MALE : Gender.FEMALE;
  const critter = globalScene.addPlayerCritter(species, level, { abilityIndex: 0, formIndex: 0, gender, shiny: false });
  critter.setVisible(false);
  globalScene.getPlayerParty().push(critter);
  return critter;
}

/** Notes the evolution down and leads back to the roster. */
export class EryouEvolveDonePhase extends Phase {
  readonly #rootId: SpeciesId;
  readonly #option: EryouEvolutionOption;

  constructor(rootId: SpeciesId, option: EryouEvolutionOption) {
    super();
    this.#rootId = rootId;
    this.#option = option;
  }

  /** The roster's screens take over: the phase ends when they start the next one. */
  override start(): void {
    void this.#save();
    try {
      // Some evolutions leave a second creature behind, which would go along on the next run.
      [...globalScene.getPlayerParty()].forEach((critter) => globalScene.removeCritterFromPlayerParty(critter));
    } catch (error) {
      console.error("[ERYOU] 进化收尾清理失败（不影响进化结果）：", error);
    }
    const { ui } = globalScene;
    ui.showText(t("eryou/training:evolve.evolved", { name: this.#option.evoName }), {
      callback: () => {
        ui.clearText();
        ui.getMessageHandler().clearText();
        ui.resetModeChain();
        void ui.setMode(UiMode.STARTER_SELECT, { eryou: {}, resumes: true });
      },
    });
  }

  async #save(): Promise<void> {
    const { gameData } = globalScene;
    const { evoSpeciesId } = this.#option;
    try {
      const progress = getOrCreateProgress(gameData.getEryouData(), this.#rootId);
      if (!progress.unlockedForms.includes(evoSpeciesId)) {
        progress.unlockedForms.push(evoSpeciesId);
      }
      progress.selectedForm = evoSpeciesId;
      await gameData.saveSystem();
    } catch (error) {
      console.error("[ERYOU] 进化收尾保存失败：", error);
    }
  }
}
phases.register("EryouEvolveDonePhase", EryouEvolveDonePhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    EryouEvolvePhase: typeof EryouEvolvePhase;
    EryouEvolveDonePhase: typeof EryouEvolveDonePhase;
  }
}
